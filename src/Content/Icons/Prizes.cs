/*
 * Builds small 3D scenes of rewards on a shared pedestal and turns each one into a named sprite.
 * All lists the sprites, and each entry gives Still a name and a function that puts a shape
 * together from boxes, cylinders and the like. Still wraps that function in a painter, which makes
 * a model of the shape, sets it in a StillLife and paints it. Of and the public Chest only hand
 * out names, so their strings have to agree with those in All, or the name they give belongs to no
 * picture here. The shapes are fixed arithmetic without chance, and nothing in the class changes
 * between pictures.
 */
using Drossmere.Content.Tables;
using Drossmere.Content.Levels;
using Drossmere.Engine.Interface;
using Drossmere.Rules.Data;

namespace Drossmere.Content.Icons;

/// <summary>What boxes with a reward show on a pedestal, and the pedestal alone, for those who stand on it.</summary>
internal static class Prizes
{
    /// <summary>
    /// Painted finer than shown: 480 pixels against a Size of 400 come to 1.2 pixels for each unit.
    /// </summary>
    private const int Pixels = 480;
    private const float OutlineWidth = 3;

    /// <summary>Of the pedestal, on which all else stands.</summary>
    private const float Height = 0.13f;

    /// <summary>
    /// One argument fills both X and Y, so the sprites are square.
    /// </summary>
    private static readonly Vector2 Size = new(400);

    /// <summary>
    /// Builds new sprites at each reading. The shapes are wrapped in functions, so that listing the
    /// sprites puts none of them together here. Chests come from the values of Grade: a new grade
    /// gets its closed picture, lid at 0, and its open one, lid at 105, without a new line, and
    /// their names come from the same method that callers use.
    /// </summary>
    public static IEnumerable<Sprite> All =>
    [
        Still("prize-gold", () => [Pedestal, Trunk().At(0, Height, -0.06f), Piles()]),
        Still("prize-diamonds", () => [Pedestal, Heap().At(0, Height, 0)]),
        Still("prize-know-how", () => [Pedestal, Books().At(0, Height, 0)]),
        Still("prize-springs", () => [Pedestal, Springs().At(0, Height, 0)]),
        Still("prize-crate", () => [Pedestal, Crate().At(0, Height, 0)]),
        Still("prize-lighthouse", () => [Pedestal, Lighthouse().At(0, Height, 0)]),
        .. Enum.GetValues<Grade>().SelectMany(static grade => new[]
        {
            Still(Chest(grade, isOpen: false), () => [Pedestal, Chest(grade, lid: 0).At(0, Height, 0)]),
            Still(Chest(grade, isOpen: true), () => [Pedestal, Chest(grade, lid: 105).At(0, Height, 0)]),
        }),
        Still("pedestal", () => Pedestal),
    ];

    /// <summary>The picture of a heap of something, if there is one.</summary>
    public static string? Of(string itemID) => itemID switch
    {
        nameof(Money.Gold) => "prize-gold",
        nameof(Money.Diamond) or nameof(Money.DiscordReward) => "prize-diamonds",
        nameof(Money.Exp) => "prize-know-how",
        nameof(Money.Material) => "prize-springs",
        _ => null,
    };

    /// <summary>The picture of a treasure box with pieces of a grade.</summary>
    public static string Chest(Grade grade, bool isOpen) => $"prize-chest-{grade}{(isOpen ? "-open" : "")}";

    /// <summary>
    /// The layers stack up to Height: 0.07 + 0.05 = 0.12, and the 0.01 of the next disc makes 0.13.
    /// The smaller disc on top rises another 0.005, so what stands at Height is sunk into it by
    /// that much and shows no gap. Change a thickness here and Height has to follow.
    /// </summary>
    private static Shape Pedestal =>
    [
        Cylinder(1, 0.07f, Paint.Wood.Darker(0.12f), 1.04f, 40),
        Cylinder(1.04f, 0.05f, Paint.Wood.Lighter(0.16f), 1, 40).At(0, 0.07f, 0),
        Cylinder(0.9f, 0.01f, 0xDFAE6B, 0.9f, 40).At(0, 0.12f, 0),
        Cylinder(0.66f, 0.005f, 0xCB9450, 0.66f, 40).At(0, 0.13f, 0),
    ];

