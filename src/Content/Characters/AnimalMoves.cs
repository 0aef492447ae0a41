/*
 * Poses for the animals, the gull and the robot, each clip a name, a length in seconds and a
 * function that sets the joints of a Pose from t alone, with nothing kept between calls. Acting
 * picks from them for its Pets, Gull and Robot controllers. Walking on four legs goes through
 * Step, which shares out one swing over the limbs. Names such as Idle and Climb also exist in
 * Moves, which is imported statically; inside this class the ones declared here win.
 */
using Drossmere.Engine.Animation;
using static Drossmere.Content.Characters.Limbs;
using static Drossmere.Content.Characters.Moves;

namespace Drossmere.Content.Characters;

/// <summary>How creatures on four legs move.</summary>
public static class AnimalMoves
{
    public static readonly PoseClip Idle = new("Idle", 2.6f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.003f * Wave(t));
        p.Look(aside: 18 * Wave(t + 0.2f), tilt: 8 * Wave(t));
        p.Turn(Tail, 0, 0, 26 * Wave(3 * t));
    });

    public static readonly PoseClip Trot = new("Trot", 0.5f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.014f), lean: 2 * Wave(2 * t));
        p.Look(down: 4 * Wave(2 * t));
        Step(p, t, 30);
        p.Turn(Tail, -10, 0, 20 * Wave(2 * t));
    });

    public static readonly PoseClip Gallop = new("Gallop", 0.42f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.03f + (0.03f * Wave(t)), lean: 8 * Wave(t + 0.2f));
        p.Look(down: -8 * Wave(t));
        // The front legs swing as a pair and so do the hind ones, 0.45 apart in t, where Step
        // would move them crosswise.
        p.Arms(42 * Wave(t), spread: 0, bend: -20);
        p.Legs(42 * Wave(t + 0.45f), knee: 12);
        p.Turn(Tail, -40);
    });

    public static readonly PoseClip Climb = new("Climb", 0.7f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.08f + (0.01f * Wave(2 * t)), sway: 4 * Wave(t));
        p.Turn(Hips, -72);
        p.Look(down: 40);
        Step(p, t, 34);
        p.Size(Ground, 0);
    });

    public static readonly PoseClip Jump = new("Jump", 0.6f, loops: true, (t, p) =>
    {
        // The negative half of the wave is cut to 0, so the animal waits on the ground between
        // leaps. At a wave of 0.5 it is lifted by 0.045 and leans by -8.
        var jump = MathF.Max(0, Wave(t));
        p.Stand(lift: 0.09f * jump, lean: -16 * jump);
        p.Look(down: -10, tilt: 10 * Wave(t));
        p.Arms(50 * jump, spread: 4, bend: 30 * jump);
        p.Legs(-30 * jump, knee: 10);
        p.Turn(Tail, -20, 0, 40 * Wave(3 * t));
        p.Face((int)Mood.Happy);
    });

    /// <summary>Lies down with all fours stretched out.</summary>
    public static readonly PoseClip Sleep = new("Sleep", 3, loops: true, (t, p) =>
    {
        p.Size(Body, 1 + (0.015f * Wave(t)));
        p.Shift(Hips, y: -0.055f);
        p.Look(down: 18, aside: 20, tilt: 10);
        p.Arms(82, spread: 12, bend: 0);
        p.Legs(76, knee: 4, spread: 14);
        p.Turn(Tail, 40, 0, 30);
        p.Face((int)Mood.Asleep);
        Snoring(p, t, 0.06f, 0.26f);
    });

    /// <summary>Hangs in a harness and paddles.</summary>
    public static readonly PoseClip Float = new("Float", 1.8f, loops: true, (t, p) =>
    {
        p.Stand(lean: -14 + (6 * Wave(t)), sway: 8 * Wave(t / 2));
        Step(p, 2 * t, 26);
        p.Turn(Tail, 0, 0, 30 * Wave(2 * t));
        p.Face((int)Mood.Surprised);
        p.Size(Ground, 0);
    });

    /// <summary>Rolls on wheels, the arms in the wind.</summary>
    public static readonly PoseClip Roll = new("Roll", 0.5f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.003f * Wave(2 * t), lean: 4 + Wave(t), sway: 1.5f * Wave(t));
        p.Look(down: -4, tilt: 4 * Wave(t));
        p.Arms(-34 + (5 * Wave(t)), spread: 14, bend: 18);
    });

    /// <summary>On two short legs, from side to side.</summary>
    public static readonly PoseClip Waddle = new("Waddle", 0.5f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.01f), lean: 10, sway: 12 * Wave(t));
        p.Look(tilt: -10 * Wave(t));
        p.Arms(-10, spread: 12 + (8 * Wave(2 * t)), bend: 0);
        p.Leg(Side.Left, 34 * Wave(t));
        p.Leg(Side.Right, -34 * Wave(t));
    });

    public static readonly PoseClip Flap = new("Flap", 0.36f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.12f + (0.02f * Wave(t + 0.5f)), lean: 30);
        p.Look(down: -24);
        p.Arms(0, spread: 84 + (44 * Wave(t)), bend: 0);
        p.Legs(-50);
        p.Face((int)Mood.Happy);
    });

    /// <summary>
    /// Static initialisers run from top to bottom, so this has to stay below the clips; above them
    /// it would collect nulls.
    /// </summary>
    public static IReadOnlyList<PoseClip> All { get; } = [Idle, Trot, Gallop, Climb, Jump, Sleep, Float, Roll, Waddle, Flap];

    /// <summary>
    /// Moves the limbs crosswise: the left arm swings with the right leg, the right arm with the
    /// left leg. The bend follows the wave a quarter further on and is cut at 0, so one pair folds
    /// while the other stays straight. With a swing of 30 and that wave at 0.5, the left elbow gets
    /// -15 and the right knee 15, the others 0. Elbows take the negative sign, knees the positive.
    /// </summary>
    private static void Step(Pose p, float t, float swing)
    {
        p.Arm(Side.Left, swing * Wave(t), spread: 0, bend: -MathF.Max(0, Wave(t + 0.25f)) * swing);
        p.Arm(Side.Right, -swing * Wave(t), spread: 0, bend: -MathF.Max(0, -Wave(t + 0.25f)) * swing);
        p.Leg(Side.Left, -swing * Wave(t), MathF.Max(0, -Wave(t + 0.25f)) * swing);
        p.Leg(Side.Right, swing * Wave(t), MathF.Max(0, Wave(t + 0.25f)) * swing);
    }
}
