using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Something outdoors that a tap sends somebody to, one at a time.</summary>
public abstract class ErrandTarget : Component, IPathTarget, IPointerClickHandler, ITutorialTrigger
{
    /// <summary>What it pays.</summary>
    public BranchMission BranchMission { get; init; }

    /// <summary>Somebody is on his way.</summary>
    public bool isClick { get; private set; }

    public SceneObject? Target => !IsDestroyed && Object.ActiveInHierarchy ? Object : null;

    public CharacterItemModel? ItemModel { get; set; }

    public virtual string RewardIcon => BranchMission == BranchMission.GoldMushroom ? Config.DiamondIcon : Config.GoldIcon;

    public Action? OnEnd { get; set; }

    public Action? TutorialCompleted { private get; set; }

    /// <summary>While people sleep nobody can be sent.</summary>
    public bool CanTrigger => !isClick && CharacterEntityController.Instance?.CheckSleeping(showToast: false) == false;

    /// <summary>What people are told to do with it.</summary>
    protected abstract CharacterActionType Job { get; }

    public void OnPointerClick(PointerEvent pointer) => Send(showToast: true);

    /// <summary>Sends somebody whom the player has not asked: he is told nothing when the house sleeps.</summary>
    public void OnPointerClick() => Send(showToast: false);

    /// <summary>For a lesson, which goes on when whoever was sent is back.</summary>
    public void SetTrigger()
    {
        OnEnd = TutorialCompleted;
        Send(showToast: true);
    }

    public abstract void OnReached();

    public void OnCancel()
    {
        // Whoever is called away on his way home may have done it already.
        if (!IsDestroyed)
        {
            Await(false);
        }

        // The lesson counts as done although nobody arrived: the player has seen how it works.
        TutorialCompleted?.Invoke();
    }

    /// <summary>The player wants it, or somebody by himself; perhaps another one is already coming.</summary>
    protected virtual void OnWanted()
    {
    }

    /// <summary>Shows whether somebody is on his way.</summary>
    protected abstract void OnAwaiting(bool somebody);

    /// <summary>Somebody comes, or nobody does and it can be tapped again.</summary>
    protected void Await(bool somebody)
    {
        isClick = somebody;
        OnAwaiting(somebody);
    }

    private void Send(bool showToast)
    {
        if (CharacterEntityController.Instance is not { } people || people.CheckSleeping(showToast))
        {
            return;
        }

        OnWanted();
        if (!isClick && people.AddCharacterAction(Job, this))
        {
            Await(true);
        }
    }
}