    /// <summary>An open trunk with more in it than it can hold.</summary>
    private static Shape Trunk()
    {
        // Board is the distance from one row of boards to the next. The boards themselves are
        // 0.012 lower, which leaves a dark slit between rows where the inner box shows through.
        const float Width = 0.92f, Depth = 0.62f, Board = 0.15f;
        var wood = Paint.Wood.Lighter(0.12f);
        // Three rows end at 0.438 and the dark inner box at 0.36, so the coins, placed at 0.4,
        // seem to well up from inside. The four gems lie above them from x = -0.26 to 0.25, at
        // 0.55 and 0.6 by turns, each leaning 24 degrees further than the one before, from -40 to
        // 32.
        return
        [
            Box(Width - 0.06f, 0.36f, Depth - 0.06f, Paint.Wood.Darker(0.3f)),
            Each(3, i => Group(
                Both(side => Box(Width, Board - 0.012f, 0.05f, wood.Lighter(i % 2 * 0.1f)).At(0, i * Board, side * Depth / 2)),
                Both(side => Box(0.05f, Board - 0.012f, Depth, wood.Lighter(i % 2 * 0.1f)).At(side * Width / 2, i * Board, 0)))),
            Corners((x, z) => Box(0.1f, 0.53f, 0.1f, Paint.Wood.Darker(0.1f)).At(x * Width / 2, 0, z * Depth / 2)),
            Box(0.24f, 0.2f, 0.03f, Paint.Terracotta).At(0, 0.12f, (Depth / 2) + 0.035f),
            Ball(0.04f, Paint.Gold.Lighter(0.3f)).At(0, 0.18f, (Depth / 2) + 0.05f),
            Coins(0.4f, 46).Scale(1, 0.9f, 0.72f).At(0, 0.4f, 0),
            Each(4, i => Gem().Turn(i * 50).Lean((i * 24) - 40).At((i * 0.17f) - 0.26f, 0.55f + (i % 2 * 0.05f), 0.1f - (i % 3 * 0.07f))),
        ];
    }

    /// <summary>On its rock, with the lamp lit and a boat before it.</summary>
    private static Shape Lighthouse()
    {
        // Shared by bands 0, 2 and 4 of the tower and by the roof.
        Colour red = 0xD9503F;
        // Each part starts where the one below ends: five bands of 0.17 from 0.12 reach 0.97, the
        // gallery 1.005, the lamp 1.175 and the roof 1.305, just under the ball. A band narrows by
        // 0.022, from 0.26 to 0.238 for the first, which is the lower radius of the next, so the
        // wall has no steps. Whoever changes one height has to move all that stands above it.
        return
        [
            Cylinder(0.82f, 0.02f, 0x63BFCF, 0.82f, 36),
            Circle(7, 0.24f, 0.24f, i => Ball(0.2f, 0.12f, 0.17f, ((Colour)0xA79C96).Lighter(i % 3 * 0.08f), 7)).At(0, 0.06f, 0),
            Each(5, i => Cylinder(0.26f - (i * 0.022f), 0.17f, i % 2 == 0 ? red : Paint.Cream, 0.238f - (i * 0.022f), 28).At(0, 0.12f + (i * 0.17f), 0)),
            Box(0.1f, 0.16f, 0.03f, 0x35577F, 0.01f).At(0, 0.14f, 0.245f),
            Cylinder(0.23f, 0.035f, Paint.Cream, 0.23f, 28).At(0, 0.97f, 0),
            Cylinder(0.11f, 0.17f, Paint.Gold.Lighter(0.45f), 0.11f, 20).At(0, 1.005f, 0),
            Circle(6, 0.125f, 0.125f, _ => Box(0.014f, 0.17f, 0.014f, 0x35577F)).At(0, 1.005f, 0),
            Cylinder(0.17f, 0.13f, red, 0.02f, 24).At(0, 1.175f, 0),
            Ball(0.028f, Paint.Gold, 10).At(0, 1.31f, 0),
            Seaside.RowingBoat(0.42f, Paint.Teal).Turn(24).At(0.44f, 0.03f, 0.46f),
            Seaside.Gull().Scale(0.9f).Turn(-40).At(-0.3f, 0.15f, 0.24f),
        ];
    }

    /// <summary>
    /// Two six-sided parts that meet at the same radius, 0.085: the lower widens up to it over
    /// 0.06, the upper narrows again over 0.035. So small, it suits the trunk; the heap and the
    /// crate scale it up.
    /// </summary>
    private static Shape Gem() => [Cylinder(0.045f, 0.06f, 0x45B7E8, 0.085f, 6), Cylinder(0.085f, 0.035f, 0x9BE2FA, 0.055f, 6).At(0, 0.06f, 0)];

