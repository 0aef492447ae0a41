namespace Drossmere.Rules.Platform;

/// <summary>How showing an advertisement ended.</summary>
public enum AdsResult
{
    /// <summary>Watched to the end.</summary>
    Finished,

    /// <summary>Closed before its end.</summary>
    Skipped,

    Failed,
    NotReady,
    NetworkNotReachable,
}
