/*
 * Turns the rows of All into objects that can fight. A row gives a kind its strength and a way to
 * make its figure for a place; for ordinary kinds that figure is a Look put together from the
 * place's Outfit, while bosses bring a fixed one. AddTo goes through all kinds and places and adds
 * a recipe under each figure's name. Make, which the recipe calls, gives the figure its size,
 * health bar, effects and EnemyEntity, and for bosses a skill and an entry.
 */
using Drossmere.Content.Characters;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Tables;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.Battle;
using Drossmere.Rules.Data.Tables;
using static Drossmere.Content.Characters.Faces;
using static Drossmere.Content.Characters.Limbs;

namespace Drossmere.Content.Battle;

/// <summary>
/// Those who want to sleep where the squad stands, as "Battle/Enemy/", the kind and the place. A kind has its row in
/// <see cref="All"/>; a place tells what everybody there has put on.
/// </summary>
internal static class Crowd
{
    /// <summary>
    /// The keys have to match the Id of a place. Kind looks the outfit up only when a figure's look
    /// is made, so a place without a row fails there with a KeyNotFoundException and not at the
    /// start. Hat and Extra are functions, which gives each figure shapes of its own. Bosses do not
    /// use this table.
    /// </summary>
    private static readonly Dictionary<string, Outfit> Outfits = new()
    {
        ["CloverLane"] = new(0x8E79AE, 0xE4DCEE, () => Hats.Straw(0x7A5C8A), () => Clothes.Dungarees(0x6F8FB8)),
        ["MarketStreet"] = new(0xB98FB5, 0x6B5A7F, () => Hats.Baker(Paint.Cream), () => Clothes.Apron(Paint.Cream, 0xB98FB5)),
        ["TramDepot"] = new(0x6E6AA8, 0x4B4878, () => Hats.Peaked(0x5A5496, Paint.Gold).Tip(-8).At(0, 0.02f, -0.01f), () => Clothes.Waistcoat(0x4B4878)),
        ["Fairground"] = new(0xC77BA8, 0x7A5AA0, PartyHat, () => [Clothes.Stripes(Paint.Cream, 2), Ruff()]),
        ["FishDocks"] = new(0x7F93B8, 0x5B5680, () => Hats.SouWester(0xE9BE45), () => Clothes.Coat(0xE9BE45, Paint.Ink, 0.03f)),
        ["DuneCamp"] = new(0xA9A0D8, 0xD97BA0, BathingCap, () => [Clothes.Stripes(Paint.White, 3), Ring(0.15f, 0.045f, Paint.Pink).Scale(1, 1, 0.85f).At(0, 0.02f, 0)]),
        ["PinePass"] = new(0x8A7FC0, 0x55508A, () => Hats.Bobble(0x9A5FA8, Paint.White), () => Clothes.Scarf(0xC75F7A, Paint.White)),
        ["IceTunnel"] = new(0x9AB4D8, 0x6A78A8, EarMuffs, () => Clothes.Poncho(0x8F7FB8, Paint.Snow)),
        ["CableStation"] = new(0xB06A9A, 0x4F4A80, Goggles, () => [Clothes.Waistcoat(0x5F9FB8), Clothes.Scarf(Paint.Gold, Paint.White)]),
        ["NevernapWorks"] = new(0xA68FC8, 0x6A5A8A, HardHat, () => [Clothes.Coat(Paint.White, 0x8E79AE, 0.05f), Vial().At(-0.06f, 0.12f, 0.1f)]),
    };

    /// <summary>Who comes to a place stands in its row in <see cref="Stages.Places"/>.</summary>
    public static IReadOnlyList<Enemy> All { get; } =
    [
        Kind("Drifter", Drifter),
        Kind("TrayGuard", TrayGuard, width: 1.25f) with { Health = 3, Blow = 0.66, Seconds = 2.2, Speed = 1, Acting = Acting.Enemy(ZombieMoves.OnGuard, ZombieMoves.Guard) },
        Kind("Jogger", Jogger, width: 0.88f) with { Health = 0.8, Blow = 1.1, Seconds = 1.7, Speed = 2.2f },
        Kind("ClockThrower", ClockThrower) with { Health = 0.7, Blow = 1.2, Seconds = 2.4, Throws = "Clock" },
        Kind("Chief", Chief, width: 1.22f) with { Health = 3, Blow = 1.6, Size = 1.8f },
        .. Bosses.All,
    ];

