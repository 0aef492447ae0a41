/*
 * Builds the bosses out of simple shapes and lists them in All, each with the skill he uses in
 * battle. A figure is a Look with clothes, pieces on head and body, and pieces tied to single
 * limbs under More; larger props have methods of their own further down. Striking and Hiding
 * choose the kind of skill and pass on to Boss, which sets what all bosses share. Crowd.All takes
 * in this list, and Crowd turns each row into an object. The static fields depend on their order:
 * the figures and Riders have to stand above All.
 */
using Drossmere.Content.Characters;
using Drossmere.Content.Defence;
using Drossmere.Content.Levels;
using Drossmere.Engine.Animation;
using Drossmere.Rules.Data.Tables;
using static Drossmere.Content.Characters.Faces;
using static Drossmere.Content.Characters.FigureKit;
using static Drossmere.Content.Characters.Limbs;

namespace Drossmere.Content.Battle;

/// <summary>Whoever rules a place: ten people who have overdone it.</summary>
internal static class Bosses
{
    /// <summary>
    /// A cow's hood in cream with patches in Hide. What lies on the face is stacked by z: the
    /// nostrils at 0.158 come before the muzzle at 0.12, and the pupils at 0.111 before the whites
    /// at 0.1; at the same depth they would vanish inside. The tail's tuft hangs 0.02 below the
    /// last point of its tube, so the two have to move together.
    /// </summary>
    private static readonly FigureModel MadamMoo = Zombie("MadamMoo", () => new Look
    {
        Shirt = Paint.Cream,
        Trousers = Paint.Cream,
        Shoes = 0x6B4630,
        Gloves = 0x6B4630,
        OnHead =
        [
            Soft(0.29f, 0.16f, 0.26f, Paint.Cream, 0.07f).At(0, 0.09f, -0.02f),
            Soft(0.285f, 0.2f, 0.12f, Paint.Cream, 0.05f).At(0, -0.02f, -0.09f),
            Ball(0.07f, 0.05f, 0.05f, Hide, 9).At(0.07f, 0.14f, 0.03f),
            Soft(0.16f, 0.07f, 0.08f, Paint.Pink, 0.03f).At(0, 0.115f, 0.12f),
            Both(side => Ball(0.012f, 0.014f, 0.008f, 0x9A5A62, 6).At(side * 0.035f, 0.118f, 0.158f)),
            Both(side => Ball(0.02f, 0.024f, 0.012f, Paint.White, 8).At(side * 0.045f, 0.172f, 0.1f)),
            Both(side => Ball(0.01f, 0.012f, 0.006f, Paint.Ink, 6).At(side * 0.045f, 0.17f, 0.111f)),
            Both(side => Soft(0.11f, 0.05f, 0.04f, Hide, 0.02f).Lean(side * -14).At(side * 0.17f, 0.1f, -0.01f)),
            Both(side => Tube(0.02f, Paint.Paper, new(side * 0.08f, 0.15f, 0), new(side * 0.13f, 0.19f, 0), new(side * 0.13f, 0.24f, 0.02f))),
        ],
        OnBody =
        [
            Ball(0.075f, 0.07f, 0.03f, Hide, 9).At(0.06f, 0.13f, 0.065f),
            Ball(0.06f, 0.05f, 0.04f, Hide, 9).At(-0.07f, 0.06f, 0.06f),
            Ball(0.06f, 0.04f, 0.04f, Paint.Pink, 9).At(0, 0.005f, 0.085f),
            Cylinder(0.036f, 0.055f, Paint.Gold, 0.02f).At(0, 0.165f, 0.09f),
            Tube(0.012f, Paint.Red, new(-0.07f, 0.21f, 0.05f), new(0, 0.205f, 0.09f), new(0.07f, 0.21f, 0.05f)),
            Tube(0.014f, Paint.Cream, new(0, 0.04f, -0.08f), new(0.03f, 0.1f, -0.16f), new(0.06f, 0.02f, -0.2f)),
            Ball(0.03f, Hide, 7).At(0.06f, 0, -0.2f),
        ],
    }, width: 1.3f);

