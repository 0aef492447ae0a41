/*
 * Builds fences that fill a given length along x, and the leaves and posts of a gate. The fences
 * divide the length by a usual piece size, take a whole number of pieces, and stretch the spacing
 * so that they fill the length exactly. Pieces then stand at index plus a half, less half the
 * count, times the step; posts drop the half and number one more, which closes both ends. Pickets
 * draws its variety from a seeded Random, while the others work it out from index and seed. Leaf
 * starts at its hinge, unlike the centred pieces.
 */
namespace Drossmere.Content.Levels;

/// <summary>Walls around a yard, as pieces along x with their middle at the origin. Lower than 0.5, or they hide what lies behind.</summary>
public static class Fences
{
    /// <summary>Pales of all colours, mended more than once.</summary>
    public static Shape Pickets(float length, int seed)
    {
        // The same seed gives the same fence. The pales draw from it one after another, so an
        // extra draw in one changes all that follow.
        var chance = new Random(seed);
        // Rounded down: a length of 3 gives 22 pales, 0.136 apart. They are 0.12 wide, which
        // leaves a narrow gap.
        var pales = (int)(length / 0.135f);
        // Counts the spans, not the posts. A length of 3 gives three, and so four posts at -1.5,
        // -0.5, 0.5 and 1.5. At least one span keeps the divisor above zero.
        var posts = Math.Max(1, (int)MathF.Round(length / 1.1f));
        return
        [
            Each(pales, i =>
            {
                // Heights run from 0.36 to just under 0.46. The height is drawn before the kind,
                // and swapping them would change the fence that a seed gives.
                var (height, kind) = (0.36f + (chance.NextSingle() * 0.1f), chance.Next(12));
                // Of twelve kinds, one is teal, one terracotta, three are cream and seven bare
                // wood. The third arm gets only 2, 3 and 4, because the arms above it have taken 0
                // and 1.
                var colour = kind switch
                {
                    0 => Paint.Teal.Lighter(0.2f),
                    1 => Paint.Terracotta.Lighter(0.2f),
                    < 5 => Paint.Cream.Darker(0.08f + (0.05f * chance.NextSingle())),
                    _ => ((Colour)0xB98F68).Tone((chance.NextSingle() * 0.3f) - 0.05f),
                };
                // The outline is a plank with a point, its shoulders 0.06 below the full height.
                // The upper bound of Next is left out, so pales lean by -3 to 3 degrees, and they
                // do so about their foot because At comes last.
                return Board(0.04f, colour, (-0.06f, 0), (0.06f, 0), (0.06f, height - 0.06f), (0, height), (-0.06f, height - 0.06f)).Lean(chance.Next(-3, 4)).At(((i + 0.5f) * length / pales) - (length / 2), 0, 0);
            }),
            Each(2, i => Box(length, 0.05f, 0.03f, Paint.Wood.Darker(0.15f)).At(0, 0.1f + (i * 0.16f), -0.035f)),
            Each(posts + 1, i => Group(
                Box(0.09f, 0.52f, 0.09f, 0x8A6A58),
                Box(0.12f, 0.03f, 0.12f, Paint.Cream.Darker(0.1f)).At(0, 0.52f, 0)).At((i * length / posts) - (length / 2), 0, 0)),
        ];
    }

    /// <summary>Bales of hay in two rows, the upper one with gaps.</summary>
    public static Shape Bales(float length, int seed)
    {
        // Rounding to the nearest keeps bales close to 0.5 long: a length of 2.3 gives five of
        // 0.46.
        var count = Math.Max(1, (int)MathF.Round(length / 0.5f));
        var step = length / count;
        // The upper row has one bale fewer and sits half a step along, so each bale rests on a
        // joint: with five below, the four above stand from -0.69 to 0.69. Where Chance exceeds
        // 0.45 a gap stays. A single bale has nothing on top.
        return
        [
            Each(count, i => Bale(step * 0.97f, 0.24f).Turn(Chance(i + seed) * 3).At((i + 0.5f - (count / 2f)) * step, 0, 0)),
            Each(count - 1, i => Chance((i * 3) + seed) > 0.45f
                ? Shape.None
                : Bale(step * 0.92f, 0.2f).Turn(Chance((i * 5) + seed) * 7).At((i + 1 - (count / 2f)) * step, 0.24f, 0)),
        ];
    }

