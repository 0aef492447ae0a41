using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Content.Panels.Menu;

/// <summary>
/// Moves the bubble of a room to where a finger reaches it: over that of a room further in front, which would hide it, and off whatever
/// else on the screen can be tapped; but never under a finger that taps.
/// </summary>
internal sealed class KeepsClear : Component
{
    private Vector2 moved;
    private Vector3? lastPlace;

    public required SceneObject Bubble { get; init; }

    public bool IsSeen => Get<IDataContext>()?.Source is FloorItemModel room && (room.ShowCompletedHint || room.ShowDevilReward);

    /// <summary>Where its room is.</summary>
    public Vector2 Place => new(Object.LocalPosition.X, Object.LocalPosition.Y);

    /// <summary>Where the bubble is.</summary>
    public Vector2 Spot => Place + moved;

    protected override void OnUpdate()
    {
        if (!IsSeen)
        {
            lastPlace = null;
            return;
        }

        var place = Object.LocalPosition;
        if (place != lastPlace || !App.Current.Get<EventSystem>().IsTapping)
        {
            lastPlace = place;
            moved = Object.Parent!.Get<BubblePlaces>()!.Find(this) - Place;
            Bubble.LocalPosition = new Vector3(moved, 0);
        }
    }
}

/// <summary>Finds places for the bubbles on its object. It knows where the screen takes taps.</summary>
internal sealed class BubblePlaces : Component
{
    private const float Width = 104;
    private const float Height = 126;

    /// <summary>Buttons come and go now and then; looked for so often, in seconds.</summary>
    private const double Interval = 0.25;

    private readonly List<Rect> taken = [];
    private double nextLook;

    private LayoutRect Frame => Get<LayoutRect>()!;

    /// <summary>The nearest free place. The bubble of a room that is not in the picture stays outside.</summary>
    public Vector2 Find(KeepsClear bubble)
    {
        if (Clock.RealTime >= nextLook)
        {
            nextLook = Clock.RealTime + Interval;
            taken.Clear();
            Collect(Object.GetAbove<Canvas>()!.Object);
        }

        // Rooms further in front come first.
        var (spot, buttons) = (bubble.Place, taken.Count);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i].Get<KeepsClear>() is { IsSeen: true } other && other.Place.Y < bubble.Place.Y)
            {
                taken.Add(AreaAt(other.Spot));
                spot.Y = MathF.Abs(other.Spot.X - spot.X) < Width ? MathF.Max(spot.Y, other.Spot.Y + Height) : spot.Y;
            }
        }

        spot = FindFree(spot);
        taken.RemoveRange(buttons, taken.Count - buttons);
        return spot;
    }

    private static Rect AreaAt(Vector2 spot) => new(spot.X - (Width / 2), spot.Y, Width, Height);

    private Vector2 FindFree(Vector2 spot)
    {
        var window = new Rect(Frame.FromScreen(new Vector2(0, App.Current.Input.ScreenSize.Y)), App.Current.Get<InterfaceScreen>().Size);
        if (!window.Overlaps(AreaAt(spot)) || IsFree(spot))
        {
            return spot;
        }

        // There may be room beside, above or below each of the others.
        spot.X = Math.Clamp(spot.X, window.X + (Width / 2), window.Right - (Width / 2));
        var (best, least) = (spot, float.MaxValue);
        for (var i = 0; i <= 2 * taken.Count; i++)
        {
            var x = i == 2 * taken.Count ? spot.X : i % 2 == 0 ? taken[i / 2].X - (Width / 2) : taken[i / 2].Right + (Width / 2);
            for (var j = 0; j <= 2 * taken.Count; j++)
            {
                var place = new Vector2(x, j == 2 * taken.Count ? spot.Y : j % 2 == 0 ? taken[j / 2].Y - Height : taken[j / 2].Top);
                var way = Vector2.DistanceSquared(place, spot);
                if (way < least && IsWithin(window, place) && IsFree(place))
                {
                    (best, least) = (place, way);
                }
            }
        }

        return best;
    }

    private static bool IsWithin(Rect window, Vector2 spot) =>
        AreaAt(spot) is var area && area.X >= window.X && area.Right <= window.Right && area.Y >= window.Y && area.Top <= window.Top;

    private bool IsFree(Vector2 spot)
    {
        var area = AreaAt(spot).Inset(1);
        for (var i = 0; i < taken.Count; i++)
        {
            if (taken[i].Overlaps(area))
            {
                return false;
            }
        }

        return true;
    }

    private void Collect(SceneObject part)
    {
        if (!part.Active || ReferenceEquals(part, Object) || part.Get<CanvasGroup>() is { Enabled: true, TakesTaps: false } or { Enabled: true, Opacity: <= 0 })
        {
            return;
        }

        if (part.Get<Graphic>() is { Enabled: true, TakesTaps: true, Rect: var rect })
        {
            taken.Add(new Rect(Frame.FromScreen(rect.ToScreen(rect.Area.Corner)), rect.Size));
            return;
        }

        for (var i = 0; i < part.Children.Count; i++)
        {
            Collect(part.Children[i]);
        }
    }
}