    /// <summary>
    /// The three cuts on the head follow the round of the loaf through |i - 1|: the middle one is
    /// 0.16 wide at height 0.165, the outer ones 0.11 wide at 0.151. The grains on the stalk change
    /// sides with i % 2, each 0.014 higher than the last. In the left hand the disc of crumb is
    /// narrower than the crust but 0.045 thick against 0.04, so that it shows as a lighter face.
    /// </summary>
    private static readonly FigureModel SirLoaf = Zombie("SirLoaf", () => new Look
    {
        Shirt = 0x8E79AE,
        Trousers = 0x6B5A7F,
        Shoes = Crust.Darker(0.2f),
        OnHead =
        [
            Lathe(Crust, (0.15f, 0.02f), (0.166f, 0.05f), (0.15f, 0.12f), (0.09f, 0.17f), (0, 0.18f)),
            Each(3, i => Soft(0.16f - (MathF.Abs(i - 1) * 0.05f), 0.02f, 0.024f, Crumb, 0.008f).Turn(20).At(0, 0.165f - (MathF.Abs(i - 1) * 0.014f), (i - 1) * 0.055f)),
            Rod(new(0, 0.17f, -0.04f), new(0, 0.28f, -0.08f), 0.01f, Paint.Straw),
            Each(5, i => Ball(0.014f, 0.024f, 0.014f, Paint.Straw, 6).Lean(i % 2 == 0 ? 30 : -30).At(i % 2 == 0 ? -0.014f : 0.014f, 0.22f + (i * 0.014f), -0.06f - (i * 0.004f))),
        ],
        OnBody =
        [
            Soft(0.27f, 0.22f, 0.21f, Crust, 0.08f).At(0, 0.11f, 0),
            Each(4, i => Soft(0.17f, 0.018f, 0.02f, Crumb, 0.007f).Lean(18).At(0, 0.045f + (i * 0.045f), 0.1f)),
            Both(side => Ball(0.07f, 0.055f, 0.07f, Crust.Lighter(0.08f), 9).At(side * 0.14f, 0.19f, 0)),
        ],
        More =
        [
            (RightHand, Group(Soft(0.06f, 0.055f, 0.44f, Crust, 0.026f), Each(5, i => Soft(0.05f, 0.01f, 0.02f, Crumb, 0.004f).Turn(30).At(0, 0.026f, (i - 2) * 0.075f))).At(0, 0, 0.18f)),
            (LeftHand, Group(Cylinder(0.15f, 0.04f, Crust, sides: 16), Cylinder(0.125f, 0.045f, Crumb, sides: 16)).Tip(180).At(0, -0.05f, 0.02f)),
        ],
    }, width: 1.25f);

    /// <summary>
    /// The three tickets in the satchel fan out: they lean by -12, 0 and 12 degrees, and each lies
    /// 0.008 further forward than the one before, which keeps their faces from falling into one
    /// another. The left hand holds two steel bars, one tipped by 16 degrees so that they gape.
    /// </summary>
    private static readonly FigureModel Clank = Zombie("Clank", () => new Look
    {
        Shirt = 0x3F3F78,
        Trousers = 0x2F2F5C,
        Shoes = Paint.Ink,
        Gloves = Paint.White,
        OnHead = [Hats.Peaked(0x3F3F78, Paint.Red).Scale(1.12f).Tip(-8).At(0, 0.02f, -0.01f), Hair.Moustache(0x5B4668, 0.085f), Hats.Glasses(Paint.Brass)],
        OnBody =
        [
            Clothes.Coat(0x3F3F78, Paint.Gold, 0.08f),
            Tube(0.014f, 0x8A6248, new(0.1f, 0.19f, 0.06f), new(0, 0.1f, 0.11f), new(-0.11f, 0.02f, 0.07f)),
            Soft(0.11f, 0.09f, 0.06f, 0x8A6248, 0.018f).At(-0.13f, -0.02f, 0.05f),
            Each(3, i => Box(0.045f, 0.1f, 0.006f, i % 2 == 0 ? Paint.Cream : Paint.Pink, 0.002f).Lean((i - 1) * 12).At(-0.13f + (i * 0.014f), 0.02f, 0.05f + (i * 0.008f))),
        ],
        More = [(RightHand, Handbell()), (LeftHand, Group(Box(0.03f, 0.03f, 0.14f, Paint.Steel), Box(0.03f, 0.03f, 0.14f, Paint.Steel).Tip(16).At(0, 0.02f, 0)))],
    }, width: 1.2f);

