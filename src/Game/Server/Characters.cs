/*
 * Takes the requests for unlocking and improving characters. Those that name a character or zombie
 * throw NotImplementedException before they touch a document, while the two checks without a
 * parameter return at once and leave the inventory as it was.
 */
namespace Drossmere.Game.Server;

/// <summary>Who has joined the player, and how good they are.</summary>
public sealed class Characters(Rules rules) : RuleFamily(rules)
{
    public void UnlockCharacter(string itemID) => throw new NotImplementedException();

    public void CheckNewCharacter(string itemID) => throw new NotImplementedException();

    public void UpgradeCharacter(string itemID) => throw new NotImplementedException();

    public void UpgradeCharacterStar(string itemID) => throw new NotImplementedException();

    public void UnLockZombie(string zombieName) => throw new NotImplementedException();

    public void CheckCharacter()
    {
    }

    public void CheckInitFragment()
    {
    }
}
