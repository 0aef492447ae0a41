using System.Numerics;
using Drossmere.Engine.Graphics.Device;
using Raylib_cs;

namespace Drossmere.Engine.Graphics;

/// <summary>Draws an app's world through its cameras, then its interface, into the window.</summary>
public sealed class Renderer : IDisposable
{
    private readonly RenderWorld world;
    private readonly ModelStore models = new();
    private readonly PictureStore pictures = new();
    private readonly InterfacePainter interfacePainter = new();
    private readonly ShaderProgram lit = new("lit.vert", "lit.frag", "#define SHADOW_REACH 0");
    private readonly ShaderProgram soft = new("soft.vert", "soft.frag");
    private readonly ShaderProgram sky = new("picture.vert", "sky.frag");
    private readonly uint emptyArray = Rlgl.LoadVertexArray();
    private readonly DrawList stillList = new() { IsStill = true };
    private readonly DrawList movingList = new();
    private readonly CopyBuffer still = new();
    private readonly CopyBuffer moving = new();

    public Renderer(App app) => world = app.Get<RenderWorld>();

    /// <summary>Draws everything that is seen now into the window.</summary>
    public void Draw(int width, int height)
    {
        Rlgl.DrawRenderBatchActive();
        foreach (var camera in world.Cameras)
        {
            Draw(camera, width, height);
        }

        interfacePainter.Paint(world.Interface, pictures, world.Values, new Vector2(width, height));
        models.EndFrame();
        pictures.EndFrame();
    }

    public void Dispose()
    {
        foreach (var part in new IDisposable[] { models, pictures, interfacePainter, lit, soft, sky, still, moving })
        {
            part.Dispose();
        }

        Rlgl.UnloadVertexArray(emptyArray);
    }

    private static void Collect(IReadOnlyList<Drawable> drawables, Camera camera, DrawList list)
    {
        list.Clear();
        for (var i = 0; i < drawables.Count; i++)
        {
            if (camera.SeesLayer(drawables[i].Object.Layer))
            {
                drawables[i].Collect(list);
            }
        }
    }

    private void Draw(Camera camera, int width, int height)
    {
        var size = new Vector2(width, height);
        Collect(world.Still, camera, stillList);
        Collect(world.Moving, camera, movingList);
        still.Upload(stillList);
        moving.Upload(movingList);

        LightValues.Set(world.Values, camera.Light ?? world.Light, camera, size);
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        sky.Use(world.Values);
        Rlgl.EnableVertexArray(emptyArray);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();

        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        lit.Use(world.Values);
        still.Draw(models, Blend.Solid);
        moving.Draw(models, Blend.Solid);

        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthMask();
        soft.Use(world.Values);
        still.Draw(models, Blend.Soft);
        moving.Draw(models, Blend.Soft);
        Rlgl.SetBlendMode(BlendMode.Additive);
        still.Draw(models, Blend.Light);
        moving.Draw(models, Blend.Light);
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
        Rlgl.DisableShader();
    }
}
