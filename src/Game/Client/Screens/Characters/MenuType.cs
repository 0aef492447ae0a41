namespace Drossmere.Game.Client.Screens.Characters;

/// <summary>The screens on which somebody's card can lie.</summary>
public enum MenuType
{
    CharacterMenu,
    BattleSelect,
    CaptainSelect,
}
