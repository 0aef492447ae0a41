using System.Reflection;

namespace Drossmere.Content.Tables;

/// <summary>Rows are declared as fields of a class; declaring one is all it takes to have it in the game.</summary>
internal static class Declared
{
    /// <summary>Every row of a type that a class declares, in that order.</summary>
    public static List<T> In<T>(Type type) =>
        [.. type.GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.FieldType == typeof(T)).Select(field => (T)field.GetValue(null)!)];
}
