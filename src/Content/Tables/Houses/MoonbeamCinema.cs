using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Cobbles, a parked tram, strings of bulbs. At night the sign buzzes on.</summary>
public static class MoonbeamCinema
{
    public static readonly Room
        CinePopcorn = Earns(26, cost: 0.80, worth: 0.64),
        CineBoxOffice = Earns(33, cost: 0.90, worth: 0.81),
        CineDynamo = Raises(cost: 1.3),
        CineBeds = Raises(cost: 1.3),
        CineGun = Shoots(cost: 1),
        CineSoda = Earns(53, cost: 1.14, worth: 1.31),
        CineWardrobe = Earns(68, cost: 1.30, worth: 1.68),
        CinePosters = Earns(22, cost: 0.74, worth: 0.54),
        CineIce = Earns(99, cost: 1.56, worth: 2.44),
        CineOrgan = Raises(cost: 1.3),
        CineArcade = Earns(30, cost: 0.86, worth: 0.74),
        CineRockets = Shoots(cost: 1),
        CineRoof = Earns(36, cost: 0.94, worth: 0.89),
        CineProjector = Raises(cost: 1.3);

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
            new(Levels: 5, Price: 72_000, Wait: 92, Residents: 4, CinePopcorn, CineBoxOffice, CineDynamo, CineBeds, CineGun, CineSoda),
            new(Levels: 5, Price: 2_400_000, Wait: 102, Residents: 5, CineWardrobe, CinePosters, CineIce, CineOrgan) { Older = 5 },
            new(Levels: 12, Price: 33_000_000, Wait: 69, Residents: 5, CineArcade, CineRockets, CineRoof, CineProjector) { Older = 2 },
        ],
    };
}
