using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>The point of what lies below from which a place is measured.</summary>
public enum Spot
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Middle,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

/// <summary>Puts the parts of a screen together: where each lies, what hangs on it, what it can do.</summary>
public static class Placing
{
    /// <summary>
    /// Gives it a size and a place. <paramref name="x"/> and <paramref name="y"/> lead inwards from the spot's sides;
    /// along a middle line they lead right and up.
    /// </summary>
    public static SceneObject At(this SceneObject part, Spot spot, float x, float y, float width, float height)
    {
        var anchor = new Vector2((int)spot % 3 * 0.5f, 1 - ((int)spot / 3 * 0.5f));
        return part.Put(anchor, anchor, anchor, new Vector2(anchor.X == 1 ? -x : x, anchor.Y == 1 ? -y : y), new Vector2(width, height));
    }

    /// <summary>Fills what lies below but for a margin on each side.</summary>
    public static SceneObject Fill(this SceneObject part, float left = 0, float bottom = 0, float right = 0, float top = 0) => part.Put(
        Vector2.Zero,
        Vector2.One,
        new Vector2(0.5f),
        new Vector2(left - right, bottom - top) / 2,
        new Vector2(-left - right, -bottom - top));

    /// <summary>Goes from side to side, so far below the upper edge.</summary>
    public static SceneObject AcrossTop(this SceneObject part, float y, float height, float left = 0, float right = 0) => part.Put(
        new Vector2(0, 1),
        Vector2.One,
        new Vector2(0.5f, 1),
        new Vector2((left - right) / 2, -y),
        new Vector2(-left - right, height));

    /// <summary>Goes from side to side, so far above the lower edge.</summary>
    public static SceneObject AcrossBottom(this SceneObject part, float y, float height, float left = 0, float right = 0) => part.Put(
        Vector2.Zero,
        new Vector2(1, 0),
        new Vector2(0.5f, 0),
        new Vector2((left - right) / 2, y),
        new Vector2(-left - right, height));

    /// <summary>As high as what lies below, but no broader in a wide window than in a narrow one.</summary>
    public static SceneObject Upright(this SceneObject part) => part.Put(new(0.5f, 0), new(0.5f, 1), new(0.5f), Vector2.Zero, new(InterfaceScreen.Reference.X, 0));

    /// <summary>Only a size: a stack or a grid gives it its place.</summary>
    public static SceneObject Sized(this SceneObject part, float width, float height) => part.Put(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(width, height));

    /// <summary>Lies where another part of the same whole lies.</summary>
    public static SceneObject Over(this SceneObject part, SceneObject other)
    {
        var place = other.Get<LayoutRect>()!;
        return part.Put(place.AnchorMin, place.AnchorMax, place.Pivot, place.AnchoredPosition, place.SizeDelta);
    }

    /// <summary>Hangs parts on it; later ones lie on top.</summary>
    public static SceneObject With(this SceneObject whole, params ReadOnlySpan<SceneObject?> parts)
    {
        foreach (var part in parts)
        {
            part?.SetParent(whole, keepWorldPlace: false);
        }

        return whole;
    }

    /// <summary>Gives it abilities: bindings, effects, layouts.</summary>
    public static SceneObject Has(this SceneObject part, params ReadOnlySpan<Component> components)
    {
        foreach (var component in components)
        {
            part.Add(component);
        }

        return part;
    }

    public static SceneObject Named(this SceneObject part, string name)
    {
        part.Name = name;
        return part;
    }

    /// <summary>Lets taps fall through it.</summary>
    public static SceneObject Untouchable(this SceneObject part)
    {
        foreach (var graphic in part.GetAllBelow<Graphic>(includeInactive: true))
        {
            graphic.TakesTaps = false;
        }

        return part;
    }

    private static SceneObject Put(this SceneObject part, Vector2 anchorMin, Vector2 anchorMax, Vector2 pivot, Vector2 place, Vector2 size)
    {
        var rect = part.Get<LayoutRect>() ?? part.Add(new LayoutRect());
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.AnchoredPosition, rect.SizeDelta) = (anchorMin, anchorMax, pivot, place, size);
        return part;
    }
}
