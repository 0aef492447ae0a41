using Drossmere.Content.Rooms;

namespace Drossmere.Content.Levels;

/// <summary>What a house is built of, where nobody improves it: hall and landings, outer walls, ladders, the way in.</summary>
public sealed record HouseStyle
{
    /// <summary>Colours of hall and landings.</summary>
    public Wallpaper Hall { get; init; } = new(0xE0C196, 0xB98B62, 0xC4966F);

    /// <summary>Colour of the outer walls.</summary>
    public Colour Wall { get; init; } = Paint.Brick;

    /// <summary>Colour of the outer walls of every other storey, if it is another one.</summary>
    public Colour? Band { get; init; }

    /// <summary>What the outer walls are made of.</summary>
    public Walling Walling { get; init; }

    /// <summary>Whether the top storey lies under a roof, which needs posts.</summary>
    public bool IsRoofed { get; init; }

    /// <summary>Frame of the door, and ladders.</summary>
    public Colour Trim { get; init; } = Paint.Teal;

    public Colour Door { get; init; } = Paint.Terracotta;

    /// <summary>Every other stripe of the awning; the rest is cream.</summary>
    public Colour Awning { get; init; } = Paint.Terracotta;

    /// <summary>Posts and beams where no room is built yet.</summary>
    public Colour Timber { get; init; } = Paint.Wood;

    /// <summary>What the wind carries into rooms without walls: leaves, sand, snow.</summary>
    public Colour Drift { get; init; } = 0xC58B57;

    /// <summary>What blooms there.</summary>
    public Colour Blossom { get; init; } = Paint.White;

    /// <summary>Replaces the awning above the door; its foot is the lintel's top, the door looks towards the viewer.</summary>
    public Shape? AboveDoor { get; init; }
}
