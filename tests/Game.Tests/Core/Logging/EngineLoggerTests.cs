/*
 * Writes one line at each level through an EngineLogger and compares the recorded log with what
 * the level and type filter in LoggerSettings let through.
 */
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core.Logging;

public sealed class EngineLoggerTests : GameTest
{
    private static readonly string[] All = ["Trace|", "Debug|", "Info|", "Warn|", "Error|", "Fatal|"];

    [Theory]
    [InlineData(EngineLogger.LogLevel.Error, "", 2)]
    [InlineData(EngineLogger.LogLevel.Trace, "", 6)]
    [InlineData(EngineLogger.LogLevel.Trace, "LoggerTests", 6)]
    [InlineData(EngineLogger.LogLevel.Trace, "loggertests", 0)]
    public void TheSettingsSayWhichLinesAreWritten(EngineLogger.LogLevel level, string filter, int expected)
    {
        // The cases show that the filter matches a part of the type's name and minds capitals:
        // "LoggerTests" fits, "loggertests" does not.
        var settings = App.Get<LoggerSettings>();
        (settings.LogLevel, settings.TypeFilter) = (level, filter);
        var log = Log.Record();
        var logger = new EngineLogger(GetType());
        logger.Trace("{0} of {1}", 1, 2);
        logger.Debug("{0} of {1}", 1, 2);
        logger.Info("{0} of {1}", 1, 2);
        logger.Warn("{0} of {1}", 1, 2);
        logger.Error("{0} of {1}", 1, 2);
        logger.Fatal("{0} of {1}", 1, 2);
        // Takes the last expected names, so All must run from the lowest level to the highest: 2
        // gives Error and Fatal, 0 gives none.
        Assert.Equal(All[^expected..].Select(name => $"{name}{GetType().FullName}|1 of 2"), log.Select(static entry => entry.Text));
    }
}
