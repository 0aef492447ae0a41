using System.Numerics;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>The shadows that moving things throw on the kept picture of what stands still.</summary>
internal sealed class MovingShadows(SceneDrawer drawer) : IDisposable
{
    private const int Size = 768;

    /// <summary>A sun so much weaker than all other light is not worth the work.</summary>
    private const float Faintest = 0.45f;

    /// <summary>Above that its shadows grow darker little by little, so that nobody sees them come and go.</summary>
    private const float Fading = 0.25f;

    private readonly ShaderProgram program = drawer.GetProgram("tiles.vert", "castshade.frag", "#define SHADOW_REACH 1");
    private readonly RenderTarget map = new(Size, Size, hasColour: false);
    private Vector3 shade;
    private Vector3 sun;

    /// <summary>Sees from the sun what moves, in the same way as the still things were seen; false when no shadow would show.</summary>
    public bool Prepare(Daylight light, ShadowMap still, CopyBuffer moving)
    {
        // Lamps make up for the sun after dark.
        shade = light.Above + (light.Fill * 0.3f) + (light.Lamps * light.LampLevel * 0.1f);
        sun = light.Sun * MathF.Max(0, light.SunDirection.Y);
        var strength = (sun.Y / shade.Y) - Faintest;
        if (strength < 0)
        {
            return false;
        }

        sun *= MathF.Min(1, strength / Fading);

        drawer.Values.Set("viewProjection", still.Projection);
        map.Bind();
        drawer.BeginDepth();
        Rlgl.ClearScreenBuffers();
        moving.Draw(drawer.RoughModels, Blend.Solid, onlyCasters: true);
        return true;
    }

    /// <summary>Darkens what is bound, a picture of the camera whose depth is given, within the tiles.</summary>
    public void Cast(Camera camera, ShadowMap still, uint depths, Tiles tiles)
    {
        Matrix4x4.Invert(camera.View * camera.Projection, out var back);
        drawer.Values.Set("fromPicture", back);
        drawer.Values.Set("sunProjection", still.Projection);
        drawer.Values.Set("groundShade", shade);
        drawer.Values.Set("groundSun", sun);
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Multiplied);
        program.Use(drawer.Values);
        program.SetTexture("depths", depths, 0);
        program.SetTexture("stillShadows", still.Depth, 1);
        program.SetTexture("movingShadows", map.Depth, 2);
        tiles.Cover();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    public void Dispose() => map.Dispose();
}
