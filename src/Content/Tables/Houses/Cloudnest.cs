using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A cable-car station in deep snow that climbs a slope, each storey a step further back.</summary>
public static class Cloudnest
{
    public static readonly Room
        PeakSoup = Earns(24),
        PeakGoats = Earns(60),
        PeakBunks = Raises(),
        PeakSnowGun = Shoots(),
        PeakSawmill = Earns(87),
        PeakCheese = Earns(22),
        PeakWinch = Raises(),
        PeakSkis = Earns(29),
        PeakTea = Earns(55),
        PeakBells = Earns(22),
        PeakSauna = Raises(),
        PeakHats = Earns(22),
        PeakKites = Earns(54),
        PeakMortar = Shoots(),
        PeakDogs = Earns(58),
        PeakStars = Raises();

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
        Share = 0.05,
        Work = (10, 1, 32),
        OutdoorGrowth = 1.045,
        Rounds =
        [
            new(Levels: 17, Price: 190_000, Wait: 65, Residents: 6, PeakSoup, PeakGoats, PeakBunks, PeakSnowGun, PeakSawmill),
            new(Levels: 13, Price: 12_000_000, Wait: 130, Residents: 6, PeakCheese, PeakWinch, PeakSkis, PeakTea) { Older = 8 },
            new(Levels: 5, Price: 63_000_000, Wait: 153, Residents: 6, PeakBells, PeakSauna, PeakHats, PeakKites) { Older = 14 },
            new(Levels: 24, Price: 770_000_000, Wait: 106, Residents: 6, PeakMortar, PeakDogs, PeakStars) { Older = 6 },
        ],
    };
}
