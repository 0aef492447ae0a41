using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.World;
using Drossmere.Game.Client.Screens.Evacuation;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Core;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Map;

/// <summary>The tide: the siren before it, the pillows during it, and the diamonds after it.</summary>
internal static class EvacuationPanels
{
    /// <summary>What is left on the screen while the helicopter comes: pillows, and who is aboard.</summary>
    public static SceneObject Pillows()
    {
        var screen = Screen(ScreenStates.EmptyMenu, 0).Model(nameof(BombRewardViewModel));
        screen.Content().With(Group("Tide").ShowWhen(nameof(BombRewardViewModel.ShowBombProgress)).With(
            Panel("News").AcrossTop(60, 150, 90, 90).With(
                Words("", Lettering.Name.Sized(38)).Bind(nameof(BombRewardViewModel.News)).Fill(50, 24, 50, 18)),
            Pill("pillow", "").Bind(nameof(BombRewardViewModel.BulletNumber)).At(Spot.Bottom, -300, 120, 250, 92),
            Pill("zombie", "").Bind(nameof(BombRewardViewModel.ZombiesNumber)).At(Spot.Bottom, 0, 120, 250, 92),
            Pill("helicopter", "").Bind(nameof(BombRewardViewModel.SurvivalNumber)).At(Spot.Bottom, 300, 120, 250, 92).ShowWhen(nameof(BombRewardViewModel.ShowSurvivorNumber)))
            .Untouchable(),
            RescuePanels.Progress());
        return screen;
    }

    public static SceneObject Warning() => Screen(ScreenStates.WarnMessageBox, 0, new SceneObject("Red").Fill().Has(new Picture { Colour = ((Colour)0xD83A2E).WithAlpha(0.22f) }).Untouchable())
        .WithContent(
            new SceneObject("Stripe").At(Spot.Middle, 0, 120, 1080, 230).Has(new Picture { Colour = 0xD83A2E }).With(
                Words("", Lettering.Over(Tone.Ink, 96, 7)).Localize("Tide.Warning").Fill()),
            Icon("zombie").At(Spot.Middle, 0, 380, 250, 250).Has(new Bob()));

    /// <summary>Diamonds for everybody who sleeps now.</summary>
    public static SceneObject Reward() => MessageBoxes.Prize(
        ScreenStates.BombRewardMessageBox,
        Group().With(
            Icon("prize-diamonds").Fill().ShowWhen(nameof(BombRewardViewModel.HasReward)),
            Icon("pillow").At(Spot.Middle, 0, 0, 330, 330).HideWhen(nameof(BombRewardViewModel.HasReward))),
        Sign("").Localize("Tide.Reward"),
        1010,
        Words("", Lettering.Body.Sized(42)).Localize("Tide.Asleep").AcrossTop(384, 60, 60, 60),
        Words("", Lettering.Value.Sized(64)).Bind(nameof(BombRewardViewModel.KillNumber), "<icon=zombie> {0}").AcrossTop(446, 90, 60, 60),
        Words("", Lettering.Reward).Bind(nameof(BombRewardViewModel.RewardCount), "<icon=diamond> {0}").AcrossTop(550, 160, 60, 60).Flies(nameof(BombRewardViewModel.GetRewardTrigger), type: TargetType.Diamond),
        Button(Role.Neutral, "").Named("Skip").Localize("Tide.Skip").Command(nameof(BombRewardViewModel.QuickCommand)).At(Spot.Bottom, 0, 70, 440, 130).ShowWhen(nameof(BombRewardViewModel.ShowQuickButton)),
        Button(Role.Free, "").Named("Claim").Localize("Tide.Claim").Command(nameof(BombRewardViewModel.ClaimCommand)).At(Spot.Bottom, 0, 70, 440, 130).HideWhen(nameof(BombRewardViewModel.ShowQuickButton)))
        .Model(nameof(BombRewardViewModel));

    /// <summary>The last pillow has been dropped.</summary>
    public static SceneObject MorePillows() => MessageBoxes.Box(
        ScreenStates.AddBulletAdsMessageBox,
        Sign("").Localize("Tide.More"),
        780,
        Icon("pillow").At(Spot.Top, 0, 120, 230, 230),
        Words("", Lettering.Name.Sized(56)).Bind(nameof(BombRewardViewModel.AddBombNumber), "+{0}").AcrossTop(380, 80, 60, 60),
        Watch(nameof(BombRewardViewModel.AddBulletCommand)).At(Spot.Bottom, 0, 70, 460, 130),
        CloseButton().Command(nameof(BombRewardViewModel.CloseAddBulletCommand)))
        .Model(nameof(BombRewardViewModel)).Leavable(nameof(BombRewardViewModel.CloseAddBulletCommand));
}
