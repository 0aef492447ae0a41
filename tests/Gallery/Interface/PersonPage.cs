/*
 * Starts the game, gives Marlo the equipment of a fighter made by a test battle, and opens the
 * details of that one person from the character menu.
 */
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Battle;

namespace Drossmere.Gallery.Interface;

/// <summary>Somebody closely, in all that he wears.</summary>
internal static class PersonPage
{
    public static void Build()
    {
        ScreenPage.Play();
        var people = BagManager.Instance.CharacterItemModels;
        var marlo = people["Marlo"];
        var dressed = new TestBattle(App.Current, inGame: true).Join("Marlo", 12, "FireWeapon", "FireHead", "FireBody").NestMessage;
        // Sets the model taken before the battle again, so that the equipment is copied onto that
        // one.
        people["Marlo"] = marlo;
        (marlo.NestMessage.State, marlo.NestMessage.Head, marlo.NestMessage.Body, marlo.NestMessage.Weapon) = (dressed.State, dressed.Head, dressed.Body, dressed.Weapon);
        marlo.LoadEquipment();
        ScreenManagerEx.Instance.PushState(ScreenStates.CharacterMenu);
        // Lets the menu run for half a second before the command opens the details.
        App.Current.Frame(0.5);
        marlo.ShowDetailCommand!.Execute();
    }
}
