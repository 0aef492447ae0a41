using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Landscape;

/// <summary>A house on the map until the camera has taken its first pictures of the land.</summary>
internal sealed class Sketch : Picture
{
    protected override void Draw(Painter painter)
    {
        if (Object.GetAbove<LandPictures>() is not { IsOpen: true })
        {
            base.Draw(painter);
        }
    }
}
