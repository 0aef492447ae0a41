using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Content.Levels;

/// <summary>What is in the air before a house now and then.</summary>
internal static class Skies
{
    private const float Seconds = 26;

    /// <summary>How far beside and before the house it is seen.</summary>
    private static readonly Vector3 Air = new(7.5f, 0.4f, 3.4f);

    private static readonly Prop Drop = new("Rain drop", () => Box(0.024f, 0.42f, 0.024f, 0xE6F5FF).Shining(0.7f));
    private static readonly Prop Seed = new("Dandelion seed", () =>
    [
        Ball(0.042f, 0.024f, 0.042f, Paint.White, 8).Shining(0.6f),
        Box(0.01f, 0.09f, 0.01f, Paint.Cream).At(0, -0.08f, 0),
    ]);
    private static readonly Prop Flake = new("Snow flake", () => Ball(0.036f, Paint.White, 6).Shining(0.4f));

    /// <summary>A shower while the sun shines.</summary>
    public static Weather Shower(Plot plot) => Make("Shower", plot, 9, 2.4f, life => new ParticleSystem
    {
        Props = [Drop], Rate = 90, Duration = Seconds, From = Air, Burst = 0, Push = new(0.5f, -8, 0), Fall = 0, Life = new(life), Spin = 0,
    });

    /// <summary>Somebody has blown at a meadow full of dandelions.</summary>
    public static Weather Seeds(Plot plot) => Make("Seeds", plot, 2.6f, 11, life => new ParticleSystem
    {
        Props = [Seed], Rate = 7, Size = new(1.5f, 1.3f), Duration = Seconds, From = Air with { Y = 1.8f }, Burst = 0.1f, Push = new(0.55f, -0.04f, 0), Fall = 0, Life = new(life * 0.7f, life), Spin = 0.1f,
    });

    public static Weather Flurry(Plot plot) => Make("Flurry", plot, 7.5f, 8, life => new ParticleSystem
    {
        Props = [Flake], Rate = 26, Duration = Seconds, From = Air, Burst = 0.15f, Push = new(0.3f, -1, 0), Fall = 0, Life = new(life), Spin = 0.2f,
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

    private static Weather Make(string name, Plot plot, float height, float life, Func<float, ParticleSystem> fall)
    {
        var sky = new SceneObject(name) { Position = new Vector3((plot.Low.X + plot.High.X) / 2, height, plot.High.Y + 1.4f) };
        sky.Add(fall(life));
        return new Weather(sky, Seconds + life);
    }
}
