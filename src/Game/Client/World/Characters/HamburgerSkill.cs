using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Makes a burger somewhere in the house and leaves it there for others.</summary>
public sealed class HamburgerSkill : Skill
{
    private const double MakeTime = 0.2;

    /// <summary>A fresh burger lies there so long before it can be taken.</summary>
    private const double ServeTime = 0.4;

    public required Template hamburgerPrefab { get; init; }

    private static FloorViewModel? Floors => ViewModelManager.Instance.GetViewModel<FloorViewModel>();

    /// <summary>Whoever has been given a job does that first.</summary>
    private bool IsFree => characterEntity is { IsFree: true };

    protected override void SkillStart()
    {
        if (IsFree && Floors?.HamburgerFull() == false)
        {
            base.SkillStart();
            StartRoutine(Cook(characterEntity!));
        }
    }

    private IEnumerator<Wait> Cook(CharacterEntity cook)
    {
        cook.RandomBaseFloorPath();
        yield return Wait.Until(() => !cook.HasPath || !IsFree);
        if (!IsFree)
        {
            SkillEnd();
            yield break;
        }

        cook.SetPathState(PathState.LockOnFloor);
        cook.SetBool(CharacterEntity.CollectAnim, true);
        yield return Wait.Seconds(MakeTime);
        var hamburger = hamburgerPrefab.MakeAt(cook.root.Position, parent: FloorEntityManagerController.Instance?.Object).Get<Hamburger>();
        var (building, cell) = (cook.PosInfo.buildingName, cook.PosInfo.posInt);
        cook.SetBool(CharacterEntity.CollectAnim, false);
        cook.SetPathState(PathState.None);
        cook.PatrolAtOnce();
        SkillEnd();
        yield return Wait.Seconds(ServeTime);
        hamburger.Alive()?.Initialize(building, cell);
    }
}
