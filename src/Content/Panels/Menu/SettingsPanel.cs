using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Core;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>Music, effects, vibration and language.</summary>
internal static class SettingsPanel
{
    public static SceneObject Build() => MessageBoxes.Box(
        ScreenStates.SettingMessageBox,
        Sign("Settings"),
        820,
        Group("Settings").Model(nameof(GameSettingViewModel)).With(
            Column(18).Fill(60, 60, 60, 120).With(
                SwitchRow("music", "Music", nameof(GameSettingViewModel.SoundSwitch)),
                SwitchRow("sound", "Sounds", nameof(GameSettingViewModel.EffectSwitch)),
                SwitchRow("phone", "Vibration", nameof(GameSettingViewModel.VibrationSwitch)),
                LanguageRow()),
            CloseButton().Command(nameof(GameSettingViewModel.CloseCommand)))).Has(new MenuPanelItem());

    private static SceneObject Line(string icon, string label) => new SceneObject(label).Sized(860, 140).Has(new CardFace()).With(
        Icon(icon, 84).At(Spot.Left, 34, 4, 84, 84),
        Words(label, Lettering.Name, Align.Left).Fill(150, 8, 330));

    private static SceneObject SwitchRow(string icon, string label, string path) => Line(icon, label).With(
        Switch().Bind(path).At(Spot.Right, 40, 4, 124, 66));

    private static SceneObject LanguageRow() => Line("flag", "Language").With(
        IconButton("back", 88, Role.Chosen).Command(nameof(GameSettingViewModel.LastLanguage)).At(Spot.Right, 356, 4, 88, 88),
        Words("", Lettering.Value).Bind(nameof(GameSettingViewModel.LanguageName)).At(Spot.Right, 126, 4, 226, 88),
        IconButton("next", 88, Role.Chosen).Command(nameof(GameSettingViewModel.NextLanguage)).At(Spot.Right, 34, 4, 88, 88));
}
