/*
 * Indexes the given sprites by name once, at construction; a lookup of an unknown name gives null.
 */
using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Sprites by their names.</summary>
public sealed class SpriteTable
{
    private readonly Dictionary<string, Sprite> sprites = [];

    public SpriteTable(params IEnumerable<Sprite> sprites)
    {
        foreach (var sprite in sprites)
        {
            // The first sprite of a name stays; later ones are logged and left out.
            if (!this.sprites.TryAdd(sprite.Name, sprite))
            {
                Log.Error($"Same sourceName {sprite.Name} already exist.");
            }
        }
    }

    public IReadOnlyDictionary<string, Sprite> SpriteDictionary => sprites;

    public Sprite? GetSprite(string spriteName) => sprites.GetValueOrDefault(spriteName);
}
