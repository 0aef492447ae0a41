using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>Shows a part of something larger that the player moves by dragging, flinging or the wheel.</summary>
public class ScrollView : Component, IBeginDragHandler, IDragHandler, IEndDragHandler, IWheelHandler
{
    /// <summary>Share of its speed that the content keeps for a second after a fling.</summary>
    private const float Glide = 0.135f;

    /// <summary>How fast the content comes back when it was pulled over its end, and follows the wheel.</summary>
    private const float Pull = 14;

    /// <summary>How fast a finger that rests on the content takes its speed away.</summary>
    private const float Rest = 10;

    private const float WheelStep = 160;
    private const float StandsStill = 4;

    private Vector2 dragStart;
    private Vector2 dragged;
    private Vector2 wheelWay;
    private Vector2 lastPlace;
    private Vector2 lastRoom;
    private bool isDragging;

    /// <summary>The content has moved; tells <see cref="NormalisedPosition"/>.</summary>
    public event Action<Vector2>? Moved;

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>What moves; hangs directly below the viewport.</summary>
    public LayoutRect? Content { get; set; }

    /// <summary>The opening through which the content is seen; its own rectangle when not set.</summary>
    public LayoutRect? Viewport { get; set; }

    public ScrollBar? HorizontalBar { get; set; }

    public ScrollBar? VerticalBar { get; set; }

    /// <summary>Units a second at which the content moves by itself.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>How far it is scrolled: 0 at the left and lower end, 1 at the right and upper end.</summary>
    public Vector2 NormalisedPosition
    {
        get
        {
            var (low, high) = Range();
            var place = Place;
            return new Vector2(
                high.X > low.X ? (high.X - place.X) / (high.X - low.X) : 0,
                high.Y > low.Y ? (high.Y - place.Y) / (high.Y - low.Y) : 1);
        }

        set
        {
            var (low, high) = Range();
            Place = high - (value * (high - low));
            Velocity = wheelWay = Vector2.Zero;
        }
    }

    private LayoutRect View => Viewport ?? (LayoutRect)Object.Placement!;

    private Vector2 Place
    {
        get => Content is { } content ? content.AnchoredPosition : Vector2.Zero;
        set
        {
            if (Content is { } content)
            {
                content.AnchoredPosition = new Vector2(Horizontal ? value.X : content.AnchoredPosition.X, Vertical ? value.Y : content.AnchoredPosition.Y);
            }
        }
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        isDragging = true;
        dragStart = Place;
        dragged = Vector2.Zero;
        Velocity = wheelWay = Vector2.Zero;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!isDragging)
        {
            return;
        }

