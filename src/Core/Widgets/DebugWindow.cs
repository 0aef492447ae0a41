using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>A plain window for developers, which can be dragged and closed. It lies over everything.</summary>
public abstract class DebugWindow : Component, IDragHandler
{
    protected const float Width = 500;
    protected const float RowHeight = 50;

    private static readonly Colour Face = 0x333333;

    private int rows;

    public void OnDrag(PointerEvent pointer) =>
        Object.LocalPosition += new Vector3(pointer.Movement.X, -pointer.Movement.Y, 0) / App.Current.Get<InterfaceScreen>().ScaleFactor;

    protected override void OnCreated()
    {
        Object.Add(new Canvas { Order = int.MaxValue, HasOwnOrder = true });
        Place(Object, new Vector2(10, -10), new Vector2(Width, RowHeight));
        Object.Add(new Picture { Colour = Face });
        var corner = Place(new SceneObject("Close", Object), new Vector2(Width, 0), new Vector2(RowHeight, RowHeight));
        corner.Add(new Picture { Colour = Face });
        OnClick(corner.Add(Label("X")), () => SceneObject.Destroy(Object));
    }

    /// <summary>Adds a row of parts, from the left, that share its width.</summary>
    protected void AddRow(params IReadOnlyList<Graphic> parts)
    {
        for (var i = 0; i < parts.Count; i++)
        {
            var width = Width / parts.Count;
            Place(new SceneObject("Part", Object), new Vector2(width * i, -RowHeight * rows), new Vector2(width, RowHeight)).Add(parts[i]);
        }

        rows++;
        Object.Get<LayoutRect>()!.SizeDelta = new Vector2(Width, RowHeight * rows);
    }

    protected static Text Label(string words) => new() { Content = words, FontSize = 20 };

    /// <summary>Makes a part of a row press something.</summary>
    protected static void OnClick(Graphic part, Action action) => part.Object.Add(new Button()).Clicked += action;

    /// <summary>Makes a part of a row a line to write in.</summary>
    protected static InputField Field(Text part) => part.Object.Add(new InputField { Display = part });

    private static SceneObject Place(SceneObject part, Vector2 corner, Vector2 size)
    {
        part.Add(new LayoutRect { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), AnchoredPosition = corner, SizeDelta = size });
        return part;
    }
}
