using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A cable-car station in deep snow that climbs a slope, each storey a step further back.</summary>
public static class Cloudnest
{
    public static readonly Room
        PeakSoup = Earns(14, cost: 0.75, worth: 0.7),
        PeakGoats = Earns(35, cost: 2.35, worth: 2.15),
        PeakBunks = Raises(cost: 1.5),
        PeakSnowGun = Shoots(cost: 1.55),
        PeakSawmill = Earns(18, cost: 1.95, worth: 2.3),
        PeakCheese = Earns(14, cost: 1.65, worth: 0.5),
        PeakWinch = Raises(cost: 0.85),
        PeakSkis = Earns(38, cost: 2, worth: 2.5),
        PeakTea = Earns(56, cost: 1.55, worth: 2.5),
        PeakBells = Earns(16, cost: 0.6, worth: 0.75),
        PeakSauna = Raises(cost: 1.75),
        PeakHats = Earns(33, cost: 1.95, worth: 0.65),
        PeakKites = Earns(94, cost: 1.45, worth: 2.5),
        PeakMortar = Shoots(cost: 1.2),
        PeakDogs = Earns(76, cost: 2.4, worth: 0.5),
        PeakStars = Raises(cost: 2.15);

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
        Start = 12,
        Share = 0.09,
        Work = (10, 1, 32),
        OutdoorGrowth = 1.045,
        Rounds =
        [
            new(Levels: 14, Price: 24_000, Wait: 93, Residents: 6, PeakSoup, PeakGoats, PeakBunks, PeakSnowGun, PeakSawmill),
            new(Levels: 10, Price: 1_200_000, Wait: 130, Residents: 6, PeakCheese, PeakWinch, PeakSkis, PeakTea) { Older = 12 },
            new(Levels: 11, Price: 17_000_000, Wait: 93, Residents: 6, PeakBells, PeakSauna, PeakHats, PeakKites) { Older = 7 },
            new(Levels: 20, Price: 250_000_000, Wait: 146, Residents: 6, PeakMortar, PeakDogs, PeakStars) { Older = 3 },
        ],
    };
}
