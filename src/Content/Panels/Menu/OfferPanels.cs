using Drossmere.Content.Panels.PanelKit;
using Drossmere.Game.Client.Screens.Offers;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Core;
using Drossmere.Rules.Core.Languages;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>The box in which an offer is taken, and the cover while its commercial begins.</summary>
internal static class OfferPanels
{
    public static SceneObject Offer() => MessageBoxes.Box(
        ScreenStates.AdsMessageBox,
        Sign("").Model(nameof(AdvertisementViewModel)).Bind($"{nameof(AdvertisementViewModel.CurrentItem)}.{nameof(AdvertisementItemModel.ItemName)}"),
        790,
        Group("Offer").Model(nameof(AdvertisementViewModel)).With(
            Group("Item").InnerModel(nameof(AdvertisementViewModel.CurrentItem)).With(
                Icon("gift").Bind(nameof(AdvertisementItemModel.IconName)).At(Spot.Top, 0, 110, 230, 230),
                Group("Reward").At(Spot.Top, 0, 200, 10, 10).Flies(nameof(AdvertisementItemModel.GetRewardTrigger), nameof(AdvertisementItemModel.TargetType), icon: nameof(AdvertisementItemModel.FlyRewardIcon)),
                Words("", Lettering.Body.Sized(40)).Bind(nameof(AdvertisementItemModel.Description)).At(Spot.Top, 0, 356, 800, 130),
                Words("", Lettering.Note).Localize("Offer.Wait", nameof(AdvertisementItemModel.CountDownFormat)).At(Spot.Top, 0, 500, 800, 50).ShowWhen(nameof(AdvertisementItemModel.IsCountDown)),
                Words("", Lettering.Note).Localize("Offer.Left", nameof(AdvertisementItemModel.ViewCountDesc)).At(Spot.Top, 0, 500, 800, 50).ShowWhen(nameof(AdvertisementItemModel.ShowViewCount)),
                Button(Role.Commercial, "").Localize(nameof(TranslationID.Offline_GetAdReward)).Named("Watch").Command(nameof(AdvertisementItemModel.ClaimCommand)).At(Spot.Bottom, 0, 60, 420, 130).HideWhen(nameof(AdvertisementItemModel.AdRemoved)),
                Button(Role.Free, "").Named("Free").Localize("Offer.Free").Command(nameof(AdvertisementItemModel.ClaimCommand)).At(Spot.Bottom, 0, 60, 420, 130).ShowWhen(nameof(AdvertisementItemModel.AdRemoved))),
            CloseButton().Command(nameof(AdvertisementViewModel.ExitMsgBox)))).Has(new MenuPanelItem());

    /// <summary>Clear, but no tap goes through it.</summary>
    public static SceneObject Mask() => Screen(ScreenStates.MaskMessageBox, 0, new SceneObject("Cover").Fill().Has(new Picture { Colour = Colour.Clear }));
}
