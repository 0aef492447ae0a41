/*
 * Holds one chapter's exploration as an entry of StateMessage.MapMissionDatas, with each change
 * going through SetProperty.
 */
using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>The exploration of a chapter on the map.</summary>
public sealed class MapMissionMessage : MarkableObject
{
    /// <summary>
    /// Also the key of the entry in that dictionary, so the two must agree.
    /// </summary>
    public int Level { get; set => SetProperty(ref field, value); }

    public MapMissionState State { get; set => SetProperty(ref field, value); }

    public DateTime CompleteTime { get; set => SetProperty(ref field, value); }

    public bool IsNew { get; set => SetProperty(ref field, value); }
}
