namespace Drossmere.Rules.Data;

/// <summary>Rarity, from common to precious.</summary>
public enum Grade
{
    D,
    C,
    B,
    A,
    S,
}
