/*
 * Finds names in tables that lead nowhere. Add must take in every table first, as it gathers the
 * rows and their ids; Find then walks the rows lazily through Names, which descends into nested
 * parts and yields each name with its attribute and owner. A name whose attribute gives a row type
 * goes to HasRow, the others to the caller's test. ColumnsOf remembers the columns of each row
 * type, so a type is inspected once.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Drossmere.Rules.Data.Tables;

/// <summary>A name in a table that leads nowhere, and where it stands.</summary>
public sealed record BrokenReference(string Place, ReferenceAttribute Kind, string Name)
{
    /// <summary>
    /// Cuts the type name at "Attribute", so TextKeyAttribute is shown as TextKey and the generic
    /// id attribute as IdOf, without its arity suffix.
    /// </summary>
    public override string ToString() => $"{Place}: there is no {Kind.GetType().Name.Split("Attribute")[0]} \"{Name}\"";
}

/// <summary>Follows the names in the columns of tables, as their attributes tell.</summary>
public sealed class ReferenceCheck
{
    /// <summary>
    /// The first of these that a row type has wins, so EquipmentData is keyed by ItemID although it
    /// also has Type.
    /// </summary>
    private static readonly string[] KeyColumns = ["ItemID", "MissionID", "ZombieId", "Type", "Level"];

    private readonly Dictionary<Type, (MemberInfo Member, ReferenceAttribute? Kind)[]> columns = [];
    private readonly List<(string File, string Name, Type RowType, IList Rows, HashSet<string> Ids)> lists = [];

    /// <summary>
    /// Expects public fields that are all generic lists; a field of another shape throws here.
    /// </summary>
    public void Add(string file, object table)
    {
        foreach (var field in table.GetType().GetFields())
        {
            var rows = (IList)field.GetValue(table)!;
            var rowType = field.FieldType.GetGenericArguments()[0];
            var key = KeyColumns.SelectMany(name => rowType.GetMember(name)).FirstOrDefault();
            // Ids are kept as text, so the number 7 matches the string "7". Rows without a key
            // column get "", which Names never yields.
            lists.Add((file, field.Name, rowType, rows, [.. rows.Cast<object>().Select(row => key == null ? "" : Text(Read(key, row)))]));
        }
    }

    /// <summary>Every broken name. What is no id of a row is asked from <paramref name="exists"/>.</summary>
    public IEnumerable<BrokenReference> Find(Func<ReferenceAttribute, string, bool> exists)
    {
        foreach (var list in lists)
        {
            for (var index = 0; index < list.Rows.Count; index++)
            {
                foreach (var (column, kind, owner, name) in Names("", list.Rows[index]!))
                {
                    if (!(kind.RowType(owner) is { } type ? HasRow(list.File, list.Name, type, name) : exists(kind, kind.FullName(name))))
                    {
                        yield return new BrokenReference($"{list.File}, {list.Name}, row {index + 1}, {column}", kind, kind.FullName(name));
                    }
                }
            }
        }
    }

    /// <summary>Looks in the column's own list, else in its own file, else everywhere.</summary>
    private bool HasRow(string file, string list, Type rowType, string id)
    {
        // The nearest group that has a list decides alone: an id missing there is broken even if a
        // farther list has it.
        var all = lists.Where(other => other.RowType == rowType).ToList();
        var near = all.Where(other => other.File == file).ToList();
        var own = near.Where(other => other.Name == list).ToList();
        return (own.Count > 0 ? own : near.Count > 0 ? near : all).Exists(other => other.Ids.Contains(id));
    }

    /// <summary>
    /// Empty text and "0" count as no reference. Inside a shop item the path grows to
    /// "Reward.ItemID", and the owner becomes the Reward, whose ItemType picks the table.
    /// </summary>
    private IEnumerable<(string Column, ReferenceAttribute Kind, object Owner, string Name)> Names(string path, object row)
    {
        foreach (var (member, kind) in ColumnsOf(row.GetType()))
        {
            var value = Read(member, row);
            // A string is enumerable too and would otherwise be split into characters.
            foreach (var entry in value is IEnumerable many and not string ? many : new[] { value })
            {
                if (kind == null && entry != null)
                {
                    foreach (var inner in Names($"{path}{member.Name}.", entry))
                    {
                        yield return inner;
                    }
                }
                else if (kind != null && Text(entry) is not ("" or "0") and var name)
                {
                    yield return (path + member.Name, kind, row, name);
                }
            }
        }
    }

    /// <summary>The columns that hold names, and those whose parts do.</summary>
    private (MemberInfo Member, ReferenceAttribute? Kind)[] ColumnsOf(Type rowType)
    {
        // Stored only when complete, so a type that holds itself through columns without an
        // attribute would recurse without end.
        if (!columns.TryGetValue(rowType, out var found))
        {
            columns[rowType] = found = [.. rowType.GetMembers(BindingFlags.Public | BindingFlags.Instance)
                .Where(member => member is FieldInfo or PropertyInfo)
                .Select(member => (member, member.GetCustomAttribute<ReferenceAttribute>()))
                .Where(column => column.Item2 != null || HoldsNames(column.member))];
        }

        return found;
    }

    private bool HoldsNames(MemberInfo member)
    {
        var type = member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;
        // A list of Reward gives Reward; a dictionary gives its key type, so Num2SkillDic, keyed
        // by int, is not followed.
        var part = type.GetElementType() ?? (type.IsGenericType ? type.GetGenericArguments()[0] : type);
        return part.IsClass && part.Namespace == typeof(ReferenceCheck).Namespace && ColumnsOf(part).Length > 0;
    }

    private static object? Read(MemberInfo member, object row) => member is FieldInfo field ? field.GetValue(row) : ((PropertyInfo)member).GetValue(row);

    private static string Text(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
