namespace Drossmere.Rules.Data;

/// <summary>One of the three documents that make a game. In those of the first versions all numbers here are 0.</summary>
public interface ISavedDocument
{
    /// <summary>
    /// How often rooms and missions have been replaced by those of another round or house. Documents of the same era belong
    /// together, also when one of them is a little older.
    /// </summary>
    int Era { get; set; }

    /// <summary>The same in all documents of a game, and another one in every other game.</summary>
    long GameID { get; set; }

    /// <summary>Rises with each save, so that an old copy of a file is known.</summary>
    long SaveNumber { get; set; }

    bool IsOf(long gameID) => GameID == gameID || GameID == 0;
}
