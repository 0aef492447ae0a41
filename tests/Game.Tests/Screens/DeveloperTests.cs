/*
 * Finds the hidden developer panel the way a developer does, by taps in the settings and a code,
 * and then tries its tools. It is one long walk in which each step needs the state that the last
 * one left. The temporary folder holds both the content package, whose settings.json sets the
 * code, and the data of the player.
 */
using Drossmere.Content;
using Drossmere.Core;
using Drossmere.Core.HotUpdate;
using Drossmere.Game.Client.Developer;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Tests.Play;

namespace Drossmere.Game.Tests.Screens;

public sealed class DeveloperTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;

    /// <summary>
    /// The game is a using variable of the test and so is closed before xUnit calls this and the
    /// folder goes.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void DevelopersFindTheirPanelAndNobodyElseDoes()
    {
        var package = Path.Combine(folder, "package");
        DataPackage.Write(package);
        File.WriteAllText(Path.Combine(package, "settings.json"), """{"Developer": {"Code": "kv7704"}}""");
        using var game = WholeGame.At(Path.Combine(folder, "data"), new DateTime(2030, 5, 1, 12, 0, 0), keepsFiles: true, package: package);
        var version = $"1.0.0.{File.ReadAllText(Path.Combine(package, "Data/version.txt"))}";

        game.Tap("settings").Run(1).Tap(version).Run(0.2);
        Assert.False(game.Shows("Code"));

        // The version answers only shortly after a tap on the sign: 2.5 seconds later is too late,
        // at once brings the field for the code.
        game.Tap("Sign").Run(2.5).Tap(version).Run(0.2);
        Assert.False(game.Shows("Code"));

        game.Tap("Sign").Tap(version).Run(0.2);
        // The right letters in the wrong case must not open the panel.
        Write("KV7704");
        Assert.False(game.Shows("Open"));

        Write("kv7704");
        // Several rows have a button of the same name, so beside picks the row.
        game.Tap("Open").Run(0.5).Tap("Field", beside: "Test channel").Press(Key.Backspace).Type("1").Press(Key.Enter).Tap("Set", beside: "Test channel").Tap("Switch", beside: "Zombies").Tap("Set", beside: "Zombies");
        Assert.True(VersionData.IsDebugModel);
        Assert.False(CreateEnemy.Instance!.Enabled);

        var diamonds = PlayerCharacter.Instance.PlayerMsg.Diamond;
        game.Tap("Diamonds").Run(0.2);
        Assert.Equal(diamonds + 1000, PlayerCharacter.Instance.PlayerMsg.Diamond);

        // The game plans its own reminders anew whenever the player leaves.
        game.Tap("Reminders").Run(0.2).Tap("1 minute").Run(0.2).App.NotifyFocus(false);
        Assert.Contains(game.App.Get<Notices>().Planned, static notice => notice.Text.StartsWith("1Min", StringComparison.Ordinal));
        game.App.NotifyFocus(true);
        game.Run(0.2).Tap("X").Run(0.2);

        foreach (var (name, _) in DeveloperTools.Tools)
        {
            game.Tap(name).Run(0.2);
            // Some tools open a window, which has to be closed before the next button is tapped.
            if (game.App.Scenes.FindAll<DebugWindow>().Any())
            {
                game.Tap("X").Run(0.2);
                Assert.Empty(game.App.Scenes.FindAll<DebugWindow>());
            }
        }

        // The last tool is a switch: the loop has turned it on, and a second tap takes its object
        // away again. It has to stay last in the list for this.
        Assert.NotNull(game.App.Scenes.Single<JieTu>());
        game.Tap(DeveloperTools.Tools[^1].Name).Run(0.2);
        Assert.Null(game.App.Scenes.Single<JieTu>());

        void Write(string code)
        {
            game.Tap("Field");
            // Six steps back clear the six characters that an earlier call typed.
            for (var i = 0; i < 6; i++)
            {
                game.Press(Key.Backspace);
            }

            game.Type(code).Press(Key.Enter);
        }
    }
}
