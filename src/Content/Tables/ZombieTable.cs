using Drossmere.Content.Characters;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data.Tables;
using static Drossmere.Game.Client.World.Zombies.ZombieLuggage;
using static Drossmere.Game.Client.World.Zombies.ZombieWay;
using static Drossmere.Rules.Data.Tables.ZombieKinds;

namespace Drossmere.Content.Tables;

/// <summary>A kind of zombie: who he is, what he looks like and how he moves, what he does, and where one first meets him.</summary>
public sealed record ZombieRow(ZombieKinds Kind, FigureModel Figure, AnimatorController Acting, ZombieWay Way) : ZombieHabits(Kind, Way)
{
    /// <summary>The house that he comes to first. He comes to all later ones, too.</summary>
    public int Level { get; init; } = 1;

    /// <summary>The number of the round there in which he comes first.</summary>
    public int Round { get; init; } = 1;

    /// <summary>So many rooms must have been built in that round before he does.</summary>
    public int Rooms { get; init; }

    /// <summary>What he leaves at the wall.</summary>
    public Func<SceneObject>? Tool { get; init; }
}

/// <summary>
/// Every kind of zombie, a row each. His texts stand under "Zombie." and his kind's name. Numbers that most share stand
/// in <see cref="ZombieHabits"/>.
/// </summary>
public static class ZombieTable
{
    public static readonly IReadOnlyList<ZombieRow> All =
    [
        new(NormalZombie, Zombies.Drifter, Acting.Zombie(), Wander) { Most = 6, IsIntroduced = false },
        new(BagZombie, Zombies.Sackman, Acting.Zombie(), Wander) { Rooms = 2, Speed = 0.4f, Luggage = Always, IsIntroduced = false },
        new(StupidZombie, Zombies.Bonker, Acting.Zombie(knock: ZombieMoves.Bump), Knock) { Level = 2, Rooms = 2, Most = 2, Speed = 0.5f, ComesOnce = true, IsIntroduced = false },
        new(StandingZombie, Zombies.Starer, Acting.Zombie(knock: Moves.Idle), Stand) { Level = 2, Rooms = 3, ComesOnce = true, IsIntroduced = false },
        new(LadderZombie, Zombies.Climber, Acting.Zombie(vault: Moves.Climb), Cross)
        {
            Level = 2, Round = 2, Rooms = 1, Speed = 0.5f, CrossingSpeed = 1.2f, CrossingTime = 0.9f, HopsDown = true, Tool = Cast.LadderInHand,
        },
        new(FlyingZombie, Zombies.Glider, Hovering(), Fly) { Level = 3, Rooms = 3, CrossingSpeed = 0.9f },
        new(JumpZombie, Zombies.Springer, Acting.Zombie(ZombieMoves.Hop, ZombieMoves.Hop, ZombieMoves.Hop), Cross) { Level = 3, Round = 2, Rooms = 2, Speed = 0.75f },
        new(CowZombie, Zombies.CowRider, Acting.Zombie(ZombieMoves.Ride, ZombieMoves.Ride, ZombieMoves.Ride, ZombieMoves.Ride), Cross) { Level = 4, Rooms = 3, Speed = 0.9f, Tool = Cast.CowToRide },
        new(ZombieRome, Zombies.Emperor, Acting.Zombie(walk: ZombieMoves.Parade), Wander) { Level = 4, Round = 2, Rooms = 2, Speed = 0.38f },
        new(PoliceZombie, Zombies.Constable, OnGuard(), Wander) { Level = 5, Rooms = 2, Health = 3 },
        new(ElephantZombie, Animals.Elephant, Acting.Zombie(AnimalMoves.Idle, AnimalMoves.Trot, AnimalMoves.Gallop, AnimalMoves.Jump, AnimalMoves.Gallop), Wander)
        {
            Level = 5, Round = 2, Rooms = 1, Speed = 0.5f, Health = 6, Girth = 0.4f,
        },
        new(MuayZombie, Zombies.Kicker, Acting.Zombie(walk: ZombieMoves.Stomp), Cross) { Level = 5, Round = 3, Rooms = 2, Speed = 0.6f },
        new(NinjaZombie, Zombies.Ninja, Hovering(), Fly) { Level = 6, Rooms = 3, CrossingSpeed = 0.9f, AvoidsTide = true },
        new(WarriorZombie, Zombies.Knight, OnGuard(), Wander) { Level = 6, Round = 2, Rooms = 2, Speed = 0.4f, Health = 4 },
        new(CrazyZombie, Zombies.Rusher, Acting.Zombie(walk: ZombieMoves.Sprint, chase: ZombieMoves.Sprint), Knock) { Most = 20, Speed = 1.7f, IsTide = true, Luggage = None, IsIntroduced = false },
    ];

    static ZombieTable()
    {
        if (Enum.GetValues<ZombieKinds>().Except(All.Select(static row => row.Kind)).ToArray() is { Length: > 0 } missing)
        {
            throw new InvalidOperationException($"No row tells what these zombies are like: {string.Join(", ", missing)}");
        }
    }

    /// <summary>What the rules and the screens know of them.</summary>
    public static ZombieMessageContainer Rows() => new()
    {
        ZombieKindsDatas = [.. All.OrderBy(static row => row.Kind).Select(static row => new ZombieKindsData
        {
            ZombieId = $"{row.Kind}",
            ZombieKind = row.Kind,
            ZombieName = Names.Text("Zombie", $"{row.Kind}"),
            Description = Names.Description("Zombie", $"{row.Kind}"),
            SkillDescription = Names.Text("Zombie", $"{row.Kind}.Skill"),
            IconName = $"{row.Kind}",
            InitState = !row.IsIntroduced,
            AnalyticsID = (int)row.Kind + 1,
        })],
    };

    private static AnimatorController Hovering() => Acting.Zombie(ZombieMoves.Hover, ZombieMoves.Hover, ZombieMoves.Hover, ZombieMoves.Hover);

    private static AnimatorController OnGuard() => Acting.Zombie(ZombieMoves.OnGuard, ZombieMoves.Guard, ZombieMoves.Guard);
}
