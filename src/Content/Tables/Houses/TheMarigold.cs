using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A ferry aground on a sandbank: a long hull and stepped decks, crabs in single file.</summary>
public static class TheMarigold
{
    public static readonly Room
        ShipGalley = Earns(17),
        ShipNets = Earns(102),
        ShipBunks = Raises(),
        ShipGun = Shoots(),
        ShipLaundry = Earns(17),
        ShipEngine = Raises(),
        ShipMarket = Earns(68),
        ShipLemons = Earns(68),
        ShipSickBay = Raises(),
        ShipSails = Earns(17),
        ShipFishTank = Earns(20),
        ShipBell = Earns(60),
        ShipMortar = Shoots(),
        ShipBallroom = Earns(60),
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
            new(Levels: 10, Price: 75_000, Wait: 169, Residents: 5, ShipGalley, ShipNets, ShipBunks, ShipGun, ShipLaundry, ShipEngine),
            new(Levels: 7, Price: 2_000_000, Wait: 158, Residents: 5, ShipMarket, ShipLemons, ShipSickBay, ShipSails, ShipFishTank) { Older = 8 },
            new(Levels: 7, Price: 80_000_000, Wait: 194, Residents: 5, ShipBell, ShipMortar, ShipBallroom, ShipBridge) { Older = 4 },
        ],
    };
}
