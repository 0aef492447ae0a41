using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>The currencies besides gold and diamonds.</summary>
public sealed class CurrencyMessage : MarkableObject
{
    private Obscured<long> battleGold;
    private Obscured<long> exp;
    private Obscured<long> material;

    public long BattleGold { get => battleGold; set => SetProperty(ref battleGold, value); }

    public long Exp { get => exp; set => SetProperty(ref exp, value); }

    public long Material { get => material; set => SetProperty(ref material, value); }
}
