using Drossmere.Content.Characters;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Tests.Content;

public sealed class CastTests : IDisposable
{
    private readonly App app = new(new AppFolders(Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()), ""), new Clock(DateTime.UnixEpoch));

    public CastTests() => Cast.AddTo(app.Resources);

    public void Dispose() => app.Dispose();

    [Fact]
    public void EverybodyCanBeSeenAndIsNotTooFine()
    {
        foreach (var path in app.Resources.PathsOf<Template>())
        {
            var somebody = app.Resources.Load<Template>(path)!.Make();
            var list = new DrawList();
            somebody.Get<Figure>()!.Collect(list);
            var triangles = list.Copies.Sum(copy => copy.Key.TriangleCount * copy.Value.Count);
            Assert.InRange(triangles, 1000, 9000);
            Assert.All(list.Copies.Keys, model => Assert.All(model.Vertices, vertex => Assert.True(vertex.Normal.Length() > 0.9f, $"{path}: {model}")));
            SceneObject.Destroy(somebody);
        }
    }

    [Fact]
    public void MarloWalksClimbsDownWorksAndCheers()
    {
        var marlo = app.Resources.Load<Template>("Figure/Marlo")!.Make().Get<Animator>()!;
        marlo.Set("Stair", 0.5f);
        Assert.Equal("Idle", StateAfter(marlo));
        marlo.Set("Speed", 1);
        Assert.Equal("Walk", StateAfter(marlo));
        marlo.Set("Stair", 1f);
        Assert.Equal("Climb", StateAfter(marlo));
        Assert.True(marlo.PhaseOf() < 0);
        marlo.Set("Speed", 0);
        marlo.Set("Knock", true);
        marlo.Set("Happy");
        Assert.Equal("Build", StateAfter(marlo));
        Assert.Equal("Happy", marlo.StateOf(1));
    }

    [Fact]
    public void AZombieFallsAsleepForGood()
    {
        var drifter = app.Resources.Load<Template>("Figure/NormalZombie")!.Make().Get<Animator>()!;
        drifter.Set("Speed", 1);
        Assert.Equal("Walk", StateAfter(drifter));
        drifter.Set("Die");
        StateAfter(drifter, 2);
        Assert.Equal("Sleep", drifter.StateOf(1));
        drifter.Play("Null", 1);
        Assert.Equal("Null", drifter.StateOf(1));
    }

    [Fact]
    public void AFighterFightsAtTheSpeedOfTheFight()
    {
        var boss = Cast.Make(Zombies.Knight, Acting.Enemies).Get<Animator>()!;
        boss.Enabled = false;
        boss.Set("Attack");
        StateAfter(boss);
        Assert.Equal("Null", boss.StateOf(2));
        Assert.Equal("Strike", Then(0));
        Assert.Equal("Null", Then(0.6f));

        boss.Set("Hurt");
        Assert.Equal("Hurt", Then(0.1f));
        Assert.Equal("Null", Then(0.4f));
        boss.Set("Skill", true);
        boss.Set("Hurt");
        Assert.Equal("Skill", Then(3));
        boss.ResetTrigger("Hurt");
        boss.Set("Skill", false);
        Assert.Equal("Null", Then(0));
        boss.Set("Dead");
        Assert.Equal("Sleep", Then(5));

        string Then(float seconds)
        {
            boss.Advance(0);
            boss.Advance(seconds);
            boss.Advance(0);
            boss.Advance(0);
            return boss.StateOf(2);
        }
    }

    [Fact]
    public void ACrowdOnItsWayLeavesNoGarbage()
    {
        var list = new DrawList();
        var crowd = Enumerable.Range(0, 20).Select(i => app.Resources.Load<Template>(i % 2 == 0 ? "Figure/NormalZombie" : "Figure/Marlo")!.Make()).ToArray();
        foreach (var somebody in crowd)
        {
            somebody.Get<Animator>()!.Set("Speed", 1);
        }

        Live(60);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Live(60);

        // The frame itself leaves a few bytes; 20 people for 60 frames add none.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 12_000);

        void Live(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                app.Frame(0.01);
                list.Clear();
                foreach (var somebody in crowd)
                {
                    somebody.Get<Figure>()!.Collect(list);
                }
            }
        }
    }

    private string StateAfter(Animator animator, double seconds = 0.3)
    {
        for (var time = 0.0; time < seconds; time += 0.05)
        {
            app.Frame(0.05);
        }

        return animator.StateOf();
    }
}
