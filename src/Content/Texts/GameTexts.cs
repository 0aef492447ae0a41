using Drossmere.Content.Tables;
using Drossmere.Core.Languages;

namespace Drossmere.Content.Texts;

/// <summary>
/// The texts of the game, a file a language: on each line a key, white space, and the text, in which \n starts a new
/// line. Lines that begin with # are remarks. Every language answers to the English keys; what one lacks it takes from
/// English.
/// </summary>
public static class GameTexts
{
    /// <summary>Keys without a number of their own are numbered from here.</summary>
    private const int FirstFreeId = 2000;

    private static readonly Dictionary<string, string> English = Read(Language.ENU);

    private static readonly Dictionary<string, int> Ids = Number();

    /// <summary>The languages that a player can choose.</summary>
    public static Language[] Offered { get; } = [.. Enum.GetValues<Language>().Where(language => typeof(GameTexts).Assembly.GetManifestResourceInfo(FileOf(language)) != null)];

    /// <summary>Signs that fill their whole square look larger than letters of the same size. Panels have room for all letters as they are.</summary>
    public static TextStyle Style() => new((LanguageFlag.CHS | LanguageFlag.CHT | LanguageFlag.JPN, new(Scale: 0.95f))) { MoreHeight = 1 };

    public static TranslationKeyContainer Keys() => new() { Keys = [.. Ids.Select(entry => new TranslationKey { id = entry.Value, key = entry.Key })] };

    public static IEnumerable<(Language Language, TranslationValueContainer Texts)> Languages()
    {
        foreach (var language in Offered)
        {
            var texts = Read(language);
            yield return (language, new() { Values = [.. Ids.Select(entry => new TranslationValue { id = entry.Value, value = texts.GetValueOrDefault(entry.Key, English[entry.Key]) })] });
        }
    }

    private static string FileOf(Language language) => $"Texts/{language}.txt";

    private static Dictionary<string, int> Number()
    {
        var fixedIds = typeof(TranslationID).GetFields().ToDictionary(field => field.Name, field => (int)field.GetRawConstantValue()!);
        var next = FirstFreeId;
        return English.Keys.ToDictionary(key => key, key => fixedIds.TryGetValue(key, out var id) ? id : next++);
    }

    /// <summary>The texts of a language as its file has them, by their keys.</summary>
    public static Dictionary<string, string> Read(Language language)
    {
        using var stream = typeof(GameTexts).Assembly.GetManifestResourceStream(FileOf(language))!;

        using var reader = new StreamReader(stream);
        var texts = new Dictionary<string, string>();
        while (reader.ReadLine() is { } line)
        {
            if (line.Length == 0 || line[0] == '#')
            {
                continue;
            }

            var end = line.IndexOf(' ', StringComparison.Ordinal);
            if (end < 0 || !texts.TryAdd(line[..end], line[end..].Trim().Replace("\\n", "\n", StringComparison.Ordinal)))
            {
                throw new InvalidDataException($"{language}.txt: \"{line}\" has no text, or its key stands twice");
            }
        }

        foreach (var (key, place, number) in Stages.Titles)
        {
            texts[key] = $"{texts[place]}\u00A0{number}";
        }

        return texts;
    }
}
