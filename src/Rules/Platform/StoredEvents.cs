/*
 * Keeps events in text files, two lines to each, until Take hands them over. Save appends to the
 * newest file only, while Take empties each file named in Files. Try logs a file that cannot be
 * used and lets the caller go on.
 */
namespace Drossmere.Rules.Platform;

/// <summary>Events that could not be reported yet: name and parameters, a line each.</summary>
internal static class StoredEvents
{
    private const string Newest = "EventSaved.dat";

    private static readonly string[] Files = [Newest, "SDKEventSaved.dat"];

    /// <summary>
    /// Neither text may hold a line break, or the pairs after it would shift.
    /// </summary>
    public static void Save(string folder, string name, string json) =>
        Try(Path.Combine(folder, Newest), path => File.AppendAllLines(path, [name, json]));

    /// <summary>Reads them and drops their files.</summary>
    public static IReadOnlyList<(string Name, string Json)> Take(string folder)
    {
        var events = new List<(string, string)>();
        foreach (var file in Files.Select(file => Path.Combine(folder, file)).Where(File.Exists))
        {
            Try(file, path =>
            {
                var lines = File.ReadAllLines(path);
                File.Delete(path);
                // Reached only once the file is deleted, so no event is handed over while its file
                // remains. Five lines give two events; the odd one is dropped.
                events.AddRange(lines.Chunk(2).Where(static pair => pair.Length == 2).Select(static pair => (pair[0], pair[1])));
            });
        }

        return events;
    }

    private static void Try(string path, Action<string> work)
    {
        try
        {
            work(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Events are lost, since {path} cannot be used: {exception.Message}");
        }
    }
}
