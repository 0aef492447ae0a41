/*
 * Pastes picture files into one PNG grid whose cell is the first picture's size plus a gap, so the
 * list must hold at least one file, and larger pictures would run into their neighbours.
 */
using SkiaSharp;

namespace Drossmere.Gallery;

/// <summary>Several pictures on one, upright ones in a row, wide ones in two.</summary>
internal static class ContactSheet
{
    private const int Gap = 6;

    public static void Write(IReadOnlyList<string> files, string path)
    {
        var pictures = files.Select(SKBitmap.Decode).ToArray();
        var (width, height) = (pictures[0].Width + Gap, pictures[0].Height + Gap);
        var columns = width < height ? pictures.Length : (pictures.Length + 1) / 2;
        // Rounds the rows up and drops the gap after the last cell: three wide pictures give two
        // columns and (3 + 2 - 1) / 2 = 2 rows.
        using var sheet = new SKBitmap((columns * width) - Gap, ((pictures.Length + columns - 1) / columns * height) - Gap);
        using (var canvas = new SKCanvas(sheet))
        {
            for (var i = 0; i < pictures.Length; i++)
            {
                canvas.DrawBitmap(pictures[i], i % columns * width, i / columns * height, SKSamplingOptions.Default);
                pictures[i].Dispose();
            }
        }

        using var file = File.Create(path);
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}
