/*
 * Declares the events that carry parameters, and baseEvent, the common record that can go with
 * them. AnalyticsManager reads them by reflection: the type name becomes the event's name, and
 * each public property a parameter, so renaming either changes what is reported. The parameters of
 * an event and of its common record go into one dictionary that refuses duplicates, so they must
 * not share a property name, nor use "rank" where the manager adds it.
 */
#pragma warning disable CS8981 // The names of these types and their properties are those of the reported events.
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Platform;

/// <summary>What every report says about the player.</summary>
public sealed record baseEvent(int type, int house, int curdiamond, int curwood, int rewardedvideo, int fullscreen, int buildingid)
{
    public static baseEvent Of(PlayerMessage player, bool inBranch = false)
    {
        // The caller can force the branch view but not refuse it: a player whose level state is
        // InBranch is reported as in the branch even when false is passed.
        inBranch |= player.LevelState.State == LevelState.InBranch;
        // In the branch this gives type 2 and the branch's gold as curwood, otherwise type 1 and
        // the player's own gold. An empty level id and a level without data both give house 0.
        return new baseEvent(
            type: inBranch ? 2 : 1,
            house: player.LevelState.ItemID == "" ? 0 : GameDataSet.Instance.GetLevelData(player.LevelState.ItemID)?.AnalyticsID ?? 0,
            curdiamond: (int)player.Diamond,
            curwood: (int)(inBranch ? player.LevelBranchState.BranchGold : player.Gold),
            rewardedvideo: player.AdState.TotalVideoCount,
            fullscreen: player.AdState.TotalfullScreenCount,
            buildingid: StoredInt.GetValue(AnalyticsEvent.lastBuildingKey));
    }
}

/// <summary>
/// Values left at their default are still reported: login(ren: 1) sends uuid=0, ren=1, logintype=0,
/// and a "rank" that lists these names.
/// </summary>
public sealed record login(int uuid = 0, int ren = 0, int logintype = 0);

public sealed record process(
    int clear = 0,
    int house_start = 0,
    int house_finish = 0,
    int building = 0,
    int kill = 0,
    int mush = 0,
    int airdrop = 0,
    int character = 0,
    int robot = 0,
    int star = 0,
    int close = 0,
    int rate = 0,
    int claim = 0,
    int zombie = 0);

/// <summary>
/// With a single property of its own it gets no "rank", even when a common record goes with it.
/// </summary>
public sealed record state(int statetime);

/// <summary>A shown advertisement.</summary>
public sealed record adv_action(int scene = 0, int close = 0, int fire = 0, int click = 0, int level = 0);

/// <summary>
/// SendGuide makes it from a step text of digits only and remembers that text, so the same text is
/// not reported twice.
/// </summary>
public sealed record newbie_guide(int stepid);

public sealed record click(int clickName = 0, int clickturntable = 0, int clicksaving = 0, int addtime = 0, int usediamond = 0);

/// <summary>A main mission.</summary>
public sealed record quest(int questid = 0, int claim = 0);

/// <summary>A resource gained.</summary>
public sealed record in_res(int in_type, long in_num, int scene);

/// <summary>A resource spent.</summary>
public sealed record out_res(int out_type, long out_num, int scene);

/// <summary>The timed devil event.</summary>
public sealed record attack(int clickattack = 0, int done = 0, int fail = 0);

public sealed record sign_data(int click = 0, int sign = 0);

/// <summary>The community invite.</summary>
public sealed record commu_data(int commu = 0, int close = 0, int click = 0);

public sealed record character(int memberid = 0, int level = 0, long bp = 0, int star = 0, long equipid1 = 0, long equipid2 = 0, long equipid3 = 0);

/// <summary>A challenge battle.</summary>
public sealed record fight_data(
    int level = 0,
    int enter = 0,
    int state = 0,
    int member = 0,
    int memberid1 = 0,
    int memberid2 = 0,
    int memberid3 = 0,
    int claim = 0);

public sealed record equipment(int equip = 0, int level = 0, long randid = 0);

/// <summary>A daily mission.</summary>
public sealed record daily(int click = 0, int questid = 0);

/// <summary>An expedition of the map.</summary>
public sealed record explore(int click = 0, int start = 0, int finish = 0);
