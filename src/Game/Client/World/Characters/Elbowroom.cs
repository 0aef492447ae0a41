using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Navigation;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>
/// Shows everybody a little beside the point on which he stands, each at a side of his own, so that people who meet in a room
/// do not stand in each other. On ladders and outdoors he is where he is.
/// </summary>
public sealed class Elbowroom : Component
{
    /// <summary>Steps aside in a second.</summary>
    private const float Speed = 0.9f;

    /// <summary>So far from a ladder he begins to turn to its middle.</summary>
    private const float Near = 0.4f;

    /// <summary>Whoever works stands nearly square before his work.</summary>
    private const float AtWork = 0.3f;

    private static readonly Vector3[] Sides =
        [new(0, 0, 0.17f), new(-0.3f, 0, -0.12f), new(0.3f, 0, 0.15f), new(0, 0, -0.14f), new(-0.3f, 0, 0.19f), new(0.3f, 0, -0.15f)];

    private Vector3 side;
    private CharacterEntity body = null!;
    private Figure? figure;

    protected override void OnCreated() => (body, figure) = (Get<CharacterEntity>()!, Get<Figure>());

    protected override void OnStarted()
    {
        var residents = CharacterEntityController.Instance is { } people ? people.characters.Concat(people.robots).ToList() : [];
        var number = residents.IndexOf(body);
        side = Sides[(number >= 0 ? number : Object.Name.Sum(static letter => letter)) % Sides.Length];
    }

    protected override void OnUpdate()
    {
        var goal = body.pathState is PathState.Outside or PathState.OnDoorPath ? new Vector3(0, -WaterHere(), 0)
            : body.pathState == PathState.None || body.HasPath ? side
            : side with { X = side.X * AtWork };
        goal *= Math.Min(1, WayToLadder() / Near);
        figure?.Offset = Turning.MoveTowards(figure.Offset, goal, Speed * Clock.FrameTime);
    }

    /// <summary>How far it is to the rungs or steps ahead; 0 on them.</summary>
    private float WayToLadder() => body.Route switch
    {
        { Next: null } => float.PositiveInfinity,
        { Here.onStair: true } => 0,
        { Next: { onStair: true } rung } => Vector3.Distance(Object.Position, rung.pos),
        _ => float.PositiveInfinity,
    };

    private float WaterHere() => App.Current.Scenes.Single<WalkableGround>()?.Depth(Object.Position.X, Object.Position.Z) ?? 0;
}
