using Drossmere.Content.Sounds;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Content.Defence;

/// <summary>Feathers, smoke and sparks of a war that is fought with pillows.</summary>
public static class Clouds
{
    private static readonly Prop Puff = new("Smoke", () => Ball(0.07f, Paint.White, 8).Shining(0.22f).InFirstTint());
    private static readonly Prop Feather = new("Loose feather", () => Ball(0.016f, 0.005f, 0.05f, Paint.White, 6).Shining(0.25f));
    private static readonly Prop Spark = new("Spark", () => Board(0.012f, Paint.Lamplight, Outline.Star(4, 0.05f, 0.016f)).Shining(1));

    private static readonly Prop Pillow = new("Dropped pillow", Turrets.Pillow);

    private static readonly Colour[] Smoke = [Paint.Cream, Paint.White, Paint.Concrete.Lighter(0.5f)];

    /// <summary>Somebody was hit and falls asleep.</summary>
    public static readonly Template Feathers = new("Feathers", () => ParticlePool.Passing("Cloud", new ParticleSystem
    {
        Props = [Feather, Feather, Puff],
        Colours = Smoke,
        Count = 14,
        From = new(0.1f, 0.15f, 0.1f),
        Burst = 0.7f,
        Push = new(0, 1.1f, 0),
        Fall = 1.3f,
        Life = new(0.77f, 1.1f),
    }).Sounds("Snore", 0.3f));

    /// <summary>A sleeper is off to bed, blanket and all.</summary>
    public static readonly Template Gone = new("Gone", () => ParticlePool.Passing("Cloud", new ParticleSystem
    {
        Props = [Puff, Puff, Spark],
        Colours = Smoke,
        Count = 16,
        From = new(0.35f, 0.12f, 0.15f),
        Burst = 0.35f,
        Push = new(0, 0.5f, 0),
        Fall = -0.4f,
        Life = new(0.5f, 0.9f),
        Size = new(2.2f),
        Spin = 0.2f,
    }));

    /// <summary>Rises from somebody who is given hot tea, as long as he drinks.</summary>
    public static readonly Template Steam = new("Steam", () =>
    {
        var steam = new SceneObject("Steam") { LocalPosition = new Vector3(0, 0.5f, 0.15f) };
        steam.Add(new ParticleSystem { Props = [Puff], Colours = Smoke, Rate = 7, From = new(0.06f, 0.02f, 0.04f), Burst = 0.05f, Push = new(0, 0.35f, 0), Fall = -0.1f, Life = new(0.7f, 1.1f), Size = new(0.8f) });
        return steam;
    });

    /// <summary>Something small has hit somebody or the ground.</summary>
    public static readonly Template Hit = new("Hit", () => Lit(0.6f, ParticlePool.Passing("Cloud", new ParticleSystem
    {
        Props = [Spark, Spark, Puff],
        Colours = Smoke,
        Count = 9,
        From = new(0.03f),
        Burst = 1.1f,
        Push = new(0, 0.4f, 0),
        Fall = 1,
        Life = new(0.22f, 0.4f),
        Size = new(1.5f),
    })));

    /// <summary>Somebody stands under fire.</summary>
    public static readonly Template Fluff = new("Fluff", () => ParticlePool.Passing("Cloud", new ParticleSystem
    {
        Props = [Feather],
        Rate = 12,
        From = new(0.12f, 0.12f, 0.12f),
        Burst = 0.5f,
        Push = new(0, 0.3f, 0),
        Fall = 0.8f,
        Life = new(0.42f, 0.6f),
    }));

    /// <summary>Somebody has found something worth having.</summary>
    public static readonly Template Glitter = new("Glitter", () => ParticlePool.Passing("Cloud", new ParticleSystem
    {
        Props = [Spark],
        Count = 12,
        From = new(0.15f, 0.1f, 0.15f),
        Burst = 0.5f,
        Push = new(0, 1.5f, 0),
        Fall = 2,
        Life = new(0.6f, 1),
        Size = new(1.3f),
    }));

