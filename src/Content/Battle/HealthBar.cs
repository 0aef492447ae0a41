using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Presentation.Effects;
using SkiaSharp;

namespace Drossmere.Content.Battle;

/// <summary>What tells of a fighter how he is: the bar over his head, and stars round it when he is nearly out; under his feet a ring in the colour of his side.</summary>
internal static class HealthBar
{
    private static readonly Prop RingOfSquad = Mark("Ring of the squad", Paint.Teal);
    private static readonly Prop RingOfOthers = Mark("Ring of the others", Paint.Red);

    private static readonly Prop Stars = new("Stars round a head", () => Circle(4, 0.23f, 0.23f, static _ => Board(0.022f, 0xF5A01E, Outline.Star(5, 0.085f, 0.04f))).Shining(0.45f));

    /// <summary>Two who stand side by side have room for their bars.</summary>
    private const float Width = 0.42f;
    private const float AboveFeet = 1.02f;
    private const float Height = 0.07f;
    private const float Rim = 0.02f;

    private static readonly Sprite Bar = Sprite.FromPainting("Bar", new(40), static canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawRoundRect(0, 0, 40, 40, 12, 12, paint);
    }, border: new(14));

    public static SceneObject Under(SceneObject fighter, bool isOurs) => new SceneObject("Ring", fighter) { LocalPosition = new Vector3(0, 0.03f, 0) }.Has(new PropRenderer { Prop = isOurs ? RingOfSquad : RingOfOthers });

    public static SceneObject StarsRound(SceneObject fighter) =>
        new SceneObject("Stars", fighter) { Active = false, LocalPosition = new Vector3(0, 0.78f, 0) }.Has(new PropRenderer { Prop = Stars }, new Circling());

    /// <param name="size">How large somebody is; his bar grows less than he.</param>
    public static BattleHpFill Over(SceneObject fighter, Colour colour, float size = 1)
    {
        var bar = new SceneObject("Bar", new SceneObject("Over the head", fighter) { LocalPosition = new Vector3(0, AboveFeet, 0), LocalScale = new Vector3(1 / MathF.Sqrt(size)) });
        bar.Add(new FacesViewer { Bob = 0 });
        bar.Add(new SpriteRenderer { Sprite = Bar, Mode = SpriteDrawMode.Sliced, Size = new(Width + (2 * Rim), Height + (2 * Rim)), Colour = Paint.Ink });
        var health = new SceneObject("Health", bar) { LocalPosition = new Vector3(-Width / 2, 0, 0) }
            .Add(new SpriteRenderer { Sprite = Bar, Mode = SpriteDrawMode.Sliced, Size = new(Width, Height), Pivot = new(0, 0.5f), Colour = colour, SortingOrder = 1 });
        return bar.Add(new BattleHpFill { hpSprite = health, lowColour = Paint.Gold });
    }

    private static Prop Mark(string name, Colour colour) => new(name, () => Ring(0.26f, 0.04f, colour).Scale(1, 0.4f, 1).Shining(0.4f));

    /// <summary>Goes round and round.</summary>
    private sealed class Circling : Component
    {
        private const float DegreesPerSecond = 200;

        protected override void OnUpdate() => Object.LocalRotation = Turning.FromDegrees(0, (float)(Clock.GameTime * DegreesPerSecond % 360), 0);
    }
}
