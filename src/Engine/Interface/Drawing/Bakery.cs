using System.Numerics;
using SkiaSharp;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>What a white box looks like before it is coloured and stretched; all measures in pixels.</summary>
/// <param name="Rim">Width of a hollow frame; solid when zero.</param>
/// <param name="Softness">Width over which its edge fades.</param>
/// <param name="IsInner">Whether it is the shade that the box's edges throw into it.</param>
internal readonly record struct BoxShape(float TopLeft, float TopRight, float BottomRight, float BottomLeft, float Rim, float Softness, bool IsInner)
{
    public float LargestRadius => MathF.Max(MathF.Max(TopLeft, TopRight), MathF.Max(BottomLeft, BottomRight));

    /// <summary>Measures so near that nobody sees a difference share one picture.</summary>
    public BoxShape Rounded() => new(Half(TopLeft), Half(TopRight), Half(BottomRight), Half(BottomLeft), Half(Rim * 2) / 2, Half(Softness), IsInner);

    private static float Half(float value) => MathF.Round(value * 2) / 2;
}

/// <summary>A box in the atlas that can be stretched: its corners keep their size.</summary>
/// <param name="Overhang">How far it reaches beyond the box itself.</param>
/// <param name="Corner">Size of a corner, measured from the box's edge.</param>
/// <param name="Grain">Pixels of the screen to one of the atlas; soft things need no fine picture.</param>
internal readonly record struct BakedBox(AtlasPiece Piece, float Overhang, float Corner, float Grain);

/// <summary>A letter in the atlas and where its upper left corner lies, seen from its place on the line.</summary>
internal readonly record struct BakedGlyph(PixelArea Piece, Vector2 Corner);

/// <summary>Paints letters, boxes and pictures into the atlas when they are first needed at a size.</summary>
internal sealed class Bakery
{
    private static readonly float[] GreyMatrix =
    [
        0.30f, 0.42f, 0.13f, 0, 0.10f,
        0.30f, 0.42f, 0.13f, 0, 0.09f,
        0.30f, 0.42f, 0.13f, 0, 0.075f,
        0, 0, 0, 1, 0,
    ];

    /// <summary>Pixels of the atlas that a corner takes at most: the larger ones of a huge window are enlarged.</summary>
    private const int LargestCorner = 480;

    private readonly Dictionary<BoxShape, BakedBox> boxes = [];
    private readonly Dictionary<GlyphKey, BakedGlyph> glyphs = [];
    private readonly Dictionary<(Sprite Sprite, int Width, int Height, bool IsGrey), AtlasPiece> sprites = [];
    private int version;

    /// <summary>A letter at a size; looked up for every letter that is painted.</summary>
    private readonly record struct GlyphKey(Face Face, int Id, int Size, int Outline, int Shift);

    public Atlas Atlas { get; } = App.Current.Get<Atlas>();

    public AtlasPiece White { get; private set; }

    /// <summary>Forgets what a cleared atlas held; call it before looking anything up.</summary>
    public void Follow()
    {
        if (version == Atlas.Version && White.Width > 0)
        {
            return;
        }

        version = Atlas.Version;
        boxes.Clear();
        glyphs.Clear();
        sprites.Clear();
        White = Atlas.Add(4, 4, static canvas => canvas.Clear(SKColors.White));
    }

    public BakedBox Box(BoxShape shape)
    {
        shape = shape.Rounded();
        return boxes.TryGetValue(shape, out var known) ? known : boxes[shape] = Bake(shape);
    }

    /// <param name="size">Size of the letters in pixels.</param>
    /// <param name="outline">Width of the line around the letter in pixels.</param>
    /// <param name="shift">Quarters of a pixel that the letter stands to the right.</param>
    public BakedGlyph Glyph(Face face, ushort id, float size, float outline, int shift)
    {
        var key = new GlyphKey(face, id, (int)(size * 4), (int)(outline * 8), shift);
        return glyphs.TryGetValue(key, out var known) ? known : glyphs[key] = Bake(face, id, size, outline, shift / 4f);
    }

