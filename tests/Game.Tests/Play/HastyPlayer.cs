using System.Runtime.CompilerServices;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Play;

/// <summary>
/// Taps whatever can be tapped next: what a lesson points at, bubbles, answers, the cheapest room that he can pay for, and the battles that a house
/// asks for, in which he is strong. All his gold is earned; when a test has no time for that, it takes a <see cref="RichPlayer"/>.
/// </summary>
public class HastyPlayer(WholeGame game)
{
    private const int BattlesThatHousesAskFor = 3;

    private const long Plenty = 1_000_000_000;

    private static readonly string[] Answers = ["Yes", "Enter", "Take", "Claim", "Collect", "Later"];

    private string lastRead = "";
    private double readsUntil;

    /// <summary>Seconds that he takes to read whatever is new before he taps.</summary>
    public double ReadsFor { get; init; }

    /// <summary>Takes as much gold as he wants.</summary>
    public bool IsRich { get; init; }

    /// <summary>All that he had to read and answer so far.</summary>
    public List<string> HasRead { get; } = [];

    /// <summary>The words of lessons among it.</summary>
    public List<string> Lessons { get; } = [];

    protected WholeGame Game => game;

    private static FloorViewModel Floors => ViewModelManager.Model<FloorViewModel>();

    private static ScreenManagerEx Screens => ScreenManagerEx.Instance;

    /// <summary>He has won so many battles.</summary>
    protected static int Won => ViewModelManager.Model<ChallengeMissionViewModel>().CurModel is { Locked: false } stage ? stage.NestData.Index : int.MaxValue;