    /// <summary>Large stones, thrown together.</summary>
    private static Shape Heap() => Each(17, i =>
    {
        // Three layers, each narrower and higher: stones 0 to 9 on the pedestal, 10 to 14 at 0.2,
        // and the last two, 15 and 16, near the middle at 0.4.
        var (ring, height) = i < 10 ? (0.5f, 0) : i < 15 ? (0.27f, 0.2f) : (0.08f, 0.4f);
        // 2.4 radians are about 137.5 degrees, so stones that follow each other lie far apart and
        // form no visible rows. The remainders make the tilt look random yet the same at every
        // painting: stone 3 leans 111 % 50 - 25 = -14 degrees and tips 159 % 40 = 39. At comes
        // last, so that neither scale nor turns touch the place.
        return Gem().Scale(3.1f).Lean((i * 37 % 50) - 25).Tip(i * 53 % 40).Turn(i * 47).At(ring * MathF.Cos(i * 2.4f), height, ring * MathF.Sin(i * 2.4f));
    });

    /// <summary>Notebooks in a stack that somebody keeps adding to, one of them open on top.</summary>
    private static Shape Books()
    {
        // One for each book of the stack, from below: the loop there runs to 5 and reads this by
        // index.
        Colour[] covers = [0x5B8FD0, 0x7E62A8, 0x2FA5A0, 0x9A7FC4, 0x7E62A8];
        // Books are 0.145 high and lie 0.15 apart, so they don't cut into each other. They are
        // turned by -15, -4, 7, -12 and -1 degrees and shifted 0.03 to either side by turns, for
        // an untidy stack. It ends at 0.745, and the gold star is placed just above, at 0.79.
        return
        [
            Each(5, i => Book(covers[i]).Turn((i * 41 % 30) - 15).At((i % 2 * 0.06f) - 0.03f, i * 0.15f, 0)),
            Book(0x5B8FD0).Scale(0.8f).Turn(70).At(-0.58f, 0, 0.36f),
            Book(0x2FA5A0).Scale(0.7f).Turn(-30).At(0.55f, 0, 0.42f),
            Board(0.04f, Paint.Gold.Lighter(0.2f), Outline.Star(5, 0.19f, 0.085f)).Tip(-74).Turn(-8).At(0, 0.79f, 0.05f),
        ];

        // Cover, pages and cover add up to 0.03 + 0.085 + 0.03 = 0.145, the height of the spine.
        // The pages are moved by 0.015 so that they begin at x = -0.32, where the spine ends, and
        // stay 0.01 inside the covers on the open side.
        static Shape Book(Colour cover) =>
        [
            Box(0.72f, 0.03f, 0.52f, cover),
            Box(0.67f, 0.085f, 0.47f, Paint.Cream).At(0.015f, 0.03f, 0),
            Box(0.72f, 0.03f, 0.52f, cover).At(0, 0.115f, 0),
            Box(0.04f, 0.145f, 0.52f, cover.Darker(0.14f)).At(-0.34f, 0, 0),
        ];
    }

    /// <summary>Bed springs, as they jump out of an old mattress.</summary>
    private static Shape Springs()
    {
        // Six springs on an oval around a taller one. Heights go through 0.6, 0.74 and 0.88 twice
        // while steel and copper alternate, so no two of the six are alike.
        return
        [
            Circle(6, 0.5f, 0.42f, i => Spring(0.6f + (i % 3 * 0.14f), i % 2 == 0 ? Paint.Steel.Lighter(0.25f) : Paint.Copper.Lighter(0.15f)).Lean((i * 37 % 24) - 12)),
            Spring(1, Paint.Steel.Lighter(0.35f)),
        ];

        // No real coil: ten separate rings, all leaning 7 degrees, look like one. The radius is
        // 0.195 at both ends and 0.155 in the middle, which gives the waist of a bed spring. The
        // rings are height / 10 apart, so a taller spring is a looser one.
        static Shape Spring(float height, Colour colour) => Each(10, i => Ring(0.15f + (0.01f * MathF.Abs(i - 4.5f)), 0.034f, colour).Lean(7).At(0, 0.05f + (i * height / 10), 0));
    }

