namespace Drossmere.Content.Panels;

/// <summary>Lighter and darker tones as panels mix them, in place of those of the world: towards white, towards a dark red, and as clear as before.</summary>
internal static class InterfaceTones
{
    private static readonly Colour Dark = 0x3C1E1E;

    public static Colour Lighter(this Colour colour, float share) => colour.Mix(Colour.White.WithAlpha(colour.A), share);

    public static Colour Darker(this Colour colour, float share) => colour.Mix(Dark.WithAlpha(colour.A), share);
}
