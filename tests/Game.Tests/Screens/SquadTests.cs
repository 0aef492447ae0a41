using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Screens;

/// <summary>The squad from the cinema on: into a battle and home again, who fights, and what it brings in by itself.</summary>
public sealed class SquadTests : IDisposable
{
    private WholeGame game = WholeGame.AtTheCinema();

    private static ChallengeMissionViewModel Squad => ViewModelManager.Model<ChallengeMissionViewModel>();

    private static BattleMessage Saved => PlayerCharacter.Instance.PlayerMsg.BattleState;

    private static RuleBook Rules => LocalServerService.Instance.Rules;

    private static string Box => MessageBoxManager.Instance.CurrentOpenMSG;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstStageIsWonByTapsAloneAndTheHouseStandsAsBefore()
    {
        var camera = SceneCameraController.Instance.sceneCamera;
        var (view, distance) = (camera.Object.Rotation, camera.FocusDistance);
        game.Tap("sword").Run(1);
        Assert.True(game.Sees("Clover Lane\u00A01"));

        // Who taps twice fights once.
        Squad.EnterBattleCommand.Execute();
        Squad.EnterBattleCommand.Execute();
        game.Until(() => GameStateController.Instance != null && SceneSwitchController.Instance.IsLevelThere);
        game.Run(1);
        Assert.False(game.Press(Key.Escape).Run(0.5).Shows("Battle"));
        Assert.True(game.Sees("Paused"));
        game.Press(Key.Escape);
        game.Until(() => Box == ScreenStates.BattleWinMessageBox, seconds: 90).Run(1);
        Assert.False(game.Sees("Paused"));
        var prize = game.Find("Reward").Get<LayoutRect>()!;
        game.Tap("Take").TapAt(prize.ToScreen(prize.Area.Centre));
        Assert.Equal(ScreenStates.BattleWinMessageBox, Box);
        game.Until(() => GameStateController.Instance == null && SceneSwitchController.Instance.IsReady && Box == "", seconds: 60).Run(1);

        Assert.True(game.Sees("Clover Lane\u00A02"));
        Assert.NotNull(BattleHookShow.Instance);
        Assert.Contains(ViewModelManager.Model<EquipmentViewModel>().EquipmentDicionary.Values, piece => piece is { ItemID: "futou1", NewFlag: true });
        game.Press(Key.Escape).Run(3);
        game.HearTheNews();
        Assert.NotNull(CharacterEntityController.Instance!.LeadEntity);
        Assert.Equal((view.W, distance), (camera.Object.Rotation.W, camera.FocusDistance), Near);
        Assert.Equal(BattleSettlement.None, Saved.Settlement);

        static bool Near((float, float) one, (float, float) other) => MathF.Abs(one.Item1 - other.Item1) < 0.01f && MathF.Abs(one.Item2 - other.Item2) < 0.5f;
    }

    /// <summary>Whoever joins makes another squad, of which nothing is known for a moment; what was true of the old one is never said of it.</summary>
    [Fact]
    public void ThePlayerIsToldHowTheNextBattleIsLikelyToEnd()
    {
        game.Win(stages: 15).Meet("Catherine", "Ombrak", "Fenn");
        game.Tap("sword");
        game.UntilServed(static () => Squad.Outlook.Odds != BattleOdds.Unknown).Run(0.1);
        Assert.True(game.Sees("No chance"));

        Rules.Run(() =>
        {
            foreach (var member in Rules.Inventory.CharacterItems.Values)
            {
                member.Level = 30;
            }

            Rules.SaveAndSync(Document.Inventory);
        });
        game.Run(0.1);
        foreach (var name in new[] { "Catherine", "Ombrak" })
        {
            Squad.Team.TakeAlong(BagManager.Instance.CharacterItemModels[name]);
            Assert.Equal((BattleOdds.Unknown, ""), (Squad.Outlook.Odds, Squad.Outlook.Description));
        }

        game.UntilServed(static () => Squad.Outlook.Odds != BattleOdds.Unknown).Run(0.1);
        Assert.True(game.Sees("Easy"));
        Assert.False(Directory.Exists(Path.Combine(game.App.Folders.Data, "Rehearsal")));

        // Whoever ends the game meanwhile does not wait for it.
        Squad.Team.TakeAlong(BagManager.Instance.CharacterItemModels["Fenn"]);
    }

