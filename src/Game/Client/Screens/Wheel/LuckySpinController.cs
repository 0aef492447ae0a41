using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Audio;

namespace Drossmere.Game.Client.Screens.Wheel;

/// <summary>Turns the needle, slower and slower, until it rests on the slice that was drawn.</summary>
public sealed class LuckySpinController : PlayableBinder
{
    /// <summary>How far from a slice's middle the needle may rest, as a share of the slice.</summary>
    private const float Jitter = 0.3f;

    private float passed;
    private float duration;
    private float start;
    private float rest;

    /// <summary>Degrees a second at the start.</summary>
    public float speed { get; init; } = 720;

    /// <summary>Whole turns before it rests.</summary>
    public int rotationCount { get; init; } = 5;

    /// <summary>Slices on the wheel.</summary>
    public int rewardCount { get; init; } = 8;

    /// <summary>Seconds between the needle's rest and the prize.</summary>
    public float selectedWaitTime { get; init; } = 0.5f;

    /// <summary>How far the needle has turned from the top, in degrees, clockwise.</summary>
    public float Angle { get; private set; }

    /// <summary>It turns, or has only just come to rest.</summary>
    public bool IsTurning { get; private set; }

    private static LuckySpinViewModel? Model => ViewModelManager.Instance.GetViewModel<LuckySpinViewModel>();

    private float Slice => 360f / rewardCount;

    protected override void OnEnabled() => (Angle, IsTurning) = (0, false);

    protected override void OnUpdate()
    {
        if (!IsTurning)
        {
            return;
        }

        var peg = Peg();
        passed += Clock.FrameTime;
        var time = Math.Min(passed, duration);
        Angle = start + (speed * time) - (speed / duration / 2 * time * time);
        if (Peg() != peg)
        {
            GameAudioManager.Instance.PlaySingleAudio(AudioName.WheelTick);
        }

        if (passed >= duration + selectedWaitTime)
        {
            (IsTurning, Angle) = (false, rest % 360);
            Model?.TakePrize();
        }
    }

    protected override void Hear(PlayableAction action)
    {
        start = Angle % 360;
        rest = (Slice * ((Model?.TargetIndex ?? 0) + (Jitter * ((2 * Dice.NextSingle()) - 1)))) + (rotationCount * 360);
        (passed, duration, IsTurning) = (0, 2 * (rest - start) / speed, true);
    }

    /// <summary>Pegs stand between the slices.</summary>
    private int Peg() => (int)MathF.Floor((Angle / Slice) + 0.5f);
}
