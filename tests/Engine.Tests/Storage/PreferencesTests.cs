/*
 * Tests that Preferences survive being saved, reloaded, damaged and refused by the disk. Each test
 * has its own temporary folder, and a second Preferences on that folder stands for the next run of
 * the game, since it sees only what Save has written.
 */
namespace Drossmere.Engine.Tests.Storage;

public sealed class PreferencesTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;

    /// <summary>
    /// Hides System.IO.File within this class, which is why the tests write that name out in full.
    /// </summary>
    private string File => Path.Combine(folder, "preferences.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void WhatIsSavedComesBackAsItWas()
    {
        var written = new Preferences(folder);
        written.Set("rooms", 7);
        written.Set("volume", 0.25f);
        written.Set("last visit", "2026-02-03T04:05:06Z");
        written.Set("gone", 1);
        written.Remove("gone");
        written.Save();

        var read = new Preferences(folder);

        Assert.Equal((7, 0.25f, "2026-02-03T04:05:06Z"), (read.GetInt("rooms"), read.GetFloat("volume"), read.GetText("last visit")));
        Assert.False(read.Has("gone"));
        // A number that is missing reads as 0, so only Has tells it from a stored 0.
        Assert.Equal(0, read.GetInt("gone"));
    }

    [Fact]
    public void WhoReadsThemAgainSeesWhatOthersHaveWrittenAndLeavesIt()
    {
        var (ours, theirs) = (new Preferences(folder), new Preferences(folder));
        theirs.Set("language", "German");
        theirs.Save();
        ours.Set("language", "English");

        // Reload drops the unsaved "English", and the Save after it must not bring it back to the
        // file.
        ours.Reload();
        ours.Save();

        Assert.Equal(("German", "German"), (ours.GetText("language"), new Preferences(folder).GetText("language")));
    }

    [Theory]
    [InlineData("{\"rooms\": 7")]
    [InlineData("[1, 2]")]
    [InlineData("")]
    public void AFileThatCannotBeReadIsSetAsideAndTheGameGoesOn(string content)
    {
        System.IO.File.WriteAllText(File, content);

        var preferences = new Preferences(folder);
        Assert.False(preferences.Has("rooms"));
        preferences.Set("rooms", 1);
        preferences.Save();

        Assert.Equal(1, new Preferences(folder).GetInt("rooms"));
        // The damaged content is kept beside the file under the ending .broken; for an empty file
        // no copy is asked for.
        Assert.Equal(content, content.Length == 0 ? "" : System.IO.File.ReadAllText(File + ".broken"));
    }

    [Fact]
    public void AFolderThatTakesNoFilesIsComplainedOfOnceAndWrittenToWhenItDoes()
    {
        var log = Log.Record();
        var blocked = Path.Combine(folder, "blocked");
        // A file stands where the folder should be, so nothing can be saved until it is deleted.
        System.IO.File.WriteAllText(blocked, "");
        var preferences = new Preferences(blocked);
        preferences.Set("rooms", 7);

        preferences.Save();
        preferences.Save();

        Assert.Single(log, entry => entry.Level == LogLevel.Error);
        System.IO.File.Delete(blocked);
        // The failed saves have not lost the value: it is still in memory and is written now.
        preferences.Save();
        Assert.Equal(7, new Preferences(blocked).GetInt("rooms"));
    }
}
