using Drossmere.Engine.Graphics;
using Drossmere.Gallery.Interface;
using Drossmere.Game.Tests.Battle;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Gallery.World;

/// <summary>A stage at five moments of its fight, with all that stands around it on the screen.</summary>
internal static class StagePage
{
    private static readonly double[] Moments = [0.4, 3, 4, 4, 5];

    public static IEnumerable<KeyValuePair<string, Page>> All =>
        from stage in new[] { 10, 16, 60 }
        from shape in new[] { (Name: "", Width: 540, Height: 960), (Name: "-wide", Width: 1067, Height: 600) }
        select new KeyValuePair<string, Page>($"stage{stage}-fight{shape.Name}", Of(stage, shape.Width, shape.Height));

    private static Page Of(int stage, int width, int height)
    {
        TestBattle? battle = null;
        return new Page(() => battle = Begin(stage), width, height)
        {
            Moments = [.. Moments.Select<double, Action>(seconds => () => battle!.Run(seconds))],
        };
    }

    private static TestBattle Begin(int stage)
    {
        ScreenPage.Play();
        var battle = new TestBattle(App.Current, inGame: true);
        battle.JoinFor(stage);
        StoredBool.SetTriggered(Config.BattleAdABKey, true);
        battle.Begin(stage);
        App.Current.Get<RenderWorld>().Light = Daylight.Day;
        return battle;
    }
}
