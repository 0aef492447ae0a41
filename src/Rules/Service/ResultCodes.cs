/*
 * Outcomes that requests and rewards report, in one enum for each kind. InventoryResult fixes its
 * numbers by hand; in the others they follow from the order, so a member put in the middle shifts
 * those after it. The numbers do not match between enums: NotEnoughGold is 10 in InventoryResult
 * and 7 in LevelResult, so a cast from one to the other changes the meaning.
 */
namespace Drossmere.Rules.Service;

/// <summary>The outcome of most requests.</summary>
public enum InventoryResult
{
    Success = 0,
    Fail = 1,
    InvalidInstanceID = 2,
    InvalidItemType = 3,
    InvalidItemID = 4,
    InvalidAmount = 5,
    /// <summary>
    /// 6 is left free, and so is 16 further down.
    /// </summary>
    InvalidMissionState = 7,
    AlreadyBought = 8,

    /// <summary>Too few diamonds, or too early.</summary>
    NotEnoughRuble = 9,
    NotEnoughGold = 10,
    NotEnoughDiamond = 11,

    /// <summary>Also: not completed yet.</summary>
    NotEnoughFrag = 12,
    NotEnoughHeart = 13,
    NeedOnline = 14,
    PurchaseFailed = 15,
    MaxLevel = 17,
    DailyMaxCount = 18,
    MaxCount = 19,
    UnlockFail = 20,
    ViewAdFailed = 21,
    Busy = 22,
}

public enum OfflineRewardResult
{
    Success,
    NotEnoughRuble,
    AdNotReady,
    InvalidAdID,
    AdNotValid,
    AdAlreadyFinish,
}

/// <summary>How a claim is paid for: not at all, with an advertisement, or with diamonds.</summary>
public enum OfflineRewardState
{
    Normal,
    ViewAd,
    Buy,
}

public enum MissionResult
{
    Success,
    InvalidMissionID,
    UncompletedMission,
    AlreadyClaimed,
    NeedOnline,
}

public enum LevelResult
{
    Success,
    InvalidLevelID,
    InvalidCount,
    LockedLevelChapter,
    LockedLevel,
    NotStarted,
    InvalidChapterID,
    NotEnoughGold,
    InvalidCostID,
    StatusInCD,
    NeedSkeletonCompleted,
    InvalidPlayerLevel,
    AddCollectionItemFailed,
    InvalidBoxId,
}

/// <summary>
/// SessionController tells only Success from the rest: any other value leaves a login in Logout and
/// a logout in Login.
/// </summary>
public enum LoginResult
{
    Success,
    InvalidArgument,
    AccountNotExists,
    AccountPasswordNotMatch,
    InvalidLoginToken,
}

public enum AccountResult
{
    Success,
    InvalidArgument,
    InvalidAccountID,
    InvalidAccountPassword,
    AccountAlreadyExists,
    InvalidUsername,
    InvalidIcon,
    InvalidDeviceToken,
    InvalidPlatform,
    InvalidChannelID,
    InvalidPlatformInfo,
    NeedOnline,
}

public enum ViewAdResult
{
    Finished,
    Skipped,
    Failed,
    NotReady,
    AlreadyMaxViewCount,
    AlreadyViewAd,
    NetworkNotReachable,
}

/// <summary>
/// None is 0, so a value that was never set reads as no error.
/// </summary>
public enum ServerError
{
    None,
    InvalidSession,
}
