namespace Drossmere.Game.Client.Shell;

/// <summary>The screens on which somebody's card can lie.</summary>
public enum MenuType
{
    CharacterMenu,
    BattleSelect,
    CaptainSelect,
}
