using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>The treasure box won in a battle.</summary>
public sealed class BattleTreasureMessage : MarkableObject
{
    /// <summary>Empty when no box waits.</summary>
    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    /// <summary>When it can be opened.</summary>
    public DateTime EndTime { get; set => SetProperty(ref field, value); }

    /// <summary>It was not looked at yet.</summary>
    public bool NewFlag { get; set => SetProperty(ref field, value); }
}
