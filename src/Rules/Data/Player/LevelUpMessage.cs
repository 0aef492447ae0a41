using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>The reward that comes with time spent in the game.</summary>
public sealed class LevelUpMessage : MarkableObject
{
    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    public int Level { get; set => SetProperty(ref field, value); }

    /// <summary>Seconds gathered towards the reward.</summary>
    public float Duration { get; set => SetProperty(ref field, value); }
}
