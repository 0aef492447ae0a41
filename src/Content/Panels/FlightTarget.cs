using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Content.Panels;

/// <summary>Where pictures of a kind of reward fly to. It pulses as they arrive, and its number waits for the first of them.</summary>
internal sealed class FlightTarget : PaintEffect
{
    private const float PulseSeconds = 0.16f;
    private const float PulseSize = 0.16f;

    /// <summary>So long after the last arrival its number can still be read, in seconds.</summary>
    private const double LiftedSeconds = 1.2;

    private double lastArrival = double.NegativeInfinity;
    private int flying;
    private bool isKnown;

    public required TargetType Type { get; init; }

    /// <summary>The picture that flies here unless the reward has its own.</summary>
    public required string Icon { get; init; }

    /// <summary>The number that rises when something arrives.</summary>
    public CountUp? Number { get; init; }

    /// <summary>Lifts it above whatever lies over its screen while something flies to it.</summary>
    public Canvas? Layer { get; init; }

    /// <summary>What the number is to show.</summary>
    public double Amount
    {
        get;
        set
        {
            field = value;
            if (flying == 0 || !isKnown)
            {
                Number?.Value = value;
            }

            isKnown = true;
        }
    }

    /// <summary>The next arrivals bring what the number has just risen by.</summary>
    public void Expect(int pictures)
    {
        if (flying == 0)
        {
            Number?.Return();
        }

        flying += pictures;
        Lift(true);
    }

    /// <summary>Shows what there was before the last gain, until something arrives.</summary>
    public void Withhold(double gain) => Number?.Jump(Amount - gain);

    public void Arrive()
    {
        flying--;
        lastArrival = Clock.RealTime;
        Number?.Value = Amount;
    }

    /// <summary>What was expected does not come after all, or has come without a flight.</summary>
    public void Release()
    {
        flying--;
        if (flying == 0)
        {
            Number?.Value = Amount;
        }
    }

    protected override void OnUpdate()
    {
        if (Layer is { HasOwnOrder: true } && flying == 0 && Clock.RealTime > lastArrival + LiftedSeconds)
        {
            Lift(false);
        }
    }

    protected override void Apply(Painter painter)
    {
        var share = (float)(painter.Time - lastArrival) / PulseSeconds;
        if (share < 1)
        {
            painter.Grow(1 + (PulseSize * Curves.Pulse(share)), Rect);
        }
    }

    private void Lift(bool isLifted)
    {
        Layer?.HasOwnOrder = isLifted;
        Layer?.TakesTaps = !isLifted;
    }
}
