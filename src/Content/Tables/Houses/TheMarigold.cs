using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A ferry aground on a sandbank: a long hull and stepped decks, crabs in single file.</summary>
public static class TheMarigold
{
    public static readonly Room
        ShipGalley = Earns(23, cost: 0.68, worth: 0.47),
        ShipNets = Earns(100, cost: 1.43, worth: 2.03),
        ShipBunks = Raises(cost: 1.3),
        ShipGun = Shoots(cost: 1),
        ShipLaundry = Earns(59, cost: 1.10, worth: 1.20),
        ShipEngine = Raises(cost: 1.3),
        ShipMarket = Earns(67, cost: 1.17, worth: 1.36),
        ShipLemons = Earns(75, cost: 1.24, worth: 1.53),
        ShipSickBay = Raises(cost: 1.3),
        ShipSails = Earns(37, cost: 0.87, worth: 0.75),
        ShipFishTank = Earns(28, cost: 0.75, worth: 0.57),
        ShipBell = Earns(36, cost: 0.86, worth: 0.73),
        ShipMortar = Shoots(cost: 1),
        ShipBallroom = Earns(66, cost: 1.16, worth: 1.34),
        ShipBridge = Raises(cost: 1.3);

    public static readonly House House = new()
    {
        Id = "Level4",
        Level = 4,
        Resident = Residents.Fenn,
        Guest = Residents.Admiral,
        GuestRound = 3,
        Plan =
        [
            new(3, 0, null, ShipBridge, ShipMortar),
            new(2, 0, ShipLemons, ShipBallroom, Landing, ShipFishTank, null),
            new(1, 0, ShipSails, ShipBunks, Landing, ShipSickBay, ShipGun),
            new(0, 0, ShipEngine, ShipLaundry, Hall, ShipGalley, ShipNets),
            new(0, -1, ShipMarket, Porch, ShipBell),
        ],
        Share = 0.13,
        Work = (8, 1.5, 24),
        OutdoorGrowth = 1.055,
        Rounds =
        [
            new(Levels: 7, Price: 320_000, Wait: 188, Residents: 5, ShipGalley, ShipNets, ShipBunks, ShipGun, ShipLaundry, ShipEngine),
            new(Levels: 8, Price: 6_800_000, Wait: 174, Residents: 5, ShipMarket, ShipLemons, ShipSickBay, ShipSails, ShipFishTank) { Older = 5 },
            new(Levels: 19, Price: 220_000_000, Wait: 94, Residents: 5, ShipBell, ShipMortar, ShipBallroom, ShipBridge) { Older = 2 },
        ],
    };
}