    [Fact]
    public void WhoFightsAndWhoLeadsIsKept()
    {
        game.Win(stages: 15);
        game.Meet("Catherine", "Ombrak", "Fenn");
        game.Tap("sword").Run(1).Tap("Team").Run(1);
        game.Tap("Catherine").Run(0.2).Tap("Fenn").Run(0.2).Tap("Ombrak").Run(0.2);
        Assert.Equal(["Marlo", "Catherine", "Fenn"], Squad.Team.TeamMembers.Select(member => member.ItemID));
        Assert.True(BagManager.Instance.CharacterItemModels["Ombrak"].LockSelect);
        Assert.True(game.Sees("The squad's full"));

        // Whoever changes his mind finds the captain that he had.
        game.Tap("Choose captain").Run(1).Tap("Candidate", beside: "Catherine").Run(0.2).Tap("Confirm").Run(1);
        game.Tap("Choose captain").Run(1).Tap("Candidate", beside: "Fenn").Run(0.2).Tap("Cancel").Run(1);
        Assert.Equal("Catherine", Squad.Team.CaptainModel!.ItemID);

        // The captain leaves, and the next one leads.
        game.Tap("Fighter", beside: "Catherine").Run(0.2).Tap("Fighter", beside: "Catherine").Run(0.2).Tap("Done").Run(1);
        Assert.Equal(("Marlo", "Fenn", "Catherine"), (Saved.CaptainID, Saved.MemberA, Saved.MemberB));
        Assert.True(game.Sees($"{Squad.Team.Power:N0}"));

        game = game.Restart();
        Assert.Equal(["Marlo", "Fenn", "Catherine"], Squad.Team.TeamMembers.Select(member => member.ItemID));
        Assert.Equal("Marlo", Squad.Team.CaptainModel!.ItemID);
    }

    [Fact]
    public void TheTinFillsByTensOfMinutesAndIsEmptiedOnce()
    {
        game.Win(stages: 1);
        TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.StartBattle);
        game.Run(2);
        Assert.False(Squad.Tin.CanClaim);

        // A clock that was set back stores nothing.
        Since(minutes: -60);
        Assert.Equal((0, "00:00:00"), (Squad.Tin.HookFill, Squad.Tin.HookTimeDesc));

