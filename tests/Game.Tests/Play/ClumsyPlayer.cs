/*
 * Drives a whole game with random input: Play alternates one fumble with a pause until the game
 * time is over, and GoHome works its way back to where no screen or box is open. Every choice is
 * drawn from the same dice, so a seed stands for one course of play. One more draw, or a different
 * order of them, changes whatever follows it.
 */
using System.Numerics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Tests.Play;

/// <summary>Taps, taps twice, drags and turns the wheel wherever his hand happens to be, and presses Escape when he is lost.</summary>
public sealed class ClumsyPlayer(WholeGame game, Random dice)
{
    /// <summary>Stops at the next pause once the time is over.</summary>
    public void Play(double minutes)
    {
        var end = game.App.Clock.GameTime + (minutes * 60);
        while (game.App.Clock.GameTime < end)
        {
            Fumble();
            game.Run(dice.NextDouble() * 2);
        }
    }

    /// <summary>Escape, and if that does nothing, whatever can be tapped.</summary>
    public void GoHome()
    {
        for (var tries = 0; !ScreenManagerEx.Instance.AllClose(); tries++)
        {
            // After 200 tries the test fails and names the screen, the box, the locks and up to 20
            // texts, to show where this seed got stuck.
            Assert.True(tries < 200, $"No way home from {ScreenManagerEx.Instance.GetPeekStateName()} {MessageBoxManager.Instance.CurrentOpenMSG} {string.Join(", ", ScreenManagerEx.Instance.InputLocks)}: {string.Join(" | ", game.Texts.Take(20))}");
            // Noted before Escape: the same screen and box half a second later mean that the key
            // did nothing.
            var place = Place();
            game.Press(Key.Escape).Run(0.5);
            if (!ScreenManagerEx.Instance.AllClose() && Place() == place)
            {
                TapSomeButton();
                game.Run(0.5);
            }
        }

        static (string Screen, string Box) Place() => (ScreenManagerEx.Instance.GetPeekStateName(), MessageBoxManager.Instance.CurrentOpenMSG);
    }

    private void Fumble()
    {
        // Out of ten: one Escape, one drag, one turn of the wheel, three taps on buttons (3 to 5)
        // and four anywhere (6 to 9).
        switch (dice.Next(10))
        {
            case 0:
                game.Press(Key.Escape);
                break;
            case 1:
                Drag();
                break;
            case 2:
                game.App.Input.Pointer = Anywhere();
                // The upper bound is exclusive, so this gives -3 to 3, and 0 is possible.
                game.App.Input.Scroll(dice.Next(-3, 4));
                break;
            case < 6:
                TapSomeButton();
                break;
            default:
                game.TapAt(Anywhere());
                break;
        }
    }

    private Vector2 Anywhere() => new Vector2(dice.NextSingle(), dice.NextSingle()) * game.App.Input.ScreenSize;

    private void Drag()
    {
        var (start, end) = (Anywhere(), Anywhere());
        game.App.Input.Press(start);
        // Twelve moves with a frame after each, 0.2 s together, so that the game sees a path and
        // not a jump. The last one is exactly at the end, where the pointer is released.
        for (var step = 1; step <= 12; step++)
        {
            game.App.Input.Move(Vector2.Lerp(start, end, step / 12f));
            game.Run(1 / 60.0);
        }

        game.App.Input.Release();
    }

    private void TapSomeButton()
    {
        var buttons = game.App.Scenes.FindAll<Selectable>().Where(button => button is { Interactable: true, IsActiveAndEnabled: true }).ToList();
        if (buttons.Count > 0 && buttons[dice.Next(buttons.Count)].Get<LayoutRect>() is { } place)
        {
            // The tap goes to a place on the screen, not to the button: whatever lies over its
            // middle gets it.
            var middle = place.ToScreen(place.Area.Centre);
            game.TapAt(middle);
            // One tap in four is doubled at the same place, even if the first has changed what is
            // there.
            if (dice.Next(4) == 0)
            {
                game.TapAt(middle);
            }
        }
    }
}
