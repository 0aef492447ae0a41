using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A spa palace on the still lake, with two wings and a glass dome.</summary>
public static class HotelDrossmere
{
    public static readonly Room
        SpaBuffet = Earns(26, cost: 1.2, worth: 0.45),
        SpaPool = Earns(31, cost: 2.1, worth: 0.55),
        SpaSuites = Raises(cost: 1.9),
        SpaSoapGun = Shoots(cost: 2.2),
        SpaPalms = Earns(45, cost: 2.2, worth: 0.9),
        SpaPiano = Raises(cost: 1.55),
        SpaMud = Earns(40, cost: 1.85, worth: 1.1),
        SpaTailor = Earns(22, cost: 2.1, worth: 0.55),
        SpaLift = Raises(cost: 1.45),
        SpaCocoa = Earns(24, cost: 0.95, worth: 0.75),
        SpaGames = Earns(86, cost: 1.1, worth: 1.45),
        SpaBottles = Earns(23, cost: 2.2, worth: 0.45),
        SpaCuckoos = Shoots(cost: 1.6),
        SpaBalcony = Earns(101, cost: 2.05, worth: 0.7),
        SpaLab = Raises(cost: 0.9),
        SpaDome = Earns(77, cost: 1.2, worth: 1.25);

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
        Share = 0.07,
        Work = (10, 1.5, 36),
        OutdoorGrowth = 1.06,
        Rounds =
        [
            new(Levels: 13, Price: 130_000, Wait: 134, Residents: 6, SpaBuffet, SpaPool, SpaSuites, SpaSoapGun, SpaPalms, SpaPiano),
            new(Levels: 6, Price: 6_000_000, Wait: 190, Residents: 6, SpaMud, SpaTailor, SpaLift, SpaCocoa, SpaGames) { Older = 13 },
            new(Levels: 14, Price: 230_000_000, Wait: 113, Residents: 6, SpaBottles, SpaCuckoos, SpaBalcony, SpaLab, SpaDome) { Older = 4 },
        ],
    };
}
