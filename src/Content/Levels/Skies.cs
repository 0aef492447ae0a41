using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Content.Levels;

/// <summary>What is in the air before a house now and then.</summary>
internal static class Skies
{
    private const float Seconds = 26;

    /// <summary>How far the camera usually stands away; from further off more sky is seen.</summary>
    private const float UsualDistance = 27;

    /// <summary>From where things fall, seen from there.</summary>
    private const float Height = 9.5f;

    /// <summary>How far to the right rain is blown on each unit that it falls.</summary>
    private const float Slant = 0.07f;

    /// <summary>How far beside and before the house it is seen.</summary>
    private static readonly Vector3 Air = new(7.5f, 0.4f, 3.4f);

    private static readonly Prop Drop = new(Soft("Rain drop", [new(-0.007f, 0), new(0.007f, 0), new(0.007f - (0.26f * Slant), 0.26f), new(-0.007f - (0.26f * Slant), 0.26f), new(-0.003f - (0.55f * Slant), 0.55f), new(0.003f - (0.55f * Slant), 0.55f)], [0.7f, 0.7f, 1, 1, 0, 0], [0, 1, 2, 0, 2, 3, 3, 2, 5, 3, 5, 4]));
    private static readonly Prop Splash = new(Soft("Splash", [new(0, 0), new(-0.5f, 0.35f), new(0, 0.12f), new(0.5f, 0.35f)], [1, 0, 1, 0], [0, 2, 1, 0, 3, 2]));
    private static readonly Prop Seed = new("Dandelion seed", () =>
    [
        Ball(0.042f, 0.024f, 0.042f, Paint.White, 8).Shining(0.6f),
        Box(0.01f, 0.09f, 0.01f, Paint.Cream).At(0, -0.08f, 0),
    ]);
    private static readonly Prop Flake = new(Soft("Snow flake", [Vector2.Zero, .. Enumerable.Range(0, 7).Select(i => new Vector2(MathF.Cos(i * MathF.Tau / 7), MathF.Sin(i * MathF.Tau / 7)))], [1, 0, 0, 0, 0, 0, 0, 0], [.. Enumerable.Range(0, 7).SelectMany(i => new[] { 0, i + 1, ((i + 1) % 7) + 1 })]));

    /// <summary>A shower while the sun shines: fine lines before the house, finer ones behind it, and splashes on the ground.</summary>
    public static Weather Shower(Plot plot, float distance)
    {
        var weather = Make("Shower", plot, distance, 2, (life, far) => new ParticleSystem
        {
            Props = [Drop], Colours = [new Colour(0.88f, 0.95f, 1, 0.6f)], Rate = far ? 70 : 150, Duration = Seconds, From = Air, Burst = 0, Push = new(9 * Slant, -9, 0), Fall = 0, Life = new(life), Fading = 0.1f, Size = far ? new(0.7f) : new(1.1f),
        });
        var ground = new SceneObject("Ground", weather.Effect);
        ground.Position = weather.Effect.Position with { Y = 0.03f };
        ground.Add(new ParticleSystem
        {
            Props = [Splash], Colours = [new Colour(0.9f, 0.96f, 1, 0.6f)], Rate = 40, Duration = Seconds, From = Air with { Y = 0 }, Burst = 0, Push = new(0, 0.2f, 0), Fall = 0.6f, Life = new(0.22f, 0.34f), Size = new(0.06f, 0.16f),
        });
        return weather;
    }

    /// <summary>Somebody has blown at a meadow full of dandelions.</summary>
    public static Weather Seeds(Plot plot)
    {
        const float life = 11;
        var sky = new SceneObject("Seeds") { Position = Before(plot) + new Vector3(0, 2.6f, 0) };
        sky.Add(new ParticleSystem
        {
            Props = [Seed], Rate = 7, Size = new(1.5f, 1.3f), Duration = Seconds, From = Air with { Y = 1.8f }, Burst = 0.1f, Push = new(0.55f, -0.04f, 0), Fall = 0, Life = new(life * 0.7f, life), Spin = 0.1f,
        });
        return new Weather(sky, Seconds + life);
    }

    /// <summary>Soft flakes, large ones before the house and small ones behind it.</summary>
    public static Weather Flurry(Plot plot, float distance) => Make("Flurry", plot, distance, 11, (life, far) => new ParticleSystem
    {
        Props = [Flake], Colours = [Colour.White.WithAlpha(0.95f), Colour.White.WithAlpha(0.7f)], Rate = far ? 34 : 52, Duration = Seconds, From = Air, Burst = 0.22f, Push = new(0.3f, -1.1f, 0), Fall = 0, Life = new(life), Fading = 0.1f, Size = far ? new(0.045f) : new(0.075f),
    });

    /// <summary>They blink over the meadows after dark.</summary>
    public static SceneObject Fireflies(Plot plot)
    {
        var swarm = new SceneObject("Fireflies") { Position = new Vector3((plot.Low.X + plot.High.X) / 2, 0.9f, plot.High.Y + 1.6f) };
        swarm.Add(new ParticleSystem
        {
            Props = [new Prop(SoftShapes.Glow)], Colours = [0xE4FF8A, 0xC9F27A], Rate = 5, From = new Vector3(4.5f, 0.7f, 2.6f), Burst = 0.14f, Push = new(0, 0.03f, 0), Fall = 0, Life = new(2.5f, 6), Size = new(0.1f, 0.08f),
        });
        return swarm;
    }

    private static Vector3 Before(Plot plot) => new((plot.Low.X + plot.High.X) / 2, 0, plot.High.Y + 1.4f);

    /// <param name="fall">Falls before the house, or far behind it.</param>
    private static Weather Make(string name, Plot plot, float distance, float life, Func<float, bool, ParticleSystem> fall)
    {
        var size = distance / UsualDistance;
        var sky = new SceneObject(name) { Position = Before(plot) + new Vector3(0, Height * size, 0) };
        sky.Add(fall(life * size, false));
        new SceneObject("Far", sky) { Position = sky.Position with { Z = plot.Low.Y - Air.Z } }.Add(fall(life * size, true));
        return new Weather(sky, Seconds + (life * size));
    }

    /// <summary>A flat thing whose corners cover more or less of what is behind it.</summary>
    private static Model Soft(string name, Vector2[] corners, float[] cover, int[] triangles) => new(
        name,
        [.. corners.Select((corner, i) => new ModelVertex { Position = new Vector3(corner, 0), Normal = Vector3.UnitZ, Colour = Vector3.One, Glow = cover[i], Openness = 1 })],
        triangles) { Blend = Blend.Soft, CastsShadow = false };
}