    /// <summary>
    /// The points of the crown grow towards the middle through 2 - |i - 2|: 0.07, 0.09, 0.11, 0.09
    /// and 0.07 long. The gold tube runs along their feet and holds them together to the eye. The
    /// horse is a piece on her body and goes wherever that goes, which is why All gives her the
    /// acting of Riders.
    /// </summary>
    private static readonly FigureModel LadyWhirl = Zombie("LadyWhirl", () => new Look
    {
        Shirt = 0xC75F9A,
        Trousers = 0x8E5FA8,
        Shoes = Paint.Gold,
        Gloves = Paint.White,
        OnHead =
        [
            Hair.Curls(0xE8B0D0).Scale(1.08f),
            Each(5, i => Cylinder(0.02f, 0.07f + ((2 - MathF.Abs(i - 2)) * 0.02f), Paint.Gold, 0.003f, sides: 6).At((i - 2) * 0.045f, 0.15f, 0.05f)),
            Tube(0.014f, Paint.Gold, new(-0.11f, 0.15f, 0.04f), new(0, 0.155f, 0.07f), new(0.11f, 0.15f, 0.04f)),
        ],
        OnBody = [Clothes.Poncho(0xE86FA8, Paint.Gold).Scale(0.9f, 0.8f, 0.9f).At(0, 0.04f, 0), WoodenHorse().At(0, -0.1f, 0.02f)],
    });

    /// <summary>
    /// The rope across the belly bows forward, from z = 0.1 at its ends to 0.125 in the middle, to
    /// stay outside the coat. The same Fish serves twice: turned by 90 degrees it lies across the
    /// hat, tipped by 90 it hangs from the left hand.
    /// </summary>
    private static readonly FigureModel OldHalibut = Zombie("OldHalibut", () => new Look
    {
        Shirt = 0x4F6F98,
        Trousers = 0x5B5680,
        Shoes = 0xE9BE45,
        OnHead = [Hats.SouWester(0xE9BE45).Scale(1.12f), Hair.Beard(Paint.White).Scale(1.08f), Fish(0.17f, 0x8FB0C8).Turn(90).At(0, 0.19f, 0.01f)],
        OnBody = [Clothes.Coat(0xE9BE45, Paint.Ink, 0.1f), Tube(0.016f, Paint.Sand, new(-0.1f, 0.02f, 0.1f), new(0, 0, 0.125f), new(0.1f, 0.02f, 0.1f))],
        More = [(RightHand, Pail()), (LeftHand, Fish(0.24f, 0xD98A6A).Tip(90).At(0, -0.05f, 0.08f))],
    }, width: 1.25f);

    /// <summary>
    /// Skin and shirt share one colour, so that his chest looks bare; change both or neither.
    /// Corners puts a knot at each corner of the cloth on his head, at x = ±0.115 and z = ±0.1. The
    /// rubber ring is a duck whose head sits at z = 0.2, with beak and eyes at 0.25. The parasol is
    /// tied to the body and not to a hand, so that it stays behind him while his arms move.
    /// </summary>
    private static readonly FigureModel SunburntBert = Zombie("SunburntBert", () => new Look
    {
        Skin = 0xD9705A,
        Shirt = 0xD9705A,
        Trousers = 0x8E5FA8,
        Shoes = null,
        BareArms = true,
        BareLegs = true,
        OnHead =
        [
            Soft(0.25f, 0.045f, 0.22f, Paint.White, 0.02f).At(0, 0.125f, 0),
            Corners((x, z) => Ball(0.022f, Paint.White, 7).At(x * 0.115f, 0.122f, z * 0.1f)),
            Both(side => Soft(0.1f, 0.06f, 0.016f, Paint.Ink, 0.008f).At(side * 0.055f, 0.012f, 0.124f)),
            Rod(new(-0.02f, 0.02f, 0.128f), new(0.02f, 0.02f, 0.128f), 0.006f, Paint.Ink),
            Ball(0.022f, 0.018f, 0.014f, Paint.White, 7).At(0, -0.026f, 0.118f),
        ],
        OnBody =
        [
            Both(side => Soft(0.034f, 0.2f, 0.162f, 0x9CBD6C, 0.014f).At(side * 0.06f, 0.115f, 0)),
            Ring(0.17f, 0.055f, 0xF2C84B).Scale(1, 1, 0.9f),
            Ball(0.06f, 0xF2C84B, 9).At(0, 0.055f, 0.2f), Cylinder(0.022f, 0.05f, Paint.Gold, 0.01f).Tip(90).At(0, 0.045f, 0.25f),
            Both(side => Ball(0.009f, Paint.Ink, 6).At(side * 0.03f, 0.075f, 0.25f)),
        ],
        More = [(Body, Seaside.Parasol(0.8f, Paint.Red).Scale(0.7f, 1, 0.7f).Lean(-8).Tip(-14).At(0.1f, -0.08f, -0.18f))],
    }, width: 1.35f);

