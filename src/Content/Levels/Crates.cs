/*
 * Makes the crate that comes down by parachute, and hands it to a spawner. Build gives
 * CreateGiftBag the Crate template, the pause, a limit of one and the possible places. An instance
 * runs Life on its root: falling until "Landed" is set, landing, then hopping until "Open" is set.
 * Neither flag is set here; GiftBag receives the animator, together with the Parcel template. The
 * clips find their targets by path, such as "Crate/Hinge", so those names must match the objects
 * that the template creates.
 */
using Drossmere.Content.Characters;
using Drossmere.Content.Defence;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.PickUps;

namespace Drossmere.Content.Levels;

/// <summary>Crates that somebody drops over the house, with a parachute and a good heart.</summary>
public static class Crates
{
    /// <summary>
    /// Measures before Size is applied. The chest, lid and hinge share them, but the three rows of
    /// planks have fixed steps and end at 0.324, so another Height needs new steps too.
    /// </summary>
    private const float Width = 0.46f;
    private const float Height = 0.34f;
    private const float Depth = 0.36f;
    /// <summary>
    /// Set on the root, so it enlarges the parachute as well: 1.7 becomes 2.125.
    /// </summary>
    private const float Size = 1.25f;

    /// <summary>Seconds of play from one to the next, so that a short visit sees one too.</summary>
    public const int Pause = 180;

    /// <summary>
    /// Static fields are filled from top to bottom. Body and Lid reach this colour through Chest
    /// and Cover, so it stays above them to be set whenever those run.
    /// </summary>
    private static readonly Colour Planks = Paint.Wood.Lighter(0.14f);

    /// <summary>
    /// Baked without the lid, which has to be an object of its own to turn on the hinge.
    /// </summary>
    private static readonly Prop Body = new("Crate", () => Chest());
    private static readonly Prop Lid = new("Crate lid", Cover);
    /// <summary>
    /// The ribbons are a few thousandths larger than the box, so they show on its faces instead of
    /// sharing them. Only the paper takes the tint; the gold stays.
    /// </summary>
    private static readonly Prop Present = new("Parcel", () =>
    [
        Box(0.13f, 0.1f, 0.11f, Paint.White, 0.015f).InFirstTint(),
        Box(0.135f, 0.103f, 0.022f, Paint.Gold, 0.004f),
        Box(0.024f, 0.103f, 0.115f, Paint.Gold, 0.004f),
        Both(side => Ball(0.024f, 0.016f, 0.014f, Paint.Gold, 8).At(side * 0.02f, 0.108f, 0)),
    ]);

    /// <summary>Swings under its parachute, sits down hard, and hops now and then until somebody opens it.</summary>
    private static readonly AnimatorController Life = new(new AnimationLayer(
        new AnimationState("Falling", new ObjectClip("Swing", 2.6f, loops: true)
            .Turn(static t => new Vector3(3 * MathF.Cos(t * MathF.Tau), 0, 7 * MathF.Sin(t * MathF.Tau)), "Crate"))
            .When(static crate => crate.GetBool("Landed"), "Landing", blend: 0.1f),
        new AnimationState("Landing", new ObjectClip("Land", 0.9f)
            .Turn(static _ => Vector3.Zero, "Crate")
            .Stretch(static t => Squashed(t), "Crate")
            .Stretch(static t => new Vector3(1 + (0.5f * t), MathF.Max(0.04f, 1 - (1.5f * t)), 1 + (0.4f * t)) * 1.7f, "Parachute")
            .Show(static t => t < 0.72f, "Parachute")).Then("Waiting", blend: 0),
        new AnimationState("Waiting", new ObjectClip("Hop", 2.8f, loops: true)
            .Place(static t => new Vector3(0, t < 0.16f ? 0.12f * MathF.Sin(t / 0.16f * MathF.PI) : 0, 0), "Crate")
            .Turn(static t => new Vector3(0, 0, t < 0.16f ? 6 * MathF.Sin(t / 0.16f * MathF.Tau) : 0), "Crate")
            .Turn(static t => new Vector3(t is > 0.02f and < 0.16f ? -14 * MathF.Sin((t - 0.02f) / 0.14f * MathF.PI) : 0, 0, 0), "Crate/Hinge"))
            .When(static crate => crate.GetBool("Open"), "Open", blend: 0.05f),
        new AnimationState("Open", new ObjectClip("Open", 0.5f)
            .Place(static _ => Vector3.Zero, "Crate")
            .Turn(static _ => Vector3.Zero, "Crate")
            .Turn(static t => new Vector3(-118 * Curves.Overshoot(t), 0, 0), "Crate/Hinge"))));

