/*
 * Loads the game's own tables and checks what can be asked of them afterwards: links between rows,
 * daily missions, advertisement switches, building maps and formulas. The constructor writes the
 * tables into the test's data folder, and a test then calls Init on the shared GameDataSet before
 * it looks anything up. Tests that skip Init, or do something before it, do so to show what that
 * order changes.
 */
using Drossmere.Content;
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Data.Tables;

public sealed class GameDataSetTests : GameTest
{
    /// <summary>
    /// The base class has made the app and its empty folder by now; Init can only read tables that
    /// were written first.
    /// </summary>
    public GameDataSetTests() => DataPackage.Write(App.Folders.Data);

    private static GameDataSet Data => GameDataSet.Instance;

    [Fact]
    public void RowsKnowTheirNeighbours()
    {
        Data.Init();
        Assert.Equal("Chest_2", Data.GetActivityRewardData("Chest_3")!.PrevItemID);
        Assert.Equal("Stage_3", Data.GetChallengeMissionData("Stage_2")!.NextItemID);
        Assert.True(Data.GetChallengeMissionData("Stage_1")!.Default);
        Assert.Equal("Level2_1", Data.GetIndexLevelData(1)!.ItemID);
        Assert.Equal((5, 4), (Data.GetBuildingProgressData("Level5_4")!.Level, Data.GetBuildingProgressData("Level5_4")!.Round));
        // The position in the list must match the number in the ID, so entry 12 is Marlo_12.
        Assert.Equal("Marlo_12", Data.GetCharacterData("Marlo")!.AttributeIDList[12]);
        Assert.Equal([3, 2], Data.GetOutfitData("Fire")!.Num2SkillDic.Keys);
        Assert.Equal((0, 24), (Data.GetShopItemData("Shop_2")!.MinChallenge, Data.GetShopItemData("Shop_2")!.MaxChallenge));
        Assert.Equal("FarmGarden", Data.missionIDFloorDic[Data.GetUnlockMissionData(1)!.TargetID].ItemID);
    }

    /// <summary>
    /// With no type twice in a group, and at least DailyMissionCount missions in it, a day's
    /// missions can be drawn without repeating a type.
    /// </summary>
    [Fact]
    public void NoDayAsksTwiceForTheSame()
    {
        Data.Init();
        Assert.All(Data.dailyMissionGroupDictionary.Values, static group =>
        {
            Assert.True(group.Count >= Config.DailyMissionCount);
            Assert.Distinct(group.Select(static mission => mission.Type));
        });
    }

    /// <summary>
    /// An unknown round, an unknown level and the category None each leave one warning. Empty names
    /// also give null but leave no line, which is why five questions expect three entries.
    /// </summary>
    [Fact]
    public void WhoeverAsksForWhatIsNotThereGetsNothingAndTheLogTells()
    {
        Data.Init();
        App.Get<LoggerSettings>().LogLevel = EngineLogger.LogLevel.Warn;
        var log = Log.Record();
        Assert.Null(Data.GetLevelData(3, 9));
        Assert.Null(Data.GetLevelData(99, 1));
        Assert.Null(Data.GetAdvertisementItemData(AdCategory.None));
        Assert.Null(Data.GetSpeakerData(""));
        Assert.Null(Data.LoadBuildingConfig(""));
        // Only the text after the last bar is compared, so whatever the logger puts before it does
        // not matter.
        Assert.Equal(["Invalid Level 3,Round 9", "Invalid Level 99", "Invalid AdCategory None"], log.Select(static entry => entry.Text.Split('|')[^1]));
    }

    /// <summary>
    /// Without switches the tables' own settings hold. In the second case the switches arrive
    /// before Init, which has to apply them to the rows it loads.
    /// </summary>
    [Theory]
    [InlineData(false, "", "DoubleIncome CutTimeCost GoldenZombie")]
    [InlineData(true, """{"3": false, "8": true}""", "DoubleIncome")]
    public void RemoteSwitchesTurnOffersOff(bool switched, string switches, string off)
    {
        App.Preferences.Set(Config.AdsABKey, switched ? 1 : 0);
        if (switches != "")
        {
            Data.SetAdEnable(switches);
        }

        Data.Init();
        Assert.Equal(off.Split(' '), Data.advertisementItemDictionary.Values.Where(row => !row.AdEnable).Select(row => row.ItemID));

        // Switches that arrive after Init must reach the rows already loaded, without loading
        // again.
        Data.SetAdEnable("""{"7": false}""");
        Assert.False(Data.GetAdvertisementItemData(AdCategory.SkipNight)!.AdEnable);
    }

    [Fact]
    public void TwoRoomsOnOneCellAreRefused()
    {
        Data.Init();
        var cell = """{"posInt": {"x": 1, "y": 0, "z": -3}, "itemID": "FarmHens"}""";
        // Written after Init, so the map is read only when LoadBuildingConfig asks for it. Both
        // rooms share one floor and one posInt.
        File.WriteAllText($"{App.Folders.Data}/Data/Common/Crowded.bytes", $$"""{"BuildingFloorConfigs": [{"floorConfigs": [{{cell}}, {{cell}}]}]}""");
        Assert.Throws<InvalidDataException>(() => Data.LoadBuildingConfig("Crowded"));
    }

    /// <summary>
    /// Before Init the answer is null. Afterwards two calls must give two objects, so that one
    /// caller's changes do not show up in another's map.
    /// </summary>
    [Fact]
    public void EachCallerGetsAMapOfTheBuildingOfHisOwn()
    {
        Assert.Null(Data.LoadBuildingConfig("Level1"));
        Data.Init();
        Assert.NotSame(Data.LoadBuildingConfig("Level1"), Data.LoadBuildingConfig("Level1"));
    }

    [Fact]
    public void APieceAddsByItsFormula()
    {
        // {0} stands for the added value and {1} for the argument: 10 × (1 + 5 × 0.1) = 15. The
        // tiny value is one that ToString writes as 1E-05, and the last result, 5e9, is beyond the
        // range of int.
        var piece = new AdditionData { AddHpValue = 10, AddHpFunc = "{0}*(1+{1}*0.1)", AddAttackValue = 0.00001f, AddAttackFunc = "{0}*{1}" };
        Assert.Equal(15, piece.GetAddHpValue(5));
        Assert.Equal(0.0005f, piece.GetAddAttackValue(50), 7);
        Assert.Equal(5e9f, new AdditionData { AddHpValue = 100_000, AddHpFunc = "{0}*{1}*1000" }.GetAddHpValue(50));
    }
}
