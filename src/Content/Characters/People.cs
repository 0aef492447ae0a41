/*
 * Describes people as figure models, each made by Person from a name, a function that builds the
 * Look and, where the usual build will not do, a size and a width. The named ones are written out
 * by hand, while Sleepyhead works out ten neighbours from their numbers. The name is more than a
 * label: ResidentKit uses it to load "Figure/" and the name, and to register the residents. The
 * fields are filled from top to bottom when the class is first used, so the lists that refer to
 * people come after them.
 */
using Drossmere.Engine.Animation;
using static Drossmere.Content.Characters.FigureKit;

namespace Drossmere.Content.Characters;

/// <summary>The eight people who can join us.</summary>
public static class People
{
    /// <summary>Farmhand, mends everything but her own socks.</summary>
    public static readonly FigureModel Marlo = Person("Marlo", () => new Look
    {
        Skin = Paint.Tan,
        Hair = 0x5A3322,
        Shirt = Paint.Cream,
        Trousers = Paint.Teal,
        Shoes = 0x7A4A2C,
        BareArms = true,
        Curls = Hair.Curls(0x5A3322),
        Hat = Hats.Kerchief(Paint.Red),
        OnBody = Clothes.Dungarees(Paint.Teal),
    });

    /// <summary>Baker, late for everything.</summary>
    public static readonly FigureModel Catherine = Person("Catherine", () => new Look
    {
        Hair = 0xD9773A,
        Shirt = 0xE58C8A,
        Trousers = 0x8A6F8F,
        Shoes = Paint.Terracotta,
        OnHead = [Hair.Braids(0xD9773A, Paint.Teal).UnderHat(), Ball(0.02f, 0.015f, 0.006f, Paint.White, 7).At(0.006f, -0.018f, 0.129f).Flat()],
        Hat = Hats.Baker(Paint.White),
        OnBody = Clothes.Apron(Paint.Cream, Paint.Terracotta.Lighter(0.3f)),
    }, width: 1.1f);

    /// <summary>Station master, a wardrobe with a moustache; whispers.</summary>
    public static readonly FigureModel Ombrak = Person("Ombrak", () => new Look
    {
        Skin = Paint.Brown,
        Hair = 0x2E2026,
        Shirt = 0x46458A,
        Trousers = Paint.Indigo,
        OnHead = [Hair.Wreath(0x2E2026), Hair.Moustache(0x2E2026, 0.1f)],
        Hat = Hats.Peaked(0x46458A, Paint.Red),
        OnBody =
        [
            Both(side => Each(3, i => Ball(0.013f, 0.013f, 0.007f, Paint.Gold, 6).At(side * 0.05f, 0.17f - (i * 0.045f), 0.098f + (i * 0.004f)))),
            Both(side => Plate(0.05f, 0.02f, 0.075f, 0.02f, Paint.Gold).Lean(side * -16).At(side * 0.1f, 0.186f, 0)),
        ],
    }, size: 1.1f, width: 1.5f);

    /// <summary>Usher, announces everything like a film.</summary>
    public static readonly FigureModel Nilo = Person("Nilo", () => new Look
    {
        Skin = 0xC98A5E,
        Hair = 0x1F1A26,
        Shirt = Paint.White,
        Trousers = 0x3A3446,
        Curls = Hair.Quiff(0x1F1A26),
        OnHead = Hats.CinemaGlasses(),
        OnBody = [Clothes.Waistcoat(0xB23F32), Clothes.BowTie(Paint.Gold)],
    }, width: 0.9f);

    /// <summary>Ferry captain, gets seasick.</summary>
    public static readonly FigureModel Fenn = Person("Fenn", () => new Look
    {
        Hair = 0xF1E6D6,
        Shirt = Paint.Gold.Lighter(0.12f),
        Trousers = 0x3E5F86,
        Shoes = 0x2F6F8F,
        OnHead = [Hair.Wreath(0xF1E6D6), Hair.Beard(0xF1E6D6)],
        Hat = Hats.Peaked(Paint.White, 0x2F3F66).Scale(0.56f).Lean(-14).At(-0.03f, 0.075f, 0.01f),
        OnBody = Clothes.Coat(0xFFC93F, Paint.Ink),
    }, width: 1.16f);

    /// <summary>Mountain guide of 78, overtakes everybody.</summary>
    public static readonly FigureModel Dorle = Person("Dorle", () => new Look
    {
        Hair = 0xE6E2EA,
        Shirt = 0xC95F7F,
        Trousers = 0x7A6BC0,
        Shoes = 0x8D5A3A,
        OnHead = [Hair.Braids(0xE6E2EA, 0xC95F7F).UnderHat(), Hats.Glasses(Paint.Brass)],
        Hat = Hats.Bobble(0xD9587A, Paint.Cream),
        OnBody = [Clothes.Poncho(0x7FB7C9, Paint.Cream), Clothes.Scarf(0xD9587A, Paint.Cream)],
    }, size: 0.8f);

    /// <summary>Lighthouse keeper; first visitors in nine years.</summary>
    public static readonly FigureModel Greta = Person("Greta", () => new Look
    {
        Hair = 0x9AA3AE,
        Shirt = Paint.White,
        Trousers = 0x35557F,
        Shoes = Paint.Gold,
        OnHead = [Hair.Bob(0x9AA3AE).UnderHat(), Hats.SouWester(0x35557F)],
        OnBody = Clothes.Stripes(Paint.Red, 3),
    });

