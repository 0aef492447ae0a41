using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Navigation;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Shows a zombie a little aside of others who are in the same place, so that they don't walk or stand in each other, and in water up to his knees.</summary>
public sealed class Jostle : Component
{
    /// <summary>How much room everybody wants, and how far he gives way at most.</summary>
    private const float Room = 0.5f;
    private const float Most = 0.22f;

    /// <summary>Steps aside in a second.</summary>
    private const float Speed = 0.4f;

    private ZombieController zombie = null!;
    private Figure? figure;

    protected override void OnCreated() => (zombie, figure) = (Get<ZombieController>()!, Get<Figure>());

    protected override void OnUpdate()
    {
        if (zombie.owner is not { } crowd || figure is null)
        {
            return;
        }

        if (!zombie.IsAwake)
        {
            // A sleeper lies on his bed, which floats: he no longer stands in the water.
            Show(figure.Offset with { Y = 0 });
            return;
        }

        var aside = Vector3.Zero;
        var isBehind = false;
        for (var i = 0; i < crowd.zombie.Count; i++)
        {
            foreach (var other in crowd.zombie[i].zombieInstances)
            {
                if (ReferenceEquals(other, zombie))
                {
                    isBehind = true;
                    continue;
                }

                var way = Object.Position - other.Object.Position;
                var distance = way.Length();
                if (distance < Room)
                {
                    // Two in the same place have no direction away from each other: the later one goes to the right.
                    aside += (distance > 0.05f ? way / distance : new Vector3(isBehind ? -1 : 1, 0, 0)) * (Room - distance);
                }
            }
        }

        aside.Y = 0;
        var length = aside.Length();
        var goal = length > Most ? aside * (Most / length) : aside;
        var (place, ground) = (Object.Position, App.Current.Scenes.Single<WalkableGround>());
        Show(goal with { Y = place.Y > 0 || ground is null ? 0 : -ground.Depth(place.X, place.Z) });
    }

    private void Show(Vector3 goal) => figure!.Offset = Turning.MoveTowards(figure.Offset, goal, Speed * Clock.FrameTime);
}
