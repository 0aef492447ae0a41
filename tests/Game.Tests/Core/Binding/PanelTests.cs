/*
 * Builds a crew panel with the panel kit and plays it through Playtest by tapping, dragging and
 * typing. The constructor sets up the panel first and then registers the model under its type
 * name, the name the panel waits for; a run of 0.1 seconds gives the cards time to appear. Model
 * changes flow to the widgets, and input flows back into the same model, which the tests read
 * directly. Changed texts are checked at once, while new cards and hidden lines get another short
 * run.
 */
using System.Numerics;
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Game.Tests.Core;

/// <summary>A small panel, written as all panels are, and played by hand.</summary>
public sealed class PanelTests : GameTest
{
    private readonly Playtest player;
    private readonly CrewViewModel model = new();

    public PanelTests()
    {
        player = new Playtest(App);
        IconCatalogue.AddTo(App.Resources);
        CrewPanel();
        BindingManager.Instance.AddSource(model, nameof(CrewViewModel));
        player.Run(seconds: 0.1);
    }

    [Fact]
    public void PanelFollowsItsModel()
    {
        // "Motto" is the field's own label here, because the model's Motto is "". "Night shift" is
        // missing because Named gives the object a name and not a text.
        Assert.Equal(["Crew of 2", "30 gold", "Motto", "Ada", "Cook", "Ben", "Guard", "Hire", "20 gold"], player.Texts.Reverse());

        model.Gold = 5;
        model.Members[0].Job = "Medic";
        // Cleo is away from the start, so her name appears while her job stays hidden until IsAway
        // is cleared.
        model.Members.Add(new MemberModel { Name = "Cleo", Job = "Baker", IsAway = true });
        Assert.True(player.Sees("5 gold") && player.Sees("Medic") && player.Sees("Crew of 3"));
        Assert.True(player.Run(seconds: 0.1).Sees("Cleo"));
        Assert.False(player.Sees("Baker"));
        model.Members[2].IsAway = false;
        Assert.True(player.Run(seconds: 0.1).Sees("Baker"));
    }

    [Fact]
    public void ButtonRunsItsCommandOnlyWhileThatIsPossible()
    {
        // Of the 30 gold the first tap takes 20. The 10 left are too few for the other two taps,
        // so the crew grows from 2 to 3.
        player.Tap("Hire").Tap("Hire").Tap("Hire");
        Assert.Equal(3, model.Members.Count);
        Assert.Equal(10, model.Gold);
        Assert.False(player.Find("Hire").GetAbove<Button>()!.Interactable);

        // 20 is the least that allows hiring. The model sets Gold and nothing else, yet the button
        // must work again after the short run.
        model.Gold = 20;
        player.Run(seconds: 0.1).Tap("Hire");
        Assert.Equal(4, model.Members.Count);

        // There is gold enough for a hire, so an unchanged amount shows that the button has let go
        // of the command along with the model.
        model.Gold = 100;
        BindingManager.Instance.RemoveSource(model);
        player.Run(seconds: 0.1).Tap("Hire");
        Assert.Equal(100, model.Gold);
    }

    [Fact]
    public void WhatThePlayerSetsReachesTheModel()
    {
        var wage = player.Find("Wage").Get<Slider>()!;
        Assert.Equal(50, wage.Value);

        player.Tap("Night shift").Drag("Wage", new Vector2(60, 0));
        Assert.True(model.NightShift);
        // The exact wage depends on how far the drag moves the slider, so the test asks for a rise
        // within the limit of HighestWage.
        Assert.InRange(model.Wage, 51, 100);

        player.Tap("Motto").Type("Up!");
        Assert.Equal("Up!", model.Motto);

        // The other direction: what the model sets must show on the widgets the player has just
        // used.
        model.Wage = 20;
        Assert.Equal(20, wage.Value);
        model.NightShift = false;
        Assert.False(player.Find("Night shift").Get<Toggle>()!.IsOn);
    }

    /// <summary>
    /// The panel's paths are read from CrewViewModel, but those inside a MemberCard from the member
    /// it stands for. "Members.Count" follows the list's own Count, so adding a member changes the
    /// sign without any work in the view model.
    /// </summary>
    private static void CrewPanel() => Screen("Crew", order: 0).Model(nameof(CrewViewModel)).Content().With(Panel().Fill(24, 120, 24, 160).With(
        Sign().Bind("Members.Count", "Crew of {0}"),
        Pill("gold", "").Bind(nameof(CrewViewModel.Gold), "{0} gold").At(Spot.TopLeft, 60, 100, 300, 64),
        Switch().Bind(nameof(CrewViewModel.NightShift)).Named("Night shift").At(Spot.TopRight, 60, 100, 124, 66),
        Slider().Has(new SliderBinder { Path = nameof(CrewViewModel.Wage), MaxValuePath = nameof(CrewViewModel.HighestWage) }).Named("Wage").At(Spot.TopLeft, 60, 200, 400, 66),
        Field("Motto").Bind(nameof(CrewViewModel.Motto)).Named("Motto").At(Spot.TopRight, 60, 190, 480, 92),
        List().Items(nameof(CrewViewModel.Members), MemberCard).Fill(24, 220, 24, 320),
        Button(Role.Gold, "Hire", "20 gold").Command(nameof(CrewViewModel.HireCommand)).At(Spot.Bottom, 0, 60, 400, 126)));

    private static SceneObject MemberCard() => Card().With(
        Icon("person").At(Spot.Left, 30, 0, 140, 140),
        Words(Lettering.Name, Align.Left).Bind(nameof(MemberModel.Name)).AcrossTop(50, 60, left: 200),
        Words(Lettering.Note, Align.Left).Bind(nameof(MemberModel.Job)).HideWhen(nameof(MemberModel.IsAway)).AcrossTop(120, 50, left: 200));

    private sealed class CrewViewModel : BindableObject
    {
        /// <summary>
        /// Set in the constructor because a property initializer may not refer to instance members
        /// such as Hire and Gold.
        /// </summary>
        public CrewViewModel() => HireCommand = new RelayCommand(Hire, () => Gold >= 20);

        public ObservableList<MemberModel> Members { get; } = [new() { Name = "Ada", Job = "Cook" }, new() { Name = "Ben", Job = "Guard" }];

        public RelayCommand HireCommand { get; }

        public float HighestWage => 100;

        public int Gold { get; set => SetProperty(ref field, value); } = 30;

        public float Wage { get; set => SetProperty(ref field, value); } = 50;

        public bool NightShift { get; set => SetProperty(ref field, value); }

        public string Motto { get; set => SetProperty(ref field, value); } = "";

        /// <summary>
        /// Does not check the gold itself; the command's condition does. The price of 20 stands
        /// here, in that condition and on the button, and the three must change together.
        /// </summary>
        private void Hire()
        {
            Gold -= 20;
            Members.Add(new MemberModel { Name = "New one", Job = "Any" });
        }
    }

    private sealed class MemberModel : BindableObject
    {
        /// <summary>
        /// Fixed at creation and never announced, unlike Job and IsAway, which may change while the
        /// card is shown.
        /// </summary>
        public required string Name { get; init; }

        public string Job { get; set => SetProperty(ref field, value); } = "";

        public bool IsAway { get; set => SetProperty(ref field, value); }
    }
}
