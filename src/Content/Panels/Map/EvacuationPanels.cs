/*
 * Builds the screens that accompany an evacuation: the counters during it, the warning, the reward
 * and the offer of more pillows. All but the warning name BombRewardViewModel as their model, so
 * their counts, flags and commands are read from one type. The methods only describe object trees;
 * what is seen at a given moment follows from the flags bound with ShowWhen and HideWhen. During
 * the tide the counters let taps through, so the player can go on acting on what lies behind them.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Content.Panels.Story;
using Drossmere.Content.Panels.World;
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Evacuation;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Map;

/// <summary>The tide: the siren before it, the pillows during it, and the diamonds after it.</summary>
internal static class EvacuationPanels
{
    /// <summary>What is left on the screen while the helicopter comes: pillows, and who is aboard. It keeps clear of the ground, where the crowd is.</summary>
    public static SceneObject Pillows() => Screen(ScreenStates.EmptyMenu, 0).Model(nameof(BombRewardViewModel))
        .WithContent(
            Group("Tide").ShowWhen(nameof(BombRewardViewModel.ShowBombProgress)).With(
                Panel("News").AcrossTop(60, 150, 90, 90).With(
                    Words(Lettering.Name.Sized(38)).Bind(nameof(BombRewardViewModel.News)).Fill(50, 24, 50, 18)),
                Row(50).AcrossTop(234, 92).With(
                    Pill("pillow", "").Bind(nameof(BombRewardViewModel.BulletNumber)).Sized(250, 92),
                    Pill("zombie", "").Bind(nameof(BombRewardViewModel.ZombiesNumber)).Sized(250, 92),
                    Pill("helicopter", "").Bind(nameof(BombRewardViewModel.SurvivalNumber)).Sized(250, 92).ShowWhen(nameof(BombRewardViewModel.ShowSurvivorNumber))))
                .Untouchable(),
            RescuePanels.Progress());

    /// <summary>
    /// Names no model, since its text is fixed and nothing in it is bound. Both the red veil and
    /// the stripe are untouchable, so the warning takes no taps. The zombie is 250 high and centred
    /// 270 above the middle of the band, so it ends 145 above that middle, clear of the words,
    /// which reach 65.
    /// </summary>
    public static SceneObject Warning() => Screen(ScreenStates.WarnMessageBox, 0, new SceneObject("Red").Fill().Has(new Picture { Colour = ((Colour)0xD83A2E).WithAlpha(0.22f) }).Untouchable())
        .WithContent(
            Group("Stripe").Has(new TitleBand { Tint = 0xD83A2E }).With(
                Words(Lettering.Over(Tone.Ink, 96, 7)).Localize("Tide.Warning").At(Spot.Middle, 0, TitleBand.Middle, 980, 130),
                Icon("zombie").At(Spot.Middle, 0, TitleBand.Middle + 270, 250, 250).Has(new Bob())).Untouchable());

    /// <summary>Diamonds for everybody who sleeps now.</summary>
    public static SceneObject Reward()
    {
        // Diamonds and pillow fill the same place and hang on the same flag in opposite ways, so
        // one of them shows whatever HasReward is.
        var picture = Group().With(
            Icon("prize-diamonds").Fill().ShowWhen(nameof(BombRewardViewModel.HasReward)),
            RewardParts.OnPedestal(Icon("pillow")).HideWhen(nameof(BombRewardViewModel.HasReward)));
        // The model is set on the finished panel, so that the picture handed in finds HasReward
        // there as well as the count finding KillNumber.
        return CountedRewardPanel.Build(ScreenStates.BombRewardMessageBox, picture, "Tide.Reward", "Tide.Asleep", "zombie", nameof(BombRewardViewModel.KillNumber))
            .Model(nameof(BombRewardViewModel));
    }

    /// <summary>The last pillow has been dropped.</summary>
    public static SceneObject MorePillows() => MessageBoxes.Box(
        ScreenStates.AddBulletAdsMessageBox,
        Sign().Localize("Tide.More"),
        780,
        Icon("pillow").At(Spot.Top, 0, 120, 230, 230),
        Words(Lettering.Name.Sized(56)).Bind(nameof(BombRewardViewModel.AddBombNumber)).AcrossTop(380, 80, 60, 60),
        Watch(nameof(BombRewardViewModel.AddBulletCommand)).At(Spot.Bottom, 0, 70, 460, 130),
        CloseButton().Command(nameof(BombRewardViewModel.CloseAddBulletCommand)))
        .Model(nameof(BombRewardViewModel)).Asking(nameof(BombRewardViewModel.CloseAddBulletCommand));
}
