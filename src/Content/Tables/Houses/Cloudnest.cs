using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A cable-car station in deep snow that climbs a slope, each storey a step further back.</summary>
public static class Cloudnest
{
    public static readonly Room
        PeakSoup = Earns(18, cost: 0.65, worth: 0.45),
        PeakGoats = Earns(60, cost: 1.2, worth: 1.3),
        PeakBunks = Raises(cost: 1.3),
        PeakSnowGun = Shoots(cost: 1),
        PeakSawmill = Earns(49, cost: 1.3, worth: 1.65),
        PeakCheese = Earns(26, cost: 0.8, worth: 0.65),
        PeakWinch = Raises(cost: 1.3),
        PeakSkis = Earns(33, cost: 0.9, worth: 0.8),
        PeakTea = Earns(76, cost: 1.35, worth: 1.4),
        PeakBells = Earns(26, cost: 0.8, worth: 0.65),
        PeakSauna = Raises(cost: 1.45),
        PeakHats = Earns(26, cost: 0.85, worth: 1.1),
        PeakKites = Earns(76, cost: 1.35, worth: 1.15),
        PeakMortar = Shoots(cost: 1.2),
        PeakDogs = Earns(51, cost: 2, worth: 1.85),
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
            new(Levels: 16, Price: 96_000, Wait: 79, Residents: 6, PeakSoup, PeakGoats, PeakBunks, PeakSnowGun, PeakSawmill),
            new(Levels: 13, Price: 3_300_000, Wait: 114, Residents: 6, PeakCheese, PeakWinch, PeakSkis, PeakTea) { Older = 12 },
            new(Levels: 5, Price: 74_000_000, Wait: 150, Residents: 6, PeakBells, PeakSauna, PeakHats, PeakKites) { Older = 8 },
            new(Levels: 17, Price: 380_000_000, Wait: 112, Residents: 6, PeakMortar, PeakDogs, PeakStars) { Older = 4 },
        ],
    };
}