    /// <summary>Railway sleepers piled between posts of rail, some of them askew.</summary>
    public static Shape Sleepers(float length, int seed)
    {
        Colour tarred = 0x8B6B5A;
        var bays = Math.Max(1, (int)MathF.Round(length / 1.05f));
        var step = length / bays;
        // Only the top row may lack a sleeper, so none ever hangs over a hole. Rows rise by 0.13
        // with sleepers 0.125 thick, which leaves a thin dark line between them.
        return
        [
            Each(bays, i => Each(3, row => Chance((i * 7) + (row * 3) + seed) > 0.8f && row == 2
                ? Shape.None
                : Box(step * (0.97f + (Chance(i + row) * 0.03f)), 0.125f, 0.13f, tarred.Tone(Chance((i * 5) + (row * 11) + seed) * 0.16f)).Turn(Chance(i + (row * 5)) * 1.6f).At((i + 0.5f - (bays / 2f)) * step, row * 0.13f, 0))),
            Each(bays + 1, i => Group(Box(0.07f, 0.5f, 0.19f, Paint.Steel.Darker(0.1f)), Box(0.11f, 0.035f, 0.23f, Paint.Brass).At(0, 0.5f, 0)).At((i - (bays / 2f)) * step, 0, 0)),
        ];
    }

    /// <summary>Folding seats out of a cinema, all looking at the street; some are up, some down.</summary>
    public static Shape Seats(float length, int seed)
    {
        Colour plush = 0xC2414E;
        var count = Math.Max(1, (int)MathF.Round(length / 0.33f));
        var step = length / count;
        // Armrests stand on the borders between seats and at both ends, hence one more than there
        // are seats.
        return
        [
            Box(length, 0.05f, 0.26f, Paint.Ink.Lighter(0.12f)),
            Each(count, i =>
            {
                // Worked out once, so that the back and the cushion of a seat belong to the same
                // tone.
                var colour = plush.Tone(Chance((i * 3) + seed) * 0.13f);
                // A folded seat is a high, thin box against the back; one that is down is low and
                // reaches forward. The choice uses another multiple of the index than the tone
                // does.
                return Group(
                    Box(step - 0.05f, 0.3f, 0.07f, colour, 0.026f).Tip(-7).At(0, 0.17f, -0.07f),
                    Chance((i * 5) + seed) > 0.5f ? Box(step - 0.07f, 0.17f, 0.05f, colour.Darker(0.12f), 0.02f).At(0, 0.14f, 0.01f) : Box(step - 0.07f, 0.055f, 0.19f, colour.Lighter(0.1f), 0.022f).At(0, 0.15f, 0.05f))
                    .At((i + 0.5f - (count / 2f)) * step, 0, 0);
            }),
            Each(count + 1, i => Box(0.04f, 0.26f, 0.17f, Paint.Gold.Mix(Paint.Wood, 0.45f), 0.012f).At((i - (count / 2f)) * step, 0.03f, 0.03f)),
        ];
    }

