/*
 * Builds the settings box from rows of equal size, each a card with a picture and a name on the
 * left and its controls on the right. Build decides whether there is a vibration row and picks the
 * height to match; Settings fills the box and binds it to GameSettingViewModel. SwitchRow and
 * ChoiceRow both start from Line and add only their controls.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Vibration;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>Music, effects, vibration where there is something to shake, pictures and language; at its foot the version, behind which developers find their own panel.</summary>
internal static class SettingsPanel
{
    public static SceneObject Build()
    {
        // Asked once while building, and used twice below: height and number of rows must follow
        // the same answer.
        var canShake = App.Current.Get<Vibrator>().IsThere;
        var (sign, version) = (Sign().Localize("Settings"), Words(Lettering.Note.In(Tone.ThirdInk)));
        // One row more is 140 high plus a gap of 18, and 1020 - 862 is just that 158.
        var box = MessageBoxes.Box(ScreenStates.SettingMessageBox, sign, canShake ? 1020 : 862, Settings(version, canShake));
        // The entry gets the very objects already placed in the box, not copies, which is why both
        // are kept in variables.
        return box.Leavable().With(DeveloperPanel.Entry(sign, version));
    }

    private static SceneObject Settings(SceneObject version, bool canShake) =>
        Group("Settings").Model(nameof(GameSettingViewModel)).With(
            Column(18).Fill(60, 100, 60, 120).With(
                SwitchRow("music", "Settings.Music", nameof(GameSettingViewModel.SoundSwitch)),
                SwitchRow("sound", "Settings.Sounds", nameof(GameSettingViewModel.EffectSwitch)),
                canShake ? SwitchRow("phone", "Settings.Vibration", nameof(GameSettingViewModel.VibrationSwitch)) : null,
                ChoiceRow("poster", "Settings.Pictures", nameof(GameSettingViewModel.QualityName), nameof(GameSettingViewModel.LastQuality), nameof(GameSettingViewModel.NextQuality)),
                ChoiceRow("globe", "Settings.Language", nameof(GameSettingViewModel.LanguageName), nameof(GameSettingViewModel.LastLanguage), nameof(GameSettingViewModel.NextLanguage))),
            version.Bind(nameof(GameSettingViewModel.VersionString)).At(Spot.Bottom, 0, 36, 500, 46),
            CloseButton().Command(nameof(GameSettingViewModel.CloseCommand)));

    /// <summary>
    /// The last argument is the width kept free for controls, so that a long name does not run
    /// beneath them.
    /// </summary>
    private static SceneObject Line(string icon, string key, float right) => new SceneObject(key).Sized(860, 140).Has(new CardFace()).With(
        Icon(icon, 84).At(Spot.Left, 34, 4, 84, 84),
        Words(Lettering.Name, Align.Left).Localize(key).Fill(150, 8, right));

    private static SceneObject SwitchRow(string icon, string key, string path) => Line(icon, key, 190).With(
        Switch().Bind(path).At(Spot.Right, 40, 4, 124, 66));

    /// <summary>
    /// Counted from the right, next takes 34 to 122, the value 126 to 352 and back 356 to 444, so
    /// 450 is kept free.
    /// </summary>
    private static SceneObject ChoiceRow(string icon, string key, string path, string back, string next) => Line(icon, key, 450).With(
        IconButton("back", 88, Role.Chosen).Command(back).At(Spot.Right, 356, 4, 88, 88),
        Words(Lettering.Value).Bind(path).At(Spot.Right, 126, 4, 226, 88),
        IconButton("next", 88, Role.Chosen).Command(next).At(Spot.Right, 34, 4, 88, 88));
}
