using System.Numerics;
using System.Runtime.CompilerServices;
using Drossmere.Engine.Interface;

namespace Drossmere.Engine;

/// <summary>
/// Plays an app without a window as a person would: reads texts, taps, drags, types, waits. Things are named by their
/// object or by the text that can be read on them. A tap on something that is covered, hidden or missing fails.
/// </summary>
public class Playtest(App app) : IDisposable
{
    private const double FrameTime = 1.0 / 60;

    public App App { get; } = app;

    /// <summary>Every text that can be read now, from the front to the back.</summary>
    public IEnumerable<string> Texts => Seen().SelectMany(place => place.Components.OfType<Text>()).Where(text => text.Enabled && text.Plain.Length > 0).Select(text => text.Plain);

    /// <summary>Lives through some time, frame by frame.</summary>
    public Playtest Run(double seconds = 0, double minutes = 0)
    {
        var frames = (int)Math.Ceiling(((minutes * 60) + seconds) / FrameTime);
        for (var i = 0; i < frames && !App.IsQuitting; i++)
        {
            Frame();
        }

        return this;
    }

    /// <summary>Waits until something has come true; fails when that takes too long.</summary>
    public Playtest Until(Func<bool> condition, double seconds = 30, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var left = seconds; !condition(); left -= FrameTime)
        {
            if (left <= 0)
            {
                throw Failure($"Waited {seconds} seconds in vain for {what}");
            }

            Frame();
        }

