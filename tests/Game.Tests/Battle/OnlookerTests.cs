using System.Numerics;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Battle;

/// <summary>At any moment one look tells how a fight stands, in an upright window as in a wide one.</summary>
public sealed class OnlookerTests(ITestOutputHelper output)
{
    private const double LongestOverlap = 0.5;
    private const double MostHidden = 0.4;

    /// <summary>Alone and in threes, with bosses and chiefs, and with those who throw.</summary>
    private static readonly int[] Stages = [4, 10, 16, 25, 50, 60, 77, 93, 100];

    [Fact]
    public void EverybodyCanBeToldApart()
    {
        var fights = Stages.SelectMany(static stage => new[] { (Stage: stage, Window: new Vector2(540, 960)), (Stage: stage, Window: new Vector2(1600, 900)) })
            .AsParallel().AsOrdered().Select(static fight => (fight.Stage, fight.Window, Seen: LookAt(fight.Stage, fight.Window))).ToList();
        fights.ForEach(fight => output.WriteLine($"{fight.Stage} {fight.Window}: bars {fight.Seen.LongestOverlap}, hidden {fight.Seen.MostHidden}, outside \"{fight.Seen.Outside}\", {fight.Seen.Result}"));
        Assert.All(fights, static fight =>
        {
            Assert.InRange(fight.Seen.LongestOverlap.Seconds, 0, LongestOverlap);
            Assert.InRange(fight.Seen.MostHidden.Share, 0, MostHidden);
            Assert.Equal("", fight.Seen.Outside);
        });

        // What the window shows changes nothing in the fight.
        Assert.All(fights.GroupBy(static fight => fight.Stage), static stage => Assert.Single(stage.Select(static fight => fight.Seen.Result).Distinct()));
    }

    private static Onlooker LookAt(int stage, Vector2 window)
    {
        using var field = new Field();
        return field.Watch(stage, window);
    }

    private sealed class Field : GameTest
    {
        public Onlooker Watch(int stage, Vector2 window)
        {
            const double frame = 1 / 30.0;
            App.Input.ScreenSize = window;
            var battle = new TestBattle(App);
            SceneCameraController.Instance.Enabled = true;
            var onlooker = new Onlooker(SceneCameraController.Instance);
            battle.JoinFor(stage);
            battle.Begin(stage);
            while (TestBattle.Field.settle == BattleSettlement.None)
            {
                battle.Run(frame);
                onlooker.Look(frame);
            }

            return onlooker;
        }
    }
}
