/*
 * Builds scenery for snowy levels out of simple solids, which are coloured, bent, turned and
 * placed in code and handed back as one Shape. No method keeps state: the differences come from
 * the seed, through sines, remainders and Chance, so equal arguments describe the same thing
 * again. Sizes are either fixed or shares of the given height or width. The order of a chain
 * matters, because a turn after At swings a part around the origin, while a turn before it spins
 * the part on its spot. Crag hangs its ice with Icicles, and footprints and ski tracks share the
 * colour Trodden.
 */
using Drossmere.Content.Rooms;

namespace Drossmere.Content.Levels;

/// <summary>What stands and lies in high mountains. Everything rests on the ground at its origin and looks towards the viewer.</summary>
public static class Mountains
{
    /// <summary>Snow that has been pressed.</summary>
    public static readonly Colour Trodden = 0xA3B7D5;

    private static readonly Colour Ice = 0xA9DDF0;
    private static readonly Colour Granite = 0xA1A9B8;
    private static readonly Colour Needles = 0x3F7F74;

    /// <summary>A fir that carries snow on every tier.</summary>
    /// <param name="detail">Sides of a tier; 7 do in the distance.</param>
    public static Shape Fir(float height, int seed = 0, int detail = 10)
    {
        // Seeds 0 to 3 mix in 0, 0.25, 0.5 and 0.75 of the lighter green; seed 4 starts again at
        // 0.
        var needles = Needles.Mix(0x5B9A7A, seed % 4 * 0.25f);
        return
        [
            Cylinder(height * 0.04f, height * 0.16f, Paint.Wood.Darker(0.25f), sides: 6),
            Each(4, i =>
            {
                // What the next tier hides is left out.
                var (radius, rise, seen) = (height * (0.235f - (0.046f * i)), height * (0.3f - (0.02f * i)), i < 3 ? 0.76f : 1);
                // A lower tier stops at 0.76 of its rise, so its upper radius is worked out for
                // that cut: 1 - 0.86 * 0.76 leaves about 0.35 of the lower one, and the flank
                // keeps its slope. The third tier's needles end at 0.718 of the height, just under
                // the last tier at 0.72; its snow reaches 0.746 and covers the joint. The snow is
                // turned by half a side, so that its corners lie between those of the needles.
                return Group(
                    Cylinder(radius, rise * seen, needles.Tone(i * 0.04f), radius * (1 - (0.86f * seen)), detail, bevel: height * 0.018f),
                    Cylinder(radius * 0.8f, rise * 0.84f * seen, Paint.Snow.Darker(0.02f), radius * (0.8f - (0.7f * seen)), detail, bevel: height * 0.03f).At(radius * 0.03f, rise * 0.23f, 0)
                        .Turn(180f / detail)).Turn((i * 31) + (seed * 17)).At(0, height * (0.12f + (i * 0.2f)), 0);
            }),
        ];
    }

    /// <summary>A rock with edges, a little different for every seed.</summary>
    public static Shape Boulder(float width, float height, float depth, int seed = 0) => Box(width, height, depth, Granite.Tone(seed % 3 * 0.05f), MathF.Min(width, MathF.Min(height, depth)) * 0.24f)
        .Bend(point => point * new Vector3(
            1 + (0.12f * MathF.Sin((point.Y * 3.1f) + (point.Z * 2.3f) + seed)),
            1 + (0.1f * MathF.Sin((point.X * 4.3f) + (seed * 2.1f))),
            1 + (0.12f * MathF.Sin((point.Y * 2.7f) + (point.X * 3.1f) + (seed * 1.3f)))));

