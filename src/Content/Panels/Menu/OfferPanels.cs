using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Offers;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Core;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>The box in which an offer is taken, and the cover while its commercial begins.</summary>
internal static class OfferPanels
{
    public static SceneObject Offer() => MessageBoxes.Box(
        ScreenStates.AdsMessageBox,
        Sign(""),
        760,
        Group("Offer").Model(nameof(AdvertisementViewModel)).With(
            Group("Item").InnerModel(nameof(AdvertisementViewModel.CurrentItem)).With(
                Icon("gift").Bind(nameof(AdvertisementItemModel.IconName)).At(Spot.Top, 0, 110, 210, 210),
                Words("", Lettering.Name.Sized(48)).Bind(nameof(AdvertisementItemModel.ItemName)).At(Spot.Top, 0, 330, 860, 64),
                Words("", Lettering.Body.Sized(36)).Bind(nameof(AdvertisementItemModel.Description)).At(Spot.Top, 0, 396, 800, 120),
                Button(Role.Commercial, "<icon=video> Watch").Named("Watch").Command(nameof(AdvertisementItemModel.ClaimCommand)).At(Spot.Bottom, 0, 60, 420, 130).HideWhen(nameof(AdvertisementItemModel.AdRemoved)),
                Button(Role.Free, "Free").Command(nameof(AdvertisementItemModel.ClaimCommand)).At(Spot.Bottom, 0, 60, 420, 130).ShowWhen(nameof(AdvertisementItemModel.AdRemoved))),
            CloseButton().Command(nameof(AdvertisementViewModel.ExitMsgBox)))).Has(new MenuPanelItem());

    /// <summary>Clear, but no tap goes through it.</summary>
    public static SceneObject Mask() => Screen(ScreenStates.MaskMessageBox, 0, new SceneObject("Cover").Fill().Has(new Picture { Colour = Colour.Clear }));
}
