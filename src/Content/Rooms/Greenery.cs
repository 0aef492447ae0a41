/*
 * Builds plants out of balls, rods, tubes and leaves, returned as Shape values that the caller
 * places. Repeated parts come from Each, whose index sets their angle, height and shade, so
 * variety is arithmetic on the index or a seed and no random number is drawn. Steps in a chain
 * apply in order: parts are shaped at the origin, tilted, turned about the stem and then moved.
 * Rows calls a given plant builder once per cell, turns the result by 47 degrees a step and
 * centres the grid on the origin; three columns over a width of 0.6 stand at -0.2, 0 and 0.2.
 */
namespace Drossmere.Content.Rooms;

/// <summary>What grows in beds and pots. Everything comes out of the ground at its origin.</summary>
public static class Greenery
{
    /// <summary>
    /// Shared by the pumpkin and by the tomato's third fruit, the only one that is not red.
    /// </summary>
    private static readonly Colour Orange = 0xF2913A;

    /// <summary>
    /// Tip must come before Turn: the leaf is tilted first and then swung to 20, 110, 200 or 290
    /// degrees, so the four spread outwards.
    /// </summary>
    public static Shape Seedling(float size) => Each(4, i => Leaf(size, Paint.Leaf.Lighter(i % 2 * 0.08f)).Tip(32).Turn((i * 90) + 20));

    /// <summary>A red root that looks out of the ground under its leaves.</summary>
    public static Shape Radish(float size) =>
    [
        Ball(size * 0.34f, size * 0.3f, size * 0.34f, 0xD9486A, 8).At(0, size * 0.1f, 0),
        Each(4, i => Leaf(size * 0.9f, Paint.Leaf.Tone((i % 2 * 0.1f) - 0.04f)).Tip(26 + (i * 4)).Turn((i * 90) + 15).At(0, size * 0.3f, 0)),
    ];

    /// <summary>
    /// The outer leaves are lifted before they are tipped, so the tilt also carries them outwards,
    /// by about 0.26 of the size. The step of 72 is 360 / 5 and must change with the count.
    /// </summary>
    public static Shape Lettuce(float size) =>
    [
        Ball(size * 0.5f, size * 0.42f, size * 0.5f, Paint.Leaf.Lighter(0.22f), 9).At(0, size * 0.35f, 0),
        Each(5, i => Ball(size * 0.3f, size * 0.4f, size * 0.05f, Paint.Leaf, 7).At(0, size * 0.38f, 0).Tip(44).Turn(i * 72)),
    ];

    /// <summary>Climbs a stick and bears red fruit.</summary>
    public static Shape Tomato(float height) =>
    [
        Rod(new(0, 0, 0), new(0, height, 0), 0.009f, Paint.Wood.Lighter(0.2f)),
        Each(6, i => Ball(height * 0.15f, height * 0.1f, height * 0.15f, Paint.Leaf.Tone((i % 3 * 0.05f) - 0.05f), 7)
            .At(MathF.Cos(i * 2.2f) * height * 0.12f, height * (0.22f + (i * 0.135f)), MathF.Sin(i * 2.2f) * height * 0.12f)),
        Each(4, i => Ball(height * 0.08f, i == 2 ? Orange : Paint.Red, 7).At(MathF.Cos((i * 1.7f) + 1) * height * 0.16f, height * (0.26f + (i * 0.17f)), height * 0.13f)),
    ];

    /// <summary>Three poles tied at the top, beans all over them.</summary>
    public static Shape BeanPoles(float height) =>
    [
        Each(3, i => Rod(new(MathF.Cos(i * 2.1f) * height * 0.24f, 0, MathF.Sin(i * 2.1f) * height * 0.2f), new(0, height, 0), 0.011f, Paint.Wood.Lighter(0.15f))),
        Each(11, i =>
        {
            // The divisor is a float because integer division would leave every leaf at rise 0. An
            // angle of 2.1 radians is close to a third of a circle, so successive leaves go to
            // successive poles.
            var (rise, angle) = (i / 11f, i * 2.1f);
            // Narrows with height as the poles do, from 0.25 of the height at the foot to about
            // 0.023 at the last leaf, where rise is 10 / 11.
            var spread = height * 0.25f * (1 - rise);
            // Depth is squeezed by 0.85 to follow the poles, whose feet stand 0.24 out sideways
            // but only 0.2 in depth.
            return Ball(0.045f, 0.032f, 0.045f, Paint.Leaf.Tone((i % 3 * 0.06f) - 0.06f), 7).At(MathF.Cos(angle) * spread, height * (0.1f + (rise * 0.86f)), MathF.Sin(angle) * spread * 0.85f);
        }),
        Each(6, i => Ball(0.009f, 0.036f, 0.009f, Paint.Leaf.Lighter(0.3f), 6).At(MathF.Cos(i * 2.1f) * height * 0.17f, height * (0.2f + (i * 0.1f)), (MathF.Sin(i * 2.1f) * height * 0.12f) + 0.045f)),
        Ball(0.018f, 0.012f, 0.018f, Paint.Red, 6).At(0, height * 0.97f, 0),
    ];

