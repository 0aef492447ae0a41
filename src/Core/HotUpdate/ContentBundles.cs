using Newtonsoft.Json;

namespace Drossmere.Core.HotUpdate;

/// <summary>Which files of the game need which others, by a manifest from a server or from the package.</summary>
public sealed class ContentBundles
{
    private const string ManifestFile = "manifest.json";

    private Dictionary<string, string[]>? manifest;

    public static ContentBundles Instance => App.Current.Get<ContentBundles>();

    public bool IsLoaded => manifest != null;

    /// <summary>All that a file needs, itself too; null when nobody knows.</summary>
    public IReadOnlyList<string>? GetAllDependencies(string name) => manifest?.GetValueOrDefault(name);

    /// <summary>Loads the manifest of a folder; afterwards <see cref="IsLoaded"/> tells whether it was there.</summary>
    public IEnumerator<Wait> Initialize(Uri folder)
    {
        manifest = null;
        var address = new Uri(folder, ManifestFile);
        var web = App.Current.Get<Web>();
        var text = folder.IsFile
            ? File.Exists(address.LocalPath) ? Task.FromResult(File.ReadAllText(address.LocalPath)) : Task.FromResult("")
            : web.GetText(address);
        yield return Wait.Until(() => text.IsCompleted);
        try
        {
            manifest = text.IsCompletedSuccessfully ? JsonConvert.DeserializeObject<Dictionary<string, string[]>>(text.Result) : null;
        }
        catch (JsonException)
        {
            Log.Info($"{address} is no manifest");
        }
    }
}
