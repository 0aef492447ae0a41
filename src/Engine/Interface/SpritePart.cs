namespace Drossmere.Engine.Interface;

/// <summary>A part of a sprite, in shares of its size, and where it is drawn.</summary>
public readonly record struct SpritePart(Rect Area, Rect Part)
{
    /// <summary>The most that a sliced sprite is cut into.</summary>
    public const int Most = 9;
}
