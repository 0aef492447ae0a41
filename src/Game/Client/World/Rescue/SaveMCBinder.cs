using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Rescue;

/// <summary>Somebody whom the side trip has for the player sits on a floor until it is improved. Who knows him already finds something of his there.</summary>
public sealed class SaveMCBinder : FloorLevelBinder
{
    private CharacterEntity? characterEntity;
    private SceneObject? replaceModel;

    /// <summary>Whether he is the player's from then on, and not only for this trip.</summary>
    public bool unlock { get; init; }

    /// <summary>What he says when he is free; empty for nothing.</summary>
    public string dialogueID { get; init; } = "";

    public required Template replacePrefab { get; init; }

    public string characterID { get; private set; } = "";

    protected override void OnStarted()
    {
        var trip = PlayerCharacter.Instance.PlayerMsg.LevelBranchState.ItemID;
        characterID = trip.Length > 0 ? GameDataSet.Instance.GetLevelBranchData(trip)?.UnlockCharacterID ?? "" : "";
        if (BagManager.Instance.CharacterItemModels.GetValueOrDefault(characterID) is not { } model)
        {
            return;
        }

        if (model.Unlocked)
        {
            replaceModel = replacePrefab.Make(floorEntity.Object);
        }
        else if (CharacterEntityController.Instance?.CreateCharacterEntity(characterID, floorEntity.position) is { } body)
        {
            characterEntity = body;
            body.buildingManager = floorEntity.manager;
            body.InitPosition(floorEntity.posInt);
            body.SetPathState(PathState.LockOnFloor);
            body.SetFloat(CharacterEntity.HelpAnim, 1);
        }
    }

    protected override void CheckActive(bool init)
    {
        if (init || floorEntity.CurLevel != targetLevel)
        {
            return;
        }

        SceneObject.Destroy(replaceModel);
        if (characterEntity.Alive() is not { } body)
        {
            return;
        }

        characterEntity = null;
        if (unlock)
        {
            // Saved before the talk, so that he is not lost when the player quits during it.
            ClientService.Instance.ServerService?.UnlockCharacter(characterID);
        }

        body.SetFloat(CharacterEntity.HelpAnim, 0);
        AfterLook(() =>
        {
            if (ViewModelManager.Instance?.GetViewModel<DialogueViewModel>()?.OpenCharacterDialogue(dialogueID, () => Free(body)) != true)
            {
                Free(body);
            }
        });
    }

    private static void Free(CharacterEntity body)
    {
        if (body.IsAlive())
        {
            body.SetPathState(PathState.None);
            body.SetTrigger(CharacterEntity.Happy);
            CharacterEntityController.Instance?.RegisterCharacter(body, unlock: false);
        }
    }
}
