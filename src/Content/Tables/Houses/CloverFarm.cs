using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A meadow, a duck pond, washing on the line. Everything leans a little, and there is no night.</summary>
public static class CloverFarm
{
    public static readonly Room
        FarmHens = Earns(8, cost: 1.25, worth: 1.35),
        FarmGarden = Earns(9, cost: 1, worth: 0.45),
        FarmBeds = Raises(cost: 0.7),
        FarmKitchen = Earns(10, cost: 1.2, worth: 1.4),
        FarmDairy = Earns(16, cost: 0.75, worth: 2.15),
        FarmTools = Raises(cost: 2.35),
        FarmHives = Earns(20, cost: 1.45, worth: 1.8),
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
        Start = 4.5,
        Share = 0.14,
        Work = (3, 0.5, 5),
        WorkingSeconds = 60,
        OutdoorGrowth = 1.29,
        Rounds =
        [
            new(Levels: 3, Price: 27_000, Wait: 18, Residents: 1, FarmHens, FarmGarden, FarmBeds, FarmKitchen, FarmDairy, FarmTools, FarmHives, FarmRadio) { Joins = FarmDairy },
        ],
    };
}
