using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Moor and heather, a train that stopped long ago, a signal that still waves.</summary>
public static class HaltNine
{
    public static readonly Room
        HaltTea = Earns(18, cost: 2.25, worth: 2.4),
        HaltGate = Shoots(cost: 1.2),
        HaltTickets = Earns(25, cost: 1.55, worth: 0.7),
        HaltBeds = Raises(cost: 1.95),
        HaltParcels = Earns(33, cost: 1.1, worth: 0.6),
        HaltGarden = Earns(34, cost: 0.9, worth: 0.5),
        HaltBoiler = Raises(cost: 2.4),
        HaltBakery = Earns(22, cost: 0.5, worth: 0.55),
        HaltToys = Earns(32, cost: 0.95, worth: 1.35),
        HaltMortar = Shoots(cost: 0.85),
        HaltWater = Earns(56, cost: 0.95, worth: 2.35),
        HaltClock = Raises(cost: 0.65);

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
        Start = 4,
        Steepness = 0.4,
        Share = 0.12,
        Work = (5, 1, 9),
        OutdoorGrowth = 1.105,
        BareFromStart = HaltGate,
        Rounds =
        [
            new(Levels: 4, Price: 16_000, Wait: 51, Residents: 3, HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery),
            new(Levels: 4, Price: 5_900_000, Wait: 100, Residents: 3, HaltToys, HaltMortar, HaltWater, HaltClock) { Older = 9 },
        ],
    };
}
