/*
 * Paints a portrait of each house on the road from the models that Land gives for it.
 */
using Drossmere.Content.Landscape;
using Drossmere.Content.Tables;
using Drossmere.Engine.Interface;

namespace Drossmere.Content.Icons;

/// <summary>Pictures of the houses of the road, as they stand on the map.</summary>
internal static class HousePictures
{
    private const int Pixels = 480;
    private const float OutlineWidth = 3;

    private static readonly Vector2 Size = new(400);

    /// <summary>
    /// Each pass through this makes new sprites. Show gets the level less one, so the house of
    /// level 1 asks Land for number 0.
    /// </summary>
    public static IEnumerable<Sprite> All => Road.Houses.Select(static house => Sprite.FromPixels(Names.Portrait(house.Id), Size, () => Show(house.Level - 1), OutlineWidth, Paint.Ink));

    private static PixelPicture Show(int house)
    {
        var life = new StillLife { Turn = new(18, 26) };
        foreach (var model in Land.Portrait(house))
        {
            life.Add(model, Matrix4x4.Identity, default);
        }

        return life.Paint(Pixels);
    }
}