    /// <summary>
    /// The skis are tied to the knees, so that they go along with the lower legs. One shape is made
    /// for each knee and spread into More; both have the same offset, with no mirroring. A ski is
    /// 0.5 long and its middle lies 0.06 ahead of the knee, so it reaches from -0.19 to 0.31. The
    /// ring on the pole sits 0.06 above the tip.
    /// </summary>
    private static readonly FigureModel GrannyAvalanche = Zombie("GrannyAvalanche", () => new Look
    {
        Hair = Paint.White,
        Shirt = 0x7F9FD8,
        Trousers = 0x6E5A98,
        Shoes = 0x8A4F3A,
        Gloves = Paint.Red,
        OnHead = [Hair.Bun(Paint.White, Paint.Red), Hats.Glasses(Paint.Gold), Both(side => Ball(0.042f, Paint.White, 8).At(side * 0.13f, -0.01f, 0))],
        OnBody = [Clothes.Poncho(0x9A8FD8, Paint.White), Clothes.Scarf(Paint.Red, Paint.White)],
        More =
        [
            (RightHand, Group(Ball(0.11f, Paint.Snow, 12), Ball(0.05f, Paint.White, 8).At(0.05f, 0.06f, 0.04f)).At(0, -0.1f, 0.06f)),
            (LeftHand, Group(Rod(new(0, -0.34f, 0), new(0, 0.12f, 0), 0.01f, Paint.Steel), Ring(0.035f, 0.014f, Paint.Red).At(0, -0.28f, 0))),
            .. new[] { LeftKnee, RightKnee }.Select(knee => (knee, Soft(0.07f, 0.018f, 0.5f, Paint.Red, 0.008f).At(0, -0.125f, 0.06f))),
        ],
    }, width: 1.15f);

    /// <summary>
    /// The icicles look uneven but come out the same each time: i * 37 % 3 gives 0, 1, 2, 0, 1, and
    /// so lengths of 0.05, 0.064, 0.078, 0.05 and 0.064. Tip(180) makes them hang. On the front,
    /// the door's face lies at 0.142 + 0.01 = 0.152, and the heart and the notes at 0.157 or more;
    /// any further back and they would sink into the door.
    /// </summary>
    private static readonly FigureModel Grumble = Zombie("Grumble", () => new Look
    {
        Shirt = 0xB8C8DC,
        Trousers = 0x5F6890,
        Shoes = Paint.Iron,
        OnHead =
        [
            Soft(0.34f, 0.08f, 0.3f, Fridge, 0.03f).At(0, 0.155f, 0),
            Both(side => Soft(0.04f, 0.28f, 0.28f, Fridge, 0.016f).At(side * 0.155f, 0.02f, -0.01f)),
            Soft(0.32f, 0.28f, 0.04f, Fridge, 0.016f).At(0, 0.02f, -0.135f),
            Each(5, i => Cylinder(0.012f, 0.05f + (i * 37 % 3 * 0.014f), 0xCFE9F7, 0.002f, sides: 6).Tip(180).At((i - 2) * 0.055f, 0.118f, 0.125f).Shining(0.2f)),
            Box(0.24f, 0.012f, 0.02f, Paint.Lamplight).At(0, 0.105f, 0.1f).Shining(1),
        ],
        OnBody =
        [
            Soft(0.36f, 0.34f, 0.28f, Fridge, 0.035f).At(0, 0.065f, 0),
            Soft(0.33f, 0.3f, 0.02f, Fridge.Lighter(0.25f), 0.01f).At(0, 0.065f, 0.142f),
            Rod(new(-0.13f, 0.02f, 0.17f), new(-0.13f, 0.15f, 0.17f), 0.012f, Paint.Steel),
            Board(0.014f, Paint.Red, Outline.Heart(0.06f)).At(0.08f, 0.15f, 0.158f),
            Box(0.07f, 0.05f, 0.01f, Paint.Gold, 0.003f).Lean(8).At(0.03f, 0.02f, 0.157f), Box(0.05f, 0.06f, 0.01f, Paint.White, 0.003f).Lean(-9).At(0.1f, 0, 0.157f),
        ],
    }, width: 1.3f);

