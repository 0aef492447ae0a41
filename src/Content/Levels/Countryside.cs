/*
 * Builds country props as shapes, each from simple solids that are sized, turned and then moved
 * into place; nothing is kept between calls. Call order matters throughout: a turn made before At
 * works on the part where it was built, and one made after it swings the part round the whole
 * prop. Repeated parts get their places from an index centred on zero, and their irregularities
 * from that index, often through Chance and sometimes with a seed. Three props lean on helpers
 * here: WashingLine hangs up Garment, Tractor rolls on Wheel, and Windmill turns four copies of
 * Sail.
 */
namespace Drossmere.Content.Levels;

/// <summary>What people leave around a house in the country. Everything stands on the ground at its origin and looks towards the viewer.</summary>
public static class Countryside
{
    /// <summary>Clothes that flap between two posts.</summary>
    public static Shape WashingLine(float length, int seed = 0)
    {
        // Neighbours step three places through these seven colours. Three and seven share no
        // factor, so with seed 0 the order is 0, 3, 6, 2, 5, 1, 4 and seven garments in a row all
        // differ; a list of six or nine would leave colours out. The seed must be zero or more,
        // because a negative remainder is no valid index.
        Colour[] colours = [Paint.Cream, Paint.Teal, Paint.Terracotta, Paint.White, Paint.Pink, Paint.Lilac, Paint.Gold];
        // Rounded down, so a line of length 2 carries 7 garments. A line shorter than 0.27 carries
        // none, and the division by pieces below stays inside the lambda, which then has no index
        // to run for.
        var pieces = (int)(length / 0.27f);
        // Garments share out the length less 0.2, which keeps them off the posts: with length 2
        // their middles run from -0.77 to 0.77. Each gets its motion while its top edge is still
        // at its own origin, so it swings from the rope, and only then is it carried up to 0.752,
        // close to the sagging middle of the rope. The varied swing and start keep neighbours out
        // of step.
        return
        [
            Both(side => Group(
                Box(0.045f, 0.86f, 0.045f, Paint.Wood.Lighter(0.1f)),
                Box(0.26f, 0.035f, 0.04f, Paint.Wood.Lighter(0.2f)).Turn(90).At(0, 0.78f, 0)).Lean(side * 5).At(side * length / 2, 0, 0)),
            Tube(0.006f, Paint.Cream, new(-length / 2, 0.79f, 0), new(-length / 4, 0.755f, 0), new(0, 0.745f, 0), new(length / 4, 0.755f, 0), new(length / 2, 0.79f, 0)),
            Each(pieces, i => Garment((i + seed) % 4, colours[((i * 3) + seed) % colours.Length])
                .Moving(Motions.Swing(2.6f + (i % 3 * 0.3f), x: 13, start: i * 0.17f)).At((i + 0.5f - (pieces / 2f)) * (length - 0.2f) / pieces, 0.752f, 0)),
        ];
    }

    /// <summary>A cone of hay round a pole.</summary>
    public static Shape Haystack(float height, int seed = 0) =>
    [
        Lathe(Paint.Straw.Darker(0.06f), (height * 0.3f, 0), (height * 0.4f, height * 0.12f), (height * 0.38f, height * 0.36f), (height * 0.24f, height * 0.68f), (height * 0.07f, height * 0.92f), (0, height * 0.94f)),
        Each(14, i => Blade(height * 0.2f, Paint.Straw.Tone(Chance(i + seed) * 0.14f)).Tip(140).At(0, height * (0.3f + (i % 4 * 0.15f)), height * (0.38f - (i % 4 * 0.07f))).Turn(i * 47)),
        Cylinder(height * 0.02f, height * 1.06f, Paint.Wood.Darker(0.1f)),
    ];

    /// <summary>
    /// The pairs are radius and height, from the foot upwards, all as shares of the height, so the
    /// can keeps its proportions at any size. At 0.26 the belly has a radius of about 0.083 and the
    /// neck 0.044. The last pair has radius 0, which closes the lid.
    /// </summary>
    public static Shape MilkCan(float height = 0.26f) =>
        Lathe(Paint.Steel.Lighter(0.25f), (height * 0.3f, 0), (height * 0.32f, height * 0.04f), (height * 0.32f, height * 0.6f), (height * 0.17f, height * 0.76f), (height * 0.17f, height * 0.86f), (height * 0.22f, height * 0.88f), (height * 0.22f, height * 0.96f), (0, height));

