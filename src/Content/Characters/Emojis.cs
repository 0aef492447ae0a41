/*
 * Defines the pictures as templates that live as long as the type. Each picture is a function
 * drawn round the origin; Bubble lays it on a white disc with a dark rim and wraps it in a prop,
 * and the template's function then builds the scene objects that show this prop. A new picture
 * needs only another field, as long as it fits the disc of 0.123.
 */
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Content.Characters;

/// <summary>What people say without words: a picture in a bubble over their heads.</summary>
public static class Emojis
{
    /// <summary>
    /// The nameof keeps field, template and prop names in step. Tired steps its three letters up
    /// and to the right: scales 0.5, 0.72 and 0.94 at x -0.048, 0 and 0.048.
    /// </summary>
    public static readonly Template
        Heart = Bubble(nameof(Heart), () => Board(0.02f, Paint.Red, Outline.Heart(0.15f))),
        Question = Bubble(nameof(Question), () =>
        [
            Tube(0.014f, Paint.Teal, new(-0.035f, 0.03f, 0), new(-0.03f, 0.056f, 0), new(0, 0.068f, 0), new(0.032f, 0.052f, 0), new(0.028f, 0.022f, 0), new(0.002f, 0.002f, 0), new(0, -0.022f, 0)),
            Ball(0.016f, Paint.Teal, 8).At(0, -0.055f, 0),
        ]),
        Surprise = Bubble(nameof(Surprise), () =>
        [
            Rod(new(0, -0.018f, 0), new(0, 0.065f, 0), 0.013f, Paint.Red, 0.02f),
            Ball(0.017f, Paint.Red, 8).At(0, -0.052f, 0),
        ]),
        Sack = Bubble(nameof(Sack), () =>
        [
            Board(0.02f, Paint.Brown, (-0.07f, -0.088f), (0.07f, -0.088f), (0.09f, -0.05f), (0.07f, 0.01f), (0.028f, 0.045f), (0.056f, 0.09f), (-0.056f, 0.09f), (-0.028f, 0.045f), (-0.07f, 0.01f), (-0.09f, -0.05f)),
            Box(0.07f, 0.018f, 0.03f, Paint.Red).At(0, 0.036f, 0),
            Board(0.028f, Paint.Gold, Outline.Polygon(18, 0.04f)).At(0, -0.035f, 0),
        ]),
        Joy = Bubble(nameof(Joy), () => Face(Tube(0.008f, Paint.Ink, new(-0.035f, -0.012f, 0), new(-0.02f, -0.034f, 0), new(0.02f, -0.034f, 0), new(0.035f, -0.012f, 0)))),
        Worry = Bubble(nameof(Worry), () =>
        [
            Face(Tube(0.008f, Paint.Ink, new(-0.028f, -0.036f, 0), new(-0.012f, -0.022f, 0), new(0.012f, -0.022f, 0), new(0.028f, -0.036f, 0))),
            Ball(0.016f, 0.024f, 0.01f, Paint.Water, 8).At(0.07f, 0.045f, 0.015f),
        ]),
        Tired = Bubble(nameof(Tired), () => Each(3, i => FigureKit.SnoreLetter(Paint.Indigo).Scale(0.5f + (i * 0.22f)).At((i - 1) * 0.048f, (i - 1) * 0.03f, 0))),
        Goodbye = Bubble(nameof(Goodbye), () => Group(
            Box(0.06f, 0.06f, 0.02f, Paint.Tan, 0.009f).At(0, -0.06f, 0),
            Each(4, i => Rod(new((i - 1.5f) * 0.017f, -0.01f, 0), new((i - 1.5f) * 0.024f, 0.052f - (MathF.Abs(i - 1.3f) * 0.01f), 0), 0.0085f, Paint.Tan)),
            Rod(new(0.025f, -0.04f, 0), new(0.06f, 0, 0), 0.009f, Paint.Tan)).Lean(-14));

    /// <summary>
    /// The prop is made once per picture and captured, so the objects from one template share it.
    /// </summary>
    private static Template Bubble(string name, Func<Shape> picture)
    {
        // The white shapes are smaller than the ink ones, which leaves a rim of 0.012 round the
        // disc. Scaling comes before lifting: the tail's tip lands at -0.19 * 1.35 + 0.27 =
        // 0.0135, just above the place it points to.
        var bubble = new Prop($"{name} bubble", () => Group(
            Board(0.02f, Paint.Ink, Outline.Polygon(26, 0.135f)),
            Board(0.02f, Paint.Ink, (-0.045f, -0.12f), (0.045f, -0.12f), (0, -0.19f)),
            Board(0.028f, Paint.White, Outline.Polygon(26, 0.123f)),
            Board(0.028f, Paint.White, (-0.03f, -0.115f), (0.03f, -0.115f), (0, -0.165f)),
            picture().At(0, 0, 0.02f)).Scale(1.35f).At(0, 0.27f, 0).Shining(0.35f));
        return new Template(name, () =>
        {
            // The outer object stays bare, so that it can be placed without touching the child,
            // which carries layer, renderer and bobbing.
            var place = new SceneObject(name);
            var seen = new SceneObject("Bubble", place) { Layer = FacesViewer.SignLayer };
            seen.Add(new PropRenderer { Prop = bubble });
            seen.Add(new FacesViewer { Bob = 0.012f });
            return place;
        });
    }

    /// <summary>
    /// Eyes and mouth are both brought forward by 0.012, so a mouth is to be drawn at depth 0.
    /// </summary>
    private static Shape Face(Shape mouth) =>
    [
        Board(0.018f, Paint.Gold, Outline.Polygon(22, 0.085f)),
        Both(side => Ball(0.011f, 0.017f, 0.008f, Paint.Ink, 7).At(side * 0.03f, 0.018f, 0.012f)),
        mouth.At(0, 0, 0.012f),
    ];
}
