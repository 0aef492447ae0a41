using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A spa palace on the still lake, with two wings and a glass dome.</summary>
public static class HotelDrossmere
{
    public static readonly Room
        SpaBuffet = Earns(24, cost: 0.6, worth: 0.4),
        SpaPool = Earns(38, cost: 0.95, worth: 0.95),
        SpaSuites = Raises(cost: 1),
        SpaSoapGun = Shoots(cost: 1),
        SpaPalms = Earns(63, cost: 1.1, worth: 1.2),
        SpaPiano = Raises(cost: 1),
        SpaMud = Earns(88, cost: 1.8, worth: 1.45),
        SpaTailor = Earns(22, cost: 0.7, worth: 0.4),
        SpaLift = Raises(cost: 1),
        SpaCocoa = Earns(50, cost: 1.05, worth: 0.85),
        SpaGames = Earns(45, cost: 0.75, worth: 0.9),
        SpaBottles = Earns(62, cost: 1.4, worth: 0.7),
        SpaCuckoos = Shoots(cost: 0.95),
        SpaBalcony = Earns(95, cost: 0.9, worth: 1.1),
        SpaLab = Raises(cost: 1.75),
        SpaDome = Earns(100, cost: 1.55, worth: 1.2);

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
            new(Levels: 8, Price: 8_600_000, Wait: 171, Residents: 6, SpaMud, SpaTailor, SpaLift, SpaCocoa, SpaGames) { Older = 20 },
            new(Levels: 12, Price: 350_000_000, Wait: 112, Residents: 6, SpaBottles, SpaCuckoos, SpaBalcony, SpaLab, SpaDome) { Older = 5 },
        ],
    };
}
