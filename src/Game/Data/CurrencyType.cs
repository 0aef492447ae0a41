/*
 * Kinds of currency, numbered from 0, so an unset value reads as Gold.
 */
namespace Drossmere.Game.Data;

public enum CurrencyType
{
    Gold,
    Diamond,
    BattleGold,
    Exp,
    Material,
}
