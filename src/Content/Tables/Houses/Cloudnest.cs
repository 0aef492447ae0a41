using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A cable-car station in deep snow that climbs a slope, each storey a step further back.</summary>
public static class Cloudnest
{
    public static readonly Room
        PeakSoup = Earns(16, cost: 0.65, worth: 0.45),
        PeakGoats = Earns(39, cost: 2.15, worth: 2.55),
        PeakBunks = Raises(cost: 0.55),
        PeakSnowGun = Shoots(cost: 1.15),
        PeakSawmill = Earns(37, cost: 1.55, worth: 2),
        PeakCheese = Earns(22, cost: 0.9, worth: 0.8),
        PeakWinch = Raises(cost: 1.75),
        PeakSkis = Earns(50, cost: 1.4, worth: 0.95),
        PeakTea = Earns(62, cost: 1.25, worth: 2),
        PeakBells = Earns(22, cost: 1.35, worth: 1.05),
        PeakSauna = Raises(cost: 0.8),
        PeakHats = Earns(28, cost: 1.35, worth: 0.75),
        PeakKites = Earns(83, cost: 1.15, worth: 2.15),
        PeakMortar = Shoots(cost: 2.05),
        PeakDogs = Earns(65, cost: 2.2, worth: 2.4),
        PeakStars = Raises(cost: 1.25);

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
            new(Levels: 15, Price: 100_000, Wait: 92, Residents: 6, PeakSoup, PeakGoats, PeakBunks, PeakSnowGun, PeakSawmill),
            new(Levels: 10, Price: 2_200_000, Wait: 110, Residents: 6, PeakCheese, PeakWinch, PeakSkis, PeakTea) { Older = 10 },
            new(Levels: 8, Price: 52_000_000, Wait: 129, Residents: 6, PeakBells, PeakSauna, PeakHats, PeakKites) { Older = 6 },
            new(Levels: 22, Price: 230_000_000, Wait: 88, Residents: 6, PeakMortar, PeakDogs, PeakStars) { Older = 3 },
        ],
    };
}
