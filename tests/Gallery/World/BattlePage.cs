/*
 * Makes a page for each pair of a place and a view. Once built, it lets three fighters join a
 * battle, runs it for the view's seconds and then sets the light of that place at the view's hour.
 * All only pairs names with actions, so no battle begins until a page is built.
 */
using Drossmere.Content.Battle.Places;
using Drossmere.Content.Tables;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Tests.Battle;

namespace Drossmere.Gallery.World;

/// <summary>Every place where battles are fought: before the first blow, in the middle of it, with its boss, and at night.</summary>
internal static class BattlePage
{
    private static readonly View[] Views =
    [
        new("start", Stage: 8, Seconds: 0.5),
        new("fight", Stage: 9, Seconds: 6),
        new("chief", Stage: 5, Seconds: 5),
        new("boss", Stage: 10, Seconds: 1.5),
        new("skill", Stage: 10, Seconds: 14.2),
        new("dusk", Stage: 7, Seconds: 7, Hour: 18.5f),
        new("night", Stage: 10, Seconds: 5, Hour: 0),
    ];

    /// <summary>
    /// Each place takes ten stages: place 2 with view stage 8 gives stage 28, and Build gets back
    /// to the place by (28 - 1) / 10 = 2. Without the -1, stage 10 would fall to the next place.
    /// </summary>
    public static IEnumerable<KeyValuePair<string, Page>> All =>
        from place in Stages.Places.Index()
        from view in Views
        select new KeyValuePair<string, Page>($"{place.Item.Id}-{view.Name}", new Page(() => Build((10 * place.Index) + view.Stage, view)));

    private static void Build(int stage, View view)
    {
        new SceneObject("Camera").Add<SceneCameraController>();
        var battle = new TestBattle(App.Current);
        battle.Join("Marlo", stage, "Broom");
        battle.Join("Catherine", stage, "NightWeapon");
        battle.Join("Ombrak", stage, "FireWeapon");
        battle.Begin(stage);
        battle.Run(view.Seconds);
        App.Current.Get<RenderWorld>().Light = Battleground.All.First(place => place.Id == Stages.Places[(stage - 1) / 10].Id).LightAt(view.Hour);
    }

    private sealed record View(string Name, int Stage, double Seconds, float Hour = 12);
}
