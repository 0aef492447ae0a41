/*
 * Holds the texts of events that carry no parameters, and one preference key. A text handed to
 * AnalyticsManager.SendEvent reaches each listening provider as the event's name, with an empty
 * set of parameters. The texts follow no common pattern, so the name of a constant does not tell
 * its value, and a changed value is a different event to its receivers. The key lastBuildingKey is
 * read by baseEvent.Of, which puts the stored id into the common record.
 */
namespace Drossmere.Rules.Platform;

/// <summary>The events that are only a name. Receivers know them letter for letter.</summary>
public static class AnalyticsEvent
{
    /// <summary>Not an event: the preference that holds the analytics id of the last floor level built.</summary>
    public const string lastBuildingKey = "BuildingKey";

    /// <summary>
    /// The record type login goes out under this same name, because AnalyticsManager names a record
    /// after its type; that one brings parameters, this text brings none.
    /// </summary>
    public const string login = "login";
    /// <summary>
    /// The leading underscore is there because an identifier cannot begin with a digit, and it is
    /// not part of the text. This value has an underscore inside, while those for 3, 4 and 5 days
    /// have a space.
    /// </summary>
    public const string _2days_login = "2days_login";
    public const string _3days_login = "3day login";
    public const string _4days_login = "4day login";
    public const string _5days_login = "5day login";
    public const string _5_sessions = "5_sessions";
    public const string _10_sessions = "10_sessions";
    public const string finish_2 = "finish_2";
    public const string finish_5 = "finish_5";

    /// <summary>
    /// The values for 1 and 3 have no underscore, those for 5 and 10 have one.
    /// </summary>
    public const string _1_ads = "1ad";
    public const string _3_ads = "3ad";
    public const string _5_ads = "5_ads";
    public const string _10_ads = "10_ads";
    public const string _1airdrop = "1airdrop";
    public const string _3airdrop = "3airdrop";
    public const string _5airdrop = "5airdrop";
    public const string _rads_1 = "rads 1";
    public const string _rads_3 = "rads 3";
    public const string _rads_5 = "rads 5";
    public const string _rads_7 = "rads 7";

    public const string _complete_101 = "complete 101";
    public const string _complete_201 = "complete 201";
    public const string _complete_202 = "complete 202";
    public const string _complete_301 = "complete 301";
    public const string _complete_302 = "complete 302";
    public const string _complete_303 = "complete 303";

    public const string _luckywheel = "luckywheel";
    public const string _rewardads = "rewardads";
    public const string _autoads = "autoads";
    public const string _levelreward = "levelreward";
    public const string _weaponbox = "weaponbox";

    /// <summary>
    /// Upper and lower case count: LuckyTurntable here and luckywheel above are two separate
    /// events.
    /// </summary>
    public const string _offlineDoubleIncome = "OfflineDoubleIncome";
    public const string _airdropFreeSupplies = "AirdropFreeSupplies";
    public const string _luckyTurntable = "LuckyTurntable";
    public const string _skipTheNight = "SkipTheNight";
    public const string _checkIn = "CheckIn";
    public const string _addBullets = "AddBullets";
    public const string _increaseofflinetime = "Increaseofflinetime";
    public const string _explorereducetime = "Explorereducetime";
    public const string _exploredoubleincome = "Exploredoubleincome";
    public const string _automaticacquisition = "Automaticacquisition";
    public const string _bountyzombies = "Bountyzombies";
    public const string _shortertime = "Shortertime";
    public const string _timberdoubled = "Timberdoubled";
    public const string _mallequipment = "Mallequipment";
    public const string _mallexperience = "Mallexperience";
    public const string _mallmaterials = "Mallmaterials";
    public const string _doublegainonhangup = "Doublegainonhangup";
    public const string _gradereward = "Gradereward";
    public const string _dailytask = "Dailytask";
    public const string _timegift = "Timegift";
    public const string _fullScreen = "FullScreen";
    public const string _fightFullScreen = "FightFullScreen";
    public const string _banner = "Banner";
}
