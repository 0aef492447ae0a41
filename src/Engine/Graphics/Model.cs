using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>Where a part of a model takes its colour and its light from.</summary>
public enum Surface
{
    /// <summary>Its own colour, lit by the scene.</summary>
    Own,

    /// <summary>The first colour given with each copy that is drawn.</summary>
    FirstTint,

    /// <summary>The second colour given with each copy that is drawn.</summary>
    SecondTint,

    /// <summary>A window pane: the hour's sky, or the light behind it.</summary>
    Window,

    /// <summary>A lamp indoors, lit at all hours.</summary>
    Lamp,

    /// <summary>A lamp outdoors, lit from dusk on.</summary>
    StreetLamp,
}

/// <summary>How a model mixes with what lies behind it.</summary>
public enum Blend
{
    /// <summary>It hides it.</summary>
    Solid,

    /// <summary>Its first tint covers it as far as its corners glow: the dark disc under a figure.</summary>
    Soft,

    /// <summary>The same, but as light: the cone under a street lamp.</summary>
    Light,
}

/// <summary>A corner of a model.</summary>
public struct ModelVertex
{
    public Vector3 Position;
    public Vector3 Normal;
    public Vector3 Colour;
    public Surface Surface;

    /// <summary>How much it shines by itself, 0 to 1.</summary>
    public float Glow;

    /// <summary>Baked: how open the place is to the sky, 1 is free.</summary>
    public float Openness;

    /// <summary>Baked: light of the lamps indoors that reaches it.</summary>
    public float LampLight;

    /// <summary>Baked: light of the lamps outdoors that reaches it.</summary>
    public float StreetLight;
}

/// <summary>
/// A shape of coloured triangles, without textures. Shared by all that look alike. There are many and large ones, and
/// the graphics card has its own copy of what is seen, so the corners are kept packed.
/// </summary>
public sealed class Model
{
    private readonly (byte[], byte[]) packed;
    private readonly int vertexCount;

    public Model(string name, ReadOnlySpan<ModelVertex> vertices, ReadOnlySpan<int> indices)
    {
        Name = name;
        vertexCount = vertices.Length;
        var corners = new ModelCorners(new PackedVertex[vertices.Length], indices.ToArray());
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (var i = 0; i < vertices.Length; i++)
        {
            corners.Vertices[i] = new PackedVertex(vertices[i]);
            (low, high) = (Vector3.Min(low, vertices[i].Position), Vector3.Max(high, vertices[i].Position));
        }

        Box = vertices.Length == 0 ? default : ((low + high) / 2, (high - low) / 2);
        TriangleCount = indices.Length / 3;
        packed = corners.Pack();
    }

    public string Name { get; }

    public int TriangleCount { get; }

    public IEnumerable<ModelVertex> Vertices => Unpack().Vertices.Select(static vertex => vertex.Unpack());

    public IEnumerable<int> Indices => Unpack().Indices;

    /// <summary>Paint on the road casts no shadow and no shade.</summary>
    public bool CastsShadow { get; init; } = true;

    public Blend Blend { get; init; }

    /// <summary>The box in which it lies: its middle and half its size.</summary>
    internal (Vector3 Centre, Vector3 Half) Box { get; }

    public override string ToString() => Name;

    /// <summary>The same shape with other looks.</summary>
    public Model Repaint(string name, Func<ModelVertex, ModelVertex> paint) =>
        new(name, [.. Vertices.Select(paint)], [.. Indices]) { CastsShadow = CastsShadow, Blend = Blend };

    internal ModelCorners Unpack() => ModelCorners.Unpack(packed, vertexCount, TriangleCount * 3);
}
