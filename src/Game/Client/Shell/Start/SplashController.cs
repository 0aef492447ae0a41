namespace Drossmere.Game.Client.Shell;

/// <summary>The very first scene: hands over to the start.</summary>
public sealed class SplashController : Component
{
    protected override void OnStarted() => App.Current.Scenes.Load("Start");
}
