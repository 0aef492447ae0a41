/*
 * Turns a phase t, running from 0 to 1 through a clip, into the pose of a figure. Each clip's
 * lambda writes joint angles, shifts and sizes into the pose it is handed, through the helpers of
 * Limbs and through Stride, Lie and Snoring, which several clips share. Looping clips are built on
 * Wave, so they end where they began as long as their waves fit the phase; those that play once
 * cut the phase into stretches and ease each with Curves. The lambdas keep nothing between calls,
 * so a pose depends on the phase alone.
 */
using Drossmere.Engine.Animation;
using static Drossmere.Content.Characters.Limbs;

namespace Drossmere.Content.Characters;

/// <summary>How people move. Zombies and animals have their own ways.</summary>
public static class Moves
{
    public static readonly PoseClip Idle = new("Idle", 3.2f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.003f * Wave(t), sway: 1.5f * Wave(t));
        // The head turns a fifth of a phase ahead of the sway, so the two do not swing as one. A
        // shifted phase still loops cleanly, as Wave repeats after 1.
        p.Look(aside: 14 * Wave(t + 0.2f), tilt: 2 * Wave(t));
        p.Arms(raise: -4 + (3 * Wave(t)), spread: 10);
    });

    public static readonly PoseClip Walk = new("Walk", 0.62f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.014f), lean: 5, twist: 6 * Wave(t));
        Stride(p, t, arms: 38, legs: 36, knees: 42);
    });

    public static readonly PoseClip Run = new("Run", 0.44f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.035f), lean: 16, twist: 9 * Wave(t));
        // Lifts the head by 12 degrees against the lean of 16, so the runner looks nearly straight
        // ahead.
        p.Look(down: -12);
        Stride(p, t, arms: 62, legs: 54, knees: 76, elbows: 70);
    });

    /// <summary>Up a ladder; played backwards it goes down.</summary>
    public static readonly PoseClip Climb = new("Climb", 0.8f, loops: true, (t, p) =>
    {
        // Swings between 0 and 1 and drives all four limbs. At t = 0.25 it is 1: left arm at 105,
        // right arm at 150, left leg at 24, right leg at 66. At t = 0.75 it is 0 and the sides
        // change places, so arm and leg of one side reach up together.
        var reach = (Wave(t) + 1) / 2;
        p.Stand(lift: 0.01f * Wave(2 * t), lean: 3, sway: 4 * Wave(t));
        p.Look(down: -14);
        p.Arm(Side.Left, 150 - (45 * reach), spread: 4, bend: 24);
        p.Arm(Side.Right, 105 + (45 * reach), spread: 4, bend: 24);
        p.Leg(Side.Left, 66 - (42 * reach), knee: 80 - (46 * reach), spread: 6);
        p.Leg(Side.Right, 24 + (42 * reach), knee: 34 + (46 * reach), spread: 6);
        // Ground and Hips are both roots in the skeleton, so shrinking Ground to nothing leaves
        // the figure itself at full size.
        p.Size(Ground, 0);
    });

    /// <summary>Builds: lifts the hammer slowly and lets it drop.</summary>
    public static readonly PoseClip Hammer = new("Hammer", 0.75f, loops: true, (t, p) =>
    {
        // 1 is the hammer down, 0 the hammer up. It rises until t = 0.6, falls until 0.8 and rests
        // there, since the value is capped at 1 before it is eased. The loop therefore closes at
        // 1, where it starts. The right arm goes from 138 degrees at the top to 46 at the blow.
        var blow = t < 0.6f ? 1 - Curves.InOut(t / 0.6f) : Curves.In((t - 0.6f) / 0.2f > 1 ? 1 : (t - 0.6f) / 0.2f);
        p.Stand(lean: 6 + (13 * blow), twist: -14);
        p.Look(down: 10);
        p.Arm(Side.Right, 138 - (92 * blow), spread: 34 - (26 * blow), bend: 26);
        p.Arm(Side.Left, 38, spread: 2, bend: 44);
        p.Leg(Side.Left, 16, knee: 8, spread: 6);
        p.Leg(Side.Right, -16, knee: 8, spread: 6);
    });

    /// <summary>Beats a drum before the belly, left and right in turn.</summary>
    public static readonly PoseClip Drum = new("Drum", 0.42f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.02f), sway: 5 * Wave(t), twist: 7 * Wave(t));
        p.Look(down: -6, tilt: 9 * Wave(t));
        p.Arm(Side.Left, 62 + (34 * Wave(t)), spread: 10, bend: 52);
        p.Arm(Side.Right, 62 - (34 * Wave(t)), spread: 10, bend: 52);
        p.Leg(Side.Left, 20 + (12 * Wave(t)), knee: 42, spread: 12);
        p.Leg(Side.Right, 20 - (12 * Wave(t)), knee: 42, spread: 12);
        p.Size(Ground, 0);
    });

    /// <summary>Works with both hands: picks, stirs, turns handles.</summary>
    public static readonly PoseClip Collect = new("Collect", 0.7f, loops: true, (t, p) =>
    {
        // The body dips twice in a phase while the arms take turns once, which gives one dip for
        // each hand.
        p.Stand(lift: -0.012f, lean: 20 + (4 * Wave(2 * t)), twist: 8 * Wave(t));
        p.Look(down: 4);
        p.Arm(Side.Left, 62 + (18 * Wave(t)), spread: 4, bend: 40);
        p.Arm(Side.Right, 62 - (18 * Wave(t)), spread: 4, bend: 40);
        p.Legs(14, knee: 18, spread: 8);
    });

    public static readonly PoseClip Carry = new("Carry", 0.7f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.012f), lean: -6, sway: 4 * Wave(t));
        // Passes 0 for the arms because they hold the load: the next call keeps both raised at 62
        // degrees.
        Stride(p, t, arms: 0, legs: 28, knees: 34);
        p.Arms(raise: 62, spread: 0, bend: 26);
    });

    public static readonly PoseClip Cheer = new("Cheer", 0.62f, loops: true, (t, p) =>
    {
        // Only the upper half of the wave lifts him, up to 0.09 at t = 0.25. The lower half
        // becomes a small crouch of 0.012 at t = 0.75, from which the next jump starts.
        var jump = MathF.Max(0, Wave(t));
        p.Stand(lift: (0.09f * jump) - (0.012f * MathF.Max(0, -Wave(t))), lean: -5);
        p.Look(down: -10);
        p.Arms(raise: 158 + (14 * Wave(2 * t)), spread: 34, bend: 16);
        p.Leg(Side.Left, 10 + (14 * jump), knee: 12 + (40 * jump), spread: 8);
        p.Leg(Side.Right, 4 - (12 * jump), knee: 12 + (24 * jump), spread: 8);
        p.Face((int)Mood.Happy);
    });

    /// <summary>Waves somebody nearer.</summary>
    public static readonly PoseClip Greet = new("Greet", 0.9f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.004f * Wave(2 * t), sway: 4);
        p.Look(tilt: -8);
        p.Arm(Side.Left, 165, spread: 30 + (20 * Wave(2 * t)), bend: 24);
        p.Arm(Side.Right, -6, spread: 12);
        p.Face((int)Mood.Happy);
    });

    /// <summary>Can hardly stand, and sees nothing more, whatever else he does.</summary>
    public static readonly PoseClip Weary = new("Weary", 1.6f, loops: true, (t, p) =>
    {
        p.Stand(lift: -0.015f, lean: 17 + (4 * Wave(2 * t)), sway: 9 * Wave(t));
        p.Look(down: 16, tilt: 14 * Wave(t));
        p.Arms(raise: 24, spread: 2, bend: 6);
        p.Face((int)Mood.Asleep);
    });

    /// <summary>Calls for help with both arms.</summary>
    public static readonly PoseClip Help = new("Help", 0.7f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.03f), lean: -4, sway: 5 * Wave(t));
        // Half a wave in a phase runs 0, 1, 0, so the head turns to one side by up to 20 degrees
        // and is back in the middle when the loop closes.
        p.Look(down: -8, aside: 20 * Wave(t / 2));
        p.Arms(raise: 168, spread: 32 + (26 * Wave(2 * t)), bend: 12);
        p.Face((int)Mood.Surprised);
    });

    /// <summary>Swings the tool in the right hand.</summary>
    public static readonly PoseClip Swing = new("Swing", 0.55f, loops: false, (t, p) =>
    {
        // Runs from 0 back to -1 by t = 0.35, strikes through to 1 by 0.6 and returns to 0 at the
        // end. Neighbouring stretches meet at the same value, or the arm would jump. The "Hit"
        // mark at 0.5 lies within the strike, so it must move along if these times change.
        var swing = t < 0.35f ? -Curves.Out(t / 0.35f) : t < 0.6f ? (2 * Curves.Out((t - 0.35f) / 0.25f)) - 1 : 1 - Curves.InOut((t - 0.6f) / 0.4f);
        p.Stand(lean: 4 + (12 * swing), twist: 34 * swing);
        p.Arm(Side.Right, 96 - (44 * swing), spread: 40 - (46 * swing), bend: 20);
        p.Arm(Side.Left, 34, spread: 14, bend: 50);
        p.Leg(Side.Left, 18, knee: 12, spread: 4);
        p.Leg(Side.Right, -20, knee: 8, spread: 4);
    })
    { Marks = [(0.5f, "Hit")] };

    /// <summary>Aims with both hands and gets the kick.</summary>
    public static readonly PoseClip Shoot = new("Shoot", 0.4f, loops: false, (t, p) =>
    {
        // Climbs to 1 by t = 0.15 and dies away over the rest. The "Hit" mark at 0.05 comes when a
        // third of the kick is reached. At the full kick the right arm has gone from 84 to 106
        // degrees.
        var kick = t < 0.15f ? t / 0.15f : 1 - Curves.Out((t - 0.15f) / 0.85f);
        p.Stand(lean: 6 - (12 * kick), twist: -10);
        p.Arm(Side.Right, 84 + (22 * kick), spread: -6, bend: 6 + (22 * kick));
        p.Arm(Side.Left, 78 + (18 * kick), spread: -22, bend: 26);
        p.Leg(Side.Left, 16, knee: 8, spread: 4);
        p.Leg(Side.Right, -18, knee: 6, spread: 4);
    })
    { Marks = [(0.05f, "Hit")] };

    public static readonly PoseClip Hurt = new("Hurt", 0.35f, loops: false, (t, p) =>
    {
        // Scales everything but the bent elbows and a spread of 8, so the figure is close to its
        // plain stance whenever this is 0.
        var recoil = Curves.Pulse(t);
        p.Stand(lean: -18 * recoil, twist: 12 * recoil);
        p.Look(down: 16 * recoil, tilt: 10 * recoil);
        p.Arms(raise: 20 * recoil, spread: 8 + (34 * recoil), bend: 30);
        p.Face((int)Mood.Surprised);
    });

    /// <summary>Sits on something as high as the knees.</summary>
    public static readonly PoseClip Sit = new("Sit", 3, loops: true, (t, p) =>
    {
        p.Stand(lean: -4 + Wave(t));
        p.Look(aside: 12 * Wave(t + 0.3f));
        p.Arms(raise: 30, bend: 36);
        // The thighs go 84 degrees forwards and the knees bend back by 80, which leaves the shins
        // 4 degrees from upright.
        p.Legs(84, knee: 80, spread: 8);
    });

    /// <summary>Lies in bed on the back, across the view, and snores.</summary>
    public static readonly PoseClip Sleep = new("Sleep", 3.4f, loops: true, (t, p) =>
    {
        Lie(p, breath: Wave(t));
        p.Arms(raise: 0, spread: 2, bend: 10);
        p.Turn(Hips, -90, 90);
        p.Shift(Hips, 0.06f, -0.09f);
        // The cot is one of the joints that start hidden, and Sleep alone gives it a size.
        // FallAsleep does not, and sinks a little deeper, 0.115 against 0.09.
        p.Size(Cot, 1);
        Snoring(p, t, -0.22f, 0.18f);
    });

    /// <summary>Sleeps standing, for those who cannot lie down.</summary>
    public static readonly PoseClip Nap = new("Nap", 3.2f, loops: true, (t, p) =>
    {
        p.Stand(lean: 6 + Wave(t));
        p.Look(down: 16 + (2 * Wave(t)), tilt: 6);
        p.Face((int)Mood.Asleep);
        Snoring(p, t, 0.14f, 0.56f);
    });

    /// <summary>Yawns and sinks to the ground.</summary>
    public static readonly PoseClip FallAsleep = new("Fall asleep", 1.3f, loops: false, (t, p) =>
    {
        // The yawn fills the first 0.6 of the phase, and the cap holds it at its end value after
        // that.
        var yawn = Curves.Pulse(MathF.Min(1, t / 0.6f));
        // Sinking starts at t = 0.45, before the yawn is over, and is halfway through its stretch
        // at 0.725. The clamp keeps him upright until then.
        var sink = Curves.InOut(Math.Clamp((t - 0.45f) / 0.55f, 0, 1));
        Lie(p, 0, sink);
        p.Turn(Hips, -90 * sink, 90 * sink);
        p.Shift(Hips, 0.06f * sink, -0.115f * sink);
        p.Arms(raise: 150 * yawn, spread: 10 + (30 * yawn), bend: 20 + (40 * yawn));
        p.Look(down: -20 * yawn);
        // Has to follow Lie, which closes the eyes whatever the sink.
        p.Face((int)(t < 0.45f ? Mood.Surprised : Mood.Asleep));
    });

    /// <summary>Hangs on a parachute.</summary>
    public static readonly PoseClip Float = new("Float", 2.4f, loops: true, (t, p) =>
    {
        p.Stand(sway: 9 * Wave(t), twist: 14 * Wave(t / 2));
        p.Arms(raise: 165, spread: 22, bend: 6);
        p.Leg(Side.Left, 14 + (10 * Wave(t)), knee: 24, spread: 6);
        p.Leg(Side.Right, 14 - (10 * Wave(t)), knee: 24, spread: 6);
        p.Face((int)Mood.Happy);
        p.Size(Ground, 0);
    });

    /// <summary>
    /// Has to stay below the clips: static initialisers run from top to bottom, so a clip declared
    /// further down would still be null here. A new clip must be entered by hand.
    /// </summary>
    public static IReadOnlyList<PoseClip> All { get; } = [Idle, Walk, Run, Climb, Hammer, Drum, Collect, Carry, Cheer, Greet, Help, Swing, Shoot, Hurt, Sit, Sleep, Nap, FallAsleep, Weary, Float];

    /// <summary>Once round a circle in a phase: 0, 1, 0, -1.</summary>
    internal static float Wave(float phase) => MathF.Sin(phase * MathF.Tau);

    /// <summary>Up twice in a phase, once for each foot.</summary>
    internal static float Bob(float phase, float height) => MathF.Abs(Wave(phase)) * height;

    /// <summary>
    /// The left leg and right arm swing forwards together. The knee wave runs a quarter phase
    /// ahead: at t = 0 the left knee is bent most while that leg passes under the body, and at t =
    /// 0.25 the leg is furthest forward and straight. MathF.Max keeps a knee from bending the wrong
    /// way during the other half.
    /// </summary>
    internal static void Stride(Pose p, float t, float arms, float legs, float knees, float elbows = 28)
    {
        var (step, lift) = (Wave(t), Wave(t + 0.25f));
        p.Arm(Side.Left, -step * arms, bend: elbows);
        p.Arm(Side.Right, step * arms, bend: elbows);
        p.Leg(Side.Left, step * legs, MathF.Max(0, lift) * knees);
        p.Leg(Side.Right, -step * legs, MathF.Max(0, -lift) * knees);
    }

    /// <summary>Limp limbs and closed eyes, turned a little to the viewer as far as the figure lies.</summary>
    internal static void Lie(Pose p, float breath, float lies = 1)
    {
        // Only the turns of body and head grow with lies; limbs, face and ground take their full
        // values even at 0.
        p.Turn(Body, 0, -24 * lies);
        p.Size(Body, 1 + (0.015f * breath));
        p.Look(aside: -26 * lies);
        p.Arm(Side.Left, 6, spread: 16 + (2 * breath), bend: 12);
        p.Arm(Side.Right, 8, spread: 20, bend: 16);
        p.Leg(Side.Left, 6, knee: 10, spread: 5);
        p.Leg(Side.Right, 2, knee: 4, spread: 5);
        p.Face((int)Mood.Asleep);
        p.Size(Ground, 1.3f);
    }

    /// <summary>Letters that rise from the head, one after another, and shrink away.</summary>
    internal static void Snoring(Pose p, float t, float x, float y)
    {
        for (var i = 0; i < Snores; i++)
        {
            // Spaces the letters a third of a phase apart: at t = 0.5 they stand at 0.5, 0.83 and
            // 0.17. Without the cast the whole-number division would give 0 and they would all
            // rise as one.
            var rise = (t + ((float)i / Snores)) % 1;
            // The letters hang on no other joint, so x and y count from the figure and not from
            // its head. A clip that moves the head needs a matching start.
            p.Shift(Snore + i, x + (0.05f * Wave(rise)) + (0.08f * rise), y + (0.34f * rise), 0.1f);
            p.Turn(Snore + i, z: 14 * Wave(rise));
            p.Size(Snore + i, Curves.Pulse(rise) * (0.5f + (0.8f * rise)));
        }
    }
}
