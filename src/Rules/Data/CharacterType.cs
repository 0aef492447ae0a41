namespace Drossmere.Rules.Data;

/// <summary>Where a character serves: in the main levels or in branch levels.</summary>
public enum CharacterType
{
    Main,
    Branch,
}
