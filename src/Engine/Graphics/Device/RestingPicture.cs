using System.Numerics;
using Rlgl = Raylib_cs.Rlgl;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>
/// All that stands still, as a camera sees it, kept with its depth so that a frame only adds what moves. While the
/// camera turns it is drawn quickly; once the camera rests it is painted finely, a little in every frame.
/// </summary>
internal sealed class RestingPicture(SceneDrawer drawer, int width, int height) : IDisposable
{
    private const int FramesUntilRest = 8;

    /// <summary>Triangles a frame for a change that nobody waits for, such as the hour's.</summary>
    private const int CalmPace = 8000;

    /// <summary>Triangles a frame while the picture is coarse or shows what is no longer there.</summary>
    private const int QuickPace = 30000;

    private readonly FinePicture fine = new(drawer, width, height, FinePicture.Effort.For(Quality.Low));
    private readonly ShaderProgram restore = new("picture.vert", "restore.frag");
    private readonly DrawList list = new() { IsStill = true };
    private readonly CopyBuffer models = new();
    private RenderTarget shown = new(width, height);
    private RenderTarget next = new(width, height);
    private Matrix4x4 view;
    private Daylight? nextLight;
    private int nextVersion;
    private int restedFrames;
    private bool isFine;

    public int Width => width;

    public int Height => height;

    /// <summary>The light in which it was painted.</summary>
    public Daylight Light { get; private set; } = Daylight.Day;

    /// <summary>The state of the still things that it shows.</summary>
    public int Version { get; private set; } = -1;

    public ShadowMap Shadows => fine.Shadows;

    /// <summary>Brings it up to date with what the camera sees, as far as there is time.</summary>
    public void Update(Camera camera, Daylight light, RenderWorld world)
    {
        var nowSeen = camera.View * camera.Projection;
        var isFirst = Version < 0;
        if (nowSeen != view && !isFirst)
        {
            view = nowSeen;
            restedFrames = 0;
            nextLight = null;
            DrawQuickly(camera, light, world);
            return;
        }

        view = nowSeen;
        restedFrames++;
        if (nextLight is null && (isFirst || restedFrames > FramesUntilRest) && !(isFine && Version == world.StillVersion && Light == light))
        {
            nextLight = light;
            var unchanged = Collect(camera, world);
            fine.Begin([models], keepShadows: unchanged);
        }

        if (nextLight is not null && fine.Advance(camera, nextLight, next, isFirst ? int.MaxValue : isFine && Version == world.StillVersion ? CalmPace : QuickPace))
        {
            (shown, next) = (next, shown);
            (Light, Version, isFine, nextLight) = (nextLight, nextVersion, true, null);
        }
    }

    /// <summary>Covers what is bound with it, depth included.</summary>
    public void Restore()
    {
        restore.Use(drawer.Values);
        restore.SetTexture("picture", shown.Colour, 0);
        restore.SetTexture("depths", shown.Depth, 1);
        drawer.Canvas.Cover(withDepth: true);
    }

    public void Dispose()
    {
        foreach (var part in new IDisposable[] { fine, restore, models, shown, next })
        {
            part.Dispose();
        }
    }

    /// <summary>Gathers the still things; true when they are the same as before.</summary>
    private bool Collect(Camera camera, RenderWorld world)
    {
        if (nextVersion == world.StillVersion)
        {
            return true;
        }

        nextVersion = world.StillVersion;
        world.Collect(world.Still, camera, list);
        models.Upload(list);
        return false;
    }

    private void DrawQuickly(Camera camera, Daylight light, RenderWorld world)
    {
        Collect(camera, world);
        LightValues.Set(drawer.Values, light, camera, new Vector2(width, height));
        LightValues.Set(drawer.Values, fine.Shadows);
        drawer.Values.Set("ownVignette", light.Vignette);
        shown.Bind();
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
        drawer.DrawSky();
        drawer.BeginSolid(fine.Shadows, 1);
        models.Draw(drawer.Models, Blend.Solid);
        drawer.DrawSoft(models);
        (Light, Version, isFine) = (light, nextVersion, false);
    }
}
