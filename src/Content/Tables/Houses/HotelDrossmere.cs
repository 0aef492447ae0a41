using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A spa palace on the still lake, with two wings and a glass dome.</summary>
public static class HotelDrossmere
{
    public static readonly Room
        SpaBuffet = Earns(14, cost: 1.9, worth: 0.7),
        SpaPool = Earns(40, cost: 2.4, worth: 0.55),
        SpaSuites = Raises(cost: 1.95),
        SpaSoapGun = Shoots(cost: 1.2),
        SpaPalms = Earns(45, cost: 2.35, worth: 1.85),
        SpaPiano = Raises(cost: 0.95),
        SpaMud = Earns(22, cost: 2.15, worth: 0.65),
        SpaTailor = Earns(13, cost: 1.35, worth: 1),
        SpaLift = Raises(cost: 1.1),
        SpaCocoa = Earns(15, cost: 1, worth: 1.1),
        SpaGames = Earns(69, cost: 1, worth: 1.65),
        SpaBottles = Earns(18, cost: 2.15, worth: 0.5),
        SpaCuckoos = Shoots(cost: 2.35),
        SpaBalcony = Earns(85, cost: 0.9, worth: 0.95),
        SpaLab = Raises(cost: 0.6),
        SpaDome = Earns(41, cost: 1.15, worth: 2.45);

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
        Start = 4,
        Share = 0.13,
        Work = (10, 1.5, 36),
        OutdoorGrowth = 1.055,
        Rounds =
        [
            new(Levels: 16, Price: 100_000, Wait: 110, Residents: 6, SpaBuffet, SpaPool, SpaSuites, SpaSoapGun, SpaPalms, SpaPiano),
            new(Levels: 9, Price: 7_600_000, Wait: 158, Residents: 6, SpaMud, SpaTailor, SpaLift, SpaCocoa, SpaGames) { Older = 13 },
            new(Levels: 12, Price: 350_000_000, Wait: 132, Residents: 6, SpaBottles, SpaCuckoos, SpaBalcony, SpaLab, SpaDome) { Older = 7 },
        ],
    };
}
