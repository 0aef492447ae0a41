using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>Draws sky and models with the scene's light into whatever is bound.</summary>
internal sealed class SceneDrawer(ShaderValues values, PictureStore pictures) : IDisposable
{
    private const int ShadowSlot = 5;

    private readonly Dictionary<(string, string, string), ShaderProgram> programs = [];
    private readonly ShaderProgram?[] lit = new ShaderProgram?[4];

    public ShaderValues Values => values;

    public ModelStore Models { get; } = new(0.0005f);

    /// <summary>Their rough shapes, for shadows that move.</summary>
    public ModelStore RoughModels { get; } = new(0.03f, isOnlyShape: true);

    public Passes Passes { get; } = new();

    /// <summary>A program that is compiled when somebody first needs it, and kept: a window that is dragged larger has no time for that.</summary>
    public ShaderProgram GetProgram(string vertexFile, string fragmentFile, string definitions = "")
    {
        var key = (vertexFile, fragmentFile, definitions);
        if (!programs.TryGetValue(key, out var program))
        {
            programs[key] = program = new ShaderProgram(vertexFile, fragmentFile, definitions);
        }

        return program;
    }

    public void DrawSky()
    {
        GetProgram("picture.vert", "sky.frag").Use(values);
        Passes.Cover();
    }

    /// <summary>Gets ready for solid models, whose shadows are the softer the farther they are read.</summary>
    public void BeginSolid(ShadowMap shadows, int shadowReach)
    {
        var program = lit[shadowReach] ??= GetProgram("lit.vert", "lit.frag", $"#define SHADOW_REACH {shadowReach}");
        BeginSolid(program);
        program.SetTexture("shadowMap", shadows.Depth, ShadowSlot);
    }

    /// <summary>Gets ready for models of which only the depth matters.</summary>
    public void BeginDepth() => BeginSolid(GetProgram("depth.vert", "depth.frag"));

    /// <summary>Draws discs of shade, cones of light and flat pictures over what is solid.</summary>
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
        copies.FlatPictures.Draw(GetProgram("flat.vert", "flat.frag"), values, pictures);
    }

    public void Dispose()
    {
        foreach (var part in programs.Values.Concat<IDisposable>([Models, RoughModels, Passes]))
        {
            part.Dispose();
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
        GetProgram("soft.vert", "soft.frag").Use(values);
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
