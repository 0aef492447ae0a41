using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Tests.Shell;

/// <summary>What models let be done again and again.</summary>
public sealed class UpdateTests : GameTest
{
    private readonly List<string> heard = [];

    public UpdateTests() => new SceneObject("Updates").Add<UpdateMono>();

    [Fact]
    public void EachHasItsIntervalAndTheFirstUnderAKeyStays()
    {
        UpdateMono.RegisterUpdate("slow", () => heard.Add("slow"), TimeSpan.FromSeconds(1));
        UpdateMono.RegisterUpdate("slow", () => heard.Add("another"));
        UpdateMono.RegisterLateUpdate("slow", () => heard.Add("late"), TimeSpan.FromSeconds(1));
        Frames(7);
        Assert.Equal(["slow", "late", "slow", "late"], heard);

        App.Clock.TimeScale = 0;
        UpdateMono.RegisterUpdate("always", () => heard.Add("always"));
        heard.Clear();
        Frames(4);
        Assert.Equal(["always", "always", "always", "always"], heard);
    }

    [Fact]
    public void OneMayEndOthersAndItselfWithoutDisturbingTheRest()
    {
        UpdateMono.RegisterUpdate("first", () => heard.Add("first"));
        UpdateMono.RegisterUpdate("second", () =>
        {
            UpdateMono.UnegisterUpdate("first");
            UpdateMono.UnegisterUpdate("second");
        });
        UpdateMono.RegisterUpdate("third", () => heard.Add("third"));
        UpdateMono.RegisterAutoRemoveUpdate("while", () => heard.Add("while"), default, () => heard.Count > 5, () => heard.Add("over"));
        Frames(4);
        Assert.Equal(["first", "third", "while", "third", "while", "third", "while", "over", "third"], heard);
    }

    private void Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            App.Frame(0.4);
        }
    }
}
