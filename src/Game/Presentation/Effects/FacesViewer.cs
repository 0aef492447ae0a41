using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Presentation.Effects;

/// <summary>A sign in the air: turns to the viewer and bobs a little.</summary>
public sealed class FacesViewer : Component
{
    private const double Period = 1.6;

    /// <summary>How far it goes up and down.</summary>
    public float Bob { get; init; } = 0.03f;

    protected override void OnLateUpdate()
    {
        if (App.Current.Get<RenderWorld>().Cameras is [{ } camera, ..])
        {
            // The camera looks along its forward side, the sign shows its own.
            Object.Rotation = Turning.LookRotation(-camera.Object.Forward);
        }

        var height = Bob * MathF.Sin((float)(Clock.GameTime % Period / Period) * MathF.Tau);
        Object.LocalPosition = Object.LocalPosition with { Y = height };
    }
}