    /// <summary>A treasure box whose lid stands open by so many degrees.</summary>
    private static Shape Chest(Grade grade, float lid)
    {
        // Body is also the height of the hinge, and Depth / 2 the radius of the arched lid, so
        // that lid and box fit at any size.
        const float Width = 1.02f, Depth = 0.68f, Body = 0.46f;
        // A grade without a case of its own falls through to red.
        Colour wood = grade switch { Grade.D => 0xC98245, Grade.C => 0x6DC242, Grade.B => 0x45B7E8, Grade.A => 0xA37FD0, _ => 0xF0604C };
        (float, float)[] arch = [.. Enumerable.Range(0, 13).Select(static i => (Depth / 2 * MathF.Cos(i * MathF.PI / 12), Depth / 2 * MathF.Sin(i * MathF.PI / 12)))];
        // The lid turns about its back edge: the first At brings that edge to z = 0, Tip turns it
        // there, and the last At carries it to the top of the box at the back. With Tip before the
        // first At it would turn about its middle. For a lid at 0 the two shifts along z cancel
        // out. The dark inside and the coins are only added when the lid is open. The lid's gold
        // bands are scaled by 1.06 to stand out from the wood.
        return
        [
            Box(Width, Body, Depth, wood.Darker(0.12f)),
            Both(side => Box(0.12f, Body + 0.01f, Depth + 0.05f, Paint.Gold).At(side * 0.36f, 0, 0)),
            lid > 0 ? Group(Box(Width - 0.1f, 0.02f, Depth - 0.1f, Paint.Wood.Darker(0.5f)).At(0, Body, 0), Coins(0.34f, 30).Scale(1, 0.7f, 0.6f).At(0, Body - 0.02f, 0.04f)) : Shape.None,
            Group(
                Board(Width, wood.Lighter(0.06f), arch).Turn(90),
                Box(Width - 0.04f, 0.02f, Depth - 0.04f, wood.Darker(0.3f)).At(0, -0.02f, 0),
                Both(side => Board(0.12f, Paint.Gold.Lighter(0.1f), arch).Turn(90).Scale(1, 1.06f, 1.06f).At(side * 0.36f, 0, 0)),
                Box(0.2f, 0.22f, 0.07f, Paint.Gold.Lighter(0.25f)).At(0, -0.14f, (Depth / 2) + 0.01f))
                .At(0, 0, Depth / 2).Tip(-lid).At(0, Body, -Depth / 2),
        ];
    }

    /// <summary>A crate that came by parachute, its lid beside it.</summary>
    private static Shape Crate()
    {
        var wood = Paint.Wood.Lighter(0.16f);
        // The corner posts reach 0.47 and 0.35 from the middle, just as far as the teal band, so
        // the two are flush. The cushion starts at 0.44, below the crate's edge at 0.5, and bulges
        // over it; the coins and the gem are set higher, upon it.
        return
        [
            Box(0.9f, 0.5f, 0.66f, wood),
            Corners((x, z) => Box(0.1f, 0.54f, 0.1f, Paint.Wood.Darker(0.12f)).At(x * 0.42f, 0, z * 0.3f)),
            Box(0.94f, 0.09f, 0.7f, Paint.Teal).At(0, 0.2f, 0),
            Cushion(0.78f, 0.2f, 0.54f, Paint.Cream).At(0, 0.44f, 0),
            Coins(0.3f, 22).Scale(1, 0.8f, 0.7f).At(-0.1f, 0.56f, 0),
            Gem().Scale(1.5f).Lean(18).At(0.25f, 0.58f, 0.08f),
            Box(0.92f, 0.06f, 0.68f, wood.Lighter(0.1f)).Lean(64).At(0.72f, 0.12f, -0.04f),
            Piles(),
        ];
    }

    /// <summary>
    /// Seven coins in four piles, all towards positive z, the side on which the trunk has its lock,
    /// so that they lie before it.
    /// </summary>
    private static Shape Piles() => [Pile(3, -0.62f, 0.36f), Pile(1, -0.24f, 0.62f), Pile(2, 0.2f, 0.58f), Pile(1, 0.64f, 0.3f)];

    /// <summary>
    /// Coins are 0.035 thick and 0.037 apart, so no two faces coincide. Each sits 0.008 further to
    /// the side and is a little lighter than the one below, which keeps them apart to the eye.
    /// Height is already added here; x and z count from the middle of the pedestal.
    /// </summary>
    private static Shape Pile(int coins, float x, float z) => Each(coins, i =>
        Cylinder(0.1f, 0.035f, Paint.Gold.Lighter(0.1f + (i * 0.08f)), 0.1f, 20).At(i * 0.008f, i * 0.037f, 0)).At(x, Height, z);

    /// <summary>
    /// The name serves both the sprite and its model. The shape function is called inside the
    /// painter, not when the sprite is made here.
    /// </summary>
    private static Sprite Still(string name, Func<Shape> shape) => Sprite.FromPixels(name, Size, () =>
    {
        // A new scene for each painting, so nothing is left over from another picture. The turn is
        // the same for all, which lets a closed chest and its open twin line up.
        var life = new StillLife { Turn = new(18, 24) };
        life.Add(shape().ToModel(name), Matrix4x4.Identity, default);
        return life.Paint(Pixels);
    }, OutlineWidth, Paint.Ink);
}
