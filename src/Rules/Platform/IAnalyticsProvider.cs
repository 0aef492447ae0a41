namespace Drossmere.Rules.Platform;

/// <summary>Takes the game's analytics events.</summary>
public interface IAnalyticsProvider
{
    /// <summary>Whether it wants events now; if nobody does, they are not even put into words.</summary>
    bool IsListening { get; }

    void Report(string eventName, IReadOnlyDictionary<string, string> parameters);
}
