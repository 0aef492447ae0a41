using System.Numerics;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>
/// A whole picture with shadows, smooth edges and glow. It can be painted in one go, or a little in every frame where
/// the processor has to draw.
/// </summary>
internal sealed class FinePicture(SceneDrawer drawer, int width, int height, FinePicture.Effort effort) : IDisposable
{
    private readonly ShaderProgram finish = drawer.GetProgram("picture.vert", "finish.frag");
    private readonly Glow glow = new(drawer, width, height);
    private readonly ShadowMap shadows = new(effort.ShadowSize);
    private readonly List<CopyBuffer> lists = [];
    private RenderTarget? scene;
    private Stage stage;
    private int list;
    private (int Run, int Piece) next;
    private bool hasShadows;

    private enum Stage
    {
        Shadows,
        Scene,
        Finish,
        Done,
    }

    public ShadowMap Shadows => shadows;

    /// <summary>Starts anew with these models; <paramref name="keepShadows"/> when nothing that casts shadows has changed.</summary>
    public void Begin(ReadOnlySpan<CopyBuffer> models, bool keepShadows)
    {
        lists.Clear();
        lists.AddRange(models);
        hasShadows &= keepShadows;
        stage = Stage.Shadows;
        (list, next) = (0, default);
    }

    /// <summary>Paints on until so many triangles are drawn; true when the picture is complete in <paramref name="result"/>, or in the window.</summary>
    public bool Advance(Camera camera, Daylight light, RenderTarget? result, int triangles = int.MaxValue)
    {
        scene ??= new RenderTarget(width * effort.Fineness, height * effort.Fineness);
        if (stage == Stage.Shadows)
        {
            // In one go: what moves reads them in the same frame.
            PaintShadows(camera, light);
            triangles /= 2;
        }

        if (stage == Stage.Scene)
        {
            PaintScene(scene, camera, light, triangles);
        }

        if (stage == Stage.Finish)
        {
            Finish(scene, camera, light, result);
        }

        return stage == Stage.Done;
    }

    /// <summary>Paints the shadows if the sun, the camera's aim or the models have changed.</summary>
    public void PaintShadows(Camera camera, Daylight light)
    {
        hasShadows &= !shadows.Aim(light.SunDirection, camera);
        if (!hasShadows)
        {
            drawer.Values.Set("viewProjection", shadows.Projection);
            shadows.Bind();
            drawer.BeginDepth();
            Rlgl.ClearScreenBuffers();
            foreach (var models in lists)
            {
                models.Draw(drawer.Models, Blend.Solid, onlyCasters: true, new Sight(shadows.Projection));
            }
        }

        hasShadows = true;
        stage = Stage.Scene;
    }

    /// <summary>Frees what only painting needs, until the next picture.</summary>
    public void Rest()
    {
        scene?.Dispose();
        scene = null;
    }

    public void Dispose()
    {
        foreach (var part in new IDisposable?[] { scene, glow, shadows })
        {
            part?.Dispose();
        }
    }

    private void PaintScene(RenderTarget target, Camera camera, Daylight light, int triangles)
    {
        LightValues.Set(drawer.Values, light, camera, new Vector2(target.Width, target.Height));
        LightValues.Set(drawer.Values, shadows);
        drawer.Values.Set("ownVignette", 0);
        target.Bind();
        if ((list, next) == (0, default))
        {
            Rlgl.EnableDepthMask();
            Rlgl.ClearScreenBuffers();
            if (camera.HasSky)
            {
                drawer.DrawSky();
            }
        }

        drawer.BeginSolid(shadows, effort.ShadowReach);
        var sight = new Sight(camera);
        while (list < lists.Count)
        {
            if (!lists[list].DrawSome(drawer.Models, sight, ref next, ref triangles))
            {
                return;
            }

            (list, next) = (list + 1, default);
        }

        foreach (var models in lists)
        {
            drawer.DrawSoft(models);
        }

        stage = Stage.Finish;
    }

    private void Finish(RenderTarget source, Camera camera, Daylight light, RenderTarget? result)
    {
        if (camera.PostProcessing)
        {
            glow.Spread(source, onlyGlowing: true);
        }

        Passes.BeginResult(result, width, height);
        drawer.Values.Set("finish", new Vector3(camera.PostProcessing ? light.Bloom : 0, camera.HasSky ? light.Vignette : 0, camera.HasSky ? 0 : 1));
        drawer.Values.Set("edgeStep", effort.Fineness > 2 ? Vector2.One / new Vector2(source.Width, source.Height) : Vector2.Zero);
        finish.Use(drawer.Values);
        finish.SetTexture("picture", source.Colour, 0);
        finish.SetTexture("depths", source.Depth, 1);
        finish.SetTexture("nearGlow", glow.Near, 2);
        finish.SetTexture("farGlow", glow.Far, 3);
        if (camera.HasSky)
        {
            Rlgl.ClearScreenBuffers();
            drawer.Passes.Cover(withDepth: result is not null);
        }
        else
        {
            drawer.Passes.Cover(isLaidOver: result is null);
        }

        stage = Stage.Done;
    }

    /// <summary>How much work goes into a picture.</summary>
    /// <param name="Fineness">Pixels drawn for one that is shown, in each direction.</param>
    /// <param name="ShadowSize">Side of the shadow map.</param>
    /// <param name="ShadowReach">How far around a place shadows are read.</param>
    internal readonly record struct Effort(int Fineness, int ShadowSize, int ShadowReach)
    {
        public static Effort For(Quality quality) => quality switch
        {
            Quality.Low => new(2, 1280, 2),
            Quality.Normal => new(2, 2048, 2),
            _ => new(2, 4096, 3),
        };
    }
}
