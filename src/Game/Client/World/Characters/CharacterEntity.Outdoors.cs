using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Evacuation;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>How people go out for a job and come back in, and how they leave by helicopter.</summary>
public sealed partial class CharacterEntity
{
    /// <summary>Somebody from outside who only came for the helicopter.</summary>
    public bool isSurvival { get; private set; }

    /// <summary>Brings somebody who is outdoors in through the door of the main building, and tells when he is inside.</summary>
    public void GoBackBuilding(Action<CharacterEntity>? action = null)
    {
        if (pathState != PathState.Outside || !ComeIn())
        {
            return;
        }

        pathState = PathState.OnDoorPath;
        SetPathEndAction((_, _) =>
        {
            Finish();
            action?.Invoke(this);
        });
    }

    /// <summary>Drops everything but the job at hand and goes aboard.</summary>
    public void Evacuate()
    {
        RemoveAllAction();
        if (HelicopterController.Instance?.CurEvacuateConfig is { } config)
        {
            AddAction(CharacterActionType.Evacuate, config.evacuatePointFloor.manager!.buildingName, config.evacuatePointFloor.posInt);
        }
    }

    /// <summary>He is in the cabin, and no longer to be seen.</summary>
    public void GoAboard(HelicopterController helicopter)
    {
        Finish();
        Object.Active = false;
        if (isSurvival)
        {
            CharacterEntityController.Instance?.RemoveSurvival(this);
            SceneObject.Destroy(Object);
        }

        helicopter.EvacuateSuccess();
    }

    /// <summary>Waits inside for the helicopter.</summary>
    public void JoinEvacuateQueue()
    {
        isSurvival = true;
        CharacterEntityController.Instance?.AddSurvival(this);
    }

    /// <summary>Through the door, and from there over open ground; false when there is no door.</summary>
    private bool GoOut(IPathTarget? target)
    {
        if (buildingManager?.door is not { } door || !SetPath(door.OutPaths, CharacterActionType.None))
        {
            return false;
        }

        SetPathEndAction((_, _) => OutBuildingAction(target));
        return true;
    }

    /// <summary>He stands before the door. When there is nothing to go to, he turns round.</summary>
    private void OutBuildingAction(IPathTarget? target)
    {
        SetFloat(StairAnim, OnLevelGround);
        SetSpeed(1, showEffect: true);
        target?.ItemModel = characterModel;
        pathState = PathState.Outside;
        if (branchNpc?.Landed(target) != true)
        {
            CancelCurAction();
            ComeIn();
        }
    }

    private bool ComeIn()
    {
        if (FloorEntityManagerController.Instance?.mainManager is not { door: { } door } main)
        {
            return false;
        }

        buildingManager = main;
        return SetPath(door.InPaths, CharacterActionType.None, newPath: true);
    }

    /// <summary>From the floor below the helicopter to its door.</summary>
    private bool ClimbAboard()
    {
        if (HelicopterController.Instance is not { } helicopter || !SetPath(helicopter.CharacterPaths, CharacterActionType.None, newPath: true))
        {
            return false;
        }

        SetPathEndAction((_, _) => GoAboard(helicopter));
        return true;
    }
}
