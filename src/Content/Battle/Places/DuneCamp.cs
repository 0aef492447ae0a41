/*
 * Builds a beach battleground: sand that darkens towards the water, dunes at both sides, camping
 * things between them and open sea behind. Ground and the near water in Things both measure from
 * Shore, so the wet sand and the waterline move together. The wide sea in Backdrop has its own
 * fixed edge at z = -9.8 and has to be moved by hand if Shore changes.
 */
using Drossmere.Content.Levels;
using static Drossmere.Content.Levels.Seaside;

namespace Drossmere.Content.Battle.Places;

/// <summary>Sand between all toes: deck chairs, castles and tents between the dunes and the sea.</summary>
internal sealed class DuneCamp() : Battleground("DuneCamp")
{
    private const float Shore = -8.5f;

    protected override Colour Ground(float x, float z)
    {
        // Dry down to z = -7.1 and fully wet from z = -8.3; halfway, at z = -7.7, the result is
        // 0.5.
        var wet = Math.Clamp((Shore + 1.4f - z) / 1.2f, 0, 1);
        return Paint.Sand.Lighter(0.1f).Tone(Patches(x * 1.4f, z * 2.2f) * 0.1f).Mix(0xC9A877, wet);
    }

    /// <summary>
    /// The factors multiply, so any zero keeps the sand flat: within 3.6 of the middle, or beyond z
    /// = -8 at the sea. Dunes are full from 6.6 out and z = -4 on, and the sine then varies them
    /// between 0.44 and 1.1.
    /// </summary>
    protected override float Height(float x, float z) => 1.1f * Math.Clamp((MathF.Abs(x) - 3.6f) / 3, 0, 1) * Math.Clamp((z + 8) / 4, 0, 1) * (0.7f + (0.3f * MathF.Sin(z * 0.7f)));

    /// <summary>
    /// The beach ball is two balls in one spot, the red one slightly larger in two directions and
    /// thinner in the third, so it shows as a band; move both together. The water's area ends 0.4
    /// past Shore to leave room for a waterline that sways by 0.16.
    /// </summary>
    protected override Shape Things() =>
    [
        Seen(-1.8f, -4.6f, Parasol(1.5f, Paint.Teal).Lean(6)), Seen(-2.05f, -4.2f, DeckChair(Paint.Teal).Scale(1.4f).Turn(24)), Seen(-1.35f, -4.4f, DeckChair(Paint.Gold).Scale(1.4f).Turn(-10)),
        Seen(2, -5.4f, Parasol(1.6f, Paint.Red).Lean(-7)), Seen(1.8f, -5, DeckChair(Paint.Red).Scale(1.4f).Turn(-24)),
        Seen(-0.7f, -3.9f, Fire(0.42f)), Shape.Light(2.2f, 3, outdoors: true).At(-0.2f, 0.6f, -3.5f),
        Seen(0.4f, -6, Sandcastle(0.9f)), Sandcastle(0.6f).At(-2.1f, 0, 3.1f), Parasol(1.3f, Paint.Gold).Lean(9).At(2.7f, 0, -1.4f), DeckChair(0x8E79AE).Scale(1.4f).Turn(-60).At(2.5f, 0, -0.8f),
        CampTent(0xE88A5A).Turn(30).At(-3.1f, 0, -1.6f), CampTent(0x7FB0C8).Turn(-34).At(3.6f, 0, -3.6f),
        Lifebuoy(0.24f).At(-2.1f, 0, -0.6f), Starfish(0.2f).At(1.6f, 0, 3.3f), Starfish(0.16f, Paint.Pink).At(-1.1f, 0, 4.2f), Crab(0.2f).Turn(30).At(1.9f, 0, 1.2f),
        Ball(0.17f, Paint.White, 12).At(2.1f, 0.17f, -2.4f), Ball(0.172f, 0.173f, 0.08f, Paint.Red, 12).At(2.1f, 0.17f, -2.4f),
        Scatter(90, 5, new Vector2(-7.5f, -7), new Vector2(7.5f, 7), static (x, _) => MathF.Abs(x) > 2.9f, i => Reeds(4, 0.3f, i)),
        Waterside.Water(new Vector2(-8, -10), new Vector2(8, Shore + 0.4f), static (x, z) => Shore + (0.16f * MathF.Sin(x * 1.3f)) - z, static (_, _) => 0x6FCBDD, 0.3f),
    ];

    /// <summary>
    /// The far sea ends at z = -9.8 and the near water in Things starts at -10, an overlap of 0.2
    /// that leaves no gap between them.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        Waterside.Water(new Vector2(-36, -44), new Vector2(36, -9.8f), static (_, _) => 1, static (x, z) => Colour.FromHex(0x55B4D2).Tone(Patches(x, z) * 0.07f), 2.4f),
        On(3.2f, -15, Sailboat(1.7f, Paint.White)).At(0, 0.1f, 0), On(-0.8f, -20, Sailboat(1.9f, Paint.Terracotta)).At(0, 0.1f, 0), Buoy(0.8f).At(1.6f, 0, -12),
        Each(5, i => Hill(7, 1.2f + (i % 2 * 0.8f), Colour.FromHex(0xA9C9B0).Lighter(i % 2 * 0.1f)).At(-12 + (i * 7), -0.3f, -32)),
        Backdrops.Clouds(),
    ];

    protected override Daylight Light(Daylight hour) => hour with { Exposure = hour.Exposure * 1.03f };

    /// <summary>Canvas over a rope, open to the front.</summary>
    private static Shape CampTent(Colour canvas) =>
    [
        Both(side => Box(1.25f, 0.03f, 1.5f, canvas.Tone(side * 0.05f), 0.01f).Lean(side * -54).At(side * 0.36f, 0.5f, 0)),
        Board(0.02f, canvas.Darker(0.4f), (-0.66f, 0), (0.66f, 0), (0, 0.94f)).At(0, 0, 0.3f),
        Cylinder(0.02f, 1.05f, Paint.Wood).At(0, 0, 0.74f),
    ];
}
