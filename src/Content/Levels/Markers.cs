/*
 * Provides ready templates for the signs on floors, the bare building site and the bursts of
 * particles when work is finished. Shapes are described once in static props and sceneries, and
 * the templates wrap factories that hang renderers for them on new scene objects. Hint puts three
 * Sign variants together for things that can be built, while Confetti supplies the settings of
 * both paper effects. Static fields are set from top to bottom, and Hint and Sign run during that
 * time, so what they read at once has to be declared above the templates that call them.
 */
using Drossmere.Content.Rooms;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Content.Levels;

/// <summary>What floors show about themselves: signs, the building site, and the joy when something is finished.</summary>
public static class Markers
{
    /// <summary>Above people's heads and before the furniture.</summary>
    private static readonly Vector3 SignPlace = new(0, 0.92f, 0.5f);

    /// <summary>In the upper corner of the room.</summary>
    private static readonly Vector3 QuietPlace = new(-0.5f, 0.93f, 0.6f);

    /// <summary>
    /// Nine boxes 0.146 wide stand 0.146 apart, so each row is an unbroken band about 1.31 wide,
    /// gold at both ends. The rows hang at heights 0.16 and 0.32.
    /// </summary>
    private static readonly Prop Tape = new("Tape", () => Each(2, row => Each(9, i =>
        Box(0.146f, 0.05f, 0.008f, i % 2 == 0 ? Paint.Gold : Paint.Ink, 0.002f).At((i - 4) * 0.146f, 0.16f + (row * 0.16f), 0.645f))).Flat());

    /// <summary>
    /// One half of the bow is drawn to the right of the knot, and Scale with side = -1 mirrors it
    /// for the left.
    /// </summary>
    private static readonly Prop Ribbon = new("Ribbon", () => Group(
        Box(1.31f, 0.07f, 0.008f, Paint.Red, 0.002f),
        Both(side => Group(
            Board(0.02f, Paint.Red.Lighter(0.1f), (0, 0), (0.15f, -0.085f), (0.15f, 0.085f)),
            Board(0.016f, Paint.Red, (0, 0.02f), (0.05f, -0.19f), (0.11f, -0.17f))).Scale(side, 1, 1)).At(0, 0.035f, 0.01f),
        Ball(0.035f, Paint.Red.Lighter(0.2f), 10).At(0, 0, 0.03f)).At(0, 0.36f, 0.645f));

    /// <summary>
    /// The uprights start at -Slab and are Height + Slab - 0.04 long, so they end at Height - 0.04,
    /// just where the top bar begins. At depth 0.67 the edge lies before the tape and the ribbon,
    /// which are at 0.645.
    /// </summary>
    private static readonly Prop Edge = new("Choice", () => Group(
        Both(side => Box(RoomKit.Width + 0.03f, 0.03f, 0.03f, Paint.Gold).At(0, side < 0 ? -RoomKit.Slab : RoomKit.Height - 0.04f, 0.67f)),
        Both(side => Box(0.03f, RoomKit.Height + RoomKit.Slab - 0.04f, 0.03f, Paint.Gold).At(side * RoomKit.Width / 2, -RoomKit.Slab, 0.67f))).Shining(0.5f));

    private static readonly Prop Puff = new("Puff", () => Ball(0.09f, Paint.Cream, 8).Shining(0.25f).InFirstTint());

    private static readonly Prop Paper = new("Paper", () => Box(0.05f, 0.008f, 0.034f, Paint.White, 0.001f).Shining(0.3f).InFirstTint());

    private static readonly Prop Star = new("Star", () => Board(0.014f, Paint.Gold, Outline.Star(5, 0.045f, 0.022f)).Shining(0.5f));

