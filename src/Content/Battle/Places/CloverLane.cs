using Drossmere.Content.Levels;
using static Drossmere.Content.Levels.Countryside;

namespace Drossmere.Content.Battle.Places;

/// <summary>A lane between hedges, with signposts that all point somewhere else.</summary>
internal sealed class CloverLane() : Battleground("CloverLane")
{
    private static readonly Colour Dirt = 0xE4C58E;

    protected override Colour Ground(float x, float z)
    {
        var grass = Paint.Grass.Mix(0x93B954, Math.Clamp((Patches(x * 1.2f, z * 1.2f) * 1.6f) - 0.4f, 0, 1));
        var fromMiddle = MathF.Abs(x - Bend(z));
        var bare = Math.Clamp(1.9f - fromMiddle + (Patches(x * 2, z * 2) * 0.5f), 0, 1);
        var rut = MathF.Abs(fromMiddle - 0.75f) < 0.13f ? 0.1f : 0;
        return grass.Mix(Dirt.Darker(rut), bare);
    }

    protected override float Height(float x, float z)
    {
        var far = Math.Clamp((-z - 9) / 22, 0, 1);
        return far * (1 + MathF.Sin((x * 0.21f) + 0.6f) + (0.4f * MathF.Sin((x * 0.33f) + (z * 0.2f))));
    }

    protected override Shape Things() =>
    [
        Both(side => Each(4, i => Hedge(3, i + side).Turn(90).At((side * 3.1f) + Bend(4.5f - (i * 3.6f)), 0, 4.5f - (i * 3.6f)))),
        Signpost(Paint.Cream, Paint.Terracotta, Paint.Teal).Lean(9).At(-2.5f, 0, -3.7f),
        Signpost(Paint.Teal, Paint.Cream, Paint.Gold, Paint.Terracotta).Lean(-11).Turn(20).At(2.45f, 0, -0.6f),
        Mailbox(Paint.Terracotta).Turn(20).Lean(-5).At(-2.45f, 0, 0.6f),
        Scatter(260, 3, new Vector2(-7.5f, -9.5f), new Vector2(7.5f, 7.5f), IsMeadow, i => Tuft(0.06f + (i % 5 * 0.015f), i)),
        Scatter(40, 9, new Vector2(-7.5f, -9.5f), new Vector2(7.5f, 7.5f), IsMeadow, i => Flower(0.14f, i % 3 == 0 ? Paint.Pink : i % 3 == 1 ? Paint.White : Paint.Gold)),
        Each(5, i => Sheep(i == 3 ? 0xB59B84 : null).Turn(i * 71).At(4.1f + (i % 3 * 1.1f), 0, -3.6f + (i * 1.3f))),
        Tree(2.7f, 3).At(-4.2f, 0, -5.2f), FruitTree(2.3f, 6).At(4.1f, 0, -6.3f), Tree(2.2f, 9, Autumn).At(-5.6f, 0, -1.2f),
        Haystack(0.9f, 2).At(-4.4f, 0, 1.4f), Haystack(0.7f, 5).At(-5.1f, 0, 0.9f),
    ];

    protected override Shape Backdrop() =>
    [
        Backdrops.Clouds(),
        On(-3.4f, -15, Cottage(1.6f, 1, 0xE9C39A).Turn(14)),
        On(4.8f, -17, Windmill(3.4f)),
        On(1.6f, -21, Cottage(1.5f, 0.95f, 0xD9A58A).Turn(-10)),
        Backdrops.Woods(30, 4, new Vector2(-22, -32), new Vector2(22, -12), On),
    ];

    private static bool IsMeadow(float x, float z) => MathF.Abs(x - Bend(z)) is > 1.9f and not (> 2.8f and < 3.5f);

    /// <summary>The lane winds a little where nobody fights.</summary>
    private static float Bend(float z) => z < -Deep ? 0.9f * MathF.Sin((z + Deep) * 0.22f) : 0;
}
