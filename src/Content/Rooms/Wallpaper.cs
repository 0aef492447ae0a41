namespace Drossmere.Content.Rooms;

/// <summary>What a floor is laid with.</summary>
public enum Flooring
{
    Boards,
    Tiles,
    Plates,
}

/// <summary>The colours that a room owns. They tell it apart from its neighbours at a glance.</summary>
/// <param name="Wall">The upper wall.</param>
/// <param name="Panel">The panelling below, and the painted edge of the floor.</param>
/// <param name="Floor">Boards or every other tile.</param>
public sealed record Wallpaper(Colour Wall, Colour Panel, Colour Floor, Flooring Flooring = Flooring.Boards)
{
    /// <summary>What shows where the plaster is off.</summary>
    public Walling Behind { get; init; }

    /// <summary>Where people sleep.</summary>
    public static readonly Wallpaper Lilac = new(0x8C86B8, 0x5F5A92, 0xC4966F);

    /// <summary>Where people cook and bake.</summary>
    public static readonly Wallpaper Kitchen = new(0xF4D9A0, Paint.Terracotta, Paint.Cream, Flooring.Tiles);

    /// <summary>Where things grow.</summary>
    public static readonly Wallpaper Leaf = new(0xB9D58A, 0x7FA658, 0xCFA87E);

    /// <summary>Where things are made.</summary>
    public static readonly Wallpaper Workshop = new(0xE5B98A, 0x9E5D48, 0x9A735A);

    /// <summary>Where power comes from.</summary>
    public static readonly Wallpaper Engine = new(0xE0B65C, Paint.Iron, Paint.Steel, Flooring.Plates);

    /// <summary>Where people listen and look out.</summary>
    public static readonly Wallpaper Radio = new(0x7CC4BC, 0x2C8884, 0xBFA183);

    /// <summary>Where people get well, and milk becomes cheese.</summary>
    public static readonly Wallpaper Clean = new(0xE9EFE4, 0x86C7C0, Paint.Cream, Flooring.Tiles);

    /// <summary>Where there is water.</summary>
    public static readonly Wallpaper Water = new(0x9CCFE3, 0x3F94BC, 0xB9C2CA, Flooring.Tiles);

    /// <summary>Where things are kept.</summary>
    public static readonly Wallpaper Store = new(0xD9BF93, 0x9A7A58, 0xB08C68);
}
