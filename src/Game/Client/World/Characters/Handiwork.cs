/*
 * Carries out a job at the place where somebody stands. Begin picks the animation, the duration
 * and the closing action by the kind of job, and starts Work as the one task held here. Work lets
 * SpendTime pass, lays the tools down, finishes the job with the person and only then runs the
 * closing action. Stop ends the task early, so that action never runs.
 */
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>What people do with their hands in a room: they improve it, collect its gold, or take a burger.</summary>
internal sealed class Handiwork(CharacterEntity person)
{
    private const float HamburgerTime = 0.5f;

    private Routine? task;

    /// <summary>Goes to work where he stands. False when what the job was about is gone.</summary>
    public bool Begin(CharacterAction job)
    {
        // The earlier routine must end first, or its closing action would still run beside the new
        // job. This happens even when Begin then returns false.
        task?.Stop();
        switch (job.actionType)
        {
            case CharacterActionType.UpgradeFloor when person.FloorOf(job) is { } floor:
                person.SetBool(CharacterEntity.UpgradeAnim, true);
                person.workTool.Alive()?.Active = true;
                GameAudioManager.Instance.PlayMultipleAudio(AudioName.Building, person);
                floor.SetCharacterModel(person.characterModel);
                task = person.StartRoutine(Work(() => UpgradeComplete(floor), floor.UpgradeTime, canSpeedUp: false));
                return true;
            case CharacterActionType.Collect when person.FloorOf(job) is { } floor:
                person.SetBool(CharacterEntity.CollectAnim, true);
                task = person.StartRoutine(Work(() => CollectComplete(floor), floor.SpendTime, canSpeedUp: true));
                return true;
            // A case whose condition fails falls to the default, so a burger that is gone by now
            // starts no animation and no task.
            case CharacterActionType.TakeHamburger when job.target?.Target.IsAlive() == true:
                person.SetBool(CharacterEntity.CollectAnim, true);
                task = person.StartRoutine(Work(() => job.target.OnReached(), HamburgerTime, canSpeedUp: true));
                return true;
            default:
                return false;
        }
    }

    /// <summary>Leaves it undone.</summary>
    public void Stop()
    {
        task?.Stop();
        LayDown();
    }

    /// <summary>Lets the time pass that some work takes, twice as fast with the boost for it. His bubble shows how far he is.</summary>
    public IEnumerator<Wait> SpendTime(float seconds, bool canSpeedUp = true)
    {
        for (var elapsed = 0f; elapsed < seconds;)
        {
            yield return Wait.Frame;
            // The boost is read each frame, so one that starts halfway shortens only the rest.
            // With it on throughout, the 0.5 seconds for a burger pass in about 0.25; upgrades
            // come with canSpeedUp false and keep their full time.
            elapsed += App.Current.Clock.FrameTime * (canSpeedUp && PlayerCharacter.Instance.IsCutTimeCost ? 2 : 1);
            person.characterModel?.TaskProgress = Math.Min(1, elapsed / seconds);
        }
    }

    /// <summary>Hammers no more.</summary>
    public void StopHammering()
    {
        person.workTool.Alive()?.Active = false;
        GameAudioManager.Instance.StopMultipleAudio(AudioName.Building, person);
    }

    /// <summary>Works for some seconds, then does what the work was for.</summary>
    private IEnumerator<Wait> Work(Action complete, float seconds, bool canSpeedUp)
    {
        yield return Wait.For(SpendTime(seconds, canSpeedUp));
        LayDown();
        person.Finish();
        complete();
    }

    private void LayDown()
    {
        // Other animations are left alone, since Stop may be called when he is not working at all.
        if (person.animBool is CharacterEntity.CollectAnim or CharacterEntity.UpgradeAnim)
        {
            person.SetBool(person.animBool, false);
        }

        StopHammering();
    }

    private void UpgradeComplete(FloorItemModel floor)
    {
        // Read before CompleteUpgrade, so that the pop shows the reward this upgrade led to even
        // if completing it moves NextReward on.
        var gift = floor.NextReward;
        floor.SetCharacterModel(null);
        floor.CompleteUpgrade();
        if (gift is { Amount: > 0, NestData.ItemType: ItemType.Currency })
        {
            RewardPopManager.Instance.DoRewardPop(gift.IconName, gift.Amount, person.root.Position, gift.TargetType == TargetType.Gold && PlayerCharacter.Instance.IsDoubleIncome);
        }
    }

    private void CollectComplete(FloorItemModel floor)
    {
        ClientService.Instance.ServerService?.CollectFloor(floor.InstanceID);
        GameAudioManager.Instance.PlaySingleAudio(AudioName.GetGold);
        var isDouble = PlayerCharacter.Instance.IsDoubleIncome;
        // With double income an AttributeIncome of 200 is handed over as 100 together with the
        // flag; without it, as 200.
        RewardPopManager.Instance.DoRewardPop(Config.GoldIcon, floor.AttributeIncome / (isDouble ? 2 : 1), person.root.Position, isDouble);
        CharacterEntityController.Instance?.NotifyCollected();
    }
}