    /// <summary>
    /// The brick wall is left in steps: its rows have 8, 6, 4 and 2 bricks, and odd rows are
    /// shifted by 0.06 so that the joints do not line up. The floor boards repeat three tones, as
    /// row * 5 % 3 gives 0, 2, 1 and so -0.07, 0.07, 0.
    /// </summary>
    private static readonly Scenery SiteScenery = new("Site", () =>
    [
        Box(RoomKit.Width - 0.004f, RoomKit.Slab - 0.012f, RoomKit.Depth - 0.06f, Paint.Concrete.Darker(0.1f)).At(0, -RoomKit.Slab, -0.02f),
        Tiles(RoomKit.Width, RoomKit.Depth - 0.04f, 1, 8, 0.02f, Paint.Wood.Darker(0.45f), (_, row) => Paint.Oak.Tone(((row * 5 % 3) - 1) * 0.07f)),
        Each(7, i => Box(0.1f, 0.012f, 0.03f, i % 2 == 0 ? Paint.Gold : Paint.Ink, 0.002f).At((i - 3) * 0.2f, 0, (RoomKit.Depth / 2) - 0.02f)),
        Corners((x, z) => Box(0.045f, 1.1f, 0.045f, Paint.Wood.Lighter(0.15f)).At(x * 0.62f, 0, z < 0 ? -0.5f : 0.54f)),
        Both(side => Box(0.045f, 0.05f, 1.08f, Paint.Wood.Lighter(0.2f)).At(side * 0.62f, 1.07f, 0.02f)),
        Box(1.3f, 0.045f, 0.05f, Paint.Wood.Lighter(0.2f)).At(0, 1.1f, -0.5f),
        Each(4, row => Each(8 - (row * 2), i => Box(0.148f, 0.068f, 0.08f, Paint.Brick.Lighter(0.05f + ((i + (row * 3)) % 5 * 0.05f)), 0.01f)
            .At(-0.6f + (i * 0.155f) + (row % 2 * 0.06f), row * 0.075f, -0.58f))),
        Each(4, i => Box(0.46f, 0.032f, 0.12f, Paint.Wood.Lighter(0.15f + (i % 2 * 0.06f))).Turn(-12).At(0.36f, i * 0.036f, -0.3f + (i % 2 * 0.01f))),
        Bucket(0.13f, Paint.Iron, Paint.Concrete).At(-0.1f, 0, -0.34f),
    ]);

    /// <summary>This can be built or improved.</summary>
    public static readonly Template Build = Hint("BuildHint", Hammer().Lean(42));

    /// <summary>The same for a turret.</summary>
    public static readonly Template BuildTurret = Hint("TurretHint",
    [
        Cylinder(0.05f, 0.03f, Paint.Steel).At(0, -0.09f, 0.02f),
        Box(0.09f, 0.07f, 0.03f, Paint.Teal).At(-0.01f, -0.06f, 0.02f),
        Rod(new(0.02f, -0.01f, 0.03f), new(0.1f, 0.07f, 0.03f), 0.017f, Paint.Iron),
        Ball(0.02f, Paint.Red, 8).At(0.11f, 0.08f, 0.03f),
    ]);

    /// <summary>Somebody needs help here.</summary>
    public static readonly Template BuildForSomebody = Sign("HelpHint", Board(0.024f, Paint.Red, Outline.Heart(0.15f)).At(0, 0.01f, 0.03f), Paint.Teal);

    /// <summary>It is done, and waits for the player to open it.</summary>
    public static readonly Template Complete = new("CompleteHint", () =>
    {
        var hint = new SceneObject("CompleteHint");
        hint.Add(new PropRenderer { Prop = Ribbon });
        return hint;
    });

    /// <summary>Somebody is at work: striped tapes before the room.</summary>
    public static readonly Template Upgrading = new("UpgradingHint", () =>
    {
        var hint = new SceneObject("UpgradingHint");
        hint.Add(new PropRenderer { Prop = Tape });
        return hint;
    });

    /// <summary>The chosen floor has a golden edge.</summary>
    public static readonly Template Select = new("SelectHint", () =>
    {
        var hint = new SceneObject("SelectHint");
        hint.Add(new PropRenderer { Prop = Edge });
        return hint;
    });

    /// <summary>A bare room that is being built.</summary>
    public static readonly Template Site = new("Site", () =>
    {
        var site = new SceneObject("Site");
        // Each site gets a renderer of its own, but they share the one SiteScenery, so a change to
        // it shows on all of them.
        site.Add(new SceneryRenderer { Scenery = SiteScenery });
        return site;
    });

    /// <summary>Dust, and splinters of wood.</summary>
    public static readonly Template Finished = new("Finished", () => ParticlePool.Passing("Finished", new ParticleSystem
    {
        Props = [Puff],
        Colours = [Paint.Cream, Paint.Concrete.Lighter(0.4f)],
        Count = 14,
        From = new(0.6f, 0.1f, 0.5f),
        Burst = 0.5f,
        Push = new(0, 0.5f, 0),
        Fall = -0.1f,
        Life = new(0.6f, 0.9f),
        Spin = 0.1f,
    }));

