using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A ferry aground on a sandbank: a long hull and stepped decks, crabs in single file.</summary>
public static class TheMarigold
{
    public static readonly Room
        ShipGalley = Earns(23, cost: 1.05, worth: 0.45),
        ShipNets = Earns(79, cost: 2, worth: 0.75),
        ShipBunks = Raises(cost: 2.4),
        ShipGun = Shoots(cost: 0.65),
        ShipLaundry = Earns(35, cost: 1.35, worth: 2.05),
        ShipEngine = Raises(cost: 1.25),
        ShipMarket = Earns(82, cost: 2.1, worth: 0.5),
        ShipLemons = Earns(91, cost: 1.65, worth: 1.45),
        ShipSickBay = Raises(cost: 0.95),
        ShipSails = Earns(50, cost: 0.85, worth: 2.4),
        ShipFishTank = Earns(25, cost: 0.65, worth: 0.6),
        ShipBell = Earns(12, cost: 2.2, worth: 0.6),
        ShipMortar = Shoots(cost: 1.7),
        ShipBallroom = Earns(32, cost: 1.4, worth: 2.25),
        ShipBridge = Raises(cost: 0.6);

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
        Start = 8.5,
        Share = 0.1,
        Work = (8, 1.5, 24),
        OutdoorGrowth = 1.055,
        Rounds =
        [
            new(Levels: 8, Price: 188_000, Wait: 166, Residents: 5, ShipGalley, ShipNets, ShipBunks, ShipGun, ShipLaundry, ShipEngine),
            new(Levels: 6, Price: 9_700_000, Wait: 208, Residents: 5, ShipMarket, ShipLemons, ShipSickBay, ShipSails, ShipFishTank) { Older = 11 },
            new(Levels: 17, Price: 350_000_000, Wait: 121, Residents: 5, ShipBell, ShipMortar, ShipBallroom, ShipBridge) { Older = 3 },
        ],
    };
}
