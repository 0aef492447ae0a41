using Drossmere.Core;
using Newtonsoft.Json;

namespace Drossmere.Rules.Platform;

/// <summary>Small settings files on the game's content server; a good copy of each is kept for the runs without one.</summary>
public sealed class CDNUtility
{
    public static CDNUtility Instance => App.Current.Get<CDNUtility>();

    /// <summary>Nobody waits longer for a file that he has a copy of.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    /// <summary>Where the files lie; without an address only the kept copies serve.</summary>
    public Uri? Server { get; set; } = Settings.Get<ContentServerSettings>("ContentServer").Address;

    /// <summary>Asks the server for a file, so that it is there when it is needed. No answer without a server.</summary>
    public Task<string>? Ask(string file) => Server == null ? null : App.Current.Get<Web>().GetText(new Uri(Server, file)).WaitAsync(Patience);

    /// <summary>Hands over the newest copy of a file that there is, if any.</summary>
    /// <param name="file">Its path on the server.</param>
    /// <param name="key">The preference that keeps its text.</param>
    /// <param name="use">Takes it.</param>
    /// <param name="asked">The server's answer, if it was asked before.</param>
    /// <param name="isSound">Looks whether the content makes sense; a copy that does not is not kept.</param>
    public IEnumerator<Wait> Fetch<T>(string file, string key, Action<T> use, Task<string>? asked = null, Func<T, bool>? isSound = null) where T : class
    {
        var preferences = App.Current.Preferences;
        if ((asked ?? Ask(file)) is { } download)
        {
            yield return Wait.Until(() => download.IsCompleted);
            if (download.IsCompletedSuccessfully && Parse<T>(download.Result) is { } content && isSound?.Invoke(content) != false)
            {
                preferences.Set(key, download.Result);
                preferences.Save();
            }
            else
            {
                Log.Info($"No new {file}: {download.Exception?.InnerException?.Message ?? "it is no settings file"}");
            }
        }

        if (Parse<T>(preferences.GetText(key)) is { } settings && isSound?.Invoke(settings) != false)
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
