using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Animation;

/// <summary>A stiff part of a figure that moves with a joint.</summary>
/// <param name="Mood">The only mood in which it is seen, or none for all: faces.</param>
public sealed record FigurePart(int Joint, Model Model, int? Mood = null)
{
    /// <summary>A first tint of its own in place of the figure's.</summary>
    public Colour? Tint { get; init; }
}

/// <summary>What a kind of figures looks like. Its parts are made when the first of them is seen.</summary>
public class FigureModel(string name, Skeleton skeleton, Func<IEnumerable<FigurePart>> parts)
{
    private FigurePart[]? made;

    public string Name { get; } = name;

    public Skeleton Skeleton { get; } = skeleton;

    /// <summary>The tints of a figure that has none of its own.</summary>
    public Colour FirstTint { get; init; } = Colour.White;

    public Colour SecondTint { get; init; } = Colour.White;

    public FigurePart[] Parts => made ??= [.. parts()];
}
