using static Drossmere.Content.Tables.Room;

namespace Drossmere.Content.Tables.Houses;

/// <summary>The side trip of the cinema: a lighthouse on a rock, with a boathouse beside it. Light the lamp before the tide.</summary>
public static class GullLight
{
    public static readonly Room
        LightGalley = Earns(10, cost: 0.85, worth: 0.7),
        LightStore = Raises(cost: 1.3),
        LightSmoker = Earns(15, cost: 1, worth: 1.05),
        LightGun = Shoots(cost: 1),
        LightSickBay = Raises(cost: 1.3),
        LightRadio = Earns(20, cost: 1.2, worth: 1.4),
        LightLamp = Raises(cost: 1.3),
        BoatSlip = Raises(cost: 1.3),
        BoatHull = Raises(cost: 1.3),
        BoatMast = Raises(cost: 1.3);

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
            (BoatHull, 0, LightStore),
            (LightRadio, 0, BoatSlip),

            // The lamp wakes a tide, for which pillows alone are not enough.
            (LightLamp, 0, LightGun),
        ],
        Share = 0.10,
        Work = (4, 1, 10),
        WorkingSeconds = 60,
        Rounds =
        [
            new(Levels: 2, Price: 600, Wait: 19, Residents: 2, LightGalley, LightStore, LightSmoker, LightGun, LightSickBay, LightRadio, LightLamp, BoatSlip, BoatHull, BoatMast) { Joins = LightStore },
        ],
    };
}
