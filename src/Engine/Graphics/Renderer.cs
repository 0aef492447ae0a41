/*
 * Runs one frame: it drops outdated views, lets each camera that sees a layer draw into its target
 * or the window, then paints the interface on top. Views are kept per camera from frame to frame,
 * while one set of effects serves all cameras. Both are made on demand and remade when their size
 * no longer fits or the quality changes. Dispose frees them together with the drawer, the pictures
 * and the interface painter.
 */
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
    private readonly Dictionary<Camera, ICameraView> views = [];
    private readonly List<Camera> gone = [];
    private PictureEffects? effects;
    /// <summary>
    /// The quality for which the kept views were made, which may lag behind the world's until
    /// ForgetViews runs.
    /// </summary>
    private Quality quality;

    public Renderer(App app)
    {
        this.app = app;
        world = app.Get<RenderWorld>();
        world.IsWatched = true;
        drawer = new SceneDrawer(world.Values, pictures);
    }

    /// <summary>Draws everything that is seen now into the window; <paramref name="inOneGo"/> takes the time for the finest picture.</summary>
    public void Draw(int width, int height, bool inOneGo = false)
    {
        // Raylib gathers its own drawing in a batch, which must go out before other passes change
        // the state of the graphics card.
        Rlgl.DrawRenderBatchActive();
        ForgetViews();
        for (var i = 0; i < world.Cameras.Count; i++)
        {
            var camera = world.Cameras[i];
            // It keeps its picture until it sees something again.
            if (camera.Layers == 0)
            {
                continue;
            }

            var target = camera.Target is null ? null : pictures.GetTarget(camera.Target, needsDepth: camera.Subject is null);
            // A camera with a target draws at the target's size, and one without at the window's.
            var view = GetView(camera, target?.Width ?? width, target?.Height ?? height);
            if (PictureEffects.AreWanted(camera))
            {
                // The view draws into the effects' source first, and Apply carries the result on
                // to the target, where null stands for the window.
                var effects = GetEffects(view.Width, view.Height);
                view.Draw(camera, effects.Source, inOneGo);
                effects.Apply(camera, target);
            }
            else
            {
                view.Draw(camera, target, inOneGo);
            }
        }

        app.Get<CanvasPainter>().PaintAll();
        // Cameras may have left another target bound, so the window is bound again before the
        // interface goes over their pictures.
        Passes.Bind(null, width, height);
        interfacePainter.Paint(world.Interface, pictures, world.Values, new Vector2(width, height));
        drawer.Models.EndFrame(app.Clock.RealTime);
        drawer.RoughModels.EndFrame(app.Clock.RealTime);
        pictures.EndFrame();
    }

    public void Dispose()
    {
        effects?.Dispose();
        // The views go first, since they were built on the drawer that is freed after them.
        foreach (var part in views.Values.Concat<IDisposable>([drawer, pictures, interfacePainter]))
        {
            part.Dispose();
        }
    }

    private ICameraView GetView(Camera camera, int width, int height)
    {
        if (!views.TryGetValue(camera, out var view) || (view.Width, view.Height) != (width, height))
        {
            // Asked before the new view is assigned: a view that only replaces one of another size
            // does not count as the first.
            var isFirst = view is null;
            view?.Dispose();
            // The kind of view is chosen only here, and stays until the size or quality changes or
            // the camera is switched off.
            views[camera] = view = quality == Quality.Low && camera is { Subject: null, HasSky: true }
                ? new RestingView(drawer, world, width, height, hasTime: isFirst)
                : new WholeView(drawer, world, width, height, quality);
        }

        return view;
    }

    private PictureEffects GetEffects(int width, int height)
    {
        if (effects is null || (effects.Source.Width, effects.Source.Height) != (width, height))
        {
            effects?.Dispose();
            effects = new PictureEffects(drawer, width, height);
        }

        return effects;
    }

    /// <summary>Frees what was kept for cameras that are gone, or for another quality.</summary>
    private void ForgetViews()
    {
        // Cameras to drop are only noted here and removed afterwards, so the dictionary is not
        // changed while it is walked through.
        foreach (var (camera, _) in views)
        {
            if (!camera.IsActiveAndEnabled || quality != world.Quality)
            {
                gone.Add(camera);
            }
        }

        foreach (var camera in gone)
        {
            views.Remove(camera, out var view);
            view!.Dispose();
        }

        if (quality != world.Quality)
        {
            effects?.Dispose();
            effects = null;
        }

        gone.Clear();
        // Set last, because the comparisons above need the old quality, and before GetView, which
        // builds by the new one.
        quality = world.Quality;
    }
}
