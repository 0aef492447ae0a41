/*
 * Walks the canvases from front to back, and each one's tree from the last child to the first, so
 * that hits are listed topmost first. An object counts when one of its graphics contains the point
 * and nothing from it up to the root closes it off. Hits are only appended; the caller empties the
 * list.
 */
using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>Finds the objects of the interface under a point, from the viewer's side.</summary>
internal static class HitTest
{
    public static void Collect(Vector2 pixel, List<SceneObject> found)
    {
        var point = App.Current.Get<InterfaceScreen>().FromScreen(pixel);
        var canvases = App.Current.Get<CanvasList>().BackToFront;
        for (var i = canvases.Count - 1; i >= 0; i--)
        {
            Collect(canvases[i].Object, point, found);
        }
    }

    private static void Collect(SceneObject place, Vector2 point, List<SceneObject> found)
    {
        // With children A and B under P, all touched, the order is B, A, P.
        for (var i = place.Children.Count - 1; i >= 0; i--)
        {
            var child = place.Children[i];
            // A canvas with its own order is skipped, or it would be found at its parent's depth.
            if (child.Active && child.Get<Canvas>() is not { HasOwnOrder: true, IsActiveAndEnabled: true })
            {
                Collect(child, point, found);
            }
        }

        if (Touches(place, point) && IsOpen(place, point))
        {
            found.Add(place);
        }
    }

    private static bool Touches(SceneObject place, Vector2 point)
    {
        if (place.Placement is not LayoutRect rect)
        {
            return false;
        }

        foreach (var component in place.Components)
        {
            if (component is Graphic { Enabled: true, TakesTaps: true } graphic && graphic.Contains(rect.FromInterface(point)))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Whether nothing above it in the tree hides the point or lets taps through.</summary>
    private static bool IsOpen(SceneObject? place, Vector2 point)
    {
        // Starts at the object itself, so its own group or mask counts too.
        for (; place is not null; place = place.Parent)
        {
            foreach (var component in place.Components)
            {
                // A mask closes only points outside its rectangle: a child that sticks out cannot
                // be tapped there.
                var isClosed = component switch
                {
                    CanvasGroup group => group.Enabled && (!group.TakesTaps || group.Opacity <= 0),
                    Canvas canvas => !canvas.TakesTaps,
                    Mask mask => mask.Enabled && place.Placement is LayoutRect rect && !rect.Area.Contains(rect.FromInterface(point)),
                    _ => false,
                };
                if (isClosed)
                {
                    return false;
                }
            }
        }

        return true;
    }
}
