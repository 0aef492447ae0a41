/*
 * Builds plants, stones, water, a duck, clouds and hills from simple solids, with sizes given as
 * numbers or as shares of the height. The look depends on the seed alone, either through a Random
 * made afresh in the call or through Chance, so a thing looks the same each time it is built.
 * Crowns, bushes and the willow get their uneven outline from Lumpy, and BallOfCrown tells both
 * Tree and FruitTree where the crown is. Scatter spreads whatever shape its caller makes over a
 * stretch of ground.
 */
namespace Drossmere.Content.Levels;

/// <summary>What grows and lies around outdoors. Everything stands on the ground at its origin; a seed makes each one different.</summary>
public static class Nature
{
    public static readonly Colour Autumn = 0xE9A23F;
    public static readonly Colour Rust = 0xD9793F;

    private static readonly Colour Crown = 0x7DAE58;
    /// <summary>
    /// Pine starts from this colour and Poplar mixes it into its crown, so a change shows in both.
    /// </summary>
    private static readonly Colour Needles = 0x56967A;
    /// <summary>
    /// Tuft chooses with seed / 7 % 4, so the 4 there must follow the number of colours here. Seeds
    /// 0, 7, 14 and 21 take them in turn.
    /// </summary>
    private static readonly Colour[] Petals = [Paint.White, Paint.Gold, 0xF08A7A, 0xC9B6F0];

    /// <summary>A round tree with a crown of several balls.</summary>
    /// <param name="detail">Sides of a ball; 8 do in the distance.</param>
    public static Shape Tree(float height, int seed = 0, Colour? crown = null, int detail = 13)
    {
        // One number is drawn for each ball of the crown, in order, so a further draw in between
        // would recolour the balls after it.
        var (chance, width, colour) = (new Random(seed), height * 0.3f, crown ?? Crown);
        return
        [
            Lathe(Paint.Wood.Darker(0.18f), (height * 0.062f, 0), (height * 0.042f, height * 0.06f), (height * 0.036f, height * 0.3f), (height * 0.028f, height * 0.5f)),
            Rod(new(0, height * 0.3f, 0), new(width * 0.5f, height * 0.46f, 0.05f), height * 0.018f, Paint.Wood.Darker(0.2f)),
            Each(4, i =>
            {
                var (middle, size) = BallOfCrown(height, seed, i);
                // The ball on top is lighter than the three below. Seed + i gives each its own
                // lumps.
                return Lumpy(size, size * 0.86f, size, colour.Tone((i == 0 ? 0.08f : -0.02f) + (chance.NextSingle() * 0.06f)), seed + i, detail).At(middle);
            }),
        ];
    }

    /// <summary>An apple tree: low, wide and full of fruit.</summary>
    public static Shape FruitTree(float height, int seed = 0, Colour? fruit = null, int detail = 13) =>
    [
        Tree(height, seed, detail: detail),
        Each(9, i =>
        {
            // Height and seed must be those given to Tree, or the fruit would hang in the air.
            // Ball 0, the top one, is left out, and the other three get three fruits each.
            var (middle, size) = BallOfCrown(height, seed, 1 + (i % 3));
            // The fruit is put on the front of the ball and then swung over its surface. The turns
            // are -58, -2 and 54 degrees, so all fruit faces the viewer.
            return Ball(height * 0.026f, fruit ?? Paint.Red, detail < 10 ? 4 : 7).At(0, 0, size).Tip((i * 2 % 3 * 26) - 34).Turn((i / 3 * 56) - 58).At(middle);
        }),
    ];

    public static Shape Pine(float height, int seed = 0, Colour? needles = null)
    {
        // Seeds 0, 1 and 2 give the plain colour, the half mix and the full other green.
        var colour = needles ?? Needles.Mix(0x649F6C, seed % 3 * 0.5f);
        return
        [
            Cylinder(height * 0.035f, height * 0.2f, Paint.Wood.Darker(0.2f)),
            Each(4, i =>
            {
                // What the next tier hides is left out.
                var radius = height * (0.2f - (0.038f * i));
                // Tiers stand 0.2 of the height apart and rise 0.21, so each reaches a little into
                // the next. The last ends in a point at 0.74 + 0.31, which is 1.05 of the height.
                var (tip, rise) = i < 3 ? (radius * 0.4f, 0.21f) : (height * 0.01f, 0.31f);
                // The profile starts inside and above the rim, which gives the tier an underside
                // to be seen from below.
                return Lathe(colour.Tone(i * 0.04f), (radius * 0.55f, height * 0.02f), (radius, 0), (radius * 0.98f, height * 0.02f), (radius * 0.42f, height * 0.2f), (tip, height * rise))
                    .At(0, height * (0.14f + (i * 0.2f)), 0);
            }),
        ];
    }

