using System.Numerics;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>A point of a surface that wants to know its light.</summary>
/// <param name="Inside">A point further inside the same face. Looking out from there, a corner that is hidden in a post does not blacken the whole board.</param>
internal readonly record struct SurfacePoint(Vector3 Position, Vector3 Normal, Vector3 Inside);

/// <summary>Baked light, small enough to keep on disk.</summary>
internal readonly record struct LightAtPoint(byte OpennessByte, byte LampByte, byte StreetByte)
{
    /// <summary>The brightest lamp light that is kept, for someone who stands under the bulb.</summary>
    private const float Brightest = 3;

    public LightAtPoint(float openness, float lamp, float street)
        : this((byte)MathF.Round(Math.Clamp(openness, 0, 1) * 255), Pack(lamp), Pack(street))
    {
    }

    public float Openness => OpennessByte / 255f;

    public float Lamp => Unpack(LampByte);

    public float Street => Unpack(StreetByte);

    /// <summary>How bright the point looks, to compare it with another.</summary>
    public float Brightness => Openness + (0.8f * (Lamp + Street));

    private static byte Pack(float light) => (byte)MathF.Round(MathF.Sqrt(Math.Clamp(light / Brightest, 0, 1)) * 255);

    private static float Unpack(byte light) => light / 255f * (light / 255f) * Brightest;
}
