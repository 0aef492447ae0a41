using Drossmere.Content.Landscape;
using Drossmere.Engine.Graphics;

namespace Drossmere.Gallery.World;

/// <summary>The land of the map without its names: two and a half pieces of it at once.</summary>
internal static class MapPage
{
    public static Page Of(float from, int known, Daylight hour) => new(() =>
    {
        App.Current.Get<RenderWorld>().Quality = Quality.High;
        var middle = MapPlan.OnLand(from + 960);
        var eye = new SceneObject("Camera") { LocalPosition = middle + (MapPlan.TowardsViewer * 50) };
        eye.LookAt(middle);
        eye.Add(new Camera
        {
            IsOrthographic = true,
            OrthographicSize = 960 / MapPlan.Scale,
            FocusDistance = 50,
            Near = 10,
            Far = 100,
            Light = Land.Light(hour),
            Subject = list => Land.Show(list, from, 1920, known),
        });
    });
}