    /// <summary>Lifebuoys and crates between posts with ropes, and here and there a lantern.</summary>
    public static Shape Lifebuoys(float length, int seed)
    {
        var bays = Math.Max(1, (int)MathF.Round(length / 0.68f));
        var step = length / bays;
        // Stepping by two through five cases shows each of them once in any five bays: with seed 0
        // the order is 0, 2, 4, 1, 3. Lanterns go on posts 1, 4, 7 and so on, but only with more
        // than three bays. Each rope has four points, and the two inner ones hang 0.06 lower, at
        // 0.3.
        return
        [
            Each(bays, i => ((((i * 2) + seed) % 5) switch
            {
                0 or 3 => Lifebuoy(0.2f).Tip(-6).Lean(Chance(i + seed) * 40),
                1 => Crate(0.33f, Paint.Oak.Tone(Chance(i) * 0.1f)).Turn(Chance((i * 3) + seed) * 12),
                2 => Lifebuoy(0.2f).Tip(-6),
                _ => Group(
                    Box(0.42f, 0.15f, 0.26f, Paint.Teal.Lighter(0.3f)),
                    Box(0.4f, 0.15f, 0.25f, Paint.Red.Lighter(0.3f)).Turn(5).At(0, 0.15f, 0)).Turn(Chance(i + seed) * 9),
            }).At((i + 0.5f - (bays / 2f)) * step, 0, 0)),
            Each(bays + 1, i => Group(
                Cylinder(0.045f, 0.44f, Paint.White, sides: 8),
                Cylinder(0.052f, 0.07f, Paint.Red, sides: 8).At(0, 0.4f, 0),
                i % 3 == 1 && bays > 3 ? Lantern(0.14f).At(0, 0.46f, 0) : Shape.None).At((i - (bays / 2f)) * step, 0, 0)),
            Each(bays, i => Tube(0.014f, Paint.Sand.Lighter(0.2f), [.. Enumerable.Range(0, 4).Select(k => new Vector3((i - (bays / 2f) + (k / 3f)) * step, 0.36f - (k % 3 == 0 ? 0 : 0.06f), -0.05f))])),
        ];
    }

    /// <summary>Painted boxes with a low hedge and flowers of all colours.</summary>
    public static Shape FlowerBoxes(float length, int seed, Colour paint)
    {
        // A box has one main colour, and its flowers 0, 3 and 6 take the next in the list. The
        // seed must not be negative, as it goes into the index.
        Colour[] blossoms = [0xF08A9C, Paint.White, 0xF7B04A, 0xC79BE0, Paint.Red.Lighter(0.15f)];
        var count = Math.Max(1, (int)MathF.Round(length / 0.62f));
        var step = length / count;
        // Body and rim swap the two paints from box to box. The boxes start at 0.03, and the dark
        // feet under the joints carry them.
        return
        [
            Each(count, i => Group(
                Box(step - 0.04f, 0.19f, 0.2f, (i + seed) % 2 == 0 ? Paint.Cream.Darker(0.04f) : paint, 0.014f).At(0, 0.03f, 0),
                Box(step - 0.015f, 0.035f, 0.23f, (i + seed) % 2 == 0 ? paint : Paint.Cream).At(0, 0.2f, 0),
                Box(step - 0.07f, 0.1f, 0.17f, Paint.Leaf.Darker(0.06f + (Chance(i + seed) * 0.05f)), 0.045f).At(0, 0.21f, 0),
                Each(8, k => Ball(0.043f, 0.036f, 0.043f, blossoms[(i + seed + (k % 3 == 0 ? 1 : 0)) % blossoms.Length].Tone(k % 2 * 0.08f), 5)
                    .At((k - 3.5f) * (step - 0.1f) / 8, 0.3f + (Chance((k * 3) + i) * 0.02f), ((k % 2) - 0.5f) * 0.11f))).At((i + 0.5f - (count / 2f)) * step, 0, 0)),
            Each(count + 1, i => Box(0.05f, 0.05f, 0.18f, Paint.Ink.Lighter(0.2f)).At((i - (count / 2f)) * step, 0, 0)),
        ];
    }

