namespace Drossmere.Rules.Data;

/// <summary>The device, told to the account service after a login.</summary>
public sealed class PlatformInfo
{
    public DevicePlatform devicePlatform;
    public string dataEyeID = "";
    public string channelID = "";
    public string clientVersionCode = "";
}
