using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A ferry aground on a sandbank: a long hull and stepped decks, crabs in single file.</summary>
public static class TheMarigold
{
    public static readonly Room
        ShipGalley = Earns(23),
        ShipNets = Earns(100),
        ShipBunks = Raises(),
        ShipGun = Shoots(),
        ShipLaundry = Earns(59),
        ShipEngine = Raises(),
        ShipMarket = Earns(67),
        ShipLemons = Earns(75),
        ShipSickBay = Raises(),
        ShipSails = Earns(37),
        ShipFishTank = Earns(28),
        ShipBell = Earns(36),
        ShipMortar = Shoots(),
        ShipBallroom = Earns(66),
        ShipBridge = Raises();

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
