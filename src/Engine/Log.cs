using System.Globalization;

namespace Drossmere.Engine;

public enum LogLevel
{
    Trace,
    Info,
    Warning,
    Error,
}

/// <summary>One line of the log.</summary>
public sealed record LogEntry(LogLevel Level, string Text, Exception? Exception = null);

/// <summary>Where everything that players need not know is written down.</summary>
public static class Log
{
    [ThreadStatic] private static List<LogEntry>? recorded;

    /// <summary>Entries below this level are dropped.</summary>
    public static LogLevel Level { get; set; } = LogLevel.Info;

    /// <summary>Receives every entry, on the thread that wrote it.</summary>
    public static event Action<LogEntry>? Written;

    public static void Trace(string text) => Write(new LogEntry(LogLevel.Trace, text));

    public static void Info(string text) => Write(new LogEntry(LogLevel.Info, text));

    public static void Warning(string text) => Write(new LogEntry(LogLevel.Warning, text));

    public static void Error(string text, Exception? exception = null) => Write(new LogEntry(LogLevel.Error, text, exception));

    /// <summary>Keeps this thread's entries from now on, for tests that look at them.</summary>
    public static IReadOnlyList<LogEntry> Record() => recorded = [];

    private static void Write(LogEntry entry)
    {
        recorded?.Add(entry);
        if (entry.Level < Level)
        {
            return;
        }

        var detail = entry.Exception == null ? "" : Environment.NewLine + entry.Exception;
#pragma warning disable RS0030 // The log tells when it was written, whatever time it is in the game.
        var line = string.Create(CultureInfo.InvariantCulture, $"{DateTime.UtcNow:HH:mm:ss.fff} {entry.Level}: {entry.Text}{detail}");
#pragma warning restore RS0030
        try
        {
            (entry.Level == LogLevel.Error ? Console.Error : Console.Out).WriteLine(line);
        }
        catch (IOException)
        {
            // It goes to a file, and the disk is full.
        }

        Written?.Invoke(entry);
    }
}
