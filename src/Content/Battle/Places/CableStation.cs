/*
 * Describes a snowy mountain station to Battleground, which asks for ground, height, things,
 * backdrop and light and builds the scenery from them. The fighters' places lie on the flat part;
 * behind it the ground drops away, and clouds and peaks fill the view.
 */
using Drossmere.Content.Levels;
using Drossmere.Content.Rooms;
using static Drossmere.Content.Levels.Mountains;

namespace Drossmere.Content.Battle.Places;

/// <summary>A platform in the clouds, and a gondola that stopped with everybody in it.</summary>
internal sealed class CableStation() : Battleground("CableStation")
{
    /// <summary>
    /// The ground is level up to here and then falls by 9 over the next 2 units: at z -8.4 it lies
    /// at -4.5, from -9.4 on at -9. The pylon at z -6.6 still has firm ground.
    /// </summary>
    private const float Brink = -7.4f;

    protected override float Horizon => -12;

    /// <summary>
    /// At most half of the trodden colour gets in. A patch value of 0.1 or less leaves pure snow,
    /// 0.4 gives a share of 0.3, and 0.6 or more stays at 0.5.
    /// </summary>
    protected override Colour Ground(float x, float z) => Paint.Snow.Lighter(0.35f).Mix(Trodden, Math.Clamp(Patches(x * 1.4f, z * 1.2f) - 0.1f, 0, 0.5f));

    /// <summary>Behind the station there is nothing but air.</summary>
    protected override float Height(float x, float z) => -9 * Math.Clamp((Brink - z) / 2, 0, 1);

    /// <summary>
    /// The cables start at the pylon's wheels, so its position is repeated in both pairs of rods
    /// and must be changed there too. Seen shifts a thing with its depth: the chalet's 2.1 at z
    /// -5.4 becomes x 2.1 + 0.14 * 5.4 = 2.856.
    /// </summary>
    protected override Shape Things() =>
    [
        Each(15, row => Box(4.6f + (Chance(row) * 0.1f), 0.05f, 0.42f, Paint.Oak.Tone(Chance(row * 3) * 0.1f).Mix(Paint.Snow, 0.15f), 0.01f).At(0.1f, -0.035f, -3.6f + (row * 0.46f))),
        Pylon().At(-0.9f, 0, -6.6f),
        Both(side => Rod(new(-0.9f + (side * 0.5f), 3.5f, -6.6f), new(5.5f + (side * 0.5f), 5.5f, -22), 0.02f, Paint.Ink)),
        Both(side => Rod(new(-0.9f + (side * 0.5f), 3.5f, -6.6f), new(-6 + (side * 0.5f), 2.4f, 5), 0.02f, Paint.Ink)),
        CloudnestRooms.Gondola(1.3f).Moving(Motions.Swing(3.6f, z: 6)).At(1.25f, 3.95f, -9.4f),
        Seen(2.1f, -5.4f, Chalet(1.35f, 0x9A6248).Turn(-24)), SkiRack().Scale(1.5f).Turn(30).At(-2.4f, 0, -3.6f), Seen(-2.4f, -5.6f, Fir(2.3f, 5)),
        Both(side => Each(7, i => Group(Box(0.06f, 0.62f, 0.06f, Paint.Wood), Rod(new(0, 0.52f, 0), new(0, 0.52f, 1.2f), 0.024f, Paint.Wood.Lighter(0.1f))).At(side * 2.75f, 0, -3.4f + (i * 1.2f)))),
        Sledge().Scale(1.4f).Turn(20).At(2.4f, 0, -2.7f), SlalomGate(Paint.Red).At(3.6f, 0, -1), Fir(2.2f, 7).At(4.4f, 0, 0.6f), Fir(2.4f, 2).At(-4.2f, 0, -1), Snowman().At(-3.4f, 0, 1.4f),
        Railway.PlatformLamp(Paint.Teal, 1.4f).At(-2.2f, 0, -1.7f), Railway.PlatformLamp(Paint.Teal, 1.4f).Turn(180).At(2.3f, 0, 0.7f),
    ];

    protected override Shape Backdrop() =>
    [
        CloudSea().At(0, -6, -18),
        Peak(12, 11, 4).At(-5, -6, -30), Peak(14, 13.5f, 7).At(6, -6, -34), Peak(10, 10, 1).At(15, -6, -30), Peak(11, 10, 6).At(-16, -6, -32),
    ];

    /// <summary>
    /// The blue fades as the street lamps come up: at level 0 the shares are 0.7 above and 1 in the
    /// middle, at level 1 both are 0 and the hour's own sky remains.
    /// </summary>
    protected override Daylight Light(Daylight hour) => hour with { HazeEnd = 54, NorthernLights = hour.Stars, SkyTop = hour.SkyTop.Mix(0x5FB0E2, 0.7f * (1 - hour.StreetLampLevel)), SkyMiddle = hour.SkyMiddle.Mix(0xCDE6F4, 1 - hour.StreetLampLevel) };

    private static Shape Pylon() =>
    [
        Box(0.8f, 0.3f, 0.8f, Paint.Concrete, 0.03f), Cylinder(0.17f, 3.3f, Paint.Teal, 0.11f).At(0, 0.2f, 0),
        Box(1.3f, 0.12f, 0.16f, Paint.Teal.Darker(0.1f)).At(0, 3.35f, 0), Both(side => Cylinder(0.13f, 0.07f, Paint.Gold).Tip(90).At(side * 0.5f, 3.5f, -0.03f)),
        Each(9, i => Box(0.3f, 0.03f, 0.03f, Paint.Ink).At(0, 0.5f + (i * 0.3f), 0.17f)),
    ];
}
