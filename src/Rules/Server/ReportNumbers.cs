namespace Drossmere.Rules.Server;

/// <summary>The numbers by which reports tell what brought the player something. Whoever reads them knows these, so none changes.</summary>
public static class GainedBy
{
    public const int Room = 1;
    public const int Mission = 2;
    public const int LuckySpin = 3;
    public const int SackOfAZombie = 4;
    public const int Airdrop = 5;
    public const int Mushroom = 6;
    public const int Absence = 7;
    public const int RoomLevel = 8;
    public const int Evacuation = 9;
    public const int SideTrip = 10;
    public const int ShortBreak = 11;
    public const int Hamburger = 12;
    public const int Rescue = 13;
    public const int SignIn = 14;
    public const int Devil = 15;
    public const int Expedition = 16;
    public const int Battle = 17;
    public const int OldEquipment = 18;
    public const int IdleBattle = 19;
    public const int Shop = 20;
    public const int TimePlayed = 21;
    public const int DailyMission = 22;
    public const int DailyChest = 23;
}

/// <summary>The same for what the player spent something on.</summary>
public static class SpentOn
{
    public const int Room = 1;
    public const int Airdrop = 2;
    public const int LongerAbsence = 3;
    public const int CharacterLevel = 4;
    public const int Equipment = 5;
    public const int LuckySpin = 6;
}

/// <summary>The same for what the player watched a commercial for.</summary>
public static class WatchedFor
{
    public const int Absence = 1;
    public const int Airdrop = 2;
    public const int DoubleIncome = 3;
    public const int LuckySpin = 4;
    public const int Morning = 5;
    public const int SignIn = 6;
    public const int Bombs = 7;
    public const int LongerAbsence = 8;

    /// <summary>For nothing: it came by itself.</summary>
    public const int ShortBreak = 9;

    public const int ShorterExpedition = 10;
    public const int Expedition = 11;
    public const int GoldenZombies = 12;
    public const int AutoCollect = 13;
    public const int ShorterPauses = 14;
    public const int ShopEquipment = 15;
    public const int ShopExperience = 16;
    public const int ShopMaterial = 17;
    public const int IdleBattle = 18;
    public const int TimePlayed = 19;
    public const int DailyMission = 20;
    public const int BattleTreasure = 22;
}
