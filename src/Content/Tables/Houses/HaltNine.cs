using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Moor and heather, a train that stopped long ago, a signal that still waves.</summary>
public static class HaltNine
{
    public static readonly Room
        HaltTea = Earns(26, cost: 1.1, worth: 0.3),
        HaltGate = Shoots(cost: 0.5),
        HaltTickets = Earns(97, cost: 0.9, worth: 1.85),
        HaltBeds = Raises(cost: 1.85),
        HaltParcels = Earns(34, cost: 0.9, worth: 2.25),
        HaltGarden = Earns(56, cost: 2.2, worth: 1.65),
        HaltBoiler = Raises(cost: 0.7),
        HaltBakery = Earns(60, cost: 0.6, worth: 0.6),
        HaltToys = Earns(72, cost: 0.9, worth: 2.2),
        HaltMortar = Shoots(cost: 1.55),
        HaltWater = Earns(98, cost: 0.5, worth: 1.75),
        HaltClock = Raises(cost: 2.4);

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
        Share = 0.18,
        Work = (5, 1, 9),
        OutdoorGrowth = 1.15,
        BareFromStart = HaltGate,
        Rounds =
        [
            new(Levels: 3, Price: 22_000, Wait: 57, Residents: 3, HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery),
            new(Levels: 3, Price: 10_000_000, Wait: 53, Residents: 3, HaltToys, HaltMortar, HaltWater, HaltClock) { Older = 7 },
        ],
    };
}