    /// <summary>Ship's doctor, prescribes tea.</summary>
    public static readonly FigureModel Bram = Person("Bram", () => new Look
    {
        Skin = 0xE9B48C,
        Hair = 0xB5532E,
        Shirt = 0x9FD0E8,
        Trousers = 0x6B5A4A,
        OnHead = [Hair.Wreath(0xB5532E), Hats.Glasses(Paint.Ink), Hair.Moustache(0xB5532E, 0.04f)],
        OnBody = [Clothes.Coat(Paint.White, Paint.Teal, 0.13f), Clothes.BowTie(Paint.Red)],
    }, size: 1.08f, width: 0.95f);

    /// <summary>Newsreader in a smart jacket and slippers.</summary>
    public static readonly FigureModel Dot = Person("Dot", () => new Look
    {
        Skin = Paint.Tan,
        Hair = 0x3A2230,
        Shirt = 0xD9587A,
        Trousers = 0x9FD0E8,
        Shoes = Paint.Pink,
        OnHead = [Hair.Bob(0x3A2230), Both(side => Ball(0.014f, Paint.Gold, 7).At(side * 0.148f, -0.07f, 0.03f))],
        OnBody = [Clothes.Coat(0xD9587A, Paint.Gold, 0.02f), Clothes.Scarf(Paint.Cream, Paint.Cream)],
        More =
        [
            (Limbs.RightHand, Group(
                Rod(new(0, 0, -0.04f), new(0, 0, 0.08f), 0.014f, Paint.Ink),
                Ball(0.034f, Paint.Iron, 9).At(0, 0, 0.1f),
                Cylinder(0.026f, 0.014f, Paint.Teal).Tip(90).At(0, 0, 0.065f))),
            .. new[] { Limbs.LeftKnee, Limbs.RightKnee }.Select(foot => (foot, Ball(0.024f, Paint.White, 7).At(0, -0.066f, 0.06f))),
        ],
    });

    /// <summary>Ten neighbours in their night things who want to be fetched, or treated.</summary>
    public static readonly IReadOnlyList<FigureModel> Sleepyheads = [.. Enumerable.Range(0, 10).Select(Sleepyhead)];

    /// <summary>
    /// ResidentKit registers a character for each name in this list, and for no other person here.
    /// Dot and the sleepyheads are left out on purpose of that rule: the sleepyheads come in as
    /// survivors and patients instead. The list must stay below the people it names, or it would
    /// hold nulls.
    /// </summary>
    public static IReadOnlyList<FigureModel> All { get; } = [Marlo, Catherine, Ombrak, Nilo, Fenn, Dorle, Greta, Bram];

    /// <summary>
    /// Mixes a neighbour from number, 0 to 9, without chance, so the same number gives the same
    /// person each time. Colours, head and size depend on the number modulo 5 and so repeat after
    /// five. Numbers 0 and 5, for instance, share all of these and are told apart by coat or poncho
    /// and by width, 0.95 against 1.19.
    /// </summary>
    private static FigureModel Sleepyhead(int number)
    {
        // These tables are local because Sleepyheads calls this method while the static fields are
        // still being filled; as static fields further down they would be null by then. Each has
        // five entries, which the 5 in the sums below relies on.
        Colour[] skins = [Paint.Fair, Paint.Tan, Paint.Brown, 0xE9B48C, 0xC98A5E];
        Colour[] hairs = [0x5A3322, 0x2E2026, 0xD9773A, 0xE6E2EA, 0xB98A4A];
        Colour[] clothes = [0x9FD0E8, 0xF3B59B, 0xB9D58A, 0xF3D27A, Paint.Pink];
        // The factors 3 and 2 have no divisor in common with 5, so each table is used up before it
        // repeats, but in another order than the hair. Trim lies three places after cloth, so the
        // two never match. Number 7 gets skin 21 % 5 = 1, hair 2, cloth 14 % 5 = 4 and trim 17 % 5
        // = 2.
        var (skin, hair, cloth, trim) = (skins[number * 3 % 5], hairs[number % 5], clothes[number * 2 % 5], clothes[((number * 2) + 3) % 5]);
        // Names count from 1, numbers from 0. Size takes five steps from 0.9 to 1.06 and width
        // four from 0.95 to 1.19; as 4 and 5 share no divisor, the width differs between two
        // people whose other numbers agree. Number 7 becomes "Sleepyhead8" with a beard, a poncho,
        // size 0.9 + 4 * 0.04 = 1.06 and width 0.95 + 1 * 0.08 = 1.03.
        return Person($"Sleepyhead{number + 1}", () => new Look
        {
            Skin = skin,
            Hair = hair,
            Shirt = cloth,
            Trousers = cloth.Lighter(0.25f),
            Shoes = trim,
            OnHead = (number % 5) switch
            {
                0 => [Hair.Short(hair).UnderHat(), Hats.Nightcap(cloth, trim)],
                1 => Hair.Bun(hair, trim),
                2 => [Hair.Short(hair), Hair.Beard(hair)],
                3 => [Hair.Bob(hair), Hats.Glasses(Paint.Ink)],
                _ => [Hair.Curls(hair), Each(3, i => Cylinder(0.026f, 0.07f, trim).Lean(90).At(0.035f, 0.12f + (i % 2 * 0.035f), 0.08f - (i * 0.05f)))],
            },
            OnBody = number % 2 == 0 ? Clothes.Coat(cloth, trim, 0.11f) : Clothes.Poncho(trim, cloth),
        }, size: 0.9f + (number * 7 % 5 * 0.04f), width: 0.95f + (number * 3 % 4 * 0.08f));
    }
}
