/*
 * Supplies the scenery of a winter level as overrides of the Level base class: ground height and
 * colour, plants, walls, roof, props, backdrop and light. Shapes are composed from primitives at
 * positions worked out from constants, and no member changes a field, so the overrides do not
 * depend on an order of calls. Height comes first in importance: Ground shades the snow by it,
 * while things on the flat or on top of the rock are given their height by hand. Run ties together
 * the groomed track, its props, the strip without plants and the end of the path, so they move as
 * one.
 */
using Drossmere.Content.Rooms;
using Drossmere.Content.Tables.Houses;
using Drossmere.Game.Presentation.Effects;
using static Drossmere.Content.Levels.Mountains;

namespace Drossmere.Content.Levels;

/// <summary>Deep snow, firs, a gondola that sways; wall of snow with flags. A cable-car station that climbs a slope above the clouds.</summary>
public sealed class CloudnestLevel() : Level(Cloudnest.House)
{
    /// <summary>
    /// Gate posts, porch, beams, station and a hut all start from this colour and vary it with
    /// Lighter, Darker or Tone, so a change here shifts those shades together.
    /// </summary>
    private static readonly Colour DarkWood = 0x85573F;
    private static readonly Colour Blown = 0xB9CBE3;
    private static readonly Colour Fresh = 0xD9E5F3;
    private static readonly Colour Shaded = 0xA4BAD9;

    /// <summary>The top of the rock, level with the highest storey.</summary>
    private const float Summit = 4.24f;

    /// <summary>Behind this line the mountain falls away into the clouds.</summary>
    private const float Crest = -6.4f;

    /// <summary>The middle of the run that passes the gate, and half its width.</summary>
    private const float Run = 8;
    /// <summary>
    /// Only IsMeadow reads this, to keep plants out from 7.05 to 8.95. The tracks drawn in Street
    /// reach 8.79 at their outer edge and so stay inside the strip; widen it if the tracks are
    /// spread.
    /// </summary>
    private const float HalfRun = 0.95f;

    /// <summary>Where the cable leaves the station, and the far end of it in the haze.</summary>
    private static readonly Vector3 Terminal = new(0, Summit + 2, -4.3f);
    /// <summary>
    /// Sets the direction of the ropes rather than their end: Cableway draws them 2.2 times as far,
    /// from the terminal at (0, 6.24, -4.3) to about (27.5, 10.55, -52).
    /// </summary>
    private static readonly Vector3 Pylon = new(12.5f, 8.2f, -26);

    protected override (string Always, string AtNight) Air => ("Wind", "");

    /// <summary>
    /// Built once for each level object. A property initialiser cannot call instance methods, so
    /// Porch has to stay static.
    /// </summary>
    protected override HouseStyle Style { get; } = new()
    {
        Wall = 0x8D95A3,
        Hall = new Wallpaper(0xA9B0BD, 0x7A4E3A, 0xB98563) { Behind = Walling.Boards },
        Door = 0xC8453A,
        Timber = 0x9A6A4C,
        AboveDoor = Porch(),
        Drift = Paint.Snow,
        Blossom = Paint.White,
    };

    /// <summary>
    /// Kept in step by hand with what is drawn: the second entry belongs to the groomer and the
    /// third to the signpost, both placed in Street. Move one of those and its entry here must
    /// follow.
    /// </summary>
    protected override IEnumerable<(Vector2 Place, Vector2 Size)> Obstacles =>
    [
        (new Vector2(0, -1.3f), new Vector2(7, 5.2f)),
        (new Vector2(-2.4f, Run - 0.15f), new Vector2(2, 1.1f)),
        (new Vector2(3.2f, 7), new Vector2(0.4f, 0.2f)),
    ];

    protected override IReadOnlyList<Weather> Weathers() => [Skies.Flurry(Plot, CameraDistance)];