    /// <summary>Boards that point in several directions; they lean, as everything does.</summary>
    public static Shape Signpost(params ReadOnlySpan<Colour> boards)
    {
        // A loop and a list stand here instead of Each, because a lambda may not capture a span
        // parameter.
        var arms = new List<Shape>();
        // Each board hangs 0.15 below the last, at 0.78, 0.63, 0.48 and so on. The sixth is
        // already down at 0.03, so more than six would go into the ground. Without boards only the
        // post remains.
        for (var i = 0; i < boards.Length; i++)
        {
            // Five points make a plank whose right end runs out to a tip at 0.24; the arrow
            // therefore points along positive x until it is turned.
            var arm = Board(0.035f, boards[i], (-0.2f, -0.055f), (0.16f, -0.055f), (0.24f, 0), (0.16f, 0.055f), (-0.2f, 0.055f));
            // Even boards turn by 12 degrees and lean by -5, odd ones turn by 168 and lean by 3.
            // As 168 is 180 less 12, the arrows point to opposite sides by turns. The shift of
            // 0.045 in z brings them in front of the post, which is only 0.03 deep on that side.
            arms.Add(Group(arm, Each(3, k => Box(0.07f, 0.014f, 0.006f, Paint.Ink.Lighter(0.2f), 0.001f).At(-0.11f + (k * 0.09f), -0.008f, 0.02f)))
                .Turn(i % 2 == 0 ? 12 : 168).Lean((i % 2 * 8) - 5).At(0, 0.78f - (i * 0.15f), 0.045f));
        }

        // The post is 0.9 high, so it still shows above the first board at 0.78.
        return [Box(0.06f, 0.9f, 0.06f, Paint.Wood), .. arms];
    }

    /// <summary>
    /// The body rests on the post because both use 0.3 as the height where they meet. The gold flag
    /// sits at 0.095, just outside the body's half width of 0.085; a wider body needs the flag
    /// moved out with it.
    /// </summary>
    public static Shape Mailbox(Colour colour) =>
    [
        Box(0.05f, 0.3f, 0.05f, Paint.Wood),
        Cushion(0.17f, 0.17f, 0.28f, colour, 0.07f).At(0, 0.3f, 0),
        Box(0.014f, 0.12f, 0.03f, Paint.Gold).At(0.095f, 0.39f, 0.04f),
    ];

    /// <summary>Logs under a little roof.</summary>
    public static Shape Woodpile(float width) =>
    [
        Both(side => Box(0.05f, 0.56f, 0.28f, Paint.Wood).At(side * width / 2, 0, 0)),
        Each(4, row => Each((int)(width / 0.1f) - (row % 2), i => Cylinder(0.048f, 0.26f, Paint.Wood.Tone((Chance(i + (row * 7)) * 0.14f) + 0.1f)).Tip(90)
            .At(((i + 0.5f + (row % 2 * 0.5f)) * 0.1f) - (width / 2), 0.05f + (row * 0.09f), -0.13f))),
        Box(width + 0.2f, 0.03f, 0.42f, Paint.Terracotta).Tip(14).At(0, 0.55f, 0),
    ];

    /// <summary>A hand pump over a trough.</summary>
    public static Shape Pump() =>
    [
        Cylinder(0.055f, 0.44f, Paint.Teal),
        Cylinder(0.075f, 0.04f, Paint.Teal.Darker(0.2f)).At(0, 0.42f, 0),
        Rod(new(0, 0.34f, 0), new(0, 0.31f, 0.15f), 0.022f, Paint.Teal.Darker(0.1f)),
        Tube(0.014f, Paint.Iron, new(0, 0.5f, 0), new(0, 0.54f, -0.08f), new(0, 0.3f, -0.24f)),
        Planter(0.42f, 0.14f, 0.24f, Paint.Wood).At(0, 0, 0.22f),
        Box(0.36f, 0.01f, 0.19f, Paint.Water).At(0, 0.118f, 0.22f),
    ];

