using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>
/// What makes an hour of the day: light, sky and the picture's mood. Light is linear; the colours of the sky are as
/// painters write them.
/// </summary>
public sealed record Daylight
{
    public static readonly Daylight Day = new()
    {
        SunDirection = Direction(-38, 40),
        Sun = new(0.98f, 0.882f, 0.706f),
        Above = new(0.448f, 0.496f, 0.576f),
        Below = new(0.31f, 0.267f, 0.223f),
        Fill = new(0.28f, 0.26f, 0.25f),
        Lamps = new(0.90f, 0.63f, 0.342f),
        LampLevel = 0.55f,
        Rim = new(0.5f, 0.5f, 0.45f),
        Windows = new(0.62f, 0.80f, 0.92f),
        SkyTop = 0x86CBEA,
        SkyMiddle = 0xC9EAEE,
        SkyBottom = 0xF3EFD2,
        SkyMiddleHeight = 0.78f,
        SkyGlow = new(0.10f, 0.08f, 0.02f),
        SkyGlowPlace = new(0.2f, 0.6f),
        Exposure = 1.05f,
        Saturation = 1.05f,
        Bloom = 0.8f,
        Vignette = 0.08f,
    };

    public static readonly Daylight Dusk = new()
    {
        SunDirection = Direction(-58, 17),
        Sun = new(1.25f, 0.60f, 0.26f),
        Above = new(0.281f, 0.234f, 0.437f),
        Below = new(0.25f, 0.15f, 0.15f),
        Fill = new(0.24f, 0.15f, 0.19f),
        Lamps = new(1.25f, 0.775f, 0.325f),
        LampLevel = 0.85f,
        StreetLampLevel = 0.8f,
        Rim = new(0.9f, 0.45f, 0.3f),
        Windows = new(0.95f, 0.55f, 0.40f),
        SkyTop = 0x4B4780,
        SkyMiddle = 0xD98A86,
        SkyBottom = 0xF6BE8A,
        SkyMiddleHeight = 0.80f,
        SkyGlow = new(0.25f, 0.13f, 0),
        SkyGlowPlace = new(0.12f, 0.84f),
        DarkTint = new(0.02f, 0, 0.045f),
        Bloom = 1,
        Vignette = 0.16f,
    };

    public static readonly Daylight Night = new()
    {
        SunDirection = Direction(35, 48),
        Sun = new(0.112f, 0.176f, 0.352f),
        Above = new(0.05f, 0.078f, 0.216f),
        Below = new(0.05f, 0.05f, 0.12f),
        Fill = new(0.03f, 0.04f, 0.085f),
        Lamps = new(4, 2.45f, 1.02f),
        LampLevel = 1,
        StreetLampLevel = 1,
        Rim = new(0.16f, 0.26f, 0.5f),
        Windows = new(0.10f, 0.15f, 0.34f),
        SkyTop = 0x141736,
        SkyMiddle = 0x333B73,
        SkyBottom = 0x2A3560,
        SkyMiddleHeight = 0.84f,
        SkyGlowPlace = new(0.8f, 0.9f),
        DarkTint = new(0.02f, 0.025f, 0.07f),
        Stars = 1,
        Bloom = 1.25f,
        Vignette = 0.25f,
    };

    /// <summary>Sunrise: clear and golden, nearly as light as the day, so that a morning doesn't look like an evening.</summary>
    public static readonly Daylight Dawn = Day with
    {
        SunDirection = Direction(52, 24),
        Sun = new(1.22f, 0.82f, 0.46f),
        Above = new(0.35f, 0.41f, 0.57f),
        Below = new(0.30f, 0.23f, 0.21f),
        Fill = new(0.24f, 0.21f, 0.24f),
        Lamps = new(1.05f, 0.69f, 0.33f),
        LampLevel = 0.7f,
        StreetLampLevel = 0.3f,
        Rim = new(0.8f, 0.6f, 0.4f),
        Windows = new(0.95f, 0.80f, 0.62f),
        SkyTop = 0x79AEDF,
        SkyMiddle = 0xF6D5C2,
        SkyBottom = 0xFFE9BF,
        SkyGlow = new(0.22f, 0.14f, 0.02f),
        SkyGlowPlace = new(0.88f, 0.74f),
        Mist = 0.6f,
        Exposure = 1.12f,
        Saturation = 1.1f,
        Vignette = 0.1f,
    };

    private static readonly (float Hour, Daylight Light)[] Clock =
        [(0, Night), (4, Night), (5.4f, Dawn), (7.5f, Day), (16.5f, Day), (18.5f, Dusk), (20, Night), (24, Night)];

    /// <summary>Towards the sun, or the moon.</summary>
    public Vector3 SunDirection { get; init; } = Vector3.UnitY;

    public Vector3 Sun { get; init; }

    /// <summary>Ambient light on faces that look up.</summary>
    public Vector3 Above { get; init; }

    /// <summary>Ambient light on faces that look down.</summary>
    public Vector3 Below { get; init; }

    /// <summary>Light on faces towards the viewer, so that rooms can be read.</summary>
    public Vector3 Fill { get; init; }

    public Vector3 Lamps { get; init; }

    /// <summary>How far the lamps indoors are turned up; they burn by day too, or rooms look dead.</summary>
    public float LampLevel { get; init; }

    public float StreetLampLevel { get; init; }

    /// <summary>Light that grazes the outlines.</summary>
    public Vector3 Rim { get; init; }

