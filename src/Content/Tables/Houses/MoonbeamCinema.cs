using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>Cobbles, a parked tram, strings of bulbs. At night the sign buzzes on.</summary>
public static class MoonbeamCinema
{
    public static readonly Room
        CinePopcorn = Earns(70, 12, 15),
        CineBoxOffice = Earns(87, 14.5, 20),
        CineDynamo = Raises(130),
        CineBeds = Raises(210),
        CineGun = Shoots(230, 26),
        CineSoda = Earns(750, 31, 30),
        CineWardrobe = Earns(9600, 120, 40),
        CinePosters = Earns(13_000, 130, 45),
        CineIce = Earns(17_000, 150, 50),
        CineOrgan = Raises(22_000),
        CineArcade = Earns(90_000, 640, 60),
        CineRockets = Shoots(72_000, 720),
        CineRoof = Earns(160_000, 800, 70),
        CineProjector = Raises(210_000);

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
        Share = 0.08,
        Work = (6, 1.5, 20),
        OutdoorGrowth = 1.12,
        Rounds =
        [
            new(Levels: 4, Price: 16_000, Worth: 150, Residents: 4, CinePopcorn, CineBoxOffice, CineDynamo, CineBeds, CineGun, CineSoda),
            new(Levels: 3, Price: 150_000, Worth: 800, Residents: 5, CineWardrobe, CinePosters, CineIce, CineOrgan),
            new(Levels: 3, Price: 1_400_000, Worth: 4000, Residents: 5, CineArcade, CineRockets, CineRoof, CineProjector),
        ],
    };
}
