using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>Knows which parts of the tutorial are done. Lives through all scenes.</summary>
public sealed class TutorialManager : Component
{
    private ulong conditionTutorialFlag;

    public static TutorialManager? Instance => App.Current.Scenes.Single<TutorialManager>();

    public bool lockTutorial { get; set; }

    public bool InitConditionFlag { get; private set; }

    /// <summary>A badge has appeared.</summary>
    public event Action? OnRedpointChanged;

    /// <summary>Asks the server what is done already.</summary>
    public void Init()
    {
        ClientService.Instance.ServerService?.GetTutorialState();
        ClientService.Instance.ServerService?.GetTutorialFlag();
    }

    public bool IsTutorialIdle() => true;

    public bool CheckConditionStageStateComplete(ConditionTutorialStage stage) => (conditionTutorialFlag & (ulong)stage) != 0;

    public void SaveConditonTutorialState(ConditionTutorialStage stage)
    {
        if (!CheckConditionStageStateComplete(stage))
        {
            conditionTutorialFlag |= (ulong)stage;
            ClientService.Instance.ServerService?.SetTutorialFlag(conditionTutorialFlag);
        }
    }

    /// <summary>Looks at once whether something has to be explained.</summary>
    public void UpdateNow()
    {
        // Nothing is explained yet.
    }

    public void NotifyRedPoint() => OnRedpointChanged?.Invoke();

    protected override void OnCreated()
    {
        App.Current.Scenes.Keep(Object);
        ClientService.Instance.ReplyGetTutorialFlagEvent += OnFlag;
    }

    protected override void OnDestroyed() => ClientService.Instance.ReplyGetTutorialFlagEvent -= OnFlag;

    private void OnFlag(ulong flag)
    {
        conditionTutorialFlag |= flag;
        InitConditionFlag = true;
    }
}
