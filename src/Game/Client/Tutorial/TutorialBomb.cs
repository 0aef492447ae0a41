using System.Numerics;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>Shows how to drop a pillow: stands where the tide is thickest, and drops one there.</summary>
public sealed class TutorialBomb : Component, ITutorialTrigger
{
    private const float Reach = 1.2f;

    public Action? TutorialCompleted { private get; set; }

    public bool CanTrigger => ClickExplosion.Instance is { IsActiveAndEnabled: true } && Tide.Any();

    private static IEnumerable<Vector3> Tide => CreateEnemy.Instance?.zombie.SelectMany(static config => config.zombieInstances)
        .Where(static zombie => zombie.IsAwake).Select(static zombie => zombie.Object.Position).Where(static place => SceneCameraController.Instance.Shows(place)) ?? [];

    public void SetTrigger()
    {
        ClickExplosion.Instance?.Click(SceneCameraController.Instance.ToScreen(Object.Position));
        TutorialCompleted?.Invoke();
    }

    protected override void OnUpdate()
    {
        // To the end of the lesson, which turns the camera before it points.
        if (CreateEnemy.IsLesson)
        {
            GoToTheThickest([.. Tide]);
        }
    }

    private void GoToTheThickest(Vector3[] tide)
    {
        if (tide.Length > 0)
        {
            Object.Position = tide.MaxBy(place => tide.Count(other => Vector3.Distance(place, other) < Reach));
        }
    }
}
