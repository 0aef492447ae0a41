using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Tells in which atlas of the resources a sprite is, so that an atlas is loaded only when one of its sprites is wanted.</summary>
public sealed class DynamicAtlasData(params IEnumerable<(string SpriteName, string AtlasPath)> entries)
{
    private readonly Dictionary<string, string> paths = entries.ToDictionary(static entry => entry.SpriteName, static entry => entry.AtlasPath);
    private readonly Dictionary<string, SpriteAtlas?> atlases = [];

    public Sprite? TryGetSprite(string spriteName)
    {
        if (!paths.TryGetValue(spriteName, out var path))
        {
            return null;
        }

        if (!atlases.TryGetValue(path, out var atlas))
        {
            atlases[path] = atlas = App.Current.Resources.Load<SpriteAtlas>(path);
        }

        return atlas?.GetSprite(spriteName);
    }

    public void Release() => atlases.Clear();
}
