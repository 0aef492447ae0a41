/*
 * Registers the weapons that characters hold, each as a resource that builds a scene object on
 * request. Two tables describe them: Striking for those swung, which all share one hit effect, and
 * Aimed for those pointed, which name their own. AddTo walks both and hands each entry to its
 * local Add, which wraps the shape in a Prop and registers a factory under the id. When that
 * factory runs, Make hangs the prop on the right hand and sets up the muzzle and the effect. A new
 * weapon needs just a table entry with an id not used in either table.
 */
using Drossmere.Content.Characters;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.Battle;
using static Drossmere.Content.Characters.Faces;

namespace Drossmere.Content.Battle;

/// <summary>
/// What people fight with, as "Battle/Weapon/" and the piece of equipment: soft, wet or loud. What one strikes with points forwards
/// out of the fist, what one aims with goes on where the arm ends.
/// </summary>
internal static class Weapons
{
    /// <summary>
    /// Modelled with the grip near the origin and the business end along positive z, so that it
    /// points out of the fist without further turning. The shapes are functions, so filling the
    /// table builds none of them. The paddle's own 1.35 multiplies with the 1.25 from Add to about
    /// 1.69.
    /// </summary>
    private static readonly (string Id, Func<Shape> Thing)[] Striking =
    [
        ("Broom", () =>
        [
            Rod(new(0, 0, -0.16f), new(0, 0, 0.3f), 0.016f, Paint.Wood.Lighter(0.15f)),
            Cylinder(0.05f, 0.05f, Paint.Red, 0.034f).Tip(90).At(0, 0, 0.27f),
            Each(7, i => Rod(new((i - 3) * 0.013f, 0, 0.31f), new((i - 3) * 0.03f, i % 2 * 0.014f, 0.47f), 0.012f, Paint.Straw.Tone(i % 3 * 0.05f), 0.018f)),
        ]),
        ("futou1", () =>
        [
            Rod(new(0, 0, -0.12f), new(0, 0, 0.2f), 0.017f, Paint.Oak),
            Both(side => Tube(0.014f, Paint.Straw, new(0, 0, 0.2f), new(side * 0.1f, 0, 0.26f), new(side * 0.11f, 0, 0.36f), new(side * 0.03f, 0, 0.4f), new(0, 0, 0.32f))),
            Tube(0.014f, Paint.Straw, new(0, 0, 0.2f), new(-0.05f, 0, 0.4f), new(0, 0, 0.47f), new(0.05f, 0, 0.4f), new(0, 0, 0.2f)),
            Ring(0.03f, 0.016f, Paint.Red).Tip(90).At(0, 0, 0.19f),
        ]),
        ("FireWeapon", () =>
        [
            Cylinder(0.085f, 0.44f, Paint.Red, bevel: 0.05f).Tip(90).At(0, 0, 0.02f),
            Each(3, i => Cylinder(0.088f, 0.05f, Paint.Cream).Tip(90).At(0, 0, 0.07f + (i * 0.13f))),
            Ball(0.04f, Paint.Gold, 8).At(0, 0, 0.47f),
        ]),
        ("DiverWeapon", () => Group(Tools.Paddle()).Scale(1.35f)),
        ("ParadeWeapon", () =>
        [
            Rod(new(0, 0, -0.14f), new(0, 0, 0.34f), 0.018f, Paint.Steel.Lighter(0.35f)),
            Lathe(Paint.Steel.Lighter(0.25f), (0, 0), (0.07f, 0.016f), (0.105f, 0.07f), (0.1f, 0.074f), (0.06f, 0.03f), (0, 0.02f)).At(0, -0.03f, 0.42f),
            Ring(0.1f, 0.014f, Paint.Gold).At(0, 0.04f, 0.42f),
            Ball(0.03f, Paint.Gold, 8).At(0, 0, -0.15f),
        ]),
    ];

