using Drossmere.Content.Levels;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Tests.World;

namespace Drossmere.Gallery.World;

/// <summary>Every level as the player sees it: on the first day, half built with some rooms still missing, and finished.</summary>
internal static class LevelPage
{
    public static IEnumerable<KeyValuePair<string, Page>> All =>
        from level in LevelCatalogue.All
        from stage in new (string Name, int Percent)[] { ("new", 0), ("half", 50), ("done", 100) }
        select new KeyValuePair<string, Page>($"{level.House.Id}-{stage.Name}", new Page(() => Build(level, stage.Percent)));

    private static void Build(Level level, int percent)
    {
        new SceneObject("Camera").Add<SceneCameraController>();
        var shown = new TestLevel(App.Current, level.House.Id, cell => percent switch
        {
            0 => cell.initLevel,
            100 => cell.targetLevel,
            _ => cell.targetLevel > 0 ? (cell.targetLevel * ((cell.posInt.x + 6) % 4) / 3) - (cell.posInt.x % 2 == 0 ? 0 : 1) : cell.initLevel,
        });
        SceneCameraController.Instance!.FoucsCenterMoveTo(level.Focus, rightNow: true);

        // The camera glides to its place.
        shown.Run(3);
        if (Environment.GetEnvironmentVariable("HOUR") is { } hour)
        {
            App.Current.Get<RenderWorld>().Light = Daylight.At(float.Parse(hour, System.Globalization.CultureInfo.InvariantCulture));
        }
    }
}
