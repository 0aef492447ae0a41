using System.Numerics;

namespace Drossmere.Game.Presentation.Effects;

/// <summary>
/// Goes along a way as something else moves between two marks, so that one animation serves for ways of any length. It sits on what is
/// seen of a thing; when it is done, the thing itself has to stand at the end.
/// </summary>
public sealed class AnimatorFollower : Component
{
    private Vector3 startPosition;
    private Vector3 targetPosition;
    private bool enable;

    public required SceneObject refStart { get; init; }

    public required SceneObject refEnd { get; init; }

    /// <summary>What the animation moves from one mark to the other.</summary>
    public required SceneObject refMoveItem { get; init; }

    public void SetEnable(bool flag, Vector3 start = default, Vector3 end = default)
    {
        (enable, startPosition, targetPosition) = (flag, start, end);
        if (!flag)
        {
            Object.LocalPosition = Vector3.Zero;
        }
    }

    protected override void OnLateUpdate()
    {
        if (enable)
        {
            var share = Vector3.Distance(refStart.Position, refMoveItem.Position) / Vector3.Distance(refStart.Position, refEnd.Position);
            Object.Position = Vector3.Lerp(startPosition, targetPosition, Math.Min(share, 1));
        }
    }
}
