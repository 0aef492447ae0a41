using Drossmere.Engine.Animation;

namespace Drossmere.Content.Characters;

/// <summary>Which clip figures play for the parameters that the game sets.</summary>
public static class Acting
{
    /// <summary>What the layers over the first one do while nothing happens there.</summary>
    private const string Nothing = "Null";

    /// <summary>
    /// People: "Speed" 0 to 2, "Stair" 0 up, 0.5 level, 1 down, "Help" 0 to 1; the bools "Work", "Knock", "Sleep" and
    /// "LevelBegin"; the triggers "Attack", "Happy" and "SleepNow".
    /// </summary>
    public static readonly AnimatorController People = Resident(new Ways(Moves.Idle, Moves.Walk, Moves.Run, Moves.Climb, Moves.Sleep, Moves.Cheer)
    {
        Work = Moves.Collect,
        Build = Moves.Hammer,
        Greet = Moves.Greet,
    });

    /// <summary>Pets take the same parameters; they do not work.</summary>
    public static readonly AnimatorController Pets = Resident(new Ways(AnimalMoves.Idle, AnimalMoves.Trot, AnimalMoves.Gallop, AnimalMoves.Climb, AnimalMoves.Sleep, AnimalMoves.Jump));

    public static readonly AnimatorController Gull = Resident(new Ways(Moves.Idle, AnimalMoves.Waddle, AnimalMoves.Flap, AnimalMoves.Flap, Moves.Sleep, AnimalMoves.Flap));

    public static readonly AnimatorController Robot = Resident(new Ways(Moves.Idle, AnimalMoves.Roll, AnimalMoves.Roll, AnimalMoves.Roll, Moves.Nap, Moves.Cheer) { Work = Moves.Collect });

    /// <summary>
    /// Fighters: "Speed", "ActionMode" 0 to strike and 1 to shoot, "AttackSpeed" for the share of the usual time that a
    /// blow takes, "Weary" 1 for somebody who is nearly out; the bool "Skill"; the triggers "Attack", "Hurt", "Dead" and
    /// "Happy". Whoever is striking does not flinch.
    /// </summary>
    public static readonly AnimatorController Fighters = Fighter(Moves.Idle, Moves.Run, Moves.FallAsleep, Moves.Sleep);

    public static readonly AnimatorController Enemies = Enemy(ZombieMoves.Doze, ZombieMoves.Shamble);

    /// <summary>
    /// Zombies: "Speed" 0 or 1; the bools "Attack" for somebody in reach, "IdleAttack" at a wall and "Selected"; the
    /// triggers "Die" and "SpanObstacle".
    /// </summary>
    public static AnimatorController Zombie(Clip? idle = null, Clip? walk = null, Clip? chase = null, Clip? knock = null, Clip? vault = null) => new(
        Choosing(
            Doing,
            new AnimationState("Idle", idle ?? ZombieMoves.Doze),
            new AnimationState("Walk", walk ?? ZombieMoves.Shamble),
            new AnimationState("Chase", chase ?? ZombieMoves.Chase),
            new AnimationState("Knock", knock ?? ZombieMoves.Knock),
            new AnimationState("Wait", ZombieMoves.Wait)),
        new AnimationLayer(
            new AnimationState(Nothing),
            new AnimationState("Vault", vault ?? ZombieMoves.Vault).Then(Nothing),
            new AnimationState("Die", ZombieMoves.FallAsleep).Then("Sleep", blend: 0.3f),
            new AnimationState("Sleep", ZombieMoves.Sleep))
        {
            Anywhere = new AnimationState("").On("Die", "Die", blend: 0.1f).On("SpanObstacle", "Vault"),
        });

    /// <summary>Somebody who fights against the squad and moves in his own way.</summary>
    public static AnimatorController Enemy(Clip idle, Clip walk) => Fighter(idle, walk, ZombieMoves.FallAsleep, ZombieMoves.Sleep);

    private static string Doing(Animator zombie) =>
        zombie.GetBool("Selected") ? "Wait"
        : zombie.GetBool("IdleAttack") ? "Knock"
        : zombie.GetBool("Attack") ? "Chase"
        : zombie.GetInt("Speed") > 0 ? "Walk"
        : "Idle";