    /// <summary>A cliff in layers that shows its face, with snow on every ledge; it has no depth to speak of.</summary>
    public static Shape Crag(float width, float height, int seed)
    {
        // The seed must not be negative: it takes part in the index into stone, and % keeps the
        // sign.
        const int layers = 4;
        Colour[] stone = [Granite, Granite.Mix(0xB9A9B4, 0.5f), Granite.Mix(0x8FA3C4, 0.5f)];
        var layer = height / layers;
        return
        [
            Box(width, height, 0.1f, Granite.Darker(0.3f), 0.01f).At(0, 0, -0.1f),
            Each(layers, row =>
            {
                // Chance runs from -1 to 1, so the joint lies between 0.26 and 0.74 of the width
                // and neither block gets too narrow. It is drawn once for the row, outside Both,
                // because the two blocks must meet at the same place.
                var cut = (0.5f + (0.24f * Chance((seed * 7) + (row * 3)))) * width;
                return Both(side =>
                {
                    // Side is -1 or 1 and goes into the number, so the two blocks of a row get
                    // different snow, tone and lean.
                    var chance = Chance((seed * 11) + (row * 5) + side);
                    // The cut is measured from the left edge and is shifted here to a middle at 0.
                    // With a width of 2 and a cut of 1.2, the blocks run from -1 to 0.2 and from
                    // 0.2 to 1.
                    var (from, to) = side < 0 ? (-width / 2, cut - (width / 2)) : (cut - (width / 2), width / 2);
                    var length = to - from;
                    // Side + 1 is 0 or 2, so neighbours in a row never share a stone colour. The
                    // snow takes 0.47 to 0.97 of the block's length and moves by a tenth of it at
                    // most. Icicles hang where chance is above 0.2, which holds for about two
                    // numbers in five.
                    return Group(
                        Box(length, layer - 0.005f, 0.12f, stone[(seed + row + side + 1) % 3].Tone(chance * 0.06f), 0.05f),
                        Box(length * (0.72f + (chance * 0.25f)), 0.06f + (chance * 0.02f), 0.07f, Paint.Snow, 0.028f).At(chance * length * 0.1f, layer - 0.045f, 0.045f),
                        chance > 0.2f ? Icicles(length * 0.5f, 4, 0.13f, seed + row).At(0, layer - 0.03f, 0.07f) : Shape.None)
                        .Lean(chance * 1.5f).At((from + to) / 2, row * layer, -0.07f);
                });
            }),
        ];
    }

    /// <summary>Ice that hangs down from its origin along x.</summary>
    public static Shape Icicles(float width, int count, float length, int seed = 0) => Each(count, i =>
        Spike(0.022f, length * (0.55f + (0.45f * MathF.Abs(Chance((i * 3) + seed)))), Ice.Lighter(0.35f)).Tip(180).At((i + 0.5f - (count / 2f)) * width / count, 0, 0));

    /// <summary>A waterfall that stopped in mid-air, and the pool under it.</summary>
    public static Shape FrozenFall(float height) =>
    [
        Each(11, i =>
        {
            // In the middle the ice has reached the ground; beside it, it still hangs.
            var reaches = i is 3 or 5 or 6 or 8;
            // Hanging ice takes 0.42 to 0.62 of the height. No seed is involved, so falls of equal
            // height look the same.
            var length = height * (reaches ? 1 : 0.42f + (0.2f * MathF.Abs(Chance(i * 5))));
            // Lifting by height - length brings the upper end of each column to the full height
            // and sets the long ones on the ground. The first radius is the lower one: 0.006 makes
            // a hanging column end in a point.
            return Cylinder(reaches ? 0.06f : 0.006f, length, Ice.Lighter(i % 3 * 0.2f), 0.075f, 7, 0.004f).At((i - 5) * 0.094f, height - length, i % 2 * 0.05f);
        }),
        Each(4, i => Ball(0.13f, 0.1f + (i % 2 * 0.05f), 0.1f, Ice.Lighter(0.2f + (i % 2 * 0.15f)), 8).At((i - 1.5f) * 0.16f, 0.02f, 0.04f)),
        Box(1.06f, 0.09f, 0.3f, Paint.Snow, 0.04f).At(0, height - 0.03f, 0),
        Cylinder(0.5f, 0.02f, Paint.Snow.Lighter(0.05f), sides: 18).Scale(1.3f, 1, 0.8f).At(0, 0, 0.42f),
        Cylinder(0.5f, 0.014f, Ice, sides: 18).Scale(1.1f, 1, 0.62f).At(0, 0.012f, 0.42f),
        Both(side => Box(0.3f, 0.003f, 0.02f, Paint.White, 0.001f).Turn(24).At(side * 0.16f, 0.026f, 0.42f + (side * 0.07f))),
    ];

