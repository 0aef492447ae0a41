using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A ferry aground on a sandbank: a long hull and stepped decks, crabs in single file.</summary>
public static class TheMarigold
{
    public static readonly Room
        ShipGalley = Earns(23, cost: 0.5, worth: 0.45),
        ShipNets = Earns(100, cost: 2.1, worth: 0.8),
        ShipBunks = Raises(cost: 1.7),
        ShipGun = Shoots(cost: 0.5),
        ShipLaundry = Earns(36, cost: 1.15, worth: 1.2),
        ShipEngine = Raises(cost: 1),
        ShipMarket = Earns(82, cost: 2.2, worth: 0.45),
        ShipLemons = Earns(90, cost: 2.2, worth: 2.5),
        ShipSickBay = Raises(cost: 1),
        ShipSails = Earns(42, cost: 0.9, worth: 2.45),
        ShipFishTank = Earns(25, cost: 0.5, worth: 0.5),
        ShipBell = Earns(30, cost: 1.6, worth: 0.5),
        ShipMortar = Shoots(cost: 0.8),
        ShipBallroom = Earns(49, cost: 1.5, worth: 2.5),
        ShipBridge = Raises(cost: 0.5);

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
            new(Levels: 7, Price: 460_000, Wait: 199, Residents: 5, ShipGalley, ShipNets, ShipBunks, ShipGun, ShipLaundry, ShipEngine),
            new(Levels: 6, Price: 19_800_000, Wait: 200, Residents: 5, ShipMarket, ShipLemons, ShipSickBay, ShipSails, ShipFishTank) { Older = 5 },
            new(Levels: 24, Price: 180_000_000, Wait: 101, Residents: 5, ShipBell, ShipMortar, ShipBallroom, ShipBridge) { Older = 2 },
        ],
    };
}
