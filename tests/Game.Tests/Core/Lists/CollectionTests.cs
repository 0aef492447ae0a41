/*
 * Binds a list of jars to a shelf and checks that the shelf's child objects follow it, directly,
 * through a filtering and sorting view, or with views from a pool. Shelf gives the room a
 * DataContext with the pantry and adds the binder under test; the tests then change pantry.Jars
 * and read the result with Names. List changes show at once, while removed objects may stay as
 * inactive children until a frame has run.
 */
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core;

/// <summary>A shelf that shows one view for each jar.</summary>
public sealed class CollectionTests : GameTest
{
    private readonly IReadOnlyList<LogEntry> log = Log.Record();
    private readonly Pantry pantry = new();
    private readonly SceneObject room;

    /// <summary>
    /// The constructor body runs after the base constructor, while field initialisers run before
    /// it.
    /// </summary>
    public CollectionTests() => room = new SceneObject("Room");

    [Fact]
    public void ViewsFollowTheCollection()
    {
        var shelf = Shelf(new CollectionBinder { CollectionPath = nameof(Pantry.Jars), ViewTemplate = BinderExtensions.ItemTemplate(JarView) });
        var (plum, cherry, apple) = (new Jar("plum", 3), new Jar("cherry", 1), new Jar("apple", 2));

        pantry.Jars.AddRange([plum, cherry]);
        // Without a collection view, an insertion at 0 still puts its view last; only the sort
        // below brings the shelf into the list's order.
        pantry.Jars.Insert(0, apple);
        Assert.Equal("plum cherry apple", Names(shelf));
        pantry.Jars.Sort((left, right) => left.Age.CompareTo(right.Age));
        Assert.Equal("cherry apple plum", Names(shelf));

        // The same jar stands in the list twice and has two views; each Remove takes one of them.
        pantry.Jars.Add(plum);
        pantry.Jars.Remove(plum);
        Assert.Equal("cherry apple plum", Names(shelf));
        pantry.Jars.Remove(plum);
        // The new jar's view takes the place of cherry's, at the front.
        pantry.Jars[0] = new Jar("pear", 1);
        Assert.Equal("pear apple", Names(shelf));

        pantry.Jars = [cherry];
        Assert.Equal("cherry", Names(shelf));
        pantry.Jars.Clear();
        Assert.Equal("", Names(shelf));
        // Names is empty already, but the objects leave the shelf only once a frame has run.
        App.Frame(0.02);
        Assert.Empty(shelf.Children);
    }

    [Fact]
    public void ModelFiltersAndSortsTheViews()
    {
        var shelf = Shelf(new CollectionBinder
        {
            CollectionPath = nameof(Pantry.Jars),
            CollectionViewPath = nameof(Pantry.View),
            ViewTemplate = BinderExtensions.ItemTemplate(JarView),
        });
        pantry.Jars.AddRange([new("plum", 3), new("cherry", 1), new("apple", 2)]);

        // The binder has put its view into pantry.View. Filter and Sort take effect with Refresh,
        // and later additions obey them without another one.
        pantry.View!.Filter = item => ((Jar)item).Age > 1;
        pantry.View.Sort = (left, right) => ((Jar)left).Age.CompareTo(((Jar)right).Age);
        pantry.View.Refresh();
        Assert.Equal(("apple plum", 2), (Names(shelf), pantry.View.Count));
        pantry.Jars.Add(new Jar("old", 2));
        Assert.Equal("apple old plum", Names(shelf));
        // Index is the place in the sorted list before filtering: cherry, though hidden, is 0,
        // then apple 1, old 2 and plum 3.
        Assert.Equal([3, 0, 1, 2], pantry.Jars.Select(jar => jar.Index));

        // Without a source the binder takes its view back out of the pantry.
        room.Get<DataContext>()!.Source = null;
        Assert.Null(pantry.View);
    }

    [Fact]
    public void PooledViewsServeAgainAndOutliveTheirList()
    {
        var made = 0;
        var template = BinderExtensions.ItemTemplate(() =>
        {
            made++;
            return JarView();
        });
        var pool = new SceneObject("Pools").Add(new ViewPool { ItemTemplate = template, PreloadCount = 2, PoolCapacity = 3 });
        pool.Object.Add(new ViewPoolManager { Pools = [pool] });
        var shelf = Shelf(new CollectionBinder { CollectionPath = nameof(Pantry.Jars), ViewTemplate = template, UsePool = true });

        pantry.Jars.AddRange([new("plum", 3), new("cherry", 1), new("apple", 2), new("pear", 2)]);
        // Two preloaded views and two more serve four jars.
        Assert.Equal(("plum cherry apple pear", 4), (Names(shelf), made));
        pantry.Jars = [new("fig", 1), new("nut", 1)];
        App.Frame(0.02);
        // No fifth view is made: the new list reuses views from the old one.
        Assert.Equal(("fig nut", 4), (Names(shelf), made));

        SceneObject.DestroyNow(room);
        // Of the four views the pool kept three, its capacity, and lent two to the new list. Those
        // went with the room, which leaves one.
        Assert.Single(pool.Object.Children);
        Assert.Equal("plum", Show(pool.GetViewItem(), new Jar("plum", 1)).Name);
        Assert.DoesNotContain(log, entry => entry.Level == LogLevel.Error);
    }

    /// <summary>
    /// The view must carry a DataContext and a Label; the label's name is read straight after the
    /// source is set, with no frame between.
    /// </summary>
    private static Label Show(SceneObject view, Jar jar)
    {
        view.Get<DataContext>()!.Source = jar;
        return view.Get<Label>()!;
    }

    /// <summary>
    /// Inactive views are skipped because they may still wait for removal or reuse.
    /// </summary>
    private static string Names(SceneObject shelf) =>
        string.Join(' ', shelf.Children.Where(view => view.Active).Select(view => ((Jar)view.Get<DataContext>()!.Source!).Name));

    private static SceneObject JarView()
    {
        var view = new SceneObject("Jar");
        view.Add(new Label());
        return view;
    }

    /// <summary>
    /// Adds a DataContext to the room, so call it once per test. The frame lets the binder start
    /// before the list changes.
    /// </summary>
    private SceneObject Shelf(CollectionBinder binder)
    {
        room.Add(new DataContext { Source = pantry });
        var shelf = new SceneObject("Shelf", room);
        shelf.Add(binder);
        App.Frame(0.02);
        return shelf;
    }

    private sealed class Label : Binder
    {
        public string Name { get; set; } = "";

        protected override void CreateBindings() => Bind(nameof(Jar.Name), nameof(Name));
    }

    private sealed class Pantry : BindableObject
    {
        public ObservableList<Jar> Jars { get; set => SetProperty(ref field, value); } = [];

        /// <summary>
        /// Written by the binder through CollectionViewPath.
        /// </summary>
        public ICollectionView? View { get; set; }
    }

    private sealed class Jar(string name, int age) : BindableObject, ICollectionViewItem
    {
        public string Name => name;

        public int Age => age;

        public int Index { get; set; }
    }
}
