using Drossmere.Engine.Graphics;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Presentation.Rendering;

/// <summary>How fine the pictures are. The first start decides by what the machine can do; from then on it is the player's choice.</summary>
public sealed class GraphicSetting : Component
{
    private const string qualityKey = "Quality_Level";

    public static GraphicSetting Instance => App.Current.Scenes.Manager<GraphicSetting>();

    public Quality Level => World.Quality;

    private static RenderWorld World => App.Current.Get<RenderWorld>();

    public void ChangeLevel(Quality level)
    {
        World.Quality = level;
        StoredInt.SetValue(qualityKey, (int)level);
    }

    /// <summary>A stored level that does not exist counts as none.</summary>
    protected override void OnCreated()
    {
        var stored = (Quality)App.Current.Preferences.GetInt(qualityKey, missing: -1);
        ChangeLevel(Enum.IsDefined(stored) ? stored : World.HasGraphicsCard ? Quality.Normal : Quality.Low);
    }
}