    /// <summary>
    /// The hat is turned from pairs of radius and height: the brim reaches out to 0.168, the crown
    /// narrows to 0.05, and the last radius of 0 closes the top. The wide piece at the hips has the
    /// colour of the trousers, so that the two pass for one skirt; they have to change together.
    /// </summary>
    private static readonly FigureModel Yodelinda = Zombie("Yodelinda", () => new Look
    {
        Hair = 0xE8C050,
        Shirt = Paint.White,
        Trousers = 0x9A4F78,
        Shoes = 0x5B4668,
        OnHead =
        [
            Hair.Braids(0xE8C050, Paint.Red).Scale(1.06f),
            Lathe(0x5F8F5A, (0.16f, 0), (0.168f, 0.008f), (0.115f, 0.022f), (0.095f, 0.1f), (0.05f, 0.13f), (0, 0.13f)).At(0, 0.09f, -0.01f),
            Cylinder(0.112f, 0.02f, Paint.Red, 0.108f).At(0, 0.115f, -0.01f),
            Ball(0.02f, 0.09f, 0.012f, Paint.White, 8).Lean(-24).At(0.11f, 0.2f, -0.02f),
        ],
        OnBody =
        [
            Clothes.Waistcoat(0xB0405A), Clothes.Apron(0xE8B0D0, Paint.White).Scale(0.95f),
            Soft(0.3f, 0.12f, 0.24f, 0x9A4F78, 0.05f).At(0, -0.03f, 0),
        ],
        More = [(RightHand, Alphorn())],
    }, width: 1.15f);

    /// <summary>
    /// The eleven strands of hair stand out like a fan: (5 - i) * 22 leans them from 110 degrees
    /// through 0 to -110, and the outer ones start 0.04 lower than the middle one. i % 3 varies the
    /// length between 0.12, 0.15 and 0.18, and i % 2 sets every other strand further forward. The
    /// chair hangs on his body, 0.16 down, and he rides it with Riders.
    /// </summary>
    private static readonly FigureModel ProfessorPerk = Zombie("ProfessorPerk", () => new Look
    {
        Hair = Paint.White,
        Shirt = Paint.White,
        Trousers = 0x6A5A8A,
        Shoes = Paint.Ink,
        OnHead =
        [
            Each(11, i => Cylinder(0.034f, 0.12f + (i % 3 * 0.03f), Paint.White, 0.006f).Lean((5 - i) * 22).At((i - 5) * 0.024f, 0.05f - (MathF.Abs(i - 5) * 0.008f), -0.04f + (i % 2 * 0.03f))),
            Hats.Glasses(Paint.Copper).Scale(1.15f),
            Hair.Moustache(Paint.White, 0.07f),
        ],
        OnBody = [Clothes.Coat(Paint.White, 0x8E79AE, 0.02f), Clothes.BowTie(Paint.Red), BathChair().At(0, -0.16f, 0)],
        More = [(RightHand, Tools.Cup(Paint.Copper).Scale(1.8f))],
    });

