/*
 * Builds two data folders, spoils the later one and checks that PatchMaker.Publish throws with the
 * fitting complaint and leaves nothing behind. The data are spoiled either by replacing words or
 * by overwriting a layout, and AssertRefused judges both.
 */
using Drossmere.Content;
using Drossmere.Tools.Server;

namespace Drossmere.Game.Tests.HotUpdate;

/// <summary>What may not reach players is refused where patches are made.</summary>
public sealed class PatchMakerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// A name that disappears, JSON that no longer parses, and a room that moves from -2 to -3.
    /// </summary>
    [Theory]
    [InlineData("FarmHensBase", "HensBase", "has lost FarmHensBase")]
    [InlineData("\"FloorDatas\":[", "\"FloorDatas\":[[", "is not sound")]
    [InlineData("{\"key\":\"-2_0_0\",\"posInt\":{\"x\":-2}", "{\"key\":\"-3_0_0\",\"posInt\":{\"x\":-3}", "has a room at -3_0_0")]
    public void DataThatAHouseCannotLiveWithAreNotPublished(string words, string newWords, string complaint)
    {
        var (before, after) = (Path.Combine(folder, "before"), Path.Combine(folder, "after"));
        DataPackage.Write(before);
        PatchMaker.Change(before, after, words, newWords);
        AssertRefused(before, after, complaint);
    }

    [Theory]
    [InlineData("", "Common/GullLight has no rooms")]
    [InlineData("{\"floorConfigs\":[{\"itemID\":\"Ballroom\"}]}", "no table knows Ballroom")]
    public void ALayoutThatCannotBeFinishedIsNotPublished(string storeys, string complaint)
    {
        var (before, after) = (Path.Combine(folder, "before"), Path.Combine(folder, "after"));
        DataPackage.Write(before);
        DataPackage.Write(after);
        // An empty text gives a layout without storeys; the other case gives one storey with an
        // unknown item.
        File.WriteAllText(Path.Combine(after, "Data/Common/GullLight.bytes"), "{\"BuildingFloorConfigs\":[" + storeys + "]}");
        AssertRefused(before, after, complaint);
    }

    private void AssertRefused(string before, string after, string complaint)
    {
        var problem = Assert.Throws<InvalidDataException>(() => PatchMaker.Publish(before, after, folder, new Uri("http://127.0.0.1/"), "1.0.0"));
        // The message is passed along so that a failure shows what was complained of instead.
        Assert.True(problem.Message.Contains(complaint, StringComparison.Ordinal), problem.Message);
        // Both data folders lie below this one and GetFiles does not descend, so a single
        // published file would be noticed.
        Assert.Empty(Directory.GetFiles(folder));
    }
}
