using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Cobbles, a parked tram, strings of bulbs. At night the sign buzzes on.</summary>
public static class MoonbeamCinema
{
    public static readonly Room
        CinePopcorn = Earns(26, cost: 1.6, worth: 1.65),
        CineBoxOffice = Earns(29, cost: 0.9, worth: 1.45),
        CineDynamo = Raises(cost: 1.7),
        CineBeds = Raises(cost: 1.45),
        CineGun = Shoots(cost: 1.7),
        CineSoda = Earns(47, cost: 1.05, worth: 2.1),
        CineWardrobe = Earns(48, cost: 0.8, worth: 0.45),
        CinePosters = Earns(22, cost: 2.2, worth: 0.65),
        CineIce = Earns(112, cost: 2.2, worth: 2.5),
        CineOrgan = Raises(cost: 0.95),
        CineArcade = Earns(56, cost: 0.7, worth: 0.75),
        CineRockets = Shoots(cost: 1.05),
        CineRoof = Earns(42, cost: 1, worth: 0.85),
        CineProjector = Raises(cost: 1.65);

    public static readonly House House = new()
    {
        Id = "Level3",
        Level = 3,
        Resident = Residents.Nilo,
        Guest = Residents.Waffle,
        GuestRound = 3,
        Plan =
        [
            new(3, 0, CineRoof, Landing, CineRockets),
            new(2, 0, CineOrgan, Landing, CineIce),
            new(2, -1, CineProjector),
            new(1, 0, CineBeds, Landing, CineWardrobe),
            new(1, -1, CineGun),
            new(0, 0, CineSoda, Hall, CineDynamo),
            new(0, -1, CinePosters, CineBoxOffice, Porch, CinePopcorn, CineArcade),
        ],
        Share = 0.07,
        Work = (6, 1, 14),
        OutdoorGrowth = 1.08,
        Rounds =
        [
            new(Levels: 5, Price: 26_000, Wait: 152, Residents: 4, CinePopcorn, CineBoxOffice, CineDynamo, CineBeds, CineGun, CineSoda),
            new(Levels: 4, Price: 1_100_000, Wait: 119, Residents: 4, CineWardrobe, CinePosters, CineIce, CineOrgan) { Older = 6 },
            new(Levels: 10, Price: 37_000_000, Wait: 89, Residents: 4, CineArcade, CineRockets, CineRoof, CineProjector) { Older = 2 },
        ],
    };
}
