using System.Numerics;
using Drossmere.Engine.Graphics.Device;
using Drossmere.Engine.Interface.Drawing;
using Raylib_cs;

namespace Drossmere.Engine.Graphics;

/// <summary>Draws an app's world through its cameras, then its interface, into the window.</summary>
public sealed class Renderer : IDisposable
{
    private readonly App app;
    private readonly RenderWorld world;
    private readonly SceneDrawer drawer;
    private readonly PictureStore pictures = new();
    private readonly InterfacePainter interfacePainter = new();
    private readonly DrawList stillList = new() { IsStill = true };
    private readonly DrawList movingList = new();
    private readonly CopyBuffer still = new();
    private readonly CopyBuffer moving = new();
    private RestingPicture? resting;
    private FinePicture? whole;

    public Renderer(App app)
    {
        this.app = app;
        world = app.Get<RenderWorld>();
        drawer = new SceneDrawer(world.Values);
    }

    /// <summary>Draws everything that is seen now into the window.</summary>
    public void Draw(int width, int height)
    {
        Rlgl.DrawRenderBatchActive();
        foreach (var camera in world.Cameras)
        {
            if (world.Quality == Quality.Low)
            {
                DrawResting(camera, width, height);
            }
            else
            {
                DrawWhole(camera, width, height);
            }
        }

        app.Get<Painter>().PaintAll();
        interfacePainter.Paint(world.Interface, pictures, world.Values, new Vector2(width, height));
        drawer.Models.EndFrame();
        pictures.EndFrame();
    }

    public void Dispose()
    {
        foreach (var part in new IDisposable?[] { drawer, pictures, interfacePainter, still, moving, resting, whole })
        {
            part?.Dispose();
        }
    }

    /// <summary>Adds only what moves to the kept picture of what stands still.</summary>
    private void DrawResting(Camera camera, int width, int height)
    {
        if (resting is null || (resting.Width, resting.Height) != (width, height))
        {
            resting?.Dispose();
            resting = new RestingPicture(drawer, width, height);
        }

        resting.Update(camera, camera.Light ?? world.Light, world);
        Canvas.Bind(null, width, height);
        resting.Restore();

        world.Collect(world.Moving, camera, movingList);
        moving.Upload(movingList);
        LightValues.Set(world.Values, resting.Light, camera, new Vector2(width, height));
        LightValues.Set(world.Values, resting.Shadows);
        world.Values.Set("ownVignette", resting.Light.Vignette);
        drawer.BeginSolid(resting.Shadows, 1);
        if (resting.Version != world.StillVersion)
        {
            world.Collect(world.Still, camera, stillList, newerThan: resting.Version);
            still.Upload(stillList);
            still.Draw(drawer.Models, Blend.Solid);
        }

        moving.Draw(drawer.Models, Blend.Solid);
        drawer.DrawSoft(moving);
        Rlgl.DisableDepthTest();
    }

    private void DrawWhole(Camera camera, int width, int height)
    {
        if (whole is null || (whole.Width, whole.Height) != (width, height))
        {
            whole?.Dispose();
            whole = new FinePicture(drawer, width, height, FinePicture.Effort.For(world.Quality));
        }

        world.Collect(world.Still, camera, stillList);
        world.Collect(world.Moving, camera, movingList);
        still.Upload(stillList);
        moving.Upload(movingList);
        whole.Begin([still, moving], keepShadows: false);
        whole.Advance(camera, camera.Light ?? world.Light, null);
    }
}