        return this;
    }

    /// <summary>Whether a text can be read somewhere, alone or as a part of a longer one.</summary>
    public bool Sees(string text) => Texts.Any(seen => seen.Contains(text, StringComparison.Ordinal));

    /// <summary>Whether something can be seen, by the name of its object or by its text.</summary>
    public bool Shows(string what) => Matches(what).Count > 0;

    /// <summary>
    /// Taps something. Of several things with the same name or text the front one is meant, or the one that shares the
    /// smallest part of the screen with <paramref name="beside"/>: <c>Tap("Upgrade", beside: "Kitchen")</c>.
    /// </summary>
    public Playtest Tap(string what, string? beside = null) => Tap(Find(what, beside));

    public Playtest Tap(SceneObject target) => TapAt(Reach(target));

    /// <summary>Taps a pixel of the window.</summary>
    public Playtest TapAt(Vector2 pixel)
    {
        App.Input.Press(pixel);
        Frame();
        App.Input.Release();
        return Run(2 * FrameTime);
    }

    /// <summary>Drags something by so many units; up and right are positive.</summary>
    public Playtest Drag(string what, Vector2 by, double seconds = 0.2)
    {
        var start = Reach(Find(what));
        var way = new Vector2(by.X, -by.Y) * App.Get<InterfaceScreen>().ScaleFactor;
        App.Input.Press(start);
        Frame();
        var frames = Math.Max(1, (int)(seconds / FrameTime));
        for (var i = 1; i <= frames; i++)
        {
            App.Input.Move(start + (way * i / frames));
            Frame();
        }

        App.Input.Release();
        return Run(2 * FrameTime);
    }

    /// <summary>Turns the wheel over something; up is positive.</summary>
    public Playtest Scroll(string what, float notches)
    {
        App.Input.Pointer = Reach(Find(what));
        App.Input.Scroll(notches);
        return Run(0.5);
    }

    public Playtest Type(string text)
    {
        foreach (var letter in text)
        {
            App.Input.Type(letter);
        }

        return Run(FrameTime);
    }

    public Playtest Press(Key key)
    {
        WaitForScreen();
        App.Input.Press(key);
        return Run(FrameTime);
    }

    /// <summary>Finds something that can be seen, by the name of its object or by its text.</summary>
    public SceneObject Find(string what, string? beside = null)
    {
        var found = Matches(what);
        if (found.Count == 0)
        {
            throw Failure($"There is no \"{what}\" to be seen");
        }

        if (beside is null)
        {
            return found[0];
        }

        var neighbours = Matches(beside);
        return neighbours.Count > 0
            ? found.MinBy(place => neighbours.Min(neighbour => DistanceInTree(place, neighbour)))!
            : throw Failure($"There is no \"{beside}\" to be seen");
    }

    public void Dispose()
    {
        Dispose(true);
        GC.SuppressFinalize(this);
    }

    protected virtual void Dispose(bool disposing) => App.Dispose();

    /// <summary>Lives through one frame. Whoever looks on does so here.</summary>
    protected virtual void Frame() => App.Frame(FrameTime);

    /// <summary>A person sees that the screen is still moving, and lets it come to rest.</summary>
    protected void WaitForScreen()
    {
        for (var frames = 0; frames < 60 && !App.Get<EventSystem>().TakesAllTaps; frames++)
        {
            Frame();
        }
    }

    /// <summary>Whether a finger on its middle touches it.</summary>
    public bool IsReached(SceneObject target) => target.Placement is LayoutRect rect && IsReached(target, rect, out _);

    private static int DistanceInTree(SceneObject from, SceneObject to)
    {
        var steps = 0;
        for (var place = from; place is not null; place = place.Parent, steps++)
        {
            var other = 0;
            for (var place2 = to; place2 is not null; place2 = place2.Parent, other++)
            {
                if (ReferenceEquals(place, place2))
                {
                    return steps + other;
                }
            }
        }

        return int.MaxValue;
    }

    private List<SceneObject> Matches(string what)
    {
        var seen = Seen().ToList();
        var named = seen.FindAll(place => place.Name == what || place.Components.OfType<Text>().Any(text => text.Plain == what));
        return named.Count > 0 ? named : seen.FindAll(place => place.Components.OfType<Text>().Any(text => text.Plain.Contains(what, StringComparison.Ordinal)));
    }

    /// <summary>All that is switched on, from the front to the back.</summary>
    private IEnumerable<SceneObject> Seen() => App.Get<CanvasList>().BackToFront.Reverse().SelectMany(canvas => Seen(canvas.Object));

    private static IEnumerable<SceneObject> Seen(SceneObject place)
    {
        if (!place.ActiveInHierarchy || place.Get<CanvasGroup>() is { Enabled: true, Opacity: <= 0 })
        {
            yield break;
        }

        foreach (var child in place.Children.Reverse())
        {
            if (child.Get<Canvas>() is { HasOwnOrder: true })
            {
                continue;
            }

            foreach (var found in Seen(child))
            {
                yield return found;
            }
        }

        yield return place;
    }

    /// <summary>The pixel at which a finger reaches it; scrolls there first if need be.</summary>
    private Vector2 Reach(SceneObject target)
    {
        WaitForScreen();
        if (target.Placement is not LayoutRect rect)
        {
            throw Failure($"{target} has no place on the screen");
        }

        if (!IsReached(target, rect, out _))
        {
            for (var view = target.Parent?.GetAbove<ScrollView>(); view is not null; view = view.Object.Parent?.GetAbove<ScrollView>())
            {
                view.Show(rect);
            }

            Run(FrameTime);
        }

        return IsReached(target, rect, out var cover)
            ? rect.ToScreen(rect.Area.Centre)
            : throw Failure(cover is null ? $"{target} cannot be touched" : $"{target} is covered by {cover}");
    }

    private bool IsReached(SceneObject target, LayoutRect rect, out SceneObject? cover)
    {
        var hits = App.Get<EventSystem>().HitList(rect.ToScreen(rect.Area.Centre));
        cover = hits.Count > 0 ? hits[0] : null;
        return cover is not null && (cover.IsWithin(target) || target.IsWithin(cover));
    }

    private InvalidOperationException Failure(string reason) =>
        new($"{reason}. Texts on the screen: {string.Join(" | ", Texts.Take(60))}");
}
