#pragma warning disable RS0030 // Everybody else comes here for a thread.
using System.Collections.Concurrent;

namespace Drossmere.Engine;

/// <summary>How a job shares the machine with the game.</summary>
public enum JobKind
{
    /// <summary>It is over in a moment, and begins at once.</summary>
    Quick,

    /// <summary>It keeps a processor busy for long. All such jobs together leave two processors to the game.</summary>
    Heavy,

    /// <summary>It mostly waits, for a server or the disk, or has all the time in the world: a thread of its own, which gives way to others.</summary>
    Long,
}

/// <summary>
/// The only door to other threads: takes jobs, and hands their results back on the app's thread, once a frame. A job does
/// not see the app, so it gets all that it needs from whoever starts it. The app waits for its jobs before it ends.
/// </summary>
public sealed class BackgroundWork : IDisposable
{
    /// <summary>A job that has not ended by then, after it was asked to, is left behind.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    private static readonly TaskScheduler SpareProcessors =
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount - 2)).ConcurrentScheduler;

    private readonly CancellationTokenSource ending = new();
    private readonly ConcurrentDictionary<Task, object> running = new();
    private readonly ConcurrentQueue<Result> results = new();

    /// <summary>Does so many parts of a heavy job, on several processors at once. Returns when all are done.</summary>
    public void Spread(int parts, Action<int> work) => Parallel.For(0, parts, new ParallelOptions { TaskScheduler = SpareProcessors, CancellationToken = ending.Token }, work);

    /// <summary>Starts a job. One that fails is logged; whoever wants to know more catches the exception in <paramref name="work"/>.</summary>
    /// <param name="owner">Is named where the job fails. If it is destroyed meanwhile, the result is dropped.</param>
    /// <param name="work">Looks now and then whether the app ends, if it takes long.</param>
    /// <param name="then">Takes the result in one of the next frames.</param>
    /// <returns>What a routine can look at, to see whether the job is over.</returns>
    public Task<T> Start<T>(JobKind kind, object owner, Func<CancellationToken, T> work, Action<T>? then = null)
    {
        Task<T>? job = null;
        job = new Task<T>(() => Do(kind, owner, work, then, job!), ending.Token, kind == JobKind.Long ? TaskCreationOptions.LongRunning : TaskCreationOptions.None);
        if (!ending.IsCancellationRequested)
        {
            running[job] = owner;
            job.Start(kind == JobKind.Heavy ? SpareProcessors : TaskScheduler.Default);
        }

        return job;
    }

    /// <summary>Starts a job that has no result.</summary>
    public Task Start(JobKind kind, object owner, Action<CancellationToken> work, Action? then = null) => Start(
        kind,
        owner,
        ending =>
        {
            work(ending);
            return true;
        },
        _ => then?.Invoke());

    /// <summary>Ends all jobs and waits for them. What they had to say is not heard any more, only what went wrong.</summary>
    public void Dispose()
    {
        ending.Cancel();
        try
        {
            if (!Task.WaitAll([.. running.Keys], Patience))
            {
                Log.Warning($"Still at work when the app ended: {string.Join(", ", running.Values)}");
            }
        }
        catch (AggregateException)
        {
            // They were told to end, or have said themselves what went wrong.
        }

        foreach (var result in results)
        {
            result.ReportFailure();
        }
    }

    /// <summary>Hands over what has been done since the last frame.</summary>
    internal void HandBack()
    {
        for (var left = results.Count; left > 0 && results.TryDequeue(out var result); left--)
        {
            result.ReportFailure();
            if (result.Owner is not Mortal { IsDestroyed: true })
            {
                Guard.Run(result.Owner, result.Take);
            }
        }
    }

    private T Do<T>(JobKind kind, object owner, Func<CancellationToken, T> work, Action<T>? then, Task job)
    {
        if (kind == JobKind.Long)
        {
            Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
        }

        try
        {
            var made = work(ending.Token);
            results.Enqueue(new Result(owner, () => then?.Invoke(made)));
            return made;
        }
        catch (Exception exception) when (exception is not OperationCanceledException || !ending.IsCancellationRequested)
        {
            results.Enqueue(new Result(owner, static () => { }, exception));
            throw;
        }
        finally
        {
            running.TryRemove(job, out _);
        }
    }

    private sealed record Result(object Owner, Action Take, Exception? Failure = null)
    {
        public void ReportFailure()
        {
            if (Failure != null)
            {
                Guard.Report(Owner, Failure);
            }
        }
    }
}
