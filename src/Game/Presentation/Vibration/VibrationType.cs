/*
 * Holds the keys by which VibrationSetting finds a preset; nameof makes each value equal its
 * identifier, so renaming a constant changes the string too.
 */
namespace Drossmere.Game.Presentation.Vibration;

/// <summary>Names of the vibration presets.</summary>
public static class VibrationType
{
    /// <summary>
    /// PlayVibration turns this one away before any lookup.
    /// </summary>
    public const string None = nameof(None);
    public const string Standard = nameof(Standard);
    public const string Selection = nameof(Selection);
    public const string Cancel = nameof(Cancel);
    public const string TryAgain = nameof(TryAgain);
    public const string Failed = nameof(Failed);
    public const string ImpactLight = nameof(ImpactLight);
    public const string ImpactMedium = nameof(ImpactMedium);
    public const string ImpactHeavy = nameof(ImpactHeavy);
}
