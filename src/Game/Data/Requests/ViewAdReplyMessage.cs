using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Data;

/// <summary>What watching a commercial gave.</summary>
public sealed class ViewAdReplyMessage
{
    public AdCategory Category;
    public List<Reward> EntryList = [];
}