    /// <summary>A tractor that has not run for a while; a hen lives in it.</summary>
    public static Shape Tractor(Colour colour) =>
    [
        Both(side => Wheel(0.33f, 0.15f).Turn(90).At(side * 0.3f, 0.33f, -0.3f)),
        Both(side => Wheel(0.17f, 0.1f).Turn(90).At(side * 0.24f, 0.17f, 0.42f)),
        Cushion(0.3f, 0.28f, 0.72f, colour, 0.06f).At(0, 0.32f, 0.28f),
        Each(4, i => Box(0.2f, 0.022f, 0.02f, Paint.Iron).At(0, 0.38f + (i * 0.045f), 0.64f)),
        Both(side => Ball(0.04f, 0.04f, 0.02f, Paint.Cream, 9).At(side * 0.13f, 0.5f, 0.62f)),
        Cushion(0.42f, 0.16f, 0.42f, colour.Darker(0.1f), 0.05f).At(0, 0.34f, -0.3f),
        Both(side => Cushion(0.16f, 0.05f, 0.56f, colour.Lighter(0.08f), 0.022f).Tip(-8).At(side * 0.3f, 0.66f, -0.3f)),
        Cushion(0.26f, 0.06f, 0.22f, Paint.Ink.Lighter(0.1f), 0.025f).At(0, 0.5f, -0.36f),
        Box(0.26f, 0.2f, 0.04f, Paint.Ink.Lighter(0.1f)).Tip(-14).At(0, 0.54f, -0.48f),
        Rod(new(0, 0.54f, 0.02f), new(0, 0.68f, -0.1f), 0.014f, Paint.Iron),
        Ring(0.09f, 0.024f, Paint.Ink).Tip(50).At(0, 0.67f, -0.1f),
        Cylinder(0.026f, 0.3f, Paint.Iron).At(0.08f, 0.58f, 0.36f),
        Cylinder(0.036f, 0.04f, Paint.Iron.Lighter(0.2f)).At(0.08f, 0.86f, 0.36f),
        Box(0.14f, 0.09f, 0.01f, 0xB9683E).At(0.1f, 0.4f, 0.65f),
        Hen(0xC9814F).Scale(0.9f).At(0, 0.56f, -0.34f),
        Each(6, i => Blade(0.16f, Paint.Leaf.Lighter(0.1f)).Tip(24).Turn(i * 60).At(-0.1f + (i % 3 * 0.1f), 0.6f, 0.24f + (i / 3 * 0.1f))),
    ];

    /// <summary>A crop in rows, somewhat higher than the ground between them.</summary>
    public static Shape Crops(float width, float depth, Colour crop, float height = 0.16f)
    {
        // Distance from the middle of one row to the next. The crop fills 0.62 of it, about 0.21,
        // and the remaining 0.13 shows the soil.
        const float row = 0.34f;
        // Only whole rows count: a depth of 2 gives 5, with middles from -0.68 to 0.68 and the
        // rest left bare at front and back. A depth under 0.34 gives soil alone.
        var rows = (int)(depth / row);
        // The soil reaches 0.1 past the field on every side and lies 0.006 up, clear of a ground
        // at height zero. Width, height and tone ask Chance for different multiples of the index,
        // so from the second row on they do not simply vary together.
        return
        [
            Sheet(width + 0.2f, depth + 0.2f, crop.Mix(Paint.Soil, 0.45f), 4).At(0, 0.006f, 0),
            Each(rows, i => Box(width + (Chance(i * 3) * 0.15f), height * (1 + (Chance(i) * 0.1f)), row * 0.62f, crop.Tone(Chance(i * 7) * 0.07f), 0.035f).At(0, 0, (i + 0.5f - (rows / 2f)) * row)),
        ];
    }

    /// <summary>Bushes in a row along x, for the borders of fields.</summary>
    public static Shape Hedge(float length, int seed = 0)
    {
        // At least two bushes, however short the hedge. A length of 3 gives six, and 0.7 still
        // gives two.
        var bushes = Math.Max(2, (int)(length / 0.5f));
        // The bushes share the length evenly: six over a length of 3 stand from -1.25 to 1.25,
        // half a unit apart, and are broad enough to grow into each other. Abs is there because
        // Chance may be negative, while the share of the second green must not fall below zero.
        return Each(bushes, i => Ball(0.36f, 0.3f + (Chance((i * 3) + seed) * 0.06f), 0.27f, ((Colour)0x78A950).Mix(0x9DC065, MathF.Abs(Chance(i + seed))), 7)
            .At((i + 0.5f - (bushes / 2f)) * length / bushes, 0.2f, Chance((i * 5) + seed) * 0.06f));
    }

