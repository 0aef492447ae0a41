using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Moor and heather, a train that stopped long ago, a signal that still waves.</summary>
public static class HaltNine
{
    public static readonly Room
        HaltTea = Earns(27, cost: 1.45, worth: 2.5),
        HaltGate = Shoots(cost: 0.6),
        HaltTickets = Earns(94, cost: 1.45, worth: 0.75),
        HaltBeds = Raises(cost: 2.15),
        HaltParcels = Earns(38, cost: 0.6, worth: 0.45),
        HaltGarden = Earns(58, cost: 1.05, worth: 2.5),
        HaltBoiler = Raises(cost: 1.85),
        HaltBakery = Earns(86, cost: 0.5, worth: 0.5),
        HaltToys = Earns(38, cost: 0.75, worth: 1.4),
        HaltMortar = Shoots(cost: 0.95),
        HaltWater = Earns(92, cost: 0.7, worth: 2.35),
        HaltClock = Raises(cost: 0.95);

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
            new(Levels: 3, Price: 14_000, Wait: 76, Residents: 3, HaltTea, HaltGate, HaltTickets, HaltBeds, HaltParcels, HaltGarden, HaltBoiler, HaltBakery),
            new(Levels: 3, Price: 4_200_000, Wait: 99, Residents: 3, HaltToys, HaltMortar, HaltWater, HaltClock) { Older = 7 },
        ],
    };
}