    /// <summary>Stars and paper, for every level above the bare room.</summary>
    public static readonly Template Improved = new("Improved", () => ParticlePool.Passing("Improved", Confetti(30, new(0.6f, 0.2f, 0.4f), 2.4f)));

    /// <summary>Paper rains over the whole building.</summary>
    public static readonly Template HouseFinished = new("HouseFinished", () =>
    {
        var effect = ParticlePool.Passing("HouseFinished", Confetti(120, new(3, 0.5f, 1), 1.2f, duration: 4));
        // Starts the paper above and before the origin of the building. A caller that sets
        // LocalPosition afterwards replaces this offset, as Level does with the position of
        // Improved.
        effect.LocalPosition = new Vector3(0, 5, 1.5f);
        return effect;
    });

    /// <summary>
    /// Paper is listed three times against one star, so even picking gives three sheets for each
    /// star. Pieces live between 0.7 and 1 times the duration: 0.98 to 1.4 by default, 2.8 to 4 for
    /// a finished house.
    /// </summary>
    private static ParticleSystem Confetti(int count, Vector3 from, float rise, float duration = 1.4f) => new()
    {
        Props = [Paper, Paper, Paper, Star],
        Colours = [Paint.Terracotta, Paint.Teal, Paint.Gold, Paint.Pink, Paint.Cream, Paint.Leaf],
        Count = count,
        From = from,
        Burst = 0.9f,
        Push = new(0, rise, 0),
        Fall = 2.6f,
        Life = new(duration * 0.7f, duration),
        Spin = 1.6f,
    };

    /// <summary>A sign for the next room in reach; all others only wear a small one in their corner, grey until they can be paid for.</summary>
    private static Template Hint(string name, Shape picture)
    {
        // QuietPlace is read here at once, while the static fields are still being set, so it must
        // stay declared above Build; further down it would still be zero. SignPlace is read only
        // when a sign is made.
        var (loud, quiet) = (Sign(name, picture, Paint.Teal), Sign($"{name} also", picture, Paint.Teal, size: 0.55f, place: QuietPlace));
        var resting = Sign($"{name} later", picture, Paint.Concrete.Darker(0.25f), size: 0.45f, place: QuietPlace);
        return new Template(name, () =>
        {
            var hint = new SceneObject(name);
            // All three variants are made under the same hint and handed to NextStepSign; nothing
            // here chooses between them.
            hint.Add(new NextStepSign { loud = loud.Make(hint), quiet = quiet.Make(hint), resting = resting.Make(hint) });
            return hint;
        });
    }

    /// <summary>A disc with a picture, which points down at its floor.</summary>
    private static Template Sign(string name, Shape picture, Colour rim, float size = 1.1f, Vector3? place = null)
    {
        // The disc is made once per Sign call and shared by the signs of that template. The cream
        // face is smaller than the rim but thicker, so a ring of 0.035 stays visible around it and
        // the face is not buried.
        var disc = new Prop(name, () => Group(
            Board(0.05f, rim, Outline.Polygon(26, 0.2f)),
            Board(0.06f, Paint.Cream, Outline.Polygon(26, 0.165f)),
            Board(0.05f, rim, (-0.06f, -0.19f), (0.06f, -0.19f), (0, -0.275f)),
            picture.At(0, 0, 0.02f)).Shining(0.34f));
        return new Template(name, () =>
        {
            var hint = new SceneObject(name);
            // Position and size sit on an object between the hint and the sign: the hint stays
            // free for the caller to move, and the sign can turn about its own middle. The place
            // is nullable because a default argument cannot be a static field.
            var middle = new SceneObject("Place", hint) { LocalPosition = place ?? SignPlace, LocalScale = new Vector3(size) };
            var sign = new SceneObject("Sign", middle) { Layer = FacesViewer.SignLayer };
            sign.Add(new PropRenderer { Prop = disc });
            sign.Add(new FacesViewer());
            return hint;
        });
    }

    /// <summary>
    /// Drawn upright, with 0.03 of the handle inside the head; Build leans it.
    /// </summary>
    private static Shape Hammer() =>
    [
        Box(0.034f, 0.2f, 0.02f, Paint.Wood).At(0, -0.12f, 0.03f),
        Board(0.034f, Paint.Iron, (-0.075f, 0.05f), (0.06f, 0.05f), (0.085f, 0.08f), (0.06f, 0.115f), (-0.075f, 0.115f)).At(0, 0, 0.03f),
    ];
}
