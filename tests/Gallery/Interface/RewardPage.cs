/*
 * Puts a reward box, map marks, a text field and an open drop-down list on one screen, so that
 * parts from different places can be seen together. The whole tree is built in one go, and the
 * list is opened as the last step.
 */
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.Interface;

/// <summary>A reward box, the marks of the map, and a drop-down list that is open.</summary>
internal static class RewardPage
{
    public static void Build()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        var screen = Screen("Reward", 0, new SceneObject("Night").Fill().Has(new Picture { Colour = 0x2A2B52 }), Rays(1800).At(Spot.Top, 0, -300, 1800, 1800)).Content();
        // Kept in a variable because it is needed again after it has been placed.
        var choice = DropDown("A quiet street", "A long way round", "Straight through");
        // The three ways to collect are each 292 wide in a panel of 980: 34 to 326, 344 to 636 and
        // 654 to 946, with gaps of 18. They stand on the same 56, so the middle one, 260 high,
        // rises 20 above the others. The clock bar's 0.85 is 3 h 24 min of 4 h, or 204 / 240.
        screen.With(
            Panel().At(Spot.Top, 0, 500, 980, 1046).With(
                Stage(),
                Icon("chest").At(Spot.Top, 0, -170, 400, 400),
                Sign("Welcome back!").At(Spot.Top, 0, 236, 760, 128),
                Words("The shelter worked for you while you slept", Lettering.Body with { Weight = Weight.SemiBold }).AcrossTop(394, 50, 60, 60),
                Words("<icon=gold>128.6K", Lettering.Reward).AcrossTop(458, 140, 60, 60),
                Icon("clock").At(Spot.TopLeft, 146, 622, 60, 60),
                Bar(Role.Chosen, 0.85f, "3 h 24 min of 4 h").At(Spot.TopLeft, 214, 630, 560, 44),
                Way(Role.Free, "×1", Button(Role.Free, "Collect", "Free", 40)).At(Spot.BottomLeft, 34, 56, 292, 240),
                Way(Role.Commercial, "×2", Button(Role.Commercial, "<icon=video> Watch", "30 seconds", 40)).At(Spot.Bottom, 0, 56, 292, 260).With(
                    Tag("Best deal", Role.Gold, 27).At(Spot.Top, 0, -20, 100, 42)),
                Way(Role.Diamonds, "×3", Button(Role.Diamonds, "<icon=diamond> 20", "Diamonds", 40)).At(Spot.BottomRight, 34, 56, 292, 240)),
            PlaceName("Brick School", Role.Free, "3").At(Spot.TopLeft, 60, 60, 200, 58),
            PlaceName("Red Mill", Role.Gold, "4").At(Spot.TopLeft, 60, 140, 200, 58),
            PlaceName("Plum Hotel", Role.Impossible).At(Spot.TopLeft, 60, 220, 200, 58),
            Pin("Marlo").At(Spot.TopLeft, 380, 80, 124, 146),
            Field("Name your shelter").At(Spot.TopRight, 40, 60, 420, 92),
            choice.At(Spot.TopRight, 40, 180, 420, 96));
        // Opened only once it has its place under the screen.
        choice.Get<DropDown>()!.Open();
    }
}
