using Drossmere.Content.Tables;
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

    /// <summary>Trots while its rider wants to move, and stands when he has left it.</summary>
    private static readonly AnimatorController CowUnderRider = new(new AnimationLayer(new AnimationState("Trot", AnimalMoves.Trot)
    {
        Speed = cow => cow.Object.Parent?.Get<Animator>()?.GetInt("Speed") > 0 ? 1 : 0,
    }));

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

        foreach (var zombie in ZombieTable.All)
        {
            resources.Add($"Figure/{zombie.Kind}", () => Zombie(zombie));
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

    /// <summary>What a zombie climbs the wall with.</summary>
    public static SceneObject LadderInHand()
    {
        var ladder = new SceneObject("Tool") { LocalPosition = new Vector3(0.16f, 0.46f, 0.04f), LocalRotation = Turning.FromDegrees(82, 8, 0) };
        ladder.Add(new PropRenderer { Prop = Tools.Ladder });
        return ladder;
    }

    /// <summary>What a zombie rides up to the wall.</summary>
    public static SceneObject CowToRide() => Make(Animals.Cow, CowUnderRider, "Tool");

    private static AnimatorController ActingOf(FigureModel who) =>
        ZombieTable.All.FirstOrDefault(row => row.Figure == who) is { } zombie ? zombie.Acting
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

    private static SceneObject Zombie(ZombieRow row)
    {
        var zombie = Make(row.Figure, row.Acting, $"{row.Kind}");
        row.Tool?.Invoke().SetParent(zombie, keepWorldPlace: false);
        return zombie;
    }
}
