namespace Drossmere.Rules.Data;

public enum DevicePlatform
{
    Android,
    iOS,
}
