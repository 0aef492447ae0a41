using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A spa palace on the still lake, with two wings and a glass dome.</summary>
public static class HotelDrossmere
{
    public static readonly Room
        SpaBuffet = Earns(20, cost: 0.62, worth: 0.38),
        SpaPool = Earns(49, cost: 0.96, worth: 0.93),
        SpaSuites = Raises(cost: 1.3),
        SpaSoapGun = Shoots(cost: 1),
        SpaPalms = Earns(63, cost: 1.09, worth: 1.19),
        SpaPiano = Raises(cost: 1.3),
        SpaMud = Earns(89, cost: 1.30, worth: 1.69),
        SpaTailor = Earns(22, cost: 0.65, worth: 0.42),
        SpaLift = Raises(cost: 1.3),
        SpaCocoa = Earns(45, cost: 0.92, worth: 0.85),
        SpaGames = Earns(54, cost: 1.01, worth: 1.02),
        SpaBottles = Earns(68, cost: 1.14, worth: 1.29),
        SpaCuckoos = Shoots(cost: 1),
        SpaBalcony = Earns(95, cost: 1.34, worth: 1.80),
        SpaLab = Raises(cost: 1.3),
        SpaDome = Earns(88, cost: 1.29, worth: 1.67);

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
