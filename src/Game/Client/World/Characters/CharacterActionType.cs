namespace Drossmere.Game.Client.World.Characters;

/// <summary>The jobs that people are given.</summary>
public enum CharacterActionType
{
    None,
    UpgradeFloor,
    Collect,
    HelpSomeone,
    GetMushRoomReward,
    GetBagZombieReward,
    Evacuate,
    Sleep,
    TakeHamburger,
}
