namespace Drossmere.Game.Client.Shell;

/// <summary>The root of the client: makes its copies of the documents before the first of them is asked for.</summary>
public sealed class GlobalManager : Component
{
    public static GlobalManager Instance =>
        App.Current.Scenes.Single<GlobalManager>() ?? new SceneObject(nameof(GlobalManager)).Add<GlobalManager>();

    /// <summary>Where the player was before another scene came.</summary>
    public StateMemento? StateMemento { get; set; }

    protected override void OnCreated()
    {
        App.Current.Scenes.Keep(Object);
        Object.Add<AwayReminders>();
        Object.Add<SaveWarning>();
        PlayerCharacter.Instance.CreateInstance();
        GameStateManager.Instance.CreateInstance();
        BagManager.Instance.CreateInstance();
    }
}
