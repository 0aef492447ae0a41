using System.Net;
using Newtonsoft.Json;

namespace Drossmere.Rules.Platform;

/// <summary>Events that an earlier run wrote down because it could not report them: name and parameters, a line each.</summary>
internal static class StoredEvents
{
    private static readonly string[] Files = ["EventSaved.dat", "SDKEventSaved.dat"];

    /// <summary>Reads them and drops their files.</summary>
    public static IEnumerable<(string Name, Dictionary<string, string> Parameters)> Take(string folder) =>
        Files.Select(file => Path.Combine(folder, file)).Where(File.Exists).SelectMany(TakeFile);

    private static List<(string Name, Dictionary<string, string> Parameters)> TakeFile(string path)
    {
        var events = new List<(string, Dictionary<string, string>)>();
        try
        {
            var lines = File.ReadAllLines(path);
            File.Delete(path);
            for (var i = 0; i + 1 < lines.Length; i += 2)
            {
                events.Add((lines[i], Read(lines[i + 1])));
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"Stored events in {path} are lost: {exception.Message}");
        }

        return events;
    }

    private static Dictionary<string, string> Read(string json) =>
        (JsonConvert.DeserializeObject<Dictionary<string, string>>(json) ?? [])
        .ToDictionary(parameter => parameter.Key, parameter => WebUtility.UrlDecode(parameter.Value));
}
