namespace Drossmere.Content;

/// <summary>
/// The world's colours by what they are for. Teal marks what people built or can use, gold what can be collected or
/// tapped, red danger; green and violet together belong to the zombies.
/// </summary>
public static class Paint
{
    public static readonly Colour White = 0xFFFFFF;
    public static readonly Colour Cream = 0xFFF4DF;
    public static readonly Colour Paper = 0xF6E3BF;
    public static readonly Colour Ink = 0x4A2F27;
    public static readonly Colour Wood = 0xB9783F;
    public static readonly Colour Oak = 0xC4986F;
    public static readonly Colour Straw = 0xF0C75E;
    public static readonly Colour Brick = 0xA8533C;
    public static readonly Colour Terracotta = 0xD96C4A;
    public static readonly Colour Concrete = 0xC9BBA6;
    public static readonly Colour Soil = 0x7A4E38;
    public static readonly Colour Sand = 0xE7CC8F;
    public static readonly Colour Steel = 0x8C97A3;
    public static readonly Colour Iron = 0x566070;
    public static readonly Colour Rubber = 0x3E3A45;
    public static readonly Colour Copper = 0xC9764A;
    public static readonly Colour Brass = 0xD9A441;

    public static readonly Colour Teal = 0x2FA5A0;
    public static readonly Colour Gold = 0xF7A325;
    public static readonly Colour Red = 0xE84B3C;
    public static readonly Colour Leaf = 0x6DB54A;
    public static readonly Colour Grass = 0xA9CB5B;
    public static readonly Colour Water = 0x5CC0E6;
    public static readonly Colour Snow = 0xE0EAF5;
    public static readonly Colour Sky = 0xBFE3EE;
    public static readonly Colour Indigo = 0x3B3A66;
    public static readonly Colour Lilac = 0x8C86B8;
    public static readonly Colour Pink = 0xE9A0A0;

    /// <summary>Light behind glass: bulbs, dials, fire.</summary>
    public static readonly Colour Lamplight = 0xFFD98A;

    public static readonly Colour Fair = 0xF7CBA6;
    public static readonly Colour Tan = 0xD99A6C;
    public static readonly Colour Brown = 0x9A6244;

    public static readonly Colour ZombieSkin = 0x8FB36A;
    public static readonly Colour ZombieViolet = 0x6E5A83;
}
