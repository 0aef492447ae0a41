using System.Numerics;
using System.Reflection;
using System.Text;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>A shader on the graphics card, put together from the engine's own files.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    private readonly uint id;
    private readonly Dictionary<string, int> places = [];
    private int seenVersion = -1;

    /// <summary>Compiles two files; <paramref name="definitions"/> are lines put before their code.</summary>
    public ShaderProgram(string vertexFile, string fragmentFile, string definitions = "")
        => id = Raylib.LoadShaderFromMemory(Read(vertexFile, definitions), Read(fragmentFile, definitions)).Id;

    /// <summary>Draws with it from now on and hands over the shared values that changed since it was last used.</summary>
    public void Use(ShaderValues values)
    {
        Rlgl.EnableShader(id);
        if (seenVersion == values.Version)
        {
            return;
        }

        foreach (var value in values.All)
        {
            if (value.Version <= seenVersion || PlaceOf(value.Name) is not (>= 0 and var place))
            {
                continue;
            }

            var data = value.Data;
            if (value.Kind == ShaderValues.Kind.Matrix)
            {
                // The library hands matrices over by column.
                Rlgl.SetUniformMatrix(place, Matrix4x4.Transpose(data));
            }
            else
            {
                Rlgl.SetUniform(place, &data, (int)ShaderUniformDataType.Float + (int)value.Kind - 1, 1);
            }
        }

        seenVersion = values.Version;
    }

    /// <summary>Lets a sampler read a texture; the program must be in use.</summary>
    public void SetTexture(string name, uint texture, int slot)
    {
        if (PlaceOf(name) is >= 0 and var place)
        {
            Rlgl.ActiveTextureSlot(slot);
            Rlgl.EnableTexture(texture);
            Rlgl.SetUniform(place, &slot, (int)ShaderUniformDataType.Int, 1);
            Rlgl.ActiveTextureSlot(0);
        }
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(id);

    /// <summary>Reads an embedded file with the files that it includes.</summary>
    private static string Read(string file, string definitions)
    {
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream(file)
            ?? throw new FileNotFoundException($"There is no shader file {file}.");
        using var reader = new StreamReader(stream);
        var text = new StringBuilder();
        while (reader.ReadLine() is { } line)
        {
            text.AppendLine(line.StartsWith("#include", StringComparison.Ordinal) ? Read(line.Split('"')[1], "") : line);
            if (line.StartsWith("#version", StringComparison.Ordinal))
            {
                text.AppendLine(definitions);
            }
        }

        return text.ToString();
    }

    private int PlaceOf(string name)
    {
        if (!places.TryGetValue(name, out var place))
        {
            var letters = Encoding.ASCII.GetBytes(name + '\0');
            fixed (byte* start = letters)
            {
                places[name] = place = Rlgl.GetLocationUniform(id, (sbyte*)start);
            }
        }

        return place;
    }
}
