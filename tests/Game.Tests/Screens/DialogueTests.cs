/*
 * Opens talks and news through the dialogue view model and checks that each calls its callback
 * once, in order, however it ends: by itself, by taps, by Skip or because another screen cuts in.
 * The callbacks add a word to heard, so that a missing, doubled or misplaced end changes the list.
 */
using System.Numerics;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Tests.Screens;

public sealed class DialogueTests : IDisposable
{
    private readonly WholeGame game = WholeGame.NewPlayer();
    private readonly List<string> heard = [];

    private static DialogueViewModel Dialogues => ViewModelManager.Model<DialogueViewModel>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void OneTalkFollowsTheOtherAndEachEndsOnce()
    {
        Assert.True(Dialogues.OpenCharacterDialogue(Config.CompleteEvacuate, () => heard.Add("people")));
        // Accepted while the first talk is still open, and waits for it. The empty name below is
        // refused with false, and its callback is not called.
        Assert.True(Dialogues.OpenNewsMenu(Config.MainEvacuate, () => heard.Add("news")));
        Assert.False(Dialogues.OpenNewsMenu("", () => heard.Add("nobody")));
        game.Until(() => game.Listened());
        Assert.Equal(["people", "news"], heard);
    }

    /// <summary>Also far beside the people who talk, in a wide window.</summary>
    [Fact]
    public void ATapAnywhereGoesOn()
    {
        game.App.Input.ScreenSize = new Vector2(1280, 720);
        Dialogues.OpenCharacterDialogue(Config.CompleteEvacuate, () => heard.Add("people"));
        Dialogues.OpenNewsMenu(Config.MainEvacuate, () => heard.Add("news"));
        for (var taps = 0; taps < 12; taps++)
        {
            // With 0.7 seconds between them, no tap is ignored as the second half of a double tap.
            game.Run(0.7).TapAt(new Vector2(taps % 2 == 0 ? 10 : 1270, 710));
        }

        Assert.Equal(["people", "news"], heard);
    }

    /// <summary>With the first half he has sent everybody on, or ended another talk.</summary>
    [Fact]
    public void ADoubleTapSkipsNoNews()
    {
        var place = new Vector2(10, 710);
        game.Run(0.7).TapAt(place);
        Dialogues.OpenNewsMenu("News_1");
        var line = Dialogues.CurrentItemModel;
        // 0.1 seconds after the talk opened a tap does nothing, and the line stays the same
        // object; half a second later the same tap goes on.
        game.Run(0.1).TapAt(place);
        Assert.Same(line, Dialogues.CurrentItemModel);
        game.Run(0.5).TapAt(place);
        Assert.NotSame(line, Dialogues.CurrentItemModel);
    }

    [Fact]
    public void OneTapEndsAWholeTalk()
    {
        Dialogues.OpenNewsMenu("News_1", () => heard.Add("news"));
        game.Run(0.6).Tap("Skip").Run(0.5);
        Assert.Equal(["news"], heard);
        Assert.True(ScreenManagerEx.Instance.AllClose());
    }

    [Fact]
    public void ATalkThatAnotherScreenCutsShortEndsToo()
    {
        game.Watchman.Overlook("comes while");
        Dialogues.OpenCharacterDialogue(Config.CompleteEvacuate, () => heard.Add("people"));
        game.Run(0.5);
        ScreenManagerEx.Instance.PushState(ScreenStates.FloorMenu);
        // Escape closes the floor menu that cut in. The talk must not come back after it, so no
        // screen may be left.
        game.Run(0.5).Press(Key.Escape).Run(0.5);
        Assert.Equal(["people"], heard);
        Assert.True(ScreenManagerEx.Instance.AllClose());
    }
}
