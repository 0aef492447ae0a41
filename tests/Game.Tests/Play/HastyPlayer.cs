using System.Runtime.CompilerServices;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Play;

/// <summary>Taps whatever can be tapped next: what a lesson points at, bubbles, answers, upgrades. Gold is no concern of his, unless he has to earn it.</summary>
public sealed class HastyPlayer(WholeGame game, bool earnsHisGold = false)
{
    private const long Plenty = 1_000_000_000;

    private static readonly string[] Answers = ["Yes", "Enter", "Take", "Claim", "Collect", "Later"];

    private static ScreenManagerEx Screens => ScreenManagerEx.Instance!;

    private static string Round => PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID;

    /// <summary>Plays until the next round has begun and everything is quiet again.</summary>
    public void FinishRound()
    {
        var round = Round;
        PlayUntil(() => Round != round && Screens.AllClose());
    }

    public void PlayUntil(Func<bool> condition, double minutes = 180, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var left = minutes * 60; !condition(); left -= 0.5)
        {
            Assert.True(left > 0, $"{Round} never comes to {what}; last seen: {Screens.GetPeekStateName()} {MessageBoxManager.Instance!.CurrentOpenMSG}: {string.Join(" | ", game.Texts.Take(30))}");
            Step();
            game.Run(0.5);
        }
    }

    private void Step()
    {
        if (!game.App.Get<EventSystem>().Enabled || game.FollowsTheHand())
        {
            return;
        }

        if (Array.Find(Answers, CanPress) is { } answer)
        {
            game.Tap(answer);
        }
        else if (Screens.GetPeekStateName() == ScreenStates.FloorMenu)
        {
            if (NextWork() is { } work)
            {
                game.Tap(work);
            }
            else
            {
                game.Press(Key.Escape);
            }
        }
        else if (Screens.GetPeekStateName() is ScreenStates.BuildProgressMenu or ScreenStates.MapMenu && MessageBoxManager.Instance!.CurrentOpenMSG.Length == 0)
        {
            game.Press(Key.Escape);
        }
        else if (Screens.AllClose())
        {
            if (game.Shows("Finished"))
            {
                game.Tap("Finished");
            }
            else if (PlayerCharacter.Instance.PlayerMsg.LevelState.CompletionState != CompletionState.Completed)
            {
                LocalServerService.Instance.Rules.Developer.GMAddGold(earnsHisGold ? 0 : Math.Max(0, Plenty - PlayerCharacter.Instance.CurGold));
                game.Tap("Floors");
            }
        }
    }

    private bool CanPress(string what) => game.Shows(what) && game.Find(what).GetAbove<Button>() is not { CanInteract: false };

    /// <summary>Whatever the list offers; whoever earns his gold looks for something that he can pay.</summary>
    private SceneObject? NextWork() => earnsHisGold
        ? game.App.Scenes.FindAll<Button>().FirstOrDefault(static button => button is { CanInteract: true, Object: { ActiveInHierarchy: true, Name: "Upgrade" or "Build" } })?.Object
        : Array.Find(["Upgrade", "Build"], game.Shows) is { } work ? game.Find(work) : null;
}