    /// <summary>
    /// For the two who sit on something. Ride stands in both places, where the TrayGuard in Crowd
    /// has two different moves, so that neither of them brings in a walk. Below All this field
    /// would still be null when All reads it, since static initialisers run from top to bottom.
    /// </summary>
    private static readonly AnimatorController Riders = Acting.Enemy(ZombieMoves.Ride, ZombieMoves.Ride);

    /// <summary>
    /// Made once, when the class is first used, and the effects with it. Seven strike and three
    /// hide. A new boss needs a figure above this list and a row in it; Crowd picks him up from
    /// there.
    /// </summary>
    public static IReadOnlyList<Enemy> All { get; } =
    [
        Striking(MadamMoo, Clouds.Blast),
        Hiding(SirLoaf, Hits.Shell("Crumbs", Crust, Crumb)),
        Striking(Clank, Hits.Rings("Clang", Paint.Gold)),
        Striking(LadyWhirl, Hits.Rings("Spin", Paint.Pink)) with { Acting = Riders },
        Striking(OldHalibut, Hits.Spray("Wave", Paint.Water, Paint.White)),
        Hiding(SunburntBert, Hits.Shell("Shade", Paint.Red, Paint.White)),
        Striking(GrannyAvalanche, Hits.Spray("Snow roll", Paint.Snow, Paint.White)),
        Hiding(Grumble, Hits.Shell("Cold", 0xCFE9F7, Paint.White)),
        Striking(Yodelinda, Hits.Rings("Echo", Paint.Teal)),
        Striking(ProfessorPerk, Hits.Rings("Alarm", Paint.Red)) with { Acting = Riders },
    ];

    /// <summary>
    /// This colour and the three after it are worked out at each reading instead of being stored.
    /// All already needs Crust and Crumb for its effects while the class is being set up, and a
    /// field this far down would not have its value by then.
    /// </summary>
    private static Colour Hide => 0x8A5A42;

    private static Colour Crust => 0xC98B4B;

    private static Colour Crumb => 0xF3DDAE;

    private static Colour Fridge => 0xE6EEF5;

    /// <summary>Now and then he strikes everybody at once.</summary>
    private static Enemy Striking(FigureModel figure, Template effect) => Boss(figure, new(EnemySkillCategory.Damage, effect));

    /// <summary>Now and then nothing can harm him.</summary>
    private static Enemy Hiding(FigureModel figure, Template effect) => Boss(figure, new(EnemySkillCategory.IgnoreHurt, effect));

    /// <summary>
    /// The place is ignored, so a boss looks the same and has the same name wherever he comes.
    /// Crowd.Make reads the rest: Size becomes his scale, a Skill brings a BossSkill, and IsBoss
    /// brings the BossEntry that drops him in.
    /// </summary>
    private static Enemy Boss(FigureModel figure, EnemySkill skill) => new(figure.Name, _ => figure) { Health = 5, Blow = 2, Size = 1.9f, Skill = skill, IsBoss = true };

    /// <summary>
    /// The bell is turned upright and then tipped forward, so that its closed end comes to z = 0.22
    /// - 0.15 = 0.07 and overlaps the handle, which ends at 0.09.
    /// </summary>
    private static Shape Handbell() => Group(
        Rod(new(0, 0, -0.04f), new(0, 0, 0.09f), 0.014f, Paint.Wood),
        Lathe(Paint.Brass, (0.09f, 0), (0.095f, 0.01f), (0.062f, 0.06f), (0.05f, 0.12f), (0, 0.15f)).Tip(-90).At(0, 0, 0.22f));

