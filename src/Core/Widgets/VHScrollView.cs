using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>A scroll view inside another one: each drag, and the wheel, goes to the one that scrolls that way.</summary>
public sealed class VHScrollView : ScrollView
{
    private ScrollView? other;

    private ScrollView? Outer => Object.Parent?.GetAbove<ScrollView>();

    public override void OnBeginDrag(PointerEvent pointer)
    {
        var way = Vector2.Abs(pointer.Position - pointer.PressPosition);
        var isOwn = Horizontal ? Vertical || way.X > way.Y : Vertical && way.X < way.Y;
        other = isOwn ? null : Outer;
        if (isOwn && Outer != null)
        {
            base.OnBeginDrag(pointer);
        }

        other?.OnBeginDrag(pointer);
    }

    public override void OnDrag(PointerEvent pointer)
    {
        base.OnDrag(pointer);
        other?.OnDrag(pointer);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        other?.OnEndDrag(pointer);
    }

    public override void OnWheel(PointerEvent pointer)
    {
        if (!Vertical && Outer is { } outer)
        {
            outer.OnWheel(pointer);
        }
        else
        {
            base.OnWheel(pointer);
        }
    }
}
