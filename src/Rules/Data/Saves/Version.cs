namespace Drossmere.Rules.Data;

/// <summary>The form in which a save was written.</summary>
public sealed class Version
{
    public const string CurrentVersion = "1.0.4";

    public string saveVersion = CurrentVersion;
}