    /// <summary>Beside the house the snow climbs with it, from storey to storey.</summary>
    protected override float Height(float x, float z)
    {
        // The ground stays flat under the house, because the rock and the storeys bring their own
        // height. At 3.58 it steps sheer up to the slope, and Rock lines that step with boulders
        // at 3.62.
        var isUnderHouse = MathF.Abs(x) < 3.58f && z > Plan.Footprint.Low.Y + 0.1f;
        // Runs from 0 at z = 1.7 to 1 at z = -2.9; the clamp keeps the yard level in front and the
        // top level behind.
        var climb = Math.Clamp((1.7f - z) / 4.6f, 0, 1);
        // Taking off a sine wave flattens both ends of the climb, so it meets yard and summit
        // gently. A quarter of the way up the height is 4.24 * (0.25 - 0.06), about 0.81 instead
        // of 1.06; halfway it is 2.12 as without the wave. Above a factor of about 0.159 the foot
        // of the slope would dip below zero.
        var slope = Summit * (climb - (0.06f * MathF.Sin(climb * MathF.Tau)));
        var fall = MathF.Max(0, Crest - z);
        // The drop grows with the square of the distance behind the crest: 5 units past it takes
        // off 4 and leaves 0.24. The floor of -4 is reached about 7.2 units past it, near z =
        // -13.6.
        return isUnderHouse ? 0 : MathF.Max(-4, slope - (fall * fall * 0.16f));
    }

    protected override Colour Ground(float x, float z)
    {
        // Patches blends the two light snows, then height adds shade: half the height as a weight,
        // full at 0.55 from a height of 1.1 upwards. Ground below zero is clamped to no shade.
        var snow = Blown.Mix(Fresh, Patches(x * 0.7f, z * 1.3f)).Mix(Shaded, Math.Clamp(Height(x, z) * 0.5f, 0, 0.55f));
        // A winding path from z = 3.7 to the run. The value is lowest in the middle, -0.6, and
        // reaches 1 at 0.53 to either side; 1 stands for no path, which is why it is also the
        // value outside that stretch.
        var path = z is > 3.7f and < Run ? (MathF.Abs(x - (0.1f * MathF.Sin(z * 1.7f))) - 0.2f) * 3 : 1;
        // Turns distance into weight: the middle would give 1.6 and is cut to 0.9, so a little
        // snow colour still shows in the path.
        return snow.Mix(Trodden, Math.Clamp(1 - path, 0, 0.9f));
    }

    /// <summary>
    /// Narrows the base rule and never widens it: nothing grows on the slope behind z = 2.2 or on
    /// the run. Undergrowth hands this method to both of its Scatter calls.
    /// </summary>
    protected override bool IsMeadow(float x, float z) => base.IsMeadow(x, z) && z > 2.2f && MathF.Abs(z - Run) > HalfRun;

    /// <summary>
    /// IsMeadow filters only what is scattered. Footprints and ski tracks are laid where their end
    /// points say, so those are chosen to miss the run: the prints stay at 6.95 or less, the track
    /// at 9.7 or more.
    /// </summary>
    protected override Shape Undergrowth() =>
    [
        Scatter(90, 3, Plot.Low - new Vector2(3, 0), Plot.High + new Vector2(3, 6), IsMeadow, i => Each(3, k => Blade(0.1f + (k * 0.03f), 0xB9A98C).Tip(18).Turn(k * 120))),
        Scatter(26, 5, Plot.Low - new Vector2(3, 0), Plot.High + new Vector2(3, 6), IsMeadow, i => Group(
            Stone(0.08f + (i % 4 * 0.02f), i),
            Ball(0.08f, 0.03f, 0.07f, Paint.Snow, 6).At(0, 0.07f, 0))),
        Footprints(new Vector2(-3.6f, 6.75f), new Vector2(-0.3f, 6.95f), 15),
        Footprints(new Vector2(0.5f, 6.9f), new Vector2(2.9f, 6.75f), 11),
        Footprints(new Vector2(1.4f, 4.6f), new Vector2(3.1f, 5.5f), 9),
        SkiTrack(new Vector2(-4.6f, 9.9f), new Vector2(4.6f, 9.7f), 0.3f),
    ];

    protected override Shape Wall(float length, int seed) => Fences.Snow(length, seed);

    protected override Shape GatePosts() => Fences.Posts(Plot.GateWidth, DarkWood);

