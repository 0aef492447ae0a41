/*
 * Builds the parachute and the burger as props and wraps them in scene objects: the parachute is
 * hung on a given pet, the burger comes from a template.
 */
using Drossmere.Core;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Content.Characters;

/// <summary>What pets bring along: the parachute on which they arrive, and burgers.</summary>
public static class PetThings
{
    /// <summary>
    /// The scale at the end shrinks canopy and cords together, so the rim ends up 0.375 wide from
    /// the middle.
    /// </summary>
    private static readonly Prop Canopy = new("Parachute", () => Group(
        Lathe(Paint.Terracotta, (0.5f, 0), (0.47f, 0.13f), (0.36f, 0.25f), (0.2f, 0.32f), (0, 0.345f)).At(0, 0.85f, 0),
        Lathe(Paint.Cream, (0.365f, 0), (0.21f, 0.075f), (0, 0.1f)).At(0, 1.1f, 0),
        Each(8, i =>
        {
            // Eight cords, 45 degrees apart, run from one point to just inside the rim, 0.49
            // against 0.5.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            return Rod(new(0, 0.3f, 0), new(cos * 0.49f, 0.86f, sin * 0.49f), 0.005f, Paint.Ink);
        })).Scale(0.75f));

    /// <summary>
    /// Each layer starts where the one below ends, as in 0.012 + 0.022 = 0.034, so a thicker layer
    /// means raising those above.
    /// </summary>
    private static readonly Prop Burger = new("Burger", () => Group(
        Cylinder(0.085f, 0.012f, Paint.White),
        Cylinder(0.062f, 0.022f, Paint.Sand.Darker(0.12f)).At(0, 0.012f, 0),
        Cylinder(0.068f, 0.012f, Paint.Leaf).At(0, 0.034f, 0),
        Cylinder(0.063f, 0.02f, Paint.Soil).At(0, 0.046f, 0),
        Box(0.105f, 0.007f, 0.105f, Paint.Gold, 0.002f).Turn(45).At(0, 0.066f, 0),
        Ball(0.064f, 0.042f, 0.064f, Paint.Sand.Darker(0.12f)).At(0, 0.078f, 0),
        Each(7, i => Ball(0.005f, Paint.Cream, 5).At(0.036f * MathF.Cos(i * 2.4f) * (i / 7f + 0.3f), 0.113f, 0.036f * MathF.Sin(i * 2.4f) * (i / 7f + 0.3f)))).Scale(1.25f));

    public static readonly Template Hamburger = new("Hamburger", () =>
    {
        var burger = new SceneObject("Hamburger") { Tag = Tag.HandlePointer };
        burger.Add(new PropRenderer { Prop = Burger });
        // Almost twice as wide as the burger, whose scaled radius is about 0.106, which leaves
        // room for an inexact pointer.
        burger.Add(new SphereCollider { Radius = 0.2f, Offset = new Vector3(0, 0.08f, 0) });
        burger.Add(new Hamburger());
        return burger;
    });

    /// <summary>Hangs a folded parachute on somebody.</summary>
    public static SceneObject Parachute(SceneObject pet)
    {
        // Starts inactive, so it stays folded until its holder switches it on.
        var parachute = new SceneObject("Parachute", pet) { Active = false };
        parachute.Add(new PropRenderer { Prop = Canopy });
        return parachute;
    }
}
