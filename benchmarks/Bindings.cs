/*
 * Times how long changed numbers take to show up in the texts bound to them. Run binds one text to
 * each model, changes the models in turn, and afterwards checks the last text, so that a binding
 * that does nothing cannot pass as a fast one.
 */
using System.Globalization;
using Drossmere.Core;
using Drossmere.Engine.Interface;

namespace Drossmere.Benchmarks;

/// <summary>Models that change and the texts on the screen that follow them.</summary>
internal static class Bindings
{
    private const int Models = 1000;
    private const int Changes = 10_000;

    public static void Run()
    {
        var models = Enumerable.Range(0, Models).Select(static _ => new Model()).ToArray();
        var views = models.Select(static model =>
        {
            var text = new SceneObject("Text").Add(new Text());
            new Binding(nameof(Model.Amount), text, nameof(Text.Content)).Bind(model);
            return text;
        }).ToArray();

        var amount = 0;
        // The limit of 10,000 µs for 10,000 changes allows one microsecond for each.
        Benchmark.Measure($"{Changes:N0} changes reach the texts bound to them", 10_000, () =>
        {
            for (var i = 0; i < Changes; i++)
            {
                models[i % Models].Amount = ++amount;
            }
        });
        // The last change, i = 9999, goes to model 999, the last one, so its text must show the
        // final amount. This holds only while Changes is a multiple of Models.
        if (views[^1].Content != amount.ToString(CultureInfo.InvariantCulture))
        {
            throw new InvalidOperationException("The last change did not arrive.");
        }
    }

    private sealed class Model : BindableObject
    {
        public int Amount { get; set => SetProperty(ref field, value); }
    }
}