    /// <summary>Everybody as he is dressed at each place where he comes.</summary>
    public static IEnumerable<FigureModel> Figures => All.SelectMany(static kind => Stages.Places.Select(kind.Figure)).DistinctBy(static figure => figure.Name);

    /// <summary>An alarm clock with two bells, as it is thrown.</summary>
    public static Shape AlarmClock() =>
    [
        Cylinder(0.062f, 0.045f, Paint.Red, sides: 10, bevel: 0.004f).Tip(90).At(0, 0, -0.022f),
        Cylinder(0.05f, 0.05f, Paint.Cream, sides: 10, bevel: 0.002f).Tip(90).At(0, 0, -0.022f),
        Rod(new(0, 0, 0.031f), new(0, 0.034f, 0.031f), 0.005f, Paint.Ink),
        Rod(new(0, 0, 0.031f), new(0.024f, 0.008f, 0.031f), 0.005f, Paint.Ink),
        Both(side => Ball(0.026f, 0.018f, 0.026f, Paint.Brass, 6).Lean(side * -34).At(side * 0.038f, 0.064f, 0)),
        Both(side => Rod(new(side * 0.03f, -0.05f, 0), new(side * 0.044f, -0.075f, 0), 0.008f, Paint.Brass)),
    ];

    public static void AddTo(Resources resources)
    {
        foreach (var kind in All)
        {
            // A boss gives the same figure for every place, so without DistinctBy his name would
            // be added once for each of them. Ordinary kinds take their name from kind and place
            // together.
            foreach (var figure in Stages.Places.Select(kind.Figure).DistinctBy(figure => figure.Name))
            {
                // Only the recipe is stored here; Make runs when it is called. Each pass of the
                // loops has its own kind and figure, so the recipes do not get mixed up.
                resources.Add($"Battle/Enemy/{figure.Name}", () => Make(kind, figure));
            }
        }
    }

    /// <summary>
    /// Health bar and effects are hung on the enemy while the EnemyEntity is being filled, because
    /// the entity keeps hold of what those calls return.
    /// </summary>
    private static SceneObject Make(Enemy kind, FigureModel figure)
    {
        var enemy = Cast.Make(figure, kind.Acting);
        // The points set below are local and grow with this scale: a middle at 0.4 is 0.76 above
        // the ground for a boss of size 1.9.
        enemy.LocalScale = new Vector3(kind.Size);
        HealthBar.Over(enemy, Paint.Red, kind.Size);
        // Whoever has something to throw becomes a Shooter, all others Melee. The BossSkill is
        // made only if the row has a Skill; otherwise the field stays null.
        enemy.Has(new EnemyEntity
        {
            center = new SceneObject("Middle", enemy) { LocalPosition = new Vector3(0, 0.4f, 0) },
            muzzle = new SceneObject("Hand", enemy) { LocalPosition = new Vector3(-0.13f, 0.4f, 0.2f) },
            attackClass = kind.Throws.Length > 0 ? CharacterClass.Shooter : CharacterClass.Melee,
            moveEffect = Fighters.DustBehind(enemy),
            asleepEffect = Fighters.Snores(enemy),
            wearyEffect = HealthBar.StarsRound(enemy),
            mark = HealthBar.Under(enemy, isOurs: false),
            bossSkill = kind.Skill is { Effect: var effect } ? enemy.Add(new BossSkill
            {
                createPos = new SceneObject("Skill", enemy) { LocalPosition = new Vector3(0, 0.1f, 0) },
                skillHitTemplate = Hits.OnAll(effect),
                effectTemplate = effect,
            }) : null,
        });
        // BossEntry looks for the Figure on its own object when it is created, so it joins last,
        // when the enemy is complete.
        return kind.IsBoss ? enemy.Has(new BossEntry()) : enemy;
    }

    /// <summary>
    /// Two steps are put off here: the figure waits for a place, and its look waits until FigureKit
    /// asks for it. The width goes into the figure itself, unlike Size, which scales the finished
    /// object.
    /// </summary>
    private static Enemy Kind(string id, Func<Outfit, Look> look, float width = 1) =>
        new(id, place => FigureKit.Zombie(Names.EnemyModel(id, place), () => look(Outfits[place.Id]), width: width));

    /// <summary>In nobody's way, and yet always in the way.</summary>
    private static Look Drifter(Outfit outfit) => Dressed(outfit) with { Shoes = null, More = [(LeftKnee, Slipper(outfit.Cloth.Lighter(0.3f)))] };

