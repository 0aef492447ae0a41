using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.Shell;

/// <summary>
/// Shows events in the scene, one after another, while taps and the tutorial wait. Each is played by those who have
/// registered for it, in their turn.
/// </summary>
public sealed class GamePlayController : IViewModel
{
    private readonly Dictionary<PendingEventArgs, List<IPendingEventReceiver>> receivers = [];
    private readonly List<PendingEventArgs> scenePendingEvents = [];
    private readonly List<IPendingEventReceiver> pendingEventReceivers = [];
    private IPendingEventReceiver? currentReceiver;

    /// <summary>Events begin to be shown, or all of them have been.</summary>
    public event Action<bool>? OnProcessEvent;

    public void Initialize()
    {
        // The scene reports events by itself.
    }

    public void Release()
    {
        receivers.Clear();
        ClearPendingAction();
    }

    /// <summary>Who has registered must leave too, or events wait for him.</summary>
    public void RegisterPendingEventReceiver(PendingEventArgs pending, IPendingEventReceiver receiver)
    {
        if (!receivers.TryGetValue(pending, out var list))
        {
            receivers[pending] = list = [];
        }

        list.Add(receiver);
    }

    public void UnregisterPendingEventReceiver(PendingEventArgs pending, IPendingEventReceiver receiver)
    {
        if (receivers.TryGetValue(pending, out var list) && list.Remove(receiver) && list.Count == 0)
        {
            receivers.Remove(pending);
        }

        pendingEventReceivers.Remove(receiver);
        GoOnAfter(receiver);
    }

    /// <summary>Lets an event wait until the next trigger; <paramref name="topMost"/> puts it before all others of its order.</summary>
    public void NotifyPendingSceneEvent(PendingEventArgs pending, bool topMost = false)
    {
        if (!scenePendingEvents.Contains(pending))
        {
            scenePendingEvents.Insert(topMost ? 0 : scenePendingEvents.Count, pending);
        }
    }

    /// <summary>Shows what waits. If nobody plays the first event, the others are forgotten with it.</summary>
    public void TriggerPendingSceneEvent()
    {
        if (IsDoingEvent() || scenePendingEvents.Count == 0)
        {
            return;
        }

        var sorted = scenePendingEvents.OrderByDescending(waiting => waiting.order).ToArray();
        scenePendingEvents.Clear();
        if (!receivers.ContainsKey(sorted[0]))
        {
            return;
        }

        scenePendingEvents.AddRange(sorted);
        Hold(true);
        Continue();
    }

    /// <summary>Ends what is being played and goes on with the next.</summary>
    public void CancelCurrentAction()
    {
        if (currentReceiver is { } receiver)
        {
            Guard.Run(receiver, receiver.CancelEvent);
            GoOnAfter(receiver);
        }
    }

    public void ClearPendingAction() => scenePendingEvents.Clear();

    public bool IsDoingEvent() => currentReceiver != null;

    public bool ContainsPendingEvent(PendingEventArgs pending) => scenePendingEvents.Contains(pending);

    private void Continue()
    {
        currentReceiver = null;
        while (pendingEventReceivers.Count == 0 && scenePendingEvents is [var next, ..])
        {
            scenePendingEvents.RemoveAt(0);
            pendingEventReceivers.AddRange(receivers.GetValueOrDefault(next) ?? []);
        }

        if (pendingEventReceivers is not [var receiver, ..])
        {
            Hold(false);
            return;
        }

        pendingEventReceivers.RemoveAt(0);
        currentReceiver = receiver;
        if (!Guard.Run(receiver, () => receiver.OnReceiveEvent(() => GoOnAfter(receiver))))
        {
            GoOnAfter(receiver);
        }
    }

    private void GoOnAfter(IPendingEventReceiver receiver)
    {
        if (currentReceiver == receiver)
        {
            Continue();
        }
    }

    private void Hold(bool isShowing)
    {
        ScreenManagerEx.Instance.SetInputState(nameof(GamePlayController), !isShowing);
        if (isShowing)
        {
            Turns.Instance.Hold(nameof(GamePlayController));
        }
        else
        {
            Turns.Instance.Release(nameof(GamePlayController));
            SceneCameraController.Instance.ForceDistance(false, 0);
        }

        OnProcessEvent?.Invoke(isShowing);
    }
}
