namespace Drossmere.Game.Client.World.Scene;

/// <summary>What is seen of a side trip that has succeeded while the news tells of it.</summary>
public sealed class SideTripEnding : LevelBeginTimeline;
