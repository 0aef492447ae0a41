namespace Drossmere.Game.Client.Shell;

/// <summary>Something in the scene that plays its part when an event is shown.</summary>
public interface IPendingEventReceiver
{
    /// <summary>Plays, and calls <paramref name="complete"/> when the next one may begin.</summary>
    void OnReceiveEvent(Action complete);

    /// <summary>Ends at once; nobody waits for it any more.</summary>
    void CancelEvent();
}
