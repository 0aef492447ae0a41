/*
 * Checks lists that keep views only for the rows near the window and reuse them while scrolling.
 * The constructor builds a masked opening with a ScrollView on a screen whose DataContext is the
 * ListModel; each test fills the model, adds one kind of list to the scroll object and lets
 * Playtest run time and input. Rows and Views then tell what is shown, read from the positions of
 * the active views. Content moves up as the list advances, so its Y grows, while the rows inside
 * it have negative Y.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Tests.Core;

/// <summary>Long lists in a window 600 wide and 350 high, whose rows read "row 0", "row 1" and so on.</summary>
public sealed class VirtualListTests : GameTest
{
    private readonly Playtest player;
    private readonly ListModel model = new();
    private readonly SceneObject screen;
    private readonly ScrollView scroll;

    public VirtualListTests()
    {
        player = new Playtest(App);
        screen = new SceneObject("Screen");
        screen.Add(new Canvas());
        screen.Add(LayoutRect.Filling());
        screen.Add(new DataContext { Source = model });
        var opening = Part("List", screen, new Vector2(600, 350));
        opening.Add(new Picture());
        opening.Add(new Mask());
        scroll = new ScrollView { Content = Part("Content", opening, new Vector2(100)).Get<LayoutRect>() };
        opening.Add(scroll);
    }

    private string Rows => string.Join(' ', Views().Select(view => view.Get<Text>()!.Content.Replace("row ", "", StringComparison.Ordinal)));

    [Fact]
    public void TenThousandRowsScrollWithAHandfulOfViews()
    {
        model.Fill(10_000);
        scroll.Object.LongItems(nameof(ListModel.Rows), 100, Row);
        player.Run(seconds: 0.1);
        // A window of 350 over rows of 100 shows three whole rows and half of the fourth.
        Assert.Equal("0 1 2 3", Rows);
        Assert.Equal(1_000_000, scroll.Content!.Height);

        player.Scroll("row 1", -3).Run(seconds: 1);
        // Five rows show only when the offset lies between 450 and 500: row 4 is not yet gone and
        // row 8 has begun.
        Assert.Equal("4 5 6 7 8", Rows);
        // Pulls the content far down past its start; the two seconds let it come back to rest at
        // the top.
        player.Drag("row 6", new Vector2(0, -2000), seconds: 1).Run(seconds: 2);
        Assert.Equal("0 1 2 3", Rows);

        // Zero is the end of the list: 1,000,000 - 350 = 999,650, which lies within row 9996.
        scroll.NormalisedPosition = Vector2.Zero;
        player.Run(seconds: 0.1);
        Assert.Equal("9996 9997 9998 9999", Rows);
        // Counts inactive children too, so it shows that views are reused and not piled up.
        Assert.InRange(scroll.Content.Object.Children.Count, 4, 20);
        // A reused view must run the command of the row it shows now, not of an earlier one.
        player.Tap("row 9998");
        Assert.Equal(["row 9998"], model.Tapped);

        // Rows 0 to 99 remain, 10,000 high. The old offset lies far beyond that, and the list must
        // return to its new end at 9,650.
        model.Rows.RemoveRange(100, 9_900);
        player.Run(seconds: 2);
        Assert.Equal("96 97 98 99", Rows);
        Assert.InRange(scroll.Content.Object.Children.Count, 4, 20);

        model.Rows = [new RowModel(model, "the only one")];
        player.Run(seconds: 0.1);
        Assert.Equal("the only one", Rows);
        SceneObject.DestroyNow(screen);
    }

    [Fact]
    public void ListGlidesToItsFocusAndRestsOnAnItem()
    {
        model.Fill(50);
        var (previous, next) = (Part("Previous", screen, new Vector2(60)), Part("Next", screen, new Vector2(60)));
        // The list is 600 wide, so at 700 the button stands beside it and a tap meets no row.
        next.Get<LayoutRect>()!.AnchoredPosition = new Vector2(700, 0);
        next.Add(new Picture());
        scroll.Object.Add(new CustomDynamicBinder
        {
            Path = nameof(ListModel.Rows),
            FocusPath = nameof(ListModel.Focus),
            ItemTemplate = BinderExtensions.ItemTemplate(Row),
            ItemSize = 100,
            TransitionTime = 0.5f,
            PrevArrow = previous,
            NextArrow = next,
            NextBtn = next.Add(new Button()),
        });
        player.Run(seconds: 1);
        Assert.Equal((false, true), (previous.Active, next.Active));

        model.Focus = 10;
        player.Run(seconds: 0.25);
        // Half of the transition time has passed, so the content is about halfway to 10 * 100 =
        // 1000.
        Assert.InRange(scroll.Content!.AnchoredPosition.Y, 400, 600);
        player.Run(seconds: 0.5);
        Assert.Equal("10 11 12 13", Rows);
        Assert.True(previous.Active);

        // One tap moves the list on by one item, from 1000 to 1100.
        player.Tap("Next").Run(seconds: 1);
        Assert.Equal("11 12 13 14", Rows);

        // The drag leads from 1100 to about 1230; the list then settles on the nearest row, at
        // 1200.
        player.Drag("row 12", new Vector2(0, 130), seconds: 0.5).Run(seconds: 1);
        Assert.Equal(1200, scroll.Content.AnchoredPosition.Y, 0.01);

        // Row 49 cannot reach the top: the furthest offset is 5000 - 350 = 4650, so the last four
        // rows show and the next arrow hides.
        model.Focus = 49;
        player.Run(seconds: 1);
        Assert.Equal("46 47 48 49", Rows);
        Assert.False(next.Active);

        model.Rows.RemoveAt(0);
        player.Run(seconds: 1);
        // After the removal the list is back at its start, where row 1 is now the first item.
        Assert.Equal("1 2 3 4", Rows);
    }

    [Fact]
    public void CellsFillLineAfterLine()
    {
        model.Fill(1_000);
        scroll.Object.Cells(nameof(ListModel.Rows), new Vector2(200, 100), 3, Row);
        player.Run(seconds: 0.1);
        Assert.Equal("0 1 2 3 4 5 6 7 8 9 10 11", Rows);
        // 1,000 cells in lines of 3 need 334 lines, the last with one cell, and 334 * 100 =
        // 33,400.
        Assert.Equal(new Vector2(600, 33_400), scroll.Content!.Size);
        // Positions are the centres of cells: 100 is half of 200, and -50 half of a line
        // downwards. The fourth cell begins the second line.
        Assert.Equal([(100, -50), (300, -50), (500, -50), (100, -150)], Views().Take(4).Select(Place));
    }

    [Fact]
    public void RowsOfSeveralSizesMakeRoomForEachOther()
    {
        model.Fill(100);
        scroll.Object.Add(new MultiItemSizeDynamicBinder
        {
            Path = nameof(ListModel.Rows),
            FocusPath = nameof(ListModel.Focus),
            ItemTemplate = BinderExtensions.ItemTemplate(Row),
            ItemSize = [100, 40],
            TransitionTime = 0.2f,
        });
        player.Run(seconds: 0.1);
        Assert.Equal("0 1 2 3", Rows);

        // Size index 1 picks 40 from ItemSize; rows left at index 0 keep 100.
        model.Rows[0].ItemSizeIndex = 1;
        model.Rows[1].ItemSizeIndex = 1;
        player.Run(seconds: 0.1);
        Assert.Equal("0 1 2 3 4", Rows);
        // The centres lie at 40 / 2 = 20, 40 + 20 = 60 and 80 + 50 = 130 below the top.
        Assert.Equal([(300, -20), (300, -60), (300, -130)], Views().Take(3).Select(Place));
        // Two rows of 40 and 98 of 100 make 80 + 9,800.
        Assert.Equal(9_880, scroll.Content!.Height);

        model.Focus = 10;
        player.Run(seconds: 0.5);
        // Row 10 begins at 2 * 40 + 8 * 100 = 880. Less half the window, 175, its upper edge comes
        // to the middle.
        Assert.Equal(880 - 175, scroll.Content.AnchoredPosition.Y, 0.01);
    }

    private static SceneObject Row()
    {
        var row = Part("Row", null, new Vector2(100));
        row.Add(new Text());
        row.Add(new Button());
        return row.Bind(nameof(RowModel.Name)).Command(nameof(RowModel.TapCommand));
    }

    /// <summary>
    /// Both anchors and the pivot are zero, so places count from the parent's corner and SizeDelta
    /// is the whole size. A null parent leaves the part on its own, as a row template needs.
    /// </summary>
    private static SceneObject Part(string name, SceneObject? parent, Vector2 size)
    {
        var part = new SceneObject(name, parent);
        part.Add(new LayoutRect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = Vector2.Zero, SizeDelta = size });
        return part;
    }

    /// <summary>
    /// Cuts fractions off, so that places compare with whole numbers. Views sorts by these places,
    /// because reused views need not be children in the order of their rows.
    /// </summary>
    private static (int X, int Y) Place(SceneObject view) =>
        ((int)view.Get<LayoutRect>()!.AnchoredPosition.X, (int)view.Get<LayoutRect>()!.AnchoredPosition.Y);

    /// <summary>From the top to the bottom, lines from the left to the right.</summary>
    private IEnumerable<SceneObject> Views() =>
        scroll.Content!.Object.Children.Where(view => view.Active).OrderByDescending(view => Place(view).Y).ThenBy(view => Place(view).X);

    private sealed class ListModel : BindableObject
    {
        private ObservableList<RowModel> rows = [];
        private int focus;

        public List<string> Tapped { get; } = [];

        public ObservableList<RowModel> Rows { get => rows; set => SetProperty(ref rows, value); }

        public int Focus { get => focus; set => SetProperty(ref focus, value); }

        /// <summary>
        /// Numbering begins at 0 on each call, and the rows are added to those already there.
        /// </summary>
        public void Fill(int count) => Rows.AddRange(Enumerable.Range(0, count).Select(i => new RowModel(this, $"row {i}")));
    }

    private sealed class RowModel(ListModel list, string name) : BindableObject, IDynamicSizeViewItem
    {
        private int itemSizeIndex;

        public string Name => name;

        public RelayCommand TapCommand { get; } = new(() => list.Tapped.Add(name));

        /// <summary>
        /// Raises OnItemSizeChanged on each set, even to the same value; nothing happens while no
        /// list listens.
        /// </summary>
        public int ItemSizeIndex
        {
            get => itemSizeIndex;
            set
            {
                itemSizeIndex = value;
                OnItemSizeChanged?.Invoke();
            }
        }

        public Action? OnItemSizeChanged { get; set; }
    }
}
