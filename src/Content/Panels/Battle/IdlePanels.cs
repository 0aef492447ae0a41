using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Battle;

/// <summary>What waits for the player when he comes back to his squad: the tin that it has filled, and the chest of a won stage.</summary>
internal static class IdlePanels
{
    public static SceneObject Tin() => MessageBoxes.Prize(
        ScreenStates.BattleHookMessageBox,
        RewardParts.OnPedestal(Icon("tin")),
        Sign().Localize("Battle.Tin"),
        1160,
        Words(Lettering.Body.Sized(36)).Localize("Battle.Tin.Desc").AcrossTop(370, 96, 60, 60),
        Row(20).AcrossTop(486, 160, 40, 40).Items(nameof(BattleTinModel.HookRewards), Reward),
        Icon("clock").At(Spot.TopLeft, 150, 680, 62, 62),
        Bar(Role.Chosen, 0).Share(nameof(BattleTinModel.HookFill)).Bind(nameof(BattleTinModel.HookTimeDesc)).At(Spot.TopLeft, 226, 688, 570, 46),
        Words(Lettering.Note).Bind(nameof(BattleTinModel.MaxHookTimeDesc)).At(Spot.TopLeft, 226, 742, 570, 44),
        Row(40).AcrossBottom(52, 250).With(
            Way(Role.Free, "×1", Button(Role.Free, size: 40).Named("Collect").Localize("Offline_Continue").Command(nameof(BattleTinModel.ClaimCommand))),
            Way(Role.Commercial, "×2", Group("Double").With(
                Watch(nameof(BattleTinModel.AdClaimCommand), size: 40).Fill().HideWhen(nameof(BattleTinModel.IsResting)),
                Group("Resting").ShowWhen(nameof(BattleTinModel.IsResting)).With(Group("Time").InnerModel(nameof(BattleTinModel.Doubling)).With(
                    Words(Lettering.Over(Tone.Of(Role.Commercial).Outline, 44)).Bind(nameof(AdvertisementItemModel.CountDownFormat), "<icon=clock> {0}")))))),
        CloseButton().Command(nameof(BattleTinModel.CloseCommand)))
        .AboutSquad(nameof(ChallengeMissionViewModel.Tin)).Asking($"{nameof(ChallengeMissionViewModel.Tin)}.{nameof(BattleTinModel.CloseCommand)}")
        .WithContent(Counters.ForFighters());

    public static SceneObject Chest() => MessageBoxes.Prize(
        ScreenStates.BattleTreasureMessageBox,
        Group("Chest").InnerModel(nameof(ChallengeMissionViewModel.TreasureModel)).With(
            Icon("pedestal").Fill(),
            Icon("chest").Bind(nameof(BattleTreasureItemModel.IconName)).At(Spot.Middle, 0, 100, 360, 360)),
        Sign().Localize("LuckyTreasure"),
        860,
        Group("Lock").InnerModel(nameof(ChallengeMissionViewModel.TreasureModel)).With(
            Words(Lettering.Body.Sized(40)).Localize("Battle.Chest.Wait").AcrossTop(390, 60, 60, 60).HideWhen(nameof(BattleTreasureItemModel.CanFree)),
            Words(Lettering.Reward.Sized(96)).Bind(nameof(BattleTreasureItemModel.CountDownDesc), "<icon=clock> {0}").AcrossTop(460, 130, 60, 60).HideWhen(nameof(BattleTreasureItemModel.CanFree)),
            Words(Lettering.Body.Sized(46)).Localize("Battle.Chest.Open").AcrossTop(430, 130, 60, 60).ShowWhen(nameof(BattleTreasureItemModel.CanFree)),
            Button(Role.Commercial).Named("Watch").Localize("Battle.Chest.Watch").Command(nameof(BattleTreasureItemModel.OpenCommand)).At(Spot.Bottom, 0, 54, 480, 136).HideWhen(nameof(BattleTreasureItemModel.CanFree)),
            Button(Role.Free).Named("Open").Localize("Battle.Chest.Now").Command(nameof(BattleTreasureItemModel.OpenCommand)).At(Spot.Bottom, 0, 54, 480, 136).ShowWhen(nameof(BattleTreasureItemModel.CanFree)),
            CloseButton().Command(nameof(BattleTreasureItemModel.CloseCommand))))
        .Model(nameof(ChallengeMissionViewModel)).Asking();

    private static SceneObject Reward() => RewardParts.Tile(160).FliesHome();
}
