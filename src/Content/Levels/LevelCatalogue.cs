using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;

namespace Drossmere.Content.Levels;

/// <summary>All levels. A house without a level of its own stands in a meadow.</summary>
public static class LevelCatalogue
{
    public static IReadOnlyList<Level> All { get; } =
    [
        new CloverFarmLevel(),
        new HaltNineLevel(),
        new MoonbeamCinemaLevel(),
        new TheMarigoldLevel(),
        new Meadow(Cloudnest.House),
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

    private sealed class Meadow(House house) : Level(house);
}
