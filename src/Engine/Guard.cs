namespace Drossmere.Engine;

/// <summary>Runs code that may fail without ending the frame: the failure is logged with its owner.</summary>
public static class Guard
{
    public static bool Run(object owner, Action work)
    {
        try
        {
            work();
            return true;
        }
#pragma warning disable CA1031 // One failing component must not stop the others.
        catch (Exception exception)
#pragma warning restore CA1031
        {
            Log.Error($"{owner} failed", exception);
            return false;
        }
    }
}
