using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Drossmere.Core;

/// <summary>
/// Reads the installed data files, such as "Common/LevelData", each once. The object is shared by all who load it:
/// whoever changes it changes it for everybody.
/// </summary>
public sealed class DataManager
{
    public const string BaseDirectory = "Data";

    private static readonly PlainMembers Members = new();

    private readonly JsonSerializer serializer = JsonSerializer.Create(new JsonSerializerSettings
    {
        ContractResolver = Members,
        Converters = { new StringEnumConverter() },

        // An explicit null leaves a member as the row was made, like a missing one.
        NullValueHandling = NullValueHandling.Ignore,
    });

    private readonly Dictionary<string, object?> dataDictionary = [];

    public static DataManager Instance => App.Current.Get<DataManager>();

    /// <summary>The folder that holds the data folder: the player's own, so that what is installed there is what is read.</summary>
    public static string GetAssetPath() => App.Current.Folders.Data;

    public T? Load<T>(string path) where T : class => (T?)Load(path, typeof(T));

    /// <summary>The object at a data path, or none when it was loaded before as something else.</summary>
    public object? Load(string path, Type type)
    {
        if (!dataDictionary.TryGetValue(path, out var known))
        {
            return dataDictionary[path] = LoadData(path, type);
        }

        if (known != null && known.GetType() != type)
        {
            Log.Error($"Type not match, loaded={known.GetType()}, expected={type}");
            return null;
        }

        return known;
    }

    /// <summary>Reads a file again and puts it in place of what was loaded before.</summary>
    public T? Reload<T>(string path) where T : class
    {
        var data = LoadData(path, typeof(T));
        dataDictionary[path] = data;
        return (T?)data;
    }

    /// <summary>Puts a data text in place of what was loaded before, or spares its file the reading.</summary>
    public void PreLoad(string path, Type type, string text)
    {
        var data = Deserialize(new StringReader(text), type, path);
        if (dataDictionary.ContainsKey(path))
        {
            Log.Warning($"Replace data {path}");
        }

        dataDictionary[path] = data;
    }

    /// <summary>Reads a data text that came with the program and not with the installed files.</summary>
    public object? LoadFromResources(string path, Type type)
    {
        var name = $"{BaseDirectory}/{path}";
        if (!App.Current.Resources.Has<string>(name))
        {
            Log.Error($"File {name} is not found.");
            return null;
        }

        return Deserialize(new StringReader(App.Current.Resources.Load<string>(name)!), type, name);
    }

    /// <summary>Reads the file at a data path, whether or not it was loaded before.</summary>
    public object? LoadData(string path, Type type)
    {
        var file = $"{GetAssetPath()}/{BaseDirectory}/{path}.bytes";
        if (!File.Exists(file))
        {
            throw new FileNotFoundException($"file not exists: {file}");
        }

        return Deserialize(File.OpenText(file), type, file);
    }

    private object? Deserialize(TextReader text, Type type, string name)
    {
        using var reader = new JsonTextReader(text);
        try
        {
            return serializer.Deserialize(reader, type);
        }
        catch (JsonException exception)
        {
            throw new InvalidDataException($"{name} is not sound: {exception.Message}", exception);
        }
    }
}
