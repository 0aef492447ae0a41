/*
 * Makes a page for each pairing of a level with a view of it, such as half built or at night. All
 * lists the pages by name, and Build does the work once a page is opened: it sets up the camera
 * and the player's state, builds the level with the view's rule for floor levels, aims, lets time
 * run and sets the light. ShowWork adds the signs on floors where a view asks for them.
 */
using System.Numerics;
using Drossmere.Content.Levels;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Tests.World;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Gallery.World;

/// <summary>Every level as the player sees it: on the first day, half built with some rooms still missing, finished; from both sides, and late.</summary>
internal static class LevelPage
{
    private static readonly View[] Views =
    [
        new("new", cell => cell.initLevel),
        new("half", HalfBuilt, HasWork: true),
        new("done", cell => cell.targetLevel),
        new("dawn", HalfBuilt, Hour: 6),
        new("dusk", HalfBuilt, Hour: 18.5f, Yaw: -26),
        new("night", cell => cell.targetLevel, Hour: 0, Yaw: 26),
        new("defence", cell => cell.targetLevel, Hour: 19.5f, Seconds: 40),
        new("annex", cell => cell.targetLevel, IsOfAnnex: true),
        new("annex-half", HalfBuilt, IsOfAnnex: true),
    ];

    public static IEnumerable<KeyValuePair<string, Page>> All =>
        from level in LevelCatalogue.All
        from view in Views
        where !view.IsOfAnnex || level.Annex != null
        select new KeyValuePair<string, Page>($"{level.House.Id}-{view.Name}", new Page(() => Build(level, view)));

    /// <summary>
    /// Spreads levels by column so that neighbours differ. With a target of 6, x 0 gives 6 * 2 / 3
    /// = 4, x 1 gives 6 - 1 = 5, x 2 gives 0 and x 3 gives 2 - 1 = 1. Adding 6 keeps the remainder
    /// from going negative down to x -6. A cell without a target keeps its initial level.
    /// </summary>
    private static int HalfBuilt(FloorConfig cell) => cell.targetLevel <= 0
        ? cell.initLevel
        : (cell.targetLevel * ((cell.posInt.x + 6) % 4) / 3) - (cell.posInt.x % 2 == 0 ? 0 : 1);

    private static void Build(Level level, View view)
    {
        // Comes first, because the lines below reach the controller through its Instance.
        new SceneObject("Camera").Add<SceneCameraController>();
        PlayerCharacter.Instance.PlayerMsg.LevelState.State = LevelState.InMain;
        PlayerCharacter.Instance.PlayerMsg.LevelState.Round = 2;
        var shown = new TestLevel(App.Current, level.House.Id, view.LevelOf);
        var camera = SceneCameraController.Instance;
        camera.SetDistance(level.CameraDistance);
        camera.FoucsCenterMoveTo(view.IsOfAnnex ? TestLevel.Buildings.managers[^1].focusCenter!.Position : level.Focus, rightNow: true);
        camera.SetFocusTarget(new FocusTarget { targetAngle = new Vector2(SceneCameraController.RestingPitch, view.Yaw) });

        if (view.HasWork)
        {
            ShowWork();
        }

        // The camera glides to its place.
        shown.Run(view.Seconds);
        // Set after the run, so nothing that happens in those seconds can replace it.
        App.Current.Get<RenderWorld>().Light = level.LightAt(view.Hour);
    }

    /// <summary>Gives some floors each of the signs that a floor can have.</summary>
    private static void ShowWork()
    {
        // The array fixes the choice of floors before the first upgrade starts, so a change of
        // CanUpgrade does not shift the turns.
        var floors = TestLevel.Main.floorEntitys.Where(floor => floor.CanUpgrade).ToArray();
        for (var i = 0; i < floors.Length; i++)
        {
            // Floors take turns in fours: being upgraded, complete, selected, and the fourth stays
            // without a sign for comparison.
            switch (i % 4)
            {
                case 0:
                    floors[i].StartUpgrade(floors[i].CurLevel);
                    break;
                case 1:
                    floors[i].ShowUpgradeHint(false);
                    floors[i].ShowCompleteHint(true);
                    break;
                case 2:
                    floors[i].ShowSelectHint(true);
                    break;
            }
        }
    }

    private sealed record View(string Name, Func<FloorConfig, int> LevelOf, float Hour = 12, float Yaw = 0, bool HasWork = false, double Seconds = 3, bool IsOfAnnex = false);
}
