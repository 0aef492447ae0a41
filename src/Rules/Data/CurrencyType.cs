/*
 * Tells the currencies apart; Gold is 0 and thus the default.
 */
namespace Drossmere.Rules.Data;

public enum CurrencyType
{
    Gold,
    Diamond,
    BattleGold,
    Exp,
    Material,
}
