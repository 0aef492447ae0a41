using System.Numerics;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>
/// How a camera's picture is drawn where the processor has to do it. All that stands still is kept with its depth, and
/// a frame only draws what moves, with smooth edges, in the squares that it touches. While the camera turns all is
/// drawn quickly, at half the size; once it rests the kept picture is painted finely, a little in every frame.
/// </summary>
internal sealed class RestingView : ICameraView
{
    private const int FramesUntilRest = 8;

    /// <summary>Frames that take longer leave less room for painting.</summary>
    private const float LongFrame = 1 / 45f;

    /// <summary>Least and most triangles painted in a frame.</summary>
    private const int LeastPace = 6000;
    private const int MostPace = 60000;

    /// <summary>Windows with more pixels get on without smooth edges on what moves.</summary>
    private const int MostSmoothPixels = 1_000_000;

    /// <summary>What moves is drawn strip by strip, which takes less memory.</summary>
    private const int Strips = 2;

    /// <summary>Keeps discs on the ground from sinking into depths drawn at half the size.</summary>
    private const float CoarseLift = 0.0003f;

    private readonly SceneDrawer drawer;
    private readonly RenderWorld world;
    private readonly bool hasTime;
    private readonly ShaderProgram enlarge;
    private readonly ShaderProgram restoreTiles;
    private readonly ShaderProgram copy;
    private readonly ShaderProgram copyTiles;
    private readonly ShaderProgram shrinkTiles;
    private readonly FinePicture fine;
    private readonly RenderTarget quick;
    private readonly RenderTarget kept;
    private readonly RenderTarget shaded;
    private readonly RenderTarget live;
    private readonly Tiles tiles;
    private readonly Tiles shadedTiles;
    private readonly MovingShadows shadows;
    private readonly DrawList stillList = new() { IsStill = true };
    private readonly DrawList newList = new() { IsStill = true };
    private readonly DrawList movingList = new();
    private readonly CopyBuffer still = new();
    private readonly CopyBuffer news = new();
    private readonly CopyBuffer moving = new();
    private Matrix4x4 seen;
    private Bend bend;
    private Daylight light = Daylight.Day;
    private Daylight? nextLight;
    private int version = -1;
    private int nextVersion = -1;
    private int restedFrames;
    private float pace = 12000;
    private bool isFine;
    private bool hasShadows;

    /// <summary><paramref name="hasTime"/> paints the first picture finely, however long that takes; a window that is dragged larger cannot wait.</summary>
    public RestingView(SceneDrawer drawer, RenderWorld world, int width, int height, bool hasTime)
    {
        (this.drawer, this.world, Width, Height, this.hasTime) = (drawer, world, width, height, hasTime);
        enlarge = drawer.GetProgram("picture.vert", "restore.frag", "#define IS_SMOOTH");
        restoreTiles = drawer.GetProgram("tiles.vert", "restore.frag");
        copy = drawer.GetProgram("picture.vert", "copy.frag");
        copyTiles = drawer.GetProgram("tiles.vert", "copy.frag");
        shrinkTiles = drawer.GetProgram("tiles.vert", "shrink.frag");
        var fineness = width * height > MostSmoothPixels ? 1 : 2;
        fine = new FinePicture(drawer, width, height, FinePicture.Effort.For(Quality.Low));
        quick = new RenderTarget(width / 2, height / 2);
        kept = new RenderTarget(width, height);
        shaded = new RenderTarget(width, height, hasDepth: false);
        live = new RenderTarget(width * fineness, (height * fineness / Strips) + 1);
        tiles = new Tiles(width, height);
        shadedTiles = new Tiles(width, height);
        shadows = new MovingShadows(drawer);
    }

    public int Width { get; }

    public int Height { get; }

    public void Draw(Camera camera, RenderTarget? result, bool inOneGo)
    {
        UpdateStill(camera, camera.Light ?? world.Light, inOneGo);
        still.Keep(drawer.Models);
        world.Collect(world.Moving, camera, movingList);
        moving.Upload(movingList);
        newList.Clear();
        if (version != world.StillVersion)
        {
            world.Collect(world.Still, camera, newList, newerThan: version);
        }

        news.Upload(newList);
        hasShadows = !world.IsCrowded && shadows.Prepare(light, fine.Shadows, moving);
        tiles.Mark(movingList, camera);
        tiles.Mark(newList, camera);
        tiles.Gather();
        if (hasShadows)
        {
            shadedTiles.Mark(movingList, camera, light.SunDirection);
            shadedTiles.Mark(newList, camera);
            shadedTiles.Gather();
        }

        if (isFine)
        {
            DrawMovingFinely(camera, result);
        }
        else
        {
            Passes.Bind(result, Width, Height);
            Rlgl.ClearScreenBuffers();
            Restore(enlarge, quick.Colour, quick.Depth);
            drawer.Passes.Cover(withDepth: true);
            if (hasShadows)
            {
                shadows.Cast(camera, fine.Shadows, quick.Depth, shadedTiles);
            }

            drawer.Values.Set("softLift", CoarseLift);
            DrawMoving(camera, new Vector2(Width, Height));
            drawer.Values.Set("softLift", 0);
        }

        if (result is not null)
        {
            Passes.MakeSolid();
        }

        Rlgl.DisableDepthTest();
    }

    public void Dispose()
    {
        foreach (var part in new IDisposable[] { fine, quick, kept, shaded, live, tiles, shadedTiles, shadows, still, news, moving })
        {
            part.Dispose();
        }
    }

