/*
 * Passes events on to analytics in two forms: records go through Send, which adds where the player
 * stands, and plain names go to AnalyticsManager as they are. Milestones are plain names that Once
 * lets through a single time, remembering them in StoredBool. Count raises a number kept in
 * StoredInt and hands it to Reach, which looks for a milestone of exactly that number. Logins and
 * shown advertisements also go to VorrelStatisticManager, if there is an instance.
 */
using Drossmere.Core;
using Drossmere.Core.HotUpdate;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;

namespace Drossmere.Rules.Server;

/// <summary>Tells analytics what the player does. The rules never depend on it.</summary>
public sealed class Reports(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>On from the first start.</summary>
    private static readonly string[] Switches =
        [Config.BattleABKey, Config.BattleAdABKey, Config.InterstitialABKey, Config.DiamondABKey, Config.DiscordABKey, Config.LevelUpABKey];

    /// <summary>
    /// Numbers in these tables are matched exactly, not as lower bounds, so a count that skips a
    /// number skips its event.
    /// </summary>
    private static readonly (int Count, string Name)[] Sessions = [(5, AnalyticsEvent._5_sessions), (10, AnalyticsEvent._10_sessions)];

    private static readonly (int Count, string Name)[] Ads =
        [(1, AnalyticsEvent._1_ads), (3, AnalyticsEvent._3_ads), (5, AnalyticsEvent._5_ads), (10, AnalyticsEvent._10_ads)];

    private static readonly (int Count, string Name)[] RewardedAds =
        [(1, AnalyticsEvent._rads_1), (3, AnalyticsEvent._rads_3), (5, AnalyticsEvent._rads_5), (7, AnalyticsEvent._rads_7)];

    private static readonly (int Count, string Name)[] AirdropAds =
        [(1, AnalyticsEvent._1airdrop), (3, AnalyticsEvent._3airdrop), (5, AnalyticsEvent._5airdrop)];

    /// <summary>By the number of days since the first login that have begun.</summary>
    private static readonly (int Count, string Name)[] Days =
    [
        (2, AnalyticsEvent._2days_login),
        (3, AnalyticsEvent._3days_login),
        (4, AnalyticsEvent._4days_login),
        (5, AnalyticsEvent._5days_login),
    ];

    /// <summary>
    /// These are analytics ids of rounds, not counts; a round whose id is missing here sends
    /// nothing.
    /// </summary>
    private static readonly (int Count, string Name)[] Rounds =
    [
        (101, AnalyticsEvent._complete_101),
        (201, AnalyticsEvent._complete_201),
        (202, AnalyticsEvent._complete_202),
        (301, AnalyticsEvent._complete_301),
        (302, AnalyticsEvent._complete_302),
        (303, AnalyticsEvent._complete_303),
    ];

    /// <summary>Reports a record together with where the player stands now.</summary>
    public void Send(object record, bool branch = false) => AnalyticsManager.Instance.SendEventEx(record, baseEvent.Of(Player, branch));

    public void Gained(CurrencyType currency, long amount, int scene) => Send(new in_res(GetCode(currency), amount, scene));

    /// <summary>Reports the currencies of a reward.</summary>
    public void Gained(IEnumerable<Reward> rewards, int scene)
    {
        // Items that are no currency, and currencies without a table row, are passed over; each of
        // the others gets a record of its own.
        foreach (var reward in rewards)
        {
            if (reward.ItemType == ItemType.Currency && Tables.GetCurrencyItemData(reward.ItemID) is { } currency)
            {
                Gained(currency.CurrencyType, reward.Amount, scene);
            }
        }
    }

    public void Spent(CurrencyType currency, long amount, int scene) => Send(new out_res(GetCode(currency), amount, scene));

    /// <summary>Reports what an advertisement was watched for.</summary>
    public void Watched(int scene, params ReadOnlySpan<string> names) => Watched(new adv_action(scene), names);

    /// <summary>
    /// The names are sent at every viewing, since they do not go through Once.
    /// </summary>
    public void Watched(adv_action record, params ReadOnlySpan<string> names)
    {
        Send(record);
        foreach (var name in names)
        {
            AnalyticsManager.Instance.SendEvent(name);
        }
    }

    /// <summary>Reports a start of the game.</summary>
    public void LoginEvent()
    {
        AnalyticsManager.Instance.SendEvent(AnalyticsEvent.login);
        // Days that have begun count in full: 30 hours after the first login is 1.25 days, rounded
        // up to 2, which sends _2days_login. A player who does not log in on the third day never
        // sends _3days_login, as the fourth day gives 4.
        Reach(Days, (int)Math.Ceiling((Now - Player.FirstLogin).TotalDays));
        Reach(Sessions, Player.LoginCount);
        foreach (var key in Switches)
        {
            // Set again at every login, in the same store that Once uses, so a switch must not
            // share its key with an event name.
            StoredBool.SetTriggered(key, true);
        }

        Send(new login(logintype: 17));
        if (VorrelStatisticManager.Instance is { } statistics)
        {
            // The basic event goes out only while the login count is exactly 1; the user event
            // below goes out at every login.
            if (Player.LoginCount == 1)
            {
                statistics.SendBasicEvent(new BaseEventParam
                {
                    Version = VersionData.Program,
                    Channel = SystemUtility.GetChannelID(),
                    LanguageSetting = Localization.Instance.CurrentCulture.Name,
                    OSVersion = Environment.OSVersion.VersionString,
                    InstallTime = Now,
                });
            }

            statistics.SendUserEvent(new UserEventParam { UpTime = TimeUtility.UnixNow });
        }
    }

    /// <summary>Counts an advertisement that was shown.</summary>
    public void PlayAdEvent(AdsType type)
    {
        if (type is AdsType.RewardedVideo or AdsType.InterstitialAds)
        {
            AnalyticsManager.Instance.SendEvent(type == AdsType.RewardedVideo ? AnalyticsEvent._rewardads : AnalyticsEvent._autoads);
        }

        VorrelStatisticManager.Instance?.SendAdEvent(new AdEventParam { UpTime = TimeUtility.UnixNow, AdType = (short)type });
        // Every type counts here, also one that got no event name above. A rewarded video counts
        // twice, once under each key: as the third video after two interstitials it makes 5 and 3,
        // and sends _5_ads and _rads_3.
        Count("GamePlayAdCountKey", Ads);
        if (type == AdsType.RewardedVideo)
        {
            Count("RewardedVideoCountKey", RewardedAds);
        }
    }

    public void TessalyAirdropAdCount() => Count("AirdropAdCountKey", AirdropAds);

    /// <summary>Reports that the player has moved to a level.</summary>
    public void TessalyCompleteLevel(int level)
    {
        // Reaching level 3 means that level 2 is finished. The lower bound, unlike the exact match
        // in Reach, catches up on a missed event: a move to level 7 sends both names if neither
        // was sent before.
        if (level >= 3)
        {
            Once(AnalyticsEvent.finish_2);
        }

        if (level >= 6)
        {
            Once(AnalyticsEvent.finish_5);
        }
    }

    /// <summary>Reports that a round's building is complete.</summary>
    public void TessalyLevelComplete(int analyticsID) => Reach(Rounds, analyticsID);

    private static void Count(string key, (int Count, string Name)[] milestones)
    {
        // The new count is stored before the milestones are looked at, so each call moves it on by
        // one even when no milestone matches.
        var count = StoredInt.GetValue(key) + 1;
        StoredInt.SetValue(key, count);
        Reach(milestones, count);
    }

    private static void Reach((int Count, string Name)[] milestones, int count)
    {
        foreach (var milestone in milestones.Where(milestone => milestone.Count == count))
        {
            Once(milestone.Name);
        }
    }

    private static void Once(string name)
    {
        if (!StoredBool.IsTriggered(name))
        {
            // The flag is set before sending, so an event whose sending throws is not tried again.
            // The name itself is the key, so changing a name would send that milestone once more
            // to players who already had it.
            StoredBool.SetTriggered(name, true);
            AnalyticsManager.Instance.SendEvent(name);
        }
    }

    /// <summary>
    /// Gold has no case of its own and gets 1, as does any currency not listed, so a new currency
    /// needs a case here to be told apart from gold.
    /// </summary>
    private static int GetCode(CurrencyType currency) => currency switch
    {
        CurrencyType.Diamond => 2,
        CurrencyType.Exp => 3,
        CurrencyType.Material => 4,
        _ => 1,
    };
}
