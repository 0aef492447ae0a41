/*
 * Drives the one shared Localization through the choice, loading and cycling of languages. The
 * constructor writes the data files first, and the tests then overwrite or delete some of them to
 * see what is read and when. The chosen language is also kept as a number in App.Preferences, so
 * several tests check or damage that entry. Tests that depend on a starting language call
 * SetLanguage before anything else.
 */
using System.Globalization;
using Drossmere.Content;
using Drossmere.Core.Languages;

namespace Drossmere.Game.Tests.Core.Languages;

public sealed class LocalizationTests : GameTest
{
    private const string Spanish = "Client/Languages_SPA";
    private readonly CultureInfo system = CultureInfo.CurrentUICulture;

    public LocalizationTests() => DataPackage.Write(App.Folders.Data);

    private static Localization Texts => Localization.Instance;

    [Theory]
    [InlineData("fr-FR", Language.ENU)]
    [InlineData("zh", Language.CHS)]
    [InlineData("zh-TW", Language.CHT)]
    [InlineData("id-ID", Language.IND)]
    public void TheFirstStartTakesTheSystemsLanguage(string culture, Language language)
    {
        // The culture must be set before the first text is asked for, because that request is what
        // picks a language and stores it.
        CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo(culture);
        Assert.NotNull(Texts.Get("OK"));
        Assert.Equal((int)language, App.Preferences.GetInt(Localization.LanguagePrefsKey));
        CultureInfo.CurrentUICulture = system;
    }

    [Fact]
    public void ADamagedChoiceIsNoChoice()
    {
        // 99 lies outside the range checked below; asking for a text replaces it with a valid
        // number.
        App.Preferences.Set(Localization.LanguagePrefsKey, 99);
        Assert.Equal("Loading", Texts.Get(TranslationID.Loading));
        Assert.InRange(App.Preferences.GetInt(Localization.LanguagePrefsKey), 0, Localization.LanguageNumber - 1);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("{")]
    [InlineData("null")]
    public void ALanguageWithoutTextsIsNotTaken(string? file)
    {
        // The cases are a missing file (null), an empty one, broken JSON and a JSON null.
        File.Delete(PathOf(Spanish));
        if (file != null)
        {
            Write(Spanish, file);
        }

        var changes = 0;
        Texts.SetLanguage(Language.ENU);
        // Subscribed after the switch to English, so that only the Spanish attempts are counted.
        Texts.LanguageChanged += () => changes++;
        Texts.SetLanguage(Language.SPA);
        Assert.Equal((Language.ENU, 0), (Texts.Language, changes));

        // Id 25 is the key "OK". It appears twice, and the later value wins.
        Write(Spanish, """{"Values": [{"id": 25, "value": "Bueno"}, {"id": 25, "value": "Vale"}]}""");
        Texts.SetLanguage(Language.SPA);
        Assert.Equal(("Vale", 1), (Texts.Get("OK"), changes));
        Assert.Equal("12.345", 12345.ToString("N0", Texts.CurrentCulture));
        // The Spanish file holds only id 25; a missing text gives null and does not fall back to
        // English.
        Assert.Null(Texts.Get("Loading"));
    }

    [Fact]
    public void TextsThatWereInstalledMeanwhileAreRead()
    {
        Texts.SetLanguage(Language.ENU);
        Write(Localization.TextPath(Language.ENU), """{"Values": [{"id": 25, "value": "Fine"}]}""");
        // The new file is on disk, but the loaded texts answer until UpdateDataWithBundle reads
        // it.
        Assert.Equal("OK", Texts.Get("OK"));
        Texts.UpdateDataWithBundle();
        Assert.Equal("Fine", Texts.Get("OK"));
    }

    [Fact]
    public void TheNextLanguageComesRoundAgain()
    {
        Texts.SetLanguage(Language.ENU);
        var offered = new SceneObject("Languages").Add(new LanguageController { Languages = [Language.ENU, Language.FRA, Language.RUS] });
        // From ENU at index 0 of 3, -1 wraps to index 2 (RUS), 1 gives FRA, and 3 comes back to
        // ENU.
        Assert.Equal([Language.RUS, Language.FRA, Language.ENU], new[] { -1, 1, 3 }.Select(offered.GetNextLanguage));
    }

    /// <summary>Where the system lacks a language's letters, the arrows pass it over and do not get stuck.</summary>
    [Fact]
    public void TheArrowsLeadToEveryLanguageThatCanBeShown()
    {
        Texts.SetLanguage(Language.ENU);
        var offered = new SceneObject("Languages").Add(new LanguageController());
        var seen = new HashSet<Language>();
        // Add returns false at the first language seen twice, which ends the round.
        while (seen.Add(Texts.Language))
        {
            Texts.Language = offered.GetNextLanguage(1);
        }

        Assert.Equal(Enum.GetValues<Language>().Where(Localization.CanShow), seen.Order());
    }

    [Fact]
    public void SetsOfLanguagesAndNamesOfPictures()
    {
        Texts.SetLanguage(Language.ENU);
        // 9 is 8 + 1, so two bits are set and two languages come out.
        Assert.Equal([Language.CHS, Language.ENU], Localization.ConvertLanguageFlag((LanguageFlag)9));
        Assert.Equal("Language.ENU", Localization.GetEnumKey(Language.ENU));
        Assert.Equal("Icon-ENU", Texts.GetLocalizedImageName("Icon"));
    }

    private void Write(string path, string text) => File.WriteAllText(PathOf(path), text);

    private string PathOf(string path) => $"{App.Folders.Data}/Data/{path}.bytes";
}
