using System.Numerics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>A step that is a look at something: the camera goes there, stays for a moment and comes back.</summary>
public sealed class TutorialAnimationIntroBinder : Component, ITutorialBinder
{
    private const string InputKey = nameof(TutorialAnimationIntroBinder);

    /// <summary>Seconds until it turns back, and until it is there.</summary>
    private const double duration = 3;
    private const double WayBack = 0.8;

    public required GuideStepType stepType { get; init; }

    /// <summary>From the object to the middle of what is meant.</summary>
    public Vector3 focusPoint { get; init; }

    /// <summary>How near the camera goes.</summary>
    public required float distance { get; init; }

    public GuideStepType Step() => stepType;

    public bool ValidTutorialState() => Object.ActiveInHierarchy;

    public void OnTriggerTutorial(Action completed) => StartRoutine(Look(completed));

    protected override void OnEnabled() => TutorialManager.Instance.RegisterTutorialItem(this);

    protected override void OnDisabled()
    {
        TutorialManager.Instance.UnregisterTutorialItem(this);
        ScreenManagerEx.Instance.SetInputState(InputKey, true);
    }

    private IEnumerator<Wait> Look(Action completed)
    {
        ScreenManagerEx.Instance.SetInputState(InputKey, false);
        var camera = SceneCameraController.Instance;
        camera.FoucsCenterMoveTo(Object.Position + focusPoint, rightNow: false);
        camera.ForceDistance(true, distance);
        yield return Wait.Seconds(duration);
        camera.ForceDistance(false, 0);
        FloorEntityManagerController.Instance?.mainManager?.Focus(rightNow: false);
        yield return Wait.Seconds(WayBack);
        ScreenManagerEx.Instance.SetInputState(InputKey, true);
        completed();
    }
}