    /// <summary>Skis of all colours that wait for their owners.</summary>
    public static Shape SkiRack() =>
    [
        Both(side => Box(0.05f, 0.5f, 0.05f, Paint.Wood.Darker(0.15f)).At(side * 0.5f, 0, 0)),
        Each(2, i => Box(1.08f, 0.04f, 0.05f, Paint.Wood).At(0, 0.16f + (i * 0.28f), 0.02f)),
        Each(7, i => CloudnestRooms.Ski(0.72f, i).Tip(-9).At((i - 3) * 0.14f, 0, 0.1f)),
    ];

    /// <summary>
    /// It points along x, with the runners curling up at the positive end. The posts stand from
    /// 0.02 to 0.12, exactly where the slats begin, so a change of one height needs the other.
    /// Slats 0.1 wide at steps of 0.14 leave gaps of 0.04.
    /// </summary>
    public static Shape Sledge() =>
    [
        Both(side => Tube(0.018f, Paint.Red, new(-0.32f, 0.02f, side * 0.11f), new(0.26f, 0.02f, side * 0.11f), new(0.36f, 0.07f, side * 0.11f), new(0.34f, 0.15f, side * 0.11f))),
        Each(4, i => Box(0.1f, 0.025f, 0.3f, Paint.Wood.Lighter(0.2f)).At(-0.24f + (i * 0.14f), 0.12f, 0)),
        Both(side => Both(end => Box(0.03f, 0.1f, 0.03f, Paint.Wood).At(end * 0.17f, 0.02f, side * 0.11f))),
    ];

    /// <summary>He wears a saucepan and holds a pillow, like everybody here.</summary>
    public static Shape Snowman() =>
    [
        Ball(0.2f, 0.18f, 0.2f, Paint.Snow.Lighter(0.05f), 12).At(0, 0.15f, 0),
        Ball(0.14f, Paint.Snow.Lighter(0.05f), 11).At(0, 0.41f, 0),
        Ball(0.105f, Paint.Snow.Lighter(0.05f), 11).At(0, 0.6f, 0),
        Cylinder(0.1f, 0.09f, Paint.Teal, 0.11f).Lean(7).At(0, 0.66f, 0), Rod(new(0.1f, 0.71f, 0), new(0.28f, 0.75f, 0), 0.016f, Paint.Ink),
        Cylinder(0.02f, 0.13f, 0xF2913A, 0.003f).Tip(84).At(0, 0.6f, 0.09f),
        Both(side => Ball(0.015f, Paint.Ink, 6).At(side * 0.042f, 0.635f, 0.09f)),
        Ring(0.1f, 0.045f, Paint.Red).At(0, 0.49f, 0), Box(0.05f, 0.16f, 0.025f, Paint.Red).Lean(-10).At(0.07f, 0.36f, 0.12f),
        Both(side => Rod(new(side * 0.12f, 0.43f, 0), new(side * 0.32f, 0.5f, 0.05f), 0.012f, Paint.Wood.Darker(0.2f))),
        Cushion(0.22f, 0.14f, 0.08f, Paint.Pink.Lighter(0.3f), 0.038f).Lean(-12).At(-0.32f, 0.44f, 0.07f),
    ];

