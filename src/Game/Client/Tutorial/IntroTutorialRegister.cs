using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>Asks for a lesson until the player has learnt it, as soon as he knows the one before; so one that was broken off is taken up again.</summary>
public sealed class IntroTutorialRegister : Component
{
    public required GuideStepType guideStepType { get; init; }

    public required ConditionTutorialStage stage { get; init; }

    /// <summary>What he must have learnt before.</summary>
    public ConditionTutorialStage after { get; init; }

    /// <summary>Whether the player has done by himself what it teaches.</summary>
    public Func<bool>? isKnown { get; init; }

    /// <summary>Whether it can be shown now.</summary>
    public Func<bool>? condition { get; init; }

    protected override void OnUpdate()
    {
        var tutorial = TutorialManager.Instance;
        if (!tutorial.InitConditionFlag)
        {
            return;
        }

        if (tutorial.CheckConditionStageStateComplete(stage))
        {
            Enabled = false;
        }
        else if (tutorial.InTutorialStage(stage))
        {
            return;
        }
        else if (isKnown?.Invoke() == true)
        {
            tutorial.SaveConditonTutorialState(stage);
        }
        else if ((after == ConditionTutorialStage.None || tutorial.CheckConditionStageStateComplete(after)) && condition?.Invoke() != false)
        {
            tutorial.TryNotifyTutorial(guideStepType);
        }
        else
        {
            tutorial.Withdraw(guideStepType);
        }
    }
}
