/*
 * Sets up the mushrooms of a level. Build hands CreateMushRoom two templates, the places and the
 * conditions that depend on the level. A template from Make assembles one mushroom per call: a
 * root that takes the pointer, holds the collider, the animator and the sign, and a child named
 * "Body" that shows the Toadstool. The shared controller Growing moves only that child: it plays
 * the birth once, then changes between nodding and trembling as the animator's "Selected" flag
 * changes.
 */
using Drossmere.Content.Characters;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.PickUps;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Levels;

/// <summary>Mushrooms that grow before the wall: red ones, and now and then a golden one.</summary>
internal static class Mushrooms
{
    /// <summary>Shoots up, nods now and then, and trembles while somebody comes for it.</summary>
    private static readonly AnimatorController Growing = new(new AnimationLayer(
        new AnimationState("Birth", new ObjectClip("Birth", 0.9f).Stretch(static t => Grown(t), "Body")).Then("Grown", blend: 0),
        new AnimationState("Grown", new ObjectClip("Nod", 3.2f, loops: true).Turn(static t => new Vector3(0, 0, t < 0.3f ? 7 * MathF.Sin(t / 0.3f * MathF.Tau) : 0), "Body"))
            .When(static mushroom => mushroom.GetBool("Selected"), "Chosen"),
        new AnimationState("Chosen", new ObjectClip("Tremble", 0.5f, loops: true).Turn(static t => new Vector3(0, 0, 4 * MathF.Sin(t * MathF.Tau)), "Body"))
            .When(static mushroom => !mushroom.GetBool("Selected"), "Grown")));

    /// <param name="places">Where there is ground for them.</param>
    public static void Build(int level, IReadOnlyList<Vector3> places) =>
        new SceneObject("Mushrooms").Add(new CreateMushRoom
        {
            normalMushroom = Make("Mushroom", BranchMission.GetMushroom, Paint.Red, Paint.White),
            goldMushroom = Make("Golden mushroom", BranchMission.GoldMushroom, Paint.Gold, Paint.Cream, shine: 0.35f),
            places = places,
            isBranch = level == 0,

            // The first house has enough to tell until some rooms stand.
            minFloorCount = level == 1 ? 3 : 0,
        });

    private static Template Make(string name, BranchMission mission, Colour cap, Colour dots, float shine = 0)
    {
        // Made once, outside the template's function, so all mushrooms of a kind share one
        // picture.
        var prop = new Prop(name, () => Toadstool(cap, dots).Shining(shine));
        return new Template(name, () =>
        {
            var mushroom = new SceneObject(name) { Tag = Tag.HandlePointer };
            // The clips in Growing look for their target by the name "Body"; renamed here alone,
            // the mushroom would stand still.
            new SceneObject("Body", mushroom).Add(new PropRenderer { Prop = prop });
            // Twice as wide as the cap, which makes a small thing easier to hit. It sits on the
            // root, so it neither grows nor trembles with the body.
            mushroom.Add(new SphereCollider { Radius = 0.34f, Offset = new Vector3(0, 0.2f, 0) });
            // The sign also hangs on the root and keeps its size while the body is stretched.
            var sign = Emojis.Surprise.Make(mushroom);
            sign.LocalPosition = new Vector3(0, 0.25f, 0);
            mushroom.Add(new MushRoom { BranchMission = mission, animator = mushroom.Add(new Animator { Controller = Growing }), sign = sign });
            return mushroom;
        });
    }

    /// <summary>
    /// The pairs are radius and height. Underside and cap share the rim at (0.165, 0.18), so no gap
    /// opens there; move both together. The five dots are tipped to the slope first and then spread
    /// around it, 72 degrees apart.
    /// </summary>
    public static Shape Toadstool(Colour cap, Colour dots) =>
    [
        Lathe(Paint.Cream, (0.07f, 0), (0.055f, 0.06f), (0.045f, 0.17f), (0.05f, 0.2f)),
        Lathe(Paint.Cream.Darker(0.12f), (0.05f, 0.17f), (0.165f, 0.18f)),
        Lathe(cap, (0.165f, 0.18f), (0.17f, 0.2f), (0.145f, 0.26f), (0.09f, 0.305f), (0.03f, 0.325f), (0, 0.327f)),
        Ball(0.032f, 0.016f, 0.032f, dots, 8).At(0, 0.318f, 0),
        Each(5, i => Ball(0.026f, 0.026f, 0.014f, dots, 8).Tip(-38).At(0, 0.235f, 0.135f).Turn((i * 72) + 20)),
    ];

    /// <summary>Up with a swing, beyond its size and back.</summary>
    private static Vector3 Grown(float time)
    {
        // A swing that dies away: 0 at the start, 1.44 after a third of the time, 0.89 after two
        // thirds and exactly 1 at the end. That last value lets "Grown" follow without a blend.
        var height = 1 - (MathF.Cos(time * MathF.PI * 3) * (1 - time) * (1 - time));
        // The width opens within the first 0.4 of the time and goes against the height: at 1.44
        // high it aims for 0.56, so the body seems to keep its bulk.
        return new Vector3(MathF.Min(time * 2.5f, 1) * (2 - height), height, MathF.Min(time * 2.5f, 1) * (2 - height));
    }
}
