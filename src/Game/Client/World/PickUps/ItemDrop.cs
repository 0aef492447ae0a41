/*
 * Carries an object along an arc and destroys it at the end. DoItemDrop fixes the start, the
 * target and the direction of the bulge; until it is called, OnUpdate does nothing. Each frame
 * then turns elapsed time into a share that feeds the three curves.
 */
using System.Numerics;
using Drossmere.Engine.Animation;

namespace Drossmere.Game.Client.World.PickUps;

/// <summary>Something small that hops to a place in a curve, and is gone when it has landed.</summary>
public sealed class ItemDrop : Component
{
    private const float Rest = 0.1f;

    private float timer;
    private Vector3 startPosition;
    private Vector3 targetPosition;
    private Vector3 heightDirection;

    public Curve moveCurve { get; init; } = Curves.Linear;

    public Curve heightCurve { get; init; } = Curves.Pulse;

    public Curve scaleCurve { get; init; } = Curves.Linear;

    public float maxHeight { get; init; } = 0.7f;

    /// <summary>Seconds of the flight.</summary>
    public float duration { get; init; } = 0.7f;

    /// <summary>Seen where it lands.</summary>
    public Template? newFx { get; init; }

    public bool moving { get; private set; }

    public void DoItemDrop(Vector3 target)
    {
        (timer, moving, startPosition, targetPosition) = (0, true, Object.Position, target);
        var way = target - startPosition;
        // The sign of X picks the turn that makes Y positive: a way of (-3, 0, 0) gives (0, 3, 0),
        // normalized to (0, 1, 0). With X zero, UnitY also spares normalizing a zero vector.
        heightDirection = Vector3.Normalize(way.X switch
        {
            // At a right angle to the way, pointing up.
            < 0 => new Vector3(way.Y, -way.X, way.Z),
            > 0 => new Vector3(-way.Y, way.X, way.Z),
            _ => Vector3.UnitY,
        });
    }

    protected override void OnUpdate()
    {
        if (!moving)
        {
            return;
        }

        timer += Clock.FrameTime;
        // The clamp keeps a late frame from overshooting: 0.72 of 0.7 seconds still gives 1.
        var share = Math.Clamp(timer / duration, 0, 1);
        Object.Position = Vector3.Lerp(startPosition, targetPosition, moveCurve(share)) + (heightDirection * heightCurve(share) * maxHeight);
        Object.LocalScale = new Vector3(Math.Clamp(scaleCurve(share), 0, 1));
        if (timer <= duration)
        {
            return;
        }

        (moving, timer) = (false, 0);
        // Full size again for the rest, whatever scaleCurve ended on.
        Object.LocalScale = Vector3.One;
        newFx?.MakeAt(targetPosition, parent: Object.Parent);
        After(Rest, () => SceneObject.Destroy(Object));
    }
}
