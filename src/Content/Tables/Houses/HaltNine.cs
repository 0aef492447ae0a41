using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Moor and heather, a train that stopped long ago, a signal that still waves.</summary>
public static class HaltNine
{
    public static readonly Room
        HaltTea = Earns(19, cost: 2.4, worth: 2.5),
        HaltGate = Shoots(cost: 1.15),
        HaltTickets = Earns(28, cost: 1.45, worth: 0.75),
        HaltBeds = Raises(cost: 1.95),
        HaltParcels = Earns(29, cost: 0.95, worth: 0.55),
        HaltGarden = Earns(12, cost: 0.65, worth: 0.6),
        HaltBoiler = Raises(cost: 1.85),
        HaltBakery = Earns(19, cost: 0.5, worth: 0.75),
        HaltToys = Earns(38, cost: 0.7, worth: 2.45),
        HaltMortar = Shoots(cost: 1),
        HaltWater = Earns(44, cost: 0.9, worth: 2.4),
        HaltClock = Raises(cost: 0.8);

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
        Start = 6.5,
        Steepness = 0.3,
        Share = 0.19,
        Work = (5, 1, 9),
        OutdoorGrowth = 1.105,
        BareFromStart = HaltGate,
        Rounds =
        [
            new(Levels: 4, Price: 30_000, Wait: 48, Residents: 3, HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery),
            new(Levels: 3, Price: 30_000_000, Wait: 117, Residents: 3, HaltToys, HaltMortar, HaltWater, HaltClock) { Older = 11 },
        ],
    };
}
