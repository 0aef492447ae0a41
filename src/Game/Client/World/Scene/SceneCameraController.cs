using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.PickUps;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Scene;

/// <summary>
/// Moves the scene's camera around the point that matters. The player turns it by dragging the world and comes nearer
/// with the wheel or two fingers; tutorials and events turn it to what they are about. Taps on the world go to what is
/// tagged for them.
/// </summary>
public sealed class SceneCameraController : Component, IDragHandler, IWheelHandler
{
    /// <summary>Degrees that the camera looks down when nobody has turned it.</summary>
    public const float RestingPitch = 19;

    /// <summary>Where things are that cannot be seen.</summary>
    public static readonly Vector2 OffScreen = new(10000);

    private const float RestingDistance = 27;

    /// <summary>A house is open to the front; from further aside one would look at its walls.</summary>
    private const float LargestYaw = 30;

    /// <summary>Turning it so far, in degrees, is what the tutorial wants to see.</summary>
    private const float LessonAngle = 20;

    private const float NearestInFilms = 4;
    private const float TimeToLookAgain = 0.6f;

    /// <summary>How much of an upright picture the dock covers.</summary>
    private const float DockShare = 0.114f;

    /// <summary>Height of a person with a hat.</summary>
    private const float Tall = 0.85f;

    private static readonly Vector2 PitchRange = new(9, 34);
    private static readonly Vector2 ZoomRange = new(0.45f, 1.25f);

    private ScreenManagerEx? screens;
    private Vector2 angle = new(RestingPitch, 0);
    private Vector2 angleGoal = new(RestingPitch, 0);
    private Vector3 centre = new(0, 2.75f, 0.6f);
    private Vector3 focusCenterPos = new(0, 2.75f, 0.6f);
    private float distance = RestingDistance;
    private float targetDistance = RestingDistance;
    private float? lockDistance;
    private float zoom = 1;
    private float zoomGoal = 1;
    private float turnedAngle;
    private bool isSeen = true;
    private FocusTarget? focusTargetConfig;
    private Timer focusTimer;
    private Vector2 focusStart;
    private Action? onFocseEnd;

    public static SceneCameraController Instance => App.Current.Scenes.Manager<SceneCameraController>();

    public Camera sceneCamera { get; init; } = new();

    /// <summary>The player cannot turn it.</summary>
    public bool disableInput { get; set; }

    /// <summary>Something that carries the camera while a film is shown, which has no signs in the air.</summary>
    public SceneObject? Carrier
    {
        get;
        set
        {
            field = value;
            SceneCameraActive(isSeen);
        }
    }

    /// <summary>Nobody appears before the player's eyes: who would comes from beyond the lower edge, or in the air from beyond the side.</summary>
    public static Vector3 OutOfSight(Vector3 place)
    {
        const float step = 0.5f;
        const int most = 40;
        var way = place.Y > 0 ? new Vector3(MathF.CopySign(step, place.X), 0, 0) : new Vector3(0, 0, step);
        for (var i = 0; i < most && Instance.Shows(place); i++)
        {
            place += way;
        }

        return place;
    }

    /// <summary>Brings another point to the middle, gliding or at once.</summary>
    public void FoucsCenterMoveTo(Vector3 target, bool rightNow)
    {
        focusCenterPos = target;
        centre = rightNow ? target : centre;
    }

    /// <summary>Turns to something, then calls back.</summary>
    public void SetFocusTarget(FocusTarget target, Action? callBack = null)
    {
        (focusTargetConfig, focusTimer, focusStart) = (target, new Timer(Math.Max(target.duration, 0.001f)), angle);
        onFocseEnd = callBack ?? onFocseEnd;
        if (target.forceDis)
        {
            SetDistance(target.targetDistance);
        }
    }

    /// <summary>Steps back from what the player has looked at closely, and turns to the whole house; then calls back.</summary>
    public void LookAgain(Action then)
    {
        zoomGoal = 1;
        SetFocusTarget(new FocusTarget { duration = TimeToLookAgain }, then);
    }