    /// <summary>A horse from a carousel, with the pole that it hung on.</summary>
    private static Shape WoodenHorse() =>
    [
        Soft(0.17f, 0.17f, 0.44f, Paint.White, 0.07f),
        Soft(0.1f, 0.22f, 0.12f, Paint.White, 0.045f).Tip(24).At(0, 0.13f, 0.24f),
        Soft(0.095f, 0.095f, 0.2f, Paint.White, 0.04f).Tip(22).At(0, 0.235f, 0.34f),
        Each(5, i => Ball(0.03f, 0.045f, 0.04f, Paint.Gold, 7).At(0, 0.3f - (i * 0.05f), 0.24f - (i * 0.022f))),
        Both(side => Ball(0.012f, Paint.Ink, 6).At(side * 0.046f, 0.26f, 0.34f)),
        Soft(0.19f, 0.05f, 0.2f, Paint.Red, 0.02f).At(0, 0.085f, -0.02f),
        Corners((x, z) => Rod(new(x * 0.055f, -0.05f, z * 0.16f), new(x * 0.06f, -0.17f, (z * 0.16f) + 0.05f), 0.022f, Paint.White, 0.016f)),
        Corners((x, z) => Ball(0.024f, 0.018f, 0.028f, Paint.Gold, 7).At(x * 0.06f, -0.18f, (z * 0.16f) + 0.055f)),
        Tube(0.026f, Paint.Gold, new(0, 0.04f, -0.2f), new(0, 0.08f, -0.28f), new(0, -0.06f, -0.33f)),
        Rod(new(0, -0.16f, 0.15f), new(0, 0.62f, 0.15f), 0.012f, Paint.Gold),
    ];

    /// <summary>
    /// The whole pail is moved down by 0.22, which brings the top of its handle, at 0.2, to just
    /// below the hand. The water is a disc of radius 0.085, narrower than the rim at 0.095, so that
    /// it stays inside.
    /// </summary>
    private static Shape Pail() => Group(
        Cylinder(0.07f, 0.13f, Paint.Teal, 0.095f, sides: 14),
        Cylinder(0.085f, 0.01f, Paint.Water, sides: 14).At(0, 0.12f, 0),
        Tube(0.007f, Paint.Steel, new(-0.09f, 0.12f, 0), new(0, 0.2f, 0), new(0.09f, 0.12f, 0))).At(0, -0.22f, 0.02f);

    /// <summary>
    /// The pieces share their joints: the tube starts at the very point where the long rod ends,
    /// and the bell sits by the tube's last point. Move one and the others have to follow.
    /// </summary>
    private static Shape Alphorn() =>
    [
        Rod(new(0, 0.05f, -0.1f), new(0, -0.16f, 0.36f), 0.014f, Paint.Wood.Lighter(0.2f), 0.03f),
        Tube(0.036f, Paint.Wood.Lighter(0.2f), new(0, -0.16f, 0.36f), new(0, -0.175f, 0.42f), new(0, -0.14f, 0.48f)),
        Cylinder(0.036f, 0.07f, Paint.Wood, 0.075f).Tip(20).At(0, -0.15f, 0.47f),
    ];

    /// <summary>A bath chair with a coffee machine for an engine.</summary>
    private static Shape BathChair() =>
    [
        Soft(0.32f, 0.18f, 0.36f, 0x7A4E78, 0.07f).At(0, 0.05f, 0.06f),
        Soft(0.3f, 0.26f, 0.07f, 0x8E5FA8, 0.03f).Tip(-10).At(0, 0.2f, -0.12f),
        Both(side => Group(Ring(0.13f, 0.024f, Paint.Rubber).Lean(90), Each(4, i => Rod(new(0, -0.12f, 0), new(0, 0.12f, 0), 0.007f, Paint.Brass).Tip(i * 45))).At(side * 0.19f, 0.02f, -0.04f)),
        Group(Ring(0.06f, 0.018f, Paint.Rubber).Lean(90)).At(0, -0.05f, 0.28f),
        Rod(new(0, 0.02f, 0.28f), new(0, 0.2f, 0.2f), 0.012f, Paint.Brass),
        Cylinder(0.085f, 0.2f, Paint.Copper, 0.075f, sides: 14).At(0, 0.08f, -0.23f),
        Ball(0.078f, 0.05f, 0.078f, Paint.Copper.Lighter(0.2f), 10).At(0, 0.28f, -0.23f),
        Rod(new(0.05f, 0.28f, -0.23f), new(0.09f, 0.46f, -0.24f), 0.014f, Paint.Brass, 0.022f),
        Cylinder(0.03f, 0.012f, Paint.Cream, sides: 10).Tip(-90).At(0, 0.18f, -0.315f),
    ];
}
