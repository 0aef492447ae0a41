using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A cable-car station in deep snow that climbs a slope, each storey a step further back.</summary>
public static class Cloudnest
{
    public static readonly Room
        PeakSoup = Earns(14, cost: 0.8, worth: 0.7),
        PeakGoats = Earns(35, cost: 2.35, worth: 2.15),
        PeakBunks = Raises(cost: 1.35),
        PeakSnowGun = Shoots(cost: 1.65),
        PeakSawmill = Earns(15, cost: 2.25, worth: 2.3),
        PeakCheese = Earns(16, cost: 2.1, worth: 0.5),
        PeakWinch = Raises(cost: 0.85),
        PeakSkis = Earns(38, cost: 2.1, worth: 2.45),
        PeakTea = Earns(46, cost: 1.55, worth: 2.35),
        PeakBells = Earns(15, cost: 0.7, worth: 0.7),
        PeakSauna = Raises(cost: 1.8),
        PeakHats = Earns(36, cost: 2.4, worth: 0.7),
        PeakKites = Earns(95, cost: 1.3, worth: 2.5),
        PeakMortar = Shoots(cost: 1.35),
        PeakDogs = Earns(83, cost: 2.3, worth: 0.55),
        PeakStars = Raises(cost: 1.7);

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
        Start = 12.5,
        Steepness = 0.55,
        Share = 0.05,
        Work = (10, 1, 32),
        OutdoorGrowth = 1.045,
        Rounds =
        [
            new(Levels: 14, Price: 23_000, Wait: 116, Residents: 6, PeakSoup, PeakGoats, PeakBunks, PeakSnowGun, PeakSawmill),
            new(Levels: 10, Price: 1_400_000, Wait: 150, Residents: 6, PeakCheese, PeakWinch, PeakSkis, PeakTea) { Older = 14 },
            new(Levels: 9, Price: 19_000_000, Wait: 91, Residents: 6, PeakBells, PeakSauna, PeakHats, PeakKites) { Older = 8 },
            new(Levels: 21, Price: 295_000_000, Wait: 152, Residents: 6, PeakMortar, PeakDogs, PeakStars) { Older = 3 },
        ],
    };
}
