/*
 * Gathers the tables that the content classes build into one array, so a new table reaches the
 * callers of All only once its builder is listed here.
 */
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>All tables of the game.</summary>
public static class GameTables
{
    /// <summary>
    /// The builders run again at each call; Blueprints and Dialogues, for example, make new rows
    /// each time.
    /// </summary>
    public static TableFile[] All() =>
    [
        MissionTable.Counters(),
        Money.Currencies(),
        Money.Hearts(),
        MissionTable.All(),
        Offers.All(),
        ShopTable.Items(),
        Residents.Fragments(),
        Blueprints.Floors(),
        Road.Levels(),
        Residents.Characters(),
        Gear.Equipment(),
        Road.OutdoorRewards(),
        ZombieTable.Rows(),
        Road.Spin(),
        Road.SideTripRewards(),
        Road.Progress(),
        Road.Map(),
        Road.Airdrops(),
        Road.SideTripAirdrops(),
        Dialogues.All(),
        ShopTable.SignIn(),
        Stages.All(),
        Stages.Enemies(),
        Road.LevelUps(),
    ];
}
