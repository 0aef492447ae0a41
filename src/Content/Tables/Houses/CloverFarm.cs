using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A meadow, a duck pond, washing on the line. Everything leans a little, and there is no night.</summary>
public static class CloverFarm
{
    public static readonly Room
        FarmHens = Earns(58, 41, 9),
        FarmGarden = Earns(100, 26, 12),
        FarmBeds = Raises(110),
        FarmKitchen = Earns(110, 50, 13),
        FarmDairy = Earns(140, 42, 22),
        FarmTools = Raises(220),
        FarmHives = Earns(360, 58, 21),
        FarmRadio = Raises(940);

    public static readonly House House = new()
    {
        Id = "Level1",
        Level = 1,
        Plan =
        [
            new(1, 0, FarmBeds, Landing, FarmRadio),
            new(0, 0, FarmKitchen, Hall, FarmDairy),
            new(0, -1, FarmTools, FarmHens, Porch, FarmGarden, FarmHives),
        ],
        Waits = [(FarmKitchen, FarmBeds), (FarmTools, FarmKitchen), (FarmHives, FarmKitchen), (FarmRadio, FarmTools)],
        Share = 0.16,
        Work = (3, 0.5, 5),
        WorkingSeconds = 60,
        OutdoorGrowth = 1.18,
        Rounds =
        [
            new(Levels: 4, Price: 5700, Worth: 150, Residents: 1, FarmHens, FarmGarden, FarmBeds, FarmKitchen, FarmDairy, FarmTools, FarmHives, FarmRadio) { Joins = FarmDairy },
        ],
    };
}
