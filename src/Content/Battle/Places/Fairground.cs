/*
 * Builds a fair at rest: a sandy path between striped tents, a carousel, balloons and strings of
 * lights, with a big wheel and more tents behind. Things and Backdrop place what the private
 * methods build; Carousel in turn asks Horse for its riders. Tent and Carousel work by the same
 * trick: a piece is first moved out from the centre and then turned, so the turn carries it round
 * the pole. With the two calls swapped, the pieces would spin on the spot and pile up on one side.
 */
using Drossmere.Content.Levels;

namespace Drossmere.Content.Battle.Places;

/// <summary>Tents, a carousel that stands still, and a big wheel that does not know when to stop.</summary>
internal sealed class Fairground() : Battleground("Fairground")
{
    /// <summary>
    /// Callers pick with i % 4, so the list has to keep four colours or those remainders must
    /// change too.
    /// </summary>
    private static readonly Colour[] Stripes = [Paint.Red, 0x8E5FA8, Paint.Teal, Paint.Gold];

    protected override Colour Ground(float x, float z)
    {
        var grass = Paint.Grass.Mix(0xB9CF70, 0.5f).Darker(Patches(x, z) * 0.08f);
        // With Patches at 0 the sand is full up to about 1.3 from the middle and ends at 2.1, the
        // same distance from which Things lets tufts grow.
        return grass.Mix(0xEBCFA0, Math.Clamp((2.1f - MathF.Abs(x + (Patches(x, z * 0.5f) * 0.7f))) * 1.3f, 0, 1));
    }

    /// <summary>
    /// The two poles stand at x = -1.9 and 2.7, and the light strings are tied to those numbers at
    /// 2.35, just under the pole tops at 2.4. Moving a pole means moving the ends of three strings.
    /// </summary>
    protected override Shape Things() =>
    [
        Seen(1.4f, -7.2f, Carousel()),
        Seen(-2f, -6, Tent(1.5f, 1.9f, Stripes[0])), Tent(1.2f, 1.5f, Stripes[2]).At(-3.3f, 0, -1.4f), Tent(1.2f, 1.5f, Stripes[1]).At(3.7f, 0, -2.4f), Tent(1.3f, 1.6f, Stripes[3]).At(3.6f, 0, 1.6f),
        Both(side => Cylinder(0.035f, 2.4f, Paint.Cream).At((side * 2.3f) + 0.4f, 0, -4.1f)),
        Town.Festoon(new Vector3(-1.9f, 2.35f, -4.1f), new Vector3(2.7f, 2.35f, -4.1f), 16, 0.18f),
        Town.Festoon(new Vector3(2.7f, 2.35f, -4.1f), new Vector3(3, 2.2f, 3), 16, 0.2f), Town.Festoon(new Vector3(-1.9f, 2.35f, -4.1f), new Vector3(-3, 2.2f, 3), 16, 0.2f),
        Each(7, i => Balloon(Stripes[i % 4].Lighter(0.15f), i).At(2.15f + (Chance(i) * 0.12f), 0, -3.2f + (Chance(i * 3) * 0.12f))),
        Stall(1.1f, Paint.Cream, Paint.Pink).Scale(1.2f).Turn(40).At(-2.4f, 0, -3.6f),
        Scatter(46, 4, new Vector2(-2, -4), new Vector2(2, 5), static (_, _) => true, i => Box(0.07f, 0.004f, 0.05f, Stripes[i % 4].Lighter(0.2f), 0).Turn(i * 37)),
        Scatter(160, 6, new Vector2(-7, -9), new Vector2(7, 7), static (x, _) => MathF.Abs(x) > 2.1f, i => Tuft(0.07f + (i % 4 * 0.02f), i)),
    ];

    protected override Shape Backdrop() =>
    [
        Seaside.BigWheel(2.1f).At(0.6f, 0, -13),
        Each(7, i => Tent(1.7f, 2, Stripes[i % 4].Mix(Paint.Cream, 0.25f)).At(-7 + (i * 2.8f), 0, -11.5f - (i % 2 * 1.6f))),
        Backdrops.Woods(30, 8, new Vector2(-20, -30), new Vector2(24, -17), On),
        Backdrops.Clouds(),
    ];

