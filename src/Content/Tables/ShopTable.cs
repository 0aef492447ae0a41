using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>The shop, where everything is paid for by watching commercials, and the sign-in.</summary>
public static class ShopTable
{
    /// <summary>A new pack comes every so many stages.</summary>
    private const int PackStages = 20;

    /// <summary>What a pack is worth, in units of ten minutes away: three hours.</summary>
    private const int PackWorth = 18;

    /// <summary>The stages, counted from 0, from which the bigger boxes are sold. They hold what is won at that stage.</summary>
    private static readonly int[] BoxStages = [10, 25, 45, 90, Stages.Count];

    public static ShopItemContainer Items() => new()
    {
        ShopItems =
        [
            Box(1, Config.TutorialTreasure, "", 0),

            // Each bigger box is seen, locked, while the one before it is the best.
            .. Enumerable.Range(0, BoxStages.Length - 1).SelectMany(index => Ranges(index == 0 ? 0 : BoxStages[index - 1], BoxStages[index + 1])
                .Select((stages, part) => Box(index + 2, BoxId(index + 2), stages, BoxStages[index], part))),
            .. Enumerable.Range(0, Stages.Count / PackStages).SelectMany(pack => new[] { AdCategory.Shop_Exp, AdCategory.Shop_Material }
                .SelectMany((kind, reward) => Ranges(pack * PackStages, (pack + 1) * PackStages).Select((stages, part) => new ShopItemData
                {
                    ItemID = $"{kind}_{pack + part + 1}",
                    Name = Names.Text("Shop", $"{kind}"),
                    Description = Names.Description("Shop", $"{kind}"),
                    IconName = $"{kind}",
                    Type = ShopType.CurrencyShop,
                    AdItemID = $"{kind}",
                    Reward = Stages.Idle((pack * PackStages) + 1, PackWorth)[reward],
                    ChallengeRange = stages,
                }))),
        ],
        TreasureBoxDatas =
        [
            Stages.Box(Config.TutorialTreasure, grade: 0, pieces: 1),
            .. Enumerable.Range(2, BoxStages.Length - 1).Select(number => Stages.Box(BoxId(number), Stages.BoxOf(BoxStages[number - 2] + 1), pieces: 2)),
        ],
    };

    public static SignDataContainer SignIn() => new()
    {
        NormalSignItems = [.. new[]
        {
            Money.Diamond.Times(10),
            Money.Diamond.Times(15),
            Money.Diamond.Times(20),
            Money.Exp.Times(500),
            Money.Diamond.Times(25),
            Money.Material.Times(400),
            Money.Diamond.Times(60),
        }.Select((reward, index) => new SignRewardItemData
        {
            ItemID = (SignStateFlag)(2 << index),
            ItemName = $"Day{index + 1}",
            Reward = reward,
            Reward_B = reward,
        })],
    };

    private static ShopItemData Box(int number, string box, string stages, int unlockStage, int part = 0) => new()
    {
        ItemID = part == 0 ? $"Shop_{number}" : $"Shop_{number}_{part + 1}",
        Name = Names.Text("Shop", box),
        Description = Names.Description("Shop", box),
        IconName = $"TreasureBox{(Grade)(number - 1)}",
        Type = ShopType.TreasureBoxShop,
        AdItemID = $"Shop_Treasure{number}",
        Reward = new Reward(ItemType.TreasureBox, box, 1),
        Default = number == 1,
        ChallengeRange = stages,
        ChallengeMissionID = unlockStage > 0 ? Stages.StageId(unlockStage) : "",
        UnlockOpen = unlockStage > 0 ? "Shop.Unlock" : "",
    };

    /// <summary>The stages from one to before another; what is offered last stays when all are won and none is open.</summary>
    private static string[] Ranges(int first, int end) => end == Stages.Count ? [$"{first},{end - 1}", "-1,-1"] : [$"{first},{end - 1}"];

    private static string BoxId(int number) => $"TreasureBox_{number}";
}
