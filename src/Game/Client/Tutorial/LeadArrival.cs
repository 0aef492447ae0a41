using System.Numerics;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>The very first moment of the game: somebody waits at the gate, where this object stands, until the player lets him in.</summary>
public sealed class LeadArrival : Component, IPointerClickHandler
{
    private static readonly Vector3 Body = new(1, 1.4f, 1);

    private const string Waves = "LevelBegin";

    private CharacterEntity? lead;
    private bool isWalking;

    /// <summary>What he says without words until somebody comes.</summary>
    public required Template Call { get; init; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (isWalking || lead.Alive() is not { buildingManager.door: { } door } body)
        {
            return;
        }

        isWalking = true;
        body.SetBool(Waves, false);
        body.SetEmoji(Call, 0);
        body.GoOtherBuilding(door.OutPostion, () =>
        {
            body.SetPathState(PathState.OnDoorPath);
            body.SetPath(door.InPaths, CharacterActionType.None, newPath: true);
            body.SetPathEndAction((_, _) => MoveIn(body));
        });
    }

    protected override void OnUpdate()
    {
        // The people of the level come first; only then is it clear that nobody is there yet.
        if (lead.Alive() == null && CharacterEntityController.Instance is { LeadEntity: null } people && FloorEntityManagerController.Instance is { InitCompleted: true }
            && BagManager.Instance.CharacterItemModels.Values.FirstOrDefault(model => model is { IsLead: true, Unlocked: false }) is { } model
            && model.NestData.Type == people.currentCharacterType)
        {
            lead = people.CreateCharacterEntity(model.ItemID, Object.Position, outDoor: true);
            lead?.SetBool(Waves, true);
            lead?.SetEmoji(Call, float.MaxValue);
            Object.Add(new BoxCollider { Size = Body, Offset = new Vector3(0, Body.Y / 2, 0) });
        }
    }

    private void MoveIn(CharacterEntity body)
    {
        body.SetPathState(PathState.None);
        CharacterEntityController.Instance?.RegisterCharacter(body, unlock: true);
        TutorialManager.Instance?.SaveConditonTutorialState(ConditionTutorialStage.CharacterEnter);
        TutorialManager.Instance?.SaveConditonTutorialState(ConditionTutorialStage.Collect);
        TutorialManager.Instance?.SaveConditonTutorialState(ConditionTutorialStage.BaseFloor);

        // From here on time away earns gold, levels show their cards, and newcomers come.
        TutorialManager.Instance?.SaveConditonTutorialState(ConditionTutorialStage.BagZombie);
        Enabled = false;
    }
}
