using System.Runtime.CompilerServices;

namespace Drossmere.Content.Rooms;

/// <summary>
/// A room and its three looks. <see cref="Furniture"/> gets the look, 1 to 3, and says what stands in the room; the kit adds
/// the shell, the board with a bulb for each level, and for rooms that earn gold the basket that fills.
/// </summary>
/// <param name="Id">The room's id in the tables: the name under which the recipe is declared.</param>
/// <param name="IsOpen">A deck without walls, in front of other rooms: keep what stands there low.</param>
public sealed record RoomRecipe(string Id, Wallpaper Paper, bool IsOpen, Func<int, Shape> Furniture)
{
    /// <summary>What is seen of the room besides its shape at a look, and where; nothing as a rule.</summary>
    public Func<int, (Drawable Shown, Vector3 Place)?> Extra { get; init; } = _ => null;

    public static RoomRecipe Room(Wallpaper paper, Func<int, Shape> furniture, [CallerMemberName] string id = "") => new(id, paper, false, furniture);

    public static RoomRecipe Deck(Wallpaper paper, Func<int, Shape> furniture, [CallerMemberName] string id = "") => new(id, paper, true, furniture);

    /// <summary>Boxes and sacks, more of them at each look, for a room that nobody has furnished yet.</summary>
    public static RoomRecipe Storeroom(string id, bool isOpen) => new(id, Wallpaper.Store, isOpen, look =>
    [
        Boxes(look * 2, 0.24f).AtWall(-0.3f),
        Each(look, i => Sack(0.22f).Turn(i * 30).At(0.2f + (i * 0.18f), 0, -0.4f + (i % 2 * 0.1f))),
        isOpen ? Shape.None : CeilingLamp(look, Paint.Gold),
    ]);

    /// <summary>A roof of its own at each look, where no other storey stands on the room.</summary>
    public Func<int, Shape>? Roof { get; init; }

    /// <summary>All of it at a look; 0 is the bare room.</summary>
    public Shape Build(int look) => look == 0
        ? [RoomKit.Bare(Paper, hasWalls: !IsOpen), Roof?.Invoke(1) ?? Shape.None]
        : [IsOpen ? RoomKit.Deck(Paper, look) : RoomKit.Shell(Paper, look), Furniture(look), Roof?.Invoke(look) ?? Shape.None];
}
