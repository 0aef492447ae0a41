/*
 * Each call of Draw fills a still and a moving list, from the world or from the camera's own
 * subject, uploads both and lets the picture draw from those buffers.
 */
namespace Drossmere.Engine.Graphics.Device;

/// <summary>Draws everything anew in every frame, as a graphics card likes it.</summary>
internal sealed class WholeView(SceneDrawer drawer, RenderWorld world, int width, int height, Quality quality) : ICameraView
{
    private readonly FinePicture picture = new(drawer, width, height, FinePicture.Effort.For(quality));
    /// <summary>
    /// Solid copies added here carry 0 as their last number; those in movingList carry 1 plus their
    /// flash, so 1.5 for 0.5.
    /// </summary>
    private readonly DrawList stillList = new() { IsStill = true };
    private readonly DrawList movingList = new();
    private readonly CopyBuffer still = new();
    private readonly CopyBuffer moving = new();

    public int Width => width;

    public int Height => height;

    public void Draw(Camera camera, RenderTarget? result, bool inOneGo)
    {
        if (camera.Subject is { } show)
        {
            // Both are emptied though only one is refilled, or moving things of the world would
            // appear beside the subject.
            stillList.Clear();
            movingList.Clear();
            show(stillList);
        }
        else
        {
            world.Collect(world.Still, camera, stillList);
            world.Collect(world.Moving, camera, movingList);
        }

        still.Upload(stillList);
        moving.Upload(movingList);
        picture.Begin([still, moving], keepShadows: false);
        picture.Advance(camera, camera.Light ?? world.Light, result);
    }

    /// <summary>
    /// The drawer and the world were handed in and are left alone.
    /// </summary>
    public void Dispose()
    {
        picture.Dispose();
        still.Dispose();
        moving.Dispose();
    }
}
