using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Progress;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Screens;

/// <summary>The list of the round's missions, from the banner to the diamonds.</summary>
public sealed class RoundMissionsTests : IDisposable
{
    private readonly WholeGame game = WholeGame.NewPlayer();

    private static RuleBook Rules => LocalServerService.Instance.Rules;

    private static BuildingProgressViewModel Round => ViewModelManager.Model<BuildingProgressViewModel>();

    private static int Badges => ViewModelManager.Model<RedPointViewModel>().GetRedPointNumber(RedPointType.MainMissionReward);

    public void Dispose() => game.Dispose();

    [Fact]
    public void AMissionThatComesTrueIsAnnouncedAndPaysOnce()
    {
        Rules.Run(() => Rules.Objectives.PostEvent(KPIType.NormalBuilding, 15, 0));
        game.Run(0.5);
        Assert.True(Round.ShowComplete && game.Sees("room upgrades"));
        Assert.Equal((1, "33%"), (Badges, Round.TaskProgressDesc));
        game.Run(3);
        Assert.False(Round.ShowComplete);

        var diamonds = PlayerCharacter.Instance.Diamond;
        game.Tap("Level").Run(0.5).Tap("Claim", beside: "15 room upgrades").Run(0.1);
        Assert.True(Round.IgnoreInput);
        Assert.Equal((3, 0), (PlayerCharacter.Instance.Diamond - diamonds, Badges));
        game.Run(2);
        Assert.False(Round.IgnoreInput);
        Assert.Equal(MissionState.Claimed, Round.CurMissionItemModels[^1].Mission.State);
        Assert.False(Round.CurMissionItemModels[^1].ClaimCommand.CanExecute());
    }

    /// <summary>The first diamonds still fly when he taps for the next ones, and no mission has moved from under his finger.</summary>
    [Fact]
    public void WhoeverHasReachedTwoGoalsClaimsThemInARow()
    {
        Rules.Run(() =>
        {
            Rules.Objectives.PostEvent(KPIType.NormalBuilding, 15, 0);
            Rules.Objectives.PostEvent(KPIType.NormalMushroom, 3, 0);
        });
        game.Run(4);
        var diamonds = PlayerCharacter.Instance.Diamond;
        game.Tap("Level").Run(1);
        Assert.Equal(2, Badges);
        var second = game.Find("Claim", beside: "mushrooms");
        var place = second.Get<LayoutRect>()!.ToScreen(second.Get<LayoutRect>()!.Area.Centre);
        game.Tap("Claim", beside: "15 room upgrades").Run(0.7).TapAt(place).Run(0.5);
        Assert.Equal((6, 0), (PlayerCharacter.Instance.Diamond - diamonds, Badges));
        game.Run(3);
        Assert.Equal(MissionState.Uncompleted, Round.CurMissionItemModels[0].Mission.State);
    }

    [Fact]
    public void ARewardTellsWhatItIs()
    {
        game.Tap("Level").Run(0.5).Tap("Reward").Run(0.5);
        Assert.True(game.Sees("Diamonds") && game.Sees("Frozen drops of the lake"));
        game.Press(Key.Escape).Run(0.5);
        Assert.False(game.Sees("Frozen drops of the lake"));
        Assert.True(game.Shows("Claim"));
    }

    [Fact]
    public void TheNextHouseHasMissionsOfItsOwn()
    {
        Rules.Run(() => Rules.Objectives.PostEvent(KPIType.NormalBuilding, 15, 0));
        Rules.Developer.GMLoadLevel(2);
        game.Run(1);
        Assert.Equal(["2101", "2102", "2103"], Round.CurMissionItemModels.Select(model => $"{model.MissionID}"));
        Assert.Equal((0, "2-1"), (Badges, Round.ChapterTitle));
    }
}
