using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Canvases;

/// <summary>
/// A large sheet of the interface whose parts exist only while they are in view: what lies where, and the sections into
/// which the sheet is cut. X goes right from its left edge, Y up from its upper one, so that all of it lies below zero.
/// </summary>
public sealed class CanvasData
{
    /// <summary>Cuts a sheet into equal sections, each of which knows all nodes that it touches.</summary>
    public CanvasData(Vector2 size, Vector2 section, IReadOnlyList<Node> nodes)
    {
        (width, height) = (size.X, size.Y);
        (sectionWidth, sectionHeight) = (section.X, section.Y);
        (horizontalSectionCount, var rows) = ((int)MathF.Ceiling(width / sectionWidth), (int)MathF.Ceiling(height / sectionHeight));
        nodeList = nodes;
        sectionList = [.. Enumerable.Range(0, rows * horizontalSectionCount).Select(MakeSection)];
    }

    public float width { get; }

    public float height { get; }

    public float sectionWidth { get; }

    public float sectionHeight { get; }

    /// <summary>Sections side by side.</summary>
    public int horizontalSectionCount { get; }

    public IReadOnlyList<Node> nodeList { get; }

    /// <summary>Row by row, from the top.</summary>
    public IReadOnlyList<Section> sectionList { get; }

    private Section MakeSection(int number)
    {
        var (row, column) = Math.DivRem(number, horizontalSectionCount);
        var rect = new Rect(column * sectionWidth, -(row + 1) * sectionHeight, sectionWidth, sectionHeight);
        return new Section(rect, [.. nodeList.Where(node => node.rect.Overlaps(rect))]);
    }

    /// <summary>Something on the sheet.</summary>
    /// <param name="index">Its place in the drawing order.</param>
    /// <param name="viewTemplate">What shows it.</param>
    /// <param name="anchoredPosition">Its view's place, seen from the view's anchors.</param>
    /// <param name="sizeDelta">Its view's size.</param>
    /// <param name="rect">All that it covers on the sheet.</param>
    /// <param name="metadata">What users of the sheet want to know of it; empty for what is only seen.</param>
    public sealed record Node(int index, Template viewTemplate, Vector2 anchoredPosition, Vector2 sizeDelta, Rect rect, string metadata = "")
    {
        public override string ToString() => $"(Node: {viewTemplate.Name}_{index})";
    }

    /// <summary>A part of the sheet, and what lies at least partly in it.</summary>
    public sealed record Section(Rect rect, IReadOnlyList<Node> children);
}
