using Drossmere.Engine.Interface;

namespace Drossmere.Core.Languages;

/// <summary>A text whose end keeps changing, as in "Loading" with growing dots.</summary>
public sealed class TextLoop : LocalizedComponent
{
    private string original = "";
    private int place = -1;

    public required string Key { get; init; }

    /// <summary>Seconds between two ends.</summary>
    public float Interval { get; init; } = 0.5f;

    public IReadOnlyList<string> LoopSuffixs { get; init; } = [".", "..", "..."];

    protected override void OnCreated() => original = Localization.Instance.Get(Key) ?? "";

    protected override void OnEnabled()
    {
        if (LoopSuffixs.Count > 0)
        {
            StartRoutine(Loop());
        }
    }

    protected override void OnDisabled() => StopRoutines();

    /// <summary>The new text is seen from the next step on.</summary>
    protected override void Localize() => original = Find(Key) ?? original;

    private IEnumerator<Wait> Loop()
    {
        while (true)
        {
            Get<Text>()!.Content = original + (place < 0 ? "" : LoopSuffixs[place]);
            yield return Wait.Seconds(Interval);
            place = place + 1 == LoopSuffixs.Count ? -1 : place + 1;
        }
    }
}
