/*
 * Puts together a crowded screen, two pills and a panel with twelve cards, and measures drawing
 * with it. The painter's own work is timed first, apart from the rest, and then a whole frame with
 * the screen at rest. It works on the running App.Current, so the screen is destroyed again at the
 * end.
 */
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Benchmarks;

/// <summary>A full screen of interface: a panel with a long list of cards.</summary>
internal static class Screens
{
    public static void Run()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        // Kept in a variable because the panel takes it in below, before the loop puts the cards
        // into it.
        var list = List();
        var screen = Screen("Floors", 0, Dim());
        screen.Content().With(
            Pill("gold", "12.84M", hasPlus: true).At(Spot.TopLeft, 52, 34, 300, 64),
            Pill("diamond", "1,250", hasPlus: true).At(Spot.TopLeft, 400, 34, 236, 64),
            Panel().Fill(24, 120, 24, 200).With(Sign("Second storey"), list.Fill(24, 130, 24, 100)));
        for (var i = 0; i < 12; i++)
        {
            list.ListContent().With(Card().With(
                Tile("pot", 0xFFDF8E, 0xF5B65A).At(Spot.TopLeft, 22, 20, 160, 160).With(Tag($"Lv {i}").At(Spot.Bottom, 0, -20, 100, 44)),
                Words("Kitchen", Lettering.Name, Align.Left).At(Spot.TopLeft, 214, 20, 300, 50),
                Words("<icon=gold> +50 a second", Lettering.Note, Align.Left).At(Spot.TopLeft, 214, 76, 300, 50),
                Bar(Role.Free, 0.4f, "12 / 25").At(Spot.TopLeft, 214, 148, 402, 42),
                Button(Role.Gold, "<icon=gold> 1.25K", "Upgrade").At(Spot.Right, 22, 0, 266, 126).With(Badge("3").At(Spot.TopRight, -8, -12, 46, 46))));
        }

        // One frame passes before the clock runs, so that what is done just once for new objects
        // stays out of both results.
        App.Current.Frame(0.01);
        Benchmark.Measure("A full screen of interface is listed for drawing", 1_000, App.Current.Get<CanvasPainter>().PaintAll);
        Benchmark.Measure("A frame without a window in which that screen rests", 50, () => App.Current.Frame(0.01));
        SceneObject.DestroyNow(screen);
    }
}
