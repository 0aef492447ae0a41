namespace Drossmere.Core.Languages;

/// <summary>Shows a text in the player's language, and in that language's style.</summary>
public sealed class TextLocalize : TextStyleLocalize
{
    public required string Key { get; init; }

    protected override void Localize()
    {
        if (Find(Key) is { } found)
        {
            Text!.Content = found;
            base.Localize();
        }
    }
}