    /// <summary>A big one has come down.</summary>
    public static readonly Template Blast = new("Blast", Burst);

    /// <summary>The player has dropped pillows, which bounce once.</summary>
    public static readonly Template Pillows = new("Pillows", () =>
    {
        var blast = Burst();
        new SceneObject("Pillows", blast).Add(new ParticleSystem
        {
            Props = [Pillow],
            Count = 3,
            From = new(0.25f, 0, 0.1f),
            Burst = 0.9f,
            Push = new(0, 5.4f, 0.8f),
            Fall = 11,
            Life = new(0.9f, 1),
            Size = new(2.2f),
            Spin = 0.6f,
        });
        return blast;
    });

    /// <summary>A shot, seen from its muzzle, which points along z.</summary>
    public static SceneObject Flash(SceneObject muzzle, float size = 1)
    {
        var flash = new SceneObject("Flash", muzzle) { Active = false };
        flash.Add(new ParticleSystem { Props = [Spark], Count = 5, From = new(0.02f), Burst = 0.5f, Push = new(0, 0.1f, 0), Fall = 0, Life = new(0.11f, 0.16f), Size = new(1.5f * size), Spin = 2 });
        new SceneObject("Smoke", flash) { LocalPosition = new Vector3(0, 0, 0.06f * size) }
            .Add(new ParticleSystem { Props = [Puff], Colours = Smoke, Count = 5, From = new(0.03f), Burst = 0.25f, Push = new(0, 0.3f, 0), Fall = -0.2f, Life = new(0.49f, 0.7f), Size = new(0.75f * size) });
        return Lit(0.8f * size, flash, height: 0.45f);
    }

    /// <summary>Sparks that gather at a muzzle while it charges.</summary>
    public static SceneObject Glow(SceneObject muzzle)
    {
        var glow = new SceneObject("Glow", muzzle) { Active = false };
        glow.Add(new ParticleSystem { Props = [Spark], Rate = 26, From = new(0.09f), Burst = 0.25f, Push = default, Fall = -0.3f, Life = new(0.3f, 0.5f), Size = new(1.7f), Spin = 2 });
        return glow;
    }

    /// <summary>What a rocket leaves behind while it flies.</summary>
    public static void Trail(SceneObject rocket) => new SceneObject("Trail", rocket) { LocalPosition = new Vector3(0, 0, -0.14f) }
        .Add(new ParticleSystem { Props = [Puff, Spark], Colours = Smoke, Rate = 34, From = new(0.02f), Burst = 0.2f, Push = default, Fall = 0, Life = new(0.35f, 0.55f), Size = new(1.1f) });

    private static SceneObject Burst()
    {
        var blast = ParticlePool.Passing("Cloud", new ParticleSystem
        {
            Props = [Puff],
            Colours = Smoke,
            Count = 18,
            From = new(0.3f, 0.1f, 0.3f),
            Burst = 1.5f,
            Push = new(0, 0.5f, 0),
            Fall = -0.3f,
            Life = new(0.77f, 1.3f),
            Size = new(2.2f),
            Spin = 0.1f,
        });
        new SceneObject("Feathers", blast).Add(new ParticleSystem
        {
            Props = [Feather, Feather, Spark],
            Count = 34,
            From = new(0.3f, 0.2f, 0.3f),
            Burst = 1.8f,
            Push = new(0, 2.4f, 0),
            Fall = 3.4f,
            Life = new(0.91f, 1.3f),
            Size = new(1.5f),
        });
        return Lit(2.2f, blast, 0.4f);
    }

    private static SceneObject Lit(float reach, SceneObject cloud, float life = 0.22f, float height = 0)
    {
        cloud.Add(new Flare { Reach = reach, Life = life, Height = height });
        return cloud;
    }
}
