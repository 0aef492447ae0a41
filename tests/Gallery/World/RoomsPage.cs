/*
 * Shows rooms in a grid, as a scene at night, and the furniture on steps. Of returns an action, so
 * its rooms are built when the page is opened and not when it is listed. The pages place recipes
 * or pieces through Studio.Show and take the camera from Studio, which also sets a daylight that
 * BuildNight has to replace afterwards.
 */
using System.Numerics;
using Drossmere.Content.Characters;
using Drossmere.Content.Rooms;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Gallery.World;

/// <summary>The rooms of a house, bare and in their three looks.</summary>
internal static class RoomsPage
{
    private const float Space = 1.85f;

    public static Action Of(IReadOnlyList<RoomRecipe> house) => () =>
    {
        // Two rooms share a row, four looks each, and an odd last room gets a row of its own: 5
        // rooms need 3 rows.
        var rows = (house.Count + 1) / 2;
        Studio.Camera(new Vector3(0, ((rows - 1) * Space / 2) + 0.6f, 0), (rows * Space) + 0.2f, pitch: 17);
        for (var i = 0; i < house.Count; i++)
        {
            for (var look = 0; look < 4; look++)
            {
                // Copies for the lambda: the variables of a for loop are shared by all its rounds,
                // so a recipe built later would otherwise see values that have moved on.
                var (recipe, shown) = (house[i], look);
                // Eight columns centred on 0: the first room takes -3.5 to -0.5 and the second 0.5
                // to 3.5, times Space. The first row is on top.
                var place = new Vector3((((i % 2 * 4) + look) - 3.5f) * Space, (rows - 1 - (i / 2)) * Space, 0);
                Studio.Show($"{recipe.Id} {look}", () => recipe.Build(shown), place).LocalRotation = Turning.FromDegrees(0, 13, 0);
            }
        }
    };

    /// <summary>People at home by night, and somebody who would like to come in.</summary>
    public static void BuildNight()
    {
        Studio.Camera(new Vector3(0, 0.62f, 0), 2.6f, pitch: 17);
        App.Current.Get<RenderWorld>().Light = Daylight.Night;
        RoomRecipe[] rooms = [FarmRooms.FarmHens, FarmRooms.FarmKitchen, FarmRooms.FarmBeds];
        for (var i = 0; i < rooms.Length; i++)
        {
            var recipe = rooms[i];
            // The three rooms stand wall to wall, one room width apart, with the middle one at x
            // 0.
            Studio.Show($"{recipe.Id} 3", () => recipe.Build(3), new Vector3((i - 1) * RoomKit.Width, 0, 0));
        }

        (FigureModel Who, PoseClip Clip, float X, float Z)[] people =
        [
            (Zombies.Drifter, ZombieMoves.Shamble, -1.5f, 0.25f), (Zombies.Constable, ZombieMoves.OnGuard, -0.98f, 0.35f),
            (People.Catherine, Moves.Collect, -0.3f, 0.2f), (People.Marlo, Moves.Hammer, 0.3f, 0.28f), (People.Fenn, Moves.Sleep, 1.3f, 0.32f), (People.Dorle, Moves.Greet, 1.85f, 0.2f),
        ];
        foreach (var (who, clip, x, z) in people)
        {
            Cast.Make(who, new AnimatorController(new AnimationLayer(new AnimationState("Do", clip)))).LocalPosition = new Vector3(x, 0, z);
        }
    }

    /// <summary>Every piece of furniture that rooms share.</summary>
    public static void BuildFurniture()
    {
        const int columns = 10;
        var pieces = Catalogue.Pieces;
        var rows = (pieces.Length + columns - 1) / columns;
        // Aims at half the height of the steps, 0.4 being half of the 0.8 between them. With 23
        // pieces there are 3 rows, so the target is at y 0.8 and the view 3.71 high.
        Studio.Camera(new Vector3(0, (rows - 1) * 0.4f, -rows / 2f), (rows * 1.07f) + 0.5f);
        Studio.Show("Steps", () => Studio.Steps(columns, rows, 1.15f, 0.8f), default);
        // All pieces are joined into one shape, so they make a single scene object.
        Studio.Show("Furniture", () => Shapes.Each(pieces.Length, i => pieces[i].At(Studio.OnSteps(i, columns, rows, 1.15f, 0.8f))), default);
    }
}
