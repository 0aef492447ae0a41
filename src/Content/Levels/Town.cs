/*
 * Builds the houses, tram, lamps and other things of a street from simple solids, each returned as
 * one Shape. The methods share no changing state: small differences come from Chance, fed with
 * numbers made of seed, row, column or index. Shop stands upon House and lifts it by a storey.
 * Cobbles and Festoon are given their coordinates, while the other shapes are built round the
 * origin for the caller to place.
 */
using Drossmere.Content.Rooms;

namespace Drossmere.Content.Levels;

/// <summary>What stands in streets and squares. Everything stands on the ground at its origin and looks towards the viewer.</summary>
public static class Town
{
    /// <summary>
    /// Inside this class plain Iron means this darker, bluer one; the tram's wheels ask for
    /// Paint.Iron by its full name.
    /// </summary>
    private static readonly Colour Iron = 0x45507A;

    /// <summary>Setts in rows, each a little different; the caller leaves out where there are none.</summary>
    public static Shape Cobbles(Vector2 from, Vector2 to, Func<float, float, bool> isPaved, Func<float, float, Colour> colour)
    {
        // Distance from stone to stone, joint included: less 0.035 for the joint, a stone measures
        // 0.275 by 0.205.
        const float width = 0.31f;
        const float depth = 0.24f;
        var stones = new List<Shape>();
        // The number of rows is rounded up: for a depth of 1, 1 / 0.24 is 4.17, so rows 0 to 4 are
        // laid and the last has its middle at 1.08, just beyond the edge. An area without depth
        // gives an empty shape.
        for (var row = 0; row < (to.Y - from.Y) / depth; row++)
        {
            for (var column = 0; column < (to.X - from.X) / width; column++)
            {
                // Odd rows are shifted by half a width, 0.155, so that joints do not run through
                // from row to row.
                var (x, z) = (from.X + ((column + (row % 2 * 0.5f)) * width), from.Y + ((row + 0.5f) * depth));
                // Asked only for the middle of a stone, so one at the edge of the paving is laid
                // whole or not at all.
                if (isPaved(x, z))
                {
                    // The height of 0.0045 lies between the two strips of Rails, at 0.003 and
                    // 0.005: their wide bed stays below the stones and the bright rail above.
                    stones.Add(Sheet(width - 0.035f, depth - 0.035f, colour(x, z).Tone(Chance((row * 31) + (column * 7)) * 0.055f), 1)
                        .Turn(Chance((row * 3) + column) * 3).At(x, 0.0045f, z));
                }
            }
        }

        return [.. stones];
    }

    /// <summary>A house in a row, for the distance: a few windows are lit at night.</summary>
    public static Shape House(float width, float height, Colour wall, int seed = 0)
    {
        // The casts cut fractions off, and two is the least either way: a wall of 2 by 3 gets 2
        // columns and 3 rows of windows.
        var (columns, rows) = (Math.Max(2, (int)(width / 0.75f)), Math.Max(2, (int)(height / 0.95f)));
        // A seed that leaves 1 when divided by 3, such as 1 or 4, gives a gable; otherwise a small
        // block stands on the roof, to the right for even seeds and to the left for odd ones.
        // Windows sit at width * 0.3, the front of a body width * 0.6 deep, and two columns on a
        // width of 2 have their middles at -0.5 and 0.5.
        return
        [
            Box(width, height, width * 0.6f, wall, 0.03f),
            Box(width + 0.16f, 0.14f, (width * 0.6f) + 0.16f, wall.Lighter(0.14f)).At(0, height, 0),
            seed % 3 == 1
                ? Board(width * 0.62f, wall.Darker(0.16f), (-width * 0.5f, 0), (width * 0.5f, 0), (width * 0.3f, width * 0.3f), (-width * 0.3f, width * 0.3f)).At(0, height + 0.14f, 0)
                : Box(width * 0.26f, 0.5f, width * 0.24f, wall.Darker(0.08f)).At(width * 0.2f * (seed % 2 == 0 ? 1 : -1), height + 0.1f, 0),
            .. from column in Enumerable.Range(0, columns)
               from row in Enumerable.Range(0, rows)
               let place = new Vector3((column + 0.5f - (columns / 2f)) * width / columns, (row + 0.35f) * height / rows, width * 0.3f)
               select (Chance((seed * 17) + (column * 5) + (row * 3)) > 0.3f
                   ? Box(0.34f, 0.46f, 0.03f, Paint.Lamplight, 0.002f).AsStreetLamp(0.9f)
                   : Box(0.34f, 0.46f, 0.03f, wall.Mix(Iron, 0.4f), 0.002f)).At(place),
        ];
    }

