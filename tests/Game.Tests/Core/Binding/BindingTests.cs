/*
 * Checks bindings between two small objects, House as the model and View as the target, with no
 * widgets involved. A binding is either bound straight to a model with Bind or added to a
 * DataContext, which gets its model from BindingManager under the name "House" or through its
 * Source. The tests then write one side and read the other. Failures that raise no exception are
 * read from the recorded log.
 */
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core;

public sealed class BindingTests : GameTest
{
    private readonly IReadOnlyList<LogEntry> log = Log.Record();
    private readonly House house = new();
    private readonly View view = new();

    [Fact]
    public void EveryoneWhoWaitsForAModelGetsItAndLosesItAgain()
    {
        // One panel asks for the model before it is registered and one after; both must end up
        // with the same object.
        var early = Panel();
        BindingManager.Instance.AddSource(house, "House");
        var late = Panel();
        Assert.Equal((house, house), (early.Source, late.Source));

        // ResetTargetValue is what makes Text null again once the source is removed; neither
        // "Mill" nor the later "Barn" may remain.
        early.AddBinding(new Binding(nameof(House.Name), view, nameof(View.Text)) { Flags = ControlFlags.ResetTargetValue });
        house.Name = "Mill";
        Assert.Equal("Mill", view.Text);

        // Three attempts leave two entries, so one of the two for "House" is turned down silently.
        // A model that is already registered cannot take a second name either, and that name then
        // yields null.
        BindUtility.AddSource(new House(), "House");
        BindingManager.Instance.AddSource(new House(), "House");
        BindingManager.Instance.AddSource(house, "Another name");
        Assert.Equal(["Source House is already added.", "Source Another name is already added."], log.Select(entry => entry.Text));
        Assert.Null(BindingManager.Instance.GetSource("Another name"));

        BindingManager.Instance.RemoveSource(house);
        house.Name = "Barn";
        Assert.Null(late.Source);
        Assert.Null(view.Text);
    }

    [Fact]
    public void PathLeadsThroughInnerModelsAsTheyAreWhenItIsBound()
    {
        var panel = Panel();
        BindingManager.Instance.AddSource(house, "House");
        // Owner is still null, so the path breaks off at its first step and the binding logs that
        // instead of throwing.
        panel.AddBinding(new Binding("Owner.Name", view, nameof(View.Text)));
        Assert.Contains(log, entry => entry.Text.StartsWith("bindingSource is null", StringComparison.Ordinal));

        house.Owner = new House { Name = "Ada" };
        // Setting Owner does not bind the path again; RefreshSource does. From then on changes
        // inside that Owner arrive by themselves.
        Assert.Null(view.Text);
        BindingManager.Instance.RefreshSource(house);
        Assert.Equal("Ada", view.Text);
        house.Owner.Name = "Ben";
        Assert.Equal("Ben", view.Text);
    }

    [Fact]
    public void ValuesBecomeWhatTheOtherSideNeeds()
    {
        var both = new Binding(nameof(House.Floors), view, nameof(View.Text), BindingMode.TwoWay);
        both.Bind(house);
        house.Floors = 7;
        Assert.Equal("7", view.Text);
        view.Text = "12";
        Assert.Equal(12, house.Floors);
        // A null text becomes 0, the default of the number, and not an error.
        view.Text = null;
        Assert.Equal(0, house.Floors);

        new Binding(nameof(House.Floors), view, nameof(View.Day)).Bind(house);
        // DayOfWeek counts from Sunday as 0, so 2 is Tuesday.
        house.Floors = 2;
        Assert.Equal(DayOfWeek.Tuesday, view.Day);
    }

    [Fact]
    public void ViewThatFailsCostsNeitherTheModelNorTheOtherViews()
    {
        var panel = Panel();
        panel.Source = house;
        // The sound binding stands last, so it works only if the failures before it do not end the
        // loop.
        panel.AddBinding(
        [
            new Binding(nameof(House.Name), view, nameof(View.Day)),
            new Binding("Nowhere.Name", view, nameof(View.Text)),
            new Binding("Nothing", view, nameof(View.Text)),
            new Binding(nameof(House.Name), view, "Nothing"),
            new Binding(nameof(House.Name), view, nameof(View.Text)),
        ]);

        house.Name = "Mill";
        Assert.Equal("Mill", view.Text);
        // Four faulty bindings make five errors. That fits the one from Name to Day failing twice,
        // on "" when it is bound and on "Mill" later.
        Assert.Equal(5, log.Count(entry => entry.Level == LogLevel.Error));
    }

    /// <summary>Records announce every write, and widgets may round what they are given.</summary>
    [Fact]
    public void ViewThatAnswersDifferentlyNeitherLoopsNorChangesTheModel()
    {
        var binding = new Binding(nameof(House.Heat), view, nameof(View.Rounded));
        binding.Bind(house);
        // Sends each write of Rounded back to the model, including those the binding makes itself.
        view.Changed += binding.UpdateSource;

        // Rounded becomes 20 and reports back while the binding is still writing; the model must
        // keep 20.4. The 25 set afterwards comes from the view and must get through.
        house.Heat = 20.4f;
        Assert.Equal((20.4f, 20), (house.Heat, view.Rounded));
        view.Rounded = 25;
        Assert.Equal(25, house.Heat);
    }

    /// <summary>
    /// Makes a new scene object on each call, whose context waits for a source named "House" until
    /// one is registered.
    /// </summary>
    private static DataContext Panel()
    {
        var panel = new SceneObject("Panel").Model("House");
        return panel.Get<DataContext>()!;
    }

    private sealed class House : BindableObject
    {
        public string Name { get; set => SetProperty(ref field, value); } = "";

        public int Floors { get; set => SetProperty(ref field, value); }

        public House? Owner { get; set => SetProperty(ref field, value); }

        public float Heat
        {
            get;
            set
            {
                // Announces equal values too, unlike SetProperty, so an echo from the view would
                // not die out here by itself.
                field = value;
                NotifyPropertyChanged();
            }
        }
    }

    private sealed class View : BindableObject
    {
        public event Action? Changed;

        public string? Text { get; set => SetProperty(ref field, value); }

        public DayOfWeek Day { get; set; }

        public float Rounded
        {
            get;
            set
            {
                field = MathF.Round(value);
                Changed?.Invoke();
            }
        }
    }
}
