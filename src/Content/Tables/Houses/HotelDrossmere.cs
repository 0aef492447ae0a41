using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A spa palace on the still lake, with two wings and a glass dome.</summary>
public static class HotelDrossmere
{
    public static readonly Room
        SpaBuffet = Earns(20),
        SpaPool = Earns(26),
        SpaSuites = Raises(),
        SpaSoapGun = Shoots(),
        SpaPalms = Earns(68),
        SpaPiano = Raises(),
        SpaMud = Earns(102),
        SpaTailor = Earns(26),
        SpaLift = Raises(),
        SpaCocoa = Earns(60),
        SpaGames = Earns(68),
        SpaBottles = Earns(42),
        SpaCuckoos = Shoots(),
        SpaBalcony = Earns(85),
        SpaLab = Raises(),
        SpaDome = Earns(85);

    public static readonly House House = new()
    {
        Id = "Level6",
        Level = 6,
        Guest = Residents.Countess,
        GuestRound = 3,
        Plan =
        [
            new(3, 0, SpaLab, SpaDome, SpaCuckoos),
            new(2, 0, SpaBottles, Landing, SpaLift),
            new(1, 0, SpaCocoa, SpaSuites, Landing, SpaPiano, SpaGames),
            new(1, -1, SpaBalcony),
            new(0, 0, SpaMud, SpaPool, Hall, SpaBuffet, SpaTailor),
            new(0, -1, SpaPalms, null, Porch, null, SpaSoapGun),
        ],
        Share = 0.08,
        Work = (10, 1.5, 36),
        OutdoorGrowth = 1.06,
        Rounds =
        [
            new(Levels: 16, Price: 480_000, Wait: 153, Residents: 6, SpaBuffet, SpaPool, SpaSuites, SpaSoapGun, SpaPalms, SpaPiano),
            new(Levels: 12, Price: 25_000_000, Wait: 162, Residents: 6, SpaMud, SpaTailor, SpaLift, SpaCocoa, SpaGames) { Older = 10 },
            new(Levels: 10, Price: 370_000_000, Wait: 138, Residents: 6, SpaBottles, SpaCuckoos, SpaBalcony, SpaLab, SpaDome) { Older = 7 },
        ],
    };
}
