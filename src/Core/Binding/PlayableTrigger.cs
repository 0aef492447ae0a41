namespace Drossmere.Core;

/// <summary>A model's way to play and stop the effects of its view.</summary>
public sealed class PlayableTrigger
{
    public event Action<PlayableAction>? Raised;

    public void Invoke(PlayableAction action) => Raised?.Invoke(action);
}
