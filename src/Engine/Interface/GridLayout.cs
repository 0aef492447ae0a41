using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>Puts the children into cells of one size, row by row from the top.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);

    /// <summary>Cells in a row; as many as fit when zero.</summary>
    public int Columns { get; set; }

    /// <summary>A last row that is not full stands in the middle, not below the first columns.</summary>
    public bool CentresLastRow { get; init; }

    protected override Vector2 Measure(IReadOnlyList<LayoutRect> children)
    {
        var columns = Math.Min(CountColumns(), Math.Max(1, children.Count));
        var rows = (children.Count + columns - 1) / columns;
        return Vector2.Max(Vector2.Zero, (new Vector2(columns, rows) * (CellSize + Spacing)) - Spacing);
    }

    protected override void Arrange(IReadOnlyList<LayoutRect> children, Rect room)
    {
        var columns = CountColumns();
        var size = Measure(children);
        var left = room.X + ((room.Width - size.X) * ShareBefore(Align));
        var top = room.Top - ((room.Height - size.Y) * ShareBefore(VerticalAlign));
        var full = children.Count - (children.Count % columns);
        var aside = CentresLastRow && full > 0 ? (columns - (children.Count - full)) * (CellSize.X + Spacing.X) / 2 : 0;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i].Size != CellSize)
            {
                children[i].Resize(CellSize);
            }

            Put(children[i], left + (i < full ? 0 : aside) + (i % columns * (CellSize.X + Spacing.X)), top - (i / columns * (CellSize.Y + Spacing.Y)));
        }
    }

    private int CountColumns()
    {
        if (Columns > 0)
        {
            return Columns;
        }

        var room = Rect.Width - Padding.X - Padding.Z;
        return Math.Max(1, (int)((room + Spacing.X) / (CellSize.X + Spacing.X)));
    }
}
