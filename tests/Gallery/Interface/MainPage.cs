/*
 * Builds a still of the main screen from fixed figures: a painted backdrop and the dock, then the
 * pills, offers and bubbles, and last a row of five dock buttons. Build places everything by hand;
 * Corner and LevelPlate make the parts that repeat or nest, and Backdrop paints the ground in its
 * Draw.
 */
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.Interface;

/// <summary>A main screen as players see it, over a plain backdrop.</summary>
internal static class MainPage
{
    public static void Build()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        var screen = Screen("Main", 0, new SceneObject("Backdrop").Fill().Has(new Backdrop()), Dock()).Content();
        screen.With(
            Pill("gold", "12.84M", hasPlus: true).At(Spot.TopLeft, 52, 34, 300, 64),
            Pill("diamond", "1,250", hasPlus: true).At(Spot.TopLeft, 400, 34, 236, 64),
            Pill("heart", "5/5").At(Spot.TopLeft, 684, 34, 212, 64),
            IconButton("settings").At(Spot.TopRight, 42, 22, 92, 92),
            LevelPlate(),
            Clock("14:30", 0.4f).At(Spot.TopLeft, 60, 126, 132, 132),
            Pill("gold", "+4.2K/s", height: 54).At(Spot.TopRight, 36, 148, 216, 54),
            Offer("wheel", Role.Diamonds).At(Spot.TopRight, 23, 263, 134, 134).With(Corner("1")),
            Offer("calendar", Role.Free).At(Spot.TopRight, 23, 425, 134, 134).With(Corner("!")),
            Offer("trophy", Role.Gold).At(Spot.TopRight, 23, 587, 134, 134).With(Corner("3")),
            Offer("gift", Role.Commercial, "02:45", 156).At(Spot.TopLeft, 22, 322, 156, 156).With(Icon("video").At(Spot.TopRight, -15, -3, 58, 58)),
            Toast("Kitchen is now level 12!", "pot"),
            Bubble("gold", "+860").At(Spot.TopLeft, 292, 1258, 200, 128),
            Bubble("hammer", height: 108).At(Spot.TopLeft, 183, 704, 108, 132));

        (string Icon, string Label, string? Badge)[] buttons = [("building", "Floors", "4"), ("people", "People", null), ("map", "Map", null), ("missions", "Missions", "2"), ("shop", "Shop", "!")];
        for (var i = 0; i < buttons.Length; i++)
        {
            var isMiddle = i == 2;
            var button = DockButton(buttons[i].Icon, buttons[i].Label, isMiddle);
            // Centres lie 204 apart, and the side pairs move 4 further out to make room for the
            // wider middle button: -412, -208, 0, 208, 412. That leaves 208 - 94 - 108 = 6 beside
            // the middle one instead of 2.
            var x = ((i - 2) * 204) + (isMiddle ? 0 : i < 2 ? -4 : 4);
            screen.With(isMiddle ? button.At(Spot.Bottom, x, 42, 216, 200) : button.At(Spot.Bottom, x, 24, 188, 164));
            // A null badge means none, as for People and Map.
            if (buttons[i].Badge is { } badge)
            {
                button.With(Badge(badge, height: 48).At(Spot.TopRight, -8, -14, 48, 48));
            }
        }
    }

    /// <summary>
    /// The negative offsets let the badge stick out over the corner of its offer.
    /// </summary>
    private static SceneObject Corner(string text) => Badge(text, height: 42).At(Spot.TopRight, -2, -5, 42, 42);

    /// <summary>
    /// The coin hangs 26 over the plate's left edge and ends at -26 + 104 = 78, so the bar can
    /// begin at 92. The bar ends at 482 and overlaps the helicopter, whose left side is at 540 - 15
    /// - 66 = 459.
    /// </summary>
    private static SceneObject LevelPlate() => new SceneObject("Level").At(Spot.Top, 0, 128, 540, 116).Has(new PanelFace { Radius = 34, Edge = 10 }).With(
        Words("Sunnyside Flats", Lettering.Name.Sized(40)).At(Spot.Top, 2, 8, 410, 52),
        Bar(Role.Free, 0.62f, "62%").At(Spot.TopLeft, 92, 60, 390, 36),
        Icon("helicopter").At(Spot.TopRight, 15, 43, 66, 66),
        new SceneObject("Number").At(Spot.TopLeft, -26, 4, 104, 104).Has(new CoinFace()).With(
            Words("Lv", Lettering.Value.Sized(25).In(Tone.Of(Role.Gold).Outline)).At(Spot.Top, 0, 9, 60, 34),
            Words("7", Lettering.Over(Tone.Of(Role.Gold).Outline, 56, 4.5f)).At(Spot.Middle, 0, -10, 90, 70)));

    private sealed class Backdrop : Graphic
    {
        protected override void Draw(Painter painter)
        {
            painter.Area(Rect.Area, 0x7FB9D6, 0xC9D98C);
            // A strip 240 high whose alpha runs from 0.22 to nothing, so that it melts into the
            // ground. The casts are needed because a bare number has no WithAlpha.
            painter.Area(Rect.Area.Inset(0, Rect.Height - 240, 0, 0), ((Colour)0x1E5082).WithAlpha(0.22f), ((Colour)0x3C78A0).WithAlpha(0));
        }
    }
}