    /// <summary>The same with a shop on the ground floor, shut for the time being.</summary>
    public static Shape Shop(float width, float height, Colour wall, Colour awning, int seed = 0)
    {
        // The house is raised by this much and the ground floor fills the gap, so height counts
        // only what is above the shop: 3 makes walls of 4.05.
        const float storey = 1.05f;
        // Half the depth that House gives its body. If the 0.6 there changes, this must follow, or
        // window, door and awning leave the wall.
        var front = width * 0.3f;
        // The outer two of the four bars stand at 1.5 * 0.173 = 0.2595 of the width from the
        // window's middle, which is the edge of a window 0.52 wide.
        return
        [
            House(width, height, wall, seed).At(0, storey, 0),
            Box(width, storey, width * 0.6f, wall.Darker(0.1f), 0),
            Box(width * 0.52f, 0.6f, 0.04f, Paint.Lamplight, 0).AsStreetLamp(0.9f).At(-width * 0.16f, 0.2f, front),
            Each(4, i => Box(0.03f, 0.62f, 0.06f, Paint.Cream, 0).At((-width * 0.16f) + ((i - 1.5f) * width * 0.173f), 0.19f, front)),
            Box(0.42f, 0.84f, 0.05f, awning, 0).At(width * 0.32f, 0, front),
            Each(9, i => Box(width / 9, 0.03f, 0.5f, i % 2 == 0 ? awning : Paint.Cream, 0).At((i - 4) * width / 9, 0, 0.22f)).Tip(24).At(0, storey, front),
        ];
    }

    /// <summary>A tram that waits for its driver, with its rails; it runs along x.</summary>
    public static Shape Tram(Colour colour) =>
    [
        Both(end => Railway.Wheel(0.12f, Paint.Iron).At(end * 0.62f, 0.13f, 0.22f)),
        Plate(2.5f, 0.06f, 0.62f, 0.2f, Paint.Ink.Lighter(0.12f)).At(0, 0.17f, 0),
        Plate(2.74f, 0.36f, 0.78f, 0.24f, colour, 0.02f).At(0, 0.21f, 0),
        Plate(2.78f, 0.04f, 0.82f, 0.25f, Paint.Gold).At(0, 0.55f, 0),
        Plate(2.64f, 0.36f, 0.7f, 0.22f, Paint.Cream, 0.01f).At(0, 0.58f, 0),
        Each(6, i => Box(0.28f, 0.24f, 0.02f, Paint.Lamplight.Lighter(0.25f), 0.005f).AsStreetLamp(0.9f).At((i - 2.5f) * 0.36f, 0.64f, 0.3435f)),
        Both(end => Box(0.02f, 0.24f, 0.24f, Paint.Lamplight.Lighter(0.25f), 0.005f).AsStreetLamp(0.9f).At(end * 1.3135f, 0.64f, 0)),
        Plate(2.8f, 0.1f, 0.84f, 0.28f, Paint.Cream, 0.03f).At(0, 0.94f, 0),
        Plate(1.9f, 0.08f, 0.5f, 0.14f, colour.Darker(0.1f)).At(0, 1.03f, 0),
        Both(end => Ball(0.06f, 0.06f, 0.03f, Paint.Lamplight, 9).Turn(90).AsStreetLamp().At(end * 1.37f, 0.36f, 0)),
        Rod(new(0.1f, 1.08f, 0), new(-0.7f, 1.5f, 0), 0.014f, Paint.Ink.Lighter(0.1f)),
        Board(0.02f, Paint.Gold.Lighter(0.1f), Outline.Star(5, 0.11f, 0.05f)).At(0.2f, 0.38f, 0.395f),
        Shape.Light(1, 1.3f, outdoors: true).At(0, 0.7f, 0.8f),
    ];

