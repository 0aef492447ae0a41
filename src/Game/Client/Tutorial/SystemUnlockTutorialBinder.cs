using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>
/// Points at a button that is new. Until its lesson comes to it the button is out of sight; then it slides to its place,
/// and only after that everything around it darkens.
/// </summary>
public sealed class SystemUnlockTutorialBinder : MaskTutorialItem
{
    /// <summary>Seconds that the slide takes.</summary>
    private const float unlockDuration = 0.7f;

    private double? arrival;

    /// <summary>The lesson that shows it for the first time.</summary>
    public required ConditionTutorialStage stage { get; init; }

    /// <summary>How much of its way it has gone; none while it is out of sight, 1 at its place.</summary>
    public float Arrived => arrival is { } end
        ? Math.Clamp(1 - ((float)(end - Clock.RealTime) / unlockDuration), 0, 1)
        : TutorialManager.Instance.IsStillToCome(stage) || TutorialManager.Instance.IsDue(stage) ? 0 : 1;

    public override void OnTriggerTutorial(Action completed) => StartRoutine(Arrive(completed));

    private IEnumerator<Wait> Arrive(Action completed)
    {
        if (arrival == null)
        {
            arrival = Clock.RealTime + unlockDuration;
            GameAudioManager.Instance.PlaySingleAudio(AudioName.Open);
            yield return Wait.RealSeconds(unlockDuration);
        }

        base.OnTriggerTutorial(completed);
    }
}
