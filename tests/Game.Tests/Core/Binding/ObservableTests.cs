/*
 * Checks which events BindableObject, ObservableList and ObservableDictionary raise, in what order
 * and with which items. Handlers write each event into told as a short text, and the tests compare
 * that list as a whole, so a missing, extra or misplaced event fails.
 */
using System.Collections;
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core;

public sealed class ObservableTests
{
    private readonly List<string> told = [];

    [Fact]
    public void PropertyAnnouncesOnlyRealChangesAfterTheyWereMade()
    {
        var lamp = new Lamp();
        // Reads the property inside the handler, so the text shows whether the new value was
        // already in place when the event came.
        lamp.PropertyChanged += (_, name) => told.Add($"{name} {lamp.Brightness}");

        lamp.Brightness = 3;
        lamp.Brightness = 3;
        lamp.PublicNotifyAllPropertiesChanged();

        // The second write of 3 is silent. The call for all properties passes no name, which
        // leaves nothing before the space in " 3".
        Assert.Equal(["Brightness 3", " 3"], told);
    }

    [Fact]
    public void HandlerThatLeavesDuringTheCallCostsNobodyTheChange()
    {
        var lamp = new Lamp();
        void Once(object sender, string? name)
        {
            told.Add("once");
            // Leaves the event while it is being raised; the handlers after it must still be
            // called for this change.
            lamp.PropertyChanged -= Once;
        }

        void Always(object sender, string? name) => told.Add("always");
        lamp.PropertyChanged += Once;
        lamp.PropertyChanged += Always;
        lamp.PropertyChanged += Always;

        lamp.Brightness = 1;
        lamp.PropertyChanged -= Always;
        lamp.Brightness = 2;

        // The first change reaches Once and both registrations of Always. One of those is then
        // removed, so the second change adds a single "always".
        Assert.Equal(["once", "always", "always", "always"], told);
    }

    [Fact]
    public void ListTellsWhatChanged()
    {
        var list = new ObservableList<int>();
        list.CollectionChanged += (_, change) => told.Add(Describe(change));
        list.PropertyChanged += (_, name) => told.Add($"{name} {list.Count}");

        // Empties told before each step, so a step lists just its own events. With no expected
        // texts the step must be silent.
        void Check(Action change, params string[] expected)
        {
            told.Clear();
            change();
            Assert.Equal(expected, told);
        }

        Check(() => list.Add(5), "Add +5", "Count 1");
        Check(() => list.AddRange([4, 3]), "Add +4,3", "Count 3");
        Check(() => list.Insert(0, 9), "Add +9", "Count 4");
        // The list is 9,5,4,3 before this step. Count is announced after a replacement and a sort
        // as well, though it stays at 4.
        Check(() => list[0] = 8, "Replace +8 -9", "Count 4");
        Check(() => list.Sort(), "Move +3,4,5,8", "Count 4");
        Check(() => list.RemoveRange(0, 2), "Remove -3,4", "Count 2");
        // Neither an absent number nor an object of the wrong type is an error, and neither raises
        // an event.
        Check(() => list.Remove(77));
        Check(() => ((IList)list).Remove("text"));
        Check(() => list.Remove(5), "Remove -5", "Count 1");
        Check(list.Clear, "Reset", "Count 0");
        // Silences the collection event alone; the change of Count is still told.
        list.IsNotifying = false;
        Check(() => list.Add(1), "Count 1");
    }

    [Fact]
    public void DictionaryTellsWhatChanged()
    {
        var table = new ObservableDictionary<string, int>();
        table.CollectionChanged += (_, change) => told.Add(Describe(change));

        // Clearing an empty table tells nothing, and neither does writing the value that is
        // already there.
        table.Clear();
        table.Add("a", 1);
        table["a"] = 1;
        table["a"] = 2;
        table.AddRange(new Dictionary<string, int> { ["b"] = 3, ["c"] = 4 });
        // Removing a pair needs the value to match as well: "b" holds 3, so 99 removes nothing.
        Assert.False(table.Remove(new KeyValuePair<string, int>("b", 99)));
        Assert.True(table.Remove(new KeyValuePair<string, int>("a", 2)));
        table["d"] = 5;
        // "b" already exists, so the whole range is refused. "x" must not slip in first, which the
        // missing event and the final keys confirm.
        Assert.Throws<ArgumentException>(() => table.AddRange(new Dictionary<string, int> { ["x"] = 0, ["b"] = 0 }));
        Assert.Throws<ArgumentException>(() => table.Add("b", 0));

        Assert.Equal(["Add +[a, 1]", "Replace +[a, 2] -[a, 1]", "Add +[b, 3],[c, 4]", "Remove -[a, 2]", "Add +[d, 5]"], told);
        Assert.Equal(["b", "c", "d"], table.Keys);
    }

    /// <summary>
    /// Gives texts such as "Replace +8 -9"; a side without items is left out, so a reset is just
    /// "Reset".
    /// </summary>
    private static string Describe(NotifyCollectionChangedEventArgs change)
    {
        static string List(char sign, IList? items) => items == null ? "" : $" {sign}{string.Join(',', items.Cast<object>())}";
        return $"{change.Action}{List('+', change.NewItems)}{List('-', change.OldItems)}";
    }

    private sealed class Lamp : BindableObject
    {
        private int brightness;

        public int Brightness { get => brightness; set => SetProperty(ref brightness, value); }
    }
}
