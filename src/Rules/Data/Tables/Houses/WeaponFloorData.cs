namespace Drossmere.Rules.Data.Tables;

/// <summary>How a turret room is introduced.</summary>
public sealed class WeaponFloorData
{
    [IdOf<FloorData>]
    public string ItemID = "";

    [TextKey]
    public string EffectDesc = "";

    /// <summary>Seconds between two shots.</summary>
    public float CoolDown;

    public List<Reward> Rewards = [];

    [TextKey]
    public string SpecialDec = "";
}
