using Drossmere.Content.Rooms;
using static Drossmere.Content.Levels.Leftovers;

namespace Drossmere.Content.Levels;

/// <summary>
/// What stands in a cell until its room is built: a broken wall with torn paper, a floor with gaps, and whatever has
/// grown and blown in. The middle of the floor is the origin, as in a room.
/// </summary>
/// <param name="paper">What was on the walls, and will be again.</param>
/// <param name="seed">Makes each one different; odd and even ones are mirrored.</param>
/// <param name="carries">Whether a storey stands on it.</param>
internal sealed class Ruin(HouseStyle style, Wallpaper paper, int seed, bool carries)
{
    private const float Width = RoomKit.Width;
    private const float Depth = RoomKit.Depth;

    /// <summary>The wall is counted in halves of a brick.</summary>
    private const int Columns = 16;
    private const float Half = Width / Columns;

    /// <summary>How high a brick is, and how many there are: what is higher, the floor above hides.</summary>
    private const float Course = 0.09f;
    private const int Courses = 10;

    private readonly int side = seed % 2 == 0 ? 1 : -1;
    private readonly Colour stone = style.Hall.Behind == style.Walling ? style.Wall : style.Timber;

    public Shape Room() =>
    [
        Floor(),
        Masonry(),
        Papering(),
        Panelling(),
        Ivy(),
        carries ? Frame() : Shape.None,
        ((seed % 5) switch
        {
            0 => Armchair(),
            1 => Rubble(stone, seed),
            2 => Chest(),
            3 => Sapling(seed),
            _ => Stepladder(style.Timber.Lighter(0.3f), style.Trim),
        }).At(side * -0.36f, 0, -0.32f),
        Drift(style.Drift, style.Blossom, seed).At(side * 0.44f, 0, -0.4f),
        Weeds(4),
    ];

    /// <summary>Without walls and low, so that the rooms behind it are seen.</summary>
    public Shape Deck() =>
    [
        Floor(),
        Drift(style.Drift, style.Blossom, seed).At(side * 0.42f, 0, -0.36f),
        Each(3, i => Box(0.7f, 0.03f, 0.11f, style.Timber.Lighter(0.1f + (i * 0.06f))).Turn((i * 7) - 6 + (Chance(seed) * 8)).At(side * -0.3f, i * 0.03f, -0.35f)),
        Weeds(7),
    ];

    /// <summary>Beams, and the boards that are left on them.</summary>
    private Shape Floor()
    {
        const int rows = 8;
        const float board = (Depth - 0.06f) / rows;
        var wood = Paint.Oak.Mix(Paint.Concrete, 0.4f);
        return
        [
            Sheet(Width, Depth - 0.06f, style.Timber.Darker(0.45f), 0.35f).At(0, -0.09f, -0.03f),
            Box(Width - 0.006f, 0.1f, 0.06f, style.Timber.Lighter(0.12f)).At(0, -0.115f, (Depth / 2) - 0.035f),
            Each(5, i => Box(0.09f, 0.08f, Depth - 0.1f, style.Timber.Darker(0.2f), 0).At((i - 2) * 0.31f, -0.1f, -0.03f)),
            Each(rows, row =>
            {
                // Two of them are broken off, one at each side.
                var (from, to) = (((row * 3) + (seed * 5)) % 7) switch { 1 => (0.28f, 1f), 4 => (0f, 0.66f), _ => (0f, 1f) };
                return Sheet(((to - from) * Width) - 0.01f, board - 0.009f, wood.Tone(Chance((row * 5) + seed) * 0.1f), 0.2f)
                    .At((from + to - 1) / 2 * Width, 0, (Depth / 2) - 0.07f - ((row + 0.5f) * board));
            }),
        ];
    }

    /// <summary>Posts for the storey above, and what hangs from it.</summary>
    private Shape Frame()
    {
        const float lamp = 0.74f;
        return
        [
            Corners((x, z) => Box(0.045f, RoomKit.Height + 0.1f, 0.05f, style.Timber.Lighter(0.15f), z < 0 ? 0 : null).At(x * ((Width / 2) - 0.035f), -0.1f, z * ((Depth / 2) - 0.045f))),
            seed % 3 == 0 ? Shape.None : Cobweb(0.3f).Scale(side, 1, 1).At(side * (0.05f - (Width / 2)), RoomKit.Height - 0.01f, (Depth / 2) - 0.06f),
            seed % 5 == 2
                ? Shape.None
                : Group(
                    Tube(0.006f, Paint.Ink, new(0, RoomKit.Height, 0), new(0.02f, 1, 0), new(-0.01f, lamp + 0.06f, 0)),
                    Cylinder(0.09f, 0.07f, style.Trim.Mix(Paint.Concrete, 0.3f), 0.03f, 9).Lean(24).At(0, lamp, 0)).At(side * -0.38f, 0, -0.1f),
        ];
    }

    /// <summary>Bricks, or planks as long as the wall still is.</summary>
    private Shape Masonry()
    {
        var length = style.Hall.Behind == Walling.Brick ? 2 : Columns;
        return
        [
            .. from row in Enumerable.Range(0, Courses)
               from run in Standing(row)
               select Box((run.To - run.From) * Half, Course, 0.09f, stone.Darker(0.22f), 0).At(Middle(run), row * Course, RoomKit.Back - 0.06f),
            .. from row in Enumerable.Range(0, Courses)
               from run in Standing(row)
               from start in Enumerable.Range(0, (Columns / length) + 1).Select(i => (i * length) - (row % 2))
               let brick = (From: Math.Max(run.From, start), To: Math.Min(run.To, start + length))
               where brick.From < brick.To
               select Sheet(((brick.To - brick.From) * Half) - 0.012f, Course - 0.013f, stone.Tone(0.05f + (Chance((row * 17) + brick.From + seed) * 0.1f)), 0.2f)
                   .Tip(90).At(Middle(brick), (row + 0.5f) * Course, RoomKit.Back - 0.01f),
        ];
    }

