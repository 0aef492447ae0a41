/*
 * Makes what the player sees of offers paid for with a commercial: small buttons and running
 * boosts for the main screen, two boxes in which to accept, and a clear cover that stops taps. The
 * same kind of item, AdvertisementItemModel, is reached by different ways: through
 * AdvertisementViewModel in the offer box, through AdvertiseQueueController at the edge of the
 * screen, and through AutoCollectAndKillViewModel for the helpers. The small private builders name
 * properties without knowing the model, so each must be used beneath the group that supplies the
 * right one. Where offered and taken, or paid and free, share a place, opposite bindings decide
 * which is seen.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Screens.Offers;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>The box in which an offer is taken, and the cover while its commercial begins.</summary>
internal static class OfferPanels
{
    /// <summary>
    /// Prize, sign and body are wrapped in Item one by one, because MessageBoxes.Prize puts them in
    /// different places and each needs the current item as its model. The close button stands
    /// outside and so names its own model. Of the two Left pills only the one matching the item's
    /// category shows, and only while that boost runs. Watch and Free lie in the same place and run
    /// the same ClaimCommand; AdRemoved picks one. The notes for waiting and for views left also
    /// share a line, at 530.
    /// </summary>
    public static SceneObject Offer() => MessageBoxes.Prize(
        ScreenStates.AdsMessageBox,
        Item(
            RewardParts.OnPedestal(Icon("gift").Bind(nameof(AdvertisementItemModel.IconName))),
            Left(AdCategory.DoubleIncome, nameof(DoubleIncomeViewModel)),
            Left(AdCategory.CutTimeCost, nameof(CutTimeCostViewModel))),
        Item(Sign().Bind(nameof(AdvertisementItemModel.ItemName)).Fill()),
        800,
        Item(
            Group("Reward").At(Spot.Top, 0, 200, 10, 10).Flies(nameof(AdvertisementItemModel.GetRewardTrigger), nameof(AdvertisementItemModel.TargetType), icon: nameof(AdvertisementItemModel.FlyRewardIcon)),
            Words(Lettering.Body.Sized(40)).Bind(nameof(AdvertisementItemModel.Description)).At(Spot.Top, 0, 386, 800, 130),
            Words(Lettering.Note).Localize("Offer.Wait", nameof(AdvertisementItemModel.CountDownFormat)).At(Spot.Top, 0, 530, 800, 50).ShowWhen(nameof(AdvertisementItemModel.IsCountDown)),
            Words(Lettering.Note).Localize("Offer.Left", nameof(AdvertisementItemModel.ViewCountDesc)).At(Spot.Top, 0, 530, 800, 50).ShowWhen(nameof(AdvertisementItemModel.ShowViewCount)),
            Watch(nameof(AdvertisementItemModel.ClaimCommand)).At(Spot.Bottom, 0, 60, 420, 130).HideWhen(nameof(AdvertisementItemModel.AdRemoved)),
            Button(Role.Free).Named("Free").Localize("Offer.Free").Command(nameof(AdvertisementItemModel.ClaimCommand)).At(Spot.Bottom, 0, 60, 420, 130).ShowWhen(nameof(AdvertisementItemModel.AdRemoved))),
        CloseButton().Command(nameof(AdvertisementViewModel.ExitMsgBox)).Model(nameof(AdvertisementViewModel))).Asking();

    /// <summary>The offer whose turn it is, at the edge of the main screen. One that was taken shines and tells its time.</summary>
    public static SceneObject Floating() => Group("OfferPlace").Sized(134, 134).Model(nameof(AdvertiseQueueController)).With(
        Group("Offered").ShowWhen(nameof(AdvertiseQueueController.IsOffered)).With(
            new SceneObject("Offer").Fill().Has(new OfferFace(), new Bob()).Pressable().Command(nameof(AdvertiseQueueController.OpenCommand)).With(
                Icon("video").At(Spot.TopRight, -14, -6, 56, 56).Untouchable(),
                Subject())),
        Group("Taken").ShowWhen(nameof(AdvertiseQueueController.IsWatched)).With(
            Rays(300).At(Spot.Middle, 0, 0, 300, 300).Untouchable(),
            new SceneObject("Boost").Fill().Has(new OfferFace { Role = Role.Free }).Pressable().Command(nameof(AdvertiseQueueController.TellCommand)).With(
                Subject(),
                Plate(nameof(AdvertiseQueueController.TimeDesc)))))
        .ShowWhen(nameof(AdvertiseQueueController.IsShown));

    /// <summary>Lets people fetch things by themselves; while they do, it shows for how much longer.</summary>
    public static SceneObject Helpers() => Group("HelpersPlace").Sized(134, 134).Model(nameof(AutoCollectAndKillViewModel)).With(
        Group("Offered").HideWhen(nameof(AutoCollectAndKillViewModel.IsRunning)).With(
            Sack(Role.Commercial).With(Icon("video").At(Spot.TopRight, -14, -6, 56, 56).Untouchable())),
        Group("Taken").ShowWhen(nameof(AutoCollectAndKillViewModel.IsRunning)).With(
            Sack(Role.Free).With(Group("Time").Model(nameof(AutoCollectAndKillViewModel)).With(Plate(nameof(AutoCollectAndKillViewModel.TimeDesc))).Untouchable())))
        .ShowWhen(nameof(AutoCollectAndKillViewModel.IsUnlocked));

    /// <summary>The box in which people offer to fetch things by themselves.</summary>
    public static SceneObject AutoMission() => MessageBoxes.Prize(
        ScreenStates.AutoMissionMessageBox,
        RewardParts.OnPedestal(Icon("sack")),
        Sign().Localize(nameof(TranslationID.Auto_Title)),
        860,
        Words(Lettering.Body.Sized(40)).Localize(nameof(TranslationID.Auto_Desc1)).At(Spot.Top, 0, 376, 840, 130),
        Icon("clock").At(Spot.Top, -330, 530, 62, 62),
        Bar(Role.Chosen, 0).Share(nameof(AutoCollectAndKillViewModel.Progress)).Bind(nameof(AutoCollectAndKillViewModel.TimeDesc)).At(Spot.Top, 40, 538, 640, 46),
        Group("Offer").InnerModel(nameof(AutoCollectAndKillViewModel.AdvertisementItem)).With(
            Words(Lettering.Note).Localize("Offer.Wait", nameof(AdvertisementItemModel.CountDownFormat)).At(Spot.Top, 0, 594, 800, 50).ShowWhen(nameof(AdvertisementItemModel.IsCountDown)),
            Watch(nameof(AdvertisementItemModel.ClaimCommand)).At(Spot.Bottom, 0, 60, 420, 130)),
        CloseButton().Command(nameof(AutoCollectAndKillViewModel.CloseCommand)))
        .Model(nameof(AutoCollectAndKillViewModel)).Asking(nameof(AutoCollectAndKillViewModel.CloseCommand));

    /// <summary>Beside the purse, while they run: quick hands, and gold that counts twice. A tap tells for how long, and when there is more of it.</summary>
    public static SceneObject Boosts() => Row(12, Align.Left).At(Spot.TopLeft, 630, 32, 200, 68).With(
        Boost(nameof(CutTimeCostViewModel), nameof(MainMenuViewModel.CutTimeCostCommand), Icon("clock", 48)),
        Boost(nameof(DoubleIncomeViewModel), nameof(MainMenuViewModel.DoubleIncomeCommand), Words("×2", Lettering.Over(Tone.Of(Role.Free).Outline, 38, 3, 0))));

    /// <summary>
    /// Helpers works on AutoCollectAndKillViewModel, but the command belongs to the main model, so
    /// the sack switches to that. Whatever is put inside the sack inherits the switch, which is why
    /// Helpers sets its own model again around the time plate. Kit is written out because Offer in
    /// this class hides the imported one.
    /// </summary>
    private static SceneObject Sack(Role role) =>
        Kit.Offer("sack", role).Named("Helpers").Model(nameof(MainMenuViewModel)).Command(nameof(MainMenuViewModel.AutoCollectCommand)).At(Spot.Middle, 0, 0, 134, 134);

    /// <summary>
    /// Two models are at work: the outer group takes the boost's own, which says whether it runs,
    /// and the button inside returns to the main model, where the command lives. The given model
    /// must have an IsRunning, since the name is taken from BoostViewModel. At 92 wide, two boosts
    /// and the gap of 12 make 196, which just fits the row of 200 in Boosts. The label's place uses
    /// the same 8 as the edge of the face, so change both together.
    /// </summary>
    private static SceneObject Boost(string model, string command, SceneObject sign) => Group(model).Sized(92, 68).Model(model).ShowWhen(nameof(BoostViewModel.IsRunning)).With(
        new SceneObject("More").Fill().Has(new ButtonFace { Role = Role.Free, Radius = 24, Edge = 8 }).Pressable().Model(nameof(MainMenuViewModel)).Command(command).With(
            new SceneObject("Label").Has(ButtonFace.LabelPlace(8)).With(sign)));

    /// <summary>How long the boost of an offer still runs.</summary>
    private static SceneObject Left(AdCategory offer, string model) => Group($"{offer}").ShowFor(nameof(AdvertisementItemModel.Category), (int)offer).With(
        Group("Time").Model(model).With(Pill("clock", "").Bind(nameof(BoostViewModel.TimeDesc)).At(Spot.Bottom, 0, 120, 270, 64).ShowWhen(nameof(BoostViewModel.IsRunning)))).Untouchable();

    /// <summary>
    /// Gives its parts the current item as their model, whatever stands around them. A part that
    /// needs the advertisement model itself, such as the command for leaving the box, must stay
    /// outside or name that model again.
    /// </summary>
    private static SceneObject Item(params ReadOnlySpan<SceneObject?> parts) => Group("Offer").Model(nameof(AdvertisementViewModel)).With(Group("Item").InnerModel(nameof(AdvertisementViewModel.CurrentItem)).With(parts));

    /// <summary>
    /// Used both for the offer and for the boost taken from it, so the picture stays the same when
    /// one gives way to the other. It is untouchable, because the tap is meant for the face
    /// beneath, whose command differs: open in one case, tell the time in the other.
    /// </summary>
    private static SceneObject Subject() => Group("Subject").InnerModel(nameof(AdvertiseQueueController.CurrentItem)).With(
        Icon("gift").Bind(nameof(AdvertisementItemModel.IconName)).At(Spot.Middle, 0, 4, 84, 84)).Untouchable();

    /// <summary>
    /// The time is only a property name and is looked up in the model around the plate, so the
    /// caller has to provide that: the queue in Floating, the helpers' own model in Helpers. The
    /// plate hangs 16 below the lower edge, which leaves 24 of its height of 40 over the button.
    /// </summary>
    private static SceneObject Plate(string time) => new SceneObject("Plate").At(Spot.Bottom, 0, -16, 100, 40).Has(new PlateFace()).With(
        Words(Lettering.Value.Sized(26)).Bind(time)).Has(new HugWords { Margin = 15 });

    /// <summary>Clear, but no tap goes through it.</summary>
    public static SceneObject Mask() => Screen(ScreenStates.MaskMessageBox, 0, new SceneObject("Cover").Fill().Has(new Picture { Colour = Colour.Clear }));
}
