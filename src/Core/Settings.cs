using Newtonsoft.Json.Linq;

namespace Drossmere.Core;

/// <summary>What those who ship the program decide and its code must not know, such as keys: settings.json in the package, a section for each use.</summary>
public sealed class Settings(JObject sections)
{
    private readonly JObject sections = sections;

    public Settings() : this(Read(Path.Combine(App.Current.Folders.Package, "settings.json")))
    {
    }

    /// <summary>The section's values, or those that <typeparamref name="T"/> starts with.</summary>
    public static T Get<T>(string section) where T : new()
    {
        var values = App.Current.Get<Settings>().sections[section];
        return values == null ? new T() : values.ToObject<T>()!;
    }

    private static JObject Read(string path) => File.Exists(path) ? JObject.Parse(File.ReadAllText(path)) : [];
}
