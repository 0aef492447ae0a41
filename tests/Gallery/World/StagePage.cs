/*
 * Makes pages of battles that are photographed several times while they go on. All combines four
 * stages, two screen shapes and three parts into 24 pages; Of ties each page to a battle of its
 * own, and Begin sets that battle up.
 */
using Drossmere.Engine.Graphics;
using Drossmere.Gallery.Interface;
using Drossmere.Game.Tests.Battle;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Gallery.World;

/// <summary>A stage at five moments of its fight and at its end, with all that stands around it on the screen.</summary>
internal static class StagePage
{
    /// <summary>
    /// The waits add up, since each goes on from the one before: the pictures show 0.4, 3.4, 7.4,
    /// 11.4 and 16.4 seconds.
    /// </summary>
    private static readonly Action<TestBattle>[] Moments = [.. new[] { 0.4, 3, 4, 4, 5 }.Select(static seconds => new Action<TestBattle>(battle => battle.Run(seconds)))];

    private static readonly Action<TestBattle>[] LastMoments = [static battle => battle.Finish(), static battle => battle.Run(0.1), static battle => battle.Run(1)];

    public static IEnumerable<KeyValuePair<string, Page>> All =>
        from stage in new[] { 10, 16, 60, 93 }
        from shape in new[] { (Name: "", Width: 540, Height: 960), (Name: "-wide", Width: 1067, Height: 600) }
        from part in new[] { (Name: "fight", Moments, Squad: stage), (Name: "end", Moments: LastMoments, Squad: stage), (Name: "lost", Moments: LastMoments, Squad: stage / 2) }
        select new KeyValuePair<string, Page>($"stage{stage}-{part.Name}{shape.Name}", Of(stage, part.Squad, shape.Width, shape.Height, part.Moments));

    /// <param name="squadOf">The stage for which the squad is strong enough.</param>
    private static Page Of(int stage, int squadOf, int width, int height, Action<TestBattle>[] moments)
    {
        // Shared by the page's action and its moments. The action has to run first, or the moments
        // find null.
        TestBattle? battle = null;
        return new Page(() => battle = Begin(stage, squadOf), width, height)
        {
            Moments = [.. moments.Select<Action<TestBattle>, Action>(moment => () => moment(battle!))],
        };
    }

    private static TestBattle Begin(int stage, int squadOf)
    {
        ScreenPage.Play();
        var battle = new TestBattle(App.Current, inGame: true);
        battle.JoinFor(squadOf);
        // Stored before the battle begins, so that it is in place when the stage starts.
        StoredBool.SetTriggered(Config.BattleAdABKey, true);
        battle.Begin(stage);
        App.Current.Get<RenderWorld>().Light = Daylight.Day;
        return battle;
    }
}