    /// <summary>Posts with two rails along x, to keep sheep in.</summary>
    public static Shape Paddock(float length, Colour? wood = null)
    {
        // Without a colour the fence is a slightly darkened cream. The rails are lightened from
        // the same colour, so they follow whatever the caller picks.
        var colour = wood ?? Paint.Cream.Darker(0.08f);
        // Rounding down makes bays wider rather than narrower than 0.9: a length of 4 gives four
        // bays of 1. The minimum of one keeps the division by bays valid for a very short fence.
        var bays = Math.Max(1, (int)(length / 0.9f));
        // There is one post more than there are bays, so both ends are closed: four bays over 4
        // put posts at -2, -1, 0, 1 and 2. The rails sit 0.03 forward, so they stand out from the
        // front of the posts.
        return
        [
            Each(bays + 1, i => Box(0.07f, 0.4f, 0.07f, colour, 0).At((i - (bays / 2f)) * length / bays, 0, 0)),
            Each(2, i => Box(length, 0.05f, 0.03f, colour.Lighter(0.1f), 0).At(0, 0.13f + (i * 0.15f), 0.03f)),
        ];
    }

    /// <summary>
    /// The head is at positive x, so the animal is seen from the side until the caller turns it.
    /// Corners hands out the signs for the four legs, whose tops at 0.14 end inside the belly,
    /// which reaches down to 0.09.
    /// </summary>
    public static Shape Sheep(Colour? wool = null) =>
    [
        Ball(0.2f, 0.15f, 0.14f, wool ?? Paint.Cream, 8).At(0, 0.24f, 0),
        Ball(0.08f, 0.07f, 0.06f, Paint.Ink.Lighter(0.1f), 6).At(0.2f, 0.29f, 0.02f),
        Corners((x, z) => Box(0.03f, 0.14f, 0.03f, Paint.Ink.Lighter(0.1f), 0).At(x * 0.1f, 0, z * 0.06f)),
    ];

    /// <summary>Flat stones in the ground, one after another towards the viewer.</summary>
    public static Shape SteppingStones(int count, float width, float step, Colour stone) => Each(count, i =>
        Plate(width * (1 + (i % 3 * 0.12f)), 0.022f, MathF.Min(0.2f, step * 0.77f), 0.06f, stone.Tone(0.08f - (i % 2 * 0.06f))).Turn((i * 31 % 11) - 5).At(((i % 2) - 0.5f) * 0.12f, 0, i * step));

    /// <summary>A small house with a gabled roof, for the distance.</summary>
    public static Shape Cottage(float width, float height, Colour wall, Colour? roof = null) =>
    [
        Box(width, height, width * 0.8f, wall),
        Board(width * 1.08f, roof ?? Paint.Terracotta, (-width * 0.5f, -0.06f), (width * 0.5f, -0.06f), (0, width * 0.36f)).Turn(90).At(0, height, 0),
        Box(width * 0.12f, width * 0.34f, width * 0.12f, wall.Darker(0.2f)).At(width * 0.28f, height + (width * 0.12f), 0),
        Each(Math.Max(1, (int)(width / 0.8f)), i => Group(
            Box(0.4f, 0.5f, 0.02f, Paint.Cream, 0.001f),
            i == 0
                ? Box(0.3f, 0.4f, 0.03f, Paint.Lamplight, 0.001f).AsStreetLamp(0.9f).At(0, 0.05f, 0)
                : Box(0.3f, 0.4f, 0.03f, wall.Darker(0.5f), 0.001f).At(0, 0.05f, 0)).At((i + 0.5f - (Math.Max(1, (int)(width / 0.8f)) / 2f)) * 0.8f, height * 0.35f, width * 0.4f)),
    ];

    /// <summary>A mill whose sails turn in the distance.</summary>
    public static Shape Windmill(float height) =>
    [
        Cylinder(height * 0.2f, height * 0.72f, Paint.Cream, height * 0.13f),
        Lathe(Paint.Terracotta, (height * 0.15f, 0), (height * 0.16f, height * 0.03f), (height * 0.08f, height * 0.16f), (0, height * 0.2f)).At(0, height * 0.71f, 0),
        Group(Each(4, i => Sail(height * 0.46f).Lean(i * 90)), Cylinder(height * 0.03f, height * 0.06f, Paint.Wood).Tip(90).At(0, 0, -height * 0.02f))
            .Moving(Motions.Spin(z: -14)).At(0, height * 0.74f, height * 0.17f),
    ];