    /// <summary>Flattens the run every evening, for nobody. It looks to the left.</summary>
    public static Shape Groomer(Colour colour) =>
    [
        Both(side => Group(
            Plate(1.3f, 0.16f, 0.3f, 0.14f, Paint.Rubber).Tip(90).At(0, 0.17f, -0.08f),
            Each(4, i => Cylinder(0.085f, 0.02f, Paint.Steel.Lighter(0.2f)).Tip(90).At((i - 1.5f) * 0.3f, 0.17f, 0.08f))).Scale(1, 1, side).At(0, 0, side * 0.32f)),
        Box(1.16f, 0.17f, 0.62f, colour, 0.03f).At(0, 0.27f, 0),
        Cushion(0.62f, 0.42f, 0.56f, colour, 0.07f).At(-0.2f, 0.4f, 0),
        Box(0.5f, 0.24f, 0.02f, Paint.Lamplight.Lighter(0.3f), 0.006f).AsStreetLamp(0.9f).At(-0.2f, 0.52f, 0.276f),
        Box(0.04f, 0.26f, 0.03f, colour).At(-0.2f, 0.51f, 0.28f),
        Box(0.02f, 0.24f, 0.44f, Paint.Sky, 0.006f).AsWindow().At(-0.507f, 0.52f, 0),
        Box(0.68f, 0.06f, 0.62f, Paint.Snow, 0.028f).At(-0.2f, 0.81f, 0),
        Box(0.46f, 0.1f, 0.5f, colour.Darker(0.15f), 0.02f).At(0.34f, 0.44f, 0), Cylinder(0.03f, 0.26f, Paint.Iron).At(0.2f, 0.5f, -0.2f),
        Each(2, i => Ball(0.045f, Paint.Lamplight.Lighter(0.3f), 8).AsStreetLamp().At(-0.42f, 0.88f, (i - 0.5f) * 0.3f)),
        Group(
            Box(0.06f, 0.3f, 1, Paint.Gold, 0.02f),
            Both(side => Box(0.2f, 0.3f, 0.05f, Paint.Gold, 0.02f).Turn(side * -30).At(-0.08f, 0, side * 0.52f))).Lean(10).At(-0.9f, 0.03f, 0),
        Both(side => Rod(new(-0.86f, 0.14f, side * 0.2f), new(-0.5f, 0.26f, side * 0.2f), 0.03f, Paint.Iron)),
        Cylinder(0.1f, 0.84f, Paint.Steel).Tip(90).At(0.84f, 0.1f, -0.42f), Box(0.26f, 0.05f, 0.3f, Paint.Iron).At(0.7f, 0.22f, 0),
        Shape.Light(1, 1.6f, outdoors: true).At(-0.9f, 0.8f, 0.5f),
    ];

    /// <summary>Two bendy poles with a cloth between them.</summary>
    public static Shape SlalomGate(Colour colour) =>
    [
        Both(side => Cylinder(0.012f, 0.52f, colour).At(side * 0.13f, 0, 0)),
        Box(0.26f, 0.16f, 0.012f, colour.Lighter(0.08f), 0.003f).At(0, 0.33f, 0),
    ];

    /// <summary>Steps in the snow from one place to another.</summary>
    public static Shape Footprints(Vector2 from, Vector2 to, int count)
    {
        var way = to - from;
        // Y of the flat vectors is z in the scene. It is negated because a positive turn swings x
        // towards negative z: a way of (0, 2) gives -90 degrees.
        var turn = float.RadiansToDegrees(MathF.Atan2(-way.Y, way.X));
        return Each(count, i =>
        {
            // Dividing by count - 1 puts the first print on from and the last on to. It takes a
            // count of at least 2, since a single print would divide zero by zero.
            var place = from + (way * i / (count - 1));
            // Even and odd prints lie 0.065 to either side. This shift comes before the turn, so
            // it stays across the way in whatever direction that leads. Chance twists each foot by
            // up to 8 degrees, and the 0.004 keeps the print from sharing a height with the
            // ground.
            return Sheet(0.13f, 0.06f, Trodden, 1).At(0, 0.004f, ((i % 2) - 0.5f) * 0.13f).Turn(turn + (8 * Chance(i))).At(place.X, 0, place.Y);
        });
    }

