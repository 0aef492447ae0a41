using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>The side trip of the cinema: a lighthouse on a rock, with a boathouse beside it. Light the lamp before the tide.</summary>
public static class GullLight
{
    public static readonly Room
        LightGalley = Earns(50, 25, 10),
        LightStore = Raises(70),
        LightSmoker = Earns(97, 33, 15),
        LightGun = Shoots(81, 37),
        LightSickBay = Raises(190),
        LightRadio = Earns(260, 49, 20),
        LightLamp = Raises(370),
        BoatSlip = Raises(510),
        BoatHull = Raises(720),
        BoatMast = Raises(1000);

    public static readonly House House = new()
    {
        Id = "GullLight",
        Plan =
        [
            new(3, 0, LightLamp),
            new(2, 0, LightRadio, Landing, LightGun),
            new(1, 0, LightSmoker, Landing, LightStore),
            new(0, 0, LightGalley, Hall, LightSickBay),
            new(0, -1, Porch),
        ],
        Annex = ("other3_1_1",
        [
            new(0, 0, Hall, BoatSlip, BoatHull, BoatMast) { From = 10 },
        ]),
        Waits =
        [
            (BoatHull, LightStore),
            (LightRadio, BoatSlip),

            // The lamp wakes a tide, for which pillows alone are not enough.
            (LightLamp, LightGun),
        ],
        Share = 0.10,
        Work = (4, 1, 10),
        WorkingSeconds = 60,
        Rounds =
        [
            new(Levels: 2, Price: 1250, Worth: 60, Residents: 2, LightGalley, LightStore, LightSmoker, LightGun, LightSickBay, LightRadio, LightLamp, BoatSlip, BoatHull, BoatMast) { Joins = LightStore },
        ],
    };
}