    /// <summary>How far away the camera stands in this level.</summary>
    public void SetDistance(float value) => targetDistance = value;

    /// <summary>Holds another distance until it is given free again.</summary>
    public void ForceDistance(bool lockDis, float value) => lockDistance = lockDis ? value : null;

    /// <summary>How the player has turned it and how near he has come. Whoever sets it jumps there.</summary>
    public (Vector2 Angle, float Zoom) PlayersView
    {
        get => (angleGoal, zoomGoal);
        set
        {
            (angleGoal, zoomGoal) = (angle, zoom) = value;
            distance = lockDistance ?? targetDistance;
            focusTargetConfig = null;
        }
    }

    /// <summary>Where a point of the world appears, in pixels of the window.</summary>
    public Vector2 ToScreen(Vector3 point)
    {
        var seen = sceneCamera.ToScreen(point);
        return seen.Z > 0 && sceneCamera.Layers != 0 ? new Vector2(seen.X, seen.Y) : OffScreen;
    }

    /// <summary>The level is only being made ready.</summary>
    public bool IsLevelHidden
    {
        get;
        set
        {
            field = value;
            SceneCameraActive(isSeen);
        }
    }

    /// <summary>Whether the world is drawn at all; a screen that covers it saves the work.</summary>
    public void SceneCameraActive(bool enable)
    {
        isSeen = enable;
        var all = Carrier == null ? ~0 : ~(1 << FacesViewer.SignLayer);
        sceneCamera.Layers = isSeen && !IsLevelHidden ? all : 0;
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (disableInput || focusTargetConfig != null)
        {
            return;
        }

        if (App.Current.Input.Touches is [var first, var second, ..])
        {
            Pinch(first, second);
            return;
        }

        var movement = pointer.Movement / App.Current.Input.ScreenSize.Y * 90;
        angleGoal = Limit(angleGoal + new Vector2(movement.Y, -movement.X));
        Learn(MathF.Abs(movement.X));
    }

    public void OnWheel(PointerEvent pointer)
    {
        if (!disableInput)
        {
            Zoom(1 - (pointer.Wheel * 0.08f));
        }
    }

    protected override void OnCreated()
    {
        Object.Add(sceneCamera);
        App.Current.Get<EventSystem>().WorldUnder = WorldUnder;
        Place();
    }

    protected override void OnStarted()
    {
        screens = ScreenManagerEx.Instance;
        screens.OnMenuChange += OnMenuChange;
    }

    protected override void OnDestroyed()
    {
        App.Current.Get<EventSystem>().WorldUnder = null;
        screens.Alive()?.OnMenuChange -= OnMenuChange;
    }

    /// <summary>The map and the squad's screen cover the whole window; all others let the world be seen at least dimly.</summary>
    private void OnMenuChange(string left, string entered) => SceneCameraActive(entered is not (ScreenStates.MapMenu or ScreenStates.BattleEnterMenu));

    protected override void OnLateUpdate()
    {
        if (focusTargetConfig is { } focus)
        {
            Turn(focus);
        }
        else
        {
            angle = Near(angle, angleGoal, 14);
        }

        centre = Near(centre, focusCenterPos, 5);
        distance = Near(distance, lockDistance ?? targetDistance, 3);
        zoom = Near(zoom, zoomGoal, 10);
        Place();
    }

    private static Vector2 Limit(Vector2 angle) => new(Math.Clamp(angle.X, PitchRange.X, PitchRange.Y), Math.Clamp(angle.Y, -LargestYaw, LargestYaw));

    /// <summary>Glides towards a goal and rests exactly on it: only a camera that stands still saves work.</summary>
    private static float Near(float value, float goal, float speed) =>
        MathF.Abs(goal - value) < 0.002f ? goal : float.Lerp(value, goal, 1 - MathF.Exp(-speed * Clock.UnscaledFrameTime));

