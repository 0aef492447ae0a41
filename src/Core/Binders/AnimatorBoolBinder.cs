using Drossmere.Engine.Animation;

namespace Drossmere.Core;

/// <summary>Opens and closes something with an animation: what belongs to the closed state appears only when that has ended.</summary>
public sealed class AnimatorBoolBinder : Binder
{
    private ObjectSwitch? objects;
    private float? timeLeft;

    public Animator? Animator { get; set; }

    /// <summary>The animator's switch.</summary>
    public string AnimName { get; init; } = "Open";

    /// <summary>Seconds that the animation takes.</summary>
    public float Duration { get; init; } = 0.5f;

    public required string Path { get; init; }

    public bool Inverse { get; init; }

    /// <summary>Shown while it is open.</summary>
    public IReadOnlyList<SceneObject> Targets { get; init; } = [];

    /// <summary>Shown while it is closed.</summary>
    public IReadOnlyList<SceneObject> InverseTargets { get; init; } = [];

    public bool IsEnabled
    {
        set
        {
            var open = value != Inverse;
            objects?.Choose(open ? Targets : InverseTargets);
            if (open)
            {
                objects?.Apply();
            }

            timeLeft = Duration;
            Animator?.Set(AnimName, open);
        }
    }

    protected override void CreateBindings()
    {
        Animator ??= Get<Animator>();
        if (Targets.Count + InverseTargets.Count > 0)
        {
            objects = new ObjectSwitch([.. Targets, .. InverseTargets]);
        }

        Bind(Path, nameof(IsEnabled));
    }

    protected override void OnUpdate()
    {
        timeLeft -= Clock.FrameTime;
        if (timeLeft <= 0)
        {
            timeLeft = null;
            objects?.Apply();
        }
    }
}