    /// <summary>The rock that carries the storeys, a beam under the sky before each landing, and the cable car's terminal.</summary>
    protected override Shape Roof() =>
    [
        Rock(),
        Each(3, storey => Group(Beam(), Panelling().Scale(storey % 2 == 0 ? 1 : -1, 1, 1)).At(Plan.PlaceOf(new(0, storey, storey)))),
        Station().At(0, Summit - 0.02f, -4.25f),
        Cableway(),
    ];

    /// <summary>
    /// Yard and Street stand where Height is 0 and can use At with plain heights; Slope has uneven
    /// ground and places its outer firs with On, by x and z alone.
    /// </summary>
    protected override Shape Things() => [Yard(), Slope(), Street()];

    /// <summary>
    /// From z = -21 on, Height has long reached its floor of -4, so the peaks get a fixed height
    /// near -1.2 through At instead of following the ground. Outskirts carries the row on to both
    /// sides.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        CloudSea(),
        Peak(7.4f, 6.4f, 2).At(-3, -1.2f, -22), Peak(5.4f, 4.9f, 5).At(2.6f, -1.2f, -21), Peak(6.4f, 5.7f, 8).At(6.2f, -1.2f, -25),
        Peak(5.6f, 4.6f, 11).At(-7, -1, -24), Peak(5, 4, 4).At(0.2f, -1.2f, -25),
        Peak(4.6f, 4.7f, 3).At(-4.9f, -1.2f, -21.4f),
        Peak(4, 4.2f, 7).At(-1.1f, -1.2f, -21.2f),
        Peak(4.4f, 4.5f, 9).At(4.7f, -1.2f, -22.5f),
        Peak(3.4f, 3.6f, 1).At(7.6f, -1.2f, -22),
        Backdrops.Clouds(),
    ];

    /// <summary>Woods and huts on the slope, and the run goes on.</summary>
    protected override Shape Outskirts(int side) =>
    [
        Each(5, i => Sheet(18, 0.14f, Trodden, 1).At(side * 16.5f, 0.004f, Run + ((i - 2) * 0.36f))),
        Each(20, i =>
        {
            // Multiples wrapped by a remainder spread the firs without chance, so they stand the
            // same on every build: x from 8.2 to below 21.7, z from 1.4 down to above -7. For i =
            // 3 this gives 8.2 + 2.4 = 10.6 and 1.4 - 2.7 = -1.3.
            var (x, z) = (8.2f + (i * 5.3f % 13.5f), 1.4f - (i * 3.7f % 8.4f));
            // The size takes five steps from 1.9 to 3.1. Adding side to the next argument makes it
            // differ between left and right, so the two woods do not share the same row of values.
            return On(side * x, z, Fir(1.9f + (i * 7 % 5 * 0.3f), i + side + 30, 7));
        }),
        On(side * 10.4f, 3.3f, Chalet(1.7f, DarkWood).Turn(side * -12)), On(side * 14.6f, 0.4f, Chalet(1.5f, 0xA5694A).Turn(side * -20)),
        side < 0 ? Snowman().Turn(30).At(-9, 0, 4.9f) : Group(SkiRack(), Sledge().Turn(20).At(0.9f, 0, 0.5f)).At(8.6f, 0, 4.6f),
        Each(4, i => SlalomGate(i % 2 == 0 ? Paint.Red : 0x3F7FC4).At(side * (9.4f + (i * 1.3f)), 0, Run + (i % 2 * 0.6f) - 0.35f)),
        SkiTrack(new Vector2(side * 7.4f, 6), new Vector2(side * 17, 5.6f), 0.3f),
        Each(5, i => Group(Boulder(0.6f + (i % 3 * 0.15f), 0.5f, 0.5f, i), Box(0.5f + (i % 3 * 0.14f), 0.11f, 0.46f, Paint.Snow, 0.04f).At(0, 0.44f, 0)).Turn(i * 37).At(side * (8 + (i * 2.3f)), 0, i % 2 == 0 ? 4.2f : 10.2f)),
        Fir(1.7f, 40, 8).At(side * 9.2f, 0, 10.8f), Fir(1.3f, 41, 8).At(side * 11.3f, 0, 10.4f),
        Each(15, i => Ball(2.4f + (0.6f * Chance(i * 3)), 0.8f, 1.3f, Paint.Snow.Lighter(0.5f), 9).At(side * (11.5f + (i / 3 * 2.6f) + (i % 3 * 0.8f)), 0.9f - (i % 3 * 0.5f) + (0.25f * Chance(i)), -20 + (i % 3 * 3))).Shining(0.12f),
        Peak(6.2f, 5.6f, 6 + side).At(side * 12.5f, -1.2f, -23), Peak(7.4f, 6.6f, 3 + side).At(side * 17.6f, -1.2f, -25), Peak(5, 4.5f, 9 + side).At(side * 22, -1.2f, -22),
    ];

    /// <summary>
    /// Copies the hour and changes only what is named. The tints weigh 1 minus the street lamp
    /// level, so they are strongest with the lamps off and vanish at level 1, leaving the hour's
    /// own sky colours.
    /// </summary>
    protected override Daylight Light(Daylight hour) => hour with
    {
        NorthernLights = hour.Stars,
        HazeEnd = 52,
        SkyBottom = hour.SkyBottom.Mix(0xDDEBF6, 0.7f * (1 - hour.StreetLampLevel)),
        SkyMiddle = hour.SkyMiddle.Mix(0xCDE6F4, 1 - hour.StreetLampLevel),
        SkyTop = hour.SkyTop.Mix(0x5FB0E2, 0.7f * (1 - hour.StreetLampLevel)),
    };

    /// <summary>A little snowed-in gable over the door, with a heart cut into it.</summary>
    private static Shape Porch() =>
    [
        Board(0.05f, DarkWood, (-0.42f, 0), (0.42f, 0), (0, 0.3f)).At(0, 0, 0.26f),
        Board(0.06f, Paint.Lamplight, Outline.Heart(0.12f)).AsStreetLamp().At(0, 0.11f, 0.262f),
        Both(side => Group(
            Box(0.62f, 0.04f, 0.46f, DarkWood.Lighter(0.1f)),
            Box(0.64f, 0.075f, 0.5f, Paint.Snow, 0.03f).At(0, 0.035f, 0)).At(side * 0.27f, 0, 0).Lean(side * -36).At(0, 0.34f, 0.13f)),
    ];

    /// <summary>A log with snow on it, from which the lamp hangs.</summary>
    private static Shape Beam() =>
    [
        Box(1.36f, 0.07f, 0.09f, DarkWood).At(0, 1.24f, 0.12f),
        Box(1.3f, 0.045f, 0.1f, Paint.Snow, 0.02f).At(0, 1.305f, 0.12f),
    ];

    /// <summary>Dark boards on the back wall, and beside the ladder a window of warm yellow glass.</summary>
    private static Shape Panelling() =>
    [
        Each(9, i => Box(0.145f, 0.5f, 0.02f, DarkWood.Tone((i % 2 * 0.08f) - 0.02f), 0.006f).At((i - 4) * 0.15f, 0, RoomKit.Back + 0.005f)),
        Box(1.36f, 0.04f, 0.04f, DarkWood.Lighter(0.15f)).At(0, 0.5f, RoomKit.Back + 0.01f),
        Box(0.34f, 0.3f, 0.014f, Paint.Lamplight, 0.002f).AsLamp(0.8f).At(-0.3f, 0.62f, RoomKit.Back + 0.01f),
        Both(side => Box(0.035f, 0.36f, 0.035f, DarkWood).At(-0.3f + (side * 0.18f), 0.59f, RoomKit.Back + 0.015f)),
        Each(3, i => Box(0.4f, i == 1 ? 0.016f : 0.035f, 0.035f, DarkWood).At(-0.3f, 0.59f + (i * 0.165f), RoomKit.Back + 0.015f)),
        Box(0.016f, 0.3f, 0.03f, DarkWood).At(-0.3f, 0.62f, RoomKit.Back + 0.015f),
        Box(0.42f, 0.05f, 0.06f, Paint.Snow, 0.02f).At(-0.3f, 0.95f, RoomKit.Back + 0.03f),
    ];

    /// <summary>Below every storey that has none under it the mountain itself, in big blocks.</summary>
    private Shape Rock()
    {
        // Storeys step back by one cell as they rise, so z equal to y picks the foremost rooms,
        // and y above 0 leaves out the ground floor. The two added cells get a crag whether or not
        // the plan has rooms there.
        var cells = Plan.Rooms.Keys.Where(cell => cell.y > 0 && cell.z == cell.y).Concat([new(-2, 3, 3), new(2, 3, 3)]);
        // Boulders climb beside the house in steps of 1.4 up and 1.3 back. The last snow slabs lie
        // on the rock at Summit, and the small firs that Slope puts at that height stand on them,
        // so move both together.
        return
        [
            .. cells.Select(cell => Crag(1.4f, 1.28f, ((cell.x + 3) * 5) + cell.y).At(Plan.PlaceOf(cell) + new Vector3(0, -1.42f, 0.5f))),
            Both(side => Each(3, storey => Group(
                Boulder(0.42f, 1.1f, 1.2f, storey + side + 4),
                Box(0.46f, 0.1f, 1.1f, Paint.Snow, 0.045f).At(0, 1.06f, 0)).At(side * 3.62f, storey * 1.4f, 0.35f - (storey * 1.3f)))),
            Both(side => Box(1.5f, 0.16f, 2.6f, Paint.Snow, 0.07f).At(side * 2.85f, Summit - 0.1f, -2.66f)),
        ];
    }

    /// <summary>The hall of the cable car: grey stone, dark boards, yellow windows and a steep roof with the winter on it.</summary>
    private static Shape Station()
    {
        const float half = 1.95f;
        const float eaves = 1.44f;
        // The rise above the eaves, not a height from the floor: the roof peaks at 1.44 + 1.42 =
        // 2.86.
        const float ridge = 1.42f;
        // Half the span of the roof, 0.4 more than half the wall. Eaves height holds out here, so
        // at the corner of the wall the roof line is still about 1.68 high.
        const float over = 2.35f;
        // One side of the roof is the long side of a right triangle: about 2.75 long at 31.1
        // degrees. Both sides are built as the right one and mirrored by Scale.
        var (length, angle) = (MathF.Sqrt((over * over) + (ridge * ridge)), float.RadiansToDegrees(MathF.Atan2(ridge, over)));
        return
        [
            Each(2, row => Each(8 + row, i => Box((2 * half / (8 + row)) - 0.015f, 0.19f, 0.14f, Paint.Steel.Lighter(0.2f + (Chance(i + (row * 5)) * 0.12f)), 0.03f).At((i + 0.5f - ((8 + row) / 2f)) * 2 * half / (8 + row), row * 0.2f, 0))),
            Board(0.04f, DarkWood.Darker(0.4f), (-half, 0.1f), (half, 0.1f), (half, eaves + (ridge * (1 - (half / over)))), (0, eaves + ridge), (-half, eaves + (ridge * (1 - (half / over))))).At(0, 0, -0.03f),
            Each(16, i =>
            {
                // Centres of sixteen boards, each half / 8 wide, from -1.83 to 1.83, so together
                // they fill the wall from edge to edge.
                var x = (i - 7.5f) * half / 8;
                // Each board is cut to the roof line above it. It starts at 0.38 but only 0.36 is
                // taken off its length, so its top pokes 0.02 past the line and leaves no gap
                // under the roof.
                return Box((half / 8) - 0.012f, eaves - 0.36f + (ridge * (1 - (MathF.Abs(x) / over))), 0.07f, DarkWood.Tone((Chance(i) * 0.07f) + 0.02f), 0.008f).At(x, 0.38f, 0);
            }),
            Both(side => Both(i => Pane().At((side * 1.25f) + (i * 0.28f), 0.62f, 0.05f))),
            Box(3.1f, 0.46f, 0.07f, DarkWood.Darker(0.25f), 0.02f).At(0, 1.22f, 0.1f), Box(3.14f, 0.06f, 0.16f, Paint.Snow, 0.025f).At(0, 1.67f, 0.12f),
            PipeLetters.Write("CLOUDNEST", 0.28f, Paint.Lamplight, 0.028f).AsStreetLamp().Scale(1.36f, 1, 1).At(0, 1.31f, 0.16f),
            SpokedWheel(0.36f, Paint.Red, 0.07f, 4).Moving(Motions.Spin(z: -14)).At(0, 2.12f, 0.14f),
            Both(side => Group(
                Box(length + 0.1f, 0.07f, 1.05f, DarkWood.Lighter(0.08f)).At(length / 2, 0, 0),
                Box(length + 0.06f, 0.17f, 1.12f, Paint.Snow, 0.07f).At((length / 2) - 0.02f, 0.065f, 0),
                Box(length + 0.24f, 0.1f, 0.05f, Paint.Red.Darker(0.08f)).At((length / 2) - 0.06f, -0.03f, 0.53f)).Lean(-angle).At(0, eaves + ridge + 0.04f, 0.05f).Scale(side, 1, 1)),
            Both(side => Icicles(1.1f, 9, 0.2f, side + 3).Lean(-side * angle).At(side * 1.75f, eaves + (ridge * 0.24f), 0.58f)),
            Rod(new(0, eaves + ridge, 0.3f), new(0, eaves + ridge + 0.6f, 0.3f), 0.018f, Paint.Wood),
            Board(0.014f, Paint.Red, (0, 0), (0.36f, -0.09f), (0, -0.18f)).Moving(Motions.Swing(2.4f, y: 18)).At(0, eaves + ridge + 0.58f, 0.3f),
            Shape.Light(1.2f, 1.8f, outdoors: true).At(-0.9f, 1.1f, 0.8f), Shape.Light(1.2f, 1.8f, outdoors: true).At(0.9f, 1.1f, 0.8f),
        ];
    }

    /// <summary>A small window that is lit in the evening.</summary>
    private static Shape Pane() =>
    [
        Box(0.27f, 0.38f, 0.03f, DarkWood.Lighter(0.3f)), Box(0.2f, 0.3f, 0.04f, Paint.Lamplight, 0.004f).AsStreetLamp(0.9f).At(0, 0.04f, 0),
        Box(0.018f, 0.3f, 0.05f, DarkWood.Lighter(0.3f)).At(0, 0.04f, 0), Box(0.2f, 0.018f, 0.05f, DarkWood.Lighter(0.3f)).At(0, 0.18f, 0),
    ];

    /// <summary>Two ropes into the clouds, and a gondola that nobody has called back.</summary>
    private static Shape Cableway()
    {
        // Left at full length on purpose of the factors below, which are shares of the distance
        // from terminal to pylon.
        var way = Pylon - Terminal;
        // The ropes run 0.2 above and below the terminal; the gondola adds the same 0.2 and so
        // follows the upper one, a fifth of the way out at about (2.5, 6.83, -8.64). Its sway uses
        // 4 percent of each part of the way, which keeps the drift along the rope.
        return
        [
            Both(side => Rod(Terminal + new Vector3(0, side * 0.2f, 0), Terminal + (way * 2.2f) + new Vector3(0, side * 0.2f, 0), 0.016f, Paint.Ink)),
            CloudnestRooms.Gondola(0.62f).Moving(Motions.Swing(5, z: 5).Then(Motions.Sway(46, way.X * 0.04f, way.Y * 0.04f, way.Z * 0.04f))).At(Terminal + (way * 0.2f) + new Vector3(0, 0.2f, 0)),
        ];
    }

    /// <summary>
    /// All of this stands on level ground; the frozen fall at z = 1.42 does so only because its x
    /// lies within the flat strip of the house. The snow on the woodpile is a separate box with the
    /// same x and z, so move the two together.
    /// </summary>
    private static Shape Yard() =>
    [
        FrozenFall(1.2f).At(2.78f, 0, 1.42f),
        SkiRack().Turn(-6).At(2.75f, 0, 3.9f),
        Countryside.Woodpile(0.8f).At(-3.1f, 0, 4.4f), Box(1.04f, 0.09f, 0.46f, Paint.Snow, 0.04f).Tip(14).At(-3.1f, 0.58f, 4.4f),
        Sledge().Turn(24).At(-2.3f, 0, 4.75f),
        Countryside.SteppingStones(8, 0.3f, 0.19f, Paint.Steel.Lighter(0.2f)).At(0, 0, 4.75f),
        Snowman().Turn(-14).At(1.55f, 0, 5.2f),
        GoldHeap().At(-1.35f, 0.01f, 5.2f),
    ];

    /// <summary>Firs up both sides of the house and along the crest.</summary>
    private Shape Slope() =>
    [
        On(-4.5f, 1, Fir(2.1f, 1)),
        On(-5.2f, -0.6f, Fir(2.7f, 2)),
        On(-4.45f, -1.9f, Fir(2, 3)),
        On(-5.9f, -2.6f, Fir(3, 4)),
        On(-4.9f, -4.3f, Fir(2.4f, 5)),
        On(-6.6f, -5, Fir(2.9f, 6)),
        On(4.6f, 0.7f, Fir(2.3f, 7)),
        On(5.3f, -1, Fir(2.9f, 8)),
        On(4.5f, -2.4f, Fir(1.9f, 9)),
        On(5.8f, -3.4f, Fir(2.8f, 10)),
        On(4.7f, -5, Fir(2.3f, 11)),
        On(6.8f, -5.2f, Fir(3, 12)),
        On(3.1f, -6, Fir(2.2f, 15)), On(-3.2f, -6.2f, Fir(2.5f, 16)),
        Fir(1.2f, 17).At(2.45f, Summit, -3.1f), Fir(1.6f, 18).At(3.05f, Summit, -2.6f), Fir(0.8f, 19).At(2.7f, Summit, -1.9f),
        .. new[] { (-4.5f, -0.2f), (-5.6f, -1.7f), (-4.9f, -3.2f), (4.4f, -0.6f), (5.4f, -2.1f), (5, -3.9f), (4.9f, 1.7f) }.Select((place, i) => On(place.Item1, place.Item2, Group(
            Boulder(0.4f + (i % 3 * 0.12f), 0.36f, 0.36f, i), Box(0.36f + (i % 3 * 0.11f), 0.09f, 0.33f, Paint.Snow, 0.04f).At(0, 0.32f, 0)).Turn(i * 37))),
        Fir(1.3f, 13).At(-2.5f, Summit, -2.9f), Fir(0.9f, 14).At(-3.1f, Summit, -2.1f),
        Fir(1.7f, 20).At(-4.7f, 0, 3.4f), Fir(1.4f, 21).At(4.75f, 0, 3.9f),
    ];

    /// <summary>
    /// The five tracks lie at 7.28 to 8.72 with the same spacing as in Outskirts. These are 15 long
    /// and end at 7.5, where the outer ones, 18 long around 16.5, begin; change one length and a
    /// gap or overlap appears.
    /// </summary>
    private static Shape Street() =>
    [
        Groomer(Paint.Red).Scale(0.86f).Turn(-8).At(-2.3f, 0, Run - 0.15f),
        Each(5, i => Sheet(15, 0.14f, Trodden, 0.5f).At(0, 0.004f, Run + ((i - 2) * 0.36f))),
        Countryside.Signpost(Paint.Red, 0x3F7FC4, Paint.Ink.Lighter(0.1f)).Lean(5).At(3.25f, 0, 6.95f),
        Each(3, i => SlalomGate(i % 2 == 0 ? Paint.Red : 0x3F7FC4).At(1.15f + (i * 1.05f), 0, Run + (i % 2 * 0.6f) - 0.35f)),
        Fir(1.5f, 22).At(-3.7f, 0, 11), Fir(1, 23).At(-3, 0, 11.3f), Fir(1.3f, 24).At(3.6f, 0, 11.2f),
        Snowfall(new Vector2(-4.4f, 4.4f), new Vector2(4.4f, 10), 12, 3), Snowfall(new Vector2(-5, -7), new Vector2(5, -4.5f), 10, 8),
    ];
}
