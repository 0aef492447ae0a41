using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Tests.Battle;

/// <summary>Looks at a fight from where the player does, and remembers the worst of what makes it hard to read.</summary>
internal sealed class Onlooker(SceneCameraController camera)
{
    /// <summary>Width and height of a fighter as he is drawn, hat and all.</summary>
    private const float Wide = 0.34f;
    private const float Tall = 0.84f;

    /// <summary>Air around a fighter, as a share of his height.</summary>
    private const float Air = 0.12f;

    private readonly Dictionary<(BattleUnit, BattleUnit), double> overlaps = [];
    private double time;

    /// <summary>Seconds for which two bars have covered each other without a break.</summary>
    public (double Seconds, string Who) LongestOverlap { get; private set; }

    /// <summary>The largest share of somebody awake that was behind others.</summary>
    public (double Share, string Who) MostHidden { get; private set; }

    /// <summary>The first who was awake and not in the picture with some air around him.</summary>
    public string Outside { get; private set; } = "";

    /// <summary>Who has how much health left, and when.</summary>
    public string Result { get; private set; } = "";

    /// <summary>Called after each frame.</summary>
    public void Look(double seconds)
    {
        time += seconds;
        Result = $"{TestBattle.Field.settle} after {time:0.0} s: {string.Join(", ", TestBattle.Everybody.Select(static unit => unit.Status.hp))}";
        var window = new Rect(Vector2.Zero, camera.sceneCamera.Size);
        var nearer = new List<(BattleUnit Unit, Rect Body, Rect Bar)>();
        foreach (var unit in TestBattle.Everybody.Where(static unit => !unit.IsDead).OrderBy(unit => camera.sceneCamera.ToScreen(unit.Object.Position).Z))
        {
            var (body, bar) = (BodyOf(unit), BarOf(unit));
            if (Outside == "" && (!window.Contains(body.Inset(-Air * body.Height).Corner) || !window.Contains(body.Corner + (body.Size * (1 + Air)))))
            {
                Outside = $"{unit.ItemID} after {time:0.0} s";
            }

            var hidden = ShareBehind(body, nearer.ConvertAll(static other => other.Body));
            MostHidden = hidden > MostHidden.Share ? (hidden, $"{unit.ItemID} after {time:0.0} s") : MostHidden;
            foreach (var other in nearer)
            {
                var overlap = bar.Overlaps(other.Bar) ? overlaps.GetValueOrDefault((unit, other.Unit)) + overlaps.GetValueOrDefault((other.Unit, unit)) + seconds : 0;
                overlaps[(unit, other.Unit)] = overlap;
                overlaps[(other.Unit, unit)] = 0;
                LongestOverlap = overlap > LongestOverlap.Seconds ? (overlap, $"{unit.ItemID} and {other.Unit.ItemID} after {time:0.0} s") : LongestOverlap;
            }

            nearer.Add((unit, body, bar));
        }
    }

    private static double ShareBehind(Rect body, List<Rect> others)
    {
        const int columns = 6;
        const int rows = 12;
        return Enumerable.Range(0, columns * rows)
            .Select(i => body.Corner + (body.Size * new Vector2(((i % columns) + 0.5f) / columns, ((i / columns) + 0.5f) / rows)))
            .Count(point => others.Exists(other => other.Contains(point))) / (double)(columns * rows);
    }

    private Rect BodyOf(BattleUnit unit)
    {
        var (feet, size) = (unit.Object.Position, unit.Object.LocalScale.X);
        var (low, high) = (Seen(feet), Seen(feet + (Vector3.UnitY * Tall * size)));
        return Rect.Around((low + high) / 2, Wide * size * PixelsPerUnit(feet), low.Y - high.Y);
    }

    private Rect BarOf(BattleUnit unit)
    {
        var bar = unit.Object.GetBelow<BattleHpFill>(includeInactive: true)!.Object;
        var size = bar.Get<SpriteRenderer>()!.DrawnSize * bar.Parent!.LocalScale.X * unit.Object.LocalScale.X * PixelsPerUnit(bar.Position);
        return Rect.Around(Seen(bar.Position), size.X, size.Y);
    }

    private Vector2 Seen(Vector3 place) => camera.sceneCamera.ToScreen(place) is var seen ? new(seen.X, seen.Y) : default;

    private float PixelsPerUnit(Vector3 place) => Vector2.Distance(Seen(place), Seen(place + Vector3.Transform(Vector3.UnitX, camera.Object.Rotation)));
}
