using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A cable-car station in deep snow that climbs a slope, each storey a step further back.</summary>
public static class Cloudnest
{
    public static readonly Room
        PeakSoup = Earns(26),
        PeakGoats = Earns(60),
        PeakBunks = Raises(),
        PeakSnowGun = Shoots(),
        PeakSawmill = Earns(102),
        PeakCheese = Earns(20),
        PeakWinch = Raises(),
        PeakSkis = Earns(26),
        PeakTea = Earns(60),
        PeakBells = Earns(17),
        PeakSauna = Raises(),
        PeakHats = Earns(20),
        PeakKites = Earns(68),
        PeakMortar = Shoots(),
        PeakDogs = Earns(85),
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
        Share = 0.06,
        Work = (10, 1, 32),
        OutdoorGrowth = 1.045,
        Rounds =
        [
            new(Levels: 15, Price: 150_000, Wait: 87, Residents: 6, PeakSoup, PeakGoats, PeakBunks, PeakSnowGun, PeakSawmill),
            new(Levels: 12, Price: 11_000_000, Wait: 149, Residents: 6, PeakCheese, PeakWinch, PeakSkis, PeakTea) { Older = 6 },
            new(Levels: 6, Price: 47_000_000, Wait: 224, Residents: 6, PeakBells, PeakSauna, PeakHats, PeakKites) { Older = 9 },
            new(Levels: 17, Price: 280_000_000, Wait: 127, Residents: 6, PeakMortar, PeakDogs, PeakStars) { Older = 6 },
        ],
    };
}
