using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A meadow, a duck pond, washing on the line. Everything leans a little, and there is no night.</summary>
public static class CloverFarm
{
    public static readonly Room
        FarmHens = Earns(8, cost: 0.95, worth: 1.65),
        FarmGarden = Earns(10, cost: 1.35, worth: 0.45),
        FarmBeds = Raises(cost: 0.5),
        FarmKitchen = Earns(9, cost: 1.2, worth: 1.05),
        FarmDairy = Earns(13, cost: 0.85, worth: 1.65),
        FarmTools = Raises(cost: 2.25),
        FarmHives = Earns(20, cost: 1.5, worth: 1.4),
        FarmRadio = Raises(cost: 0.7);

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
        Share = 0.13,
        Work = (3, 0.5, 5),
        WorkingSeconds = 60,
        OutdoorGrowth = 1.29,
        Rounds =
        [
            new(Levels: 3, Price: 41_000, Wait: 17, Residents: 1, FarmHens, FarmGarden, FarmBeds, FarmKitchen, FarmDairy, FarmTools, FarmHives, FarmRadio) { Joins = FarmDairy },
        ],
    };
}
