/*
 * Starts whole games on a temporary folder that the tests first damage, fill or occupy, and checks
 * whether the game begins or which message stops it. Play makes one complete start and end and
 * leaves saved files behind; MeetsMessage makes a start that has to stop at a message. As they
 * share the folder, a start finds what the previous one left, and the order of steps in a test
 * matters.
 */
using Drossmere.Content;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Version = Drossmere.Rules.Data.Version;

namespace Drossmere.Game.Tests.Shell;

/// <summary>The way from the first frame to the main menu, and what the player reads when there is none.</summary>
public sealed class StartTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;

    private string[] SavedFiles => [.. new[] { "Player", "Inventory", "State" }.SelectMany(document => Directory.GetFiles(folder, $"*{document}.json"))];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void TheBarOnlyGrowsUntilTheGameAppears()
    {
        using var game = WholeGame.FirstFrame(folder);
        var seen = new List<float>();
        game.Run(0.1).Until(() =>
        {
            var start = game.App.Scenes.Single<StartupController>();
            // Once the controller is gone 1 is added, so seen[^2] is the last value of the bar
            // itself, which must have been full before it vanished.
            seen.Add(start?.Progress ?? 1);
            return start == null;
        });

        Assert.Equal(seen.Order(), seen);
        Assert.Equal(1, seen[^2]);
        Assert.True(ScreenManagerEx.Instance.AllClose());
        Assert.True(seen.Distinct().Count() > 8, $"It only stood at {string.Join(", ", seen.Distinct())}");
    }

    [Theory]
    [InlineData("Data/Common/LevelData.bytes", false)]
    [InlineData("Data/Client/Languages_ENU.bytes", true)]
    [InlineData("Data/Common/Level2_1.bytes", true)]
    public void DamagedFilesAreWholeAgainAtTheNextStart(string name, bool isGone)
    {
        Play();
        var file = Path.Combine(folder, name);
        var whole = File.ReadAllText(file);
        File.Delete(file);
        if (!isGone)
        {
            // The length stays the same and the content differs, so a look at the size alone would
            // not find this damage.
            File.WriteAllText(file, whole.Replace('1', '2'));
        }

        Play();
        Assert.Equal(whole, File.ReadAllText(file));
    }

    [Fact]
    public void AFolderThatTakesNoFilesIsNamed()
    {
        Play();
        // A directory takes the name of the file that the start writes as a trial, so the writing
        // fails. Further down the data folder cannot be made, because its parent is a file.
        Directory.CreateDirectory(Path.Combine(folder, "probe"));
        MeetsMessage(folder, "OK");

        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        MeetsMessage(Path.Combine(file, "data"), "OK", data: Path.Combine(file, "data"));
    }

    /// <summary>Somebody has ended the program while an update was being unpacked, and it has taken the last room.</summary>
    [Fact]
    public void AnUnfinishedUpdateGivesItsRoomBack()
    {
        if (!OperatingSystem.IsLinux())
        {
            return; // Only there is a disk that is always full.
        }

        Play();
        var unfinished = Path.Combine(folder, "Patch_temp");
        Directory.CreateDirectory(Path.Combine(unfinished, "Unpacked"));
        // Writes to /dev/full fail for want of space, so the trial meets a full disk; the game
        // must still begin, and the unfinished update must be gone.
        File.CreateSymbolicLink(Path.Combine(folder, "probe"), "/dev/full");
        using var game = WholeGame.FirstFrame(folder);
        game.Until(() => game.HasBegun);
        Assert.False(Directory.Exists(unfinished));
    }

    [Fact]
    public void AHouseThatCannotBeReadIsOnlyLeftWhenThePlayerSaysSo()
    {
        Play();
        Array.ForEach(SavedFiles, static file => File.WriteAllText(file, "?"));
        MeetsMessage("can't be read", "Quit");
        // Quitting leaves the unreadable files untouched. Starting over sets the player's file
        // aside as .old1, where it is still found after another game.
        Assert.All(SavedFiles, static file => Assert.Equal("?", File.ReadAllText(file)));

        using (var game = WholeGame.FirstFrame(folder))
        {
            game.Until(() => game.Sees("Start over")).Tap("Start over").Until(() => game.App.Scenes.Single<StartupController>() == null);
        }

        Play();
        Assert.Equal("?", File.ReadAllText(Path.Combine(folder, "Player.json.old1")));
    }

    [Fact]
    public void WhoPlaysOnAFullDiskIsToldInTime()
    {
        if (!OperatingSystem.IsLinux())
        {
            return; // Only there is a disk that is always full.
        }

        using var game = WholeGame.NewPlayer();
        game.Watchman.ReadsLog = false;
        var file = Path.Combine(game.App.Folders.Data, "Player.json.new");
        // Saves go by way of Player.json.new. The link cannot be made while a file of that name
        // exists, so it is tried until it falls between two saves.
        Assert.True(SpinWait.SpinUntil(() => Guard.Run(file, () => File.CreateSymbolicLink(file, "/dev/full")), TimeSpan.FromMinutes(1)));
        game.Until(() => game.Sees("Free up some space"), seconds: 3600).Tap("OK");
        File.Delete(file);
        game.Until(() => game.Sees("Saving works again"), seconds: 3600);
    }

    [Fact]
    public void ASecondGameLeavesTheFilesToTheFirst()
    {
        // The outer game holds the folder while the second one starts; Play then shows that the
        // folder is free again once the first has ended.
        using (WholeGame.At(folder, new DateTime(2030, 5, 1, 12, 0, 0), keepsFiles: true))
        {
            MeetsMessage("another window", "OK");
        }

        Play();
    }

    [Fact]
    public void WithoutItsPackageTheGameAsksToBeInstalled() => MeetsMessage("install it again", "OK", package: Path.Combine(folder, "nothing"));

    [Theory]
    [InlineData("HotFix", "{ patch_list_cdn_path: ['updates.example/'], res_cdn_path: ['files.example/', 'files.example:80/'] }")]
    [InlineData("HotFix", "{ patch_list_cdn_path: 'https://updates.example/' }")]
    [InlineData("ContentServer", "{ Address: 'content.example/' }")]
    [InlineData("ContentServer", "[]")]
    [InlineData("GameServer", "{ Address: 'game.example', Port: 'any' }")]
    [InlineData("Statistics", "{ Address: 'statistics.example' }")]
    [InlineData("Log", "{ LogLevel: 'Warning' }")]
    public void WhoeverMistypesASettingCanPlay(string section, string values)
    {
        // Data and package lie in separate folders. The settings are written after the package, so
        // that the mistyped section is the one the game reads.
        var package = Path.Combine(folder, "package");
        DataPackage.Write(package);
        File.WriteAllText(Path.Combine(package, "settings.json"), $"{{ {section}: {values} }}");
        using var game = WholeGame.FirstFrame(Path.Combine(folder, "data"), package);
        game.UntilServed(() => game.App.Scenes.Single<SceneSwitchController>() is { IsLevelThere: true });
    }

    /// <summary>With others the player's house could not be read any more.</summary>
    [Theory]
    [InlineData("{ Log: {} Saves: {} }")]
    [InlineData("{ Saves: 'N6rf' }")]
    [InlineData("{ Saves: null }")]
    public void NobodyGuessesTheKeysOfSaves(string settings)
    {
        // The first game saves with the usual settings. The package then gets some that cannot be
        // parsed or have no usable Saves, and the start must stop without changing the player's
        // file.
        Play();
        var before = File.ReadAllBytes(Path.Combine(folder, "Player.json"));
        var package = Path.Combine(folder, "package");
        DataPackage.Write(package);
        File.WriteAllText(Path.Combine(package, "settings.json"), settings);
        MeetsMessage("Your house is safe", "OK", package: package);
        Assert.Equal(before, File.ReadAllBytes(Path.Combine(folder, "Player.json")));
    }

    /// <summary>
    /// Compared as text 1.0.10 would come before 1.0.3, yet here it has to count as the newer one.
    /// </summary>
    [Theory]
    [InlineData("1.0.10", "newer version", "OK")]
    [InlineData("1.0.3", "can't be read", "Quit")]
    public void AGameSavedByAnUnknownVersionIsLeftAlone(string version, string message, string button)
    {
        Play();
        // This app is needed to write the version file encrypted, and it ends before the game
        // starts on the same folder.
        using (var app = new App(new AppFolders(folder, ""), new Clock(DateTime.UnixEpoch)))
        {
            SaveHelper.Save(new Version { saveVersion = version }, Path.Combine(folder, "Version.json"), EncryptionService.Instance);
        }

        var before = File.ReadAllBytes(Path.Combine(folder, "Player.json"));
        MeetsMessage(message, button);
        Assert.Equal(before, File.ReadAllBytes(Path.Combine(folder, "Player.json")));
    }

    private void Play()
    {
        // Leaving the method disposes of the game at once; keepsFiles spares the folder for the
        // next start.
        using var game = WholeGame.At(folder, new DateTime(2030, 5, 1, 12, 0, 0), keepsFiles: true);
    }

    private void MeetsMessage(string text, string button, string? data = null, string? package = null)
    {
        using var game = WholeGame.FirstFrame(data ?? folder, package);
        // Escape must not pass for an answer: the game stays open until the button is tapped, and
        // that tap ends it.
        game.Until(() => game.Sees(text), seconds: 5).Run(1).Press(Key.Escape).Run(1);
        Assert.False(game.App.IsQuitting);
        game.Tap(button);
        Assert.True(game.App.IsQuitting);
    }
}
