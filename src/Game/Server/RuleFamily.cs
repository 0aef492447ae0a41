using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;
using Drossmere.Game.Service;

namespace Drossmere.Game.Server;

/// <summary>
/// Rules about one thing. A request looks things up and checks them, changes the documents, has them saved and pushed,
/// and replies last; a refused request replies at once and changes nothing.
/// </summary>
public abstract class RuleFamily(Rules rules)
{
    protected static DateTime Now => Rules.Now;

    /// <summary>The other families.</summary>
    protected Rules All { get; } = rules;

    protected ClientService Client => All.Client;

    protected GameDataSet Tables => All.Tables;

    protected Player Player => All.Player;

    protected Inventory Inventory => All.Inventory;

    protected State State => All.State;
}
