using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A ferry aground on a sandbank: a long hull and stepped decks, crabs in single file.</summary>
public static class TheMarigold
{
    public static readonly Room
        ShipGalley = Earns(23, cost: 0.65, worth: 0.55),
        ShipNets = Earns(100, cost: 1.45, worth: 2.15),
        ShipBunks = Raises(cost: 1.45),
        ShipGun = Shoots(cost: 1),
        ShipLaundry = Earns(36, cost: 1.15, worth: 1.2),
        ShipEngine = Raises(cost: 0.75),
        ShipMarket = Earns(82, cost: 1.8, worth: 0.95),
        ShipLemons = Earns(90, cost: 1.25, worth: 2.5),
        ShipSickBay = Raises(cost: 1.55),
        ShipSails = Earns(42, cost: 0.75, worth: 0.4),
        ShipFishTank = Earns(25, cost: 0.7, worth: 0.6),
        ShipBell = Earns(30, cost: 0.95, worth: 0.65),
        ShipMortar = Shoots(cost: 1),
        ShipBallroom = Earns(49, cost: 1.4, worth: 1.6),
        ShipBridge = Raises(cost: 0.65);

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
            new(Levels: 6, Price: 6_700_000, Wait: 198, Residents: 5, ShipMarket, ShipLemons, ShipSickBay, ShipSails, ShipFishTank) { Older = 5 },
            new(Levels: 24, Price: 230_000_000, Wait: 61, Residents: 5, ShipBell, ShipMortar, ShipBallroom, ShipBridge) { Older = 2 },
        ],
    };
}
