namespace Drossmere.Game.Client.World.Scene;

/// <summary>How a level begins when the player enters it for the first time.</summary>
public interface ILevelBegin
{
    /// <summary>The row of the level or branch level.</summary>
    string LevelID { get; }

    void Begin(Action onEnd);
}
