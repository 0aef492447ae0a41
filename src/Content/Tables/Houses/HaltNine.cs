using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Moor and heather, a train that stopped long ago, a signal that still waves.</summary>
public static class HaltNine
{
    public static readonly Room
        HaltTea = Earns(27, cost: 1.55, worth: 0.8),
        HaltGate = Shoots(cost: 1.15),
        HaltTickets = Earns(94, cost: 1.45, worth: 2.25),
        HaltBeds = Raises(cost: 2.2),
        HaltParcels = Earns(38, cost: 0.6, worth: 0.75),
        HaltGarden = Earns(58, cost: 1.05, worth: 1.7),
        HaltBoiler = Raises(cost: 2.2),
        HaltBakery = Earns(86, cost: 0.5, worth: 0.7),
        HaltToys = Earns(38, cost: 0.85, worth: 2),
        HaltMortar = Shoots(cost: 1.1),
        HaltWater = Earns(92, cost: 0.85, worth: 2.5),
        HaltClock = Raises(cost: 1.1);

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
            new(Levels: 3, Price: 14_000, Wait: 65, Residents: 3, HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery),
            new(Levels: 3, Price: 3_900_000, Wait: 89, Residents: 3, HaltToys, HaltMortar, HaltWater, HaltClock) { Older = 7 },
        ],
    };
}
