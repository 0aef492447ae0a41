namespace Drossmere.Engine.Interface;

/// <summary>A part of a sprite, in shares of its size, and where it is drawn.</summary>
public readonly record struct SpritePart(Rect Area, Rect Part)
{
    /// <summary>The most that a sliced sprite is cut into.</summary>
    public const int Most = 9;

    /// <summary>The same part of a picture whose rows begin at the bottom.</summary>
    public SpritePart UpsideDown => this with { Part = new Rect(Part.X, 1 - Part.Y, Part.Width, -Part.Height) };
}
