namespace Drossmere.Content.Panels;

/// <summary>The rules have paid before the box opens. No counter shows that until the box is closed.</summary>
internal sealed class WaitingCounters : Component
{
    private readonly List<FlightTarget> waiting = [];

    protected override void OnEnabled()
    {
        waiting.AddRange(App.Current.Scenes.FindAll<FlightTarget>().Where(static target => target.Number != null));
        foreach (var counter in waiting)
        {
            counter.Expect(1);
        }
    }

    protected override void OnDisabled()
    {
        foreach (var counter in waiting)
        {
            counter.Alive()?.Release();
        }

        waiting.Clear();
    }
}
