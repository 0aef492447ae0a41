using Drossmere.Content.Levels;
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Balance;

/// <summary>What the game offers to whoever plays for a while: presents, crates, double income, a Racket to chase away.</summary>
internal sealed class Offers(RulesGame game, double taken, Random dice)
{
    private const int Present = 10;

    /// <summary>Seconds until the offers at the edge of the screen have all had their turn.</summary>
    private const int Turn = 160;

    /// <summary>Seconds for which double income is not offered after it has ended.</summary>
    private const int Rest = 1200;

    private const int RacketEvery = 15 * 60;

    /// <summary>Seconds that it takes to read a box, and to watch a commercial.</summary>
    private const int Box = 3, Commercial = 15;

    private readonly Errands errands = new(game);
    private int second;

    /// <summary>A second of the day passes. Tells how long he is busy with what he takes.</summary>
    public int Pass()
    {
        second++;
        var busy = 0;
        if (second % Present == 0)
        {
            game.Ask(server => server.SyncLevelUpTime(Present));
            if (game.Player.LevelUpState.Duration >= game.Tables.GetLevelUpData(game.Player.LevelUpState.ItemID)!.SpendTime)
            {
                var tripled = Takes();
                game.Ask(server => server.ClaimLevelUpReward(tripled));
                busy += Box + (tripled ? Commercial : 0);
            }
        }

        // All else begins when the farm is nearly done.
        if (game.Player.LevelState.Level < 2)
        {
            return busy;
        }

        if (second % Crates.Pause == 0)
        {
            busy += Box;
            if (Takes())
            {
                var level = game.Player.LevelState;
                game.Ask(server => server.ClaimAirdropReward(level.Level, level.Round, OfflineRewardState.ViewAd));
                busy += Commercial;
            }
        }

        var doubled = game.Player.AdbuffState.DoubleIncomeDate;
        if (second % Turn == 0 && RuleBook.Now > doubled.AddSeconds(doubled == default ? 0 : Rest) && Takes())
        {
            game.Ask(server => server.GetViewAdCountDown());
            game.Ask(server => server.ViewAd(AdCategory.DoubleIncome));
            busy += Box + Commercial;
        }

        if (second % RacketEvery == 0 && Takes())
        {
            errands.ChaseDevil();
            busy += Box;
        }

        return busy;
    }

    private bool Takes() => dice.NextDouble() < taken;
}