    /// <summary>What somebody left who went from one place to another in bends, a little out of practice.</summary>
    public static Shape SkiTrack(Vector2 from, Vector2 to, float bend)
    {
        // More parts make the bends smoother and cost two sheets each.
        const int parts = 40;
        // The swing goes along z only, so it shows best on a track that runs mostly along x. Over
        // 14 radians it makes a little more than two full waves. It starts exactly on from, but as
        // the sine of 14 is about 0.99, it ends almost one whole bend beside to.
        Vector2 At(float way) => Vector2.Lerp(from, to, way) + new Vector2(0, bend * MathF.Sin(way * 14));
        return Each(parts, i =>
        {
            // The end of a part is the start of the next, which keeps the track joined. The
            // division must be done in floats, as whole numbers would give 0 for every start.
            var (start, end) = (At((float)i / parts), At((i + 1f) / parts));
            var (way, middle) = (end - start, (start + end) / 2);
            // Each part is a straight pair of lines around its own middle, turned first and then
            // moved there. The extra 0.01 of length closes the cracks where two parts meet at an
            // angle.
            return Both(side => Sheet(way.Length() + 0.01f, 0.035f, Trodden, 1).At(0, 0.004f, side * 0.06f)).Turn(float.RadiansToDegrees(MathF.Atan2(-way.Y, way.X))).At(middle.X, 0, middle.Y);
        });
    }

    /// <summary>A mountain far away, white down to a ragged line.</summary>
    public static Shape Peak(float width, float height, int seed)
    {
        const int sides = 9;
        // Bends rock and snow alike, so that the snow follows the flank. It needs heights measured
        // from the foot of the mountain.
        Vector3 Rugged(Vector3 point)
        {
            var angle = MathF.Atan2(point.Z, point.X);
            // 1 at the foot and 0 at the summit: the sideways drift fades on the way up, and the
            // tip stays over the middle.
            var wild = 1 - (point.Y / height);
            return new Vector3(
                (point.X * (1 + (0.16f * MathF.Sin((angle * 3) + seed)))) + (width * 0.05f * MathF.Sin((point.Y * 1.3f) + seed) * wild),
                point.Y,
                point.Z * 0.6f);
        }

        // The snow ends in a ragged line: every other corner reaches further down the flank.
        const float line = 0.58f;
        // The radii build on 0.51 and 0.025 where the rock has 0.5 and 0.02, which lays the snow
        // just outside the rock of a wide peak. It has twice as many corners, so that every other
        // one can be pulled down.
        var white = Cylinder(width * 0.51f * (1 - line), height * (1 - line), Paint.Snow.Mix(0xC3D6EC, 0.5f), 0.025f, sides * 2, bevel: 0.01f).Bend(point =>
        {
            // The angle gives -9 to 9, and the added 18 makes that 9 to 27, so the remainders
            // below are never negative. Both ends of the circle, 9 and 27, give the same drop, and
            // the seam stays closed.
            var corner = (int)MathF.Round((MathF.Atan2(point.Z, point.X) / MathF.Tau * sides * 2) + (sides * 2));
            // Only the lowest points move. Corner 10 drops by 0.17 of the height, corner 11 by
            // 0.06, corner 13 by 0.03 and corner 15 not at all.
            var down = point.Y > height * 0.1f ? 0 : height * (corner % 2 == 0 ? 0.17f : 0.03f * (corner % 3));
            // A cone gets wider further down, so a dropped corner must move outwards too, or it
            // would sink into the rock. A drop of 0.17 over a cap 0.42 high makes it 1.4 times as
            // wide.
            var wider = 1 + (down / (height * (1 - line)));
            return new Vector3(point.X * wider, point.Y - down, point.Z * wider);
        }).At(0, height * line, 0);
        // The snow has already been lifted to its line when Rugged sees it. Bent before that, it
        // would get the drift of the foot and part from the rock.
        return [Cylinder(width * 0.5f, height, Granite.Mix(0x5F7BAA, 0.55f), 0.02f, sides, bevel: 0.01f).Bend(Rugged), white.Bend(Rugged)];
    }

