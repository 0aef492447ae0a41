namespace Drossmere.Rules.Service;

/// <summary>The way to a server elsewhere. While the rules run in this process it only says when the game can start.</summary>
public sealed class NetworkCore
{
    public static NetworkCore Instance => App.Current.Get<NetworkCore>();

    public event Action? Initialized;

    public void Init() => Initialized?.Invoke();
}
