using System.Numerics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Core;

namespace Drossmere.Game.Tests.Core;

/// <summary>A small panel, written as all panels are, and played by hand.</summary>
public sealed class PanelTests : GameTest
{
    private readonly Playtest player;
    private readonly CrewViewModel model = new();

    public PanelTests()
    {
        player = new Playtest(App);
        CrewPanel();
        BindingManager.Instance.AddSource(model, nameof(CrewViewModel));
        player.Run(seconds: 0.1);
    }

    [Fact]
    public void PanelFollowsItsModel()
    {
        Assert.Equal(["Crew of 2", "30 gold", "Hire", "Ada", "Cook", "Ben", "Guard"], player.Texts.Reverse());

        model.Gold = 5;
        model.Members[0].Job = "Medic";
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
        player.Tap("Hire").Tap("Hire").Tap("Hire");
        Assert.Equal(3, model.Members.Count);
        Assert.Equal(10, model.Gold);
        Assert.False(player.Find("Hire").Get<Button>()!.Interactable);

        model.Gold = 20;
        player.Run(seconds: 0.1).Tap("Hire");
        Assert.Equal(4, model.Members.Count);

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
        Assert.InRange(model.Wage, 51, 100);

        player.Tap("Motto").Type("Up!");
        Assert.Equal("Up!", model.Motto);

        model.Wage = 20;
        Assert.Equal(20, wage.Value);
        model.NightShift = false;
        Assert.False(player.Find("Night shift").Get<Toggle>()!.IsOn);
    }

    private static void CrewPanel()
    {
        var panel = Part("Crew", null, 0, 1920, new Canvas()).Model(nameof(CrewViewModel));
        Part("Title", panel, 1800, 80, new Text()).Bind("Members.Count", "Crew of {0}");
        Part("Gold", panel, 1700, 80, new Text()).Bind(nameof(CrewViewModel.Gold), "{0} gold");
        Part("Hire", panel, 1600, 80, new Text { Content = "Hire" }, new Button()).Command(nameof(CrewViewModel.HireCommand));
        Part("Wage", panel, 1500, 80, new Picture(), new Slider { MaxValue = 100 }).Bind(nameof(CrewViewModel.Wage));
        Part("Night shift", panel, 1400, 80, new Picture(), new Toggle()).Bind(nameof(CrewViewModel.NightShift));
        Part("Motto", panel, 1300, 80, new Picture(), new InputField()).Bind(nameof(CrewViewModel.Motto));
        Part("Members", panel, 600, 600, new StackLayout { IsVertical = true }).Items(nameof(CrewViewModel.Members), MemberCard);
    }

    private static SceneObject MemberCard()
    {
        var card = Part("Member", null, 0, 80);
        Part("Name", card, 0, 80, new Text()).Bind(nameof(MemberModel.Name));
        Part("Job", card, 0, 80, new Text()).Bind(nameof(MemberModel.Job)).HideWhen(nameof(MemberModel.IsAway));
        return card;
    }

    private static SceneObject Part(string name, SceneObject? parent, float y, float height, params Component[] abilities)
    {
        var part = new SceneObject(name, parent);
        part.Add(new LayoutRect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = Vector2.Zero, AnchoredPosition = new Vector2(0, y), SizeDelta = new Vector2(800, height) });
        Array.ForEach(abilities, ability => part.Add(ability));
        return part;
    }

    private sealed class CrewViewModel : BindableObject
    {
        public CrewViewModel() => HireCommand = new RelayCommand(Hire, () => Gold >= 20);

        public ObservableList<MemberModel> Members { get; } = [new() { Name = "Ada", Job = "Cook" }, new() { Name = "Ben", Job = "Guard" }];

        public RelayCommand HireCommand { get; }

        public int Gold { get; set => SetProperty(ref field, value); } = 30;

        public float Wage { get; set => SetProperty(ref field, value); } = 50;

        public bool NightShift { get; set => SetProperty(ref field, value); }

        public string Motto { get; set => SetProperty(ref field, value); } = "";

        private void Hire()
        {
            Gold -= 20;
            Members.Add(new MemberModel { Name = "New one", Job = "Any" });
        }
    }

    private sealed class MemberModel : BindableObject
    {
        public required string Name { get; init; }

        public string Job { get; set => SetProperty(ref field, value); } = "";

        public bool IsAway { get; set => SetProperty(ref field, value); }
    }
}