    public AtlasPiece Sprite(Sprite sprite, int width, int height, bool isGrey)
    {
        var key = (sprite, Math.Clamp(width, 1, Atlas.LargestPiece), Math.Clamp(height, 1, Atlas.LargestPiece), isGrey);
        return sprites.TryGetValue(key, out var known) ? known : sprites[key] = Bake(sprite, key.Item2, key.Item3, isGrey);
    }

    private BakedBox Bake(BoxShape shape)
    {
        var reach = shape.Softness * 1.15f;
        var corner = MathF.Ceiling(MathF.Max(shape.LargestRadius, shape.Rim) + reach);
        var grain = MathF.Max(shape.Softness > 8 ? MathF.Min(24, shape.Softness / 5) : 1, corner / LargestCorner);
        var overhang = shape.IsInner || shape.Softness == 0 ? 1 : reach + grain;
        var half = (int)MathF.Ceiling((overhang + corner + 1) / grain);
        var side = (2 * half) + 1;
        var piece = Atlas.Add(side, side, canvas =>
        {
            canvas.Scale(1 / grain);
            Paint(canvas, shape, side * grain, overhang);
        });
        return new BakedBox(piece, overhang, (half * grain) - overhang, grain);
    }

    private BakedGlyph Bake(Face face, ushort id, float size, float outline, float shift)
    {
        using var path = face.Outline(id, size);
        if (path is null)
        {
            return default;
        }

        var stroke = (outline * 2) + (face.Thickening * size);
        var bounds = path.Bounds;
        bounds.Offset(shift, 0);
        bounds.Inflate((stroke / 2) + 1, (stroke / 2) + 1);
        var (left, top) = ((int)MathF.Floor(bounds.Left), (int)MathF.Floor(bounds.Top));
        var piece = Atlas.Add((int)MathF.Ceiling(bounds.Right) - left, (int)MathF.Ceiling(bounds.Bottom) - top, canvas =>
        {
            canvas.Translate(shift - left, -top);
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true, StrokeWidth = stroke, StrokeJoin = SKStrokeJoin.Round };
            paint.Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            canvas.DrawPath(path, paint);
        });
        return new BakedGlyph(new PixelArea(piece.X, piece.Y, piece.X + piece.Width, piece.Y + piece.Height), new Vector2(left, top));
    }

    private AtlasPiece Bake(Sprite sprite, int width, int height, bool isGrey) => Atlas.Add(width, height, canvas =>
    {
        canvas.Scale(width / sprite.Size.X, height / sprite.Size.Y);
        using var filter = isGrey ? SKColorFilter.CreateColorMatrix(GreyMatrix) : null;
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        sprite.Paint(canvas);
        canvas.Restore();
    });

    private static void Paint(SKCanvas canvas, BoxShape shape, float side, float overhang)
    {
        using var box = new SKRoundRect();
        box.SetRectRadii(new SKRect(overhang, overhang, side - overhang, side - overhang), [Corner(shape.TopLeft), Corner(shape.TopRight), Corner(shape.BottomRight), Corner(shape.BottomLeft)]);
        using var blur = shape.Softness > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, shape.Softness / 2) : null;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, MaskFilter = blur };
        if (shape.IsInner)
        {
            canvas.ClipRoundRect(box, SKClipOperation.Intersect, antialias: true);
            using var around = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
            around.AddRect(new SKRect(-200, -200, side + 200, side + 200));
            around.AddRoundRect(box);
            using var path = around.Detach();
            canvas.DrawPath(path, paint);
        }
        else if (shape.Rim > 0)
        {
            using var hole = new SKRoundRect(box);
            hole.Deflate(shape.Rim, shape.Rim);
            canvas.DrawRoundRectDifference(box, hole, paint);
        }
        else
        {
            canvas.DrawRoundRect(box, paint);
        }

        static SKPoint Corner(float radius) => new(radius, radius);
    }
}