    /// <summary>
    /// Also modelled along positive z, but AddTo tips these before use, so the coordinates here are
    /// not yet those in the hand. The last entry is the effect shown on firing.
    /// </summary>
    private static readonly (string Id, Func<Shape> Thing, Hits.Burst Flash)[] Aimed =
    [
        ("SprayBottle", () =>
        [
            Cylinder(0.048f, 0.12f, 0x8FD6E8, 0.03f, sides: 12).Tip(180).At(0, -0.01f, 0.03f),
            Cylinder(0.05f, 0.04f, Paint.White, sides: 12).Tip(180).At(0, -0.06f, 0.03f),
            Box(0.04f, 0.035f, 0.12f, Paint.Terracotta, 0.01f).At(0, 0.005f, 0.05f), Box(0.02f, 0.05f, 0.02f, Paint.Terracotta, 0.006f).Tip(20).At(0, -0.035f, 0.09f),
        ], Hits.Splash),
        ("PostWeapon", () =>
        [
            Rod(new(0, -0.09f, 0.04f), new(0, 0.03f, 0.04f), 0.018f, Paint.Wood),
            Both(side => Tube(0.016f, Paint.Wood, new(0, 0.03f, 0.04f), new(side * 0.055f, 0.07f, 0.04f), new(side * 0.06f, 0.14f, 0.04f))),
            Both(side => Rod(new(side * 0.06f, 0.13f, 0.04f), new(side * 0.02f, 0.11f, -0.08f), 0.006f, Paint.Red)),
            Soft(0.07f, 0.05f, 0.05f, 0xF2CE5B, 0.012f).At(0, 0.11f, -0.09f),
        ], Hits.Splash),
        ("ForestWeapon", () =>
        [
            Soft(0.06f, 0.07f, 0.24f, Paint.Leaf, 0.02f).At(0, 0.02f, 0.09f), Rod(new(0, 0.025f, 0.2f), new(0, 0.025f, 0.3f), 0.018f, Paint.Gold),
            Ball(0.055f, 0.045f, 0.07f, Paint.Water, 10).At(0, 0.085f, 0.04f), Cylinder(0.02f, 0.02f, Paint.Red).At(0, 0.12f, 0.04f),
            Soft(0.035f, 0.09f, 0.045f, Paint.Leaf.Darker(0.15f), 0.014f).At(0, -0.035f, 0.01f),
        ], Hits.Splash),
        ("NightWeapon", () =>
        [
            Tube(0.015f, Paint.Brass, new(0, 0, -0.1f), new(0, -0.03f, -0.04f), new(0, 0.01f, 0.01f), new(0, 0.02f, 0.045f)),
            Cylinder(0.022f, 0.085f, Paint.Brass.Lighter(0.1f), 0.07f, sides: 14).Tip(90).At(0, 0.02f, 0.04f),
            Cylinder(0.058f, 0.012f, 0x5A4A98, sides: 14).Tip(90).At(0, 0.02f, 0.116f),
        ], Hits.Melody),
        ("StarWeapon", () =>
        [
            Cylinder(0.03f, 0.13f, Paint.Indigo).Tip(90).At(0, 0, -0.03f), Cylinder(0.045f, 0.08f, Paint.Indigo.Lighter(0.2f), 0.075f, sides: 14).Tip(90).At(0, 0, 0.1f),
            Cylinder(0.068f, 0.014f, 0xFFF3C0, sides: 14).Tip(90).At(0, 0, 0.175f).Shining(1),
            Board(0.02f, Paint.Gold, Outline.Star(5, 0.045f, 0.02f)).At(0, 0.09f, 0.1f),
        ], Hits.Gleam),
    ];

    /// <summary>
    /// Runs through both tables once; the work of building is left to the registered functions.
    /// </summary>
    public static void AddTo(Resources resources)
    {
        foreach (var (id, thing) in Striking)
        {
            Add(id, thing, Hits.Whack);
        }

        foreach (var (id, thing, flash) in Aimed)
        {
            // A quarter turn for the whole model, which takes what pointed along z to negative y,
            // in line with the arm. It goes around the finished group, so the parts keep their
            // places to each other.
            Add(id, () => Group(thing()).Tip(90), flash);
        }

        void Add(string id, Func<Shape> thing, Hits.Burst flash)
        {
            // Made once per weapon and captured by the factory below, so all objects built for an
            // id share this one Prop. The scale applies here to both kinds, after any turn made by
            // the caller.
            var prop = new Prop($"Weapon {id}", () => Group(thing()).Scale(1.25f));
            resources.Add($"Battle/Weapon/{id}", () => Make(id, prop, flash));
        }
    }

    /// <summary>
    /// Runs anew for each object built, so weapon, muzzle and effect belong to that one object
    /// while the prop is shared.
    /// </summary>
    private static SceneObject Make(string name, Prop thing, Hits.Burst flash)
    {
        var weapon = new SceneObject(name);
        weapon.Add(new HeldThing { Prop = thing, Joint = Limbs.RightHand });
        // Has to exist before the effect, which is bound to it in the next statement. The position
        // is the same for all weapons and is not touched by the 1.25 on the prop, so a much longer
        // model would flash partway along its length.
        var muzzle = new SceneObject("Muzzle", weapon) { LocalPosition = new Vector3(0.05f, 0.05f, 0.26f) };
        return weapon.Has(new WeaponEntity { muzzle = muzzle, fireEffects = [flash.At(muzzle)], fireDuration = 0.6f });
    }
}
