using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Modelling;
using static Drossmere.Engine.Graphics.Modelling.Shapes;

namespace Drossmere.Content.Characters;

/// <summary>Things to hold, larger than life. The hand is at the origin and the thing points forwards.</summary>
public static class Tools
{
    public static Shape Spanner() => Group(
        Box(0.024f, 0.17f, 0.018f, Paint.Steel.Lighter(0.3f)).At(0, -0.04f, 0),
        Board(0.026f, Paint.Steel.Lighter(0.3f), (-0.04f, -0.02f), (0.04f, -0.02f), (0.046f, 0.04f), (0.016f, 0.05f), (0.014f, 0.014f), (-0.014f, 0.014f), (-0.016f, 0.05f), (-0.046f, 0.04f)).At(0, 0.14f, 0)).Tip(90).Scale(1.3f);

    public static Shape RollingPin() => Group(
        Cylinder(0.034f, 0.17f, Paint.Wood.Lighter(0.25f)).At(0, 0.05f, 0),
        Both(side => Cylinder(0.014f, 0.055f, Paint.Terracotta).At(0, side < 0 ? -0.005f : 0.22f, 0))).Tip(90).Scale(1.1f);

    public static Shape Hammer() =>
    [
        Rod(new(0, 0, -0.06f), new(0, 0, 0.22f), 0.016f, Paint.Wood.Lighter(0.1f)),
        Box(0.06f, 0.13f, 0.065f, Paint.Steel, 0.012f).At(0, -0.06f, 0.22f),
    ];

    /// <summary>A whistle and a signal disc on a stick.</summary>
    public static Shape SignalDisc() =>
    [
        Rod(new(0, 0, -0.05f), new(0, 0, 0.13f), 0.012f, Paint.Cream),
        Cylinder(0.075f, 0.02f, Paint.Red).At(0, -0.01f, 0.2f),
        Cylinder(0.05f, 0.026f, Paint.White).At(0, -0.013f, 0.2f),
    ];

    public static Shape Torch() =>
    [
        Rod(new(0, 0, -0.05f), new(0, 0, 0.09f), 0.02f, Paint.Iron),
        Rod(new(0, 0, 0.09f), new(0, 0, 0.14f), 0.022f, Paint.Red, 0.038f),
        Rod(new(0, 0, 0.136f), new(0, 0, 0.146f), 0.034f, Paint.Lamplight).Shining(),
    ];

    public static Shape Telescope() => Each(3, i => Rod(new(0, 0, -0.07f + (i * 0.08f)), new(0, 0, 0.02f + (i * 0.08f)), 0.018f + (i * 0.007f), i % 2 == 0 ? Paint.Brass : Paint.Red));

    public static Shape Stick() => Group(
        Rod(new(0, -0.2f, 0), new(0, 0.12f, 0), 0.012f, Paint.Wood),
        Tube(0.012f, Paint.Wood, new(0, 0.1f, 0), new(0, 0.14f, 0), new(0, 0.155f, 0.025f), new(0, 0.14f, 0.05f)));

    public static Shape Cup(Colour colour) =>
    [
        Cylinder(0.032f, 0.06f, colour, 0.04f).At(0, -0.02f, 0.03f),
        Cylinder(0.033f, 0.006f, Paint.Soil).At(0, 0.037f, 0.03f),
        Tube(0.006f, colour, new(0.036f, 0.025f, 0.03f), new(0.058f, 0.018f, 0.03f), new(0.056f, -0.006f, 0.03f), new(0.034f, -0.01f, 0.03f)),
    ];

    public static Shape Crate() => Box(0.2f, 0.17f, 0.17f, Paint.Wood.Lighter(0.1f)).At(0, -0.09f, 0.1f);
}
