using System.Globalization;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Core.Languages;

/// <summary>The player's language: its texts by key or number, its way to write numbers, its pictures.</summary>
public sealed class Localization
{
    public const string LanguagePrefsKey = "Vorrel.HUV.Language";
    public const string KeyPath = "Client/Languages_Key";

    /// <summary>The culture of each language, in their order.</summary>
    private static readonly CultureInfo[] Cultures =
    [
        .. new[] { "zh-CN", "zh-TW", "ja-JP", "en-US", "fr-FR", "de-DE", "es-ES", "pt-PT", "th-TH", "id-ID", "ru-RU", "vi-VN", "ko-KR" }
            .Select(CultureInfo.GetCultureInfo),
    ];

    private Dictionary<string, int> keyDictionary;
    private Dictionary<int, string> valueDictionary;
    private Language language;
    private LocalizedSpriteContainer? spriteContainer;
    private bool spriteContainerLoaded;

    public Localization()
    {
        keyDictionary = ReadKeys(DataManager.Instance.Load<TranslationKeyContainer>(KeyPath));
        language = ChosenLanguage();
        if (CanShow(language) && TryRead(language) is { } texts)
        {
            valueDictionary = texts;
        }
        else
        {
            language = Language.ENU;
            valueDictionary = ReadTexts(DataManager.Instance.Load<TranslationValueContainer>(TextPath(language)));
        }

        ChooseLetters();
    }

    /// <summary>The same texts for another app.</summary>
    public Localization(Localization other) => (keyDictionary, valueDictionary, language) = (other.keyDictionary, other.valueDictionary, other.language);

    /// <summary>The player has chosen another language.</summary>
    public event Action? LanguageChanged;

    public static Localization Instance => App.Current.Get<Localization>();

    public static int LanguageNumber => Cultures.Length;

    public Language Language
    {
        get => language;
        set => SetLanguage(value);
    }

    public CultureInfo CurrentCulture => Cultures[(int)language];

    /// <summary>Holds pictures with letters in them.</summary>
    public LocalizedSpriteContainer? SpriteContainer
    {
        get => spriteContainer;
        set
        {
            spriteContainer = value;
            spriteContainerLoaded = false;
        }
    }

    /// <summary>Whether this system has the letters of a language.</summary>
    public static bool CanShow(Language language) => App.Current.Get<FontBook>().CanShow(Cultures[(int)language].Parent.NativeName);

    public static string TextPath(Language language) => $"Client/Languages_{language}";

    /// <summary>The key of an enumeration value's text.</summary>
    public static string GetEnumKey(Enum value) => $"{value.GetType().Name}.{value}";

    public static List<Language> ConvertLanguageFlag(LanguageFlag flag) =>
        [.. Enum.GetValues<Language>().Where(language => ((int)flag & (1 << (int)language)) != 0)];

    /// <summary>Changes the language for good. One whose texts or letters are missing is not taken.</summary>
    public void SetLanguage(Language chosen)
    {
        if (!CanShow(chosen) || TryRead(chosen) is not { } texts)
        {
            return;
        }

        language = chosen;
        valueDictionary = texts;
        spriteContainerLoaded = false;
        App.Current.Preferences.Set(LanguagePrefsKey, (int)chosen);
        App.Current.Preferences.Save();
        ChooseLetters();
        Guard.Raise(LanguageChanged, static listener => listener());
    }

    public string? Get(string? key) => key != null && keyDictionary.TryGetValue(key, out var id) ? Get(id) : null;

    public string? Get(int id) => valueDictionary.GetValueOrDefault(id);

    /// <summary>A text with values in it, written as people who speak the language write them.</summary>
    public string Format(string key, params ReadOnlySpan<object?> values) => string.Format(CurrentCulture, Get(key) ?? "", values);

    /// <inheritdoc cref="Format(string, ReadOnlySpan{object?})"/>
    public string Format(int id, params ReadOnlySpan<object?> values) => string.Format(CurrentCulture, Get(id) ?? "", values);

    /// <summary>Reads the texts anew after their files were replaced.</summary>
    public void UpdateDataWithBundle()
    {
        (keyDictionary, valueDictionary) = (
            ReadKeys(DataManager.Instance.Reload<TranslationKeyContainer>(KeyPath)),
            ReadTexts(DataManager.Instance.Reload<TranslationValueContainer>(TextPath(language))));
    }

    /// <summary>Simplified Chinese has pictures of its own; all others share the English ones.</summary>
    public string GetLocalizedImageName(string spriteName) => $"{spriteName}-{PictureLanguage}";

    public Sprite? GetSprite(string spriteName)
    {
        if (!spriteContainerLoaded)
        {
            spriteContainerLoaded = true;
            if (spriteContainer is null)
            {
                Log.Error("Sprite container is null");
            }

            spriteContainer?.Load(PictureLanguage);
        }

        return spriteContainer?.GetSprite(GetLocalizedImageName(spriteName));
    }

    private Language PictureLanguage => language == Language.CHS ? Language.CHS : Language.ENU;

    /// <summary>What the player chose, or at the first start the system's language, which is then kept.</summary>
    private static Language ChosenLanguage()
    {
        var preferences = App.Current.Preferences;
        var stored = (Language)preferences.GetInt(LanguagePrefsKey, missing: -1);
        if (Enum.IsDefined(stored))
        {
            return stored;
        }

        var chosen = SystemLanguage(CultureInfo.CurrentUICulture);
        preferences.Set(LanguagePrefsKey, (int)chosen);
        return chosen;
    }

    /// <summary>Chinese, Japanese and Korean write the same signs differently; some letters look larger than others.</summary>
    private void ChooseLetters()
    {
        var fonts = App.Current.Get<FontBook>();
        var name = CurrentCulture.TwoLetterISOLanguageName;
        (fonts.Language, fonts.Scale) = (name == "zh" ? CurrentCulture.Name : name, TextStyle.Default?.ScaleOf(language) ?? 1);
    }

    /// <summary>The game's language that comes closest to a culture.</summary>
    public static Language SystemLanguage(CultureInfo culture) => culture.TwoLetterISOLanguageName switch
    {
        "zh" => culture.Name.Contains("Hant", StringComparison.Ordinal) || culture.Name is "zh-TW" or "zh-HK" or "zh-MO" ? Language.CHT : Language.CHS,
        "ja" => Language.JPN,
        "ko" => Language.KOR,
        "id" => Language.IND,
        "pt" => Language.POR,
        "ru" => Language.RUS,
        "es" => Language.SPA,
        "th" => Language.THA,
        "vi" => Language.VIE,
        _ => Language.ENU,
    };

    private static Dictionary<int, string>? TryRead(Language language)
    {
        try
        {
            // A file that was empty may have been replaced since.
            var path = TextPath(language);
            return ReadTexts(DataManager.Instance.Load<TranslationValueContainer>(path) ?? DataManager.Instance.Reload<TranslationValueContainer>(path));
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            Log.Warning($"There are no texts in {language}: {exception.Message}");
            return null;
        }
    }

    private static Dictionary<string, int> ReadKeys(TranslationKeyContainer? file) => file!.Keys.ToDictionary(entry => entry.key, entry => entry.id);

    private static Dictionary<int, string> ReadTexts(TranslationValueContainer? file)
    {
        var texts = new Dictionary<int, string>();
        foreach (var entry in file?.Values ?? throw new InvalidDataException("The file is empty"))
        {
            texts[entry.id] = entry.value;
        }

        return texts;
    }
}
