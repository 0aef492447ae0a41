using Drossmere.Rules.Core;
using Newtonsoft.Json;

namespace Drossmere.Rules.Platform;

/// <summary>Small settings files on the game's content server; a good copy of each is kept for the runs without one.</summary>
public sealed class CDNUtility
{
    public static CDNUtility Instance => App.Current.Get<CDNUtility>();

    /// <summary>Where the files lie; without an address only the kept copies serve.</summary>
    public Uri? Server { get; set; } = Settings.Get<ContentServerSettings>("ContentServer").Address;

    /// <summary>Hands over the newest copy of a file that there is, if any.</summary>
    /// <param name="file">Its path on the server.</param>
    /// <param name="key">The preference that keeps its text.</param>
    public IEnumerator<Wait> Fetch<T>(string file, string key, Action<T> use) where T : class
    {
        var preferences = App.Current.Preferences;
        if (Server != null)
        {
            var download = App.Current.Get<Web>().GetText(new Uri(Server, file));
            yield return Wait.Until(() => download.IsCompleted);
            if (download.IsCompletedSuccessfully && Parse<T>(download.Result) != null)
            {
                preferences.Set(key, download.Result);
                preferences.Save();
            }
            else
            {
                Log.Info($"No new {file}: {download.Exception?.InnerException?.Message ?? "it is no settings file"}");
            }
        }

        if (Parse<T>(preferences.GetText(key)) is { } settings)
        {
            use(settings);
        }
    }

    private static T? Parse<T>(string text) where T : class
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
