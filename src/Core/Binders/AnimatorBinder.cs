using Drossmere.Engine.Animation;

namespace Drossmere.Core;

/// <summary>Sets a parameter of an animator, and sets it again when the animator has forgotten it while it was hidden.</summary>
public sealed class AnimatorBinder() : WidgetBinder<Animator>("Animator")
{
    /// <summary>A trigger that came while the animator was hidden still counts if that ends in the next frame.</summary>
    private const int MaxRestoreFrameCount = 1;

    private Action<Animator>? setting;
    private AnimatorTrigger? trigger;
    private long? requestedAt;

    public enum ParameterType
    {
        Bool = 0,
        Int = 1,
        Float = 2,
        Trigger = 3,
    }

    public required string Path { get; init; }

    public required ParameterType Type { get; init; }

    public required string ParameterName { get; init; }

    public bool BoolValue
    {
        set => Keep(animator => animator.Set(ParameterName, value));
    }

    public int IntValue
    {
        set => Keep(animator => animator.Set(ParameterName, value));
    }

    public float FloatValue
    {
        set => Keep(animator => animator.Set(ParameterName, value));
    }

    public AnimatorTrigger? TriggerValue
    {
        get => trigger;
        set
        {
            if (trigger != null)
            {
                trigger.SetEvent -= SetTrigger;
                trigger.ResetEvent -= ResetTrigger;
            }

            trigger = value;
            if (trigger != null)
            {
                trigger.SetEvent += SetTrigger;
                trigger.ResetEvent += ResetTrigger;
            }
        }
    }

    protected override void CreateBindings(Animator widget)
    {
        if (Type == ParameterType.Trigger)
        {
            Bind(Path, nameof(TriggerValue), flags: ControlFlags.ResetTargetValue);
            return;
        }

        Bind(Path, Type switch
        {
            ParameterType.Bool => nameof(BoolValue),
            ParameterType.Int => nameof(IntValue),
            _ => nameof(FloatValue),
        });
    }

    protected override void OnEnabled()
    {
        if (!IsBound)
        {
            return;
        }

        if (Clock.FrameNumber - requestedAt <= MaxRestoreFrameCount)
        {
            Widget!.Set(ParameterName);
        }

        requestedAt = null;
        setting?.Invoke(Widget!);
    }

    private void Keep(Action<Animator> wanted)
    {
        setting = wanted;
        wanted(Widget!);
    }

    private void SetTrigger()
    {
        requestedAt = Widget!.IsInitialised ? null : Clock.FrameNumber;
        Widget.Set(ParameterName);
    }

    private void ResetTrigger()
    {
        requestedAt = null;
        Widget!.ResetTrigger(ParameterName);
    }
}
