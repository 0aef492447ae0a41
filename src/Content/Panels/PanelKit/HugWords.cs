using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>
/// Keeps a badge or label just as wide as its words need, but neither narrower than it is high nor wider than a screen: there the words
/// get smaller, or break. Without words it takes no room.
/// </summary>
internal sealed class HugWords : Layout
{
    private Text? words;

    public float Margin { get; init; }

    public float Widest { get; init; } = 1000;

    protected override void OnEnabled()
    {
        words = Object.GetBelow<Text>(includeInactive: true);
        if (words is not null)
        {
            words.Rect.ContentChanged += MarkForRebuild;
        }

        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (words is not null)
        {
            words.Rect.ContentChanged -= MarkForRebuild;
        }
    }

    protected override void Arrange()
    {
        if (words is not null)
        {
            Rect.Resize(new(words.Content.Length == 0 ? 0 : Math.Clamp(words.PreferredWidth + (2 * Margin), Rect.Height, Widest), Rect.Height));
        }
    }
}
