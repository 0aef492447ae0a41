namespace Drossmere.Game.Client.Shell;

/// <summary>The model of a screen or box; it lives as long as the game scene.</summary>
public interface IViewModel
{
    /// <summary>Name under which panels ask for it.</summary>
    string ViewModel => GetType().Name;

    void Initialize();

    void Release();
}
