using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A spa palace on the still lake, with two wings and a glass dome.</summary>
public static class HotelDrossmere
{
    public static readonly Room
        SpaBuffet = Earns(20),
        SpaPool = Earns(49),
        SpaSuites = Raises(),
        SpaSoapGun = Shoots(),
        SpaPalms = Earns(63),
        SpaPiano = Raises(),
        SpaMud = Earns(89),
        SpaTailor = Earns(22),
        SpaLift = Raises(),
        SpaCocoa = Earns(45),
        SpaGames = Earns(54),
        SpaBottles = Earns(68),
        SpaCuckoos = Shoots(),
        SpaBalcony = Earns(95),
        SpaLab = Raises(),
        SpaDome = Earns(88);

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
        Share = 0.14,
        Work = (10, 1.5, 36),
        OutdoorGrowth = 1.06,
        Rounds =
        [
            new(Levels: 14, Price: 73_000, Wait: 134, Residents: 6, SpaBuffet, SpaPool, SpaSuites, SpaSoapGun, SpaPalms, SpaPiano),
            new(Levels: 8, Price: 8_600_000, Wait: 159, Residents: 6, SpaMud, SpaTailor, SpaLift, SpaCocoa, SpaGames) { Older = 20 },
            new(Levels: 12, Price: 380_000_000, Wait: 142, Residents: 6, SpaBottles, SpaCuckoos, SpaBalcony, SpaLab, SpaDome) { Older = 4 },
        ],
    };
}