    /// <summary>Flakes that fall over a stretch of ground for ever: the same few again and again, one above the other.</summary>
    public static Shape Snowfall(Vector2 from, Vector2 to, int flakes, int seed)
    {
        // This is both the distance between two layers of flakes and the way they travel. With the
        // two equal, each layer ends where the one below began, and the restart does not show.
        const float fall = 3;
        const int repeats = 4;
        return Each(repeats * flakes, i =>
        {
            // Every layer repeats the same numbers, so a flake has its copies straight above it.
            // Steps of 5 leave room for the three numbers that each flake uses.
            var flake = (i % flakes * 5) + seed;
            // Two spikes base to base, one of them upside down, make a flake. Chance is brought
            // from -1..1 to 0..1, so flakes start inside the stretch and within their own layer.
            return Both(side => Spike(0.02f, 0.024f, Paint.White).Tip(side < 0 ? 180 : 0)).At(
                float.Lerp(from.X, to.X, 0.5f + (0.5f * Chance(flake))),
                (fall * ((i / flakes) + 0.5f + (0.5f * Chance(flake + 1)))) - 0.1f,
                float.Lerp(from.Y, to.Y, 0.5f + (0.5f * Chance(flake + 2))));
        }).Shining(0.25f).Moving(Motions.Travel(6.5f + (seed % 3), new Vector3(0, -fall, 0)).Then(Motions.Sway(5 + (seed % 3), x: 0.12f, z: 0.08f)));
    }

    /// <summary>A wooden house deep in snow, with its lights on.</summary>
    public static Shape Chalet(float width, Colour wood) => Group(
        Box(1, 0.26f, 0.8f, Granite.Lighter(0.1f), 0.02f),
        Box(1.04f, 0.46f, 0.84f, wood, 0.01f).At(0, 0.26f, 0),
        Board(0.8f, wood.Lighter(0.08f), (-0.52f, 0), (0.52f, 0), (0, 0.4f)).At(0, 0.72f, 0),
        Both(side => Group(
            Box(0.8f, 0.04f, 1.12f, wood.Darker(0.2f), 0),
            Box(0.8f, 0.11f, 1.16f, Paint.Snow, 0.04f).At(0, 0.035f, 0)).At(side * 0.34f, 0, 0).Lean(side * -37).At(0, 1.13f, 0)),
        Both(side => Box(0.2f, 0.2f, 0.02f, Paint.Lamplight, 0).AsStreetLamp().At(side * 0.28f, 0.38f, 0.42f)),
        Box(1.1f, 0.05f, 0.2f, wood.Lighter(0.2f), 0).At(0, 0.28f, 0.5f),
        Box(0.12f, 0.42f, 0.12f, Granite, 0).At(0.26f, 0.95f, -0.1f)).Scale(width);

    /// <summary>The clouds from above: a white sea in front of the peaks.</summary>
    public static Shape CloudSea() => Each(34, i =>
    {
        // Three rows of puffs, numbered from the back: each nearer row is 3 closer and 0.5 lower,
        // so it leaves the one behind in sight. The whole-number i / 3 counts the columns.
        var row = i % 3;
        var size = 1.5f + (0.5f * Chance(i * 3));
        return Ball(size * 1.5f, size * 0.55f, size * 0.8f, Paint.Snow.Lighter(0.5f), 11).At((((i / 3) - 5.2f) * 2.2f) + (row * 0.8f), 0.9f - (row * 0.5f) + (0.25f * Chance(i)), -20 + (row * 3));
    }).Shining(0.12f);
}
