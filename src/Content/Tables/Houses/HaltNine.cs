using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Moor and heather, a train that stopped long ago, a signal that still waves.</summary>
public static class HaltNine
{
    public static readonly Room
        HaltTea = Earns(24, cost: 0.6, worth: 0.55),
        HaltGate = Shoots(cost: 0.85),
        HaltTickets = Earns(91, cost: 1.25, worth: 1.3),
        HaltBeds = Raises(cost: 1.35),
        HaltParcels = Earns(128, cost: 1.25, worth: 1.95),
        HaltGarden = Earns(50, cost: 1.3, worth: 1.55),
        HaltBoiler = Raises(cost: 1.35),
        HaltBakery = Earns(32, cost: 0.5, worth: 0.3),
        HaltToys = Earns(86, cost: 1.2, worth: 1.55),
        HaltMortar = Shoots(cost: 1.25),
        HaltWater = Earns(89, cost: 1.4, worth: 1.75),
        HaltClock = Raises(cost: 0.75);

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
            new(Levels: 3, Price: 9_500, Wait: 56, Residents: 3, HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery),
            new(Levels: 5, Price: 1_900_000, Wait: 89, Residents: 3, HaltToys, HaltMortar, HaltWater, HaltClock) { Older = 2 },
        ],
    };
}
