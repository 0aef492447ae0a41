/*
 * Keeps a colour as four floats without clamping, so sums outside 0 to 1 pass through Mix
 * unchanged.
 */
using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>A colour as painters write it, each part from 0 to 1.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1);

    public static readonly Colour Clear = new(1, 1, 1, 0);

    /// <summary>Reads 0xRRGGBB.</summary>
    public static implicit operator Colour(int hex) => FromHex(hex);

    /// <summary>
    /// Bits above the lowest 24 are dropped and alpha stays 1: 0x86CBEA gives 134, 203 and 234,
    /// each over 255.
    /// </summary>
    public static Colour FromHex(int hex) => new((hex >> 16 & 255) / 255f, (hex >> 8 & 255) / 255f, (hex & 255) / 255f);

    public Vector3 ToVector3() => new(R, G, B);

    public Colour Mix(Colour other, float share) =>
        new(R + ((other.R - R) * share), G + ((other.G - G) * share), B + ((other.B - B) * share), A + ((other.A - A) * share));

    public Colour WithAlpha(float alpha) => this with { A = alpha };
}
