using System.Numerics;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>
/// A whole picture with shadows, smooth edges and glow. It can be painted in one go, or a little in every frame where
/// the processor has to draw.
/// </summary>
internal sealed class FinePicture(SceneDrawer drawer, int width, int height, FinePicture.Effort effort) : IDisposable
{
    private readonly ShaderProgram finish = new("picture.vert", "finish.frag");
    private readonly RenderTarget scene = new(width * effort.Fineness, height * effort.Fineness);
    private readonly Glow glow = new(drawer, width, height);
    private readonly ShadowMap shadows = new(effort.ShadowSize);
    private readonly List<CopyBuffer> lists = [];
    private Stage stage;
    private int list;
    private int next;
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
        (list, next) = (0, 0);
    }

    /// <summary>Paints on until so many triangles are drawn; true when the picture is complete in <paramref name="result"/>, or in the window.</summary>
    public bool Advance(Camera camera, Daylight light, RenderTarget? result, int triangles = int.MaxValue)
    {
        if (stage == Stage.Shadows)
        {
            PaintShadows(light, camera.Focus, ref triangles);
        }

        if (stage == Stage.Scene)
        {
            PaintScene(camera, light, ref triangles);
        }

        if (stage == Stage.Finish && triangles > 0)
        {
            Finish(light, result);
        }

        return stage == Stage.Done;
    }

    public void Dispose()
    {
        foreach (var part in new IDisposable[] { finish, scene, glow, shadows })
        {
            part.Dispose();
        }
    }

    private void PaintShadows(Daylight light, Vector3 focus, ref int triangles)
    {
        hasShadows &= !shadows.Aim(light.SunDirection, focus);
        if (!hasShadows)
        {
            drawer.Values.Set("viewProjection", shadows.Projection);
            shadows.Bind();
            drawer.BeginDepth();
            if (!PaintLists(ref triangles, onlyCasters: true))
            {
                return;
            }
        }

        hasShadows = true;
        stage = Stage.Scene;
    }

    private void PaintScene(Camera camera, Daylight light, ref int triangles)
    {
        LightValues.Set(drawer.Values, light, camera, new Vector2(scene.Width, scene.Height));
        LightValues.Set(drawer.Values, shadows);
        drawer.Values.Set("ownVignette", 0);
        scene.Bind();
        if ((list, next) == (0, 0))
        {
            Rlgl.EnableDepthMask();
            Rlgl.ClearScreenBuffers();
            drawer.DrawSky();
        }

        drawer.BeginSolid(shadows, effort.ShadowReach);
        if (PaintLists(ref triangles, onlyCasters: false))
        {
            foreach (var models in lists)
            {
                drawer.DrawSoft(models);
            }

            stage = Stage.Finish;
        }
    }

    /// <summary>Goes through the lists from where it stopped; true at their end.</summary>
    private bool PaintLists(ref int triangles, bool onlyCasters)
    {
        if (onlyCasters && (list, next) == (0, 0))
        {
            Rlgl.ClearScreenBuffers();
        }

        while (list < lists.Count)
        {
            if (!lists[list].Draw(drawer.Models, Blend.Solid, ref next, ref triangles, onlyCasters))
            {
                return false;
            }

            (list, next) = (list + 1, 0);
        }

        list = 0;
        return true;
    }

    private void Finish(Daylight light, RenderTarget? result)
    {
        glow.Spread(scene, onlyGlowing: true);
        Canvas.Bind(result, width, height);
        Rlgl.ClearScreenBuffers();
        drawer.Values.Set("finish", new Vector2(light.Bloom, light.Vignette));
        drawer.Values.Set("edgeStep", effort.Fineness > 2 ? Vector2.One / new Vector2(scene.Width, scene.Height) : Vector2.Zero);
        finish.Use(drawer.Values);
        finish.SetTexture("picture", scene.Colour, 0);
        finish.SetTexture("depths", scene.Depth, 1);
        finish.SetTexture("nearGlow", glow.Near, 2);
        finish.SetTexture("farGlow", glow.Far, 3);
        drawer.Canvas.Cover(withDepth: result is not null);
        stage = Stage.Done;
    }

    /// <summary>How much work goes into a picture.</summary>
    /// <param name="Fineness">Pixels drawn for one that is shown, in each direction.</param>
    /// <param name="ShadowSize">Side of the shadow map.</param>
    /// <param name="ShadowReach">How far around a place shadows are read.</param>
    internal readonly record struct Effort(int Fineness, int ShadowSize, int ShadowReach)
    {
        public static Effort For(Quality quality) => quality == Quality.High ? new(2, 4096, 3) : new(2, 2048, 2);
    }
}
