using Drossmere.Engine.Animation;
using static Drossmere.Content.Characters.Limbs;
using static Drossmere.Content.Characters.Moves;

namespace Drossmere.Content.Characters;

/// <summary>How people move who have not slept for weeks.</summary>
public static class ZombieMoves
{
    /// <summary>Nods off while standing and starts up again.</summary>
    public static readonly PoseClip Doze = new("Doze", 3.6f, loops: true, (t, p) =>
    {
        var nod = Curves.Through((0, 0), (0.6f, 1), (0.68f, 0), (1, 0))(t);
        p.Stand(lean: 8 + (10 * nod), sway: 4 * Wave(t));
        p.Look(down: 26 * nod, tilt: 10);
        p.Arm(Side.Left, 12 + (6 * nod), bend: 20);
        p.Arm(Side.Right, 20 + (6 * nod), bend: 34);
        p.Leg(Side.Left, 4, knee: 6);
        p.Leg(Side.Right, -4, knee: 10);
        p.Face((int)(nod > 0.75f ? Mood.Asleep : Mood.Calm));
    });

    public static readonly PoseClip Shamble = new("Shamble", 1.3f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.01f), lean: 14, twist: 8 * Wave(t), sway: 7 * Wave(t));
        p.Look(down: -8, tilt: 14);
        p.Arm(Side.Left, 82 + (8 * Wave(t)), spread: 0, bend: 10);
        p.Arm(Side.Right, 52 - (10 * Wave(t)), spread: 6, bend: 20);
        p.Leg(Side.Left, 24 * Wave(t), knee: 8 + (16 * MathF.Max(0, Wave(t + 0.25f))));
        p.Leg(Side.Right, -24 * Wave(t), knee: 14);
    });

    /// <summary>Both arms out: there is a bed ahead.</summary>
    public static readonly PoseClip Chase = new("Chase", 0.8f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.016f), lean: 18, sway: 6 * Wave(t));
        p.Look(down: -14);
        p.Arm(Side.Left, 96 + (10 * Wave(t)), spread: -2, bend: 8);
        p.Arm(Side.Right, 96 - (10 * Wave(t)), spread: -2, bend: 8);
        p.Leg(Side.Left, 34 * Wave(t), MathF.Max(0, Wave(t + 0.25f)) * 34);
        p.Leg(Side.Right, -34 * Wave(t), MathF.Max(0, -Wave(t + 0.25f)) * 34);
    });

    /// <summary>Knocks at a wall or a door with both fists.</summary>
    public static readonly PoseClip Knock = new("Knock", 1, loops: true, (t, p) =>
    {
        p.Stand(lean: 12, twist: 6 * Wave(t));
        p.Look(down: -12, tilt: -10 * Wave(t / 2));
        p.Arm(Side.Left, 112 + (22 * Wave(2 * t)), spread: 6, bend: 40);
        p.Arm(Side.Right, 112 - (22 * Wave(2 * t)), spread: 6, bend: 40);
        p.Leg(Side.Left, 14, knee: 8, spread: 4);
        p.Leg(Side.Right, -14, knee: 8, spread: 4);
    });

    /// <summary>Walks against the wall with the head.</summary>
    public static readonly PoseClip Bump = new("Bump", 1.5f, loops: true, (t, p) =>
    {
        var bump = Curves.Through((0, 0), (0.35f, 1), (0.45f, -0.5f), (1, 0))(t);
        p.Stand(lift: Bob(t, 0.012f), lean: 6 + (26 * MathF.Max(0, bump)) - (16 * MathF.Max(0, -bump)), sway: 10 * MathF.Max(0, -bump));
        p.Look(down: 18 * bump);
        p.Arms(raise: 10 - (40 * MathF.Max(0, -bump)), spread: 10 + (30 * MathF.Max(0, -bump)), bend: 12);
        p.Leg(Side.Left, 22 * Wave(t), knee: 12);
        p.Leg(Side.Right, -22 * Wave(t), knee: 12);
    });

    public static readonly PoseClip Sprint = new("Sprint", 0.38f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.02f + Bob(t, 0.03f), lean: 26, twist: 10 * Wave(t));
        p.Look(down: -22);
        Stride(p, t, arms: 70, legs: 58, knees: 80, elbows: 70);
    });

    /// <summary>Stamps along, broad and slow.</summary>
    public static readonly PoseClip Stomp = new("Stomp", 1.2f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.012f), lean: 10, sway: 8 * Wave(t));
        p.Look(down: -4);
        p.Arm(Side.Left, 24 + (16 * Wave(t)), spread: 26, bend: 34);
        p.Arm(Side.Right, 24 - (16 * Wave(t)), spread: 26, bend: 34);
        p.Leg(Side.Left, 20 * Wave(t), knee: 10, spread: 5);
        p.Leg(Side.Right, -20 * Wave(t), knee: 10, spread: 5);
    });

    /// <summary>Walks behind a shield.</summary>
    public static readonly PoseClip Guard = new("Guard", 1.1f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.012f), lean: 8, twist: -8, sway: 5 * Wave(t));
        p.Arm(Side.Left, 76 + (4 * Wave(t)), spread: -14, bend: 24);
        p.Arm(Side.Right, 30 - (14 * Wave(t)), spread: 18, bend: 40);
        p.Leg(Side.Left, 22 * Wave(t), knee: 12, spread: 4);
        p.Leg(Side.Right, -22 * Wave(t), knee: 12, spread: 4);
    });

    /// <summary>Stands behind a shield and listens.</summary>
    public static readonly PoseClip OnGuard = new("On guard", 2.8f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.003f * Wave(2 * t), lean: 6, twist: -8);
        p.Look(aside: 22 * Wave(t));
        p.Arm(Side.Left, 70 + (3 * Wave(t)), spread: -14, bend: 26);
        p.Arm(Side.Right, 14, spread: 16, bend: 30);
        p.Leg(Side.Left, 10, knee: 8, spread: 4);
        p.Leg(Side.Right, -10, knee: 8, spread: 4);
    });

    /// <summary>Waves to his people while he walks.</summary>
    public static readonly PoseClip Parade = new("Parade", 1.5f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.01f), lean: -4, sway: 5 * Wave(t));
        p.Look(aside: 26 * Wave(t), tilt: -6);
        p.Arm(Side.Right, 150, spread: 26 + (16 * Wave(2 * t)), bend: 22);
        p.Arm(Side.Left, 40, spread: 4, bend: 70);
        p.Leg(Side.Left, 18 * Wave(t), knee: 8);
        p.Leg(Side.Right, -18 * Wave(t), knee: 8);
    });

    /// <summary>Hops along on a spring.</summary>
    public static readonly PoseClip Hop = new("Hop", 0.7f, loops: true, (t, p) =>
    {
        var jump = Curves.Pulse(t);
        p.Stand(lift: 0.14f + (0.15f * jump), lean: 8 - (8 * jump));
        p.Arms(raise: 40 + (50 * jump), spread: 24, bend: 20);
        p.Legs(10 + (14 * jump), knee: 20 + (24 * jump), spread: 3);
        p.Shift(Ground, y: 0.13f * jump);
    });

    /// <summary>Hangs in the air and paddles.</summary>
    public static readonly PoseClip Hover = new("Hover", 2.2f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.03f * Wave(t), lean: 12, sway: 6 * Wave(t));
        p.Look(down: 16, aside: 16 * Wave(t + 0.3f));
        p.Arms(raise: 152, spread: 26, bend: 8);
        p.Leg(Side.Left, 18 + (14 * Wave(2 * t)), knee: 26);
        p.Leg(Side.Right, 18 - (14 * Wave(2 * t)), knee: 26);
        p.Size(Ground, 0);
    });

    /// <summary>Holds the reins of something four-legged.</summary>
    public static readonly PoseClip Ride = new("Ride", 0.9f, loops: true, (t, p) =>
    {
        p.Stand(lift: 0.17f + (0.012f * Wave(t)), lean: 6 * Wave(t));
        p.Arms(raise: 62 + (8 * Wave(t)), spread: -4, bend: 30);
        p.Legs(48, knee: 40, spread: 42);
        p.Size(Ground, 0);
    });

    /// <summary>Over the wall, knees first.</summary>
    public static readonly PoseClip Vault = new("Vault", 0.9f, loops: false, (t, p) =>
    {
        var jump = Curves.Pulse(t);
        p.Stand(lift: 0.34f * jump, lean: 10 + (14 * jump));
        p.Arms(raise: 40 + (100 * jump), spread: 20, bend: 20);
        p.Leg(Side.Left, 100 * jump, knee: 110 * jump);
        p.Leg(Side.Right, 60 * jump, knee: 100 * jump);
    });

    /// <summary>Somebody is coming to fetch him: waits and smiles.</summary>
    public static readonly PoseClip Wait = new("Wait", 1.6f, loops: true, (t, p) =>
    {
        p.Stand(lift: Bob(t, 0.008f), sway: 6 * Wave(t));
        p.Look(tilt: 12 * Wave(t));
        p.Arm(Side.Left, 140, spread: 30 + (18 * Wave(2 * t)), bend: 20);
        p.Arm(Side.Right, 30, spread: 8, bend: 60);
        p.Face((int)Mood.Happy);
    });

    /// <summary>Hit by a pillow: sways, topples and sleeps at last, while the feathers fly.</summary>
    public static readonly PoseClip FallAsleep = new("Fall asleep", 1.5f, loops: false, (t, p) =>
    {
        var sink = Curves.Bounce(Math.Clamp((t - 0.18f) / 0.42f, 0, 1));
        Lie(p, 0, sink);
        p.Turn(Hips, -90 * sink, 90 * sink, 8 * MathF.Sin(t * 30) * (1 - sink));
        p.Shift(Hips, 0.05f * sink, (-0.115f * sink) + (0.02f * Curves.Pulse(MathF.Min(1, t * 5))));
        p.Arms(raise: 60 * (1 - sink), spread: 2 + (64 * (1 - sink)), bend: 12);
        p.Size(Cot, Curves.Out(Math.Clamp((t - 0.7f) / 0.2f, 0, 1)));
        for (var i = 0; i < Feathers; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Feathers);
            var way = Curves.Out(t);
            p.Shift(Feather + i, cos * way * 0.34f, 0.5f + (0.16f * MathF.Sin(i * 2.4f)) - (0.45f * t * t), 0.06f + (sin * way * 0.26f));
            p.Turn(Feather + i, 260 * t, i * 60, 140 * t);
            p.Size(Feather + i, t < 0.04f ? 0 : 1.3f * (1 - (t * t * t)));
        }
    });

    public static readonly PoseClip Sleep = new("Sleep", 3, loops: true, (t, p) =>
    {
        Lie(p, Wave(t));
        p.Arms(raise: 0, spread: 2, bend: 12);
        p.Turn(Hips, -90, 90);
        p.Shift(Hips, 0.06f, -0.115f);
        p.Size(Cot, 1);
        Snoring(p, t, -0.2f, 0.16f);
    });

    public static IReadOnlyList<PoseClip> All { get; } = [Doze, Shamble, Chase, Knock, Bump, Sprint, Stomp, Guard, OnGuard, Parade, Hop, Hover, Ride, Vault, Wait, FallAsleep, Sleep];
}
