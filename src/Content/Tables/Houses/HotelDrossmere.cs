using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A spa palace on the still lake, with two wings and a glass dome.</summary>
public static class HotelDrossmere
{
    public static readonly Room
        SpaBuffet = Earns(18),
        SpaPool = Earns(37),
        SpaSuites = Raises(),
        SpaSoapGun = Shoots(),
        SpaPalms = Earns(82),
        SpaPiano = Raises(),
        SpaMud = Earns(73),
        SpaTailor = Earns(22),
        SpaLift = Raises(),
        SpaCocoa = Earns(48),
        SpaGames = Earns(68),
        SpaBottles = Earns(85),
        SpaCuckoos = Shoots(),
        SpaBalcony = Earns(106),
        SpaLab = Raises(),
        SpaDome = Earns(93);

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
        Share = 0.22,
        Work = (10, 1.5, 36),
        OutdoorGrowth = 1.06,
        Rounds =
        [
            new(Levels: 14, Price: 150_000, Wait: 124, Residents: 6, SpaBuffet, SpaPool, SpaSuites, SpaSoapGun, SpaPalms, SpaPiano),
            new(Levels: 9, Price: 21_000_000, Wait: 162, Residents: 6, SpaMud, SpaTailor, SpaLift, SpaCocoa, SpaGames) { Older = 9 },
            new(Levels: 14, Price: 830_000_000, Wait: 111, Residents: 6, SpaBottles, SpaCuckoos, SpaBalcony, SpaLab, SpaDome) { Older = 4 },
        ],
    };
}
