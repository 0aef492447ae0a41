/*
 * Checks small helpers for random choice, list comparison, powers of two and geometry. Where
 * chance decides, the tests ask for what holds in any outcome, such as the range, the count or the
 * sorted content.
 */
using System.Numerics;
using Drossmere.Core.Helpers;

namespace Drossmere.Game.Tests.Core.Helpers;

public sealed class HelperTests : GameTest
{
    private static readonly int[] Three = [1, 2, 3];

    [Fact]
    public void DrawingWithoutRepeatingTakesEachOnce()
    {
        Assert.Equal(Three, Three.RandomListObject(3, repeatRandom: false)!.Order());
        // Four cannot be drawn from three without repeating, and the answer is null, not a shorter
        // list.
        Assert.Null(Three.RandomListObject(4, repeatRandom: false));
        Assert.Equal(4, Three.RandomListObject(4, repeatRandom: true)!.Count);
    }

    [Fact]
    public void AFilterLeavesTheOthersOrNothing()
    {
        // Filtering 1 and 3 leaves 2 as the sole choice, so the result is certain; with nothing
        // left it is 0.
        Assert.Equal(2, Three.GetRandomFilterValue([1, 3]));
        Assert.Equal(0, Three.GetRandomFilterValue([1, 2, 3]));
    }

    [Fact]
    public void ListsAreCompared()
    {
        // Keeps what stands on one side only, so both 2s go and the 4 of the other list joins.
        Assert.Equal([1, 3, 4], new[] { 1, 2, 2, 3 }.Diff([2, 4]));
        // The null entry agrees with "b", but "a" against "b" still counts as a difference.
        Assert.True(new string?[] { "a", null }.ArrayEqual(["a", "b"]));
        Assert.False(new string?[] { "a", null }.ArrayEqual(["b", "b"]));
    }

    [Theory]
    [InlineData(1024, 10)]
    [InlineData(1000, -1)]
    [InlineData(1, 0)]
    [InlineData(0, -1)]
    public void PowersOfTwo(int number, int exponent) => Assert.Equal(exponent, MathExtension.Get2Pow(number));

    [Fact]
    public void ChanceStaysInItsBounds()
    {
        // The bounds may come in either order, and the larger one is excluded: 5 to 9.
        Assert.All(Enumerable.Range(0, 50), _ => Assert.InRange(MathExtension.NextLong(10, 5), 5, 9));
        var cards = Enumerable.Range(0, 20).ToList();
        MathUtility.Shuffle(cards);
        Assert.Equal(Enumerable.Range(0, 20), cards.Order());
    }

    [Fact]
    public void PointsInTrianglesAndOnCurves()
    {
        var (a, b, c) = (Vector3.Zero, Vector3.UnitX, Vector3.UnitZ);
        // A point on the edge counts as inside; 0.6 + 0.6 exceeds 1 and lies beyond the slanted
        // side.
        Assert.True(MathUtility.CheckPointInTriangle(new(0.5f, 0, 0), a, b, c));
        Assert.False(MathUtility.CheckPointInTriangle(new(0.6f, 0, 0.6f), a, b, c));
        // The points go in curve order: (1 + 3*0 + 3*3 + 2) / 8 = 1.5.
        Assert.Equal(1.5f, BezierCurvy.Bezier(Vector3.UnitX, Vector3.Zero, new(3, 0, 0), new(2, 0, 0), 0.5f).X);
    }
}
