using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>Goes through all canvases, from back to front, and has everything painted that they show.</summary>
public sealed class CanvasPainter
{
    private readonly InterfaceScreen screen = App.Current.Get<InterfaceScreen>();
    private readonly PaintList list = App.Current.Get<RenderWorld>().Interface;
    private readonly Atlas atlas = App.Current.Get<Atlas>();
    private readonly Brush brush = new();
    private readonly Painter painter;

    public CanvasPainter() => painter = new Painter(brush);

    /// <summary>Lists everything that is seen now.</summary>
    public void PaintAll()
    {
        var version = -1;

        // When the atlas overflows on the way, what was listed before has lost its pictures: once more from the start. It may grow twice.
        for (var attempt = 0; attempt < 3 && version != atlas.Version; attempt++)
        {
            list.Clear();
            brush.Bakery.Follow();
            version = atlas.Version;
            var size = screen.Size * screen.ScaleFactor;
            var (view, clip) = (new Matrix3x2(screen.ScaleFactor, 0, 0, -screen.ScaleFactor, 0, size.Y), new PixelArea(0, 0, size.X, size.Y));
            var canvases = App.Current.Get<CanvasList>().BackToFront;
            for (var i = 0; i < canvases.Count; i++)
            {
                brush.State = new PaintState(view, clip, OpacityAbove(canvases[i].Object), null);
                Paint(canvases[i].Object);
            }
        }
    }

    /// <summary>A part that is lifted out of its panel fades with it all the same.</summary>
    private static float OpacityAbove(SceneObject place)
    {
        var opacity = 1f;
        for (var above = place.Parent; above != null; above = above.Parent)
        {
            opacity *= above.Get<CanvasGroup>() is { Enabled: true } group ? group.Opacity : 1;
        }

        return opacity;
    }

    private void Paint(SceneObject place)
    {
        if (!place.Active)
        {
            return;
        }

        var before = brush.State;
        var mask = ApplyEffects(place);
        if (brush.State.Opacity > 0.002f)
        {
            PaintOwn(place);
            mask?.Apply(painter);
            for (var i = 0; i < place.Children.Count; i++)
            {
                var child = place.Children[i];
                if (child.Get<Canvas>() is not { HasOwnOrder: true, IsActiveAndEnabled: true })
                {
                    Paint(child);
                }
            }
        }

        brush.State = before;
    }

    /// <summary>Answers the mask, which holds only for what lies below the object.</summary>
    private Mask? ApplyEffects(SceneObject place)
    {
        Mask? mask = null;
        for (var i = 0; i < place.Components.Count; i++)
        {
            if (place.Components[i] is not PaintEffect { Enabled: true } effect)
            {
                continue;
            }

            if (effect is Mask found)
            {
                mask ??= found;
            }
            else
            {
                Try(effect, static (part, painter) => ((PaintEffect)part).Apply(painter));
            }
        }

        return mask;
    }

    private void PaintOwn(SceneObject place)
    {
        for (var i = 0; i < place.Components.Count; i++)
        {
            if (place.Components[i] is Graphic { Enabled: true } graphic)
            {
                brush.Enter(place);
                Try(graphic, static (part, painter) => ((Graphic)part).Draw(painter));
            }
        }
    }

    /// <summary>Something that cannot be painted is switched off, so that the rest is seen.</summary>
    private void Try(Component part, Action<Component, Painter> paint)
    {
        try
        {
            paint(part, painter);
        }
        catch (Exception exception) when (Guard.Report(part, exception))
        {
            part.Enabled = false;
        }
    }
}