    /// <summary>Striped cloth round a pole, a flag on top.</summary>
    private static Shape Tent(float width, float height, Colour stripe)
    {
        // Has to be even, or two strips of one colour meet where the ring closes. The wall strips
        // also depend on it: twelve flat sides at 0.5 of the width from the pole need to be about
        // 0.268 of it wide, hence 0.27. The roof swaps the two colours against the wall.
        const int gores = 12;
        return
        [
            Each(gores, i => Box(width * 0.27f, height * 0.55f, 0.03f, i % 2 == 0 ? stripe : Paint.Cream, 0.004f).At(0, 0, width * 0.5f).Turn(i * 360f / gores)),
            Each(gores, i => Board(0.03f, i % 2 == 0 ? Paint.Cream : stripe, (-width * 0.16f, 0), (width * 0.16f, 0), (0, width * 0.66f)).Tip(-56).At(0, height * 0.53f, width * 0.58f).Turn(i * 360f / gores)),
            Box(width * 0.3f, height * 0.42f, 0.02f, Paint.Ink.Mix(stripe, 0.3f), 0.002f).At(0, 0, width * 0.515f),
            Cylinder(0.02f, height * 0.36f, Paint.Gold).At(0, height * 0.84f, 0),
            Board(0.016f, stripe, (0, 0), (0.26f, 0.07f), (0, 0.14f)).At(0.02f, height * 1.05f, 0),
        ];
    }

    /// <summary>Horses, lights and nobody who pays.</summary>
    private static Shape Carousel()
    {
        // Saddles go by i % 4, and seven gives 0, 1, 2, 3, 0, 1, 2, so no neighbours match, even
        // where the ring closes; five or nine would put two alike there. The bulbs and roof boards
        // have their own counts, 20 by 18 degrees and 12 by 30, which each make 360.
        const int horses = 7;
        return
        [
            Cylinder(1.15f, 0.14f, Paint.Red, sides: 24), Cylinder(1.17f, 0.04f, Paint.Gold, sides: 24).At(0, 0.1f, 0),
            Cylinder(0.28f, 1.5f, Paint.Cream, sides: 14).At(0, 0.14f, 0),
            Each(horses, i => Group(Horse(Stripes[i % 4]).Turn(90).At(0, 0.42f + (i % 3 * 0.1f), 0.82f), Cylinder(0.016f, 1.45f, Paint.Gold).At(0, 0.14f, 0.82f)).Turn(i * 360f / horses)),
            Cylinder(1.22f, 0.16f, Paint.Red, sides: 24).At(0, 1.55f, 0),
            Each(20, i => Bulb(0.04f).At(0, 1.6f, 1.24f).Turn(i * 18)),
            Each(12, i => Board(0.03f, i % 2 == 0 ? Paint.Cream : Paint.Red, (-0.33f, 0), (0.33f, 0), (0, 1.22f)).Tip(-62).At(0, 1.7f, 1.2f).Turn(i * 30)),
            Ball(0.09f, Paint.Gold, 9).At(0, 2.36f, 0),
            Shape.Light(1.6f, 2.4f, outdoors: true).At(0, 1.3f, 1.1f),
        ];
    }

    private static Shape Horse(Colour saddle) =>
    [
        Cushion(0.13f, 0.15f, 0.36f, Paint.White, 0.05f), Cushion(0.08f, 0.2f, 0.1f, Paint.White, 0.03f).Tip(26).At(0, 0.1f, 0.17f),
        Cushion(0.08f, 0.08f, 0.17f, Paint.White, 0.03f).Tip(24).At(0, 0.24f, 0.27f), Cushion(0.145f, 0.05f, 0.16f, saddle, 0.02f).At(0, 0.13f, 0),
        Corners((x, z) => Rod(new(x * 0.045f, 0.03f, z * 0.12f), new(x * 0.045f, -0.14f, (z * 0.12f) + 0.05f), 0.018f, Paint.White)),
    ];

    /// <summary>
    /// String and ball use the same Chance(seed) and seed % 3, so the string ends inside the
    /// underside of its balloon: at seed 1 it reaches 1.55 and the ball is centred on 1.7. The seed
    /// also shifts the start of the swing, which keeps a bunch from moving in step.
    /// </summary>
    private static Shape Balloon(Colour colour, int seed) =>
    [
        Rod(Vector3.Zero, new(Chance(seed) * 0.22f, 1.35f + (seed % 3 * 0.2f), 0), 0.004f, Paint.Cream),
        Ball(0.13f, 0.16f, 0.13f, colour, 10).At(Chance(seed) * 0.22f, 1.5f + (seed % 3 * 0.2f), 0).Moving(Motions.Swing(3 + (seed % 3), z: 4, start: seed * 0.2f)),
    ];
}
