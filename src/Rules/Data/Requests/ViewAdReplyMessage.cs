using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Data;

/// <summary>What watching a commercial gave.</summary>
public sealed class ViewAdReplyMessage
{
    public AdCategory Category;
    public List<Reward> EntryList = [];
}
