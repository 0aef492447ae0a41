using Drossmere.Content.Tables;
using Drossmere.Engine.Animation;

namespace Drossmere.Content.Panels.Commercials;

/// <summary>How a puppet is moved while it can be seen: its way from its place, and its lean in radians.</summary>
public delegate (Vector2 Way, float Lean) Play(float seconds);

/// <summary>A picture on a stick: who it is, where and how large, from when to when, and what it does.</summary>
public sealed record Puppet(string Picture, float X, float Size, float From, float To, Play Play)
{
    /// <summary>It hangs on a thread instead, up in the sky.</summary>
    public bool IsHung { get; init; }
}

/// <summary>What is played for a sponsor, and before which sky.</summary>
public sealed record Sketch(Colour Sky, Colour Horizon, Colour Hills, IReadOnlyList<Puppet> Puppets);

/// <summary>The plays of the sponsors: something is wrong, something helps, everybody cheers.</summary>
public static class Sketches
{
    /// <summary>Seconds at which the second scene begins, and the sponsor is named.</summary>
    public const float Turn = 4.1f;
    public const float Finale = 7.7f;

    private const float Start = 0.9f;
    private const float End = 60;

    private static readonly Play Hop = static time => (new(0, 46 * MathF.Abs(MathF.Sin(time * 5))), 0.06f * MathF.Sin(time * 5));
    private static readonly Play Sway = static time => (Vector2.Zero, 0.16f * MathF.Sin(time * 2.6f));
    private static readonly Play Shiver = static time => (new(5 * MathF.Sin(time * 43), 0), 0.03f * MathF.Sin(time * 37));
    private static readonly Play Drift = static time => (new((time * 90) - 110, 14 * MathF.Sin(time * 2)), 0.05f * MathF.Sin(time * 1.7f));
    private static readonly Play Rain = static time => (new(0, 260 - (780 * (time * 0.9f % 1))), 0);
    private static readonly Play Climb = static time => (new(0, MathF.Min(150, time * 80)), 0.12f * MathF.Sin(time * 7));
    private static readonly Play Topple = static time => (new(0, -30 * Curves.Bounce(Math.Clamp(time - 1.2f, 0, 1))), -1.35f * Curves.Bounce(Math.Clamp(time - 1.2f, 0, 1)));
    private static readonly Play Creak = static time => (Vector2.Zero, 0.1f * Curves.Through((0, 0), (1, 0), (1.5f, 1), (2.2f, -0.4f), (3, 0))(time % 3));

    /// <summary>The sponsors by the names under which their texts stand.</summary>
    public static IReadOnlyDictionary<string, Sketch> All { get; } = new Dictionary<string, Sketch>
    {
        ["Socks"] = new(0x8FD3F2, 0xFDF3CF, 0x7DBB5C,
        [
            new("NormalZombie", -180, 360, Start, Turn, Sway),
            new("sock", 200, 250, Start + 0.5f, Turn, Topple),
            .. Enumerable.Range(0, 5).Select(static i => new Puppet("sock", (i - 2) * 150, 180, Turn + (i * 0.16f), End, time => Hop(time + (i * 0.3f)))),
        ]),
        ["Soup"] = new(0xF9C98F, 0xFFF0C9, 0xC98A4B,
        [
            new("pot", 0, 380, Start, End, Shiver),
            new("carrot", -280, 180, Turn, End, Hop),
            new("fish", 280, 180, Turn + 0.4f, Finale, Topple),
            new("sock", 280, 180, Finale, End, Hop),
        ]),
        ["Umbrellas"] = new(0x5E86B5, 0xB9D0E2, 0x5D8C6A,
        [
            .. Enumerable.Range(0, 5).Select(static i => new Puppet("water", (i - 2) * 160, 90, Start, Finale, time => Rain(time + (i * 0.37f))) { IsHung = true }),
            new(Names.Portrait("Fenn"), 0, 330, Start, End, Shiver),
            new("umbrella", 0, 400, Turn, End, static time => (new(52, 84), -0.1f + Sway(time).Lean / 3)),
        ]),
        ["Doors"] = new(0x6C5AA8, 0xF2B8A0, 0x57457F,
        [
            new("door", 90, 460, Start, End, Creak),
            new("BagZombie", -240, 300, Turn, Finale, Drift),
            new(Names.Portrait("Catherine"), -230, 320, Finale, End, Hop),
        ]),
        ["Fog"] = new(0x9AB7C9, 0xE8EEF0, 0x8FA79A,
        [
            new("mountain", 0, 460, Start, End, Sway),
            new("cloud", -250, 380, Turn, End, Drift),
            new("cloud", 240, 420, Turn + 0.5f, End, static time => (new(-Drift(time).Way.X, 0), 0)),
            new("cloud", 0, 520, Finale - 0.6f, End, Shiver),
        ]),
        ["Ladders"] = new(0x8FD3F2, 0xFFE9B8, 0x9CC46A,
        [
            new("ladder", -60, 560, Start, End, Sway),
            new("LadderZombie", -60, 230, Start + 0.7f, Finale, Climb),
            new(Names.Portrait("Nilo"), 250, 300, Turn, End, Hop),
        ]),
        ["Pillows"] = new(0x3A3F7A, 0x8C78B8, 0x2E2F5E,
        [
            new("moon", 230, 190, Start, End, Sway) { IsHung = true },
            new("bolster", -160, 320, Start, Turn, static time => (new(time * 210, 0), -time * 2)),
            new("pillow", 30, 380, Turn, End, Creak),
            new("StandingZombie", -270, 250, Finale - 0.8f, End, Shiver),
        ]),
        ["Nevernap"] = new(0x4B4780, 0xD98A86, 0x3A3369,
        [
            new("ProfessorPerk", -220, 330, Start, Finale, Shiver),
            new("bottle", 150, 380, Start + 0.4f, End, Hop),
            new("CrazyZombie", -220, 330, Finale, End, static time => (new(46 * MathF.Sin(time * 11), 30 * MathF.Abs(MathF.Sin(time * 17))), 0)),
        ]),
    };
}
