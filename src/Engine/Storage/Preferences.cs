using Newtonsoft.Json;

namespace Drossmere.Engine;

/// <summary>Texts and numbers by key that outlive the program. A file that cannot be read is set aside.</summary>
public sealed class Preferences
{
    /// <summary>A text that looks like a date stays the text that it is.</summary>
    private static readonly JsonSerializerSettings AsWritten = new() { DateParseHandling = DateParseHandling.None };

    private readonly string path;
    private Dictionary<string, object> values;
    private bool changed;
    private bool isUnwritable;

    public Preferences(string folder)
    {
        path = Path.Combine(folder, "preferences.json");
        values = Read();
    }

    /// <summary>Reads the file again, since another program may have written to it. What was not saved is forgotten.</summary>
    public void Reload()
    {
        values = Read();
        changed = false;
    }

    public bool Has(string key) => values.ContainsKey(key);

    /// <summary>A number, 0 when there is none.</summary>
    public int GetInt(string key, int missing = 0) => values.TryGetValue(key, out var value) && value is long number ? (int)number : missing;

    public float GetFloat(string key, float missing = 0) => values.TryGetValue(key, out var value) && value is double number ? (float)number : missing;

    public string GetText(string key, string missing = "") => values.TryGetValue(key, out var value) && value is string text ? text : missing;

    public void Set(string key, int value) => Put(key, (long)value);

    public void Set(string key, float value) => Put(key, (double)value);

    public void Set(string key, string value) => Put(key, value);

    public void Remove(string key) => changed |= values.Remove(key);

    /// <summary>Writes what has changed, whole or not at all.</summary>
    public void Save()
    {
        if (!changed)
        {
            return;
        }

        try
        {
            WholeFile.Write(path, JsonConvert.SerializeObject(values, Formatting.Indented));
            changed = isUnwritable = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // They are saved often; one line tells it.
            if (!isUnwritable)
            {
                Log.Error($"The preferences could not be written to {path}", exception);
            }

            isUnwritable = true;
        }
    }

    private void Put(string key, object value)
    {
        changed |= !values.TryGetValue(key, out var old) || !value.Equals(old);
        values[key] = value;
    }

    private Dictionary<string, object> Read()
    {
        if (!File.Exists(path))
        {
            return [];
        }

        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, object>>(File.ReadAllText(path), AsWritten) ?? [];
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"The preferences in {path} cannot be read and are set aside: {exception.Message}");
            Guard.Run(path, () => File.Move(path, path + ".broken", overwrite: true));
            return [];
        }
    }
}
