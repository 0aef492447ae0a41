/*
 * Turns a preset name into a single pulse on the app's Vibrator; callers reach it through
 * Instance, which is null when the scenes hold no manager.
 */
namespace Drossmere.Game.Presentation.Vibration;

/// <summary>Lets the device tremble for a moment, by the name of a preset.</summary>
public sealed class VibrationManager : Component
{
    public static VibrationManager? Instance
    {
        get
        {
            var found = App.Current.Scenes.Single<VibrationManager>();
            if (found == null)
            {
                Log.Warning("Can not find VibrationManager instance");
            }

            return found;
        }
    }

    /// <summary>The player's switch.</summary>
    public bool enabledVibration { get; set; } = true;

    public VibrationSetting setting { get; init; } = new();

    public void PlayVibration(string type)
    {
        // A name without a preset falls back to the None preset, which is disabled in the default
        // list, so nothing is felt.
        if (enabledVibration && type != VibrationType.None && setting.GetAndroidVibrationPreset(type) is { enable: true } preset)
        {
            // No pause, then one shock: Selection gives [0, 20] by default.
            App.Current.Get<Vibrator>().StartShock([0, preset.milliseconds], -1);
        }
    }

    protected override void OnStarted()
    {
        if (Object.Parent == null)
        {
            App.Current.Scenes.Keep(Object);
        }
    }
}
