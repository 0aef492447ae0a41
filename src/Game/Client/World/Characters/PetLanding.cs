using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>A pet that floats down on a parachute. It belongs to the player once it stands and nothing else is going on.</summary>
public sealed class PetLanding : Component, ILanding
{
    private const double UnlockPause = 1;

    /// <summary>Units a second.</summary>
    public float jumpSpeed { get; init; } = 1.6f;

    /// <summary>Seen while it falls.</summary>
    public SceneObject? parachute { get; init; }

    public void OnLanding(string id, Vec3PosInt landingPos) => StartRoutine(Land(Object.Get<CharacterEntity>()!, id, landingPos));

    private IEnumerator<Wait> Land(CharacterEntity pet, string id, Vec3PosInt cell)
    {
        parachute?.Active = true;
        pet.SetPathState(PathState.LockOnFloor);
        pet.buildingManager!.GetPathPos(cell, out var ground);
        while (pet.root.Position != ground)
        {
            yield return Wait.Frame;
            pet.root.Position = Turning.MoveTowards(pet.root.Position, ground, jumpSpeed * Clock.FrameTime);
        }

        parachute?.Active = false;
        pet.InitPosition(cell);
        pet.SetPathState(PathState.None);
        do
        {
            yield return Wait.RealSeconds(UnlockPause);
        }
        while (CharacterEntityController.Instance is { StartEvacuate: true } || MessageBoxManager.Instance.CurrentOpenMSG.Length > 0);

        ClientService.Instance.ServerService?.UnlockCharacter(id);
    }
}
