using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A meadow, a duck pond, washing on the line. Everything leans a little, and there is no night.</summary>
public static class CloverFarm
{
    public static readonly Room
        FarmHens = Earns(9),
        FarmGarden = Earns(7),
        FarmBeds = Raises(),
        FarmKitchen = Earns(13),
        FarmDairy = Earns(15),
        FarmTools = Raises(),
        FarmHives = Earns(20),
        FarmRadio = Raises();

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
        Share = 0.12,
        Work = (3, 0.5, 5),
        WorkingSeconds = 60,
        OutdoorGrowth = 1.29,
        Rounds =
        [
            new(Levels: 3, Price: 18_000, Wait: 14, Residents: 1, FarmHens, FarmGarden, FarmBeds, FarmKitchen, FarmDairy, FarmTools, FarmHives, FarmRadio) { Joins = FarmDairy },
        ],
    };
}