    /// <summary>Tall and narrow, for avenues.</summary>
    public static Shape Poplar(float height, int seed)
    {
        // The trunk ends at 0.2 of the height and the main ball begins at about 0.14, so no gap
        // shows between them.
        var colour = Crown.Mix(Needles, 0.35f);
        return
        [
            Cylinder(height * 0.025f, height * 0.2f, Paint.Wood.Darker(0.18f)),
            Lumpy(height * 0.105f, height * 0.4f, height * 0.1f, colour, seed, 11).At(0, height * 0.54f, 0),
            Lumpy(height * 0.08f, height * 0.26f, height * 0.08f, colour.Lighter(0.07f), seed + 2, 9).At(height * 0.035f, height * 0.42f, height * 0.04f),
        ];
    }

    /// <summary>A tree whose branches hang down to the water.</summary>
    public static Shape Willow(float height, int seed = 0)
    {
        Colour colour = 0x9FBF5C;
        return
        [
            Lathe(Paint.Wood.Darker(0.12f), (height * 0.07f, 0), (height * 0.045f, height * 0.08f), (height * 0.04f, height * 0.4f), (height * 0.02f, height * 0.6f)),
            Lumpy(height * 0.3f, height * 0.2f, height * 0.28f, colour.Lighter(0.06f), seed, 12).At(0, height * 0.78f, 0),
            Each(13, i =>
            {
                // Thirteen steps of 27.7 degrees close the circle almost exactly; another number
                // of strands needs another step.
                var (angle, drop) = ((i * 27.7f) + (seed * 31), height * (0.3f + (Chance(i + seed) * 0.06f)));
                // Drop is half the length of a strand. Its middle lies that far below 0.8 of the
                // height, so the upper ends stay level in the crown, while the lower ones end
                // between 0.08 and 0.32 and clear the ground.
                return Ball(height * 0.085f, drop, height * 0.06f, colour.Tone((i % 3 * 0.07f) - 0.08f), 7).At(0, height * 0.8f - drop, height * 0.29f).Turn(angle);
            }),
        ];
    }

    public static Shape Bush(float size, int seed = 0, Colour? berries = null)
    {
        // The cast is needed because a bare number has no Mix.
        var colour = ((Colour)0x78A950).Mix(0x97BE5E, new Random(seed).NextSingle());
        return
        [
            Each(4, i =>
            {
                // The angle is in radians. Ball 0 is the big one in the middle, and the others
                // stand around it, pulled together in depth. Each reaches a little below the
                // ground, so the bush does not seem to float.
                var (angle, away, big) = ((i * 1.7f) + seed, i == 0 ? 0 : size * 0.62f, i == 0);
                return Lumpy(size * (big ? 0.72f : 0.52f), size * (big ? 0.66f : 0.46f), size * (big ? 0.68f : 0.5f), colour.Tone((i * 0.04f) - 0.04f), seed + i)
                    .At(MathF.Cos(angle) * away, size * (big ? 0.55f : 0.36f), MathF.Sin(angle) * away * 0.7f);
            }),
            Each(4, i => Ball(0.03f, berries ?? Paint.Red.Lighter(0.1f), 6)
                .At(MathF.Cos((i * 1.5f) + (seed * 0.7f)) * size * 0.6f, size * (0.55f + (i % 2 * 0.2f)), (size * 0.45f) + (MathF.Sin((i * 1.5f) + seed) * size * 0.1f))),
        ];
    }

    /// <summary>Some blades of grass, now and then with a flower.</summary>
    public static Shape Tuft(float size, int seed = 0)
    {
        // The flower comes with every seventh seed, and 0 counts: a tuft without a given seed has
        // one. Negative multiples of 7 must not be used, as most would give a negative index into
        // Petals.
        var colour = ((Colour)0x86B04E).Mix(0xBFD572, new Random(seed).NextSingle());
        return
        [
            Each(4, i => Blade(size * (0.8f + (i * 0.1f)), colour).Tip(24).Turn((i * 90) + (seed * 37)).At(i % 2 * 0.025f, 0, i / 2 * 0.025f)),
            seed % 7 == 0 ? Flower(size * 1.3f, Petals[seed / 7 % 4]) : Shape.None,
        ];
    }

