using Drossmere.Core;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Developer;

/// <summary>Tries out a column of prices: writes to the log what pieces cost, and how many a price buys.</summary>
public sealed class GradientDataColumnTest : Component
{
    /// <summary>The column as it stands in a table.</summary>
    public string jsonData { get; set; } = "{}";

    public int startHeart { get; set; }

    public int buyHeart { get; set; }

    public long goldNumber { get; set; }

    public void CalculatePrice() => Log.Info($"{Column()?.GetValue(startHeart, buyHeart)}");

    public void CalculateHeart() => Log.Info($"{Column()?.CalculateRowIndex(startHeart, goldNumber)}");

    private GradientDataColumn? Column() => JsonExtension.FromJson<GradientDataColumn>(jsonData);
}