    public Vector3 Windows { get; init; }

    /// <summary>Colour that dark corners lean to.</summary>
    public Vector3 Shade { get; init; } = new(0.34f, 0.24f, 0.30f);

    public Colour SkyTop { get; init; }

    public Colour SkyMiddle { get; init; }

    public Colour SkyBottom { get; init; }

    /// <summary>At which share of the picture's height the middle colour lies.</summary>
    public float SkyMiddleHeight { get; init; } = 0.55f;

    public Vector3 SkyGlow { get; init; }

    /// <summary>Where in the picture the sky glows, from its lower left corner.</summary>
    public Vector2 SkyGlowPlace { get; init; }

    /// <summary>How clearly stars and moon are seen.</summary>
    public float Stars { get; init; }

    /// <summary>How brightly northern lights hang in the sky.</summary>
    public float NorthernLights { get; init; }

    /// <summary>How far behind the things that matter the air starts to get hazy.</summary>
    public float HazeStart { get; init; } = 4;

    /// <summary>How far behind them the haze hides nearly all.</summary>
    public float HazeEnd { get; init; } = 34;

    /// <summary>The most that haze may hide; 0 for a studio.</summary>
    public float Haze { get; init; } = 1;

    /// <summary>How thickly mist lies on low ground behind the things that matter, 0 to 1.</summary>
    public float Mist { get; init; }

    /// <summary>Colour added to the darks.</summary>
    public Vector3 DarkTint { get; init; }

    public float Exposure { get; init; } = 1;

    public float Saturation { get; init; } = 1.08f;

    public float Contrast { get; init; } = 0.25f;

    public float Bloom { get; init; } = 0.8f;

    /// <summary>How much darker the picture's corners are.</summary>
    public float Vignette { get; init; } = 0.16f;

    /// <summary>The light at an hour of the day, 0 to 24.</summary>
    public static Daylight At(float hour)
    {
        hour = ((hour % 24) + 24) % 24;
        var next = Array.FindIndex(Clock, key => key.Hour > hour);
        var (from, to) = (Clock[next - 1], Clock[next]);
        return Mix(from.Light, to.Light, (hour - from.Hour) / (to.Hour - from.Hour));
    }

    /// <summary>The share of a faded sun's light that comes from everywhere instead, as under a thin cloud.</summary>
    private const float Scattered = 0.33f;

    /// <summary>
    /// The light between two hours. Sun and moon do not run across the sky to each other: one fades, then the other rises, and it
    /// is no darker meanwhile.
    /// </summary>
    public static Daylight Mix(Daylight from, Daylight to, float share)
    {
        if (share <= 0 || ReferenceEquals(from, to))
        {
            return from;
        }

        if (share >= 1)
        {
            return to;
        }

        Vector3 Blend(Func<Daylight, Vector3> value) => Vector3.Lerp(value(from), value(to), share);
        float Between(Func<Daylight, float> value) => float.Lerp(value(from), value(to), share);
        var oneSun = Vector3.Dot(from.SunDirection, to.SunDirection) > 0.6f;
        var sun = oneSun ? Blend(light => light.Sun) : share < 0.5f ? from.Sun * (1 - (2 * share)) : to.Sun * ((2 * share) - 1);
        var scattered = (Blend(light => light.Sun) - sun) * Scattered;
        return new Daylight
        {
            SunDirection = oneSun ? Vector3.Normalize(Blend(light => light.SunDirection)) : share < 0.5f ? from.SunDirection : to.SunDirection,
            Sun = sun,
            Above = Blend(light => light.Above) + scattered,
            Below = Blend(light => light.Below),
            Fill = Blend(light => light.Fill) + scattered,
            Lamps = Blend(light => light.Lamps),
            LampLevel = Between(light => light.LampLevel),
            StreetLampLevel = Between(light => light.StreetLampLevel),
            Rim = Blend(light => light.Rim),
            Windows = Blend(light => light.Windows),
            Shade = Blend(light => light.Shade),
            SkyTop = from.SkyTop.Mix(to.SkyTop, share),
            SkyMiddle = from.SkyMiddle.Mix(to.SkyMiddle, share),
            SkyBottom = from.SkyBottom.Mix(to.SkyBottom, share),
            SkyMiddleHeight = Between(light => light.SkyMiddleHeight),
            SkyGlow = Blend(light => light.SkyGlow),
            SkyGlowPlace = Vector2.Lerp(from.SkyGlowPlace, to.SkyGlowPlace, share),
            Stars = Between(light => light.Stars),
            NorthernLights = Between(light => light.NorthernLights),
            HazeStart = Between(light => light.HazeStart),
            HazeEnd = Between(light => light.HazeEnd),
            Haze = Between(light => light.Haze),
            Mist = Between(light => light.Mist),
            DarkTint = Blend(light => light.DarkTint),
            Exposure = Between(light => light.Exposure),
            Saturation = Between(light => light.Saturation),
            Contrast = Between(light => light.Contrast),
            Bloom = Between(light => light.Bloom),
            Vignette = Between(light => light.Vignette),
        };
    }

    /// <summary>Towards a light so many degrees beside the viewer (left is negative) and so high.</summary>
    public static Vector3 Direction(float beside, float height)
    {
        var (side, up) = (beside * MathF.PI / 180, height * MathF.PI / 180);
        return new Vector3(MathF.Sin(side) * MathF.Cos(up), MathF.Sin(up), MathF.Cos(side) * MathF.Cos(up));
    }
}
