namespace Drossmere.Engine;

/// <summary>Runs code that may fail without ending the frame: the failure is logged with its owner.</summary>
public static class Guard
{
    /// <summary>Whether the work was done.</summary>
    public static bool Run(object owner, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception) when (Report(owner, exception))
        {
            return false;
        }
    }

    /// <summary>Calls every listener of an event, also those that come after one that fails.</summary>
    public static void Raise<T>(T? listeners, Action<T> call) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            Run(listener.Target ?? listener.Method, () => call(listener));
        }
    }

    /// <summary>The answer to a question, or none when it fails.</summary>
    public static bool? Ask(object owner, Func<bool> question)
    {
        try
        {
            return question();
        }
        catch (Exception exception) when (Report(owner, exception))
        {
            return null;
        }
    }

    /// <summary>Logs what failed, and says yes: whoever asks goes on without it.</summary>
    internal static bool Report(object owner, Exception exception)
    {
        Log.Error($"{owner} failed", exception);
        return true;
    }
}
