/*
 * Checks where the switches for advertisements come from: the content server, the last good copy
 * in the preferences, or a file beside the program. RunTask plays the task to its end in an app,
 * and the tests then read the preferences and GameDataSet.
 */
using System.Text;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Tests.Platform;

public sealed class ContentServerTests : GameTest
{
    private const string Key = "AdEnableDic";

    [Theory]
    [InlineData(200, """{"101":false,"102":true}""", """{"101":false,"102":true}""")]
    [InlineData(200, "<html>Please log in</html>", """{"7":false}""")]
    [InlineData(404, """{"101":false}""", """{"7":false}""")]
    public void SwitchesComeFromTheServerOrFromTheLastGoodCopy(int status, string answer, string expected)
    {
        // The copy names another offer than the answers do, so the result shows which of the two
        // was used.
        App.Preferences.Set(Key, """{"7":false}""");
        using var server = new SmallWebServer(status, Encoding.UTF8.GetBytes(answer));
        CDNUtility.Instance.Server = server.Address;
        RunTask();
        Assert.Equal(expected, App.Preferences.GetText(Key));
        Assert.Equal(expected, Newtonsoft.Json.JsonConvert.SerializeObject(GameDataSet.Instance.adEnableDictionary));
    }

    [Fact]
    public void WithoutAServerAndACopyTheStartGoesOn()
    {
        RunTask();
        Assert.False(App.Preferences.Has(Key));
        Assert.Empty(GameDataSet.Instance.adEnableDictionary);
    }

    [Theory]
    [InlineData("""{"101":false}""", false)]
    [InlineData("<html>", true)]
    public void WithoutAServerAFileBesideTheProgramSwitchesOffers(string file, bool isOn)
    {
        var folder = App.Folders.Data;
        File.WriteAllText(Path.Combine(folder, "AdEnableConfig.json"), file);
        Assert.Equal(isOn, IsOnAtNextStart());

        File.Delete(Path.Combine(folder, "AdEnableConfig.json"));
        // With the file gone the offer is on again, so its switches were not kept as a copy.
        Assert.True(IsOnAtNextStart());

        bool IsOnAtNextStart()
        {
            using var app = new App(new AppFolders(folder, folder), new Clock(App.Clock.UtcNow));
            RunTask(app);
            // An offer that no switch names counts as on, which is also what an unreadable file
            // leads to.
            return GameDataSet.Instance.adEnableDictionary.GetValueOrDefault(101, true);
        }
    }

    [Fact]
    public void TheProgramsSettingsNameTheServer()
    {
        var folder = App.Folders.Data;
        File.WriteAllText(Path.Combine(folder, "settings.json"), """{"ContentServer": {"Address": "https://content.example/game/"}}""");
        using var app = new App(new AppFolders(folder, folder));
        Assert.Equal("https://content.example/game/", CDNUtility.Instance.Server?.ToString());
    }

    private void RunTask(App? app = null)
    {
        var task = new CheckAdEnableTask();
        new SceneObject("Start").Add(task);
        task.StartTask();
        // The answer arrives on another thread, so frames are played until the task has seen it.
        // The twenty seconds are real time; a frame is a hundredth of a second for the game.
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                (app ?? App).Frame(0.01);
                return task.IsDone;
            },
            TimeSpan.FromSeconds(20)));
        // Holds after failures too, so whoever waits for the switches is not left waiting.
        Assert.True(StoredBool.IsTriggered("AdsEnable"));
    }
}
