/*
 * Times a street full of walking figures, first as whole frames of the app without a window, then
 * only their posing and listing for drawing. Run builds the scene in the current app, which the
 * caller must have made, and removes it at the end.
 */
using System.Numerics;
using Drossmere.Content.Characters;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Navigation;

namespace Drossmere.Benchmarks;

/// <summary>A crowd outside the house: 60 figures on their way among 300 other things.</summary>
internal static class Figures
{
    public static void Run()
    {
        // The cast must be among the resources before the figures are loaded by name below.
        Cast.AddTo(App.Current.Resources);
        var street = new SceneObject("Street");
        street.Add<WalkableGround>();
        for (var i = 0; i < 300; i++)
        {
            _ = new SceneObject($"Stone {i}", street) { LocalPosition = new Vector3(i % 20, 0, i / 20) };
        }

        string[] kinds = ["NormalZombie", "BagZombie", "CrazyZombie", "StupidZombie", "Marlo", "Catherine"];
        // Sixty figures over six kinds make ten of each.
        var crowd = Enumerable.Range(0, 60).Select(i => App.Current.Resources.Load<Template>($"Figure/{kinds[i % kinds.Length]}")!.Make(street)).ToArray();
        foreach (var (i, somebody) in crowd.Index())
        {
            somebody.LocalPosition = new Vector3(i % 10, 0, i / 10);
            somebody.Get<Animator>()!.Set("Stair", 0.5f);
            somebody.Get<Animator>()!.Set("Speed", 1);
            // They start at x from 0 to 9, so each has at least 15 to go.
            somebody.Add(new Walker { Speed = 0.002f, Destination = new Vector3(-15, 0, i / 6) });
        }

        App.Current.Frame(0.01);
        // 166 µs is about a hundredth of the 16,667 µs that a frame has at 60 a second.
        Benchmark.Measure("A frame without a window with 60 walking figures among 300 things", 166, () => App.Current.Frame(1.0 / 60));
        var list = new DrawList();
        Benchmark.Measure("Those figures are posed and listed for drawing", 1_000, () =>
        {
            // Without this the list would grow by the whole crowd with each run.
            list.Clear();
            foreach (var somebody in crowd)
            {
                somebody.Get<Figure>()!.Collect(list);
            }
        });
        SceneObject.DestroyNow(street);
    }
}
