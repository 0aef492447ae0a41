using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A meadow, a duck pond, washing on the line. Everything leans a little, and there is no night.</summary>
public static class CloverFarm
{
    public static readonly Room
        FarmHens = Earns(8, cost: 0.75, worth: 1.6),
        FarmGarden = Earns(8, cost: 1.25, worth: 0.55),
        FarmBeds = Raises(cost: 0.8),
        FarmKitchen = Earns(10, cost: 1.05, worth: 1.6),
        FarmDairy = Earns(12, cost: 1.1, worth: 1.7),
        FarmTools = Raises(cost: 1.9),
        FarmHives = Earns(26, cost: 1.8, worth: 2.4),
        FarmRadio = Raises(cost: 1.1);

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
        Start = 4.5,
        Share = 0.06,
        Work = (3, 0.5, 5),
        WorkingSeconds = 60,
        OutdoorGrowth = 1.29,
        Rounds =
        [
            new(Levels: 3, Price: 25_000, Wait: 12, Residents: 1, FarmHens, FarmGarden, FarmBeds, FarmKitchen, FarmDairy, FarmTools, FarmHives, FarmRadio) { Joins = FarmDairy },
        ],
    };
}
