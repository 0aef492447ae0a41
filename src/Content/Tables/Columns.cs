using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>Values by row from 0 on; the last one holds for all further rows.</summary>
internal static class Columns
{
    public static ListDataColumn<T> Of<T>(IEnumerable<T> values) where T : struct
    {
        var list = values.ToList();
        return new ListDataColumn<T> { valueList = list, defaultValue = list[^1] };
    }

    public static ListDataColumn<T> Same<T>(T value) where T : struct => new() { valueList = [], defaultValue = value };
}
