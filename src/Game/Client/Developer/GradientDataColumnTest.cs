using System.Globalization;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Developer;

/// <summary>A developer's window that tries out a column of prices: what pieces cost, and how many a price buys.</summary>
public sealed class GradientDataColumnTest : DebugWindow
{
    private readonly Text result = Label("");
    private InputField jsonData = null!;
    private InputField startHeart = null!;
    private InputField buyHeart = null!;
    private InputField goldNumber = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        AddRow(Label("Gradient Data Column Test"));
        jsonData = Line("""{"entryList": [{"rowEnd": 10, "value": 5}]}""");
        startHeart = Line("0", Label("Pieces there"));
        buyHeart = Line("1", Label("Pieces to buy"));
        goldNumber = Line("100", Label("Gold"));
        var (price, hearts) = (Label("Calculate price"), Label("Calculate pieces"));
        AddRow(price, hearts, result);
        OnClick(price, () => Tell(Column?.GetValue(Number(startHeart), Number(buyHeart))));
        OnClick(hearts, () => Tell(Column?.CalculateRowIndex(Number(startHeart), Number(goldNumber))));
    }

    /// <summary>As it stands in a table.</summary>
    private GradientDataColumn? Column => JsonExtension.FromJson<GradientDataColumn>(jsonData.Content);

    private InputField Line(string content, params ReadOnlySpan<Graphic> before)
    {
        var words = Label("");
        AddRow([.. before, words]);
        var field = Field(words);
        field.Content = content;
        return field;
    }

    private static long Number(InputField field) => long.Parse(field.Content, CultureInfo.InvariantCulture);

    private void Tell(int? number)
    {
        result.Content = $"{number}";
        Log.Info(result.Content);
    }
}
