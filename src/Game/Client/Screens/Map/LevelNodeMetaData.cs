using Drossmere.Core;

namespace Drossmere.Game.Client.Screens.Map;

/// <summary>What a node of the map's canvas stands for; the canvas keeps it as text.</summary>
/// <param name="requireID">Number of the place in the map's list, from 0.</param>
/// <param name="isChapter">A place, and not only a part of one.</param>
public sealed record LevelNodeMetaData(int requireID, bool isChapter)
{
    public string GetJson() => JsonExtension.ToJsonWithTypeName(this);
}
