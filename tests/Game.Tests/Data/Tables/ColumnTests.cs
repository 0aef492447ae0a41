/*
 * Checks how hand-built table columns answer for a row: from a list, by sliding between two rows,
 * or by summing prices over stretches of rows. The last two tests turn written amounts into
 * numbers, first singly and then as a column.
 */
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Data.Tables;

public sealed class ColumnTests
{
    [Fact]
    public void AListAnswersFromItsFirstRowOnAndElseByDefault()
    {
        var column = new ListDataColumn<int> { rowStart = 1, valueList = [10, 20, 30], defaultValue = 5 };
        Assert.Equal([5, 10, 20, 30, 5], Enumerable.Range(0, 5).Select(column.GetValue));
        column.defaultValue = null;
        Assert.Throws<InvalidOperationException>(() => column.GetValue(4));
    }

    [Fact]
    public void ValuesBetweenTwoRowsMoveEvenly()
    {
        // Rows 1 and 3 fall on 2.5 and 7.5; the expected 2 and 8 are halves rounded to the even
        // neighbour. Row 4, the rowEnd, still belongs to the entry.
        var column = new IntDataColumn { entryList = [new() { rowStart = 0, rowEnd = 4, startValue = 0, endValue = 10 }], defaultValue = -1 };
        Assert.Equal([0, 2, 5, 8, 10, -1], Enumerable.Range(0, 6).Select(row => column.GetValue(row)));
    }

    /// <summary>
    /// Holding 5 and adding 10 crosses the border at 10: 5 × 100 + 5 × 200 = 1500. The price must
    /// lead back to the same number of pieces.
    /// </summary>
    [Theory]
    [InlineData(5, 10, 1500)]
    [InlineData(15, 10, 2000)]
    [InlineData(0, 12, 1400)]
    public void FurtherPiecesCostByHowManyThereAre(long held, long more, int price)
    {
        var column = new GradientDataColumn { entryList = [new() { rowStart = 0, rowEnd = 10, value = 100 }, new() { rowStart = 10, rowEnd = 20, value = 200 }] };
        Assert.Equal(price, column.GetValue(held, more));
        Assert.Equal(more, column.CalculateRowIndex(held, price));
    }

    /// <summary>
    /// Suffix letters multiply, so KT is 1e3 × 1e12. Text that is no amount gives 0 instead of
    /// throwing.
    /// </summary>
    [Theory]
    [InlineData("1.5K", 1500)]
    [InlineData("2KT", 2e15)]
    [InlineData("7TT", 7e24)]
    [InlineData("42", 42)]
    [InlineData("a lot", 0)]
    [InlineData("", 0)]
    public void AmountsAreReadBack(string text, double amount) => Assert.Equal(amount, GoldNumberJsonConverter.ConvertStringToNumber(text));

    [Fact]
    public void AColumnOfWrittenAmountsBecomesOneOfNumbers()
    {
        var column = GameDataSet.ConvertGold(new() { rowStart = 2, valueList = ["900", "1.5K"], defaultValue = "2M" });
        Assert.Equal([2e6, 900, 1500, 2e6], Enumerable.Range(1, 4).Select(column.GetValue));
    }
}
