using Drossmere.Core;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Shell;

/// <summary>A gift that comes with a piece of equipment.</summary>
public sealed class AffixItemModel(AffixData data) : BindableObject
{
    public AffixType Type => data.Type;

    public IReadOnlyList<float> AffixValues => data.ValueList;

    public string Description => ValueText.Of(data.DescFormat, data.ValueFormats, data.ValueList);
}
