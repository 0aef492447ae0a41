namespace Drossmere.Content.Rooms;

/// <summary>What the walls of a house are made of. It is seen at the ends of the house, and where the plaster of a poor room is off.</summary>
public enum Walling
{
    Brick,
    Boards,
    Plates,
}
