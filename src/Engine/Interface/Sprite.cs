using System.Numerics;
using Drossmere.Engine.Graphics;
using SkiaSharp;
using Svg.Skia;

namespace Drossmere.Engine.Interface;

/// <summary>
/// A named picture of the interface, found through <see cref="Resources"/>. Drawings stay sharp at every size; a live
/// one shows what somebody else, a camera for instance, keeps up to date.
/// </summary>
public sealed class Sprite
{
    private const int LongestSide = 4096;

    private readonly Func<Action<SKCanvas>>? read;
    private readonly Lazy<Action<SKCanvas>>? painting;

    /// <summary>A picture that shows nothing.</summary>
    public Sprite(string name, Vector2 size)
        : this(name, size, null)
    {
    }

    private Sprite(string name, Vector2 size, Func<Action<SKCanvas>>? read)
    {
        Name = name;
        Size = size;
        this.read = read;
        painting = read is null ? null : new Lazy<Action<SKCanvas>>(read);
    }

    public string Name { get; }

    /// <summary>Its own size in units of the interface.</summary>
    public Vector2 Size { get; }

    /// <summary>Widths of the left, lower, right and upper part that do not stretch when it is sliced.</summary>
    public Vector4 Border { get; init; }

    /// <summary>What a live one shows.</summary>
    internal Graphics.PixelPicture? Live { get; private init; }

    /// <summary>Something is drawn into it in every frame.</summary>
    public bool IsLive => Live is not null;

    /// <summary>A drawing, read when it is first seen or when somebody calls <see cref="Read"/>.</summary>
    public static Sprite FromSvg(string name, Vector2 size, Func<string> svg) => new(name, size, () =>
    {
        using var drawing = new SKSvg();
        var read = drawing.FromSvg(svg()) ?? throw new FormatException($"The drawing {name} cannot be read.");
        // Recorded anew, so that nothing holds the drawing's text any longer.
        using var recorder = new SKPictureRecorder();
        var recording = recorder.BeginRecording(new SKRect(0, 0, size.X, size.Y));
        recording.Scale(size.X / read.CullRect.Width, size.Y / read.CullRect.Height);
        recording.DrawPicture(read);
        var picture = recorder.EndRecording();
        return canvas => canvas.DrawPicture(picture);
    });

    /// <summary>A picture that code paints on an area of <paramref name="size"/>.</summary>
    public static Sprite FromPainting(string name, Vector2 size, Action<SKCanvas> paint, Vector4 border = default) => new(name, size, () => paint) { Border = border };

    /// <summary>
    /// A picture in memory, painted when it is first seen; whatever is on it gets an outline. It is kept as a small file,
    /// since people and houses fill 20 MB otherwise.
    /// </summary>
    public static Sprite FromPixels(string name, Vector2 size, Func<PixelPicture> paint, float outline = 0, Colour outlineColour = default) => new(name, size, () =>
    {
        var picture = paint();
        using var painted = SKImage.FromPixelCopy(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul), picture.Pixels);
        using var pixels = painted.PeekPixels();
        var file = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1));
        return canvas =>
        {
            using var image = SKImage.FromEncodedData(file);
            PaintOutlined(canvas, image, size, outline, outlineColour);
        };
    });

    /// <summary>A picture file of any usual kind. None when it is no picture, or larger than any screen.</summary>
    public static Sprite? FromFile(string name, byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec == null || codec.Info is not { Width: > 0 and <= LongestSide, Height: > 0 and <= LongestSide } info)
        {
            return null;
        }

        var size = new Vector2(info.Width, info.Height);
        return new Sprite(name, size, () => canvas =>
        {
            using var image = SKImage.FromEncodedData(file);
            PaintOutlined(canvas, image, size, 0, default);
        });
    }

    /// <summary>Whatever a picture in memory, or a camera's picture, shows at the moment.</summary>
    public static Sprite FromLive(string name, Graphics.PixelPicture picture) => new(name, new Vector2(picture.Width, picture.Height), null) { Live = picture };

    /// <summary>The same picture, but painted from what <see cref="Record"/> answered some time, if it can be found and read.</summary>
    public Sprite Recorded(Func<byte[]?> find) => new(Name, Size, () =>
        find() is { } recording && SKPicture.Deserialize(recording) is { } picture ? canvas => canvas.DrawPicture(picture) : read!())
    {
        Border = Border,
    };

    /// <summary>All that it paints, in a form that is read much faster than a drawing.</summary>
    public byte[] Record()
    {
        using var recorder = new SKPictureRecorder();
        Paint(recorder.BeginRecording(new SKRect(0, 0, Size.X, Size.Y)));
        using var picture = recorder.EndRecording();
        using var recording = picture.Serialize();
        return recording.ToArray();
    }

    /// <summary>The picture as a PNG file.</summary>
    public byte[] ToPng()
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Size.X, (int)Size.Y, SKColorType.Rgba8888, SKAlphaType.Premul));
        Paint(surface.Canvas);
        using var image = surface.Snapshot();
        using var file = image.Encode(SKEncodedImageFormat.Png, quality: 100);
        return file.ToArray();
    }

    /// <summary>Reads the drawing now, on any thread, so that the first picture need not wait for it.</summary>
    public void Read() => _ = painting?.Value;

    /// <summary>Cuts it so that its border keeps its size in a larger area; says into how many parts.</summary>
    /// <param name="unit">Length of one of its own units there.</param>
    public int Slice(in Rect area, float unit, Span<SpritePart> parts)
    {
        var border = Border * unit;
        border *= MathF.Min(1, MathF.Min(area.Width / MathF.Max(unit, border.X + border.Z), area.Height / MathF.Max(unit, border.Y + border.W)));
        Span<float> x = [area.X, area.X + border.X, area.Right - border.Z, area.Right];
        Span<float> y = [area.Y, area.Y + border.Y, area.Top - border.W, area.Top];
        Span<float> u = [0, Border.X / Size.X, 1 - (Border.Z / Size.X), 1];
        Span<float> v = [0, Border.Y / Size.Y, 1 - (Border.W / Size.Y), 1];
        var count = 0;
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var part = new Rect(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]);
                if (part is { Width: > 0, Height: > 0 })
                {
                    parts[count++] = new SpritePart(new Rect(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]), part);
                }
            }
        }

        return count;
    }

    public override string ToString() => Name;

    private static void PaintOutlined(SKCanvas canvas, SKImage image, Vector2 size, float outline, Colour colour)
    {
        const int Steps = 20;
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        var area = new SKRect(0, 0, size.X, size.Y);
        using var ink = SKColorFilter.CreateBlendMode(new SKColor((byte)(colour.R * 255), (byte)(colour.G * 255), (byte)(colour.B * 255)), SKBlendMode.SrcIn);
        using var shade = new SKPaint { ColorFilter = ink };
        for (var i = 0; i < Steps && outline > 0; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / Steps);
            canvas.DrawImage(image, SKRect.Create(area.Left + (cosine * outline), area.Top + (sine * outline), area.Width, area.Height), sampling, shade);
        }

        canvas.DrawImage(image, area, sampling);
    }

    internal void Paint(SKCanvas canvas) => painting?.Value(canvas);
}
