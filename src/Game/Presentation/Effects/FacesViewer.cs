using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Presentation.Effects;

/// <summary>A sign in the air: turns to the viewer and bobs a little.</summary>
public sealed class FacesViewer : Component
{
    /// <summary>The layer of signs that a film leaves out.</summary>
    public const int SignLayer = 13;

    private const double Period = 1.6;

    /// <summary>How far it goes up and down.</summary>
    public float Bob { get; init; } = 0.03f;

    protected override void OnLateUpdate()
    {
        if (Viewer() is { } camera)
        {
            // The camera looks along its forward side, the sign shows its own.
            Object.Rotation = Turning.LookRotation(-camera.Object.Forward);
        }

        var height = Bob * MathF.Sin((float)(Clock.GameTime % Period / Period) * MathF.Tau);
        Object.LocalPosition = Object.LocalPosition with { Y = height };
    }

    /// <summary>The first camera that sees it; one that photographs something else does not count.</summary>
    private Camera? Viewer()
    {
        var cameras = App.Current.Get<RenderWorld>().Cameras;
        for (var i = 0; i < cameras.Count; i++)
        {
            if (cameras[i] is { Subject: null } camera && camera.SeesLayer(Object.Layer))
            {
                return camera;
            }
        }

        return null;
    }
}
