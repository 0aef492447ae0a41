/*
 * Creates one instance of each listed level when the class is first used; AddTo then registers
 * their scene recipes, which carry each level's Build method along without calling it.
 */
namespace Drossmere.Content.Levels;

/// <summary>All levels.</summary>
public static class LevelCatalogue
{
    public static IReadOnlyList<Level> All { get; } =
    [
        new CloverFarmLevel(),
        new HaltNineLevel(),
        new MoonbeamCinemaLevel(),
        new TheMarigoldLevel(),
        new CloudnestLevel(),
        new HotelDrossmereLevel(),
        new GullLightLevel(),
    ];

    public static void AddTo(App app)
    {
        foreach (var level in All)
        {
            app.Scenes.Add(level.Scene);
        }
    }
}
