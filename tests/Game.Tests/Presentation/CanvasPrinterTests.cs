/*
 * Scrolls a sheet behind a smaller opening and checks which parts the CanvasPrinter makes, hides
 * and uses again. The constructor builds the sheet, listens to the printer and runs the first
 * frames, so a test starts with the upper left corner in view and its parts already in events.
 * ScrollTo moves the view and lets frames pass; events is cleared before it where only new changes
 * matter.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Presentation.Canvases;

namespace Drossmere.Game.Tests.Presentation;

/// <summary>A sheet of 4 × 10 sections, each 100 wide and high, behind an opening of 190 × 190. Every section has a part in its middle, and one part lies across two.</summary>
public sealed class CanvasPrinterTests : GameTest
{
    /// <summary>
    /// Lies beyond the numbers of the small parts, which run from 0 to 39.
    /// </summary>
    private const int Across = 1000;

    private readonly Playtest player;
    private readonly ScrollView scroll;
    private readonly CanvasPrinter printer;
    private readonly List<string> events = [];

    public CanvasPrinterTests()
    {
        var small = BinderExtensions.ItemTemplate(static () => Part(Vector2.Zero), "Small");
        var large = BinderExtensions.ItemTemplate(static () => Part(Vector2.Zero), "Large");
        // The large part reaches from 160 to 240 below the top, so it lies in rows 1 and 2 of the
        // first column.
        CanvasData.Node[] nodes =
        [
            new(Across, large, new(50, -200), new(50, 80), new Rect(25, -240, 50, 80)),
            .. from row in Enumerable.Range(0, 10)
               from column in Enumerable.Range(0, 4)
               let place = new Vector2((column * 100) + 50, (row * -100) - 50)
               select new CanvasData.Node((row * 4) + column, small, place, new(40), Rect.Around(place, 40, 40)),
        ];

        var content = Part(new(100));
        var opening = Part(new(190));
        new SceneObject("Ground", content).Add(LayoutRect.Filling());
        content.SetParent(opening, keepWorldPlace: false);
        scroll = opening.Add(new ScrollView { Content = content.Get<LayoutRect>(), Horizontal = true });
        printer = opening.Add(new CanvasPrinter { data = new CanvasData(new(400, 1000), new(100), nodes) });
        printer.ObjectCreated += (node, _) => events.Add($"+{node.index}");
        printer.ObjectDestroyed += (node, _) => events.Add($"-{node.index}");

        var screen = new SceneObject("Screen");
        screen.Add(new Canvas());
        screen.Add(LayoutRect.Filling());
        opening.SetParent(screen, keepWorldPlace: false);
        player = new Playtest(App);
        player.Run(seconds: 0.1);
    }

    private IEnumerable<SceneObject> Views => scroll.Content!.Object.Children.Where(view => view.Active && view.Name != "Ground");

    [Fact]
    public void OnlyWhatIsInViewExists()
    {
        // The opening of 190 reaches into two rows and two columns, sections 0, 1, 4 and 5. The
        // large part comes along because it begins in row 1.
        Assert.Equal(["+0", "+1", $"+{Across}", "+4", "+5"], events.Order(StringComparer.Ordinal));
        Assert.Equal("Ground", scroll.Content!.Object.Children[0].Name);
        Assert.Equal("Large", Views.Last().Name);

        var made = scroll.Content.Object.Children.Count;
        foreach (var place in new[] { new Vector2(1, 0), new Vector2(0, 0.5f), new Vector2(1, 0.2f), new Vector2(0, 1) })
        {
            events.Clear();
            ScrollTo(place);
            Assert.NotEmpty(events);
            // At (1, 0.2) the view runs from 648 to 838 below the top, so rows 6 to 8 and columns
            // 2 and 3 show six parts.
            Assert.InRange(Views.Count(), 4, 9);
        }

        // Hidden views are counted too: they must be used again instead of piling up with each
        // scroll.
        Assert.InRange(scroll.Content.Object.Children.Count, made, made + 6);
    }

    [Fact]
    public void PartAcrossTwoSectionsStaysUntilBothAreGone()
    {
        var large = Views.Single(view => view.Name == "Large");
        events.Clear();
        // From 210 to 400 row 2 is still in view; from 310 on it is not.
        ScrollTo(down: 210);
        Assert.DoesNotContain($"-{Across}", events);
        Assert.True(large.Active);
        ScrollTo(down: 310);
        Assert.Contains($"-{Across}", events);
        Assert.False(large.Active);
        ScrollTo(down: 110);
        // The same object has to come back, not a new one.
        Assert.True(large.Active);
    }

    [Fact]
    public void FilteredPartsStayAwayAndRestBringsNothingNew()
    {
        events.Clear();
        // From 5 to 195 the view touches the same sections as from 0 to 190.
        ScrollTo(down: 5);
        Assert.Empty(events);
        // Part 12 begins row 3, which comes into view at 210 together with 13, so only the filter
        // can keep it away.
        printer.Filter = node => node.index != 12;
        ScrollTo(down: 210);
        Assert.Contains("+13", events);
        Assert.DoesNotContain("+12", events);
    }

    private static SceneObject Part(Vector2 size)
    {
        var part = new SceneObject("Part");
        part.Add(new LayoutRect { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), AnchoredPosition = Vector2.Zero, SizeDelta = size });
        return part;
    }

    /// <summary>
    /// A place of 1 is the top and 0 the bottom, with 810 to scroll between them: 210 gives about
    /// 0.74.
    /// </summary>
    private void ScrollTo(float down) => ScrollTo(new Vector2(0, 1 - (down / (1000 - 190))));

    private void ScrollTo(Vector2 place)
    {
        scroll.NormalisedPosition = place;
        player.Run(seconds: 0.1);
    }
}
