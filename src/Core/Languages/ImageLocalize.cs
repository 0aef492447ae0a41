
namespace Drossmere.Core.Languages;

/// <summary>Shows a picture with letters in it, in the player's language.</summary>
public sealed class ImageLocalize : LocalizedComponent
{
    public required string SpriteName { get; init; }

    /// <summary>Gives the picture the sprite's own size.</summary>
    public bool NativeSize { get; init; }

    protected override void Localize()
    {
        if (SpriteName.Length == 0)
        {
            Log.Warning($"SpriteName is null ({this})");
            return;
        }

        if (Get<Picture>() is { } picture && Localization.Instance.GetSprite(SpriteName) is { } sprite)
        {
            picture.Sprite = sprite;
            if (NativeSize)
            {
                picture.SetNativeSize();
            }
        }
    }
}
