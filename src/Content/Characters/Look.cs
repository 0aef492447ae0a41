using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Content.Characters;

/// <summary>What tells a person from others: build, clothes and, first of all, the outline of the head.</summary>
public sealed record Look
{
    public Colour Skin { get; init; } = Paint.Fair;

    /// <summary>Also the colour of the brows.</summary>
    public Colour Hair { get; init; } = Paint.Ink;

    public Colour Shirt { get; init; } = Paint.Teal;

    public Colour Trousers { get; init; } = Paint.Indigo;

    public Colour Shoes { get; init; } = Paint.Ink;

    public bool BareArms { get; init; }

    public bool BareLegs { get; init; }

    /// <summary>Hair, hat, beard, glasses: drawn round the middle of the head.</summary>
    public Shape OnHead { get; init; } = Shape.None;

    /// <summary>Apron, coat, pack: drawn with the hips at the origin.</summary>
    public Shape OnBody { get; init; } = Shape.None;

    /// <summary>1 is a grown person; the head always stays large.</summary>
    public float Size { get; init; } = 1;

    public float Width { get; init; } = 1;
}