    /// <summary>Brings the kept picture up to date with what the camera sees, as far as there is time.</summary>
    private void UpdateStill(Camera camera, Daylight wanted, bool inOneGo)
    {
        var nowSeen = camera.View * camera.Projection;
        inOneGo |= hasTime && version < 0;
        if ((nowSeen, camera.Bend) != (seen, bend) && !inOneGo)
        {
            (seen, bend) = (nowSeen, camera.Bend);
            restedFrames = 0;
            nextLight = null;
            DrawStillQuickly(camera, wanted);
            return;
        }

        (seen, bend) = (nowSeen, camera.Bend);
        restedFrames++;
        var isCurrent = isFine && version == world.StillVersion;
        if (inOneGo || (nextLight is null && restedFrames > FramesUntilRest && !(isCurrent && light == wanted)))
        {
            nextLight = wanted;
            fine.Begin([still], keepShadows: !CollectStill(camera));
        }

        if (nextLight is not null && fine.Advance(camera, nextLight, kept, inOneGo ? int.MaxValue : NextPace(isUrgent: !isCurrent)))
        {
            (light, version, isFine, nextLight) = (nextLight, nextVersion, true, null);
            fine.Rest();
        }
    }

    /// <summary>How many triangles to paint now: as many as let the game run smoothly, fewer for a change that nobody waits for.</summary>
    private int NextPace(bool isUrgent)
    {
        pace = Math.Clamp(pace * (App.Current.Clock.UnscaledFrameTime > LongFrame ? 0.8f : 1.2f), LeastPace, MostPace);
        return (int)(isUrgent ? pace : Math.Max(LeastPace, pace / 4));
    }

    /// <summary>Gathers the still things; true when they are others than before.</summary>
    private bool CollectStill(Camera camera)
    {
        if (nextVersion == world.StillVersion)
        {
            return false;
        }

        nextVersion = world.StillVersion;
        world.Collect(world.Still, camera, stillList);
        still.Upload(stillList);
        still.PutNearestFirst(camera.Object.Position);
        return true;
    }

    private void DrawStillQuickly(Camera camera, Daylight wanted)
    {
        if (CollectStill(camera) || isFine)
        {
            // Shadows stay where they are while the camera turns.
            fine.Begin([still], keepShadows: version == nextVersion);
            fine.PaintShadows(camera, wanted);
        }

        (light, version, isFine) = (wanted, nextVersion, false);
        SetLight(camera, new Vector2(quick.Width, quick.Height));
        quick.Bind();
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
        drawer.DrawSky();
        drawer.BeginSolid(fine.Shadows, 1);
        still.Draw(drawer.Models, Blend.Solid, sight: new Sight(camera));
        drawer.DrawSoft(still);
    }

    private void DrawMovingFinely(Camera camera, RenderTarget? result)
    {
        var ground = kept;
        if (hasShadows)
        {
            ground = shaded;
            shaded.Bind();
            Show(copyTiles, kept);
            shadedTiles.Cover();
            shadows.Cast(camera, fine.Shadows, kept.Depth, shadedTiles);
        }

        Passes.Bind(result, Width, Height);
        Show(copy, kept);
        drawer.Passes.Cover();
        if (hasShadows)
        {
            Show(copyTiles, shaded);
            shadedTiles.Cover();
        }

        for (var strip = 0; strip < Strips; strip++)
        {
            DrawStrip(camera, result, ground, Height * strip / Strips, Height * (strip + 1) / Strips);
        }
    }

    /// <summary>Draws what moves between two rows of the picture.</summary>
    private void DrawStrip(Camera camera, RenderTarget? result, RenderTarget ground, int start, int end)
    {
        var fineness = live.Width / Width;
        var size = new Vector2(Width, Height) * fineness;
        var sight = new Sight(camera, (float)start / Height, (float)end / Height);
        news.Upload(newList, sight);
        moving.Upload(movingList, sight);
        live.Bind();
        Rlgl.Viewport(0, -start * fineness, (int)size.X, (int)size.Y);
        Rlgl.ClearScreenBuffers();
        Passes.Begin(withDepth: true);
        Restore(restoreTiles, ground.Colour, kept.Depth);
        tiles.Cover();
        drawer.Values.Set("pictureStart", start * fineness);
        DrawMoving(camera, size);
        drawer.Values.Set("pictureStart", 0);

        Passes.Bind(result, Width, Height);
        drawer.Values.Set("pictureRows", new Vector2((float)start / Height, size.Y / live.Height));
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(0, start, Width, end - start);
        Show(shrinkTiles, live);
        tiles.Cover();
        Rlgl.DisableScissorTest();
    }

    private void DrawMoving(Camera camera, Vector2 size)
    {
        SetLight(camera, size);
        drawer.BeginSolid(fine.Shadows, 1);
        news.Draw(drawer.Models, Blend.Solid);
        moving.Draw(drawer.Models, Blend.Solid);
        drawer.DrawSoft(news);
        drawer.DrawSoft(moving);
    }

    private void SetLight(Camera camera, Vector2 size)
    {
        LightValues.Set(drawer.Values, light, camera, size);
        LightValues.Set(drawer.Values, fine.Shadows);
        drawer.Values.Set("ownVignette", light.Vignette);
    }

    private void Restore(ShaderProgram program, uint colours, uint depths)
    {
        program.Use(drawer.Values);
        program.SetTexture("picture", colours, 0);
        program.SetTexture("depths", depths, 1);
    }

    private void Show(ShaderProgram program, RenderTarget picture)
    {
        Passes.Begin(withDepth: false);
        program.Use(drawer.Values);
        program.SetTexture("picture", picture.Colour, 0);
    }
}
