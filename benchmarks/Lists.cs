/*
 * Times the frames of a long list while it is scrolled without a window. Run builds a screen in
 * the current app, with a scroll view, a data context and a list that gets its rows from the Row
 * method, and moves the content before each frame. Row binds its parts by name to RowModel, so the
 * two must change together.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Interface;

namespace Drossmere.Benchmarks;

/// <summary>A long list that a player flings: every frame shows other rows.</summary>
internal static class Lists
{
    private const int Rows = 10_000;

    public static void Run()
    {
        var screen = new SceneObject("Screen");
        screen.Add(new Canvas());
        screen.Add(LayoutRect.Filling());
        screen.Add(new DataContext { Source = new Model() });
        var content = new SceneObject("Content", screen).Add(new LayoutRect());
        screen.Add(new ScrollView { Content = content });
        screen.LongItems(nameof(Model.Rows), 100, Row);
        // The screen is laid out in these frames, before anything is timed.
        App.Current.Frame(0.01);
        App.Current.Frame(0.01);

        var step = 0;
        Benchmark.Measure($"A frame in which a list of {Rows:N0} rows moves on by five", 1_000, () =>
        {
            // Rows are 100 high, so 500 is five of them. The step runs from 0 to 1989 and starts
            // again: the furthest offset is 994,500, at row 9945, still short of the end at
            // 1,000,000.
            content.AnchoredPosition = new Vector2(0, (step++ % (Rows / 5 - 10)) * 500);
            App.Current.Frame(0.01);
        });
        SceneObject.DestroyNow(screen);
    }

    private static SceneObject Row()
    {
        var row = Part("Row", null, new Picture());
        Part("Name", row, new Text()).Bind(nameof(RowModel.Name));
        Part("Price", row, new Text()).Bind(nameof(RowModel.Price), "{0} gold");
        Part("Buy", row, new Button()).Command(nameof(RowModel.Buy));
        Part("Sold", row, new Picture()).ShowWhen(nameof(RowModel.IsSold));
        return row;
    }

    private static SceneObject Part(string name, SceneObject? parent, Component ability)
    {
        var part = new SceneObject(name, parent);
        part.Add(new LayoutRect());
        part.Add(ability);
        return part;
    }

    private sealed class Model
    {
        /// <summary>
        /// Lists.Rows is the number; plain Rows would mean this property.
        /// </summary>
        public List<RowModel> Rows { get; } = [.. Enumerable.Range(0, Lists.Rows).Select(static i => new RowModel(i))];
    }

    private sealed class RowModel(int number) : BindableObject
    {
        public string Name { get; } = $"Row {number}";

        public int Price => number;

        /// <summary>
        /// Even rows are sold. As the list moves by five, an odd number, each place on the screen
        /// changes between sold and unsold.
        /// </summary>
        public bool IsSold => number % 2 == 0;

        public RelayCommand Buy { get; } = new(static () => { });
    }
}
