using System.Globalization;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Shows how many frames a second there are: green from 30, yellow from 10, else red.</summary>
public sealed class VorrelProfiler : Component
{
    private float time;
    private float timeLeft;

    /// <summary>Shows the number; the object's own text unless another is set.</summary>
    public Text? Frame { get; set; }

    /// <summary>Seconds between two numbers.</summary>
    public float UpdateInterval { get; init; } = 0.5f;

    /// <summary>Frames since the last number.</summary>
    public int Frames { get; set; }

    protected override void OnEnabled()
    {
        Frame ??= Get<Text>();
        if (Frame != null)
        {
            Frame.Object.Active = true;
        }
    }

    protected override void OnUpdate()
    {
        // Real time: the picture goes on while the game stands still.
        time += Clock.UnscaledFrameTime;
        timeLeft -= Clock.UnscaledFrameTime;
        Frames++;
        if (timeLeft > 0 || time <= 0 || Frame == null)
        {
            return;
        }

        var rate = Frames / time;
        Frame.Content = string.Create(CultureInfo.InvariantCulture, $"FPS: {rate:F2}");
        Frame.Colour = rate < 10 ? new Colour(1, 0, 0) : rate < 30 ? new Colour(1, 1, 0) : new Colour(0, 1, 0);
        (time, timeLeft, Frames) = (0, UpdateInterval, 0);
    }
}
