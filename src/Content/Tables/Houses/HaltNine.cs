using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Moor and heather, a train that stopped long ago, a signal that still waves.</summary>
public static class HaltNine
{
    public static readonly Room
        HaltTea = Earns(15, cost: 1.05, worth: 1),
        HaltGate = Shoots(cost: 0.6),
        HaltTickets = Earns(63, cost: 0.85, worth: 2.35),
        HaltBeds = Raises(cost: 1.7),
        HaltParcels = Earns(11, cost: 0.5, worth: 0.65),
        HaltGarden = Earns(52, cost: 2.1, worth: 2),
        HaltBoiler = Raises(cost: 0.95),
        HaltBakery = Earns(158, cost: 0.75, worth: 0.6),
        HaltToys = Earns(38, cost: 0.5, worth: 2.05),
        HaltMortar = Shoots(cost: 1.9),
        HaltWater = Earns(92, cost: 0.5, worth: 2.2),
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
            new(Levels: 3, Price: 23_000, Wait: 51, Residents: 3, HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery),
            new(Levels: 3, Price: 9_000_000, Wait: 49, Residents: 3, HaltToys, HaltMortar, HaltWater, HaltClock) { Older = 7 },
        ],
    };
}
