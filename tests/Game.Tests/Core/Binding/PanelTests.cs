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
        Assert.False(player.Find("Hire").GetAbove<Button>()!.Interactable);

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
        var panel = new SceneObject("Crew").Model(nameof(CrewViewModel));
        panel.Add(new Canvas());
        panel.Add(LayoutRect.Filling());
        Part(panel, "Title", 1800).Add(new Text()).Bind(nameof(CrewViewModel.Members) + ".Count", "Crew of {0}");
        Part(panel, "Gold", 1700).Add(new Text()).Bind(nameof(CrewViewModel.Gold), "{0} gold");
        Part(panel, "Hire button", 1600).Add(new Button()).Command(nameof(CrewViewModel.HireCommand)).Object.Add(new Text { Content = "Hire" });
        Part(panel, "Wage", 1500).Add(new Slider()).Bind(nameof(CrewViewModel.Wage), maxPath: nameof(CrewViewModel.HighestWage)).Object.Add(new Picture());
        Part(panel, "Night shift", 1400).Add(new Toggle()).Bind(nameof(CrewViewModel.NightShift)).Object.Add(new Picture());
        Part(panel, "Motto", 1300).Add(new InputField()).Bind(nameof(CrewViewModel.Motto)).Object.Add(new Picture());

        var list = Part(panel, "Members", 600, height: 600).Items(nameof(CrewViewModel.Members), MemberCard);
        list.Add(new StackLayout { IsVertical = true });
    }

    private static SceneObject MemberCard()
    {
        var card = Part(null, "Member", 0);
        Part(card, "Name", 0).Add(new Text()).Bind(nameof(MemberModel.Name));
        Part(card, "Job", 0).HideWhen(nameof(MemberModel.IsAway)).Add(new Text()).Bind(nameof(MemberModel.Job));
        return card;
    }

    private static SceneObject Part(SceneObject? parent, string name, float y, float height = 80)
    {
        var part = new SceneObject(name, parent);
        part.Add(new LayoutRect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = Vector2.Zero, AnchoredPosition = new Vector2(0, y), SizeDelta = new Vector2(800, height) });
        return part;
    }

    private sealed class CrewViewModel : BindableObject
    {
        private int gold = 30;
        private float wage = 50;
        private bool nightShift;
        private string motto = "";

        public CrewViewModel() => HireCommand = new RelayCommand(Hire, () => Gold >= 20);

        public ObservableList<MemberModel> Members { get; } = [new() { Name = "Ada", Job = "Cook" }, new() { Name = "Ben", Job = "Guard" }];

        public RelayCommand HireCommand { get; }

        public float HighestWage => 100;

        public int Gold { get => gold; set => SetProperty(ref gold, value); }

        public float Wage { get => wage; set => SetProperty(ref wage, value); }

        public bool NightShift { get => nightShift; set => SetProperty(ref nightShift, value); }

        public string Motto { get => motto; set => SetProperty(ref motto, value); }

        private void Hire()
        {
            Gold -= 20;
            Members.Add(new MemberModel { Name = "New one", Job = "Any" });
        }
    }

    private sealed class MemberModel : BindableObject
    {
        private string job = "";
        private bool isAway;

        public required string Name { get; init; }

        public string Job { get => job; set => SetProperty(ref job, value); }

        public bool IsAway { get => isAway; set => SetProperty(ref isAway, value); }
    }
}