    private static readonly Template Parcel = new("Parcel", () =>
    {
        var parcel = new SceneObject("Parcel");
        Colour[] papers = [Paint.Red, Paint.Teal, 0x8862B8, Paint.Leaf];
        // Next leaves out its upper bound, so the index runs from 0 to 3 here and follows the list
        // if papers are added.
        parcel.Add(new PropRenderer { Prop = Present, FirstTint = papers[App.Current.Get<Random>().Next(papers.Length)] });
        parcel.Add(new ItemDrop { scaleCurve = Curves.Through((0, 0.3f), (0.3f, 1), (1, 1)), newFx = Clouds.Glitter });
        return parcel;
    });

    /// <summary>On its parachute, until it has landed.</summary>
    public static readonly Template Crate = new("Airdrop", () =>
    {
        var root = new SceneObject("Airdrop") { Tag = Tag.HandlePointer, LocalScale = new Vector3(Size) };
        var crate = new SceneObject("Crate", root);
        crate.Add(new PropRenderer { Prop = Body });
        // On the top edge at the back, so that turning the hinge lifts the front of the lid.
        var hinge = new SceneObject("Hinge", crate) { LocalPosition = new Vector3(0, Height, -Depth / 2) };
        // Moving the lid forward by half the depth cancels the hinge's offset: closed, it lies
        // centred over the chest.
        new SceneObject("Lid", hinge) { LocalPosition = new Vector3(0, 0, Depth / 2) }.Add(new PropRenderer { Prop = Lid });
        // A child of the root and not of the crate, so the crate can swing and hop without it. Its
        // scale of 1.7 is also the factor in the landing clip, which therefore starts without a
        // jump.
        var parachute = PetThings.Parachute(root);
        (parachute.Active, parachute.LocalScale, parachute.LocalPosition) = (true, new Vector3(1.7f), new Vector3(0, Height - 0.36f, 0));
        // On the root as well, so the hops of the crate do not carry it along.
        root.Add(new SphereCollider { Radius = 0.42f, Offset = new Vector3(0, 0.22f, 0) });
        // The inner Add runs first and returns the animator, so it is already on the root when
        // GiftBag is added.
        root.Add(new GiftBag { animator = root.Add(new Animator { Controller = Life }), dust = Clouds.Gone, parcel = Parcel });
        return root;
    });

    /// <param name="places">Where there is ground for them.</param>
    public static void Build(int level, IReadOnlyList<Vector3> places) => new SceneObject("Airdrops").Add(new CreateGiftBag
    {
        crate = Crate,
        createTime = Pause,
        limitNumber = 1,
        places = places,
        isBranch = level == 0,
    });

    /// <summary>The closed crate without its lid, for pictures of it too.</summary>
    public static Shape Chest() =>
    [
        Box(Width - 0.03f, 0.03f, Depth - 0.03f, Paint.Wood.Darker(0.25f)),
        Each(14, i => Ball(0.05f, 0.025f, 0.04f, Paint.Straw.Tone(i % 3 * 0.06f), 6).Turn(i * 50).At((i % 5 * 0.085f) - 0.17f, 0.2f, (i / 5 * 0.1f) - 0.1f)),
        Each(3, i => Group(
            Both(side => Box(Width, 0.1f, 0.025f, Planks.Tone(i % 2 * 0.08f), 0.006f).At(0, i * 0.112f, side * Depth / 2)),
            Both(side => Box(0.025f, 0.1f, Depth, Planks.Tone(i % 2 * 0.08f), 0.006f).At(side * Width / 2, i * 0.112f, 0)))),
        Corners((x, z) => Box(0.06f, Height, 0.06f, Paint.Wood.Darker(0.08f), 0.008f).At(x * Width / 2, 0, z * Depth / 2)),
        Box(0.2f, 0.2f, 0.012f, Paint.Cream, 0.01f).At(0, 0.07f, (Depth / 2) + 0.018f),
        Board(0.014f, Paint.Red, Outline.Heart(0.07f)).At(0, 0.17f, (Depth / 2) + 0.036f),
    ];

    /// <summary>
    /// Its origin is the middle of the underside. Three boards of 0.118, spaced 0.13 apart, cover
    /// 0.378 and so overhang the depth of 0.36 a little at front and back.
    /// </summary>
    public static Shape Cover() =>
    [
        Each(3, i => Box(Width + 0.06f, 0.035f, 0.118f, Planks.Lighter(0.1f + (i % 2 * 0.06f)), 0.008f).At(0, 0, (i - 1) * 0.13f)),
        Both(side => Box(0.05f, 0.02f, Depth + 0.05f, Paint.Wood.Darker(0.08f), 0.005f).At(side * 0.16f, 0.033f, 0)),
    ];

    /// <summary>Flat at the touch, then up a little too far, then itself.</summary>
    private static Vector3 Squashed(float time)
    {
        // Two swings that fade out: 0.6 at the start, 1.225 after a quarter, and exactly 1 at the
        // end. The end matters, since "Waiting" follows without a blend.
        var height = 1 - (0.4f * MathF.Cos(time * MathF.PI * 4) * MathF.Pow(1 - time, 2));
        // The sides take up what the height loses: 0.6 high means 1.4 wide.
        return new Vector3(2 - height, height, 2 - height);
    }
}
