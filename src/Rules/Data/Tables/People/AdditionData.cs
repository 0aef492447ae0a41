using System.Data;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Drossmere.Rules.Data.Tables;

/// <summary>What a piece of equipment adds to its wearer, as shares, by its level.</summary>
public sealed partial class AdditionData
{
    public string ItemID = "";
    public float AddHpValue;
    public float AddAttackValue;

    /// <summary>A formula such as {0}*(1+{1}*0.1): {0} is the value, {1} the level.</summary>
    public string AddHpFunc = "";

    public string AddAttackFunc = "";

    /// <summary>First and last index of the steps, such as "1,11". Level L reads entry L.</summary>
    public string AdditionExRange = "";

    /// <summary>Set when the table is loaded.</summary>
    public List<string> AdditionExIDList = [];

    public float GetAddHpValue(int level) => Calculate(AddHpFunc, AddHpValue, level);

    public float GetAddAttackValue(int level) => Calculate(AddAttackFunc, AddAttackValue, level);

    private static float Calculate(string formula, float value, int level)
    {
        // Written out in full: the reader of formulas takes 1E-05 for a name. It works out whole numbers in 32 bits, so there are none.
        var text = WholeNumber().Replace(string.Format(CultureInfo.InvariantCulture, formula, ((decimal)value).ToString(CultureInfo.InvariantCulture), level), "$0.0");
        using var reader = new DataTable { Locale = CultureInfo.InvariantCulture };
        return Convert.ToSingle(reader.Compute(text, null), CultureInfo.InvariantCulture);
    }

    [GeneratedRegex(@"(?<![\w.])\d+(?![\w.])")]
    private static partial Regex WholeNumber();
}
