using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A cable-car station in deep snow that climbs a slope, each storey a step further back.</summary>
public static class Cloudnest
{
    public static readonly Room
        PeakSoup = Earns(16, cost: 0.65, worth: 0.6),
        PeakGoats = Earns(39, cost: 1.6, worth: 2.45),
        PeakBunks = Raises(cost: 0.55),
        PeakSnowGun = Shoots(cost: 1.5),
        PeakSawmill = Earns(37, cost: 1.9, worth: 1.75),
        PeakCheese = Earns(22, cost: 0.85, worth: 0.45),
        PeakWinch = Raises(cost: 1.5),
        PeakSkis = Earns(50, cost: 2.05, worth: 2.35),
        PeakTea = Earns(62, cost: 1.35, worth: 1.5),
        PeakBells = Earns(22, cost: 0.75, worth: 1.45),
        PeakSauna = Raises(cost: 2.2),
        PeakHats = Earns(28, cost: 2.2, worth: 0.45),
        PeakKites = Earns(83, cost: 2.2, worth: 2.5),
        PeakMortar = Shoots(cost: 2.05),
        PeakDogs = Earns(65, cost: 2.05, worth: 0.45),
        PeakStars = Raises(cost: 2.05);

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
            new(Levels: 15, Price: 39_000, Wait: 148, Residents: 6, PeakSoup, PeakGoats, PeakBunks, PeakSnowGun, PeakSawmill),
            new(Levels: 10, Price: 2_600_000, Wait: 168, Residents: 6, PeakCheese, PeakWinch, PeakSkis, PeakTea) { Older = 10 },
            new(Levels: 8, Price: 51_000_000, Wait: 102, Residents: 6, PeakBells, PeakSauna, PeakHats, PeakKites) { Older = 6 },
            new(Levels: 22, Price: 220_000_000, Wait: 127, Residents: 6, PeakMortar, PeakDogs, PeakStars) { Older = 3 },
        ],
    };
}
