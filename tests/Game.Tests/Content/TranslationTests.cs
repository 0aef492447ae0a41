/*
 * Compares the texts of each offered language with the English ones, one theory case per language
 * other than English. The keys must be the same on both sides, and each translation must carry the
 * same placeholders and tags as its English text.
 */
using System.Text.RegularExpressions;
using Drossmere.Content.Texts;
using Drossmere.Core.Languages;

namespace Drossmere.Game.Tests.Content;

public sealed partial class TranslationTests
{
    public static TheoryData<Language> Translations => [.. GameTexts.Offered.Where(language => language != Language.ENU)];

    /// <summary>What would be missed or shown wrongly: a text left out or unknown, a value or an icon that got lost.</summary>
    [Theory]
    [MemberData(nameof(Translations))]
    public void EachTextIsThereWithAllItsValuesAndMarks(Language language)
    {
        var (english, translated) = (GameTexts.Read(Language.ENU), GameTexts.Read(language));
        Assert.Empty(english.Keys.Except(translated.Keys));
        Assert.Empty(translated.Keys.Except(english.Keys));
        // Comes after the key checks because the lookup in translated throws for a key that is
        // missing there.
        Assert.Empty(english.Where(text => !Marks(text.Value).SequenceEqual(Marks(translated[text.Key]))).Select(text => $"{text.Key}: {translated[text.Key]}"));
    }

    /// <summary>
    /// Sorted, so a translation may move its marks but not drop or double one: "{0} of {1}" agrees
    /// with "{1}: {0}".
    /// </summary>
    private static IEnumerable<string> Marks(string text) => Mark().Matches(text).Select(match => match.Value).Order(StringComparer.Ordinal);

    [GeneratedRegex(@"\{[^}]*\}|<[^>]*>")]
    private static partial Regex Mark();
}
