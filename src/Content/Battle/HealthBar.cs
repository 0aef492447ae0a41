using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Presentation.Effects;
using SkiaSharp;

namespace Drossmere.Content.Battle;

/// <summary>The bar over a fighter's head.</summary>
internal static class HealthBar
{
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

    /// <param name="size">How large somebody is; his bar grows less than he.</param>
    public static BattleHpFill Over(SceneObject fighter, Colour colour, float size = 1)
    {
        var bar = new SceneObject("Bar", new SceneObject("Over the head", fighter) { LocalPosition = new Vector3(0, AboveFeet, 0), LocalScale = new Vector3(1 / MathF.Sqrt(size)) });
        bar.Add(new FacesViewer { Bob = 0 });
        bar.Add(new SpriteRenderer { Sprite = Bar, Mode = SpriteDrawMode.Sliced, Size = new(Width + (2 * Rim), Height + (2 * Rim)), Colour = Paint.Ink });
        var health = new SceneObject("Health", bar) { LocalPosition = new Vector3(-Width / 2, 0, 0) }
            .Add(new SpriteRenderer { Sprite = Bar, Mode = SpriteDrawMode.Sliced, Size = new(Width, Height), Pivot = new(0, 0.5f), Colour = colour, SortingOrder = 1 });
        return bar.Add(new BattleHpFill { hpSprite = health });
    }
}