    /// <summary>
    /// Six ribs at 60 degrees close the circle, and an even count keeps the two shades alternating.
    /// They overlap past the middle, where their surface dips to about 0.56 of the size, which is
    /// where the stalk starts.
    /// </summary>
    public static Shape Pumpkin(float size) =>
    [
        Each(6, i => Ball(size * 0.2f, size * 0.32f, size * 0.34f, Orange.Tone(i % 2 * 0.06f), 8).At(0, size * 0.3f, size * 0.2f).Turn(i * 60)),
        Cylinder(size * 0.05f, size * 0.16f, Paint.Leaf.Darker(0.2f)).Lean(10).At(0, size * 0.56f, 0),
    ];

    /// <summary>
    /// Only the stem length and the heights follow the parameter; head and leaves keep a fixed
    /// size. Petals are pushed out before Lean, so they fan round the head's centre.
    /// </summary>
    public static Shape Sunflower(float height) =>
    [
        Tube(0.012f, Paint.Leaf.Darker(0.1f), new(0, 0, 0), new(0.01f, height * 0.5f, 0), new(0, height, 0)),
        Both(side => Ball(0.06f, 0.02f, 0.035f, Paint.Leaf, 7).Lean(side * -24).At(side * 0.05f, height * 0.45f, 0)),
        Each(10, i => Ball(0.022f, 0.045f, 0.008f, Paint.Gold, 6).At(0, 0.062f, 0).Lean(i * 36).At(0, height, 0.014f)),
        Cylinder(0.045f, 0.03f, Paint.Soil).Tip(80).At(0, height, 0),
    ];

    /// <summary>A round little tree in a tub, full of fruit.</summary>
    public static Shape CitrusTree(Colour tub, Colour fruit, int seed) =>
    [
        Tub(0.12f, 0.16f, tub, Paint.Soil),
        Cylinder(0.02f, 0.3f, Paint.Wood).At(0, 0.15f, 0),
        Ball(0.17f, 0.16f, 0.15f, Paint.Leaf, 12).At(0, 0.54f, 0),
        Ball(0.11f, Paint.Leaf.Lighter(0.1f), 9).At(seed * -0.06f, 0.62f, 0.03f),
        Each(7, i => Ball(0.026f, fruit, 7).At(MathF.Cos((i * 1.1f) + seed) * 0.12f, 0.46f + (i % 4 * 0.06f), 0.11f + (i % 2 * 0.02f))),
    ];

    /// <summary>A leaning trunk with a crown of bent fronds.</summary>
    public static Shape Palm(float height, int seed = 0)
    {
        // Seeds 0, 1 and 2 lean left, stand straight and lean right. Trunk piece i shifts by lean
        // * i * i / 16, so the fifth reaches the full lean, where the crown sits.
        var lean = height * 0.05f * ((seed % 3) - 1);
        return
        [
            Each(5, i => Cylinder(height * (0.042f - (i * 0.004f)), height * 0.15f, Paint.Wood.Lighter(0.1f + (i % 2 * 0.1f)), height * (0.05f - (i * 0.004f))).At(lean * i * i / 16, height * i * 0.138f, 0)),
            Each(8, i => Ball(height * 0.2f, height * 0.014f, height * 0.055f, Paint.Leaf.Tone((i % 3 * 0.07f) - 0.07f), 8).At(height * 0.19f, 0, 0)
                .Bend(point => point with { Y = point.Y + (point.X * (i % 2 == 0 ? 0.75f : 0.3f)) - (point.X * point.X * 2.6f / height) })
                .Turn((i * 45) + (seed * 20)).At(lean, height * 0.71f, 0)),
            Each(3, i => Ball(height * 0.035f, Paint.Wood, 7).At(height * 0.045f, height * 0.68f, 0).Turn((i * 120) - 60).At(lean, 0, 0)),
        ];
    }

    /// <summary>A round bush full of roses.</summary>
    public static Shape RoseBush(float size, Colour petals) =>
    [
        Ball(size * 0.46f, size * 0.44f, size * 0.4f, Paint.Leaf.Darker(0.06f), 10).At(0, size * 0.42f, 0),
        Each(13, i =>
        {
            // Round the side that is seen, from the foot up.
            var (rise, angle) = (-0.5f + (i * 0.115f), MathF.Sin(i * 2.4f) * 1.25f);
            // Radius of the bush at this height, from the circle equation. Rise ends at 0.88; a
            // fifteenth rose would reach 1.11 and make the root NaN.
            var away = MathF.Sqrt(1 - (rise * rise)) * size * 0.46f;
            // The factors 0.42, 0.44 and 0.46 * 0.87 = 0.4 repeat the centre and radii of the leaf
            // ball, so change them together.
            return Ball(size * 0.095f, size * 0.085f, size * 0.08f, petals.Tone(i % 3 * 0.1f), 6).At(MathF.Sin(angle) * away, size * (0.42f + (rise * 0.44f)), MathF.Cos(angle) * away * 0.87f);
        }),
    ];

    /// <summary>The same plant in rows.</summary>
    public static Shape Rows(int columns, int rows, float width, float depth, Func<int, Shape> plant) => Each(columns * rows, i => plant(i).Turn(i * 47)
        .At(((i % columns) + 0.5f - (columns / 2f)) * width / columns, 0, ((i / columns) + 0.5f - (rows / 2f)) * depth / rows));
}
