using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>The sprites of one folder of the resources.</summary>
public sealed class SpriteAtlas(string folder)
{
    public Sprite? GetSprite(string spriteName)
    {
        var path = $"{folder}/{spriteName}";
        return App.Current.Resources.Has<Sprite>(path) ? App.Current.Resources.Load<Sprite>(path) : null;
    }
}
