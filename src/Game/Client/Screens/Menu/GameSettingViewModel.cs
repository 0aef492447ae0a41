using System.Runtime.CompilerServices;
using Drossmere.Core;
using Drossmere.Core.HotUpdate;
using Drossmere.Core.Languages;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Rendering;
using Drossmere.Game.Presentation.Vibration;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Screens.Menu;

/// <summary>The switches for music, effects and vibration, how fine the pictures are, and the language. All of it outlives the program.</summary>
public sealed class GameSettingViewModel : BindableBehaviour
{
    private const string SettingConfigString = "SettingConfig";

    private bool soundSwitch;
    private bool effectSwitch;
    private bool vibrationSwitch;

    public GameSettingViewModel()
    {
        SwitchSoundCommand = new RelayCommand(() => SoundSwitch = !SoundSwitch);
        SwitchEffectCommand = new RelayCommand(() => EffectSwitch = !EffectSwitch);
        SwitchVibrationCommand = new RelayCommand(() => VibrationSwitch = !VibrationSwitch);
        LastLanguage = new RelayCommand(() => ChangeLanguage(-1));
        NextLanguage = new RelayCommand(() => ChangeLanguage(1));
        LastQuality = new RelayCommand(() => ChangeQuality(-1), () => GraphicSetting.Instance.Level > Quality.Low);
        NextQuality = new RelayCommand(() => ChangeQuality(1), () => GraphicSetting.Instance.Level < Quality.High);
        CloseCommand = new RelayCommand(() => MessageBoxManager.Instance.CancelCurrent());
    }

    public bool SoundSwitch { get => soundSwitch; set => Store(ref soundSwitch, value, on => GameAudioManager.Instance.SetSoundSwitch(on)); }

    public bool EffectSwitch { get => effectSwitch; set => Store(ref effectSwitch, value, on => GameAudioManager.Instance.SetEffectSwitch(on)); }

    public bool VibrationSwitch
    {
        get => vibrationSwitch;
        set => Store(ref vibrationSwitch, value, on =>
        {
            if (VibrationManager.Instance is { } vibration)
            {
                vibration.enabledVibration = on;
            }
        });
    }

    /// <summary>The language's name for itself.</summary>
    public string? LanguageName => Localization.Instance.Get(TranslationID.Language_Name);

    /// <summary>How fine the pictures are.</summary>
    public string? QualityName => Localization.Instance.Get($"Quality.{GraphicSetting.Instance.Level}");

    /// <summary>That of the program, and behind it that of its data.</summary>
    public string VersionString => $"{VersionData.Program}.{VersionData.Instance.HotFixVersion}";

    public ICommand SwitchSoundCommand { get; }

    public ICommand SwitchEffectCommand { get; }

    public ICommand SwitchVibrationCommand { get; }

    public ICommand LastLanguage { get; }

    public ICommand NextLanguage { get; }

    public ICommand LastQuality { get; }

    public ICommand NextQuality { get; }

    public ICommand CloseCommand { get; }

    protected override void OnStarted()
    {
        BindingManager.Instance.AddSource(this, nameof(GameSettingViewModel));
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
        var isStored = StoredInt.GetValue(SettingConfigString) != 0;
        SoundSwitch = !isStored || StoredInt.GetValue(nameof(SoundSwitch)) != 0;
        EffectSwitch = !isStored || StoredInt.GetValue(nameof(EffectSwitch)) != 0;
        VibrationSwitch = !isStored || StoredInt.GetValue(nameof(VibrationSwitch)) != 0;
    }

    protected override void OnDestroyed()
    {
        BindingManager.Instance.RemoveSource(this);
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
    }

    private void Store(ref bool storage, bool on, Action<bool> apply, [CallerMemberName] string name = "")
    {
        SetProperty(ref storage, on, name);
        apply(on);
        StoredInt.SetValue(name, on ? 1 : 0);
        StoredInt.SetValue(SettingConfigString, 1);
    }

    private void ChangeLanguage(int step)
    {
        if (LanguageController.Instance is { } languages)
        {
            Localization.Instance.Language = languages.GetNextLanguage(step);
        }
    }

    private void ChangeQuality(int step)
    {
        GraphicSetting.Instance.ChangeLevel(GraphicSetting.Instance.Level + step);
        NotifyPropertyChanged(nameof(QualityName));
    }
}