    /// <summary>
    /// The golden heart ends 0.006 above the petals; any lower and it would vanish in them.
    /// </summary>
    public static Shape Flower(float height, Colour petals) =>
    [
        Cylinder(0.006f, height, Paint.Leaf, sides: 3),
        Ball(0.028f, 0.016f, 0.028f, petals, 6).At(0, height, 0),
        Ball(0.01f, 0.009f, 0.01f, Paint.Gold, 5).At(0, height + 0.013f, 0),
    ];

    /// <summary>
    /// The middle lies at 0.3 of the size and the stone reaches 0.7 down, so more than a quarter of
    /// it is in the ground. Tones repeat after 5 seeds and turns after 9.
    /// </summary>
    public static Shape Stone(float size, int seed = 0) =>
        Ball(size * 1.2f, size * 0.7f, size, Paint.Concrete.Tone(-0.05f + (seed % 5 * 0.05f)), 7).Turn(seed * 40).At(0, size * 0.3f, 0);

    /// <summary>Stalks with brown heads, for the edge of water.</summary>
    public static Shape Reeds(int count, float height, int seed = 0) => Each(count, i =>
    {
        // The factors 3, 5 and 1 keep place and height from following the same pattern. Stalks
        // stay within 0.2 to the sides and 0.12 in depth.
        var (x, z, rise) = (Chance((i * 3) + seed) * 0.2f, Chance((i * 5) + seed + 1) * 0.12f, height * (0.8f + (0.2f * MathF.Abs(Chance(i + seed)))));
        // Every third stalk carries a head, which starts 0.04 below its tip and ends 0.05 above
        // it; the others get a leaf.
        return Group(
            Cylinder(0.008f, rise, Paint.Leaf.Darker(0.1f), sides: 4),
            i % 3 == 0 ? Cylinder(0.02f, 0.09f, Paint.Soil).At(0, rise - 0.04f, 0) : Blade(rise * 1.1f, Paint.Leaf)).Lean(Chance(i) * 9).At(x, 0, z);
    });

    /// <summary>Still water with a shore, an oval as wide and deep as told.</summary>
    public static Shape Pond(float width, float depth, Colour? shore = null) =>
    [
        Cylinder(0.5f, 0.016f, shore ?? Paint.Sand.Darker(0.08f), sides: 24).Scale(width + 0.3f, 1, depth + 0.3f),
        Cylinder(0.5f, 0.01f, Paint.Water.Darker(0.06f), sides: 24).Scale(width, 1, depth).At(0, 0.012f, 0),
        Cylinder(0.5f, 0.004f, Paint.Water.Lighter(0.18f), sides: 20).Scale(width * 0.72f, 1, depth * 0.62f).At(-width * 0.05f, 0.021f, depth * 0.04f),
        Each(2, i => Cylinder(0.5f, 0.002f, Paint.Water.Lighter(0.4f), sides: 12).Scale(width * 0.2f, 1, depth * 0.06f).At(width * ((i * 0.3f) - 0.2f), 0.026f, depth * ((i * 0.24f) - 0.14f))),
    ];

    /// <summary>
    /// A petal is lifted until its lower end is near the origin, so the tip of 38 degrees opens it
    /// outwards like a hinge. Six turns of 60 degrees close the blossom.
    /// </summary>
    public static Shape LilyPad(float size, bool blooms = false) =>
    [
        Cylinder(size, 0.012f, Paint.Leaf.Lighter(0.1f), sides: 10),
        blooms ? Each(6, i => Ball(size * 0.2f, size * 0.36f, size * 0.1f, Paint.Pink.Lighter(0.3f), 6).At(0, size * 0.3f, 0).Tip(38).Turn(i * 60)).At(0, 0.01f, 0) : Shape.None,
    ];

    /// <summary>A duck that drifts in a ring.</summary>
    public static Shape Duck(float ring, float period, float start = 0, Colour? feathers = null)
    {
        // The parts are modelled with the beak towards positive z. The half turn acts on the
        // finished duck before the motion does, and so decides which end leads on the ring.
        var colour = feathers ?? Paint.White;
        return Group(
            Ball(0.055f, 0.045f, 0.085f, colour, 9).At(0, 0.04f, 0),
            Ball(0.03f, 0.03f, 0.04f, colour.Darker(0.06f), 7).Tip(-40).At(0, 0.07f, -0.08f),
            Ball(0.036f, colour, 9).At(0, 0.115f, 0.06f),
            Box(0.03f, 0.012f, 0.036f, Paint.Gold).At(0, 0.1f, 0.1f),
            Both(side => Ball(0.007f, Paint.Ink, 5).At(side * 0.022f, 0.124f, 0.086f))).Turn(180).Moving(Motions.Circle(period, ring, start: start));
    }