    private static Vector2 Near(Vector2 value, Vector2 goal, float speed) => new(Near(value.X, goal.X, speed), Near(value.Y, goal.Y, speed));

    private static Vector3 Near(Vector3 value, Vector3 goal, float speed) => new(Near(value.X, goal.X, speed), Near(value.Y, goal.Y, speed), Near(value.Z, goal.Z, speed));

    private void Pinch(Touch first, Touch second)
    {
        var spread = Vector2.Distance(first.Position, second.Position);
        var before = Vector2.Distance(first.Position - first.Movement, second.Position - second.Movement);
        if (spread > 1)
        {
            Zoom(before / spread);
        }
    }

    private void Zoom(float factor) => zoomGoal = Math.Clamp(zoomGoal * factor, ZoomRange.X, ZoomRange.Y);

    private void Learn(float degrees)
    {
        turnedAngle += degrees;
        if (turnedAngle > LessonAngle)
        {
            turnedAngle = 0;
            TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.CameraRot);
        }
    }

    private void Turn(FocusTarget focus)
    {
        focusTimer.Update();
        angle = Vector2.Lerp(focusStart, focus.targetAngle, focusTimer.NormalizedTime);
        if (!focusTimer.IsEnd)
        {
            return;
        }

        angleGoal = angle;
        focusTargetConfig = null;
        var callBack = onFocseEnd;
        onFocseEnd = null;
        callBack?.Invoke();
    }

    /// <summary>Whether somebody who stands at a place is in the picture and not behind the dock.</summary>
    public bool Shows(Vector3 feet) =>
        sceneCamera.Sees(feet + (Vector3.UnitY * Tall / 2), Tall / 2) && !IsBehindDock(feet + (Vector3.UnitY * Tall));

    /// <summary>Whether the buttons at the lower edge cover a place.</summary>
    public bool IsBehindDock(Vector3 place)
    {
        var size = sceneCamera.Size;
        var dock = screens?.GetPeekStateName() == ScreenStates.EmptyMenu ? 0 : DockShare * MathF.Min(size.Y, size.X * 16 / 9);
        return sceneCamera.ToScreen(place).Y >= size.Y - dock;
    }

    private void Place()
    {
        if (Carrier.Alive() is { } carrier)
        {
            (Object.Position, Object.Rotation, sceneCamera.Near) = (carrier.Position, carrier.Rotation, NearestInFilms);
            return;
        }

        var far = distance * zoom;
        var (pitch, yaw) = (angle.X * MathF.PI / 180, angle.Y * MathF.PI / 180);
        var direction = new Vector3(MathF.Sin(yaw) * MathF.Cos(pitch), MathF.Sin(pitch), MathF.Cos(yaw) * MathF.Cos(pitch));
        Object.Position = centre + (direction * far);
        Object.LookAt(centre);
        // Nothing stands nearer to the camera, and a far near plane makes depths more exact.
        (sceneCamera.FocusDistance, sceneCamera.Near) = (far, far * 0.4f);
    }

    /// <summary>What can be tapped in the world under a pixel, nearest first; drags and the wheel are left to the camera. A crate waits, but a sack behind it soon walks on.</summary>
    private IEnumerable<SceneObject> WorldUnder(Vector2 pixel)
    {
        if (sceneCamera.Layers == 0)
        {
            return [];
        }

        var ray = sceneCamera.RayThrough(pixel);
        var hits = App.Current.Get<PhysicsWorld>().Ray(ray.Start, ray.Direction)
            .Select(static hit => hit.Collider.Object)
            .Where(static hit => hit.Tag == Tag.HandlePointer)
            .ToList();
        var hasSack = hits.Exists(static hit => hit.Get<OnClickMethod>() != null);
        return hits.OrderBy(hit => hasSack && hit.Get<GiftBag>() != null).Append(Object);
    }
}
