using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Moor and heather, a train that stopped long ago, a signal that still waves.</summary>
public static class HaltNine
{
    public static readonly Room
        HaltTea = Earns(20, cost: 1.8, worth: 2.35),
        HaltGate = Shoots(cost: 0.95),
        HaltTickets = Earns(37, cost: 2.35, worth: 1.7),
        HaltBeds = Raises(cost: 1.8),
        HaltParcels = Earns(37, cost: 1.45, worth: 2.4),
        HaltGarden = Earns(69, cost: 0.75, worth: 0.5),
        HaltBoiler = Raises(cost: 2.4),
        HaltBakery = Earns(66, cost: 0.65, worth: 0.65),
        HaltToys = Earns(35, cost: 1.15, worth: 2.5),
        HaltMortar = Shoots(cost: 0.95),
        HaltWater = Earns(49, cost: 0.7, worth: 2),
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
        Start = 3.5,
        Share = 0.2,
        Work = (5, 1, 9),
        OutdoorGrowth = 1.105,
        BareFromStart = HaltGate,
        Rounds =
        [
            new(Levels: 4, Price: 5_200, Wait: 50, Residents: 3, HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery),
            new(Levels: 7, Price: 1_400_000, Wait: 105, Residents: 3, HaltToys, HaltMortar, HaltWater, HaltClock) { Older = 6 },
        ],
    };
}
