namespace Drossmere.Rules.Data;

/// <summary>One of the three documents that make a game.</summary>
public interface ISavedDocument
{
    /// <summary>
    /// How often rooms and missions have been replaced by those of another round or house. Documents of the same era belong
    /// together, also when one of them is a little older; games of the first versions are all of era 0.
    /// </summary>
    int Era { get; set; }
}
