/*
 * Checks that a sprite painted from its recording looks the same, byte for byte, as one painted
 * from its source. One sprite comes from an SVG and one from pixels with an outline; Paint draws
 * whatever Record returns into a bitmap.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using SkiaSharp;

namespace Drossmere.Engine.Tests.Interface;

public sealed class SpriteTests
{
    private static readonly Vector2 Size = new(20);

    private static readonly Sprite Drawing = Sprite.FromSvg("drawing", Size, static () => """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 10 10">
          <linearGradient id="g"><stop offset="0" stop-color="#FF0000"/><stop offset="1" stop-color="#0000FF"/></linearGradient>
          <circle cx="5" cy="5" r="4" fill="url(#g)"/>
        </svg>
        """);

    private static readonly Sprite Pixels = Sprite.FromPixels("pixels", Size, static () =>
    {
        var picture = new PixelPicture(40, 40);
        // At four values a pixel a row has 160, so the fill covers rows 10 to 29 and leaves ten
        // empty ones above and below.
        picture.Pixels.AsSpan(40 * 40, 40 * 80).Fill(200);
        return picture;
    }, outline: 2, outlineColour: 0x00FF00);

    public static TheoryData<string> Names => ["drawing", "pixels"];

    [Theory]
    [MemberData(nameof(Names))]
    public void ARecordingPaintsWhatItsPictureDoes(string name)
    {
        var sprite = name == Drawing.Name ? Drawing : Pixels;
        var recording = sprite.Record();
        var painted = Paint(sprite);
        // Without this, two empty bitmaps would pass as equal.
        Assert.Contains(painted, part => part > 0);
        // This sprite has no source but the recording. The next two get none, or one cut off after
        // 20 bytes, and must fall back on their own source.
        Assert.Equal(painted, Paint(new Sprite(name, Size).Recorded(() => recording)));
        Assert.Equal(painted, Paint(sprite.Recorded(() => null)));
        Assert.Equal(painted, Paint(sprite.Recorded(() => recording[..20])));
    }

    private static byte[] Paint(Sprite sprite)
    {
        using var bitmap = new SKBitmap(30, 30, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        // The sprite's 20 units fill the 30 pixels exactly.
        canvas.Scale(1.5f);
        using var picture = SKPicture.Deserialize(sprite.Record());
        canvas.DrawPicture(picture);
        return bitmap.Bytes;
    }
}
