using System.Numerics;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.Battle;

/// <summary>
/// Looks on at a battle: whoever is awake fills the picture, with some air around him. It moves on only when somebody would
/// leave it or when it can come much nearer, since a picture that stands still costs less. The player may still turn it.
/// </summary>
internal sealed class BattleView
{
    private const float Nearest = 8;

    /// <summary>Of the picture's height, what counters and buttons leave free.</summary>
    private const float FreeHeight = 0.76f;

    /// <summary>Buttons need less room than counters, and what lies behind the fight is prettier than the ground before it: there goes this share of the height that nobody needs.</summary>
    private const float Sky = 0.014f;
    private const float Behind = 0.25f;

    /// <summary>Room beside and below a fighter, and his height with the bar; large ones need more.</summary>
    private const float Margin = 0.42f;
    private const float Below = 0.55f;
    private const float Tall = 1.15f;

    /// <summary>Room beyond what is needed, so that not every step moves the picture.</summary>
    private const float Spare = 1.1f;

    /// <summary>It comes nearer when that makes everybody so much larger.</summary>
    private const float WorthIt = 1.25f;

    private readonly SceneCameraController camera;
    private readonly (Vector2 Angle, float Zoom) viewBefore;
    private readonly BattleUnit[] everybody;
    private readonly Quaternion turned;
    private Vector3 middle;
    private float distance;

    /// <summary>Whoever of the others is awake; when none is any more, the last who was: everybody wants to see him fall.</summary>
    private BattleUnit? last;

    public BattleView(SceneCameraController camera, ScenePosConfig place, BattleUnit[] everybody)
    {
        (this.camera, this.everybody, viewBefore) = (camera, everybody, camera.PlayersView);
        var angle = place.focusTarget.targetAngle;
        turned = Turning.FromDegrees(-angle.X, angle.Y, 0);
        Look(rightNow: true);
        camera.PlayersView = (angle, 1);
    }

    /// <summary>Gives the camera back as it was.</summary>
    public void End()
    {
        camera.ForceDistance(false, 0);
        camera.PlayersView = viewBefore;
    }

    /// <summary>Moves on when it should. Where nobody of the squad is awake any more, it rests.</summary>
    public void Follow()
    {
        if (Array.Exists(everybody, static unit => unit is MemberEntity { IsDead: false }))
        {
            Look(rightNow: false);
        }
    }

    private void Look(bool rightNow)
    {
        // As the picture shows it: to the right, up, towards the viewer.
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        var seen = Quaternion.Inverse(turned);
        last = Array.Find(everybody, static unit => unit is EnemyEntity { IsDead: false }) ?? last;
        foreach (var unit in everybody)
        {
            if (!unit.IsDead || unit == last)
            {
                var (feet, size) = (Vector3.Transform(unit.Object.Position, seen), unit.Object.LocalScale.X);
                low = Vector3.Min(low, feet - (size * new Vector3(Margin, Below, 0)));
                high = Vector3.Max(high, feet + (size * new Vector3(Margin, Tall, 0)));
            }
        }

        // So much of it is seen for each step that the viewer stands away.
        var shown = camera.sceneCamera.HalfView * new Vector2(1, FreeHeight);
        var (goal, half) = ((low + high) / 2, (high - low) / 2);
        var needed = MathF.Max(Nearest, Spare * MathF.Max(half.X / shown.X, half.Y / shown.Y));
        var reaches = Vector3.Abs(goal - middle) + half;
        if (reaches.X > shown.X * distance || reaches.Y > shown.Y * distance || needed * WorthIt < distance)
        {
            var free = MathF.Max(0, (shown.Y * needed) - half.Y);
            (middle, distance) = (goal + (Vector3.UnitY * Behind * free), needed);
            camera.FoucsCenterMoveTo(Vector3.Transform(middle + (Vector3.UnitY * Sky * distance), turned), rightNow);
            camera.ForceDistance(true, distance);
        }
    }
}
