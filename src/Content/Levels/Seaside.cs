/*
 * Builds props for beach and sea as shapes, from crabs and boats to a lighthouse, out of
 * primitives that are placed, mirrored and repeated. The methods keep no state and, but for
 * CrabFile, which lines up Crab, do not call one another. Several build at a handy unit size and
 * put Scale last, so that one argument resizes the whole. Hull, parasol cloth and canvas start as
 * flat sheets whose points Bend maps to their place. Moving comes before the last At, so a thing
 * moves about its own origin wherever it is put.
 */
namespace Drossmere.Content.Levels;

/// <summary>What lies on beaches and swims before them. Everything stands on the ground at its origin and looks towards the viewer.</summary>
public static class Seaside
{
    /// <summary>
    /// Crab and Starfish fall back on it when they get no colour. CrabFile relies on that: it
    /// passes null for two crabs of every three.
    /// </summary>
    private static readonly Colour Coral = 0xEE6A4C;

    /// <summary>Walks sideways, along x.</summary>
    public static Shape Crab(float size, Colour? shell = null)
    {
        var colour = shell ?? Coral;
        // Both runs its part with side -1 and 1, so a factor of side mirrors it. The lean of 118
        // degrees takes a leg past the horizontal, so that it points outwards and down.
        return Group(
            Ball(0.5f, 0.3f, 0.36f, colour, 8).At(0, 0.42f, 0),
            Both(side => Group(
                Each(3, i => Spike(0.07f, 0.5f, colour.Darker(0.12f)).Lean(side * -118).Turn((i - 1) * side * 26).At(side * 0.3f, 0.4f, (i - 1) * 0.14f)),
                Ball(0.19f, 0.15f, 0.12f, colour.Lighter(0.12f), 5).At(side * 0.52f, 0.62f, 0.3f),
                Ball(0.1f, Paint.White, 5).At(side * 0.16f, 0.82f, 0.16f),
                Spike(0.06f, 0.05f, Paint.Ink).Tip(90).At(side * 0.16f, 0.83f, 0.23f)))).Scale(size);
    }

    /// <summary>Crabs in single file that march so far to the left and to the right. They need not turn round for it.</summary>
    public static Shape CrabFile(int crabs, float way, float seconds) => Each(crabs, i =>
        Crab(i == 0 ? 0.2f : 0.15f, i % 3 == 1 ? Coral.Lighter(0.14f) : null)
            .Moving(Motions.Swing(0.5f, z: 7, start: i * 0.3f).Then(Motions.Sway(seconds, x: way))).At(((crabs / 2f) - i) * 0.36f, 0, 0));

    public static Shape Starfish(float size, Colour? colour = null) =>
        Board(size * 0.16f, colour ?? Coral, Outline.Star(5, size * 0.5f, size * 0.21f)).Tip(-90).At(0, size * 0.06f, 0);

    /// <summary>Stands and looks to the right.</summary>
    public static Shape Gull() =>
    [
        Both(side => Rod(new(0, 0, side * 0.025f), new(0, 0.07f, side * 0.02f), 0.006f, Paint.Gold)),
        Ball(0.095f, 0.055f, 0.055f, Paint.White, 9).Lean(10).At(0, 0.11f, 0),
        Both(side => Ball(0.09f, 0.03f, 0.014f, 0xB9C4CF, 7).Lean(6).At(-0.025f, 0.125f, side * 0.05f)),
        Ball(0.042f, Paint.White, 9).At(0.085f, 0.185f, 0),
        Cylinder(0.014f, 0.05f, Paint.Gold, 0.004f, sides: 6).Lean(-96).At(0.115f, 0.18f, 0),
        Both(side => Ball(0.008f, Paint.Ink, 5).At(0.1f, 0.196f, side * 0.034f)),
    ];

    /// <summary>A gull that sails round a point.</summary>
    public static Shape SailingGull(float radius, float period, float start = 0) => Group(
        Ball(0.05f, 0.04f, 0.13f, Paint.White, 8),
        Both(side => Group(
            Box(0.24f, 0.012f, 0.1f, Paint.White).At(side * 0.13f, 0, 0),
            Box(0.15f, 0.012f, 0.07f, 0xAEBAC6).Lean(side * -14).At(side * 0.31f, -0.016f, -0.015f)).Lean(side * 16)),
        Cylinder(0.016f, 0.05f, Paint.Gold, 0.003f, sides: 6).Tip(90).At(0, 0, 0.12f)).Turn(180).Moving(Motions.Circle(period, radius, wobble: 0.12f, start: start));

