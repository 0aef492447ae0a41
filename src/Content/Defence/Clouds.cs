using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Graphics.Modelling;
using Drossmere.Game.Presentation.Effects;
using static Drossmere.Engine.Graphics.Modelling.Shapes;

namespace Drossmere.Content.Defence;

/// <summary>Feathers, smoke and sparks of a war that is fought with pillows.</summary>
internal static class Clouds
{
    private static readonly Prop Puff = new("Smoke", () => Ball(0.07f, Paint.White, 8).Shining(0.22f).InFirstTint());
    private static readonly Prop Feather = new("Loose feather", () => Ball(0.016f, 0.005f, 0.05f, Paint.White, 6).Shining(0.25f));
    private static readonly Prop Spark = new("Spark", () => Board(0.012f, Paint.Lamplight, Outline.Star(4, 0.05f, 0.016f)).Shining(1));

    private static readonly Colour[] Smoke = [Paint.Cream, Paint.White, Paint.Concrete.Lighter(0.5f)];

    /// <summary>Somebody was hit and falls asleep.</summary>
    public static readonly Template Feathers = new("Feathers", () => With(new Burst
    {
        Props = [Feather, Feather, Puff],
        Colours = Smoke,
        Count = 14,
        From = new(0.1f, 0.15f, 0.1f),
        Speed = 0.7f,
        Rise = 1.1f,
        Fall = 1.3f,
        Duration = 1.1f,
    }));

    /// <summary>Somebody stands under fire.</summary>
    public static readonly Template Fluff = new("Fluff", () => With(new Burst
    {
        Props = [Feather],
        Count = 7,
        From = new(0.12f, 0.12f, 0.12f),
        Speed = 0.5f,
        Rise = 0.3f,
        Fall = 0.8f,
        Duration = 0.6f,
        IsKept = true,
        IsLooped = true,
    }));

    /// <summary>A big one has come down.</summary>
    public static readonly Template Blast = new("Blast", () =>
    {
        var blast = With(new Burst
        {
            Props = [Puff],
            Colours = Smoke,
            Count = 26,
            From = new(0.3f, 0.1f, 0.3f),
            Speed = 1.5f,
            Rise = 0.5f,
            Fall = -0.3f,
            Duration = 1.1f,
            Size = 2.2f,
            Spin = 0.1f,
        });
        new SceneObject("Feathers", blast).Add(new Burst
        {
            Props = [Feather, Feather, Spark],
            Count = 34,
            From = new(0.3f, 0.2f, 0.3f),
            Speed = 1.8f,
            Rise = 2.4f,
            Fall = 3.4f,
            Duration = 1.3f,
            Size = 1.5f,
            IsKept = true,
        });
        return blast;
    });

    /// <summary>A shot, seen from its muzzle, which points along z.</summary>
    public static SceneObject Flash(SceneObject muzzle, float size = 1)
    {
        var flash = new SceneObject("Flash", muzzle) { Active = false };
        flash.Add(new Burst { Props = [Spark], Count = 5, From = new(0.02f), Speed = 0.5f, Rise = 0.1f, Fall = 0, Duration = 0.16f, Size = 1.5f * size, Spin = 2, IsKept = true });
        new SceneObject("Smoke", flash) { LocalPosition = new Vector3(0, 0, 0.06f * size) }
            .Add(new Burst { Props = [Puff], Colours = Smoke, Count = 5, From = new(0.03f), Speed = 0.25f, Rise = 0.3f, Fall = -0.2f, Duration = 0.7f, Size = 0.75f * size, IsKept = true });
        return flash;
    }

    /// <summary>What a rocket leaves behind while it flies.</summary>
    public static void Trail(SceneObject rocket) => new SceneObject("Trail", rocket) { LocalPosition = new Vector3(0, 0, -0.14f) }
        .Add(new Burst { Props = [Puff, Spark], Colours = Smoke, Count = 9, From = new(0.02f), Speed = 0.2f, Rise = 0, Fall = 0, Duration = 0.35f, Size = 0.7f, IsKept = true, IsLooped = true });

    private static SceneObject With(Burst burst)
    {
        var made = new SceneObject("Cloud");
        made.Add(burst);
        return made;
    }
}
