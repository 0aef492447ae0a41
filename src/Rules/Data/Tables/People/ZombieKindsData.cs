namespace Drossmere.Rules.Data.Tables;

/// <summary>A kind of zombie as the player gets to know it. Its id is the kind's name.</summary>
public sealed class ZombieKindsData
{
    public string ZombieId = "";
    public ZombieKinds ZombieKind;

    [TextKey]
    public string ZombieName = "";

    [Sprite]
    public string IconName = "";

    [TextKey]
    public string Description = "";

    [TextKey]
    public string SkillDescription = "";

    /// <summary>Known from the start, so never introduced.</summary>
    public bool InitState;

    public int AnalyticsID;
}

public enum ZombieKinds
{
    NormalZombie,
    BagZombie,
    StupidZombie,
    StandingZombie,
    CrazyZombie,
    LadderZombie,
    FlyingZombie,
    CowZombie,
    JumpZombie,
    ZombieRome,
    ElephantZombie,
    MuayZombie,
    PoliceZombie,
    NinjaZombie,
    WarriorZombie,
}
