using System.Numerics;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Rescue;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>The very first moment of the game: somebody waits at the gate, where this object stands, until the player lets him in.</summary>
public sealed class TutorialLeadIn : Component, IPointerClickHandler, ITutorialTrigger
{
    private static readonly Vector3 Body = new(1, 1.4f, 1);

    private const string Waves = "LevelBegin";

    private CharacterEntity? lead;
    private bool isWalking;

    /// <summary>What he says without words until somebody comes.</summary>
    public required Template Call { get; init; }

    public Action? TutorialCompleted { private get; set; }

    public bool CanTrigger => lead.Alive() != null && !isWalking;

    public void OnPointerClick(PointerEvent pointer) => SetTrigger();

    public void SetTrigger()
    {
        if (!CanTrigger)
        {
            return;
        }

        isWalking = true;

        // What walks by behind this place can be tapped from now on.
        SceneObject.Destroy(Get<BoxCollider>());
        lead!.SetBool(Waves, false);
        lead.SetEmoji(Call, 0);
        lead.Object.Add(new NPCController { needHelp = false, onGoInBuiding = () => TutorialCompleted?.Invoke() });
    }

    protected override void OnUpdate()
    {
        // The people of the level come first; only then is it clear that nobody is there yet.
        if (CharacterEntityController.Instance is not { } people || FloorEntityManagerController.Instance is not { InitCompleted: true })
        {
            return;
        }

        if (people.LeadEntity != null)
        {
            // The lesson also counts for players who let him in before it began.
            if (TutorialManager.Instance.InitConditionFlag && !TutorialManager.Instance.InTutorialStage(ConditionTutorialStage.CharacterEnter))
            {
                TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.CharacterEnter);
                Enabled = false;
            }
        }
        else if (lead.Alive() == null
            && BagManager.Instance.CharacterItemModels.Values.FirstOrDefault(model => model is { IsLead: true, Unlocked: false }) is { } model
            && model.NestData.Type == people.currentCharacterType)
        {
            lead = people.CreateCharacterEntity(model.ItemID, Object.Position, outDoor: true);
            lead?.SetBool(Waves, true);
            lead?.SetEmoji(Call, float.MaxValue);
            Object.Add(new BoxCollider { Size = Body, Offset = new Vector3(0, Body.Y / 2, 0) });
        }
    }
}