        var way = new Vector2(pointer.Movement.X, -pointer.Movement.Y) / App.Current.Get<InterfaceScreen>().ScaleFactor;
        dragged += way;
        var (low, high) = Range();
        Place = Soften(dragStart + dragged, low, high);
        if (Clock.UnscaledFrameTime > 0)
        {
            Velocity = Vector2.Lerp(Velocity, way / Clock.UnscaledFrameTime, 0.4f);
        }
    }

    public virtual void OnEndDrag(PointerEvent pointer) => isDragging = false;

    public virtual void OnWheel(PointerEvent pointer)
    {
        Velocity = Vector2.Zero;
        wheelWay += Vertical ? new Vector2(0, -pointer.Wheel * WheelStep) : new Vector2(pointer.Wheel * WheelStep, 0);
    }

    /// <summary>Moves the content as little as needed to bring one of its parts into view.</summary>
    public void Show(LayoutRect part)
    {
        var opening = View.Area;
        var corner = View.FromInterface(ToInterface(part, part.Area.Corner));
        var end = View.FromInterface(ToInterface(part, part.Area.Corner + part.Size));
        var (low, high) = Range();
        var way = Vector2.Max(Vector2.Zero, opening.Corner - corner) + Vector2.Min(Vector2.Zero, opening.Corner + opening.Size - end);
        Place = Vector2.Clamp(Place + way, low, high);
        Velocity = wheelWay = Vector2.Zero;
    }

    protected internal override void OnCreated() => Content?.Object.Add<WholePixels>();

    protected internal override void OnEnabled()
    {
        if (HorizontalBar is { } across)
        {
            across.Changed += FollowBar;
        }

        if (VerticalBar is { } down)
        {
            down.Changed += FollowBar;
        }
    }

    protected internal override void OnDisabled()
    {
        isDragging = false;
        Velocity = wheelWay = Vector2.Zero;
        if (HorizontalBar is { } across)
        {
            across.Changed -= FollowBar;
        }

        if (VerticalBar is { } down)
        {
            down.Changed -= FollowBar;
        }
    }

    protected internal override void OnLateUpdate()
    {
        if (Content is not { } content)
        {
            return;
        }

        if (!isDragging)
        {
            MoveOn(Clock.UnscaledFrameTime);
        }
        else if (Place == lastPlace)
        {
            Velocity *= MathF.Exp(-Rest * Clock.UnscaledFrameTime);
        }

        var room = content.Size - View.Size;
        if (Place != lastPlace || room != lastRoom)
        {
            (lastPlace, lastRoom) = (Place, room);
            MoveBars();
            Moved?.Invoke(NormalisedPosition);
        }
    }

    private static Vector2 ToInterface(LayoutRect rect, Vector2 point)
    {
        var world = rect.Object.ToWorld(new Vector3(point, 0));
        return new Vector2(world.X, world.Y);
    }

    /// <summary>Beyond its ends the content follows the finger less and less.</summary>
    private Vector2 Soften(Vector2 place, Vector2 low, Vector2 high)
    {
        var over = place - Vector2.Clamp(place, low, high);
        var size = Vector2.Max(View.Size, Vector2.One);
        return place - over + (over / (Vector2.One + (Vector2.Abs(over) / size * 1.8f)));
    }

    private void MoveOn(float seconds)
    {
        var (low, high) = Range();
        var place = Place;
        var over = place - Vector2.Clamp(place, low, high);
        if (over == Vector2.Zero && Velocity == Vector2.Zero && wheelWay == Vector2.Zero)
        {
            return;
        }

        var share = 1 - MathF.Exp(-Pull * seconds);
        if (wheelWay != Vector2.Zero)
        {
            var step = wheelWay.Length() < 1 ? wheelWay : wheelWay * share;
            wheelWay -= step;
            place = Vector2.Clamp(place + step, low, high);
        }

        Velocity *= MathF.Pow(Glide, seconds);
        Velocity = new Vector2(over.X == 0 ? Velocity.X : 0, over.Y == 0 ? Velocity.Y : 0);
        if (Velocity.LengthSquared() < StandsStill * StandsStill)
        {
            Velocity = Vector2.Zero;
        }

        Place = place + (Velocity * seconds) - (over.LengthSquared() < 1 ? over : over * share);
    }

    /// <summary>The places between which the content covers the opening; a smaller content keeps to the upper left.</summary>
    private (Vector2 Low, Vector2 High) Range()
    {
        if (Content is not { } content)
        {
            return default;
        }

        var view = View.Area;
        var area = content.Area;
        var stand = new Vector2(content.Object.LocalPosition.X, content.Object.LocalPosition.Y);
        var atLeft = content.AnchoredPosition.X + view.X - (stand.X + area.X);
        var atTop = content.AnchoredPosition.Y + view.Top - (stand.Y + area.Top);
        var hidden = Vector2.Max(Vector2.Zero, area.Size - view.Size);
        return (new Vector2(atLeft - hidden.X, atTop), new Vector2(atLeft, atTop + hidden.Y));
    }

    private void FollowBar(float value)
    {
        var place = NormalisedPosition;
        var wanted = new Vector2(HorizontalBar is { } across ? across.Value : place.X, VerticalBar is { } down ? down.Value : place.Y);
        if (Vector2.DistanceSquared(wanted, place) > 1e-8f)
        {
            NormalisedPosition = wanted;
        }
    }

    private void MoveBars()
    {
        var place = NormalisedPosition;
        var shown = View.Size / Vector2.Max(Content!.Size, Vector2.One);
        if (HorizontalBar is { } across)
        {
            across.HandleSize = MathF.Min(1, shown.X);
            across.Value = place.X;
        }

        if (VerticalBar is { } down)
        {
            down.HandleSize = MathF.Min(1, shown.Y);
            down.Value = place.Y;
        }
    }
}
