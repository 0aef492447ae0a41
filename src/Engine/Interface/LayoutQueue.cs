/*
 * Collects marked layouts and arranges them before drawing, or at once for one object and those
 * below it. Both ways run the same loop over one shared list, which can grow meanwhile.
 */
namespace Drossmere.Engine.Interface;

/// <summary>The layouts that wait for their turn: the deepest first, since the size of the outer ones rests on them.</summary>
public sealed class LayoutQueue
{
    /// <summary>Layouts that keep pushing each other are left as they are then.</summary>
    private const int MostTurns = 10_000;

    private readonly List<Layout> waiting = [];

    public LayoutQueue() => App.Current.Every(FramePhase.BeforeDrawing, () => Run(null));

    public bool IsRebuilding { get; private set; }

    internal void Mark(Layout layout)
    {
        if (!layout.IsMarked)
        {
            // Set exactly while the layout is in the list, so that many changes queue it only
            // once.
            layout.IsMarked = true;
            waiting.Add(layout);
        }
    }

    internal void Rebuild(Layout layout)
    {
        Mark(layout);
        Run(layout.Object);
    }

    private static int Depth(SceneObject place) => place.Parent is { } parent ? Depth(parent) + 1 : 0;

    private void Run(SceneObject? top)
    {
        if (waiting.Count == 0)
        {
            return;
        }

        // An arrangement may itself call Rebuild; the inner run then puts back true for the outer
        // one.
        var wasRebuilding = IsRebuilding;
        IsRebuilding = true;
        for (var turn = 0; turn < MostTurns && TakeDeepest(top) is { } layout; turn++)
        {
            // Cleared before arranging, so that changes made meanwhile can queue the same layout
            // again.
            layout.IsMarked = false;
            if (layout.IsActiveAndEnabled)
            {
                Guard.Run(layout, layout.Arrange);
            }
        }

        IsRebuilding = wasRebuilding;
    }

    private Layout? TakeDeepest(SceneObject? top)
    {
        var (best, depth) = (-1, -1);
        for (var i = 0; i < waiting.Count; i++)
        {
            var place = waiting[i].Object;
            // Among equals the first marked wins: of depths 2, 3, 3 the second entry is taken.
            if (Depth(place) is var found && found > depth && (top is null || place.IsWithin(top)))
            {
                (best, depth) = (i, found);
            }
        }

        if (best < 0)
        {
            return null;
        }

        var layout = waiting[best];
        waiting.RemoveAt(best);
        return layout;
    }
}
