/*
 * Checks that FileUtility saves an object as readable JSON and loads it back, lists files, and
 * that HashUtility makes and verifies MD5 digests.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Tests.Core.Files;

public sealed class FileUtilityTests : GameTest
{
    [Fact]
    public void AnObjectIsKeptInAFileThatPeopleCanRead()
    {
        // Nothing here creates the folders a and b, so saving has to.
        var path = Path.Combine(App.Folders.Data, "a", "b", "mission.json");
        FileUtility.SaveToJson(new ActivityItem { State = MissionState.Claimed }, path);
        Assert.Contains("\"Claimed\"", File.ReadAllText(path), StringComparison.Ordinal);
        Assert.Equal(MissionState.Claimed, FileUtility.LoadFromJson<ActivityItem>(path)!.State);

        var files = new List<string>();
        FileUtility.GetFileListFromDirectory(App.Folders.Data, files);
        // Repeated on the same list on purpose: the file may still appear there just once.
        FileUtility.GetFileListFromDirectory(App.Folders.Data, files);
        Assert.Equal([path], files);
    }

    [Fact]
    public void ADigestIsKnownInLargeAndSmallLetters()
    {
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", HashUtility.GetMD5Hash("abc"));
        Assert.True(HashUtility.VerifyMD5Hash("abc", "900150983CD24FB0D6963F7D28E17F72"));
    }
}
