/*
 * Lends one worker to a round of treatments and gives him back afterwards. SaveSurvivorController
 * calls PrepareTreatment first, StartTreatment once he stands at the place, and TreatmentCompleted
 * at the end; SetSpeed may come in between. The walk and the treatment both run as routines kept
 * in treatTask, and the caller learns of their end through callbacks. The action lock on the body
 * is held from PrepareTreatment until TreatmentCompleted.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Client.World.Rescue;

/// <summary>One of the people who leaves his work when patients come, and treats one after the other.</summary>
public sealed class Doctor : Component
{
    private CharacterEntity body = null!;
    private BranchNPC npc = null!;
    private Routine? treatTask;

    /// <summary>Seconds of a treatment at the usual speed.</summary>
    public float treatDuration { get; init; } = 10;

    public bool InTreatment { get; private set; }

    public CharacterItemModel? Model => body.characterModel;

    /// <summary>Walks to his side of the place, from wherever he is, and turns to that of the patient.</summary>
    public void PrepareTreatment(FloorEntity place, Vector3 aside, Action ready)
    {
        body.LockAction = true;
        body.RemoveAllAction();
        treatTask = StartRoutine(Come(place, aside, ready));
    }

    public void StartTreatment(Action treated)
    {
        InTreatment = true;
        Model?.CurTaskType = TaskType.Treatment;
        body.SetBool(CharacterEntity.CollectAnim, true);
        treatTask = StartRoutine(Treat(treated));
    }

    /// <summary>The last one has gone: he takes other work again.</summary>
    public void TreatmentCompleted()
    {
        // Stops a walk or a treatment that is still under way; the callback of a treatment cut
        // short does not run.
        treatTask?.Stop();
        EndTreatment();
        body.ActionSpeed = 1;
        body.LockAction = false;
    }

    /// <summary>Works faster or slower.</summary>
    public void SetSpeed(float speed)
    {
        // Equal counts too, so a tap at top speed still plays the hint, while slowing from 1.5 to
        // 1 does not.
        if (speed >= body.ActionSpeed)
        {
            Model?.HintTrigger.Invoke(PlayableAction.Play);
        }

        body.ActionSpeed = speed;
    }

    protected override void OnCreated()
    {
        body = Get<CharacterEntity>()!;
        npc = Get<BranchNPC>()!;
    }

    protected override void OnStarted() => SaveSurvivorController.Instance?.RegisterDoctor(this);

    private IEnumerator<Wait> Come(FloorEntity place, Vector3 aside, Action ready)
    {
        var house = place.manager!;
        // He is not interrupted in the middle of a doorway; the steps below begin once he is
        // through.
        yield return Wait.Until(() => body.pathState != PathState.OnDoorPath);
        var isOutside = body.pathState == PathState.Outside;
        if (isOutside)
        {
            npc.CancelTask();
        }

        body.CancelCurAction();
        // Read again after the cancelling, so that he also counts as outside if he only now got
        // there.
        isOutside |= body.pathState == PathState.Outside;
        if (isOutside || body.buildingManager != house)
        {
            if (!isOutside)
            {
                // From another building he is put before the door of this house, and then comes in
                // like anybody from outside.
                body.root.Position = house.door!.OutPostion;
            }

            var isIn = false;
            body.ComeHome(_ => isIn = true);
            yield return Wait.Until(() => isIn);
        }

        body.SetPathState(PathState.None);
        body.SetPath(house.FindPathBeside(body.PosInfo.posInt, place.posInt, aside), CharacterActionType.None);
        body.SetPathEndAction((_, _) =>
        {
            body.SetRotation(place.position);
            ready();
        });
    }

    private IEnumerator<Wait> Treat(Action treated)
    {
        // Time passes scaled by the working speed, read anew each frame: 10 seconds of treatment
        // take 5 at speed 2.
        for (var elapsed = 0f; elapsed < treatDuration; elapsed += Clock.FrameTime * body.ActionSpeed)
        {
            Model?.TaskProgress = elapsed / treatDuration;
            yield return Wait.Frame;
        }

        // Cleared before the callback, so that a treatment started from there would not be wiped
        // out.
        EndTreatment();
        treated();
    }

    private void EndTreatment()
    {
        InTreatment = false;
        Model?.TaskProgress = 0;
        Model?.CurTaskType = TaskType.None;
        body.SetBool(CharacterEntity.CollectAnim, false);
    }
}
