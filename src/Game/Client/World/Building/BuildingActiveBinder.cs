using Drossmere.Engine.Animation;

namespace Drossmere.Game.Client.World.Building;

/// <summary>Things that appear when a floor reaches a level, with effects for those who see it happen.</summary>
public sealed class BuildingActiveBinder : FloorLevelBinder
{
    public IReadOnlyList<SceneObject> gameObjects { get; init; } = [];

    /// <summary>Shown only when the level is reached before the player's eyes.</summary>
    public IReadOnlyList<SceneObject> effects { get; init; } = [];

    /// <summary>Set going together with the effects.</summary>
    public IReadOnlyList<Animator> animators { get; init; } = [];

    /// <summary>Gives the effects up when the level was reached long ago.</summary>
    public bool destoryEffects { get; init; }

    protected override void OnCreated()
    {
        Show(gameObjects, false);
        Show(effects, false);
        Run(false);
        base.OnCreated();
    }

    protected override void CheckActive(bool init)
    {
        if (floorEntity.CurLevel < targetLevel)
        {
            return;
        }

        Show(gameObjects, true);
        if (!init)
        {
            Show(effects, true);
            Run(true);
        }
        else if (destoryEffects)
        {
            foreach (var effect in effects)
            {
                SceneObject.Destroy(effect);
            }
        }
    }

    private static void Show(IEnumerable<SceneObject> objects, bool shown)
    {
        foreach (var thing in objects.Where(thing => thing.IsAlive()))
        {
            thing.Active = shown;
        }
    }

    private void Run(bool enabled)
    {
        foreach (var animator in animators)
        {
            animator.Enabled = enabled;
        }
    }
}
