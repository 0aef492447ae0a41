using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Moor and heather, a train that stopped long ago, a signal that still waves.</summary>
public static class HaltNine
{
    public static readonly Room
        HaltTea = Earns(39, 16.1, 9),
        HaltGate = Shoots(80, 10.3),
        HaltTickets = Earns(130, 16.6, 12),
        HaltBeds = Raises(140),
        HaltParcels = Earns(210, 15.4, 19),
        HaltGarden = Earns(260, 22, 29),
        HaltBoiler = Raises(570),
        HaltBakery = Earns(870, 30, 40),
        HaltToys = Earns(2000, 42, 25),
        HaltMortar = Shoots(4100, 61),
        HaltWater = Earns(5400, 120, 52),
        HaltClock = Raises(42_000);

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
        Share = 0.10,
        Work = (5, 1, 9),
        OutdoorGrowth = 1.09,
        BareFromStart = HaltGate,
        Rounds =
        [
            new(Levels: 3, Price: 9800, Worth: 95, Residents: 3, HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery),
            new(Levels: 3, Price: 140_000, Worth: 510, Residents: 3, HaltToys, HaltMortar, HaltWater, HaltClock) { Older = 5 },
        ],
    };
}
