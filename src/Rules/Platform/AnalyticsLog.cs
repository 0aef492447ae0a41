namespace Drossmere.Rules.Platform;

/// <summary>Shows the events in the developer log; nothing leaves the computer.</summary>
public sealed class AnalyticsLog : IAnalyticsProvider
{
    public bool IsListening => Log.Level <= LogLevel.Trace;

    public void Report(string eventName, IReadOnlyDictionary<string, string> parameters) =>
        Log.Trace($"Event {eventName} {string.Join(", ", parameters.Select(parameter => $"{parameter.Key}={parameter.Value}"))}");
}
