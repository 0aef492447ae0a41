/*
 * Puts text components on scene objects and checks what they show before and after a change of
 * language. The constructor writes small data files in which the key file ties a name to an id and
 * each language file ties that id to a text, so "Wealth" leads through 3 to "{0:N0} gold". The
 * tests then set Localization.Instance.Language and read the Text components again.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Core.Languages;

/// <summary>Texts on the screen while the player changes the language.</summary>
public sealed class LocalizedTests : GameTest
{
    private readonly SceneObject place;

    public LocalizedTests()
    {
        Write("Key", """{"Keys":[{"id":1,"key":"Greeting"},{"id":2,"key":"Loading"},{"id":3,"key":"Wealth"}]}""");
        Write("ENU", """{"Values":[{"id":1,"value":"Hello"},{"id":2,"value":"Loading"},{"id":3,"value":"{0:N0} gold"}]}""");
        Write("DEU", """{"Values":[{"id":1,"value":"Hallo"},{"id":2,"value":"Lädt"},{"id":3,"value":"Gold: {0:N0}"}]}""");
        // Stored before Localization is first used, so that the tests start in English whatever
        // the system's language is.
        App.Preferences.Set(Localization.LanguagePrefsKey, (int)Language.ENU);
        place = new SceneObject("Place");
        place.Add(new LayoutRect());
    }

    [Fact]
    public void TextsAndNumbersFollowTheLanguage()
    {
        // Only German has a style here, so BestFit is false in English and the sizes apply after
        // the switch.
        App.Resources.Add(TextStyle.DefaultPath, () => new TextStyle((LanguageFlag.DEU, new TextStyle.Style(Sizes: (10, 20), Scale: 0.5f))));
        var greeting = place.Add(new Text());
        place.Add(new TextLocalize { Key = "Greeting" });
        var income = new SceneObject("Income", place).Add(new Text());
        income.Object.Add(new LayoutRect());
        income.Object.Add(new DataContext { Source = new Till() });
        income.Object.Add(new CultureTextBinder { TextSourcePath = nameof(Till.Gold), TextFormatString = "{0:N0} G" });

        // Wealth has no DataContext of its own and finds the Till through its parent, income.
        var wealth = new SceneObject("Wealth", income.Object).Add(new Text());
        wealth.Object.Add(new LayoutRect());
        wealth.Object.Localize("Wealth", nameof(Till.Gold));

        App.Frame(0.02);
        Assert.Equal(("Hello", "1,234,567 G", "1,234,567 gold", false), (greeting.Content, income.Content, wealth.Content, greeting.BestFit));
        Assert.Equal(120, greeting.Rect.Height, 0.01);

        // No frame runs between this and the checks: texts, number formats and style must change
        // at once.
        Localization.Instance.Language = Language.DEU;
        Assert.Equal(("Hallo", "1.234.567 G", "Gold: 1.234.567", 20), (greeting.Content, income.Content, wealth.Content, greeting.LargestSize));
        Assert.Equal(0.5f * wealth.FontSize, wealth.FittedSize);
        // 12,345 is 12.345 thousand, shown with two decimals and the German comma.
        Assert.Equal("12,34K", GoldNumberJsonConverter.ConvertDoubleToString(12_345));
        Assert.Equal(120, greeting.Rect.Height, 0.01);
    }

    [Fact]
    public void LoadingDotsGrowAndStartAgain()
    {
        var text = place.Add(new Text());
        place.Add(new TextLoop { Key = "Loading", Interval = 0.5f });
        var player = new Playtest(App);
        var seen = new List<string>();
        for (var i = 0; i < 6; i++)
        {
            // Looking first at 0.25 s and then each 0.5 s keeps every look midway between two
            // steps of the dots, away from the moment they change.
            player.Run(seconds: i == 0 ? 0.25 : 0.5);
            seen.Add(text.Content);
            if (i == 3)
            {
                // Changed while three dots show, so the next look finds the German word at the
                // start of a round.
                Localization.Instance.Language = Language.DEU;
            }
        }

        Assert.Equal(["Loading", "Loading.", "Loading..", "Loading...", "Lädt", "Lädt."], seen);
    }

    private void Write(string name, string json)
    {
        var folder = Directory.CreateDirectory(Path.Combine(App.Folders.Data, DataManager.BaseDirectory, "Client"));
        File.WriteAllText(Path.Combine(folder.FullName, $"Languages_{name}.bytes"), json);
    }

    private sealed class Till
    {
        public int Gold => 1234567;
    }
}
