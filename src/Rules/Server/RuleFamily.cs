using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>
/// Rules about one thing. A request looks things up and checks them, changes the documents, has them saved and pushed,
/// and replies last; a refused request replies at once and changes nothing.
/// </summary>
public abstract class RuleFamily(RuleBook rules)
{
    protected static DateTime Now => RuleBook.Now;

    /// <summary>The other families.</summary>
    protected RuleBook All { get; } = rules;

    protected ClientService Client => All.Client;

    protected GameDataSet Tables => All.Tables;

    protected Player Player => All.Player;

    protected Inventory Inventory => All.Inventory;

    protected State State => All.State;
}
