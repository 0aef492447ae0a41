using System.Numerics;

namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>The triangles of one simple shape while it is being made.</summary>
internal sealed class Mesh
{
    public List<ModelVertex> Vertices { get; } = [];

    public List<int> Indices { get; } = [];

    /// <summary>Makes room: large lists that grow leave much garbage.</summary>
    public void Expect((int Vertices, int Indices) size)
    {
        Vertices.EnsureCapacity(size.Vertices);
        Indices.EnsureCapacity(size.Indices);
    }

    public int Add(Vector3 position, Vector3 normal, Vector3 colour)
    {
        Vertices.Add(new ModelVertex { Position = position, Normal = normal, Colour = colour, Openness = 1 });
        return Vertices.Count - 1;
    }

    /// <summary>Adds a triangle that faces where its corners do; one without area is left out.</summary>
    public void Triangle(int a, int b, int c)
    {
        var (first, second, third) = (Vertices[a], Vertices[b], Vertices[c]);
        var face = Vector3.Cross(second.Position - first.Position, third.Position - first.Position);
        if (face.LengthSquared() < 1e-16f)
        {
            return;
        }

        var faces = Vector3.Dot(face, first.Normal + second.Normal + third.Normal) >= 0;
        Indices.AddRange(faces ? [a, b, c] : [a, c, b]);
    }

    /// <summary>Adds a square, its corners in turn.</summary>
    public void Square(int a, int b, int c, int d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }
}
