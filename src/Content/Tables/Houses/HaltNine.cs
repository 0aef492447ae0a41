using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Moor and heather, a train that stopped long ago, a signal that still waves.</summary>
public static class HaltNine
{
    public static readonly Room
        HaltTea = Earns(24),
        HaltGate = Shoots(),
        HaltTickets = Earns(91),
        HaltBeds = Raises(),
        HaltParcels = Earns(108),
        HaltGarden = Earns(104),
        HaltBoiler = Raises(),
        HaltBakery = Earns(21),
        HaltToys = Earns(79),
        HaltMortar = Shoots(),
        HaltWater = Earns(84),
        HaltClock = Raises();

    public static readonly House House = new()
    {
        Id = "Level2",
        Level = 2,
        Resident = Residents.Ombrak,
        Guest = Residents.Crumpet,
        Plan =
        [
            new(3, 0, HaltClock),
            new(2, 0, HaltWater, Landing, HaltMortar),
            new(1, 0, HaltBeds, Landing, HaltToys),
            new(0, 0, HaltBoiler, HaltTea, Hall, HaltTickets, HaltBakery),
            new(0, -1, HaltParcels, Porch, HaltGarden),
            new(0, -2, Ramp),
            new(0, -3, HaltGate),
        ],
        Share = 0.15,
        Work = (5, 1, 9),
        OutdoorGrowth = 1.15,
        BareFromStart = HaltGate,
        Rounds =
        [
            new(Levels: 3, Price: 9_500, Wait: 62, Residents: 3, HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery),
            new(Levels: 5, Price: 1_400_000, Wait: 92, Residents: 3, HaltToys, HaltMortar, HaltWater, HaltClock) { Older = 2 },
        ],
    };
}
