using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A ferry aground on a sandbank: a long hull and stepped decks, crabs in single file.</summary>
public static class TheMarigold
{
    public static readonly Room
        ShipGalley = Earns(130, 14.8, 13),
        ShipNets = Earns(140, 17, 28),
        ShipBunks = Raises(470),
        ShipGun = Shoots(660, 30),
        ShipLaundry = Earns(2000, 27, 56),
        ShipEngine = Raises(7500),
        ShipMarket = Earns(28_000, 170, 31),
        ShipLemons = Earns(68_000, 510, 35),
        ShipSickBay = Raises(83_000),
        ShipSails = Earns(97_000, 250, 60),
        ShipFishTank = Earns(120_000, 250, 106),
        ShipBell = Earns(370_000, 910, 38),
        ShipMortar = Shoots(410_000, 1400),
        ShipBallroom = Earns(2_000_000, 4500, 79),
        ShipBridge = Raises(3_800_000);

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
            new(Levels: 8, Price: 145_000, Worth: 220, Residents: 5, ShipGalley, ShipNets, ShipBunks, ShipGun, ShipLaundry, ShipEngine),
            new(Levels: 5, Price: 2_700_000, Worth: 1300, Residents: 5, ShipMarket, ShipLemons, ShipSickBay, ShipSails, ShipFishTank) { Older = 8 },
            new(Levels: 7, Price: 22_000_000, Worth: 9100, Residents: 5, ShipBell, ShipMortar, ShipBallroom, ShipBridge) { Older = 5 },
        ],
    };
}
