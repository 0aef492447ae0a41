namespace Drossmere.Game.Presentation.Audio;

/// <summary>The sounds that code plays by value. Scenes and stored settings rely on the numbers: add new ones at the end.</summary>
public enum AudioName
{
    Alert,
    BattleBGM,
    BGM,
    Boom,
    BuildCompleted,
    Building,
    Chapter1BGM,
    Chapter2BGM,
    Chapter3BGM,
    Chapter4BGM,
    Chapter5BGM,
    Chapter6BGM,
    Close,
    Dao,
    GetDiamond,
    GetGold,
    Gun,
    Helicopter,
    Help,
    Level3_side_taskBGM,
    Open,
    Speak,
    Zombie,
    Fanfare,
    Stamp,
    WheelTick,
    ChestOpen,
    Touchdown,
}