    /// <summary>Stuck in the sand by one arm.</summary>
    public static Shape Anchor(float size, Colour? iron = null)
    {
        var colour = iron ?? Paint.Iron;
        // Built upright and a little over 1 high before Scale. How it leans and how deep it sinks
        // is up to the caller.
        return Group(
            Box(0.08f, 0.84f, 0.08f, colour).At(0, 0.06f, 0),
            Box(0.48f, 0.07f, 0.07f, colour.Lighter(0.1f)).At(0, 0.68f, 0),
            Ring(0.08f, 0.04f, colour).Tip(90).At(0, 0.98f, -0.02f),
            Tube(0.045f, colour, new(-0.4f, 0.34f, 0), new(-0.32f, 0.15f, 0), new(-0.14f, 0.04f, 0), new(0.14f, 0.04f, 0), new(0.32f, 0.15f, 0), new(0.4f, 0.34f, 0)),
            Both(side => Board(0.07f, colour, (-0.11f, 0), (0.11f, 0), (0, 0.17f)).Lean(side * -14).At(side * 0.4f, 0.28f, 0))).Scale(size);
    }

    /// <summary>A rowing boat along x.</summary>
    public static Shape RowingBoat(float length, Colour colour)
    {
        // The width counts from the middle line to one rim: a length of 1.5 gives 0.315 to each
        // side.
        var (width, height) = (length * 0.21f, length * 0.2f);

        // Its skin from rim to rim under the keel; the inside is the same, turned round.
        Shape Skin(Colour paint, float size, int side) => Sheet(14, 8, paint, 1).Bend(point =>
        {
            // The sheet is 14 by 8 about the origin, so along runs from -1 to 1, end to end, and
            // round from -90 to 90 degrees, with 0 at the keel.
            var (along, round) = (point.X / 7, point.Z / 8 * MathF.PI);
            // The fourth power keeps the boat broad for long and closes it at the ends: 0.97 half
            // way to a tip, 0 at the tip. Max keeps a rounding error there from giving the root of
            // a negative number.
            var full = MathF.Sqrt(MathF.Max(0, 1 - (along * along * along * along))) * size;
            var sheer = height * (1 + (0.35f * along * along));
            // At the rims the cosine is 0 and the height is sheer. At the keel amidships size 1
            // takes all of it off, which leaves 0, the ground; size 0.93 leaves about 0.11 of it,
            // so the inner skin lies above the outer one.
            return new Vector3(along * length / 2 * size, sheer - (sheer * MathF.Cos(round) * size * (0.35f + (0.65f * full))), side * MathF.Sin(round) * width * full);
        });

        // A side of -1 flips the outer skin to face outwards. The rim tubes repeat the formulas of
        // Skin for sheer and width, so a change to one belongs in the other too.
        return
        [
            Skin(colour, 1, -1),
            Skin(colour.Lighter(0.3f).Mix(Paint.Wood, 0.35f), 0.93f, 1),
            Both(side => Tube(length * 0.014f, Paint.Cream, [.. Enumerable.Range(0, 13).Select(i => ((i / 6f) - 1) * 0.995f)
                .Select(along => new Vector3(along * length / 2, height * (1 + (0.35f * along * along)), side * width * MathF.Sqrt(MathF.Max(0, 1 - (along * along * along * along)))))])),
            Each(2, i => Box(length * 0.1f, length * 0.02f, width * 1.85f, Paint.Wood.Lighter(0.15f)).At((i - 0.5f) * length * 0.34f, height * 0.78f, 0)),
            Rod(new(-length * 0.3f, height * 1.08f, width * 0.4f), new(length * 0.34f, height * 1.16f, width * 0.3f), length * 0.013f, Paint.Oak),
            Box(length * 0.16f, length * 0.014f, length * 0.06f, Paint.Oak).Lean(4).At(length * 0.38f, height * 1.15f, width * 0.3f),
        ];
    }

