/*
 * Spoils one of the written tables on disk, runs Init and checks what is reported. A fault in a
 * table's form or content, or a missing file, ends the loading with an exception that says where
 * it is. An ID that leads nowhere is only logged, and loading goes on. Spoiling has to come before
 * Init, which reads the files.
 */
using Drossmere.Content;
using Drossmere.Rules.Data.Tables;
using Newtonsoft.Json.Linq;

namespace Drossmere.Game.Tests.Data.Tables;

/// <summary>The game's own tables with one fault in them: whoever made it is told where to look.</summary>
public sealed class TableFaultTests : GameTest
{
    public TableFaultTests() => DataPackage.Write(App.Folders.Data);

    /// <summary>
    /// Each case names a table, the change made to it and a part of the expected message. Row takes
    /// an index from 0 while the messages count rows from 1, so index 2 is reported as row 3;
    /// LevelDatas[4] is a JSON path and counts from 0. new JArray(5) is a list holding the number
    /// 5, not a list of five.
    /// </summary>
    public static TheoryData<string, Action<JObject>, string> Faults => new()
    {
        { "Common/FloorData", table => Row(table, "FloorDatas", 2)["ItemID"] = "Walkway", "Common/FloorData, FloorDatas, row 3, ItemID: Walkway stands twice" },
        { "Common/AirDropData", table => Row(table, "AirDropItemDatas", 1)["Level"] = 1, "row 2, Round: 1_1 stands twice" },
        { "Common/LevelData", table => table.Remove("DevilRewardDatas"), "LevelData.bytes is not sound: Required property 'DevilRewardDatas'" },
        { "Common/LevelData", table => Row(table, "LevelDatas", 4)["Round"] = "two", "LevelDatas[4].Round" },
        { "Common/ShopItems", table => Row(table, "ShopItems", 1)["ChallengeRange"] = "3", "Common/ShopItems, ShopItems, row 2, ChallengeRange: \"3\" is not two numbers" },
        { "Common/CurrencyItems", table => Row(table, "CurrencyItems", 0)["Extra"] = "Gold", "CurrencyItems, row 1, Extra: Gold leads back to itself" },
        { "Common/AdvertisementData", table => Row(table, "AdvertisementItems", 0)["AdMissions"] = new JArray(5), "row 1, AdMissions: there is no mission 5" },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public void ATableThatIsNotSoundEndsTheLoading(string path, Action<JObject> spoil, string message)
    {
        Spoil(path, spoil);
        var fault = Assert.Throws<InvalidDataException>(GameDataSet.Instance.Init);
        Assert.Contains(message, fault.Message, StringComparison.Ordinal);
        // A loading that failed must not leave the set marked as ready.
        Assert.False(GameDataSet.Instance.Initialized);
    }

    [Fact]
    public void AMissingTableIsNamed()
    {
        File.Delete(FileOf("Common/SignData"));
        Assert.Contains("SignData.bytes", Assert.Throws<FileNotFoundException>(GameDataSet.Instance.Init).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void AnIdThatLeadsNowhereIsNamedAndTheGameGoesOn()
    {
        // The characters are spoilt first, yet the shop is expected first in the log: the order is
        // that of Init's checks, not of the changes.
        Spoil("Common/CharacterData", table => Row(table, "CharacterDatas", 0)["CaptainSkillID"] = "Shouting");
        Spoil("Common/ShopItems", table => Row(table, "ShopItems", 0)["Reward"]!["ItemID"] = "BattleBox_1");
        var log = Log.Record();
        GameDataSet.Instance.Init();
        // The whole log is compared, so the untouched tables must not add a line of their own.
        Assert.Equal(
            [
                "Common/ShopItems, ShopItems, row 1, Reward.ItemID: there is no ItemId \"BattleBox_1\"",
                "Common/CharacterData, CharacterDatas, row 1, CaptainSkillID: there is no IdOf \"Shouting\"",
            ],
            log.Select(entry => entry.Text));
    }

    /// <summary>
    /// Gives the object inside the table, not a copy, so a change to it is written back by Spoil.
    /// </summary>
    private static JObject Row(JObject table, string list, int index) => (JObject)table[list]![index]!;

    private void Spoil(string path, Action<JObject> spoil)
    {
        var table = JObject.Parse(File.ReadAllText(FileOf(path)));
        spoil(table);
        File.WriteAllText(FileOf(path), table.ToString());
    }

    private string FileOf(string path) => $"{App.Folders.Data}/Data/{path}.bytes";
}
