using System.Numerics;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Rescue;

/// <summary>
/// Somebody whom the side trip has for the player sits on a floor until it is improved. Who knows him already finds something of his
/// there; but he lends a hand when the player comes back to a floor that has been improved.
/// </summary>
public sealed class SaveMCBinder : FloorLevelBinder
{
    private static readonly Vector3 AsideOfSign = new(-0.36f, 0, 0);

    private CharacterEntity? characterEntity;
    private SceneObject? model;

    /// <summary>Whether he is the player's from then on, and not only for this trip.</summary>
    public bool unlock { get; init; }

    /// <summary>What he says when he is free; empty for nothing.</summary>
    public string dialogueID { get; init; } = "";

    public required Template replacePrefab { get; init; }

    /// <summary>What he sits behind.</summary>
    public required Template holdPrefab { get; init; }

    /// <summary>Seen when he comes out.</summary>
    public Template? freedEffect { get; init; }

    public string characterID { get; private set; } = "";

    protected override void OnStarted()
    {
        var trip = PlayerCharacter.Instance.PlayerMsg.LevelBranchState.ItemID;
        characterID = trip.Length > 0 ? GameDataSet.Instance.GetLevelBranchData(trip)?.UnlockCharacterID ?? "" : "";
        if (BagManager.Instance.CharacterItemModels.GetValueOrDefault(characterID) is not { } person)
        {
            return;
        }

        if (person.Unlocked && floorEntity.CurLevel < targetLevel)
        {
            model = replacePrefab.Make(floorEntity.Object);
            return;
        }

        if (CharacterEntityController.Instance?.CreateCharacterEntity(characterID, floorEntity.position) is not { } body)
        {
            return;
        }

        body.buildingManager = floorEntity.manager;
        body.InitPosition(floorEntity.posInt);
        if (person.Unlocked)
        {
            StartRoutine(JoinOthers(body));
        }
        else
        {
            Hold(body);
        }
    }

    protected override void CheckActive(bool init)
    {
        if (init || floorEntity.CurLevel != targetLevel)
        {
            return;
        }

        SceneObject.Destroy(model);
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
            // A lesson may have taken the player to another building meanwhile.
            floorEntity.manager?.Focus(rightNow: false);
            if (!ViewModelManager.Model<DialogueViewModel>().OpenCharacterDialogue(dialogueID, () => Free(body)))
            {
                Free(body);
            }
        });
    }

    private void Hold(CharacterEntity body)
    {
        // The sign of the room would hide his face.
        body.root.Position += AsideOfSign;
        body.SetPathState(PathState.LockOnFloor);
        body.SetFloat(CharacterEntity.HelpAnim, 1);
        characterEntity = body;
        model = holdPrefab.Make(floorEntity.Object);
    }

    private IEnumerator<Wait> JoinOthers(CharacterEntity body)
    {
        yield return Wait.Until(static () => CharacterEntityController.Instance is { characters.Count: > 0 });
        Free(body);
    }

    private void Free(CharacterEntity body)
    {
        if (body.IsAlive())
        {
            if (freedEffect != null)
            {
                ParticlePool.Instance?.CreateFxDynamic(freedEffect, body.Object.Position);
            }

            body.SetPathState(PathState.None);
            body.SetTrigger(CharacterEntity.Happy);
            CharacterEntityController.Instance?.RegisterCharacter(body, unlock: false);
        }
    }
}