    private bool WantsToFight =>
        PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InMain
        && (TutorialManager.Instance.tutorialConfigTables.Count == 0 || TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.StartBattle))
        && Won < Battles;

    private static string Round => PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID;

    /// <summary>Plays until the next round has begun and everything is quiet again.</summary>
    public void FinishRound()
    {
        var round = Round;
        PlayUntil(() => Round != round && Screens.AllClose(), minutes: 400);
    }

    public void PlayUntil(Func<bool> condition, double minutes = 180, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var left = minutes * 60; !condition(); left -= 0.5)
        {
            if (left <= 0)
            {
                throw new InvalidOperationException($"{Round} never comes to {what}; last seen: {Screens.GetPeekStateName()} {MessageBoxManager.Instance.CurrentOpenMSG}: {string.Join(" | ", game.Texts.Take(30))}");
            }

            Step();
            game.Run(0.5);
        }
    }

    /// <summary>Whether a room is worth a look into the list.</summary>
    private bool CanBuy()
    {
        if (IsRich)
        {
            LocalServerService.Instance.Rules.Developer.GMAddGold(Math.Max(0, Plenty - PlayerCharacter.Instance.CurGold));
        }

        return Cheapest() != null;
    }

    /// <summary>So many he wants to win.</summary>
    protected virtual int Battles => BattlesThatHousesAskFor;

    /// <summary>The button that answers what he has just read.</summary>
    protected string? Answer => Array.Find(Answers, CanPress);

    /// <summary>True when he has done something that he does not have to do.</summary>
    protected virtual bool TakesSomething() => false;

    private void Step()
    {
        if (!game.App.Get<EventSystem>().TakesAllTaps || IsReading() || game.FollowsTheHand() || TakesSomething())
        {
            return;
        }

        if (Answer is { } answer)
        {
            game.Tap(answer);
        }
        else if (Screens.GetPeekStateName() == ScreenStates.FloorMenu)
        {
            Buy();
        }
        else if (MessageBoxManager.Instance.CurrentOpenMSG == ScreenStates.FreeGoodsMessageBox || Screens.GetPeekStateName() is ScreenStates.BuildProgressMenu or ScreenStates.MapMenu or ScreenStates.CharacterMenu or ScreenStates.DailyMissionMenu or ScreenStates.ShopMenu)
        {
            game.Press(Key.Escape);
        }
        else if (Screens.GetPeekStateName() == ScreenStates.BattleEnterMenu && MessageBoxManager.Instance.CurrentOpenMSG.Length == 0)
        {
            if (WantsToFight)
            {
                Strengthen();
                game.Tap("Battle");
            }
            else
            {
                game.Press(Key.Escape);
            }
        }
        else if (Screens.AllClose())
        {
            if (WantsToFight && game.Shows("sword"))
            {
                game.Tap("sword");
            }
            else if (game.Shows("Finished") && !game.Sees("Finished!")) // The card with this word passes by itself.
            {
                game.Tap("Finished");
            }
            else if (CanBuy() && PlayerCharacter.Instance.PlayerMsg.LevelState.CompletionState != CompletionState.Completed)
            {
                game.Tap("Floors");
            }
            else if (!BuildsBeside())
            {
                SendSomebodyOut();
            }
        }
    }

    private bool IsReading()
    {
        var lesson = game.App.Scenes.Single<TutorialLayer>() is { contentPanel.Active: true } layer ? layer.contentText.Plain : "";
        var talk = Screens.GetPeekStateName() == ScreenStates.NewsMenu || MessageBoxManager.Instance.CurrentOpenMSG == ScreenStates.DialogueMessageBox
            ? ViewModelManager.Model<DialogueViewModel>().CurrentItemModel?.DialogueContent
            : "";
        var text = MessageBoxManager.Instance.CurrentOpenMSG + lesson + talk;
        if (text != lastRead)
        {
            (lastRead, readsUntil) = (text, game.App.Clock.RealTime + (text.Length > 0 ? ReadsFor : 0));
            if (text.Length > 0)
            {
                HasRead.Add(text);
            }

            if (lesson.Length > 0)
            {
                Lessons.Add(lesson);
            }
        }

        return game.App.Clock.RealTime < readsUntil;
    }

    private bool CanPress(string what) => game.Shows(what) && game.Find(what) is var answer && answer.GetAbove<Button>() is { CanInteract: true } && game.IsReached(answer);

    private static void Strengthen()
    {
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() =>
        {
            foreach (var somebody in rules.Inventory.CharacterItems.Values)
            {
                somebody.Level = Math.Max(somebody.Level, 15 + Won);
            }

            rules.SaveAndSync(Document.Inventory);
        });
    }

    private void Buy()
    {
        if (Cheapest() is not { } room)
        {
            game.Press(Key.Escape);
            return;
        }

        var storey = Floors.StageItemModels.First(storey => storey.Stage == room.NestMessage.Pos.y);
        if (!storey.Selected)
        {
            storey.SelectStageCommand.Execute();
        }
        else if (game.App.Scenes.FindAll<Button>().FirstOrDefault(static button => button is { CanInteract: true, Object.Name: "Upgrade" or "Build" }) is { } work)
        {
            game.Tap(work.Object);
        }
    }

    /// <summary>On a trip something stands beside the house; its rooms are chosen in the world.</summary>
    private bool BuildsBeside()
    {
        if (Floors.FloorModelsDic.Values.FirstOrDefault(static room => room is { TargetLevel: > 0, NestMessage.Type: FloorBuildingType.OtherBuilding, MaxLevel: false, CanUpgarde: true, CanAfford: true, IsUpgrading: false } && room.Level == room.RealLevel) is not { } room)
        {
            return false;
        }

        room.SelectCommand.Execute();
        game.Run(0.5);
        var work = room.IsUnbuilt ? "Build" : "Upgrade";
        if (Screens.AllClose() && game.App.Get<EventSystem>().Enabled && CanPress(work))
        {
            game.Tap(work);
        }

        return true;
    }

    /// <summary>The room to be ordered next; none while everybody sleeps or has his hands full.</summary>
    private static FloorItemModel? Cheapest() => CharacterEntityController.Instance is not { } people || people.CheckSleeping(showToast: false) || people.characters.TrueForAll(static person => person.ActionQueue.Count(static job => job.actionType != CharacterActionType.Collect) > 2)
        ? null
        : Floors.FloorModelsDic.Values
            .Where(room => room is { TargetLevel: > 0, MaxLevel: false, CanUpgarde: true, CanAfford: true, IsUpgrading: false } && BagManager.BuidlingTypeSuitable(room.NestMessage.Type) && room.Level == room.RealLevel)
            .MinBy(room => room.UpgradeCost);

    /// <summary>Whoever has nothing to do fetches a mushroom or a sack, or helps somebody in.</summary>
    private static void SendSomebodyOut()
    {
        if (CharacterEntityController.Instance is not { } people || people.AllCharactersInTask() || people.CheckSleeping(showToast: false))
        {
            return;
        }

        App.Current.Scenes.FindAll<ErrandTarget>().FirstOrDefault(target => target is { isClick: false, Target: not null })?.OnPointerClick(null!);
    }
}

/// <summary>Gold is no concern of his: he gives himself as much as he wants.</summary>
public sealed class RichPlayer : HastyPlayer
{
    public RichPlayer(WholeGame game) : base(game) => IsRich = true;
}
