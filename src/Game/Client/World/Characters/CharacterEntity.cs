using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.World.Building;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>One of the player's people in the level: takes one job after another, walks to it and does it.</summary>
public sealed partial class CharacterEntity : Component
{
    private const string Speed = nameof(Speed);

    /// <summary>0 climbs up, 1 climbs down, 0.5 is on level ground.</summary>
    private const string StairAnim = "Stair";

    private readonly List<CharacterAction> actionQueue = [];

    /// <summary>The body; the object itself unless another is set.</summary>
    public SceneObject? root { get; set; }

    public Animator? animator { get; set; }

    /// <summary>Dust at the feet of somebody who walks on level ground.</summary>
    public SceneObject? moveEffect { get; init; }

    public PathState pathState { get; private set; }

    /// <summary>The building somebody is in.</summary>
    public FloorEntityManager? buildingManager { get; set; }

    /// <summary>Neither strolls nor takes a job.</summary>
    public bool LockAction { get; set; }

    /// <summary>What he says without words.</summary>
    public SceneObject? emojiContent { get; init; }

    /// <summary>From his feet to where his bubble floats.</summary>
    public Vector3 uiOffset { get; init; } = new(0, 0.95f, 0);

    /// <summary>Shown while he improves a room.</summary>
    public SceneObject? workTool { get; set; }

    public CharacterItemModel? characterModel { get; set; }

    public IReadOnlyList<CharacterAction> ActionQueue => actionQueue;

    public void SetPathState(PathState state) => pathState = state;

    public void SetFloat(string param, float value) => animator.Alive()?.Set(param, value);

    public void SetSpeed(int value, bool showEffect)
    {
        animator.Alive()?.Set(Speed, value);
        if (moveEffect.IsAlive())
        {
            moveEffect.Active = showEffect;
        }
    }

    protected override void OnCreated()
    {
        root ??= Object;
        animator ??= Object.GetBelow<Animator>(includeInactive: true);
        branchNpc = Object.GetBelow<BranchNPC>(includeInactive: true);
        targetRotation = root.LocalRotation;
    }

    protected override void OnUpdate()
    {
        RotateBody();
        if (pathState != PathState.LockOnFloor)
        {
            MovePath();
            AutoPatrol();
            CheckActionQueue();
        }
    }
}