    /// <summary>Lengths of paper on old plaster, torn at different heights; some hang down and show their back.</summary>
    private Shape Papering() => Each(Columns / 2, i =>
    {
        const float length = 2 * Half;
        var (colour, top) = (Faded(paper.Wall), MathF.Min(Top(i * 2), Top((i * 2) + 1)) - 0.04f);
        var (rise, slant) = (top * (0.66f + (0.3f * Chance((i * 13) + (seed * 7)))), Chance((i * 3) + seed) * 0.07f);
        return (i + seed) % 5 == 3 || rise < 0.16f ? Shape.None : Group(
            Torn(length, MathF.Min(top, rise + 0.05f), slant * 0.6f, Paint.Cream.Mix(Paint.Concrete, 0.4f)).At(0, 0, -0.006f),
            Torn(length - 0.004f, rise, slant, i % 2 == 0 ? colour : colour.Lighter(0.14f)),
            (i + seed) % 4 == 0
                ? Sheet(length * 0.9f, 0.17f, colour.Mix(Paint.Cream, 0.65f), 0.2f).Tip(62).Lean(Chance(i + seed) * 9).At(0, rise - 0.06f, 0.05f)
                : Shape.None).At(((i + 0.5f) * length) - (Width / 2), 0, RoomKit.Back + 0.002f);
    });

    private static Shape Torn(float width, float height, float slant, Colour colour) =>
        Sheet(width, height, colour, 0.2f).Tip(90).At(0, height / 2, 0).Bend(point => point with { Y = point.Y * (1 + (point.X / width * slant * 2 / height)) });

    /// <summary>What is left of it.</summary>
    private Shape Panelling()
    {
        const int boards = 11;
        const float board = Width / boards;
        return Each(boards, i =>
        {
            var height = MathF.Min(RoomKit.PanelHeight * (0.62f + (0.35f * Chance((i * 5) + seed))), Top(i * Columns / boards));
            return (i + (seed * 3)) % 7 is 1 or 2 or 5 || height < 0.1f
                ? Shape.None
                : Box(board - 0.008f, height, 0.02f, Faded(paper.Panel).Tone(Chance(i + seed) * 0.08f), 0).Lean(Chance((i * 7) + seed) * 3).At((i + 0.5f - (boards / 2f)) * board, 0, RoomKit.Back + 0.014f);
        });
    }

    /// <summary>Over the top of the wall, and down a post.</summary>
    private Shape Ivy() =>
    [
        Each(34, i =>
        {
            var column = ((i * 5) + (seed * 3)) % 9;
            column = side > 0 ? Columns - 1 - column : column;
            return Leaf(i).At(Middle((column, column + 1)) + (Chance(i) * 0.04f), Top(column) - (i % 5 * 0.055f) - (Chance(i * 3) * 0.03f), RoomKit.Back + 0.04f + (i % 3 * 0.012f));
        }),
        carries
            ? Each(22, i => Leaf(i + 3).At(side * ((Width / 2) - 0.03f - (MathF.Abs(Chance(i * 7)) * 0.2f * (1 - (i / 22f)))), RoomKit.Height - 0.03f - (i * 0.03f), (Depth / 2) + 0.01f))
            : Shape.None,
    ];

    private Shape Leaf(int number) => IvyLeaf(number % 9 == 4 ? style.Blossom : Paint.Leaf.Mix(0x4F8F4A, number % 4 * 0.25f), number);

    private Shape Weeds(int count) =>
        Each(count, i => Tuft(0.1f + (i % 3 * 0.03f), (i * 3) + seed + 1).At(Chance((i * 5) + seed) * 0.62f, -0.02f, 0.12f + (Chance((i * 9) + seed) * 0.4f)));

    private Colour Faded(Colour colour) => colour.Mix(style.Hall.Wall, 0.12f).Lighter(0.4f);

    /// <summary>How high the wall still stands: high at both sides, or at one of them.</summary>
    private float Top(int column)
    {
        var x = ((column + 0.5f) / Columns * 2) - 1;
        var rise = (seed % 3) switch { 0 => MathF.Abs(x), 1 => (1 + x) / 2, _ => (1 - x) / 2 };
        var height = (carries ? float.Lerp(0.3f, 1.05f, rise) : float.Lerp(0.18f, 0.72f, rise)) + (Chance((column * 7) + (seed * 13)) * 0.06f);
        return Math.Clamp(MathF.Round(height / Course), 1, Courses) * Course;
    }

    /// <summary>Where a course still stands, from column to column.</summary>
    private IEnumerable<(int From, int To)> Standing(int row)
    {
        for (int from = 0, to; from < Columns; from = to + 1)
        {
            for (to = from; to < Columns && Top(to) > (row + 0.5f) * Course; to++)
            {
            }

            if (to > from)
            {
                yield return (from, to);
            }
        }
    }

    private static float Middle((int From, int To) run) => ((run.From + run.To) * Half / 2) - (Width / 2);
}
