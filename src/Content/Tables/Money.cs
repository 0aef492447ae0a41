using System.Runtime.CompilerServices;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>What people are paid in.</summary>
public static class Money
{
    public static readonly CurrencyItemData
        Gold = Currency(CurrencyType.Gold, Config.GoldIcon),
        Diamond = Currency(CurrencyType.Diamond, Config.DiamondIcon),
        BattleGold = Currency(CurrencyType.BattleGold, "ICON_BattleGold"),
        Exp = Currency(CurrencyType.Exp, "ICON_JingYan"),
        Material = Currency(CurrencyType.Material, "ICON_CaiLiao"),
        DiscordReward = Currency(CurrencyType.Diamond, Config.DiamondIcon);

    public static readonly HeartItemData Heart = new()
    {
        ItemID = nameof(Heart),
        Amount = 1,
        IconName = nameof(Heart),
        Name = Names.Text("Item", nameof(Heart)),
        Description = Names.Description("Item", nameof(Heart)),
    };

    public static CurrencyItemContainer Currencies() => new() { CurrencyItems = Declared.In<CurrencyItemData>(typeof(Money)) };

    public static HeartDataContainer Hearts() => new() { HeartItems = [Heart] };

    private static CurrencyItemData Currency(CurrencyType type, string icon, [CallerMemberName] string id = "") => new()
    {
        ItemID = id,
        CurrencyType = type,
        Amount = 1,
        IconName = icon,
        Name = Names.Text("Item", id),
        Description = Names.Description("Item", id),
    };
}