    /// <summary>A cloud that drifts to and fro.</summary>
    public static Shape Cloud(float size, float start = 0) => Each(5, i =>
    {
        // The middle puff is the largest: the five take 0.42, 0.52, 0.62, 0.52 and 0.42 of the
        // size. They stand 0.62 apart and so overlap.
        var part = (0.62f - (0.1f * MathF.Abs(i - 2))) * size;
        return Ball(part, (0.5f - (0.1f * MathF.Abs(i - 2))) * size, 0.4f * size, Paint.White, 12).At((i - 2) * 0.62f * size, i % 2 * 0.22f * size, 0);
    }).Shining(0.3f).Moving(Motions.Sway(140, x: 1.6f, start: start));

    /// <summary>A rounded hill far away.</summary>
    public static Shape Hill(float width, float height, Colour colour) => Ball(width / 2, height, width * 0.3f, colour, 20);

    /// <summary>The same thing in many places by chance; the caller leaves out where it must not stand.</summary>
    public static Shape Scatter(int count, int seed, Vector2 from, Vector2 to, Func<float, float, bool> isFree, Func<int, Shape> thing)
    {
        // Count is the number of tries, so fewer things may stand there in the end, or none.
        var chance = new Random(seed);
        var found = new List<Shape>();
        for (var i = 0; i < count; i++)
        {
            // Both numbers are drawn before the place is judged. A refused place therefore does
            // not shift the ones that follow.
            var (x, z) = (float.Lerp(from.X, to.X, chance.NextSingle()), float.Lerp(from.Y, to.Y, chance.NextSingle()));
            if (isFree(x, z))
            {
                // The number handed on is that of the try, so a thing keeps its look when others
                // drop out. It is turned before it is moved, and so on its own spot.
                found.Add(thing(i).Turn(i * 67).At(x, 0, z));
            }
        }

        return [.. found];
    }

    /// <summary>From 0 to 1, in soft patches: the mood of a meadow.</summary>
    public static float Patches(float x, float z) =>
        0.5f + (0.25f * MathF.Sin((x * 1.3f) + (MathF.Sin(z * 0.9f) * 1.7f))) + (0.25f * MathF.Sin((z * 1.7f) + (MathF.Sin((x * 1.1f) + 2) * 1.4f)));

    internal static Shape Blade(float size, Colour colour) => Spike(size * 0.14f, size, colour);

    /// <summary>From -1 to 1, always the same for a number.</summary>
    internal static float Chance(int number) => (((((number * 7919) + 104729) % 997) + 997) % 997 / 498f) - 1;

    /// <summary>The crown of a tree has one ball on top of three.</summary>
    private static (Vector3 Middle, float Size) BallOfCrown(float height, int seed, int ball)
    {
        // In radians: 2.1 is about a third of a circle, which spreads balls 1 to 3 evenly, and the
        // seed turns them all. Their heights are 0.58, 0.66 and 0.5 of the tree's.
        var angle = (ball * 2.1f) + seed;
        return ball == 0
            ? (new Vector3(0, height * 0.76f, 0), height * 0.234f)
            : (new Vector3(MathF.Cos(angle) * height * 0.168f, height * (0.5f + (ball % 3 * 0.08f)), MathF.Sin(angle) * height * 0.143f), height * (0.19f + (Chance(seed + ball) * 0.02f)));
    }

    /// <summary>
    /// Moves each point by at most 5 percent towards or away from the origin, so it must come
    /// before At, while the ball is still centred there. Dividing by the measures gives small and
    /// large balls the same number of lumps; none of them may be 0.
    /// </summary>
    private static Shape Lumpy(float width, float height, float depth, Colour colour, int seed, int detail = 12) => Ball(width, height, depth, colour, detail)
        .Bend(point => point * (1 + (0.05f * MathF.Sin((point.X * 5 / width) + seed) * MathF.Sin((point.Y * 5 / height) + (point.Z * 4 / depth)))));
}
