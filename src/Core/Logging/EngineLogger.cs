using System.Globalization;

namespace Drossmere.Core;

/// <summary>The log of one class. Its lines carry its name; which of them are written, <see cref="LoggerSettings"/> says.</summary>
public sealed class EngineLogger(Type type)
{
    public enum LogLevel
    {
        Trace,
        Debug,
        Info,
        Warn,
        Error,
        Fatal,
    }

    public void Trace(string format, params object?[] args) => Write(LogLevel.Trace, format, args);

    public void Debug(string format, params object?[] args) => Write(LogLevel.Debug, format, args);

    public void Info(string format, params object?[] args) => Write(LogLevel.Info, format, args);

    public void Warn(string format, params object?[] args) => Write(LogLevel.Warn, format, args);

    public void Error(string format, params object?[] args) => Write(LogLevel.Error, format, args);

    public void Fatal(string format, params object?[] args) => Write(LogLevel.Fatal, format, args);

    public void Error(Exception ex) => Write(LogLevel.Error, ex);

    public void Fatal(Exception ex) => Write(LogLevel.Fatal, ex);

    private bool IsWritten(LogLevel level)
    {
        var settings = App.IsRunning ? App.Current.Get<LoggerSettings>() : LoggerSettings.Usual;
        return level >= settings.LogLevel && type.FullName!.Contains(settings.TypeFilter, StringComparison.Ordinal);
    }

    private void Write(LogLevel level, Exception exception)
    {
        if (IsWritten(level))
        {
            Log.Error(exception.Message, exception);
        }
    }

    private void Write(LogLevel level, string format, object?[] args)
    {
        if (!IsWritten(level))
        {
            return;
        }

        var line = $"{level}|{type.FullName}|{string.Format(CultureInfo.InvariantCulture, format, args)}";
        switch (level)
        {
            case LogLevel.Error or LogLevel.Fatal:
                Log.Error(line);
                break;
            case LogLevel.Warn:
                Log.Warning(line);
                break;
            default:
                Log.Info(line);
                break;
        }
    }
}
