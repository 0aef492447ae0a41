using Drossmere.Engine.Animation;
using Drossmere.Game.Client.Screens.Dialogue;

namespace Drossmere.Game.Client.World.Scene;

/// <summary>Pictures from a level while the news talks about it: the camera follows a scripted flight.</summary>
public class LevelBeginTimeline : Component, ITimeline
{
    /// <summary>The child of the film that the camera follows.</summary>
    public const string CameraFollowTarget = nameof(CameraFollowTarget);

    private SceneObject? film;
    private Routine? delayPause;

    /// <summary>The news that is read to the pictures.</summary>
    public string dialogueID { get; init; } = "";

    /// <summary>A <see cref="Timeline"/> that moves the camera's target and whatever else is seen.</summary>
    public required Template timelinePrefab { get; init; }

    /// <summary>Seconds after which the pictures stand still.</summary>
    public float duration { get; init; } = 6;

    /// <summary>What would be in the way.</summary>
    public IReadOnlyList<SceneObject> disableObjects { get; init; } = [];

    protected bool IsPlaying => film != null;

    public void StartTimeline()
    {
        EndTimeline();
        film = timelinePrefab.Make(Object);
        var player = film.Get<Timeline>();
        player?.Play();
        delayPause = After(duration, () => player?.Pause());
        Show(isOver: false);
    }

    public virtual void EndTimeline()
    {
        if (film == null)
        {
            return;
        }

        delayPause?.Stop();
        SceneObject.Destroy(film);
        film = null;
        Show(isOver: true);
    }

    protected override void OnDestroyed() => EndTimeline();

    private void Show(bool isOver)
    {
        SceneCameraController.Instance.disableInput = !isOver;
        SceneCameraController.Instance.Carrier = film?.Find(CameraFollowTarget);

        foreach (var hidden in disableObjects)
        {
            hidden.Active = isOver;
        }
    }
}
