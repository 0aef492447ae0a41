/*
 * Checks that the model of a stage is locked until the house has reached its level and round, and
 * that a released model no longer follows the stage.
 */
using Drossmere.Content;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Shell;

public sealed class StageModelTests : GameTest
{
    public StageModelTests() => DataPackage.Write(App.Folders.Data);

    /// <summary>
    /// The house stands at level 3, round 2. The level decides first, so level 2, round 9 is open
    /// and level 4, round 1 is locked.
    /// </summary>
    [Theory]
    [InlineData(3, 2, false)]
    [InlineData(3, 3, true)]
    [InlineData(2, 9, false)]
    [InlineData(4, 1, true)]
    public void AStageWaitsForItsHouse(int level, int round, bool isLocked)
    {
        var house = PlayerCharacter.Instance.PlayerMsg.LevelState;
        (house.Level, house.Round) = (3, 2);
        var stage = new ChallengeMissionItem();
        var opened = 0;
        var model = new ChallengeMissionItemModel(new ChallengeMissionData { Level = level, Round = round }, stage) { Opened = _ => opened++ };
        stage.State = MissionState.Uncompleted;
        Assert.Equal((isLocked, isLocked ? MissionState.Lock : MissionState.Uncompleted, 1), (model.Locked, model.ViewState, opened));

        // Both assignments below run in turn, so the state really changes; a model still listening
        // could count again.
        model.Release();
        (stage.State, stage.State) = (MissionState.Lock, MissionState.Uncompleted);
        Assert.Equal(1, opened);
    }
}
