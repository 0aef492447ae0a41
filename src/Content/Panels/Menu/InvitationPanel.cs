/*
 * Builds the button that leads to the community and the box that invites the player there, both on
 * DiscordViewModel. The button shows itself and its badge by flags of that model, while the box
 * offers a visit or a later reminder, each with its own command.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Community;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>The neighbours invite the player to where others like him meet.</summary>
internal static class InvitationPanel
{
    /// <summary>
    /// The outer group carries the model, so the button can be put on any screen whatever that is
    /// bound to. The method hides the Button of Kit within this class, which is why Build writes
    /// Kit.Button.
    /// </summary>
    public static SceneObject Button() => Group("NeighboursPlace").Sized(134, 134).Model(nameof(DiscordViewModel)).With(
        Offer("neighbours", Role.Chosen).Named("Neighbours").Command(nameof(DiscordViewModel.DiscordCommand)).At(Spot.Middle, 0, 0, 134, 134).With(
            Group("New").At(Spot.TopRight, -8, -14, 48, 48).ShowWhen(nameof(DiscordViewModel.DiscordFlag)).With(Badge(height: 48).At(Spot.Middle, 0, 0, 48, 48))))
        .ShowWhen(nameof(DiscordViewModel.ShowDiscordBtn));

    /// <summary>
    /// Closing the box runs CloseCommand, which is separate from the AskLaterCommand of the "Later"
    /// button.
    /// </summary>
    public static SceneObject Build() => MessageBoxes.Box(
        ScreenStates.DiscordMessageBox,
        Sign(isAboutPeople: true).Localize("Discord.Title"),
        760,
        Icon("neighbours").At(Spot.Top, 0, 104, 220, 220),
        Words(Lettering.Body.Sized(40)).Localize(nameof(TranslationID.Discord_Desc)).AcrossTop(340, 180, 70, 70),
        Row(40).AcrossBottom(56, 130).With(
            Kit.Button(Role.Neutral).Named("Later").Sized(340, 126).Localize(nameof(TranslationID.Discord_No)).Command(nameof(DiscordViewModel.AskLaterCommand)),
            Kit.Button(Role.Free).Named("Visit").Sized(340, 126).Localize(nameof(TranslationID.Discord_Yes)).Command(nameof(DiscordViewModel.JoinUsCommand))))
        .Model(nameof(DiscordViewModel)).Asking(nameof(DiscordViewModel.CloseCommand));
}
