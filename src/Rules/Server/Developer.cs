using Drossmere.Rules.Data;

namespace Drossmere.Rules.Server;

/// <summary>Short cuts for those who build and try out the game. No request leads here.</summary>
public sealed class Developer(RuleBook rules) : RuleFamily(rules)
{
    public void GMAddGold(long goldNum) => Add(CurrencyType.Gold, goldNum);

    public void GMAddDiamond(int amount) => Add(CurrencyType.Diamond, amount);

    public void GMAddMaterial(int amount) => Add(CurrencyType.Material, amount);

    public void GMAddExp(int amount) => Add(CurrencyType.Exp, amount);

    public void GMAddFragmentItem(string itemID, int amount) => All.Run(() => All.Currencies.AddItem(ItemType.Fragment, itemID, amount));

    public void GMAddHeart(int amount) => All.Run(() => All.Currencies.AddHeart(Math.Max(amount, 0)));

    /// <summary>Goes to the first round of a level, whose building starts afresh.</summary>
    public void GMLoadLevel(int level) => All.Run(() => All.Levels.MoveTo(Tables.GetLevelData(level, 1), afresh: true));

    public void GMChangeDayTime() => All.Run(() =>
    {
        All.GameClock.Switch();
        All.SaveAndSync(Document.Player);
    });

    private void Add(CurrencyType currency, long amount) => All.Run(() =>
    {
        All.Currencies.AddCurrency(currency, amount);
        All.SaveAndSync(Document.Player);
    });
}
