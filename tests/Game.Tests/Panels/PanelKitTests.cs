/*
 * Builds panels from the kit inside a Playtest and checks what a player would notice: smooth
 * painting, lists that open at their beginning, toasts of fitting width and readable icons. Sizes
 * and positions are worked out while the player runs, so the tests build first, run for a moment
 * and measure after that.
 */
using System.Numerics;
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Game.Tests.Panels;

public sealed class PanelKitTests : IDisposable
{
    private readonly Playtest player = new(new App(new AppFolders(Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()), ""), new Clock(DateTime.UnixEpoch)));

    /// <summary>
    /// The icons must be among the resources before a test builds anything that names one, such as
    /// the gold on the buttons or the bell of the toast.
    /// </summary>
    public PanelKitTests() => IconCatalogue.AddTo(player.App.Resources);

    public void Dispose() => player.Dispose();

    [Fact]
    public void AFullScreenIsPaintedAgainAndAgainWithoutGarbage()
    {
        var list = List();
        for (var i = 0; i < 8; i++)
        {
            list.ListContent().With(Card().With(
                Tile("pot", 0xFFDF8E, 0xF5B65A).At(Spot.TopLeft, 22, 20, 160, 160),
                Words($"Kitchen <icon=gold> {i}", Lettering.Name).At(Spot.TopLeft, 214, 20, 300, 50),
                Bar(Role.Gold, i / 8f, "12 / 25", isWorking: true).At(Spot.TopLeft, 214, 148, 402, 42),
                Button(Role.Gold, "<icon=gold> 1.25K", "Upgrade").At(Spot.Right, 22, 0, 266, 126).With(Badge("3"))));
        }

        Screen("Floors", 0, Dim()).Content().With(Panel().Fill(24, 200, 24, 300).With(Sign("Second storey"), list.Fill(24, 130, 24, 100)));
        player.Run(seconds: 1);
        var painter = player.App.Get<CanvasPainter>();
        // The first two rounds may allocate, for instance to let buffers grow to their size; the
        // third is measured.
        painter.PaintAll();
        painter.PaintAll();

        // Counts this thread alone, so work elsewhere in the test run does not disturb the result.
        // Nothing but the painting may stand between the two readings.
        var before = GC.GetAllocatedBytesForCurrentThread();
        painter.PaintAll();

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        var list2 = player.App.Get<RenderWorld>().Interface;
        // An empty screen would make no garbage either; the number of vertices proves that the
        // panels were really painted.
        Assert.InRange(list2.VertexCount, 2_000, 12_000);
    }

    [Fact]
    public void AListBeginsAtItsBeginningEachTimeItIsOpened()
    {
        var list = List().Sized(500, 600);
        for (var i = 0; i < 20; i++)
        {
            list.ListContent().With(Card().Sized(400, 100));
        }

        var screen = Screen("Floors", 0);
        screen.Content().With(list);
        player.Run(seconds: 0.1);
        var view = list.Get<ScrollView>()!;
        var start = view.Content!.AnchoredPosition;
        // Scrolls away from the beginning. Twenty cards of 100 need at least 2000 in a view 600
        // high, so there is room to move, and the check below makes sure of it.
        view.NormalisedPosition = Vector2.Zero;
        player.Run(seconds: 0.1);
        Assert.NotEqual(start, view.Content.AnchoredPosition);

        // Switching the screen off and on is what opening it again amounts to.
        screen.Active = false;
        screen.Active = true;
        player.Run(seconds: 0.1);
        Assert.Equal(start, view.Content.AnchoredPosition);
    }

    [Theory]
    [InlineData("No", 180, 260)]
    [InlineData("No commercial is running at the moment, try it again in a little while", 500, 700)]
    public void AToastIsAsWideAsItsWordsAndStaysBetweenTheOffers(string text, float least, float most)
    {
        var toast = Toast(text, "bell");
        Screen("Toasts", 0).Content().With(toast);
        player.Run(seconds: 0.1);
        Assert.InRange(toast.Get<LayoutRect>()!.Width, least, most);
        // The upper bound on the width forces long words to wrap, and they must still fit.
        Assert.False(toast.GetBelow<Text>()!.Overflows);
    }

    [Fact]
    public void EveryIconCanBeRead()
    {
        foreach (var name in IconCatalogue.Names)
        {
            player.App.Resources.Load<Sprite>($"Icons/{name}")!.Read();
        }

        player.App.Resources.Load<Sprite>("Icons/Marlo")!.Read();
    }
}
