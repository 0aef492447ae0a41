using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Navigation;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>
/// Leads one of the player's people over open ground: to another building, or to a job outdoors and home again. Zombies
/// that he runs into get a knock.
/// </summary>
public sealed class BranchNPC : Component, IContactListener
{
    private const float ReachDistance = 0.3f;

    /// <summary>Some of what is fetched runs away, so he looks again where it is.</summary>
    private const double AimPause = 0.5;

    private const double ShortWork = 0.5;

    /// <summary>Who is faster than this runs.</summary>
    private const float WalkingSpeed = 1.3f;

    private CharacterEntity? characterEntity;
    private Routine? errand;
    private SceneObject? carried;

    /// <summary>Pays for what he brings home.</summary>
    private Action? reward;

    /// <summary>On the way to a job.</summary>
    public float moveSpeed { get; init; } = 1.9f;

    /// <summary>Between two buildings.</summary>
    public float fastMoveSpeed { get; init; } = 5;

    /// <summary>Seconds that it takes to pick something.</summary>
    public float collectTime { get; init; } = 2;

    /// <summary>What he can be seen to carry home, by where it is from.</summary>
    public IReadOnlyDictionary<BranchMission, SceneObject> loot { get; init; } = new Dictionary<BranchMission, SceneObject>();

    /// <summary>Finds the way; the one on the same object unless another is set.</summary>
    public Walker? autoMove { get; set; }

    /// <summary>Goes to a place and tells when he is there.</summary>
    public void Landed(Vector3 position, Action onReach)
    {
        Land();
        errand = StartRoutine(Cross(position, onReach));
    }

    /// <summary>Goes to a job, does it, and comes back in for the reward. False when it cannot be reached.</summary>
    public bool Landed(IPathTarget? pathTarget)
    {
        if (pathTarget?.Target.IsAlive() != true || !Land())
        {
            return false;
        }

        errand = StartRoutine(RunErrand(pathTarget));
        return true;
    }

    /// <summary>Stops on the spot and forgets what it was about. What he has fetched already counts.</summary>
    public void CancelTask()
    {
        errand?.Stop();
        characterEntity!.SetBool(CharacterEntity.CollectAnim, false);
        Rest();
        Pay();
    }

    public void OnContactBegan(Collider other)
    {
        if (characterEntity is not { pathState: PathState.Outside } || !Tag.CheckTag(other, Tag.Enemy) || other.Object.GetAbove<IDamagable>() is not { } zombie)
        {
            return;
        }

        GameAudioManager.Instance.StopMultipleAudio(AudioName.Dao, this);
        GameAudioManager.Instance.PlayMultipleAudio(AudioName.Dao, this);
        characterEntity.SetTrigger(CharacterEntity.Attack);
        Face(other.Object.Position);
        zombie.OnDamage(WeaponKind.Other, 1);
    }

    public void OnContactEnded(Collider other)
    {
        // Only the beginning of a contact counts.
    }

    protected override void OnCreated()
    {
        characterEntity = Object.GetAbove<CharacterEntity>();
        autoMove ??= Object.Get<Walker>();
        autoMove?.Enabled = false;
    }

    /// <summary>What he carries is put down indoors, or where he gives it up.</summary>
    protected override void OnUpdate()
    {
        if (carried != null && characterEntity is not { pathState: PathState.Outside or PathState.OnDoorPath })
        {
            carried.Active = false;
            carried = null;
        }
    }

    /// <summary>Steps onto the open ground, if there is some in reach.</summary>
    private bool Land()
    {
        errand?.Stop();
        if (App.Current.Scenes.Single<WalkableGround>()?.Nearest(Object.Position, 1) is not { } ground)
        {
            return false;
        }

        autoMove!.Place(ground);
        autoMove.Enabled = true;
        ShowTool(true);
        return true;
    }

    private void Rest()
    {
        autoMove!.Destination = null;
        autoMove.Enabled = false;
        ShowTool(false);
    }

    private void ShowTool(bool show)
    {
        if (characterEntity!.attackTool.Alive() is { } tool)
        {
            tool.Active = show;
        }
    }

    private void Face(Vector3 place) => Object.LookAt(place with { Y = Object.Position.Y });

    private void Walk(Vector3 place, float speed, float reach = 0)
    {
        (autoMove!.Speed, autoMove.StoppingDistance, autoMove.Destination) = (speed, reach, place);
        characterEntity!.SetSpeed(speed > WalkingSpeed ? 2 : 1, showEffect: true);
    }

    private IEnumerator<Wait> Cross(Vector3 place, Action onReach)
    {
        Walk(place, fastMoveSpeed);
        yield return Wait.Until(() => autoMove!.HasArrived);
        Rest();
        onReach();
    }

    private IEnumerator<Wait> RunErrand(IPathTarget job)
    {
        var (mission, onEnd) = (job.BranchMission, job.OnEnd);
        while (job.Target.Alive() is { } target)
        {
            Walk(target.Position, moveSpeed, ReachDistance);
            var aimAgain = Clock.GameTime + AimPause;
            yield return Wait.Until(() => autoMove!.HasArrived || Clock.GameTime > aimAgain);
            if (autoMove!.HasArrived && target.IsAlive())
            {
                autoMove.Destination = null;
                characterEntity!.SetSpeed(0, showEffect: false);
                Face(target.Position);
                yield return Wait.For(mission is BranchMission.GetMushroom or BranchMission.GoldMushroom ? Pick() : Strike(mission));
                if (target.IsAlive())
                {
                    job.OnReached();
                }

                carried = loot.GetValueOrDefault(mission);
                carried?.Active = true;
                break;
            }
        }

        reward = () =>
        {
            OutdoorReward.Claim(mission, characterEntity!.root.Position);
            onEnd?.Invoke();
        };
        if (FloorEntityManagerController.Instance?.mainManager?.door is { } door)
        {
            Walk(door.OutPostion, moveSpeed);
            yield return Wait.Until(() => autoMove!.HasArrived);
        }

        Rest();
        characterEntity!.GoBackBuilding(_ => Pay());
    }

    private void Pay()
    {
        var due = reward;
        reward = null;
        due?.Invoke();
    }

    private IEnumerator<Wait> Pick()
    {
        ShowTool(false);
        characterEntity!.SetBool(CharacterEntity.CollectAnim, true);
        yield return Wait.For(characterEntity.SpendTime(collectTime));
        characterEntity.SetBool(CharacterEntity.CollectAnim, false);
        ShowTool(true);
    }

    private IEnumerator<Wait> Strike(BranchMission mission)
    {
        if (mission == BranchMission.SaveNPC)
        {
            characterEntity!.SetTrigger(CharacterEntity.Attack);
        }

        yield return Wait.Seconds(ShortWork);
    }
}
