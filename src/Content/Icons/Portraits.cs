using Drossmere.Content.Battle;
using Drossmere.Content.Characters;
using Drossmere.Content.Tables;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;

namespace Drossmere.Content.Icons;

/// <summary>Pictures of everybody, painted from the same figures that walk through the world.</summary>
internal static class Portraits
{
    private const int Pixels = 160;
    private const float OutlineWidth = 3.4f;

    /// <summary>So much of a square is as broad as the cards on which people stand side by side.</summary>
    private const float CardShare = 0.68f;

    /// <summary>What rises so far above the hips, a parachute for instance, is no part of a bust.</summary>
    private const float TopOfBust = 0.75f;

    private static readonly Vector2 Small = new(100);
    private static readonly Vector2 Large = new(400);

    /// <summary>Head and shoulders of everybody by id, and the residents from head to foot.</summary>
    public static IEnumerable<Sprite> All =>
    [
        .. People.All.Append(People.Dot).Concat(Animals.Pets).Select(static figure => Bust(figure.Name, figure)),
        .. People.All.Concat(Animals.Pets).Select(static figure => Whole(Names.Portrait(figure.Name), figure)),
        .. ZombieTable.All.Select(static row => Bust($"{row.Kind}", row.Figure)),
        Bust("Racket", Animals.Racket),
        Bust("Neighbours", People.Sleepyheads[2]),
    ];

    /// <summary>Those who fight: the squad from head to foot in what it wears, the others as they come. They are painted when somebody first looks at them.</summary>
    public static IEnumerable<(string Name, Func<Sprite> Picture)> Fighting => Crowd.Figures.Select(static figure => (figure.Name, new Func<Sprite>(() => Bust(figure.Name, figure)))).Concat(
        from person in Fighters.All
        from worn in Wardrobe.All(person)
        let name = Names.Portrait(person.Name) + worn.Clothes
        select (name, new Func<Sprite>(() => Whole(name, App.Current.Resources.Load<FigureModel>($"Figure/{person.Name}{worn.Clothes}")!))));

    private static Sprite Bust(string name, FigureModel figure) => Sprite.FromPixels(name, Small, () => PaintBust(figure), OutlineWidth, Paint.Ink);

    private static Sprite Whole(string name, FigureModel figure) =>
        Sprite.FromPixels(name, Large, () => PaintWhole(figure), OutlineWidth * 1.5f, Paint.Ink);

    /// <summary>Whoever is too long for a card is painted smaller, with his feet where all have them.</summary>
    private static PixelPicture PaintWhole(FigureModel figure)
    {
        var life = Arrange(figure, static _ => true);
        var box = life.Measure();
        var height = (box.W - box.Y) * 1.08f;
        var side = MathF.Max(height, (box.Z - box.X) / CardShare);
        return life.Paint(Pixels * 2, new Vector2((box.X + box.Z) / 2, (box.Y + box.W + side - height) / 2), side);
    }

    private static PixelPicture PaintBust(FigureModel figure)
    {
        var head = Arrange(figure, static part => part.Joint == Limbs.Head).Measure();
        var life = Arrange(figure, static part => part.Joint < Limbs.LeftLeg && part.Model.Vertices.All(static vertex => vertex.Position.Y < TopOfBust));
        var side = MathF.Max((head.Z - head.X) * 1.16f, (head.W - head.Y) * 1.4f);
        return life.Paint(Pixels, new Vector2((head.X + head.Z) / 2, head.W + (side * 0.06f) - (side / 2)), side, roundBottom: 0.36f);
    }

    private static StillLife Arrange(FigureModel figure, Func<FigurePart, bool> isSeen)
    {
        var life = new StillLife();
        foreach (var (model, place, tint) in figure.AtRest(isSeen))
        {
            life.Add(model, place, tint);
        }

        return life;
    }
}
