using System.Numerics;
using System.Runtime.InteropServices;

namespace Drossmere.Engine.Graphics;

/// <summary>A corner of a model in half the memory, just as the shaders read it.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal readonly struct PackedVertex(in ModelVertex vertex)
{
    /// <summary>Lamps may shine brighter than 1; the shader multiplies by this.</summary>
    private const float BrightestLamp = 4;

    private readonly Vector3 position = vertex.Position;
    private readonly uint normal = Signed(vertex.Normal.X) | Signed(vertex.Normal.Y) << 8 | Signed(vertex.Normal.Z) << 16 | (uint)vertex.Surface << 24;
    private readonly uint colour = Byte(vertex.Colour.X) | Byte(vertex.Colour.Y) << 8 | Byte(vertex.Colour.Z) << 16 | Byte(vertex.Glow) << 24;
    private readonly ushort openness = Short(vertex.Openness);
    private readonly ushort lampLight = Short(vertex.LampLight / BrightestLamp);
    private readonly ushort streetLight = Short(vertex.StreetLight / BrightestLamp);
    private readonly ushort unused;

    public Vector3 Position => position;

    /// <summary>Roughly all that is seen of it but its place: corners that are equal in it can become one.</summary>
    public (uint Normal, uint Colour, ulong Baked) Looks =>
        (normal & 0xFFC0C0C0, colour & 0xFFF0F0F0, ((ulong)openness >> 12 << 32) | ((ulong)lampLight >> 11 << 16) | ((ulong)streetLight >> 11));

    public ModelVertex Unpack() => new()
    {
        Position = position,
        Normal = new Vector3((sbyte)normal, (sbyte)(normal >> 8), (sbyte)(normal >> 16)) / sbyte.MaxValue,
        Surface = (Surface)(normal >> 24),
        Colour = new Vector3((byte)colour, (byte)(colour >> 8), (byte)(colour >> 16)) / byte.MaxValue,
        Glow = (colour >> 24) / (float)byte.MaxValue,
        Openness = openness / (float)ushort.MaxValue,
        LampLight = lampLight * BrightestLamp / ushort.MaxValue,
        StreetLight = streetLight * BrightestLamp / ushort.MaxValue,
    };

    private static uint Byte(float share) => (uint)((Math.Clamp(share, 0, 1) * byte.MaxValue) + 0.5f);

    private static uint Signed(float share) => (byte)(sbyte)MathF.Round(Math.Clamp(share, -1, 1) * sbyte.MaxValue);

    private static ushort Short(float share) => (ushort)((Math.Clamp(share, 0, 1) * ushort.MaxValue) + 0.5f);
}
