namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>How a battle is likely to end.</summary>
public enum BattleOdds
{
    Unknown,
    Hopeless,
    Hard,
    Even,
    Good,
    Easy,
}
