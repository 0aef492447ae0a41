/*
 * Builds the screens of the story and binds them by member name to their view models, which then
 * drive what is shown. News and Conversation are both made of GoesOn and Talk. GoesOn lies behind,
 * as a button on a clear picture; the spoken line in Talk is untouchable, so that a tap on it can
 * reach that button, while the skip button stays outside that group and takes its own taps. Talk
 * and GoesOn both take the current line as their inner model, so texts, portraits and the command
 * to continue change together when the line does.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Start;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Screens.Progress;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Story;

/// <summary>Where people talk, the card of a new level, and the cover while one is loaded.</summary>
internal static class StoryPanels
{
    /// <summary>The evening news from its studio, or with pictures from the place that it tells of.</summary>
    public static SceneObject News() => Screen(
        ScreenStates.NewsMenu,
        0,
        Group("Studio").Model(nameof(DialogueViewModel)).With(new SceneObject("Room").Fill().Has(new NewsStudio()).HideWhen(nameof(DialogueViewModel.ShowPictures))),
        GoesOn())
        .WithContent(
            Sign(isAboutPeople: true).Localize("News").At(Spot.Top, 0, 150, 640, 124),
            Talk(foot: 60))
        .Model(nameof(DialogueViewModel)).Asking(nameof(DialogueViewModel.SkipCommand));

    /// <summary>
    /// Differs from News in what lies behind and in height: a dimmed view takes the place of the
    /// studio, and there is no sign at the top. The foot of 260 instead of 60 lifts card and
    /// portraits alike by 200, since Talk places the portraits at foot + 380, here 640. The skip
    /// button hangs from the top and does not move.
    /// </summary>
    public static SceneObject Conversation() => Screen(ScreenStates.DialogueMessageBox, 0, Dim(0.35f), GoesOn()).WithContent(Talk(foot: 260))
        .Model(nameof(DialogueViewModel)).Asking(nameof(DialogueViewModel.SkipCommand));

    /// <summary>The card of a new round: its number in the house, and its name on a band across the world.</summary>
    public static SceneObject Chapter() => Screen(ScreenStates.ChapterInfoMenu, 0).Model(nameof(MainMenuViewModel)).With(
        Group("Card").Has(new TitleBand(), new Opening()).With(
            Icon("prize-lighthouse").At(Spot.Middle, 0, TitleBand.Middle + 290, 420, 420).ShowWhen(nameof(MainMenuViewModel.IsOnTrip)),
            Group("House").HideWhen(nameof(MainMenuViewModel.IsOnTrip)).With(Group("Progress").Model(nameof(BuildingProgressViewModel)).With(
                Icon("home").Bind(nameof(BuildingProgressViewModel.IconName)).At(Spot.Middle, 0, TitleBand.Middle + 250, 360, 360),
                Words(Lettering.Over(Tone.Of(Role.Gold).Outline, 50, 4, 3).In(0xFFE39A)).Bind(nameof(BuildingProgressViewModel.ChapterTitle)).At(Spot.Middle, 0, TitleBand.Middle - 84, 400, 60))),
            Words(Lettering.Over(Tone.Ink, 92, 7, 6)).Bind(nameof(MainMenuViewModel.LevelTitle)).At(Spot.Middle, 0, TitleBand.Middle + 12, 980, 120)).Untouchable());

    /// <summary>
    /// Night is used without the shared progress that the start screen gives it, so the windows of
    /// the house do not follow the loading here. Each call of Night builds a new object, so the two
    /// screens never fight over one.
    /// </summary>
    public static SceneObject Loading() => Screen(ScreenStates.LoadingMessageBox, 0, StartPanels.Night())
        .WithContent(Words("...", Lettering.Over(Tone.Ink, 90, 7)).At(Spot.Bottom, 0, 150, 600, 120));

    /// <summary>A tap anywhere in the window goes on to the next line.</summary>
    private static SceneObject GoesOn() => Group("Anywhere").Model(nameof(DialogueViewModel)).With(
        Group("Next line").InnerModel(nameof(DialogueViewModel.CurrentItemModel)).Has(new Picture { Colour = Colour.Clear }, new Button()).Command(nameof(DialogueItemModel.ContinueCommand)));

    /// <summary>Two portraits, and what is said on a card below them.</summary>
    private static SceneObject Talk(float foot) => Group("Talk").Model(nameof(DialogueViewModel)).With(
        Group("Line").InnerModel(nameof(DialogueViewModel.CurrentItemModel)).With(
            Portrait(nameof(DialogueItemModel.Left)).At(Spot.BottomLeft, 40, foot + 380, 420, 460),
            Portrait(nameof(DialogueItemModel.Right)).At(Spot.BottomRight, 40, foot + 380, 420, 460),
            Panel("Words").AcrossBottom(foot, 360, 40, 40).With(
                Words(Lettering.Name.Sized(46), Align.Left).Bind(nameof(DialogueItemModel.SpeakerName)).AcrossTop(34, 60, 56, 56),
                Words(Lettering.Body.Sized(42), Align.Left).Bind(nameof(DialogueItemModel.DialogueContent)).Fill(56, 70, 56, 100),
                new SceneObject("Next").At(Spot.BottomRight, 36, 32, 62, 62).Has(new BadgeFace { Role = Role.Chosen }, new Bob()).With(Icon("next").Fill(14, 14, 14, 14)))).Untouchable(),
        IconButton("fast").Named("Skip").Command(nameof(DialogueViewModel.SkipCommand)).At(Spot.TopRight, 42, 22, 92, 92));

    /// <summary>Who listens stands a step back, in the shade.</summary>
    private static SceneObject Portrait(string side) => Group(side).InnerModel(side).With(
        Face().Fill().ShowWhen(nameof(DialogueCharacterItemModel.IsSpeaking)),
        Face(0x9A8FA8).Fill(40, 0, 40, 80).ShowWhen(nameof(DialogueCharacterItemModel.IsListening)));

    /// <summary>
    /// Portrait calls this twice for each side, once plain and once shaded, and shows the one that
    /// fits whether the person speaks or listens. White cannot be a default value, as it is no
    /// compile-time constant, so null stands for no shade.
    /// </summary>
    private static SceneObject Face(Colour? shade = null)
    {
        var face = Icon("person").Bind(nameof(DialogueCharacterItemModel.IconName));
        // Relies on Icon having put a Picture on this same object. Without one, building the panel
        // would fail here with a null reference.
        face.Get<Picture>()!.Colour = shade ?? Colour.White;
        return face;
    }
}
