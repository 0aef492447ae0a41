/*
 * Lines up enemies on steps, two places to a step, one left and one right. Build works out where
 * each kind and each boss belongs, and Stand loads the template by name, places it and animates it
 * for a moment. The content has to be registered before the first load.
 */
using System.Numerics;
using Drossmere.Content;
using Drossmere.Content.Tables;
using Drossmere.Game.Client.Battle;

namespace Drossmere.Gallery.World;

/// <summary>Everybody who fights against the squad: a row for each place, its boss at the end.</summary>
internal static class FightersPage
{
    private static readonly string[] Kinds = [.. Stages.Places.SelectMany(static place => place.Crowd).Distinct(), "Chief"];

    public static void Build()
    {
        GameContent.Register(App.Current);
        Studio.Camera(new Vector3(0, 4.6f, 0), height: 8.4f);
        var places = Stages.Places;
        Studio.Show("Steps", () => Studio.Steps(6, places.Count / 2, 1.3f, 1.7f), default);
        for (var row = 0; row < places.Count; row++)
        {
            var (side, step) = (row % 2, row / 2);
            // For side 0 the kinds start at x -5.3 and the boss stands at -0.8; for side 1 they
            // start at 0.3 with the boss at 4.8. The fifth kind is drawn smaller and moved 0.15
            // aside.
            for (var i = 0; i < Kinds.Length; i++)
            {
                Stand(Names.EnemyModel(Kinds[i], places[row]), ((side - 0.5f) * 5.6f) - 2.5f + (i * 0.8f) + (i == 4 ? 0.15f : 0), step, i == 4 ? 0.6f : 1);
            }

            Stand(places[row].Boss, ((side - 0.5f) * 5.6f) + 2, step, 0.72f);
        }
    }

    private static void Stand(string name, float x, int step, float scale)
    {
        // The 4 and the 5 match Studio.Steps with five rows, which means ten places. Another
        // number of places needs other values here.
        var enemy = App.Current.Resources.Load<Template>($"Battle/Enemy/{name}")!.MakeAt(new Vector3(x, (4 - step) * 1.7f, step - 5), Turning.FromDegrees(0, 12, 0));
        enemy.LocalScale *= scale;
        enemy.Get<EnemyEntity>()!.Animate(0.4f);
    }
}
