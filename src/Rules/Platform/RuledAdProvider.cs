using Drossmere.Rules.Data;

namespace Drossmere.Rules.Platform;

/// <summary>Answers for the advertisements where no screen plays them: each ends as its owner has set.</summary>
public sealed class RuledAdProvider : IAdProvider
{
    private Action<AdsResult>? playing;

    /// <summary>How every show ends; null lets it play until <see cref="Close"/>.</summary>
    public AdsResult? Outcome { get; set; } = AdsResult.Finished;

    public string? Banner { get; private set; }

    public bool IsAvailable(string adSceneID, AdsType type) => Outcome != AdsResult.NotReady;

    public void Show(string adSceneID, AdsType type, Action<AdsResult> closed)
    {
        if (Outcome is { } result)
        {
            closed(result);
            return;
        }

        playing = closed;
    }

    public void Close(AdsResult result)
    {
        var closed = playing;
        playing = null;
        closed?.Invoke(result);
    }

    public void ShowBanner(string adSceneID) => Banner = adSceneID;

    public void HideBanner() => Banner = null;
}
