/*
 * Builds projection matrices for the row vectors of System.Numerics and tests spheres against the
 * space that a matrix shows. A ViewVolume takes its planes from the matrix once, and Touches then
 * only compares distances. Both rely on depth from -1 to 1, so the projections and the near plane
 * must change together.
 */
using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>Projections whose depth runs from -1 to 1, as the graphics card wants it.</summary>
public static class Projections
{
    /// <param name="half">Half the width and height of what is seen at a distance of 1.</param>
    public static Matrix4x4 Perspective(Vector2 half, float near, float far) => new(
        1 / half.X, 0, 0, 0,
        0, 1 / half.Y, 0, 0,
        0, 0, (far + near) / (near - far), -1,
        0, 0, 2 * far * near / (near - far), 0);

    /// <summary>
    /// With near 1 and far 3, z = -1 becomes 1 - 2 = -1, and z = -3 becomes 3 - 2 = 1.
    /// </summary>
    public static Matrix4x4 Orthographic(float width, float height, float near, float far) => new(
        2 / width, 0, 0, 0,
        0, 2 / height, 0, 0,
        0, 0, -2 / (far - near), 0,
        0, 0, -(far + near) / (far - near), 1);
}

/// <summary>The six planes between which a camera sees.</summary>
internal readonly struct ViewVolume
{
    private readonly Vector4 left;
    private readonly Vector4 right;
    private readonly Vector4 bottom;
    private readonly Vector4 top;
    private readonly Vector4 near;
    private readonly Vector4 far;

    public ViewVolume(in Matrix4x4 m)
    {
        // With row vectors each column yields one clip coordinate as its dot product with (point,
        // 1). Inside means -w <= x <= w, hence w + x and w - x below.
        var (x, y, z, w) = (new Vector4(m.M11, m.M21, m.M31, m.M41), new Vector4(m.M12, m.M22, m.M32, m.M42), new Vector4(m.M13, m.M23, m.M33, m.M43), new Vector4(m.M14, m.M24, m.M34, m.M44));
        left = Plane(w + x);
        right = Plane(w - x);
        bottom = Plane(w + y);
        top = Plane(w - y);
        near = Plane(w + z);
        far = Plane(w - z);
    }

    /// <summary>
    /// A sphere just outside a corner may still pass, as each plane is tested alone.
    /// </summary>
    public bool Touches(Vector3 centre, float radius)
    {
        var point = new Vector4(centre, 1);
        return Vector4.Dot(left, point) >= -radius && Vector4.Dot(right, point) >= -radius
            && Vector4.Dot(bottom, point) >= -radius && Vector4.Dot(top, point) >= -radius
            && Vector4.Dot(near, point) >= -radius && Vector4.Dot(far, point) >= -radius;
    }

    /// <summary>
    /// Without unit normals the dot products would not be distances that a radius can be compared
    /// with.
    /// </summary>
    private static Vector4 Plane(Vector4 plane) => plane / new Vector3(plane.X, plane.Y, plane.Z).Length();
}
