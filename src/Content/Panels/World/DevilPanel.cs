/*
 * Builds the screen for Racket's visit from three groups, each shown by its own flag of
 * DevilViewModel. Warning and farewell share one layout through Say and lie at the same spot, so
 * the model should raise only one of them at a time. The third holds the clock and the bar of the
 * shot. Nothing here sends a command; the screen only shows what the model reports.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Devil;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.World;

/// <summary>Racket drums over the roof: the warning, the charge of the shot, and the clock until he is gone. Taps are for the gun alone.</summary>
internal static class DevilPanel
{
    /// <summary>
    /// The clear picture stands where RescuePanels.Intro has a dim ground, so the roof stays
    /// bright. The tap group lies inside the charge group and needs both ShowCharge and IsCharging,
    /// while the clock needs ShowCharge alone.
    /// </summary>
    public static SceneObject Build() => Screen(ScreenStates.DevilRewardMenu, 0, Group("Shield").Fill().Has(new Picture { Colour = Colour.Clear }))
        .Model(nameof(DevilViewModel))
        .WithContent(
            Say("Warning", "Racket.Warning", "Racket.Warning.Desc").ShowWhen(nameof(DevilViewModel.ShowWarning)),
            Say("Escape", "Racket.Gone", "Racket.Gone.Desc").ShowWhen(nameof(DevilViewModel.ShowEscape)),
            Group("Charge").ShowWhen(nameof(DevilViewModel.ShowCharge)).With(
                Panel("Clock").At(Spot.Top, 0, 60, 560, 130).With(
                    Icon("Racket").At(Spot.Left, -26, 8, 150, 150),
                    Words(Lettering.Name.Sized(34), Align.Left).Localize("Racket.Leaves").At(Spot.TopLeft, 140, 12, 400, 46),
                    Words(Lettering.Value.Sized(48).In(Tone.Of(Role.Close).Edge), Align.Left).Bind(nameof(DevilViewModel.DevilEscapeTime)).At(Spot.TopLeft, 140, 54, 400, 60)),
                Group("Tap").At(Spot.Bottom, 0, 150, 860, 300).ShowWhen(nameof(DevilViewModel.IsCharging)).With(
                    Words(Lettering.Over(Tone.Ink, 76, 6)).Localize("Racket.Tap").AcrossTop(0, 100),
                    Bar(Role.Gold, 0, height: 78).Named("Shot").Share(nameof(DevilViewModel.TaskProgress)).Localize("Racket.Shot").AcrossTop(116, 78, 30, 30),
                    Icon("hand").At(Spot.Bottom, 330, -56, 170, 170).Has(new Bob()),
                    Sparkles.On(nameof(DevilViewModel.HintTrigger)))));

    /// <summary>
    /// Title and words are translation keys. The portrait reaches from -8 to 322, so the text
    /// starts at 350 and ends at 890 in a panel 940 wide.
    /// </summary>
    private static SceneObject Say(string name, string title, string words) => Group(name).With(
        Panel().At(Spot.Middle, 0, 360, 940, 300).Has(new Opening()).With(
            Icon("Racket").At(Spot.Left, -8, 30, 330, 330).Has(new Bob()),
            Words(Lettering.Heading.Sized(58), Align.Left).Localize(title).At(Spot.TopLeft, 350, 44, 540, 80),
            Words(Lettering.Body.Sized(38), Align.Left).Localize(words).At(Spot.TopLeft, 350, 124, 540, 130)));
}
