using Drossmere.Rules.Platform;

namespace Drossmere.Game.Presentation.Audio;

/// <summary>What the player chose to hear. Until the settings were stored once, everything is on.</summary>
public static class AudioSwitches
{
    public static bool Music => IsOn("SoundSwitch");

    public static bool Effects => IsOn("EffectSwitch");

    private static bool IsOn(string key) => StoredInt.GetValue("SettingConfig") == 0 || StoredInt.GetValue(key) != 0;
}
