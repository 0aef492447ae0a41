using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using static Drossmere.Content.Characters.Limbs;

namespace Drossmere.Content.Characters;

/// <summary>
/// Everybody who appears, as templates without the game's own components: people and pets under "Figure/Marlo", zombies
/// under "Figure/NormalZombie". What somebody holds hangs below the object: "AttackTool" and "WorkTool", hidden at first, or "Tool",
/// which a zombie may leave behind.
/// </summary>
public static class Cast
{
    private static readonly Dictionary<FigureModel, Prop> ToolsOfPeople = new()
    {
        [People.Marlo] = Tools.Spanner,
        [People.Catherine] = Tools.RollingPin,
        [People.Ombrak] = Tools.SignalDisc,
        [People.Nilo] = Tools.Torch,
        [People.Fenn] = Tools.Oar,
        [People.Dorle] = Tools.Stick,
        [People.Greta] = Tools.Telescope,
        [People.Bram] = Tools.Teacup,
    };

    /// <summary>The zombies by the names that the game has for their kinds.</summary>
    private static readonly (string Kind, FigureModel Model, AnimatorController Acting)[] ZombieKinds =
    [
        ("NormalZombie", Zombies.Drifter, Acting.Zombie()),
        ("BagZombie", Zombies.Sackman, Acting.Zombie()),
        ("CrazyZombie", Zombies.Rusher, Acting.Zombie(walk: ZombieMoves.Sprint, chase: ZombieMoves.Sprint)),
        ("StupidZombie", Zombies.Bonker, Acting.Zombie(knock: ZombieMoves.Bump)),
        ("StandingZombie", Zombies.Starer, Acting.Zombie(knock: Moves.Idle)),
        ("LadderZombie", Zombies.Climber, Acting.Zombie(vault: Moves.Climb)),
        ("FlyingZombie", Zombies.Glider, Acting.Zombie(ZombieMoves.Hover, ZombieMoves.Hover, ZombieMoves.Hover, ZombieMoves.Hover)),
        ("JumpZombie", Zombies.Springer, Acting.Zombie(ZombieMoves.Hop, ZombieMoves.Hop, ZombieMoves.Hop)),
        ("CowZombie", Zombies.CowRider, Acting.Zombie(ZombieMoves.Ride, ZombieMoves.Ride, ZombieMoves.Ride, ZombieMoves.Ride)),
        ("ZombieRome", Zombies.Emperor, Acting.Zombie(walk: ZombieMoves.Parade)),
        ("PoliceZombie", Zombies.Constable, Acting.Zombie(ZombieMoves.OnGuard, ZombieMoves.Guard, ZombieMoves.Guard)),
        ("ElephantZombie", Animals.Elephant, Acting.Zombie(AnimalMoves.Idle, AnimalMoves.Trot, AnimalMoves.Gallop, AnimalMoves.Jump, AnimalMoves.Gallop)),
        ("MuayZombie", Zombies.Kicker, Acting.Zombie(walk: ZombieMoves.Stomp)),
        ("NinjaZombie", Zombies.Ninja, Acting.Zombie(ZombieMoves.Hover, ZombieMoves.Hover, ZombieMoves.Hover, ZombieMoves.Hover)),
        ("WarriorZombie", Zombies.Knight, Acting.Zombie(ZombieMoves.OnGuard, ZombieMoves.Guard, ZombieMoves.Guard)),
    ];

    /// <summary>Trots while its rider wants to move, and stands when he has left it.</summary>
    private static readonly AnimatorController CowUnderRider = new(new AnimationLayer(new AnimationState("Trot", AnimalMoves.Trot)
    {
        Speed = cow => cow.Object.Parent?.Get<Animator>()?.GetInt("Speed") > 0 ? 1 : 0,
    }));

    /// <summary>What each kind of zombie looks like.</summary>
    public static IEnumerable<(string Kind, FigureModel Figure)> KindsOfZombies => ZombieKinds.Select(static kind => (kind.Kind, kind.Model));

    public static void AddTo(Resources resources)
    {
        foreach (var person in People.All)
        {
            resources.Add($"Figure/{person.Name}", () => Resident(person));
        }

        foreach (var pet in Animals.Pets)
        {
            resources.Add($"Figure/{pet.Name}", () => Make(pet, ActingOf(pet)));
        }

        foreach (var sleepyhead in People.Sleepyheads.Append(People.Dot).Append(Animals.Racket))
        {
            resources.Add($"Figure/{sleepyhead.Name}", () => Make(sleepyhead, Acting.People));
        }

        foreach (var (kind, model, acting) in ZombieKinds)
        {
            resources.Add($"Figure/{kind}", () => Zombie(kind, model, acting));
        }
    }

    /// <summary>An object that looks like somebody and acts by its animator's parameters.</summary>
    public static SceneObject Make(FigureModel model, AnimatorController acting, string? name = null)
    {
        var somebody = new SceneObject(name ?? model.Name);
        somebody.Add(new Figure { Model = model });
        somebody.Add(new Animator { Controller = acting });
        return somebody;
    }

    /// <summary>How somebody stands when nothing happens.</summary>
    public static Clip Standing(FigureModel who) => ActingOf(who).Layers[0].States[0].Clip!;

    /// <summary>Gives somebody a thing to hold, hidden until its object is switched on.</summary>
    public static SceneObject Hold(SceneObject somebody, string name, Prop thing, int joint = RightHand)
    {
        var held = new SceneObject(name, somebody) { Active = false };
        held.Add(new HeldThing { Prop = thing, Joint = joint });
        return held;
    }

    private static AnimatorController ActingOf(FigureModel who) =>
        Array.Find(ZombieKinds, kind => kind.Model == who) is { Acting: { } zombie } ? zombie
        : who == Animals.Crumpet ? Acting.Robot
        : who == Animals.Admiral ? Acting.Gull
        : Animals.Pets.Contains(who) || who == Animals.Cow ? Acting.Pets
        : Acting.People;

    private static SceneObject Resident(FigureModel person)
    {
        var made = Make(person, Acting.People);
        Hold(made, "AttackTool", ToolsOfPeople[person]);
        new SceneObject("Chips", Hold(made, "WorkTool", Tools.Hammer)) { LocalPosition = new Vector3(-0.06f, 0.24f, 0.34f) }.Add(new ParticleSystem
        {
            Props = [Tools.Chip], Colours = [Paint.Straw, Paint.Oak, Paint.Cream], Rate = 11, From = new(0.05f), Burst = 0.6f, Push = new(0, 0.9f, 0), Fall = 4, Life = new(0.4f, 0.6f), Size = new(1.5f),
        });
        return made;
    }

    private static SceneObject Zombie(string kind, FigureModel model, AnimatorController acting)
    {
        var zombie = Make(model, acting, kind);
        if (model == Zombies.Climber)
        {
            new SceneObject("Tool", zombie) { LocalPosition = new Vector3(0.16f, 0.46f, 0.04f), LocalRotation = Turning.FromDegrees(82, 8, 0) }.Add(new PropRenderer { Prop = Tools.Ladder });
        }
        else if (model == Zombies.CowRider)
        {
            Make(Animals.Cow, CowUnderRider, "Tool").SetParent(zombie, keepWorldPlace: false);
        }

        return zombie;
    }
}
