namespace Drossmere.Rules.Data;

/// <summary>The missions that open something new, by what the player has done then.</summary>
public static class Milestone
{
    public const int Garden = 1;
    public const int Dairy = 2;
    public const int Tools = 3;
    public const int FirstSack = 4;
    public const int Rescue = 5;
    public const int Radio = 6;
    public const int FirstGun = 7;
    public const int Boiler = 8;
    public const int Toys = 9;
    public const int Tickets = 10;
    public const int BattleSeen = 12;
    public const int BattleWon = 13;
}
