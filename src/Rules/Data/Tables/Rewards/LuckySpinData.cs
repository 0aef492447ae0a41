/*
 * Carries the spin's rows; only IconName has an attribute for ReferenceCheck to follow, so
 * SpeicalRewardID and SubstitutionID are not looked up.
 */
namespace Drossmere.Rules.Data.Tables;

/// <summary>A slot of the lucky spin.</summary>
public sealed class LuckySpinData
{
    public int ItemID;

    /// <summary>Its chance.</summary>
    public int Weight;

    [Sprite]
    public string IconName = "";

    public int RewardNumber;
    public RewardType RewardType;
    public string SpeicalRewardID = "";
    public string SubstitutionID = "";
}

public enum RewardType
{
    Gold,
    Diamond,
    Other,
}
