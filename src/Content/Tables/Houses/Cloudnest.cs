using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A cable-car station in deep snow that climbs a slope, each storey a step further back.</summary>
public static class Cloudnest
{
    public static readonly Room
        PeakSoup = Earns(200, 16.5, 13),
        PeakGoats = Earns(270, 16.3, 30),
        PeakBunks = Raises(620),
        PeakSnowGun = Shoots(1100, 35),
        PeakSawmill = Earns(3500, 22, 64),
        PeakCheese = Earns(95_000, 510, 26),
        PeakWinch = Raises(250_000),
        PeakSkis = Earns(270_000, 470, 52),
        PeakTea = Earns(290_000, 560, 109),
        PeakBells = Earns(1_900_000, 3200, 31),
        PeakSauna = Raises(2_100_000),
        PeakHats = Earns(3_300_000, 4700, 45),
        PeakKites = Earns(4_600_000, 5800, 150),
        PeakMortar = Shoots(6_000_000, 35_000),
        PeakDogs = Earns(39_000_000, 5700, 129),
        PeakStars = Raises(57_000_000);

    public static readonly House House = new()
    {
        Id = "Level5",
        Level = 5,
        Resident = Residents.Dorle,
        Guest = Residents.Nettle,
        GuestRound = 4,
        Forward = 1.95f,
        Plan =
        [
            new(3, 4, PeakStars),
            new(3, 3, PeakDogs, Landing, PeakMortar),
            new(2, 2, PeakKites, PeakSauna, Landing, PeakBells, PeakHats),
            new(1, 1, PeakSkis, PeakCheese, Landing, PeakWinch, PeakTea),
            new(0, 0, PeakSawmill, PeakBunks, Hall, PeakSoup, null),
            new(0, -1, PeakSnowGun, Porch, PeakGoats),
        ],
        Share = 0.06,
        Work = (10, 1, 32),
        OutdoorGrowth = 1.045,
        Rounds =
        [
            new(Levels: 15, Price: 370_000, Worth: 790, Residents: 6, PeakSoup, PeakGoats, PeakBunks, PeakSnowGun, PeakSawmill),
            new(Levels: 12, Price: 9_700_000, Worth: 8100, Residents: 6, PeakCheese, PeakWinch, PeakSkis, PeakTea) { Older = 4 },
            new(Levels: 5, Price: 82_000_000, Worth: 24_000, Residents: 6, PeakBells, PeakSauna, PeakHats, PeakKites) { Older = 8 },
            new(Levels: 17, Price: 300_000_000, Worth: 110_000, Residents: 6, PeakMortar, PeakDogs, PeakStars) { Older = 6 },
        ],
    };
}