    /// <summary>
    /// The buckle at z = 0.087 lies just before the front of the belt, which is 0.17 deep and so
    /// ends at 0.085.
    /// </summary>
    private static Look TrayGuard(Outfit outfit) => Dressed(outfit) with
    {
        OnBody = [outfit.Extra(), Soft(0.225f, 0.03f, 0.17f, Paint.Ink, 0.012f).At(0, 0.052f, 0), Box(0.04f, 0.034f, 0.012f, Paint.Gold).At(0, 0.035f, 0.087f)],
        More = [(LeftHand, Zombies.Tray().At(0, 0, -0.075f))],
    };

    /// <summary>Runs in whatever is left when one takes off what is warm.</summary>
    private static Look Jogger(Outfit outfit) => Dressed(outfit) with
    {
        BareArms = true,
        BareLegs = true,
        Shoes = Paint.Cream,
        OnHead = [Zombies.Tuft(), Plate(0.266f, 0.036f, 0.24f, 0.1f, outfit.Cloth.Lighter(0.35f)).At(0, 0.06f, 0), outfit.Hat().Scale(0.55f).Lean(-14).At(0.02f, 0.1f, 0)],
        OnBody = [Soft(0.11f, 0.08f, 0.012f, Paint.White, 0.004f).At(0, 0.12f, 0.074f), Soft(0.014f, 0.05f, 0.012f, Paint.Ink, 0.002f).At(0, 0.12f, 0.081f)],
    };

    /// <summary>
    /// Two clocks stick out of the bag on the back and a third is in the throwing hand. They have
    /// the same shape as the "Clock" that his row in All throws.
    /// </summary>
    private static Look ClockThrower(Outfit outfit) => Dressed(outfit) with
    {
        OnBody =
        [
            outfit.Extra(),
            Soft(0.2f, 0.17f, 0.12f, 0x8A6248, 0.04f).At(0, 0.12f, -0.14f),
            AlarmClock().Lean(14).At(-0.05f, 0.235f, -0.13f), AlarmClock().Lean(-20).At(0.06f, 0.225f, -0.15f),
        ],
        More = [(RightHand, AlarmClock().Tip(90).At(0, -0.05f, 0.03f))],
    };

    /// <summary>
    /// The sash runs over three points from one shoulder to the other hip, and the middle one is
    /// pushed forward to 0.112 so that it clears the chest. The star at z = 0.118 has to stay ahead
    /// of the medal at 0.1.
    /// </summary>
    private static Look Chief(Outfit outfit) => Dressed(outfit) with
    {
        OnHead = [outfit.Hat(), Hair.Moustache(0x4B3A52, 0.07f)],
        OnBody =
        [
            outfit.Extra(),
            Tube(0.018f, Paint.Gold, new(-0.1f, 0.19f, 0.05f), new(-0.02f, 0.12f, 0.112f), new(0.09f, 0.03f, 0.09f)),
            Cylinder(0.03f, 0.016f, Paint.Gold, sides: 12).Tip(90).At(0.055f, 0.15f, 0.1f),
            Board(0.02f, Paint.Red, Outline.Star(5, 0.02f, 0.01f)).At(0.055f, 0.15f, 0.118f),
        ],
        More = [(RightHand, Group(Rod(new(0, 0, -0.1f), new(0, 0, 0.24f), 0.016f, Paint.Wood), Soft(0.15f, 0.075f, 0.17f, Paint.Cream, 0.034f).At(0, 0, 0.28f)))],
    };

    /// <summary>
    /// What the kinds start from. A with replaces a whole property and adds nothing to it, so a
    /// kind that sets OnHead or OnBody has to call Hat or Extra again to keep them; the Jogger
    /// leaves out Extra and so runs without the warm things.
    /// </summary>
    private static Look Dressed(Outfit outfit) => new()
    {
        Shirt = outfit.Cloth,
        Trousers = outfit.Trousers,
        Shoes = 0x4A3C48,
        OnHead = outfit.Hat(),
        OnBody = outfit.Extra(),
    };

    /// <summary>
    /// Tied to a knee, so the -0.096 takes it down to the foot. The Drifter has no shoes and wears
    /// just this one.
    /// </summary>
    private static Shape Slipper(Colour colour) => [Soft(0.1f, 0.05f, 0.155f, colour, 0.024f).At(0, -0.096f, 0.022f), Ball(0.026f, Paint.White, 8).At(0, -0.068f, 0.07f)];

