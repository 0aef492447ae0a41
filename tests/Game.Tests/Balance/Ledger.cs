/*
 * Listens to the game's Asked event and counts all purses after each request; what changed since
 * the count before is booked under that request's name. Entries are sums with a sign, above zero
 * for income and below for expense, and the report and both totals are drawn from them. A change
 * that happens between two requests is therefore put down to the later one.
 */
using System.Globalization;
using Drossmere.Game.Tests.Server;

namespace Drossmere.Game.Tests.Balance;

/// <summary>Keeps account of every currency: how much came from which request, and where it went.</summary>
internal sealed class Ledger
{
    private readonly RulesGame game;
    private readonly Dictionary<(string Currency, string Request), double> entries = [];
    private Dictionary<string, long> purses;

    public Ledger(RulesGame game)
    {
        this.game = game;
        // Counted before the first request is booked, so what the player starts with is no income.
        purses = Count();
        game.Asked += Book;
    }

    public override string ToString() => string.Join('\n', entries
        .GroupBy(entry => (entry.Key.Currency, IsIncome: entry.Value > 0))
        .OrderBy(group => group.Key.Currency).ThenByDescending(group => group.Key.IsIncome)
        .Select(group => $"{group.Key.Currency,-10} {(group.Key.IsIncome ? "from" : "for")} " + string.Join(", ", group
            .OrderByDescending(entry => Math.Abs(entry.Value))
            .Select(entry => string.Create(CultureInfo.InvariantCulture, $"{entry.Key.Request} {Math.Abs(entry.Value):N0}")))));

    /// <summary>All that came in of a currency, whatever was spent.</summary>
    public double IncomeOf(string currency) => entries.Where(entry => entry.Key.Currency == currency && entry.Value > 0).Sum(entry => entry.Value);

    public double SpendingOf(string currency) => -entries.Where(entry => entry.Key.Currency == currency && entry.Value < 0).Sum(entry => entry.Value);

    private void Book(string what)
    {
        var now = Count();
        // Cuts out what stands between the first dot and the first bracket: "server =>
        // server.CollectFloor(id)" gives "CollectFloor". Text without a bracket throws.
        var request = what[(what.IndexOf('.', StringComparison.Ordinal) + 1)..what.IndexOf('(', StringComparison.Ordinal)];
        foreach (var (currency, held) in now)
        {
            // A new house begins with a purse of its own: that is neither income nor expense.
            if (held != purses[currency] && !(currency == "gold" && request == "LoadNextLevel"))
            {
                // A purse that goes from 100 to 80 adds -20. Gains and costs of the same request
                // offset each other here.
                entries[(currency, request)] = entries.GetValueOrDefault((currency, request)) + held - purses[currency];
            }
        }

        // Taken over even where nothing was booked; otherwise the gold of a new house would fall
        // to the next request.
        purses = now;
    }

    /// <summary>
    /// Book looks up each currency in the count before, so the keys must be the same at every call.
    /// </summary>
    private Dictionary<string, long> Count()
    {
        var player = game.Player;
        return new()
        {
            ["gold"] = player.Gold,
            ["diamonds"] = player.Diamond,
            ["know-how"] = player.CurrencyState.Exp,
            ["springs"] = player.CurrencyState.Material,
            ["tin stars"] = player.CurrencyState.BattleGold,
            ["snapshots"] = game.Inventory.FragmentItems.Values.Sum(item => (long)item.Count),
        };
    }
}
