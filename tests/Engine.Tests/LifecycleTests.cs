namespace Drossmere.Engine.Tests;

public sealed class LifecycleTests : IDisposable
{
    private readonly App app = new(new AppFolders(Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()), ""), new Clock(DateTime.UnixEpoch));
    private readonly List<string> diary = [];

    public void Dispose() => app.Dispose();

    [Fact]
    public void EverythingInASceneIsCreatedBeforeAnythingStarts()
    {
        app.Scenes.Add(new SceneRecipe("Yard", () =>
        {
            new SceneObject("gate").Add(new Diarist(diary, "gate"));
            new SceneObject("hidden") { Active = false }.Add(new Diarist(diary, "hidden"));
            new SceneObject("hen").Add(new Diarist(diary, "hen"));
        }));

        app.Scenes.Load("Yard");
        app.Frame(0.1);

        Assert.Equal(
            ["gate created", "hen created", "gate enabled", "hen enabled", "gate started", "hen started", "gate updated", "hen updated", "gate updated late", "hen updated late"],
            diary);
    }

    [Fact]
    public void AnObjectWakesWithItsFirstActivationAndSleepsWithItsParent()
    {
        var barn = new SceneObject("barn") { Active = false };
        var hen = new SceneObject("hen", barn);
        hen.Add(new Diarist(diary, "hen"));
        Assert.Empty(diary);

        barn.Active = true;
        app.Frame(0.1);
        barn.Active = false;
        app.Frame(0.1);
        SceneObject.Destroy(barn);
        app.Frame(0.1);

        Assert.Equal(["hen created", "hen enabled", "hen started", "hen updated", "hen updated late", "hen disabled", "hen destroyed"], diary);
        Assert.True(hen == null);
    }

    [Fact]
    public void AFailingComponentIsLoggedAndDoesNotStopTheFrame()
    {
        var log = Log.Record();
        new SceneObject("broken").Add<Broken>();
        new SceneObject("hen").Add(new Diarist(diary, "hen"));

        app.Frame(0.1);

        Assert.Contains("hen updated", diary);
        Assert.Contains(log, entry => entry.Level == LogLevel.Error && entry.Text.Contains("broken", StringComparison.Ordinal));
    }

    [Fact]
    public void RoutinesWaitInGameTimeRealTimeAndForEachOther()
    {
        var hen = new SceneObject("hen").Add(new Diarist(diary, "hen"));
        diary.Clear();

        hen.StartRoutine(Lay());
        Assert.Equal(["sits"], diary);
        app.Clock.TimeScale = 0;
        app.Frame(0.3);
        app.Clock.TimeScale = 1;
        app.Frame(0.3);
        Assert.DoesNotContain("lays", diary);
        app.Frame(0.3);
        Assert.Contains("lays", diary);
        hen.Object.Active = false;
        hen.Object.Active = true;
        app.Frame(5);
        Assert.DoesNotContain("sings", diary);

        IEnumerator<Wait> Lay()
        {
            diary.Add("sits");
            yield return Wait.For(Push());
            diary.Add("lays");
            yield return Wait.RealSeconds(1);
            diary.Add("sings");
        }

        static IEnumerator<Wait> Push()
        {
            yield return Wait.Seconds(0.5);
        }
    }

    private sealed class Diarist(List<string> diary, string name) : Component
    {
        protected override void OnCreated() => diary.Add($"{name} created");

        protected override void OnEnabled() => diary.Add($"{name} enabled");

        protected override void OnStarted() => diary.Add($"{name} started");

        protected override void OnUpdate() => diary.Add($"{name} updated");

        protected override void OnLateUpdate() => diary.Add($"{name} updated late");

        protected override void OnDisabled() => diary.Add($"{name} disabled");

        protected override void OnDestroyed() => diary.Add($"{name} destroyed");
    }

    private sealed class Broken : Component
    {
        protected override void OnUpdate() => throw new InvalidOperationException("as intended");
    }
}
