/*
 * Looks up a sprite by name in the fixed atlases, then the referenced ones, then the dynamic one.
 * The component registers itself with ValueConverterProvider when created and unregisters when
 * destroyed, so bindings can find it by ConverterName in between.
 */
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Turns the names of sprites into sprites; those who look find at least the missing one.</summary>
public sealed class SpriteNameConverter : Component, IValueConverter
{
    public string ConverterName { get; init; } = nameof(SpriteNameConverter);

    public IReadOnlyList<SpriteAtlas> Atlases { get; init; } = [];

    /// <summary>Searched after the others, and may grow.</summary>
    public List<SpriteAtlas> ReferencedAtlases { get; } = [];

    /// <summary>Searched last.</summary>
    public DynamicAtlasData? DynamicAtlas { get; init; }

    public Sprite? MissingSprite { get; init; }

    public Sprite? NullSprite { get; init; }

    public Sprite? EmptySprite { get; init; }

    public string Name => ConverterName;

    /// <summary>
    /// The target type plays no part. Null, an empty text and an unknown name each have their own
    /// substitute, and a value that is a sprite already passes unchanged.
    /// </summary>
    public object? Convert(object? value, Type targetType) => value switch
    {
        null => NullSprite,
        Sprite => value,
        _ => value.ToString() is { Length: > 0 } name ? GetSprite(name) ?? MissingSprite : EmptySprite,
    };

    public object? ConvertBack(object? value, Type targetType) => (value as Sprite)?.Name;

    /// <summary>
    /// The search is lazy: it stops at the first atlas that has the sprite, and the dynamic one is
    /// asked only if none did. Null means not found; only Convert puts MissingSprite in its place.
    /// </summary>
    public Sprite? GetSprite(string spriteName) =>
        Atlases.Concat(ReferencedAtlases).Select(atlas => atlas.GetSprite(spriteName)).FirstOrDefault(sprite => sprite != null)
        ?? DynamicAtlas?.TryGetSprite(spriteName);

    protected override void OnCreated() => ValueConverterProvider.Instance.Register(ConverterName, this);

    protected override void OnDestroyed()
    {
        DynamicAtlas?.Release();
        ValueConverterProvider.Instance.Unregister(ConverterName, this);
    }
}
