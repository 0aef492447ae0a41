using System.Numerics;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.Battle;

/// <summary>
/// Looks on at a battle: whoever is awake fills the picture. It moves on only when that is worth it, since a picture that
/// stands still costs less. The player may still turn it and come nearer.
/// </summary>
internal sealed class BattleView
{
    private const float Nearest = 7.4f;

    /// <summary>When many fight far apart, it steps back so much farther than it stood at the beginning.</summary>
    private const float Farther = 1.15f;

    /// <summary>How much of the world an upright picture shows for each step that the viewer stands away.</summary>
    private const float Width = 0.26f;

    /// <summary>The same from below to above, without what counters and buttons cover.</summary>
    private const float Height = 0.3f;

    /// <summary>Room beside the outermost fighters; large ones need more.</summary>
    private const float Margin = 0.56f;

    /// <summary>Height of somebody with the bar over his head.</summary>
    private const float Tall = 1.2f;

    /// <summary>Smaller changes are not worth a movement.</summary>
    private const float SmallestStep = 0.45f;
    private const float SmallestApproach = 1;

    private readonly SceneCameraController camera;
    private readonly (Vector2 Angle, float Zoom) viewBefore;
    private readonly float farthest;
    private readonly Vector3 aside;
    private readonly Vector3 depth;
    private readonly float slope;
    private Vector3 middle;
    private float distance;

    public BattleView(SceneCameraController camera, ScenePosConfig place)
    {
        (this.camera, viewBefore) = (camera, camera.PlayersView);
        var (angle, yaw) = (place.focusTarget.targetAngle, place.focusTarget.targetAngle.Y * MathF.PI / 180);
        (aside, depth, slope) = (new Vector3(MathF.Cos(yaw), 0, -MathF.Sin(yaw)), new Vector3(MathF.Sin(yaw), 0, MathF.Cos(yaw)), MathF.Sin(angle.X * MathF.PI / 180));
        (middle, distance, farthest) = (place.focusCenter.Position, place.focusTarget.targetDistance, place.focusTarget.targetDistance * Farther);
        camera.FoucsCenterMoveTo(middle, rightNow: true);
        camera.ForceDistance(true, distance);
        camera.PlayersView = (angle, 1);
    }

    /// <summary>Gives the camera back as it was.</summary>
    public void End()
    {
        camera.ForceDistance(false, 0);
        camera.PlayersView = viewBefore;
    }

    /// <summary>Moves on when it should, and to the winners in any case. Where nobody of the squad is awake any more, it rests.</summary>
    public void Follow(BattleUnit[] everybody)
    {
        if (!everybody.Any(static unit => unit is MemberEntity { IsDead: false }))
        {
            return;
        }

        var (low, high, tallest) = (new Vector2(float.MaxValue), new Vector2(float.MinValue), 0f);
        foreach (var unit in everybody)
        {
            if (!unit.IsDead)
            {
                var seen = new Vector2(Vector3.Dot(unit.Object.Position, aside), Vector3.Dot(unit.Object.Position, depth));
                var room = new Vector2(Margin * unit.Object.LocalScale.X, 0);
                (low, high, tallest) = (Vector2.Min(low, seen - room), Vector2.Max(high, seen + room), MathF.Max(tallest, unit.Object.LocalScale.Y));
            }
        }

        var (size, centre) = (high - low, (low + high) / 2);
        var tall = Tall * tallest;
        var goal = (aside * centre.X) + (depth * centre.Y) + new Vector3(0, tall / 2, 0);
        var reach = Math.Clamp(MathF.Max(size.X / Width, ((size.Y * slope) + tall) / Height), Nearest, farthest);
        var isWon = !everybody.Any(static unit => unit is EnemyEntity { IsDead: false });
        if (isWon || Vector3.Distance(goal, middle) > SmallestStep || MathF.Abs(reach - distance) > SmallestApproach)
        {
            (middle, distance) = (goal, reach);
            camera.FoucsCenterMoveTo(middle, rightNow: false);
            camera.ForceDistance(true, distance);
        }
    }
}
