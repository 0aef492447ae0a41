using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Client.World.Rescue;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>
/// Somebody who runs to the house from the edge of the level. At the end of a round he goes in and waits for the helicopter; on a
/// side trip he waits outside until it is his turn to be treated.
/// </summary>
public sealed class Survival : Component
{
    private const string SpeedAnim = "Speed";
    private const int Run = 2;
    private const float Near = 0.1f;
    private const float EmojiTime = 5;

    /// <summary>Whoever wants a doctor walks faster than the others.</summary>
    private const float Haste = 1.4f;

    private Walker? agent;
    private CharacterEntity body = null!;
    private Timer wait;
    private bool isGoBack;
    private SceneObject? treatmentEffect;

    public float speed { get; init; } = 1.9f;

    /// <summary>The place in front of the door.</summary>
    public Vector3 target { get; set; }

    /// <summary>What half of them show over their heads while they run.</summary>
    public Template? emoji { get; init; }

    /// <summary>Seconds for which he catches his breath there.</summary>
    public float delayTime { get; set; } = 0.6f;

    /// <summary>Seen while he is treated, and when he is well again.</summary>
    public Template? treatmentPrefab { get; init; }

    public Template? treatmentCompletePrefab { get; init; }

    /// <summary>He has left the house, well again.</summary>
    public bool IsTreated { get; private set; }

    private static FloorEntityManager House => FloorEntityManagerController.Instance!.mainManager!;

    /// <summary>Comes in to his side of the place where he is treated.</summary>
    public void GoBackToTreatment(FloorEntity place, Vector3 aside, Action ready)
    {
        body.SetPathState(PathState.None);
        body.LockAction = true;
        body.SetPath([.. House.door!.InPaths, .. House.FindPathBeside(House.door.OutPosInt, place.posInt, aside)], CharacterActionType.None, newPath: true);
        body.SetPathEndAction((_, _) =>
        {
            body.SetRotation(place.position);
            treatmentEffect = treatmentPrefab?.Make(Object);
            ready();
        });
    }

    /// <summary>Goes out again, much better.</summary>
    public void EndTreatment(FloorEntity place)
    {
        SceneObject.Destroy(treatmentEffect);
        if (treatmentCompletePrefab != null)
        {
            ParticlePool.Instance?.CreateFxDynamic(treatmentCompletePrefab, Object.Position);
        }

        body.SetTrigger(CharacterEntity.Happy);
        body.SetPath([.. House.FindPath(place.posInt, House.door!.OutPosInt, force: true), .. House.door.OutPaths], CharacterActionType.None, newPath: true);
        body.SetPathEndAction((_, _) => IsTreated = true);
    }

    /// <summary>Runs off to where he came from, and is gone. Who is still in the house goes out by the door.</summary>
    public void RunHome(Vector3 place)
    {
        if (!Object.ActiveInHierarchy)
        {
            return;
        }

        body.ActionSpeed = 1;
        if (IsTreated || body.pathState == PathState.Outside)
        {
            RunOff();
            return;
        }

        SceneObject.Destroy(treatmentEffect);
        body.SetPath([.. House.FindPath(body.PosInfo.posInt, House.door!.OutPosInt, force: true), .. House.door.OutPaths], CharacterActionType.None, newPath: true);
        body.SetPathEndAction((_, _) => RunOff());

        void RunOff()
        {
            body.SetPathState(PathState.Outside);
            body.GoOtherBuilding(SceneCameraController.OutOfSight(place), () => SceneObject.Destroy(Object));
        }
    }

    /// <summary>Walks faster or slower.</summary>
    public void SetSpeed(float value) => body.ActionSpeed = value * Haste;

    protected override void OnStarted()
    {
        body = Object.Get<CharacterEntity>()!;
        agent = Object.Get<Walker>()!;
        agent.Enabled = true;
        agent.Speed = speed;
        agent.Destination = target;
        wait = new Timer(delayTime);
        Object.GetBelow<Animator>()?.Set(SpeedAnim, Run);
        if (emoji != null && Dice.Next(2) == 0)
        {
            body.SetEmoji(emoji, EmojiTime);
        }
    }

    protected override void OnUpdate()
    {
        if (isGoBack || !agent!.HasPath || agent.RemainingDistance > Near || !TutorialManager.Instance.IsTutorialIdle())
        {
            return;
        }

        agent.Enabled = false;
        wait.Update();
        if (wait.IsEnd)
        {
            isGoBack = true;
            Arrive();
        }
    }

    private void Arrive()
    {
        if (PlayerCharacter.Instance.PlayerMsg.LevelState.State != LevelState.InMain)
        {
            body.SetSpeed(0, showEffect: false);
            SaveSurvivorController.Instance?.CountSurvivorNumber();
            return;
        }

        body.GoBackBuilding(static person =>
        {
            person.JoinEvacuateQueue();
            HelicopterController.Instance?.CountInHouse();
        });
    }
}
