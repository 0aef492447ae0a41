using Drossmere.Engine.Graphics.Baking;
using static Drossmere.Content.Characters.Faces;
using static Drossmere.Content.Levels.Mushrooms;

namespace Drossmere.Content.Characters;

/// <summary>Things to hold, larger than life. The hand is at the origin and the thing points forwards.</summary>
public static class Tools
{
    public static readonly Prop Spanner = new("Spanner", () => Group(
        Box(0.024f, 0.17f, 0.018f, Paint.Steel.Lighter(0.3f)).At(0, -0.04f, 0),
        Board(0.026f, Paint.Steel.Lighter(0.3f), (-0.04f, -0.02f), (0.04f, -0.02f), (0.046f, 0.04f), (0.016f, 0.05f), (0.014f, 0.014f), (-0.014f, 0.014f), (-0.016f, 0.05f), (-0.046f, 0.04f)).At(0, 0.14f, 0)).Tip(90).Scale(1.3f));

    public static readonly Prop RollingPin = new("RollingPin", () => Group(
        Cylinder(0.034f, 0.17f, Paint.Wood.Lighter(0.25f)).At(0, 0.05f, 0),
        Both(side => Cylinder(0.014f, 0.055f, Paint.Terracotta).At(0, side < 0 ? -0.005f : 0.22f, 0))).Tip(90).Scale(1.1f));

    /// <summary>What people bring home from outdoors, on their backs.</summary>
    public static readonly Prop SackOnBack = new("Sack on back", () => Sack(0.27f).Lean(8).At(0, 0.02f, -0.2f));

    public static readonly Prop MushroomOnBack = new("Mushroom on back", () => Toadstool(Paint.Red, Paint.White).Scale(1.1f).Tip(-24).At(0, 0.03f, -0.12f));

    public static readonly Prop GoldMushroomOnBack = new("Golden mushroom on back", () => Toadstool(Paint.Gold, Paint.Cream).Shining(0.35f).Scale(1.1f).Tip(-24).At(0, 0.03f, -0.12f));

    /// <summary>What flies when somebody hammers.</summary>
    public static readonly Prop Chip = new("Chip", () => Box(0.03f, 0.012f, 0.018f, Paint.White).InFirstTint());

    public static readonly Prop Hammer = new("Hammer", () =>
    [
        Rod(new(0, 0, -0.06f), new(0, 0, 0.22f), 0.016f, Paint.Wood.Lighter(0.1f)),
        Box(0.06f, 0.13f, 0.065f, Paint.Steel, 0.012f).At(0, -0.06f, 0.22f),
    ]);

    /// <summary>A whistle and a signal disc on a stick.</summary>
    public static readonly Prop SignalDisc = new("SignalDisc", () =>
    [
        Rod(new(0, 0, -0.05f), new(0, 0, 0.13f), 0.012f, Paint.Cream),
        Cylinder(0.075f, 0.02f, Paint.Red).At(0, -0.01f, 0.2f),
        Cylinder(0.05f, 0.026f, Paint.White).At(0, -0.013f, 0.2f),
    ]);

    public static readonly Prop Torch = new("Torch", () =>
    [
        Rod(new(0, 0, -0.05f), new(0, 0, 0.09f), 0.02f, Paint.Iron),
        Rod(new(0, 0, 0.09f), new(0, 0, 0.14f), 0.022f, Paint.Red, 0.038f),
        Rod(new(0, 0, 0.136f), new(0, 0, 0.146f), 0.034f, Paint.Lamplight).Shining(),
    ]);

    public static readonly Prop Telescope = new("Telescope", () => Each(3, i => Rod(new(0, 0, -0.07f + (i * 0.08f)), new(0, 0, 0.02f + (i * 0.08f)), 0.018f + (i * 0.007f), i % 2 == 0 ? Paint.Brass : Paint.Red)));

    public static readonly Prop Stick = new("Stick", () => Group(
        Rod(new(0, -0.2f, 0), new(0, 0.12f, 0), 0.012f, Paint.Wood),
        Tube(0.012f, Paint.Wood, new(0, 0.1f, 0), new(0, 0.14f, 0), new(0, 0.155f, 0.025f), new(0, 0.14f, 0.05f))));

    public static readonly Prop Teacup = new("Teacup", () => Cup(Paint.White).Scale(1.3f));

    public static readonly Prop Oar = new("Oar", Paddle);

    public static readonly Prop Ladder = new("Ladder", () =>
    [
        Both(side => Box(0.022f, 0.9f, 0.03f, Paint.Wood.Lighter(0.2f)).At(side * 0.08f, -0.45f, 0)),
        Each(7, i => Rod(new(-0.08f, -0.39f + (i * 0.13f), 0), new(0.08f, -0.39f + (i * 0.13f), 0), 0.01f, Paint.Wood)),
    ]);

    public static Shape Paddle() =>
    [
        Rod(new(0, 0, -0.12f), new(0, 0, 0.2f), 0.012f, Paint.Wood.Lighter(0.2f)),
        Soft(0.07f, 0.02f, 0.15f, Paint.Red, 0.009f).At(0, 0, 0.26f),
        Soft(0.072f, 0.021f, 0.03f, Paint.White, 0.009f).At(0, 0, 0.25f),
    ];

    public static Shape Cup(Colour colour) =>
    [
        Cylinder(0.032f, 0.06f, colour, 0.04f).At(0, -0.02f, 0.03f),
        Cylinder(0.033f, 0.006f, Paint.Soil).At(0, 0.037f, 0.03f),
        Tube(0.006f, colour, new(0.036f, 0.025f, 0.03f), new(0.058f, 0.018f, 0.03f), new(0.056f, -0.006f, 0.03f), new(0.034f, -0.01f, 0.03f)),
    ];
}
