using System.Numerics;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>Draws sky and models with the scene's light into whatever is bound.</summary>
internal sealed class SceneDrawer(ShaderValues values) : IDisposable
{
    private const int ShadowSlot = 5;

    private readonly ShaderProgram depth = new("depth.vert", "depth.frag");
    private readonly ShaderProgram soft = new("soft.vert", "soft.frag");
    private readonly ShaderProgram sky = new("picture.vert", "sky.frag");
    private readonly ShaderProgram?[] lit = new ShaderProgram?[4];

    public ShaderValues Values => values;

    public ModelStore Models { get; } = new();

    /// <summary>The same models with fewer corners, for what must be drawn quickly.</summary>
    public ModelStore CoarseModels { get; } = new();

    /// <summary>Their rough shapes, for shadows that move.</summary>
    public ModelStore RoughModels { get; } = new() { Grain = 0.03f, IsOnlyShape = true };

    public Canvas Canvas { get; } = new();

    public void DrawSky()
    {
        sky.Use(values);
        Canvas.Cover();
    }

    /// <summary>Gets ready for solid models, whose shadows are the softer the farther they are read.</summary>
    public void BeginSolid(ShadowMap shadows, int shadowReach)
    {
        var program = lit[shadowReach] ??= new ShaderProgram("lit.vert", "lit.frag", $"#define SHADOW_REACH {shadowReach}");
        BeginSolid(program);
        program.SetTexture("shadowMap", shadows.Depth, ShadowSlot);
    }

    /// <summary>Gets ready for models of which only the depth matters.</summary>
    public void BeginDepth() => BeginSolid(depth);

    /// <summary>Draws discs of shade and cones of light over what is solid.</summary>
    public void DrawSoft(CopyBuffer copies)
    {
        const int lessSourceAlpha = 0x0303, one = 1;
        Rlgl.EnableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        DrawSoft(copies, Blend.Soft, lessSourceAlpha);
        DrawSoft(copies, Blend.Light, one);
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
    }

    public void Dispose()
    {
        foreach (var part in new IDisposable?[] { depth, soft, sky, Models, CoarseModels, RoughModels, Canvas }.Concat(lit))
        {
            part?.Dispose();
        }
    }

    private void DrawSoft(CopyBuffer copies, Blend blend, int remains)
    {
        const int sourceAlpha = 0x0302, zero = 0, one = 1, add = 0x8006;
        // The picture's alpha tells what glows; it stays as it is.
        Rlgl.SetBlendFactorsSeparate(sourceAlpha, remains, zero, one, add, add);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
        values.Set("isLight", blend == Blend.Light ? 1 : 0);
        // Only now: a new blend mode makes the library put its own program in the place of ours.
        soft.Use(values);
        copies.Draw(Models, blend);
    }

    private void BeginSolid(ShaderProgram program)
    {
        program.Use(values);
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableColorBlend();
    }
}
