/*
 * Builds a battleground of meadow with a dirt lane through it, by overriding what Battleground
 * asks for: a colour and a height for a point on the ground, the props around the fight and the
 * scenery behind. Lane ties these together: Ground paints the dirt around it, the first hedges
 * take their x from it, and IsMeadow keeps tufts and flowers off it. Change the bend there and
 * these follow, while props with fixed coordinates stay where they are.
 */
using Drossmere.Content.Levels;
using static Drossmere.Content.Levels.Countryside;

namespace Drossmere.Content.Battle.Places;

/// <summary>A lane between hedges, with signposts that all point somewhere else.</summary>
internal sealed class CloverLane() : Battleground("CloverLane")
{
    private static readonly Colour Dirt = 0xD9B680;

    protected override Colour Ground(float x, float z)
    {
        var grass = Paint.Grass.Mix(0x93B954, Math.Clamp((Patches(x * 1.2f, z * 1.2f) * 1.6f) - 0.4f, 0, 1));
        var fromMiddle = MathF.Abs(x - Lane(z));
        // With Patches at 0 the dirt is full up to about 0.85 from the middle and gone at 1.3; the
        // patches only fray that edge.
        var bare = Math.Clamp((1.3f - fromMiddle + (Patches(x * 2, z * 2) * 0.6f)) * 2.2f, 0, 1);
        // Measured from the middle without a sign, so one test gives two ruts, from 0.58 to 0.82
        // on either side.
        var rut = MathF.Abs(fromMiddle - 0.7f) < 0.12f ? 0.09f : 0;
        return grass.Mix(Dirt.Darker(rut), bare);
    }

    protected override float Height(float x, float z)
    {
        // Flat down to z = -9, where the fight is, then rising to full strength at z = -31; z =
        // -20 gives 0.5.
        var far = Math.Clamp((-z - 9) / 22, 0, 1);
        return far * (1 + MathF.Sin((x * 0.21f) + 0.6f) + (0.4f * MathF.Sin((x * 0.33f) + (z * 0.2f))));
    }

    protected override Shape Things() =>
    [
        Both(side => Each(3, i => Hedge(2.6f, i + side).Turn(84).At((side * 2.1f) + Lane(-5.2f - (i * 2.7f)), 0, -5.2f - (i * 2.7f)))),
        Both(side => Hedge(5.2f, side + 4).Turn(90).At(side * 3.1f, 0, 3)),
        Seen(-1.7f, -3.9f, Signpost(Paint.Cream, Paint.Terracotta, Paint.Teal).Lean(9).Scale(1.3f)),
        Seen(2f, -4.5f, Signpost(Paint.Teal, Paint.Cream, Paint.Gold, Paint.Terracotta).Lean(-11).Turn(20).Scale(1.2f)),
        Seen(-1.2f, -4.6f, Lantern(0.22f)), Seen(1.5f, -3.5f, Lantern(0.24f)), Seen(-1.8f, -1.4f, Lantern(0.22f)),
        Shape.Light(1.2f, 2, outdoors: true).At(1.3f, 0.7f, -2.8f), Shape.Light(1.5f, 2.2f, outdoors: true).At(-1.5f, 0.5f, -1.2f),
        Seen(-2f, -0.9f, Mailbox(Paint.Terracotta).Turn(20).Lean(-5)),
        Scatter(420, 3, new Vector2(-7.5f, -9.5f), new Vector2(7.5f, 7.5f), IsMeadow, i => Tuft(0.07f + (i % 5 * 0.02f), i)),
        Scatter(90, 9, new Vector2(-5, -9.5f), new Vector2(6, 6.5f), IsMeadow, i => Flower(0.16f, i % 3 == 0 ? Paint.Pink : i % 3 == 1 ? Paint.White : Paint.Gold)),
        Each(6, i => Sheep(i == 3 ? 0xB59B84 : null).Turn(i * 71).At(3.6f + (i % 3 * 0.9f), 0, -8.6f + (i / 3 * 1.4f))),
        Seen(-2.6f, -7.4f, FruitTree(2.1f, 6)), Seen(3.4f, -6.2f, Tree(2.2f, 3)), Tree(2.4f, 9, Autumn).At(-5, 0, -2.6f), FruitTree(2, 3).At(5.4f, 0, -1.4f),
        Haystack(0.9f, 2).At(-4.4f, 0, 1.4f), Haystack(0.7f, 5).At(-5.1f, 0, 0.9f),
    ];

    protected override Shape Backdrop() =>
    [
        Backdrops.Clouds(),
        On(-0.6f, -13, Cottage(1.7f, 1, 0xE9C39A).Turn(14)),
        On(5.2f, -14, Windmill(2.9f)),
        On(2.6f, -19, Cottage(1.5f, 0.95f, 0xD9A58A).Turn(-10)),
        Each(5, i => On(0.4f + (i * 1.4f), -11.4f - (i % 2 * 0.9f), Haystack(0.7f, i))),
        Backdrops.Woods(44, 4, new Vector2(-22, -32), new Vector2(24, -15), On),
    ];

    /// <summary>
    /// Must stay a little wider than the 1.3 at which the dirt in Ground fades, or tufts grow in
    /// the lane.
    /// </summary>
    private static bool IsMeadow(float x, float z) => MathF.Abs(x - Lane(z)) > 1.35f;

    /// <summary>The middle of the lane, which winds a little where nobody fights.</summary>
    private static float Lane(float z) => z < -Deep ? (0.5f * MathF.Sin((z + Deep) * 0.3f)) - ((z + Deep) * 0.08f) : 0;
}