    /// <summary>Marks a channel in which nobody sails any more; its lamp still does its duty.</summary>
    public static Shape Buoy(float height, Colour? colour = null)
    {
        var paint = colour ?? Paint.Red;
        // The white band has to be a little wider than the cone it wraps, or it would vanish
        // inside: at 0.39 the cone measures about 0.193 and the band 0.198.
        return Group(
            Cylinder(0.34f, 0.2f, paint.Darker(0.1f), 0.3f, bevel: 0.04f),
            Cylinder(0.24f, 0.62f, paint, 0.1f).At(0, 0.18f, 0),
            Cylinder(0.198f, 0.16f, Paint.White, 0.163f, bevel: 0.002f).At(0, 0.39f, 0),
            Each(3, i => Rod(new(0.09f, 0.78f, 0), new(0.06f, 0.94f, 0), 0.014f, Paint.Iron).Turn(i * 120)),
            Ball(0.07f, Paint.Lamplight.Lighter(0.2f), 9).AsStreetLamp().At(0, 0.87f, 0),
            Cylinder(0.09f, 0.05f, paint.Darker(0.1f), 0.02f).At(0, 0.94f, 0),
            Shape.Light(1, 1.4f, outdoors: true).At(0, 0.87f, 0.16f)).Scale(height);
    }

    /// <summary>Gores of cloth in two colours on a pole.</summary>
    public static Shape Parasol(float height, Colour colour)
    {
        // An even number, so that colour and white still alternate where the last gore meets the
        // first.
        const int gores = 10;
        var radius = height * 0.62f;
        return
        [
            Cylinder(height * 0.018f, height, Paint.Cream),
            Each(gores, i => Gore(i % 2 == 0 ? colour : Paint.White).Turn(i * 360f / gores)),
            Ball(height * 0.03f, colour, 7).At(0, height * 1.01f, 0),
        ];

        Shape Gore(Colour cloth) => Sheet(1, 2, cloth, 1).Bend(point =>
        {
            // The angle spans 18 degrees to each side of the gore's middle, so turns of 36 degrees
            // bring neighbours edge to edge. away is 0 at the top and 1 at the rim.
            var (angle, away) = (point.X * MathF.Tau / gores, (point.Z + 1) / 2);
            return new Vector3(MathF.Sin(angle) * away * radius, height * (1 - (0.3f * away * away)), MathF.Cos(angle) * away * radius);
        });
    }

    /// <summary>A folding chair with striped canvas, from the sun deck.</summary>
    public static Shape DeckChair(Colour stripe) =>
    [
        Both(side => Group(
            Rod(new(0, 0, 0.2f), new(0, 0.46f, -0.2f), 0.014f, Paint.Wood.Lighter(0.2f)),
            Rod(new(0, 0, -0.16f), new(0, 0.25f, 0.16f), 0.014f, Paint.Wood.Lighter(0.1f))).At(side * 0.15f, 0, 0)),
        Each(5, i => Sheet(0.052f, 3, i % 2 == 0 ? stripe : Paint.White, 1).Bend(point =>
        {
            var way = (point.Z + 1.5f) / 3;
            // The canvas hangs from the top of the long rods, 0.46 high, to just below that of the
            // short ones, 0.22 against 0.25, and the sine lets it sag between. If a rod moves,
            // these numbers must follow.
            return new Vector3(point.X, 0.46f - (0.24f * way) - (0.13f * MathF.Sin(way * MathF.PI)), -0.2f + (0.36f * way));
        }).At((i - 2) * 0.052f, 0, 0)),
    ];

    /// <summary>Four towers and a flag. The crabs pay rent.</summary>
    public static Shape Sandcastle(float size)
    {
        Colour sand = 0xE3C287;
        // The battlements are first put 0.08 from the tower's axis and then turned, which spreads
        // them round it. In the other order all four would stand in one spot.
        return Group(
            Box(0.62f, 0.2f, 0.5f, sand, 0.03f).Taper(0.92f),
            Corners((x, z) => Group(
                Cylinder(0.13f, 0.36f, sand.Lighter(0.08f), 0.105f),
                Each(4, i => Box(0.05f, 0.06f, 0.05f, sand.Lighter(0.12f)).At(0.08f, 0.35f, 0).Turn((i * 90) + 45))).At(x * 0.3f, 0, z * 0.24f)),
            Cylinder(0.15f, 0.5f, sand.Lighter(0.04f), 0.11f),
            Cylinder(0.16f, 0.2f, sand, 0.01f).At(0, 0.49f, 0),
            Box(0.12f, 0.14f, 0.02f, sand.Darker(0.4f)).At(0, 0, 0.245f),
            Rod(new(0, 0.66f, 0), new(0, 0.92f, 0), 0.01f, Paint.Wood),
            Board(0.012f, Paint.Red, (0, 0), (0.17f, 0.05f), (0, 0.1f)).At(0, 0.81f, 0)).Scale(size);
    }

