namespace Drossmere.Rules.Data.Tables;

/// <summary>A value that depends on a row, usually a level.</summary>
public interface IDataColumn<T>
{
    T GetValue(long row);
}

/// <summary>One value a row from <see cref="rowStart"/> on; outside the list the default answers, and none is an error.</summary>
public sealed class ListDataColumn<T> : IDataColumn<T> where T : struct
{
    public T? defaultValue;
    public int rowStart;
    public List<T>? valueList;

    public T GetValue(int row) =>
        valueList != null && row >= rowStart && row - rowStart < valueList.Count ? valueList[row - rowStart] : defaultValue!.Value;

    public T GetValue(long row) => GetValue((int)row);
}

/// <summary>One value a row, for values that may be absent.</summary>
public sealed class ObjectListDataColumn<T> : IDataColumn<T?>
{
    public T? defaultValue;
    public int rowStart;
    public List<T>? valueList;

    public T? GetValue(int row) =>
        valueList != null && row >= rowStart && row - rowStart < valueList.Count ? valueList[row - rowStart] : defaultValue;

    public T? GetValue(long row) => GetValue((int)row);
}

/// <summary>One value a range of rows.</summary>
public sealed class DataColumn<T> : IDataColumn<T> where T : struct
{
    public T? defaultValue;
    public List<RangeEntry<T>> entryList = [];

    public T GetValue(long row) => entryList.Find(entry => entry.Holds(row))?.value ?? defaultValue!.Value;
}

/// <summary>One value a range of rows, for values that may be absent.</summary>
public sealed class ObjectDataColumn<T> : IDataColumn<T?>
{
    public T? defaultValue;
    public List<RangeEntry<T>> entryList = [];

    public T? GetValue(long row) => entryList.Find(entry => entry.Holds(row)) is { } entry ? entry.value : defaultValue;
}

/// <summary>The value of the rows from one to another, both included.</summary>
public sealed class RangeEntry<T>
{
    public int rowStart;
    public int rowEnd;
    public T value = default!;

    public bool Holds(long row) => rowStart <= row && row <= rowEnd;
}

/// <summary>Values that move evenly from one row to another.</summary>
public abstract class LerpDataColumn<T> : IDataColumn<T> where T : struct
{
    public T? defaultValue;
    public List<LerpEntry<T>> entryList = [];

    public T GetValue(long row) => entryList.Find(entry => entry.rowStart <= row && row <= entry.rowEnd) is { } entry
        ? GetInterpolatedValue(entry.startValue, entry.endValue, (float)(row - entry.rowStart) / (entry.rowEnd - entry.rowStart))
        : defaultValue!.Value;

    protected abstract T GetInterpolatedValue(T start, T end, float t);
}

/// <summary>The values at the first and the last row of a range.</summary>
public sealed class LerpEntry<T>
{
    public int rowStart;
    public int rowEnd;
    public T startValue = default!;
    public T endValue = default!;
}

public sealed class IntDataColumn : LerpDataColumn<int>
{
    protected override int GetInterpolatedValue(int start, int end, float t) => (int)MathF.Round(((1 - t) * start) + (t * end));
}

public sealed class FloatDataColumn : LerpDataColumn<float>
{
    protected override float GetInterpolatedValue(float start, float end, float t) => ((1 - t) * start) + (t * end);
}
