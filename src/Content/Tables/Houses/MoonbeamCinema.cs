using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Cobbles, a parked tram, strings of bulbs. At night the sign buzzes on.</summary>
public static class MoonbeamCinema
{
    public static readonly Room
        CinePopcorn = Earns(150, 16.5, 9),
        CineBoxOffice = Earns(150, 18.8, 20),
        CineDynamo = Raises(200),
        CineBeds = Raises(310),
        CineGun = Shoots(360, 24),
        CineSoda = Earns(970, 29, 40),
        CineWardrobe = Earns(10_000, 120, 16),
        CinePosters = Earns(20_000, 130, 45),
        CineIce = Earns(47_000, 150, 90),
        CineOrgan = Raises(58_000),
        CineArcade = Earns(89_000, 1100, 46),
        CineRockets = Shoots(120_000, 130),
        CineRoof = Earns(350_000, 1000, 122),
        CineProjector = Raises(590_000);

    public static readonly House House = new()
    {
        Id = "Level3",
        Level = 3,
        Resident = Residents.Nilo,
        Guest = Residents.Waffle,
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
        Share = 0.10,
        Work = (6, 1, 14),
        OutdoorGrowth = 1.065,
        Rounds =
        [
            new(Levels: 6, Price: 39_000, Worth: 120, Residents: 4, CinePopcorn, CineBoxOffice, CineDynamo, CineBeds, CineGun, CineSoda),
            new(Levels: 7, Price: 720_000, Worth: 720, Residents: 5, CineWardrobe, CinePosters, CineIce, CineOrgan) { Older = 4 },
            new(Levels: 3, Price: 2_200_000, Worth: 1900, Residents: 5, CineArcade, CineRockets, CineRoof, CineProjector) { Older = 9 },
        ],
    };
}
