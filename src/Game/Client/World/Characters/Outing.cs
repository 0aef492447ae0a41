using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Evacuation;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Takes somebody out of the house, through the door to a job or from the floor to the helicopter, and back in.</summary>
internal sealed class Outing(CharacterEntity person)
{
    /// <summary>Through the door, and from there over open ground; false when there is no door.</summary>
    public bool GoOut(IPathTarget? target)
    {
        if (person.buildingManager?.door is not { } door || !person.SetPath(door.OutPaths, CharacterActionType.None))
        {
            return false;
        }

        person.SetPathEndAction((_, _) => LeaveDoor(target));
        return true;
    }

    /// <summary>Through the door of the main building; false when there is none.</summary>
    public bool ComeIn()
    {
        if (FloorEntityManagerController.Instance?.mainManager is not { door: { } door } main)
        {
            return false;
        }

        person.buildingManager = main;
        return person.SetPath(door.InPaths, CharacterActionType.None, newPath: true);
    }

    /// <summary>From the floor below the helicopter to its door.</summary>
    public bool ClimbAboard()
    {
        if (HelicopterController.Instance is not { } helicopter || !person.SetPath(helicopter.CharacterPaths, CharacterActionType.None, newPath: true))
        {
            return false;
        }

        person.SetPathEndAction((_, _) => person.GoAboard(helicopter));
        return true;
    }

    /// <summary>He stands before the door. When there is nothing to go to, he turns round.</summary>
    private void LeaveDoor(IPathTarget? target)
    {
        person.ShowWalking();
        target?.ItemModel = person.characterModel;
        person.SetPathState(PathState.Outside);
        if (person.branchNpc?.Landed(target) != true)
        {
            person.CancelCurAction();
            ComeIn();
        }
    }
}
