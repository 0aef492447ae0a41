using System.Numerics;
using Drossmere.Core.Helpers;

namespace Drossmere.Game.Presentation.Effects;

/// <summary>Carries its object through the scene in a curve. At the end it is gone, unless somebody takes it back.</summary>
public sealed class ViewFlyItem : Component
{
    private Timer timer;
    private Vector3 startPosition;
    private Vector3 targetPosition;
    private Vector3 currentHandleIn;
    private Action? completeAction;

    /// <summary>Seconds from the start to the end.</summary>
    public float duration { get; init; } = 1;

    /// <summary>It leaves towards a point this far beside the start, somewhere between the two.</summary>
    public Vector2 handleInRange { get; init; } = new(-1, 1);

    /// <summary>How far above and before the start that point lies.</summary>
    public Vector2 constValue { get; init; }

    /// <summary>Where <see cref="StartFly"/> begins and ends.</summary>
    public SceneObject? startPoint { get; init; }

    public SceneObject? endPoint { get; init; }

    /// <summary>Appears where it arrives.</summary>
    public Template? completedEffect { get; init; }

    /// <summary>Takes the object back at the end, for the next time.</summary>
    public Action<SceneObject>? Recycle { get; init; }

    public bool IsFlying { get; private set; }

    /// <summary>Flies between the two points that were set; for what a scene sets off by itself.</summary>
    public void StartFly()
    {
        Object.Active = true;
        StartFlying(startPoint!.Position, endPoint!.Position);
    }

    public void StartFlying(Vector3 srcPosition, Vector3 destPosition, Action? action = null)
    {
        (startPosition, targetPosition, completeAction, IsFlying) = (srcPosition, destPosition, action, true);
        currentHandleIn = new Vector3(float.Lerp(handleInRange.X, handleInRange.Y, Dice.NextSingle()), constValue.X, constValue.Y);
        timer = new Timer(duration);
        Object.Position = srcPosition;
    }

    protected override void OnUpdate()
    {
        if (!IsFlying)
        {
            return;
        }

        timer.Update();
        Object.Position = timer.IsEnd ? targetPosition : BezierCurvy.Bezier(startPosition + currentHandleIn, startPosition, targetPosition, targetPosition, timer.NormalizedTime);
        if (timer.IsEnd)
        {
            Arrive();
        }
    }

    private void Arrive()
    {
        IsFlying = false;
        completedEffect?.MakeAt(targetPosition);
        Guard.Run(this, () => completeAction?.Invoke());

        // The action may have started a new flight.
        if (IsFlying)
        {
            return;
        }

        if (Recycle != null)
        {
            Recycle(Object);
        }
        else
        {
            SceneObject.Destroy(Object);
        }
    }
}
