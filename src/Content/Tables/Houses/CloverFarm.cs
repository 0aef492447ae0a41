using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A meadow, a duck pond, washing on the line. Everything leans a little, and there is no night.</summary>
public static class CloverFarm
{
    public static readonly Room
        FarmHens = Earns(9, cost: 0.95, worth: 1.75),
        FarmGarden = Earns(10, cost: 1.1, worth: 0.7),
        FarmBeds = Raises(cost: 0.55),
        FarmKitchen = Earns(12, cost: 1.4, worth: 1.2),
        FarmDairy = Earns(10, cost: 0.8, worth: 1.35),
        FarmTools = Raises(cost: 2.5),
        FarmHives = Earns(17, cost: 1.5, worth: 1.55),
        FarmRadio = Raises(cost: 0.85);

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
        Start = 6,
        Share = 0.12,
        Work = (3, 0.5, 5),
        WorkingSeconds = 60,
        OutdoorGrowth = 1.29,
        Rounds =
        [
            new(Levels: 3, Price: 46_000, Wait: 15, Residents: 1, FarmHens, FarmGarden, FarmBeds, FarmKitchen, FarmDairy, FarmTools, FarmHives, FarmRadio) { Joins = FarmDairy },
        ],
    };
}