    /// <summary>Blocks of packed snow, every other one higher, and flags in a row so that skiers see it.</summary>
    public static Shape Snow(float length, int seed)
    {
        // Flags stand only where index plus seed is a multiple of four, so dividing by four counts
        // them: 0, 4, 8, 12 take the four colours in turn, and 16 starts again. The last 4 in that
        // index is the length of this list and must change with it. The seed must be zero or more.
        Colour[] flags = [Paint.Red, Paint.Gold, Paint.Teal, 0x3F7FC4];
        var count = Math.Max(1, (int)MathF.Round(length / 0.36f));
        var step = length / count;
        // Raised blocks fall on odd sums of index and seed, flags on multiples of four, so a flag
        // always stands on a low block. Its foot at 0.2 is sunk in the snow, which reaches 0.26.
        return
        [
            Each(count, i => Box(step + 0.01f, 0.26f, 0.26f, Paint.Snow.Tone(Chance((i * 3) + seed) * 0.035f), 0.04f).At((i + 0.5f - (count / 2f)) * step, 0, 0)),
            Each(count, i => (i + seed) % 2 == 0 ? Shape.None : Box(step * 0.92f, 0.15f, 0.22f, Paint.Snow.Lighter(0.1f), 0.045f).At((i + 0.5f - (count / 2f)) * step, 0.24f, 0)),
            Each(count, i => (i + seed) % 4 != 0 ? Shape.None : Group(
                Cylinder(0.011f, 0.5f, Paint.Wood.Darker(0.1f), sides: 5),
                Board(0.012f, flags[(i + seed) / 4 % 4], (0, 0), (0.19f, -0.06f), (0, -0.13f)).At(0, 0.49f, 0)).At((i + 0.5f - (count / 2f)) * step, 0.2f, 0)),
        ];
    }

    /// <summary>Field stones without mortar, and thrift in the gaps.</summary>
    public static Shape DryStones(float length, int seed) =>
    [
        Each(3, row => Each((int)(length / 0.27f) - (row % 2), i =>
        {
            // The count repeats the expression given to Each, and the two must stay equal. Odd
            // rows have one stone fewer but still span the full length: 3 gives rows of 11, 10 and
            // 11, so their joints do not line up.
            var (count, number) = ((int)(length / 0.27f) - (row % 2), (i * 7) + (row * 31) + seed);
            // Stones are 2 percent longer than their share and 0.025 higher than the row step, so
            // they press into their neighbours and leave no slits. Each row is 0.03 less deep than
            // the one below. The top comes to 0.4, and the thrift at 0.38 is rooted in it.
            return Box(length / count * 1.02f, 0.15f, 0.24f - (row * 0.03f), ((Colour)0xB5ABA6).Tone(Chance(number) * 0.17f), 0.045f).Lean(Chance(number * 3) * 4)
                .At((i + 0.5f - (count / 2f)) * length / count, row * 0.125f, Chance(number * 5) * 0.02f);
        })),
        Each((int)(length / 0.9f), i => Each(4, k => Ball(0.035f, 0.03f, 0.035f, k == 3 ? Paint.Leaf : ((Colour)0xE78FB0).Tone(k * 0.08f), 5).At((k - 1.5f) * 0.05f, k % 2 * 0.025f, 0)).At(((i + 0.5f + (Chance(i + seed) * 0.3f)) * 0.9f) - (length / 2), 0.38f, 0.04f)),
    ];

    /// <summary>Half of a gate, from its hinge at the origin to the right.</summary>
    public static Shape Leaf(float width, Colour colour) =>
    [
        Each(3, i => Box((width / 3) - 0.008f, 0.5f - (i * 0.02f), 0.035f, colour.Lighter(i % 2 * 0.08f)).At((i + 0.5f) * width / 3, 0.05f, 0)),
        Each(2, i => Box(width - 0.02f, 0.05f, 0.06f, Paint.Steel.Lighter(0.1f)).At(width / 2, 0.12f + (i * 0.28f), 0)),
    ];

    /// <summary>The posts of a gate, with a lantern on each.</summary>
    public static Shape Posts(float width, Colour? wood = null) => Both(side => Group(
        Box(0.13f, 0.92f, 0.13f, (wood ?? Paint.Wood).Darker(0.25f)),
        Box(0.17f, 0.04f, 0.17f, wood ?? Paint.Wood).At(0, 0.92f, 0),
        Cylinder(0.035f, 0.02f, Paint.Ink).At(0, 0.96f, 0),
        Cylinder(0.042f, 0.08f, Paint.Lamplight.Lighter(0.3f), 0.05f).AsStreetLamp().At(0, 0.98f, 0),
        Cylinder(0.065f, 0.045f, Paint.Ink, 0.01f).At(0, 1.06f, 0),
        Shape.Light(0.9f, 1.35f, outdoors: true).At(0, 1.02f, 0.1f)).At(side * width / 2, 0, 0));
}