    /// <summary>Keeps cars away that do not come any more.</summary>
    public static Shape TrafficCone() =>
    [
        Box(0.2f, 0.025f, 0.2f, 0xE8743A, 0),
        Cylinder(0.075f, 0.26f, 0xF07F3F, 0.018f, 8).At(0, 0.02f, 0),
        Cylinder(0.062f, 0.07f, Paint.Cream, 0.046f, 8, 0.001f).At(0, 0.1f, 0),
    ];

    /// <summary>Two rails let into the street.</summary>
    public static Shape Rails(float length) => Both(side => Group(
        Sheet(length, 0.1f, 0x877F93, 0.5f).At(0, 0.003f, 0),
        Sheet(length, 0.035f, Paint.Steel.Lighter(0.3f), 0.5f).At(0, 0.005f, 0)).At(0, 0, side * 0.25f));

    /// <summary>A post with two round lamps.</summary>
    public static Shape Lamppost(float height = 1.7f) =>
    [
        Cylinder(0.09f, 0.12f, Iron, 0.05f), Cylinder(0.03f, height, Iron, 0.022f), Ring(0.035f, 0.02f, Paint.Gold).At(0, height * 0.6f, 0),
        Rod(new(-0.2f, height - 0.06f, 0), new(0.2f, height - 0.06f, 0), 0.014f, Iron),
        Both(side => Group(Cylinder(0.035f, 0.03f, Paint.Gold), Ball(0.075f, Paint.Lamplight.Lighter(0.3f), 11).AsStreetLamp().At(0, 0.09f, 0)).At(side * 0.2f, height - 0.05f, 0)),
        Ball(0.03f, Paint.Gold, 7).At(0, height + 0.01f, 0),
        Shape.Light(1.3f, 1.9f, outdoors: true).At(0, height - 0.15f, 0.2f),
    ];

    /// <summary>A round pillar full of posters for a film that everybody has seen.</summary>
    public static Shape PosterPillar() =>
    [
        Cylinder(0.26f, 0.1f, Iron), Cylinder(0.23f, 1, Paint.Paper.Darker(0.04f)),
        Each(6, i => MoonbeamRooms.Poster(0.19f, i % 2 == 0 ? 0.32f : 0.26f, i).At(0, 0.18f + (i % 2 * 0.34f), 0.232f).Turn(i * 60)),
        Cylinder(0.28f, 0.05f, Iron).At(0, 1, 0),
        Lathe(Iron.Lighter(0.1f), (0.26f, 0), (0.2f, 0.09f), (0.06f, 0.17f), (0, 0.18f)).At(0, 1.05f, 0),
        Ball(0.04f, Paint.Gold, 8).At(0, 1.25f, 0),
    ];

    /// <summary>Moths that dance round a lamp.</summary>
    public static Shape Moths(int count, float radius) => Each(count, i => Group(
        Ball(0.012f, 0.01f, 0.03f, Paint.Wood, 5),
        Both(side => Ball(0.034f, 0.004f, 0.026f, Paint.Cream, 6).Lean(side * 30).At(side * 0.03f, 0.012f, 0))).Shining(0.2f)
        .Moving(Motions.Circle(3.1f + (i * 0.7f), radius * (0.6f + (i % 3 * 0.25f)), wobble: 0.12f, start: i * 0.37f)).At(0, i % 3 * 0.1f, 0));

    /// <summary>Bulbs on a wire across a square.</summary>
    public static Shape Festoon(Vector3 from, Vector3 to, int bulbs, float sag) =>
    [
        Line(from, to, sag, 0.008f, bulbs, _ => Bulb(0.038f).At(0, -0.035f, 0)),
        Each(3, i => Shape.Light(0.5f, 1.1f, outdoors: true).At(0, -0.1f, 0).At(Sagging(from, to, sag, (i + 1) * 0.25f))),
    ];
}
