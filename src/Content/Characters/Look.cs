namespace Drossmere.Content.Characters;

/// <summary>What tells somebody from others: clothes, what is carried and, first of all, the outline of the head.</summary>
public sealed record Look
{
    private static readonly Colour[] ZombieSkins = [Paint.ZombieSkin, Paint.ZombieSkin.Lighter(0.1f), 0xA6C271];

    private readonly Colour? skin;
    private readonly Colour? sleeves;

    public bool IsZombie { get; init; }

    public Colour Skin
    {
        get => skin ?? (IsZombie ? ZombieSkins[0] : Paint.Fair);
        init => skin = value;
    }

    /// <summary>Also the colour of the brows.</summary>
    public Colour Hair { get; init; } = Paint.Ink;

    public Colour Shirt { get; init; } = Paint.White;

    /// <summary>Like the shirt unless told otherwise.</summary>
    public Colour Sleeves
    {
        get => sleeves ?? Shirt;
        init => sleeves = value;
    }

    public Colour Trousers { get; init; } = Paint.Indigo;

    /// <summary>None for bare feet.</summary>
    public Colour? Shoes { get; init; } = Paint.Ink;

    public Colour? Gloves { get; init; }

    public bool BareArms { get; init; }

    public bool BareLegs { get; init; }

    /// <summary>Lets each figure of the kind have a shirt colour of its own.</summary>
    public Surface ShirtSurface { get; init; }

    public Surface TrousersSurface { get; init; }

    /// <summary>Hair, hat, beard, glasses: drawn round the middle of the head.</summary>
    public Shape OnHead { get; init; } = Shape.None;

    /// <summary>High hair, which a hat presses flat.</summary>
    public Shape Curls { get; init; } = Shape.None;

    /// <summary>His own hat, which he takes off when he puts on another.</summary>
    public Shape Hat { get; init; } = Shape.None;

    /// <summary>Apron, coat, pack: drawn with the hips at the origin.</summary>
    public Shape OnBody { get; init; } = Shape.None;

    /// <summary>Things on other joints: gloves, a slipper, a cup. Drawn with the joint at the origin.</summary>
    public IReadOnlyList<(int Joint, Shape Shape)> More { get; init; } = [];
}
