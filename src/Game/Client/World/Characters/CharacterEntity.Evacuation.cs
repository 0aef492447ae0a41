using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Evacuation;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>How people come in from outside, and how they leave by helicopter.</summary>
public sealed partial class CharacterEntity
{
    /// <summary>Somebody from outside who only came for the helicopter.</summary>
    public bool isSurvival { get; private set; }

    /// <summary>Brings somebody who is outdoors in through the door of the main building, and tells when he is inside.</summary>
    public void GoBackBuilding(Action<CharacterEntity>? action = null)
    {
        if (pathState != PathState.Outside || FloorEntityManagerController.Instance?.mainManager is not { door: { } door } main)
        {
            return;
        }

        buildingManager = main;
        SetPath(door.InPaths, CharacterActionType.None, newPath: true);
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

    /// <summary>Waits inside for the helicopter.</summary>
    public void JoinEvacuateQueue()
    {
        isSurvival = true;
        CharacterEntityController.Instance?.AddSurvival(this);
    }

    /// <summary>From the floor below the helicopter to its door.</summary>
    private void ClimbAboard()
    {
        if (HelicopterController.Instance is { } helicopter && SetPath(helicopter.CharacterPaths, CharacterActionType.None, newPath: true))
        {
            SetPathEndAction((_, _) => EvacuateCompleted(helicopter));
        }
        else
        {
            Finish();
        }
    }

    private void EvacuateCompleted(HelicopterController helicopter)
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
}
