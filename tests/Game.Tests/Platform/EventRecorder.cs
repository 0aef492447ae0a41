/*
 * Start registers a recorder and returns the very list that Report appends to, so a test sees
 * later events without asking again.
 */
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Tests.Platform;

/// <summary>Writes down the analytics events of the running app, one line each.</summary>
public sealed class EventRecorder : IAnalyticsProvider
{
    private readonly List<string> events = [];

    public bool IsListening => true;

    public static List<string> Start()
    {
        var recorder = new EventRecorder();
        AnalyticsManager.Instance.Providers.Add(recorder);
        return recorder.events;
    }

    /// <summary>
    /// An event without parameters gives its bare name.
    /// </summary>
    public void Report(string eventName, IReadOnlyDictionary<string, string> parameters) =>
        events.Add(string.Join(' ', parameters.Select(parameter => $"{parameter.Key}={parameter.Value}").Prepend(eventName)));
}
