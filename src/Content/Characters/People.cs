using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Modelling;
using static Drossmere.Content.Characters.FigureKit;
using static Drossmere.Engine.Graphics.Modelling.Shapes;

namespace Drossmere.Content.Characters;

/// <summary>The eight people who can join us.</summary>
public static class People
{
    /// <summary>Farmhand, mends everything but her own socks.</summary>
    public static readonly FigureModel Marlo = Person("Marlo", new Look
    {
        Skin = Paint.Tan,
        Hair = 0x5A3322,
        Shirt = Paint.Cream,
        Trousers = Paint.Teal,
        Shoes = 0x7A4A2C,
        BareArms = true,
        OnHead = [Hair.Curls(0x5A3322), Hats.Kerchief(Paint.Red)],
        OnBody = Clothes.Dungarees(Paint.Teal),
    });

    /// <summary>Baker, late for everything.</summary>
    public static readonly FigureModel Catherine = Person("Catherine", new Look
    {
        Hair = 0xD9773A,
        Shirt = 0xE58C8A,
        Trousers = 0x8A6F8F,
        Shoes = Paint.Terracotta,
        Width = 1.1f,
        OnHead = [Hair.Braids(0xD9773A, Paint.Teal), Hats.Baker(Paint.White), Ball(0.02f, 0.015f, 0.006f, Paint.White, 7).At(0.006f, -0.018f, 0.129f).Flat()],
        OnBody = Clothes.Apron(Paint.Cream, Paint.Terracotta.Lighter(0.3f)),
    });

    /// <summary>Station master, a wardrobe with a moustache; whispers.</summary>
    public static readonly FigureModel Ombrak = Person("Ombrak", new Look
    {
        Skin = Paint.Brown,
        Hair = 0x2E2026,
        Shirt = 0x46458A,
        Trousers = Paint.Indigo,
        Width = 1.5f,
        Size = 1.1f,
        OnHead = [Hair.Wreath(0x2E2026), Hair.Moustache(0x2E2026, 0.1f), Hats.Peaked(0x46458A, Paint.Red)],
        OnBody =
        [
            Both(side => Each(3, i => Ball(0.013f, 0.013f, 0.007f, Paint.Gold, 6).At(side * 0.05f, 0.17f - (i * 0.045f), 0.098f + (i * 0.004f)))),
            Both(side => Plate(0.07f, 0.02f, 0.09f, 0.03f, Paint.Gold).Lean(side * -14).At(side * 0.14f, 0.195f, 0)),
        ],
    });

    /// <summary>Usher, announces everything like a film.</summary>
    public static readonly FigureModel Nilo = Person("Nilo", new Look
    {
        Skin = 0xC98A5E,
        Hair = 0x1F1A26,
        Shirt = Paint.White,
        Trousers = 0x3A3446,
        Width = 0.9f,
        OnHead = [Hair.Quiff(0x1F1A26), Hats.CinemaGlasses()],
        OnBody = [Clothes.Waistcoat(0xB23F32), Clothes.BowTie(Paint.Gold)],
    });

    /// <summary>Ferry captain, gets seasick.</summary>
    public static readonly FigureModel Fenn = Person("Fenn", new Look
    {
        Hair = 0xF1E6D6,
        Shirt = Paint.Gold.Lighter(0.12f),
        Trousers = 0x3E5F86,
        Shoes = 0x2F6F8F,
        Width = 1.16f,
        OnHead =
        [
            Hair.Wreath(0xF1E6D6),
            Hair.Beard(0xF1E6D6),
            Hats.Peaked(Paint.White, 0x2F3F66).Scale(0.56f).Lean(-14).At(-0.03f, 0.075f, 0.01f),
        ],
        OnBody = Clothes.Coat(0xFFC93F, Paint.Ink),
    });

    /// <summary>Mountain guide of 78, overtakes everybody.</summary>
    public static readonly FigureModel Dorle = Person("Dorle", new Look
    {
        Hair = 0xE6E2EA,
        Shirt = 0xC95F7F,
        Trousers = 0x7A6BC0,
        Shoes = 0x8D5A3A,
        Size = 0.8f,
        OnHead = [Hair.Braids(0xE6E2EA, 0xC95F7F), Hats.Bobble(0xD9587A, Paint.Cream), Hats.Glasses(Paint.Brass)],
        OnBody = [Clothes.Poncho(0x7FB7C9, Paint.Cream), Clothes.Scarf(0xD9587A, Paint.Cream)],
    });

    /// <summary>Lighthouse keeper; first visitors in nine years.</summary>
    public static readonly FigureModel Greta = Person("Greta", new Look
    {
        Hair = 0x9AA3AE,
        Shirt = Paint.White,
        Trousers = 0x35557F,
        Shoes = Paint.Gold,
        OnHead = [Hair.Bob(0x9AA3AE), Hats.SouWester(0x35557F)],
        OnBody = Clothes.Stripes(Paint.Red, 3),
    });

    /// <summary>Ship's doctor, prescribes tea.</summary>
    public static readonly FigureModel Bram = Person("Bram", new Look
    {
        Skin = 0xE9B48C,
        Hair = 0xB5532E,
        Shirt = 0x9FD0E8,
        Trousers = 0x6B5A4A,
        Width = 0.95f,
        Size = 1.08f,
        OnHead = [Hair.Wreath(0xB5532E), Hats.Glasses(Paint.Ink), Hair.Moustache(0xB5532E, 0.04f)],
        OnBody = [Clothes.Coat(Paint.White, Paint.Teal, 0.13f), Clothes.BowTie(Paint.Red)],
    });

    public static IReadOnlyList<FigureModel> All { get; } = [Marlo, Catherine, Ombrak, Nilo, Fenn, Dorle, Greta, Bram];
}
