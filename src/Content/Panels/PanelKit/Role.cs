namespace Drossmere.Content.Panels.PanelKit;

/// <summary>What a button, bar or label stands for; it decides its colours.</summary>
public enum Role
{
    /// <summary>Costs nothing, or says yes.</summary>
    Free,
    Gold,
    Commercial,
    Diamonds,

    /// <summary>Closes, leaves, or calls for attention.</summary>
    Close,

    /// <summary>What is chosen, and the way on.</summary>
    Chosen,
    Neutral,

    /// <summary>Not possible at the moment.</summary>
    Impossible,
}

/// <summary>The colours of a role: the face runs from light to main, with a lower edge and an outline for its text.</summary>
public sealed record Tone(Colour Light, Colour Main, Colour Edge, Colour Outline)
{
    public static readonly Colour Ink = 0x4A2F27;
    public static readonly Colour SecondInk = 0x7A5A48;
    public static readonly Colour ThirdInk = 0xA98B6C;
    public static readonly Colour Cream = 0xFFF4DF;
    public static readonly Colour Gain = 0x4A9A2C;

    /// <summary>Signs are painted wood; those about people are of the chosen role.</summary>
    public static readonly Tone Terracotta = new(0xEE8A66, 0xD4633F, 0x93442D, 0x75321F);

    private static readonly Tone[] Roles =
    [
        new(0x96DB63, 0x62B23F, 0x3C7A28, 0x2F6320),
        new(0xFFD45E, 0xF7A325, 0xBB6A10, 0x8F4D0A),
        new(0xB593DC, 0x8862B8, 0x573B80, 0x452D69),
        new(0x7FD8F9, 0x36A6DC, 0x1D6A99, 0x16567E),
        new(0xFF8A72, 0xE84B3C, 0xA02A20, 0x842018),
        new(0x66D4CB, 0x2FA5A0, 0x196B68, 0x125553),
        new(0xFFFDF6, 0xF9E7C4, 0xC9A46C, Ink),
        new(0xDCD0BB, 0xC4B69F, 0x968871, 0x85765F),
    ];

    public static Tone Of(Role role) => Roles[(int)role];
}
