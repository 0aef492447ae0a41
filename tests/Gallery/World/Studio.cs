using System.Numerics;
using Drossmere.Content;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Gallery.World;

/// <summary>A sunny room without walls in which things of the world are photographed.</summary>
internal static class Studio
{
    private static readonly Daylight Light = Daylight.Day with
    {
        Haze = 0,
        Vignette = 0,
        SkyTop = 0xF6E3BF,
        SkyMiddle = 0xFBEDD3,
        SkyBottom = 0xF6E3BF,
        SkyGlow = default,
    };

    /// <summary>Looks at a point from the front, a little from above, and sees so many units from top to bottom.</summary>
    public static void Camera(Vector3 target, float height, float pitch = 15, float yaw = 0)
    {
        const float distance = 80;
        var world = App.Current.Get<RenderWorld>();
        world.Light = Light;

        // As fine as with a graphics card, however long it takes.
        world.Quality = Quality.High;
        var way = Vector3.Transform(Vector3.UnitZ, Turning.FromDegrees(-pitch, yaw, 0));
        var camera = new SceneObject("Camera") { LocalPosition = target + (way * distance) };
        camera.LookAt(target);
        camera.Add(new Camera { FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(height / 2 / distance)), FocusDistance = distance, Near = 50, Far = 120 });
    }

    public static SceneObject Show(string name, Func<Shape> shape, Vector3 place)
    {
        var thing = new SceneObject(name) { LocalPosition = place };
        var scenery = new Scenery($"Gallery {name}", shape);
        thing.Add(new SceneryRenderer { Scenery = scenery });
        thing.Add(new MovingPartsRenderer { Scenery = scenery });
        return thing;
    }

    /// <summary>Broad steps on which rows of things stand, the first row on top.</summary>
    public static Vector3 OnSteps(int number, int columns, int rows, float width, float height) => new(
        ((number % columns) + 0.5f - (columns / 2f)) * width,
        (rows - 1 - (number / columns)) * height,
        (number / columns) - rows);

    public static Shape Steps(int columns, int rows, float width, float height) => Shapes.Each(rows, row =>
        Shapes.Box((columns * width) + 6, height + 0.4f, 1, Paint.Paper, 0.03f).At(0, ((rows - 1 - row) * height) - height - 0.4f, row - rows + 0.1f));
}
