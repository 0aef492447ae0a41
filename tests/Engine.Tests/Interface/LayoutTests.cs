/*
 * Checks where rectangles, stacks and grids end up, in units of a 1080 by 1920 reference screen.
 * Tests build a small tree with Place and read sizes and positions back. A changed window, and
 * stacks and grids, need a frame before their results can be read, while a change to a single
 * rectangle shows at once.
 */
using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Engine.Tests.Interface;

public sealed class LayoutTests : InterfaceTest
{
    [Fact]
    public void ARectangleKeepsItsDistanceToItsAnchorsWhenTheWindowChanges()
    {
        var bar = new SceneObject("bar", Screen).Add(new LayoutRect { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(0.5f, 1), SizeDelta = new(-48, 100), AnchoredPosition = new(0, -20) });
        // The anchors span the full width, so 1080 - 48 = 1032 is left, with 24 on either side.
        // The lower edge lies 100 below the upper one: -20 - 100 = -120.
        Assert.Equal(new Vector2(1032, 100), bar.Size);
        Assert.Equal(new Vector2(24, -120), bar.OffsetMin);

        App.Input.ScreenSize = new Vector2(1080, 2400);
        App.Frame(0.1);

        Assert.Equal(new Vector2(1032, 100), bar.Size);
        Assert.Equal(new Vector2(540, 2380), Flat(bar.Object.Position));

        // Setting one corner leaves the opposite one in place: the width becomes 1080 - 24 = 1056
        // and the height 220 - 20 = 200.
        bar.OffsetMin = new Vector2(0, -220);
        Assert.Equal(new Vector2(1056, 200), bar.Size);
        Assert.Equal(new Vector2(-24, -20), bar.OffsetMax);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1920, 1080)]
    [InlineData(300, 1900)]
    public void AnyWindowShowsTheWholeReferenceSize(int width, int height)
    {
        App.Input.ScreenSize = new Vector2(width, height);
        App.Frame(0.1);

        var screen = App.Get<InterfaceScreen>();
        // The tighter side decides the scale: 1920 by 1080 allows at most 1080 / 1920 = 0.56
        // pixels a unit, 300 by 1900 at most 300 / 1080 = 0.28. The other side then shows more
        // than the reference size.
        Assert.True(screen.SafeArea.Width >= 1079.9f && screen.Size.Y >= 1919.9f);
        Assert.True(screen.SafeArea.Width <= screen.Size.X);
        var corner = screen.ToScreen(screen.Size);
        Assert.Equal(new Vector2(width, 0), new Vector2(MathF.Round(corner.X), MathF.Round(corner.Y)));
    }

    [Fact]
    public void MovingTheObjectMovesItsRectangleAndTheOtherWayRound()
    {
        var card = Place("card", Screen, 100, 100, 200, 100);
        var coin = new SceneObject("coin", card).Add(new LayoutRect());
        // A new LayoutRect sits in the middle of its parent: 100 + 200 / 2 and 100 + 100 / 2.
        Assert.Equal(new Vector2(200, 150), Flat(coin.Object.Position));

        coin.Object.Position = new Vector3(250, 150, 0);
        Assert.Equal(new Vector2(50, 0), coin.AnchoredPosition);

        var other = Place("other", Screen, 500, 500, 200, 100);
        // By default a new parent leaves the object where it stands in the world. With
        // keepWorldPlace off its place may change, so the anchored position is set afresh.
        coin.Object.SetParent(other);
        Assert.Equal(new Vector2(250, 150), Flat(coin.Object.Position));
        coin.Object.SetParent(card, keepWorldPlace: false);
        coin.AnchoredPosition = new Vector2(50, 0);
        Assert.Equal(new Vector2(250, 150), Flat(coin.Object.Position));
    }

    [Fact]
    public void AStackFollowsItsChildrenAndTheOuterOneFollowsTheStack()
    {
        var column = Place("column", Screen, 0, 0, 400, 1000);
        column.Add(new StackLayout { IsVertical = true, Spacing = new(10), VerticalAlign = VerticalAlign.Top, Align = Align.Left });
        var row = Place("row", column, 0, 0, 0, 0);
        row.Add(new StackLayout { Spacing = new(5), Padding = new(20, 10, 20, 10) });
        row.Add<FitToContent>();
        var first = Place("first", row, 0, 0, 50, 40);
        var second = Place("second", row, 0, 0, 30, 80);
        var below = Place("below", column, 0, 0, 100, 100);
        App.Frame(0.1);

        // Across, the row needs 20 + 50 + 5 + 30 + 20 = 125, and upwards its highest child and the
        // padding, 80 + 20 = 100. It hangs from the top, 900 to 1000, with its children centred
        // between 910 and 990; 10 below it follows the next one, at 890 - 100 = 790.
        Assert.Equal(new Vector2(125, 100), Rect(row).Size);
        Assert.Equal(new Vector2(20, 930), Flat(first.Position));
        Assert.Equal(new Vector2(75, 910), Flat(second.Position));
        Assert.Equal(new Vector2(0, 790), Flat(below.Position));

        first.Active = false;
        App.Frame(0.1);
        // A hidden child takes its spacing along: 20 + 30 + 20 = 70.
        Assert.Equal(70, Rect(row).Width);
        SceneObject.DestroyNow(row);
        App.Frame(0.1);
        Assert.Equal(new Vector2(0, 900), Flat(below.Position));
    }

    [Fact]
    public void StretchingChildrenShareWhatIsLeftAndGridsBreakIntoRows()
    {
        var row = Place("row", Screen, 0, 0, 400, 100);
        row.Add(new StackLayout { FillsAcross = true });
        Place("icon", row, 0, 0, 100, 50);
        var name = Place("name", row, 0, 0, 10, 50);
        name.Add(new LayoutItem { Stretch = 2 });
        var price = Place("price", row, 0, 0, 10, 50);
        price.Add(new LayoutItem { Stretch = 1 });

        var grid = Place("grid", Screen, 0, 0, 250, 300);
        grid.Add(new GridLayout { CellSize = new(100, 80), Spacing = new(20, 10), Align = Align.Left, VerticalAlign = VerticalAlign.Top });
        var cells = Enumerable.Range(0, 3).Select(i => Place($"cell {i}", grid, 0, 0, 1, 1)).ToArray();
        var crowd = Place("crowd", Screen, 0, 0, 220, 170);
        crowd.Add(new GridLayout { CellSize = new(100, 80), Spacing = new(20, 10), CentresLastRow = true });
        var last = Enumerable.Range(0, 3).Select(i => Place($"one {i}", crowd, 0, 0, 1, 1)).Last();
        App.Frame(0.1);

        // The icon leaves 300, shared 2 to 1 without regard to the children's own width of 10, so
        // the price starts at 100 + 200 = 300.
        Assert.Equal(new Vector2(200, 100), Rect(name).Size);
        Assert.Equal(300, price.Position.X);
        // Two cells and a gap take 220 of 250, so the third one goes to the next row, 80 + 10
        // lower.
        Assert.Equal([new(0, 220), new(120, 220), new(0, 130)], cells.Select(cell => Flat(cell.Position)));
        // The last row holds one cell, centred at (220 - 100) / 2 = 60.
        Assert.Equal(60, last.Position.X);
    }

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Y);

    private static LayoutRect Rect(SceneObject place) => place.Get<LayoutRect>()!;
}
