using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Presentation.Rendering;

/// <summary>
/// Lets the camera's world step back, paler and a little out of focus, while something lies over it. Without a graphics card that
/// would cost too much.
/// </summary>
public sealed class SceneFocus : Component
{
    private const float Seconds = 0.16f;
    private const float Farthest = 0.25f;

    private Camera camera = null!;

    /// <summary>How many things lie over the world.</summary>
    internal int Covers { get; set; }

    protected override void OnStarted() => camera = Get<Camera>()!;

    protected override void OnUpdate()
    {
        var goal = Covers > 0 && App.Current.Get<RenderWorld>().Quality > Quality.Low ? Farthest : 0;
        if (camera.Blur != goal)
        {
            var step = Farthest * Clock.UnscaledFrameTime / Seconds;
            camera.Greyness = camera.Blur = Math.Clamp(goal, camera.Blur - step, camera.Blur + step);
        }
    }
}