        Since(minutes: 25);
        var (reward, before) = (Squad.Tin.FirstHookReward!, PlayerCharacter.Instance.Exp);
        Assert.Equal(2 * reward.Amount, reward.ViewAmount);
        game.Tap("sword").Run(1).Tap("Tin").Run(1);
        Squad.Tin.ClaimCommand.Execute();
        Squad.Tin.ClaimCommand.Execute();
        game.Run(2);
        Assert.Equal((before + (2 * reward.Amount), false), (PlayerCharacter.Instance.Exp, Squad.Tin.CanClaim));
    }

    [Fact]
    public void AChestOpensWhenItsTimeHasComeAndAsksForItBeforeTheNextOneIsWon()
    {
        game.Win(stages: 2);
        StoredBool.SetTriggered(Config.BattleAdABKey, true);
        game = game.Restart().HearTheNews();
        Rules.Run(() =>
        {
            var chest = Rules.Player.BattleTreasure;
            (chest.ItemID, chest.EndTime, chest.NewFlag) = ("BattleBox_1", game.App.Clock.UtcNow.AddSeconds(10), true);
            Rules.SaveAndSync(Document.Player);
        });
        game.Tap("sword").Until(() => game.Shows("Chest"));
        Assert.True(game.Sees("Open me first!"));
        game.Run(10).Tap("Chest").Run(1);
        var pieces = BagManager.Instance.InventoryMsg.EquipmentItems.Count;
        game.Tap("Open").Run(1);
        Assert.Equal((pieces + 6, ScreenStates.TreasureBoxMessageBox), (BagManager.Instance.InventoryMsg.EquipmentItems.Count, Box));
        Assert.False(game.Sees("Open me first!"));
    }

    [Fact]
    public void WhoeverWinsTheLastStageIsToldWhatToDoNow()
    {
        Rules.Developer.GMLoadLevel(6);
        game.Run(1);
        game.Win(stages: 99);
        game = game.Restart();
        Squad.EnterMenu();
        game.Run(1);
        Assert.True(game.Shows("Battle"));

        Rules.Run(() => Rules.Battles.ChallengeSettlement(BattleSettlement.Success));
        game.Until(() => Box == ScreenStates.BattleWinMessageBox);
        Assert.True(game.Sees("Everybody's asleep!"));
        Assert.False(game.Shows("Battle"));
    }

    [Fact]
    public void TheStagesSignShowsTheWholeWayFromWhereTheSquadIs()
    {
        game.Win(stages: 12);
        game.Tap("sword").Run(1).Tap("All stages").Run(1);
        Assert.True(game.Sees("Market Street") && game.Shows("Pin") && !game.Sees("Fairground"));
        game.Press(Key.Escape).Run(0.5);
        Assert.Equal("", Box);
    }

    [Fact]
    public void AdviceIsWhatHelpsMost()
    {
        game.Win(stages: 15);
        Assert.Null(BattleAdvice.For(Squad.Team, Squad.Tin));

        Give(() => Rules.Currencies.AddCurrency(CurrencyType.Exp, 500));
        Assert.Equal("Train Marlo", Advice());
        Give(() => Rules.Currencies.AddItem(ItemType.Equipment, "StarWeapon", 1));
        Assert.Equal("Put on: Moonbeam Lamp", Advice());
        game.Meet("Ombrak");
        Assert.Equal("Take Ombrak along", Advice());
        BattleAdvice.For(Squad.Team, Squad.Tin)!.Follow();
        Assert.Equal(["Marlo", "Ombrak"], Squad.Team.TeamMembers.Select(member => member.ItemID));

        string Advice() => BattleAdvice.For(Squad.Team, Squad.Tin)!.Description;
    }

    [Theory]
    [InlineData("Battle.Train", ScreenStates.CharacterMenu)]
    [InlineData("Battle.Team", ScreenStates.TeamMessageBox)]
    [InlineData("Advice", ScreenStates.CharacterDetailMessageBox)]
    public void WhoLosesFindsAWayOn(string way, string leadsTo)
    {
        game.Win(stages: 9);
        Give(() => Rules.Currencies.AddCurrency(CurrencyType.Exp, 500));
        game.Tap("sword").Run(1).Tap("Battle");
        game.Until(() => Box == ScreenStates.BattleFailMessageBox, seconds: 150).Run(0.5).Tap(way);
        game.Until(() => ScreenManagerEx.Instance.IsPanelOpened(leadsTo), seconds: 60);
        Assert.Equal("Stage_10", Squad.CurModel!.NestData.ItemID);
    }

    [Fact]
    public void WhoQuitsInTheMiddleOfABattleCanBeginItAgain()
    {
        game.Tap("sword").Run(1).Tap("Battle");
        game.Until(() => GameStateController.Instance != null && SceneSwitchController.Instance.IsLevelThere).Run(3);
        game = game.Restart();
        game.HearTheNews().Tap("sword").Run(1).Tap("Battle");
        game.Until(() => GameStateController.Instance != null);
    }

    private void Give(Action what)
    {
        Rules.Run(() =>
        {
            what();
            Rules.SaveAndSync(Document.Player, Document.Inventory);
        });
        game.Run(0.1);
    }

    private void Since(double minutes)
    {
        Rules.Run(() =>
        {
            Rules.Player.BattleState.HookStartTime = game.App.Clock.UtcNow.AddMinutes(-minutes);
            Rules.SaveAndSync(Document.Player);
        });
        game.Run(1.5);
    }
}