    private static AnimatorController Resident(Ways ways) => new(
        Choosing(
            who => who.GetBool("Sleep") ? "Sleep"
                : who.GetInt("Speed") > 0 && who.GetFloat("Stair") is < 0.4f or > 0.6f ? "Climb"
                : who.GetInt("Speed") > 1 ? "Run"
                : who.GetInt("Speed") > 0 ? "Walk"
                : who.GetBool("Knock") ? "Build"
                : who.GetBool("Work") ? "Work"
                : who.GetBool("LevelBegin") ? "Greet"
                : "Idle",
            new AnimationState("Idle", ways.Idle),
            new AnimationState("Walk", ways.Walk),
            new AnimationState("Run", ways.Run),
            new AnimationState("Climb", ways.Climb) { Speed = who => who.GetFloat("Stair") > 0.6f ? -1 : 1 },
            new AnimationState("Work", ways.Work ?? ways.Idle),
            new AnimationState("Build", ways.Build ?? ways.Idle),
            new AnimationState("Greet", ways.Greet ?? ways.Happy),
            new AnimationState("Sleep", ways.Sleep)),
        new AnimationLayer(
            new AnimationState(Nothing),
            new AnimationState("Attack", Moves.Swing).Then(Nothing),
            new AnimationState("Happy", ways.Happy).Then(Nothing, rounds: 4))
        {
            Anywhere = new AnimationState("").On("Attack", "Attack", blend: 0.05f).On("Happy", "Happy"),
        },
        new AnimationLayer(new AnimationState(Nothing, Moves.Help)) { Weight = who => who.GetFloat("Help") });

    private static AnimatorController Fighter(Clip idle, Clip walk, Clip fall, Clip sleep) => new(
        Choosing(
            who => who.GetFloat("Speed") > 0 ? "Walk" : "Idle",
            new AnimationState("Idle", idle),
            new AnimationState("Walk", walk)),
        new AnimationLayer(new AnimationState(Nothing, Moves.Weary)) { Weight = who => 0.85f * who.GetFloat("Weary") },
        new AnimationLayer(
            new AnimationState(Nothing)
                .When(who => who.GetBool("Skill"), "Skill")
                .On("Attack", "Shoot", blend: 0.05f, when: who => who.GetFloat("ActionMode") > 0.5f)
                .On("Attack", "Strike", blend: 0.05f)
                .On("Hurt", "Hurt", blend: 0.05f),
            new AnimationState("Strike", Moves.Swing) { Speed = BlowSpeed }.Then(Nothing),
            new AnimationState("Shoot", Moves.Shoot) { Speed = BlowSpeed }.Then(Nothing),
            new AnimationState("Skill", Moves.Cheer).When(who => !who.GetBool("Skill"), Nothing),
            new AnimationState("Hurt", Moves.Hurt).Then(Nothing, blend: 0.1f),
            new AnimationState("Happy", Moves.Cheer),
            new AnimationState("Dead", fall).Then("Sleep", blend: 0.3f),
            new AnimationState("Sleep", sleep))
        {
            Anywhere = new AnimationState("").On("Dead", "Dead").On("Happy", "Happy"),
        });

    private static float BlowSpeed(Animator who) => who.GetFloat("AttackSpeed") is > 0 and var share ? 1 / share : 1;

    /// <summary>A layer whose state follows from the parameters alone.</summary>
    private static AnimationLayer Choosing(Func<Animator, string> choice, params AnimationState[] states)
    {
        var anywhere = new AnimationState("");
        foreach (var state in states)
        {
            anywhere.When(who => choice(who) == state.Name, state.Name, blend: 0.2f);
        }

        return new AnimationLayer(states) { Anywhere = anywhere };
    }

    private sealed record Ways(Clip Idle, Clip Walk, Clip Run, Clip Climb, Clip Sleep, Clip Happy)
    {
        public Clip? Work { get; init; }

        public Clip? Build { get; init; }

        public Clip? Greet { get; init; }
    }
}
