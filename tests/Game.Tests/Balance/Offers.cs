using Drossmere.Content.Levels;
using Drossmere.Content.Tables.Houses;
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Balance;

/// <summary>What the game offers to whoever plays for a while: presents, crates, boosts, short nights, the wheel, a Racket to chase away.</summary>
internal sealed class Offers(RulesGame game, double taken, Random dice)
{
    private const int Present = 10;

    /// <summary>A crate takes so long until it has come down and he has seen it.</summary>
    private const int Fall = 40;

    /// <summary>After so many seconds he thinks once more about what he has not taken.</summary>
    private const int Forgets = 120;

    /// <summary>Seconds for which double income is not offered after it has ended. While it runs, he can have more of it.</summary>
    private const int Rest = 1200;

    private const int RacketEvery = 15 * 60;

    /// <summary>Seconds that it takes to read a box, and to watch a commercial.</summary>
    private const int Box = 3, Length = 15;

    /// <summary>Seconds for goals, chests, expeditions and fights, which bring no gold.</summary>
    private const int Errand = 15;

    private readonly Errands errands = new(game);
    private int second;

    /// <summary>Seconds since the last crate. The first one comes soon after somebody new lives at the farm.</summary>
    private int noCrate = Crates.Pause;

    private bool wasNight;

    /// <summary>Seconds until the commercial is over. So long everything in the house stands still.</summary>
    public int Commercial { get; private set; }

    /// <summary>The boost whose turn it is: the one that runs; after it double income, or quick hands, from the cinema on, while that rests.</summary>
    private AdCategory Boost
    {
        get
        {
            var boosts = game.Player.AdbuffState;
            var isRested = boosts.DoubleIncomeDate == default || RuleBook.Now > boosts.DoubleIncomeDate.AddSeconds(Rest);
            return game.State.UnlockMissions[Milestone.Toys].State != MissionState.Completed ? AdCategory.None
                : boosts.IsDoubleIncome() || (isRested && !boosts.IsCutTimeCost()) ? AdCategory.DoubleIncome
                : game.Player.LevelState.Level >= MoonbeamCinema.House.Level ? AdCategory.CutTimeCost
                : AdCategory.None;
        }
    }

    /// <summary>A second passes. Tells how long he is busy with what he takes.</summary>
    public int Pass(bool isNight)
    {
        if (Commercial > 0)
        {
            Commercial--;
            return 0;
        }

        var nightFalls = isNight && !wasNight;
        wasNight = isNight;
        if (isNight)
        {
            return nightFalls && Takes() ? Get(AdCategory.SkipNight) : 0;
        }

        second++;
        var busy = 0;
        if (second % Present == 0)
        {
            game.Ask(server => server.SyncLevelUpTime(Present));
            if (game.Player.LevelUpState.Duration >= game.Tables.GetLevelUpData(game.Player.LevelUpState.ItemID)!.SpendTime)
            {
                var tripled = Takes();
                game.Ask(server => server.ClaimLevelUpReward(tripled));
                busy += Box + (tripled ? Watch() : 0);
            }
        }

        if (game.Inventory.CharacterItems["Catherine"].State == CharacterState.Lock)
        {
            return busy;
        }

        var level = game.Player.LevelState;
        if (++noCrate >= Crates.Pause + Fall && (noCrate - Crates.Pause - Fall) % Forgets == 0)
        {
            busy += Box;
            if (Takes())
            {
                game.Ask(server => server.ClaimAirdropReward(level.Level, level.Round, OfflineRewardState.ViewAd));
                busy += Watch();
                noCrate = 0;
            }
        }

        // All else begins at the station.
        if (level.Level < HaltNine.House.Level)
        {
            return busy;
        }

        switch (second % Forgets)
        {
            case 0:
                busy += Takes() ? Get(Boost) : 0;
                break;
            case Forgets / 3 when Takes():
                busy += Errand;
                break;
            case Forgets / 3 * 2 when level.Level >= MoonbeamCinema.House.Level && Takes():
                errands.TurnWheel(OfflineRewardState.ViewAd);
                busy += Box + Watch();
                break;
        }

        if (second % RacketEvery == 0 && Takes())
        {
            errands.ChaseDevil();
            busy += Box;
        }

        return busy;
    }

    private int Get(AdCategory offer)
    {
        if (offer == AdCategory.None)
        {
            return 0;
        }

        game.Ask(server => server.GetViewAdCountDown());
        return game.Ask<ViewAdResult>(server => server.ViewAd(offer)) == ViewAdResult.Finished ? Box + Watch() : 0;
    }

    private int Watch() => Commercial = Length;

    private bool Takes() => dice.NextDouble() < taken;
}
