using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>One of the player's people in the level: takes one job after another, walks to it and does it.</summary>
public sealed partial class CharacterEntity : Component
{
    // What the animators of people understand.
    public const string Speed = nameof(Speed);

    /// <summary>0 climbs up, 1 climbs down, 0.5 is on level ground.</summary>
    public const string StairAnim = "Stair";

    /// <summary>0 to 1: calls for help.</summary>
    public const string HelpAnim = "Help";
    public const string CollectAnim = "Work";
    public const string UpgradeAnim = "Knock";
    public const string Attack = nameof(Attack);
    public const string Happy = nameof(Happy);
    public const string Sleep = nameof(Sleep);

    /// <summary>Lies there at once, without lying down.</summary>
    private const string SleepNow = nameof(SleepNow);

    private string animBool = "";
    private string animTrigger = "";
    private SceneObject? emojiContent;

    /// <summary>The body; the object itself unless another is set.</summary>
    public SceneObject? root { get; set; }

    public Animator? animator { get; set; }

    /// <summary>Dust at the feet of somebody who walks on level ground.</summary>
    public SceneObject? moveEffect { get; init; }

    /// <summary>In his hand while he improves a room.</summary>
    public SceneObject? workTool { get; init; }

    /// <summary>In his hand while he is outdoors.</summary>
    public SceneObject? attackTool { get; init; }

    /// <summary>From his feet to where his bubble floats.</summary>
    public Vector3 uiOffset { get; init; } = new(0, 0.95f, 0);

    /// <summary>What he does by himself now and then.</summary>
    public Skill? skill { get; set; }

    public CharacterItemModel? characterModel { get; set; }

    /// <summary>The building somebody is in.</summary>
    public FloorEntityManager? buildingManager { get; set; }

    public PathState pathState { get; private set; }

    /// <summary>Neither strolls nor takes a job.</summary>
    public bool LockAction { get; set; }

    public void SetPathState(PathState state) => pathState = state;

    /// <summary>Wakes the skill that his row names.</summary>
    public void InitSkill()
    {
        if (skill != null && characterModel is { NestData.SkillID: { Length: > 0 } skillID })
        {
            skill.Initialize(this, skillID);
        }
    }

    public void UnlockCharacter() => characterModel?.UnlockCharacter();

    /// <summary>Sets one of the animator's switches; the one before goes off.</summary>
    public void SetBool(string param, bool trigger)
    {
        if (animBool.Length > 0 && param != animBool)
        {
            animator.Alive()?.Set(animBool, false);
        }

        animator.Alive()?.Set(param, trigger);
        animBool = param;
    }

    /// <summary>Sets one of the animator's triggers; the one before counts no more.</summary>
    public void SetTrigger(string param)
    {
        animator.Alive()?.ResetTrigger(animTrigger);
        animator.Alive()?.Set(param);
        animTrigger = param;
    }

    public void SetFloat(string param, float value) => animator.Alive()?.Set(param, value);

    public void SetSpeed(int value, bool showEffect)
    {
        animator.Alive()?.Set(Speed, value);
        Show(moveEffect, showEffect);
    }

    public void SetAnimatorSpeed(float speed) => animator.Alive()?.Speed = speed;

    /// <summary>Says something without words: a picture over his head for some seconds.</summary>
    public void SetEmoji(Template emoji, float emojiDuration)
    {
        SceneObject.Destroy(emojiContent);
        emojiContent = emoji.Make(Object);
        emojiContent.LocalPosition = uiOffset;
        SceneObject.Destroy(emojiContent, emojiDuration);
    }

    protected override void OnCreated()
    {
        root ??= Object;
        animator ??= Object.GetBelow<Animator>(includeInactive: true);
        branchNpc = Object.GetBelow<BranchNPC>(includeInactive: true);
        skill ??= Object.Get<Skill>();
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

    protected override void OnDestroyed() => StopHammering();

    private static void Show(SceneObject? thing, bool show)
    {
        if (thing.IsAlive())
        {
            thing.Active = show;
        }
    }
}
