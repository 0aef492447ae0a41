using Drossmere.Game.Client.Shell;
using Drossmere.Game.Data;
using Drossmere.Game.Tests.Play;
using Version = Drossmere.Game.Data.Version;

namespace Drossmere.Game.Tests.Shell;

/// <summary>The way from the first frame to the main menu, and what the player reads when there is none.</summary>
public sealed class StartTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void TheBarOnlyGrowsUntilTheGameAppears()
    {
        using var game = WholeGame.FirstFrame(folder);
        var seen = new List<float>();
        game.Run(0.1).Until(() =>
        {
            var start = game.App.Scenes.Single<StartupController>();
            seen.Add(start?.Progress ?? 1);
            return start == null;
        });

        Assert.Equal(seen.Order(), seen);
        Assert.Equal(1, seen[^2]);
        Assert.True(ScreenManagerEx.Instance!.AllClose());
        Assert.True(seen.Distinct().Count() > 8, $"It only stood at {string.Join(", ", seen.Distinct())}");
    }

    [Theory]
    [InlineData("Data/Common/LevelData.bytes")]
    [InlineData("Data/Client/Languages_ENU.bytes")]
    [InlineData("Data/Client/Languages_Key.bytes")]
    [InlineData("Data/Local/NewUserData.bytes")]
    public void DamagedFilesAreNamedAndWholeAgainAtTheNextStart(string file)
    {
        Play();
        if (file.Contains("NewUser", StringComparison.Ordinal))
        {
            File.Delete(Path.Combine(folder, "Player.json"));
            File.Delete(Path.Combine(folder, "_Player.json"));
        }

        File.WriteAllText(Path.Combine(folder, file), "{ \"half a fi");
        MeetsMessage("start it again", "OK");
        Play();
    }

    [Fact]
    public void AFolderThatTakesNoFilesIsNamed()
    {
        Play();
        Directory.CreateDirectory(Path.Combine(folder, "probe"));
        MeetsMessage(folder, "OK");

        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        MeetsMessage(Path.Combine(file, "data"), "OK", data: Path.Combine(file, "data"));
    }

    [Fact]
    public void ASecondGameLeavesTheFilesToTheFirst()
    {
        using (WholeGame.At(folder, new DateTime(2030, 5, 1, 12, 0, 0), keepsFiles: true))
        {
            MeetsMessage("another window", "OK");
        }

        Play();
    }

    [Fact]
    public void WithoutItsPackageTheGameAsksToBeInstalled() => MeetsMessage("install it anew", "OK", package: Path.Combine(folder, "nothing"));

    [Theory]
    [InlineData("1.0.10", false)]
    [InlineData("1.0.3", true)]
    public void AGameSavedByANewerVersionIsLeftAlone(string version, bool isPlayed)
    {
        Play();
        using (var app = new App(new AppFolders(folder, ""), new Clock(DateTime.UnixEpoch)))
        {
            SaveHelper.Save(new Version { saveVersion = version }, Path.Combine(folder, "Version.json"), EncryptionService.Instance);
        }

        if (isPlayed)
        {
            Play();
            return;
        }

        var before = File.ReadAllBytes(Path.Combine(folder, "Player.json"));
        MeetsMessage("newer version", "OK");
        Assert.Equal(before, File.ReadAllBytes(Path.Combine(folder, "Player.json")));
    }

    private void Play()
    {
        using var game = WholeGame.At(folder, new DateTime(2030, 5, 1, 12, 0, 0), keepsFiles: true);
    }

    private void MeetsMessage(string text, string button, string? data = null, string? package = null)
    {
        using var game = WholeGame.FirstFrame(data ?? folder, package);
        game.Until(() => game.Sees(text), seconds: 5).Run(1).Press(Key.Escape).Run(1);
        Assert.False(game.App.IsQuitting);
        game.Tap(button);
        Assert.True(game.App.IsQuitting);
    }
}
