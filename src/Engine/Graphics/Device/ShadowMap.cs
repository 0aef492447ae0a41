using System.Numerics;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>What the sun sees first, for the ground around the place that the camera looks at.</summary>
internal sealed class ShadowMap(int size) : IDisposable
{
    /// <summary>Width of the ground that it covers, for each unit between the camera and what it looks at.</summary>
    private const float Reach = 0.65f;
    private const float SunDistance = 40;

    private readonly RenderTarget target = new(size, size, hasColour: false);

    public uint Depth => target.Depth;

    public int Size => size;

    /// <summary>Width of the ground that it covers now.</summary>
    public float Width { get; private set; }

    /// <summary>From the scene into the map.</summary>
    public Matrix4x4 Projection { get; private set; }

    /// <summary>Aims it at what a camera looks at; false when it was aimed so already.</summary>
    public bool Aim(Vector3 sunDirection, Camera camera)
    {
        // In whole steps, or shadows would crawl while the camera moves.
        var focus = camera.Focus;
        var centre = new Vector3(MathF.Round(focus.X), MathF.Round(focus.Y), MathF.Round(focus.Z));
        var width = MathF.Round(camera.FocusDistance * Reach);
        var projection = Matrix4x4.CreateLookAt(centre + (sunDirection * SunDistance), centre, Vector3.UnitY)
            * Projections.Orthographic(width, width, SunDistance / 5, SunDistance * 2);
        if (projection == Projection)
        {
            return false;
        }

        (Projection, Width) = (projection, width);
        return true;
    }

    public void Bind() => target.Bind();

    public void Dispose() => target.Dispose();
}