    /// <summary>
    /// The dots wind up the cone, 2.2 radians apart. Their radius shrinks as they climb, from 0.078
    /// at height 0.125 to 0.03 at 0.245, which keeps them on the surface; a change to the cone
    /// means new numbers here.
    /// </summary>
    private static Shape PartyHat() =>
    [
        Cylinder(0.09f, 0.2f, 0x8E5FA8, 0.008f, sides: 14).At(0, 0.1f, 0),
        Each(5, i => Ball(0.014f, i % 2 == 0 ? Paint.Gold : Paint.Pink, 6).At(MathF.Cos(i * 2.2f) * (0.078f - (i * 0.012f)), 0.125f + (i * 0.03f), MathF.Sin(i * 2.2f) * (0.078f - (i * 0.012f)))),
        Ball(0.03f, Paint.Gold, 8).At(0, 0.305f, 0),
    ];

    /// <summary>
    /// The count has to be even: with 14 balls white and pink alternate all the way round, with 15
    /// two white ones would meet.
    /// </summary>
    private static Shape Ruff() => Circle(14, 0.1f, 0.085f, i => Ball(0.03f, 0.022f, 0.03f, i % 2 == 0 ? Paint.White : Paint.Pink, 7)).At(0, 0.198f, 0);

    /// <summary>
    /// The six beads lie on an oval, 0.085 by 0.075, because the cap is wider than it is deep.
    /// </summary>
    private static Shape BathingCap() =>
    [
        Soft(0.272f, 0.13f, 0.25f, 0xC75F9A, 0.062f).At(0, 0.085f, -0.006f),
        Circle(6, 0.085f, 0.075f, _ => Ball(0.024f, 0.016f, 0.024f, Paint.White, 6)).At(0, 0.145f, 0),
        Ball(0.032f, 0.022f, 0.032f, Paint.Gold, 7).At(0, 0.158f, 0),
    ];

    /// <summary>
    /// The band ends at x = ±0.142, right where the muffs sit, and low enough for them to cover its
    /// ends.
    /// </summary>
    private static Shape EarMuffs() =>
    [
        Zombies.Tuft(),
        Both(side => Ball(0.035f, 0.056f, 0.056f, Paint.White, 9).At(side * 0.142f, -0.002f, 0)),
        Tube(0.014f, 0x8F7FB8, new(-0.142f, 0.04f, 0), new(-0.1f, 0.125f, 0), new(0, 0.152f, 0), new(0.1f, 0.125f, 0), new(0.142f, 0.04f, 0)),
    ];

    /// <summary>
    /// Strap and glasses are tipped by the same -12 degrees, and the glasses lie 0.01 further
    /// forward; tipped differently, they would cut into the strap.
    /// </summary>
    private static Shape Goggles() =>
    [
        Hats.Bobble(0x5F9FB8, Paint.Gold),
        Soft(0.2f, 0.07f, 0.03f, Paint.Ink, 0.014f).Tip(-12).At(0, 0.076f, 0.122f),
        Both(side => Soft(0.08f, 0.046f, 0.02f, Paint.Gold, 0.01f).Tip(-12).At(side * 0.046f, 0.078f, 0.132f).Shining(0.2f)),
    ];

    /// <summary>
    /// The crown ends at 0.052 + 0.135 = 0.187 and the ridge at 0.172 + 0.025 = 0.197, so the ridge
    /// stands out by 0.01 on top.
    /// </summary>
    private static Shape HardHat() =>
    [
        Lathe(0xE8A93A, (0.168f, 0), (0.172f, 0.01f), (0.14f, 0.02f), (0.13f, 0.085f), (0.085f, 0.125f), (0, 0.135f)).At(0, 0.052f, 0),
        Soft(0.03f, 0.05f, 0.24f, 0xF2C05C, 0.012f).At(0, 0.172f, 0),
    ];

    /// <summary>A small bottle of the tonic that keeps them all awake.</summary>
    private static Shape Vial() => [Cylinder(0.016f, 0.05f, 0x8FE06A, sides: 8).Shining(0.5f), Cylinder(0.008f, 0.022f, Paint.Wood, sides: 6).At(0, 0.05f, 0)];

    /// <summary>What everybody at a place has put on.</summary>
    private sealed record Outfit(Colour Cloth, Colour Trousers, Func<Shape> Hat, Func<Shape> Extra);
}
