using System.Numerics;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.PickUps;

/// <summary>Lets crates float down before the house. The first one comes as soon as the player can be told what it is.</summary>
public sealed class CreateGiftBag : PickUpSpawner<GiftBag>
{
    /// <summary>Under this name the time since the last crate is kept: battles and the end of the program only interrupt it.</summary>
    private const string WaitedKey = "CrateWaited";

    private bool startTutorial;

    public static CreateGiftBag? Instance => App.Current.Scenes.Single<CreateGiftBag>();

    public required Template crate { get; init; }

    /// <summary>The height from which they come, above the picture.</summary>
    public float horizonline { get; init; } = 9;

    public IReadOnlyList<GiftBag> Airdrops => Instances;

    public void ReleaseAllAirdrop() => ReleaseAll();

    protected override void OnCreated()
    {
        base.OnCreated();
        Waited = App.Current.Preferences.GetFloat(WaitedKey);
    }

    protected override void OnDestroyed() => App.Current.Preferences.Set(WaitedKey, Waited);

    protected override void OnUpdate()
    {
        if (!startTutorial)
        {
            CheckTutorial();
        }

        if (startTutorial || !TutorialManager.Instance.IsStillToCome(ConditionTutorialStage.Airdrop))
        {
            base.OnUpdate();
        }
    }

    protected override GiftBag Make(Vector3 place)
    {
        var airdrop = crate.MakeAt(place with { Y = horizonline }, parent: Object).Get<GiftBag>()!;
        airdrop.owner = this;
        return airdrop;
    }

    private void CheckTutorial()
    {
        var lessons = TutorialManager.Instance;
        if (!lessons.InitConditionFlag || isBranch)
        {
            return;
        }

        if (lessons.CheckConditionStageStateComplete(ConditionTutorialStage.Airdrop))
        {
            startTutorial = true;
        }
        else if (lessons.CheckConditionStageStateComplete(ConditionTutorialStage.SaveNpc) && lessons.IsTutorialIdle())
        {
            startTutorial = true;
            if (FindPlace() is { } place)
            {
                Create(place);
            }
        }
    }
}
