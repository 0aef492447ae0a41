namespace Drossmere.Game.Presentation.Vibration;

/// <summary>How long a kind of vibration lasts, and whether it is felt at all.</summary>
public readonly record struct HandheldVibrationPreset(string type, long milliseconds, bool enable);

/// <summary>The kinds of vibration by name.</summary>
public sealed class VibrationSetting
{
    public IReadOnlyList<HandheldVibrationPreset> vibrationSettingsList { get; init; } =
    [
        new(VibrationType.None, 0, false),
        new(VibrationType.Standard, 100, true),
        new(VibrationType.Selection, 20, true),
        new(VibrationType.ImpactLight, 10, true),
        new(VibrationType.ImpactMedium, 20, true),
        new(VibrationType.ImpactHeavy, 30, true),
        new(VibrationType.Cancel, 50, true),
        new(VibrationType.TryAgain, 150, true),
        new(VibrationType.Failed, 150, true),
    ];

    /// <summary>The preset of that name, or else the one named None.</summary>
    public HandheldVibrationPreset GetAndroidVibrationPreset(string type) =>
        vibrationSettingsList.FirstOrDefault(preset => preset.type == type, vibrationSettingsList.FirstOrDefault(preset => preset.type == VibrationType.None));
}
