using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>A spa palace on the still lake, with two wings and a glass dome.</summary>
public static class HotelDrossmere
{
    public static readonly Room
        SpaBuffet = Earns(12, cost: 1.8, worth: 0.7),
        SpaPool = Earns(40, cost: 1.9, worth: 0.55),
        SpaSuites = Raises(cost: 1.95),
        SpaSoapGun = Shoots(cost: 1),
        SpaPalms = Earns(36, cost: 2.25, worth: 1.9),
        SpaPiano = Raises(cost: 1.1),
        SpaMud = Earns(14, cost: 2, worth: 0.65),
        SpaTailor = Earns(16, cost: 2.4, worth: 1.2),
        SpaLift = Raises(cost: 0.95),
        SpaCocoa = Earns(16, cost: 1, worth: 0.6),
        SpaGames = Earns(69, cost: 1.3, worth: 1.65),
        SpaBottles = Earns(33, cost: 1.65, worth: 0.55),
        SpaCuckoos = Shoots(cost: 1.75),
        SpaBalcony = Earns(77, cost: 0.9, worth: 0.6),
        SpaLab = Raises(cost: 0.7),
        SpaDome = Earns(35, cost: 1.1, worth: 2.45);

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
        Steepness = 0.4,
        Share = 0.06,
        Work = (10, 1.5, 36),
        OutdoorGrowth = 1.055,
        Rounds =
        [
            new(Levels: 17, Price: 170_000, Wait: 157, Residents: 6, SpaBuffet, SpaPool, SpaSuites, SpaSoapGun, SpaPalms, SpaPiano),
            new(Levels: 10, Price: 8_800_000, Wait: 184, Residents: 6, SpaMud, SpaTailor, SpaLift, SpaCocoa, SpaGames) { Older = 14 },
            new(Levels: 12, Price: 325_000_000, Wait: 149, Residents: 6, SpaBottles, SpaCuckoos, SpaBalcony, SpaLab, SpaDome) { Older = 8 },
        ],
    };
}
