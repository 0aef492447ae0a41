using System.Globalization;
using Drossmere.Core.Languages;

namespace Drossmere.Rules.Data.Tables;

/// <summary>Large amounts as text: 12345 is 12.34K, cut and not rounded, so that nobody sees more than he has.</summary>
public static class GoldNumberJsonConverter
{
    /// <summary>Each stands for a thousand times the one before.</summary>
    private static readonly string[] Units = ["", "K", "M", "B", "T", "KT", "MT", "BT", "TT"];

    /// <summary>As tables write them; people read numbers as their language does.</summary>
    private static readonly NumberFormatInfo Written = CultureInfo.InvariantCulture.NumberFormat;

    private static NumberFormatInfo Shown => Localization.Instance.CurrentCulture.NumberFormat;

    public static string ConvertDoubleToString(double value) => ConvertNumberToString(value, 1000, 2);

    public static double ConvertStringToDouble(string? txt) => ConvertStringToNumber(txt);

    public static string ConvertNumberToString(double number, double minValue, int decimalDigits)
    {
        var unit = Scale(ref number, minValue);
        var decimals = unit == 0 ? 0 : decimalDigits;
        return KeepDecimals(number, decimals).ToString($"N{decimals}", Shown) + Units[unit];
    }

    /// <summary>Rounded to one decimal, from 100 of a unit to none.</summary>
    public static string ConvertNumberToStringShort(double number)
    {
        var unit = Scale(ref number, 1000);
        return number.ToString(number < 100 ? "N1" : "N0", Shown) + Units[unit];
    }

    /// <summary>The number cut to so many decimals.</summary>
    public static double KeepDecimals(double number, int decimalCount)
    {
        // 1.15 times 100 is a hair below 115 and must not become 114.
        var factor = Math.Pow(10, decimalCount);
        return Math.Floor(Math.Round(number * factor, 9)) / factor;
    }

    /// <summary>1.5K is 1500; what is no number is 0.</summary>
    public static double ConvertStringToNumber(string? numberTxt)
    {
        if (string.IsNullOrEmpty(numberTxt))
        {
            return 0;
        }

        var unit = Array.FindLastIndex(Units, numberTxt.Contains);
        var digits = unit > 0 ? numberTxt.Replace(Units[unit], "", StringComparison.Ordinal) : numberTxt;
        return double.TryParse(digits, NumberStyles.Float | NumberStyles.AllowThousands, Written, out var number) ? number * Math.Pow(1000, unit) : 0;
    }

    private static int Scale(ref double number, double minValue)
    {
        var unit = 0;
        while (number >= minValue && unit < Units.Length - 1)
        {
            number /= 1000;
            unit++;
        }

        return unit;
    }
}
