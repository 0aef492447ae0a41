namespace Drossmere.Engine;

/// <summary>Where the player's files are kept, and where those lie that came with the program.</summary>
public sealed record AppFolders(string Data, string Package)
{
    /// <summary>The system's usual place for an application's data, there or not, and the folder beside the program.</summary>
    public static AppFolders Usual(string application) => new(
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), application),
        Path.Combine(AppContext.BaseDirectory, "Package"));
}