    /// <summary>A boat under sail, for the distance.</summary>
    public static Shape Sailboat(float height, Colour sail) => Group(
        Board(0.17f, Paint.White, (-0.28f, 0), (0.24f, 0), (0.36f, 0.13f), (-0.32f, 0.11f)),
        Cylinder(0.014f, 0.96f, Paint.Wood).At(0, 0.08f, 0),
        Board(0.02f, sail, (0.02f, 0.2f), (0.34f, 0.2f), (0.02f, 0.98f)),
        Board(0.02f, Paint.White, (-0.03f, 0.2f), (-0.26f, 0.2f), (-0.03f, 0.82f))).Scale(height).Moving(Motions.Swing(4.6f, z: 3));

    /// <summary>The wheel of a fair, with a string of lights round its rim.</summary>
    public static Shape BigWheel(float radius)
    {
        // Spoke and lamp angles are whole-number divisions, 45 and 15 degrees with 8. A count that
        // does not divide 120 would round some down and space them unevenly.
        const int Cabins = 8;
        // Seconds for one turn. Rim and cabins both take it, at -360 / 72 = -5 degrees a second
        // for the rim, which keeps each cabin at its spoke.
        const float Round = 72;
        Colour[] colours = [Paint.Red, Paint.Gold, Paint.Teal, Paint.Cream];
        // With the hub at 1.25 radii the rim clears the ground by a quarter radius, and a cabin,
        // whose floor hangs 0.24 below its pivot, by 0.01.
        var (hub, iron) = (radius * 1.25f, Paint.Cream.Darker(0.06f));
        // The cabins stay out of the group that spins, since its rotation would turn them upside
        // down.
        return
        [
            Both(end => Both(leg => Rod(new(leg * radius * 0.5f, 0, end * radius * 0.16f), new(0, hub, end * radius * 0.12f), radius * 0.035f, iron))),
            Group(
                Ring(radius, radius * 0.045f, Paint.Red.Lighter(0.1f)).Tip(90),
                Each(Cabins, i => Rod(Vector3.Zero, new(0, radius, 0), radius * 0.018f, iron).Lean(i * 360 / Cabins)),
                Each(Cabins * 3, i => Ball(radius * 0.035f, Paint.Lamplight, 6).AsStreetLamp(1.1f).At(0, radius, radius * 0.05f).Lean(i * 120 / Cabins)),
                Cylinder(radius * 0.12f, radius * 0.1f, Paint.Gold).Tip(90)).Moving(Motions.Spin(z: -360 / Round)).At(0, hub, 0),
            Each(Cabins, i => Group(
                Cylinder(radius * 0.11f, radius * 0.12f, colours[i % colours.Length], radius * 0.13f).At(0, -radius * 0.24f, 0),
                Cylinder(radius * 0.15f, radius * 0.08f, colours[i % colours.Length].Lighter(0.2f), 0.01f).At(0, -radius * 0.06f, 0)).Moving(Motions.Ride(Round, radius, (float)i / Cabins)).At(0, hub, 0)),
        ];
    }

    /// <summary>Red and white, on its rock.</summary>
    public static Shape Lighthouse(float height) => Group(
        Circle(5, 0.13f, 0.12f, i => Ball(0.13f, 0.1f, 0.11f, Paint.Concrete.Darker(0.16f + (i % 2 * 0.06f)), 8)),
        Each(5, i => Cylinder(0.1f - (i * 0.0085f), 0.13f, i % 2 == 0 ? Paint.Red : Paint.White, 0.0915f - (i * 0.0085f), bevel: 0.001f).At(0, 0.08f + (i * 0.13f), 0)),
        Cylinder(0.08f, 0.022f, Paint.White).At(0, 0.73f, 0),
        Cylinder(0.045f, 0.1f, Paint.Lamplight.Lighter(0.2f)).AsStreetLamp().At(0, 0.75f, 0),
        Each(4, i => Box(0.008f, 0.1f, 0.008f, Paint.Iron, 0.001f).At(0.05f, 0.75f, 0).Turn((i * 90) + 45)),
        Cylinder(0.066f, 0.07f, Paint.Red, 0.008f).At(0, 0.85f, 0),
        Ball(0.012f, Paint.Gold, 6).At(0, 0.925f, 0),
        Shape.Light(1.9f, 1, outdoors: true).At(0, 0.8f, 0)).Scale(height);
}
