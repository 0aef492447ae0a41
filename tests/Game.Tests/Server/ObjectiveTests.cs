/*
 * Checks how ObjectiveManager turns posted events into progress and completion. Each test
 * registers missions through Add and posts events, then reads the records that Add returned or the
 * list of completed ids. Progress comes out through those records, which the missions share with
 * the test. xUnit builds a new instance for each case, so manager and list start empty.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Server;

public sealed class ObjectiveTests
{
    private readonly ObjectiveManager objectives = new();
    private readonly List<int> completed = [];

    /// <summary>
    /// Events apply in order to a value that starts at 0. Adding stops at the top of the int range:
    /// int.MaxValue + 5 stays int.MaxValue, which is not Greater than itself. EqualOverwrite takes
    /// neither 9 nor 8 for a target of -10, so the value stays 0.
    /// </summary>
    [Theory]
    [InlineData(KPIValueOperation.Add, KPICompleteFunction.GreaterEqual, 1000, new[] { 600, 500 }, 1100, true)]
    [InlineData(KPIValueOperation.Add, KPICompleteFunction.Greater, int.MaxValue, new[] { int.MaxValue, 5 }, int.MaxValue, false)]
    [InlineData(KPIValueOperation.Overwrite, KPICompleteFunction.Less, 2, new[] { 3, 2 }, 2, false)]
    [InlineData(KPIValueOperation.OverTop, KPICompleteFunction.Equal, 5, new[] { 3, 2, 5 }, 5, true)]
    [InlineData(KPIValueOperation.EqualOverwrite, KPICompleteFunction.LessEqual, -10, new[] { 9, 8 }, 0, false)]
    [InlineData(KPIValueOperation.Add, KPICompleteFunction.NotEqual, 0, new[] { 1 }, 1, true)]
    [InlineData(KPIValueOperation.Add, KPICompleteFunction.Never, 1, new[] { 9 }, 9, false)]
    public void AMissionCountsAsItsRuleSays(
        KPIValueOperation operation, KPICompleteFunction function, int target, int[] events, int value, bool isCompleted)
    {
        var mission = Add(1, KPIType.GoldIncome, target, operation: operation, function: function);
        foreach (var amount in events)
        {
            objectives.PostEvent(KPIType.GoldIncome, amount, 0);
        }

        Assert.Equal((value, isCompleted ? MissionState.Completed : MissionState.Uncompleted), (mission.CurrentValue, mission.State));
    }

    [Fact]
    public void EventsReachTheMissionsOfTheirKindAndNumber()
    {
        var any = Add(1, KPIType.Buildings, 5);
        var fifth = Add(2, KPIType.Buildings, 5, targetID: 5);
        var gold = Add(3, KPIType.GoldIncome, 5);
        var locked = Add(4, KPIType.Buildings, 5);
        // Set after the mission was added, so its state has to be read from the record when an
        // event arrives.
        locked.State = MissionState.Lock;
        objectives.PostEvent(KPIType.Buildings, 1, 7);
        objectives.PostEvent(KPIType.Buildings, 1, 5);
        Assert.Equal([2, 1, 0, 0], new[] { any, fifth, gold, locked }.Select(mission => mission.CurrentValue));
    }

    [Fact]
    public void ACompletedMissionIsToldOnceAlsoWhenThatLeadsToFurtherEvents()
    {
        // Mission 1 posts from its own callback, while the gold event is still being handled, so
        // mission 3 completes before mission 2.
        Add(1, KPIType.GoldIncome, 1, completed: () => objectives.PostEvent(KPIType.CompletedDailyMission, 1, 0));
        Add(2, KPIType.GoldIncome, 1);
        Add(3, KPIType.CompletedDailyMission, 1);
        objectives.PostEvent(KPIType.GoldIncome, 1, 0);
        objectives.PostEvent(KPIType.GoldIncome, 1, 0);
        Assert.Equal([1, 3, 2], completed);
    }

    private MissionMessage Add(
        int id,
        KPIType type,
        int target,
        int targetID = 0,
        KPIValueOperation operation = KPIValueOperation.Add,
        KPICompleteFunction function = KPICompleteFunction.GreaterEqual,
        Action? completed = null)
    {
        var record = new MissionMessage { MissionID = id, State = MissionState.Uncompleted };
        objectives.AddObjective(new Mission(record, new KPIConfig { Type = type, Operation = operation, Function = function }, target, targetID, () =>
        {
            // Noted before the callback runs, or the nested completion of 3 would be listed ahead
            // of 1.
            this.completed.Add(id);
            completed?.Invoke();
        }));
        return record;
    }
}
