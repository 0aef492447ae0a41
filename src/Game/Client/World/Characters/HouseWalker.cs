using System.Numerics;
using Drossmere.Game.Client.World.Building;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Walks somebody along his route: over floors and up ladders, through doors, and on to the next building.</summary>
internal sealed class HouseWalker(CharacterEntity person, Route route)
{
    /// <summary>A point on another height than the body is not reached, however near it is.</summary>
    private const float SameHeight = 0.02f;

    /// <summary>He is on open ground between two buildings, where others lead him.</summary>
    public bool IsCrossing { get; private set; }

    /// <summary>Goes on for a frame, and tells whether that was the end of the way.</summary>
    public bool Walk(float distance)
    {
        if (IsCrossing || route.Next is not { } goal)
        {
            return false;
        }

        if (!MayReach(goal) || Vector3.Distance(person.root.Position, goal.pos) >= route.Tolerance)
        {
            WalkTowards(goal, distance);
            return false;
        }

        route.Advance();
        if (goal.outPos && route.Next is { outPos: true } outside)
        {
            IsCrossing = true;
            person.GoOtherBuilding(outside.pos, EnterNextBuilding);
            return false;
        }

        return route.Next == null;
    }

    /// <summary>Forgets the way.</summary>
    public void Stop()
    {
        route.Clear();
        IsCrossing = false;
    }

    private bool MayReach(PathPosInfo goal) =>
        (goal.buildingName.Length == 0 || goal.buildingName == person.buildingManager?.buildingName) &&
        (goal.onStair || goal.posInt.y != route.Here.posInt.y || MathF.Abs(person.root.Position.Y - goal.pos.Y) < SameHeight);

    private void WalkTowards(PathPosInfo goal, float distance)
    {
        var body = person.root;
        var way = goal.pos - body.Position;
        var ground = way with { Y = 0 };

        // Rungs are climbed; steps, and the floor before a ladder, are walked.
        if (goal.onStair && MathF.Abs(way.Y) > ground.Length())
        {
            person.ShowWalking(way.Y > 0 ? CharacterEntity.ClimbsUp : CharacterEntity.ClimbsDown);
            person.SetRotation(Turning.FromDegrees(0, goal.rotEuler.Y, 0));
        }
        else
        {
            person.ShowWalking();
            person.SetRotation(goal.pos);
        }

        body.Position = Turning.MoveTowards(body.Position, goal.pos, distance);
    }

    /// <summary>He stands before the door of the other building.</summary>
    private void EnterNextBuilding()
    {
        IsCrossing = false;
        route.Advance();
        if (route.Next is { buildingName.Length: > 0 } next)
        {
            person.buildingManager = FloorEntityManagerController.Instance!.GetManager(next.buildingName);
        }
        else
        {
            route.Clear();
            person.BackMainBuilding();
        }
    }
}
