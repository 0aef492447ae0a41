namespace Drossmere.Core.Languages;

/// <summary>The languages that a player can choose from, in the order in which they are offered.</summary>
public sealed class LanguageController : Component
{
    public static LanguageController? Instance
    {
        get
        {
            var controller = App.Current.Scenes.Single<LanguageController>();
            if (controller == null)
            {
                Log.Error("Can not find LanguageController instance");
            }

            return controller;
        }
    }

    public Language[] Languages { get; set; } = Enum.GetValues<Language>();

    /// <summary>The language so many places further on, of those that the system has letters for; after the last comes the first.</summary>
    public Language GetNextLanguage(int indexOffset)
    {
        var current = Localization.Instance.Language;
        Language[] readable = [.. Languages.Where(language => language == current || Localization.CanShow(language))];
        var (place, count) = (Math.Max(0, Array.IndexOf(readable, current)), readable.Length);
        return readable[(((place + indexOffset) % count) + count) % count];
    }
}
