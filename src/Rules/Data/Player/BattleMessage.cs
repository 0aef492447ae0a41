using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>The squad and its battle.</summary>
public sealed class BattleMessage : MarkableObject
{
    public string CurChallengeID { get; set => SetProperty(ref field, value); } = "";

    /// <summary>How the battle under way ended; another can begin only while there is none.</summary>
    public BattleSettlement Settlement { get; set => SetProperty(ref field, value); }

    public string CaptainID { get; set => SetProperty(ref field, value); } = "";

    public string MemberA { get; set => SetProperty(ref field, value); } = "";

    public string MemberB { get; set => SetProperty(ref field, value); } = "";

    /// <summary>Since when the squad earns while nobody plays.</summary>
    public DateTime HookStartTime { get; set => SetProperty(ref field, value); }
}
