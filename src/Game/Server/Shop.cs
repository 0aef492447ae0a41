/*
 * Takes the purchase request, which throws NotImplementedException before anything changes.
 */
namespace Drossmere.Game.Server;

/// <summary>Goods for watching advertisements.</summary>
public sealed class Shop(Rules rules) : RuleFamily(rules)
{
    public void BuyShopItem(string shopID) => throw new NotImplementedException();
}
