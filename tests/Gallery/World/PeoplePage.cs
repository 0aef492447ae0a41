/*
 * Fills a finished house with people and stops while they are busy, once by day and once asleep at
 * night. Both pages start with Open, which sets up the camera and the TestLevel that the static
 * calls on TestLevel rely on. They then give out tasks and run the level long enough for these to
 * show. The light comes last.
 */
using System.Numerics;
using Drossmere.Content.Characters;
using Drossmere.Content.Levels;
using Drossmere.Core;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Tests.World;

namespace Drossmere.Gallery.World;

/// <summary>People in a house, everybody busy with something else.</summary>
internal static class PeoplePage
{
    public static void Build()
    {
        var shown = Open();
        var everybody = TestLevel.Settle("Marlo", "Catherine", "Ombrak", "Nilo", "Fenn", "Dorle", "Crumpet", "Waffle");
        // Sorted from the bottom up and from left to right, so an index means a position: cells[0]
        // is lowest and leftmost, cells[^1] highest and rightmost.
        var cells = TestLevel.Main.FloorEntityDictionary.Keys.OrderBy(cell => cell.y).ThenBy(cell => cell.x).ToArray();
        for (var i = 0; i < everybody.Count; i++)
        {
            // Steps of three spread people out: with ten cells they get 0, 3, 6, 9, 2, 5, 8 and 1.
            // If the number of cells divides by three, the cells repeat early and people share
            // them.
            everybody[i].InitPosition(cells[i * 3 % cells.Length]);
        }

        Send(everybody[0], CharacterActionType.UpgradeFloor, cells[1]);
        Send(everybody[1], CharacterActionType.Collect, cells[4]);
        everybody[2].GoSleep(rightNow: true);
        Send(everybody[3], CharacterActionType.Collect, cells[^1]);
        Send(everybody[4], CharacterActionType.UpgradeFloor, cells[^2]);
        shown.Run(2.4);
        // What is short-lived starts after the long run, so the picture catches it half a second
        // in: the snack, the emojis and the pet, which is lifted by 3 before it begins to land.
        PetThings.Hamburger.MakeAt(everybody[5].Object.Position + new Vector3(0.25f, 0, 0.1f));
        everybody[5].SetEmoji(Emojis.Heart, 10);
        everybody[6].SetEmoji(Emojis.Goodbye, 10);
        everybody[7].Object.Position = new Vector3(0, 3, 1) + everybody[7].PosInfo.pos;
        everybody[7].Get<PetLanding>()!.OnLanding("Waffle", cells[2]);
        shown.Run(0.5);
        App.Current.Get<RenderWorld>().Light = Daylight.Day;

        static void Send(CharacterEntity somebody, CharacterActionType job, Vec3PosInt cell) => somebody.AddAction(job, TestLevel.Main.buildingName, cell);
    }

    public static void BuildNight()
    {
        var shown = Open();
        foreach (var somebody in TestLevel.Settle("Marlo", "Catherine", "Ombrak", "Nilo", "Fenn", "Dorle"))
        {
            // Unlike the sleeper by day, these are not put to bed at once, hence the long run of
            // 15 seconds below.
            somebody.GoSleep(rightNow: false);
        }

        shown.Run(15);
        App.Current.Get<RenderWorld>().Light = Daylight.Night;
    }

    private static TestLevel Open()
    {
        var level = LevelCatalogue.All.First(each => each.House.Level == 1);
        new SceneObject("Camera").Add<SceneCameraController>();
        var shown = new TestLevel(App.Current, level.House.Id, cell => cell.targetLevel);
        SceneCameraController.Instance.FoucsCenterMoveTo(level.Focus with { Y = 2 }, rightNow: true);
        SceneCameraController.Instance.SetDistance(17);
        return shown;
    }
}
