namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>Lighter and darker tones of a colour, as a painter mixes them: towards cream, towards warm brown.</summary>
public static class Tones
{
    private static readonly Colour Cream = 0xFFF8E8;
    private static readonly Colour Umber = 0x35222A;

    public static Colour Lighter(this Colour colour, float amount) => colour.Mix(Cream, amount);

    public static Colour Darker(this Colour colour, float amount) => colour.Mix(Umber, amount);

    /// <summary>Lighter above zero, darker below.</summary>
    public static Colour Tone(this Colour colour, float amount) => amount >= 0 ? colour.Lighter(amount) : colour.Darker(-amount);
}
