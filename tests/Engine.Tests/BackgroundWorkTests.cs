/*
 * Checks how App.Background hands work to other threads and brings results back. A job runs off
 * the app's thread, and its callback waits for a later App.Frame. The tests therefore first wait
 * for the task with End and then turn frames with Run, which delivers what is ready.
 */
namespace Drossmere.Engine.Tests;

public sealed class BackgroundWorkTests : EngineTest
{
    [Theory]
    [InlineData(JobKind.Quick)]
    [InlineData(JobKind.Heavy)]
    [InlineData(JobKind.Long)]
    public void EveryResultComesBackOnceOnTheThreadOfTheApp(JobKind kind)
    {
        var results = new List<int>();
        var thread = Environment.CurrentManagedThreadId;
        var jobs = Enumerable.Range(0, 200).Select(i => App.Background.Start(kind, this, _ => (i, Environment.CurrentManagedThreadId), made =>
        {
            Assert.Equal(thread, Environment.CurrentManagedThreadId);
            Assert.NotEqual(thread, made.CurrentManagedThreadId);
            results.Add(made.i);
        })).ToArray();
        Assert.All(jobs, End);
        // All tasks are complete, yet no frame has run, so nothing may have been delivered.
        Assert.Empty(results);

        Run(0.1);

        // Jobs may finish in any order. Sorted, a lost or repeated result would still show.
        Assert.Equal(Enumerable.Range(0, 200), results.Order());
    }

    [Fact]
    public void AFailureIsLoggedWithItsOwnerAndHoldsUpNobody()
    {
        var log = Log.Record();
        var results = 0;
        var failing = App.Background.Start(JobKind.Quick, "The broken one", static _ => throw new InvalidOperationException("no"), () => results++);
        End(failing);
        End(App.Background.Start(JobKind.Quick, this, static _ => { }, () => results++));

        Run(0.1);

        Assert.Equal(1, results);
        Assert.Contains("The broken one", Assert.Single(log, static entry => entry.Level == LogLevel.Error).Text, StringComparison.Ordinal);
    }

    [Fact]
    public void NothingComesBackToWhoeverHasBeenDestroyed()
    {
        var owner = new SceneObject("Gone");
        var hasCome = false;
        End(App.Background.Start(JobKind.Quick, owner, static _ => { }, () => hasCome = true));
        // The job is done but its callback is still waiting, so only the destroyed owner can keep
        // it back.
        SceneObject.DestroyNow(owner);

        Run(0.1);

        Assert.False(hasCome);
    }

    [Fact]
    public void TheAppEndsItsJobsAndWaitsForThem()
    {
        var hasEnded = false;
        using var begun = new ManualResetEventSlim();
        App.Background.Start(JobKind.Long, this, ending =>
        {
            begun.Set();
            ending.WaitHandle.WaitOne();
            Thread.Sleep(50);
            hasEnded = true;
        });
        // Without this wait the app could be disposed before the job has begun, and hasEnded would
        // stay false.
        begun.Wait();

        App.Dispose();

        Assert.True(hasEnded);
        Assert.True(App.Background.Start(JobKind.Quick, this, static _ => { }).IsCanceled);
    }

    /// <summary>
    /// A failed or cancelled task also counts as completed, so this does not throw its exception.
    /// The limit turns a hang into a failed test.
    /// </summary>
    private static void End(Task job) => Assert.True(SpinWait.SpinUntil(() => job.IsCompleted, TimeSpan.FromSeconds(20)));
}