    /// <summary>A lattice with cloth on one side; it hangs at the origin and points up.</summary>
    public static Shape Sail(float length) =>
    [
        Box(length * 0.045f, length, length * 0.035f, Paint.Wood.Darker(0.1f)),
        Each(6, i => Box(length * 0.24f, length * 0.02f, length * 0.02f, Paint.Wood).At(length * 0.12f, length * (0.22f + (i * 0.15f)), 0)),
        Box(length * 0.02f, length * 0.78f, length * 0.02f, Paint.Wood).At(length * 0.24f, length * 0.21f, 0),
        Box(length * 0.2f, length * 0.74f, length * 0.01f, Paint.Paper).At(length * 0.125f, length * 0.23f, -length * 0.012f),
    ];

    /// <summary>A tank on four legs.</summary>
    public static Shape WaterTower(float height) => Group(
        Corners((x, z) => Rod(new(x * 0.75f, 0, z * 0.75f), new(x * 0.45f, 4.2f, z * 0.45f), 0.07f, Paint.Brick.Darker(0.1f))),
        Each(2, i => Both(side => Rod(new(-0.66f, 1.5f + (i * 1.4f), side * 0.62f), new(0.66f, 1.5f + (i * 1.4f), side * 0.62f), 0.04f, Paint.Brick.Darker(0.1f)))),
        Cylinder(0.85f, 1.15f, Paint.Terracotta.Lighter(0.12f), bevel: 0.05f).At(0, 4.2f, 0),
        Cylinder(0.87f, 0.2f, Paint.Cream, bevel: 0.01f).At(0, 4.6f, 0),
        Cylinder(0.95f, 0.6f, Paint.Brick, 0.05f).At(0, 5.35f, 0)).Scale(height / 6);

    /// <summary>
    /// The tyre is stretched along its axle from its natural thickness to the wanted width: radius
    /// 0.33 gives 0.139, so a width of 0.15 needs a factor of about 1.08. The shift by half the
    /// width must come before Tip, while the axle is still upright. Afterwards the axle runs along
    /// z, which is why Tractor turns each wheel by 90 and lifts it by its radius.
    /// </summary>
    private static Shape Wheel(float radius, float width) => Group(
        Ring(radius * 0.8f, radius * 0.42f, Paint.Rubber).Scale(1, width / (radius * 0.42f), 1),
        Cylinder(radius * 0.62f, width * 0.8f, Paint.Gold.Mix(Paint.Terracotta, 0.3f)).At(0, width * 0.1f, 0),
        Cylinder(radius * 0.2f, width * 1.06f, Paint.Iron)).At(0, -width / 2, 0).Tip(90);

    /// <summary>Hangs down from its origin.</summary>
    private static Shape Garment(int kind, Colour colour) => kind switch
    {
        // Shirt, trousers, sheet, socks.
        0 => Board(0.02f, colour, (-0.06f, 0), (0.06f, 0), (0.13f, -0.06f), (0.1f, -0.12f), (0.065f, -0.09f), (0.07f, -0.25f), (-0.07f, -0.25f), (-0.065f, -0.09f), (-0.1f, -0.12f), (-0.13f, -0.06f)),
        1 => Board(0.02f, colour, (-0.075f, 0), (0.075f, 0), (0.085f, -0.29f), (0.015f, -0.29f), (0, -0.1f), (-0.015f, -0.29f), (-0.085f, -0.29f)),
        2 => [Box(0.25f, 0.3f, 0.012f, colour).At(0, -0.3f, 0), Each(3, i => Box(0.25f, 0.022f, 0.016f, colour.Darker(0.18f), 0.002f).At(0, -0.26f + (i * 0.07f), 0))],
        _ => Both(side => Board(0.02f, colour, (-0.022f, 0), (0.022f, 0), (0.022f, -0.12f), (0.055f, -0.14f), (0.05f, -0.17f), (-0.022f, -0.17f)).At(side * 0.05f, 0, 0)),
    };
}
