/*
 * Sets out sprites in four rows to compare the ways of drawing them: flips and tint on top, then
 * stretched against sliced, then tiled, then sorting and hiding. Build fills the rows through
 * Show, which turns a column and row into a position and decides whether the sprite is lit.
 * BuildNight reuses the same scene under another light, which sets the lit rows apart from the
 * unlit one.
 */
using System.Numerics;
using Drossmere.Content;
using Drossmere.Content.Icons;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Modelling;
using Drossmere.Engine.Interface;
using Drossmere.Game.Presentation.Rendering;
using SkiaSharp;

namespace Drossmere.Gallery.World;

/// <summary>
/// Flat pictures in the scene: turned over, sliced, tiled, one over the other, half hidden.
/// The upper rows take the light of the hour.
/// </summary>
internal static class SpritesPage
{
    private const float Step = 1.3f;

    /// <summary>
    /// A dark rounded square with a white one 4 inside it. The outer radius equals the border of
    /// 14, so slicing leaves the corners whole and stretches just the straight parts.
    /// </summary>
    private static readonly Sprite Frame = Sprite.FromPainting("Frame", new(40), static canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = new SKColor(0x3A, 0x22, 0x1C) };
        canvas.DrawRoundRect(0, 0, 40, 40, 14, 14, paint);
        paint.Color = SKColors.White;
        canvas.DrawRoundRect(4, 4, 32, 32, 10, 10, paint);
    }, border: new(14));

    public static void Build()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        Studio.Camera(new(0, 3.25f, 0), 5.4f, pitch: 8, yaw: 12);
        var (heart, helm, star) = (Icon("heart"), Icon("helicopter"), Icon("star"));

        Show(0, 4, new() { Sprite = helm });
        Show(1, 4, new() { Sprite = helm, FlipX = true });
        Show(2, 4, new() { Sprite = helm, FlipY = true });
        Show(3, 4, new() { Sprite = helm, Colour = Paint.Gold.WithAlpha(0.6f), Size = new(0.6f) });

        Show(0, 3, new() { Sprite = Frame, Size = new(0.9f), Mode = SpriteDrawMode.Simple });
        Show(1, 3, new() { Sprite = Frame, Size = new(0.9f), Mode = SpriteDrawMode.Sliced });
        Show(2, 3, new() { Sprite = Frame, Size = new(0.3f, 0.9f), Mode = SpriteDrawMode.Sliced, Colour = Paint.Teal });
        Show(3, 3, new() { Sprite = Frame, Size = new(0.9f, 0.16f), Mode = SpriteDrawMode.Sliced });

        Show(0, 2, new() { Sprite = Frame, Size = new(0.4f), Mode = SpriteDrawMode.Tiled });
        Show(1, 2, new() { Sprite = Frame, Size = new(0.8f, 0.4f), Mode = SpriteDrawMode.Tiled });
        // Column 2.5 centres the 1.8 wide sprite on the room of two columns, from x 0.4 to 2.2.
        Show(2.5f, 2, new() { Sprite = Frame, Size = new(1.8f, 0.7f), Mode = SpriteDrawMode.Tiled });

        var stars = new SceneObject("Stars");
        for (var i = 0; i < 3; i++)
        {
            // The hearts get orders 3, 2, 1, so the left one lies on top; the stars get 0, 1, 2,
            // so there the right one does.
            Show(0 + (i * 0.25f), 1, new() { Sprite = heart, SortingOrder = 3 - i });
            new SceneObject("Star", stars) { Position = Place(1.6f + (i * 0.25f), 1) }.Add(new SpriteRenderer { Sprite = star, SortingOrder = i });
        }

        // The batch is added once all stars exist below its root. Switching it off and then
        // updating it takes it through both steps, and the stars should still overlap in the same
        // order.
        var batch = stars.Add(new SpriteRendererStaticBatch { root = [stars] });
        batch.DisableStaticBatch();
        batch.UpdateStaticBatch();

        Show(3, 1, new() { Sprite = heart });
        // Moved 0.1 towards the camera and a little to the right of the heart, so that it hides
        // part of it.
        Studio.Show("Box", () => Shapes.Box(0.5f, 0.5f, 0.5f, Paint.Teal, 0.05f), Place(3.2f, 1) + new Vector3(0, -0.4f, 0.1f));
    }

    public static void BuildNight()
    {
        Build();
        // Has to follow Build, where Studio.Camera sets the light. Without the vignette the
        // corners stay as bright as the middle.
        App.Current.Get<RenderWorld>().Light = Daylight.Night with { Vignette = 0 };
    }

    private static Sprite Icon(string name) => App.Current.Resources.Load<Sprite>($"Icons/{name}")!;

    private static Vector3 Place(float column, float row) => new((column - 1.5f) * Step, row * Step, 0);

    /// <summary>
    /// Rows 2 to 4 take the light of the scene, while row 1 keeps its own colours.
    /// </summary>
    private static void Show(float column, float row, SpriteRenderer sprite) => new SceneObject("Sprite") { Position = Place(column, row) }.Add(sprite).IsLit = row > 1;
}
