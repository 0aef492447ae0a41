/*
 * Prices pieces in bands, each covering the counts above its rowStart up to and including its
 * rowEnd. GetValue sums the cost of a number of pieces, and CalculateRowIndex goes the other way
 * and spends a price. Both walk entryList from front to back, so its bands must ascend and adjoin;
 * past the last one, its value goes on applying.
 */
namespace Drossmere.Rules.Data.Tables;

/// <summary>The price of each further piece, by how many there are already.</summary>
public sealed class GradientDataColumn
{
    public int defaultValue;
    public List<Entry>? entryList;

    /// <summary>What <paramref name="rowIndex"/> pieces cost when there are <paramref name="rowStart"/>.</summary>
    public int GetValue(long rowStart, long rowIndex)
    {
        if (entryList is not { Count: > 0 })
        {
            return 0;
        }

        var row = rowStart;
        var end = rowStart + rowIndex;
        long total = 0;
        foreach (var entry in entryList)
        {
            if (entry.rowEnd < row)
            {
                continue;
            }

            if (end < entry.rowStart)
            {
                break;
            }

            var stop = Math.Min(end, entry.rowEnd);
            // With bands 0 to 10 at 5 and 10 to 20 at 8, 4 pieces from 8 cost 2*5 + 2*8 = 26.
            total += entry.value * (stop - row);
            row = stop;
        }

        return (int)(total + (Math.Max(0, end - row) * entryList[^1].value));
    }

    /// <summary>How many pieces a price buys when there are <paramref name="row"/>.</summary>
    public int CalculateRowIndex(long row, long price)
    {
        if (entryList is not { Count: > 0 } || price == 0)
        {
            return 0;
        }

        // rowStart is exclusive, so a first band starting at 0 would not match row 0.
        var index = row == 0 ? 0 : entryList.FindIndex(entry => entry.rowStart < row && row <= entry.rowEnd);
        if (index < 0)
        {
            return (int)(price / entryList[^1].value);
        }

        var reached = row;
        for (; index < entryList.Count; index++)
        {
            var entry = entryList[index];
            var cost = (entry.rowEnd - reached) * entry.value;
            if (price <= cost)
            {
                // Whole division drops any remainder too small for another piece. In the bands
                // above, 26 from 8 leaves 16 at 10, giving 10 + 16/8 - 8 = 4.
                return (int)(reached + (price / entry.value) - row);
            }

            price -= cost;
            reached = entry.rowEnd;
        }

        return (int)(reached + (price / entryList[^1].value) - row);
    }

    public sealed class Entry
    {
        public int rowStart;
        public int rowEnd;
        public int value;
    }
}
