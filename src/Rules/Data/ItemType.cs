namespace Drossmere.Rules.Data;

public enum ItemType
{
    None,
    Currency,
    Fragment,
    Advertisement,
    Heart,
    Exp,
    Character,
    Equipment,
    TreasureBox,
}
