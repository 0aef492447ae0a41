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

    /// <summary>The language so many places further on; after the last comes the first.</summary>
    public Language GetNextLanguage(int indexOffset)
    {
        var current = Math.Max(0, Array.IndexOf(Languages, Localization.Instance.Language));
        var count = Languages.Length;
        return Languages[(((current + indexOffset) % count) + count) % count];
    }
}
