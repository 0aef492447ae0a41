/*
 * Waits on its cell until somebody is sent to take it, and pays its reward when that person is
 * done. Nothing happens by itself before Initialize, which sets the cell and puts GetReward into
 * OnEnd. From then on a tap or the run-out timer asks CharacterEntityController for a job with
 * this object as its target. The job answers through OnReached, which pays and destroys the
 * burger, or OnCancel, which opens it to a new request.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>A burger in the house. A tap sends somebody for it, and so does hunger after a minute.</summary>
public sealed class Hamburger : Component, IPathTarget, IPointerClickHandler
{
    private string buildingName = "";
    private Vec3PosInt posInt;
    private float takeTimer = Config.TakeWaitTime;
    private bool initialized;
    /// <summary>
    /// Stays set after the first tap, so a request that was refused or cancelled is made again by
    /// OnUpdate without waiting for the timer.
    /// </summary>
    private bool clicked;

    /// <summary>From the burger to its bubble.</summary>
    public Vector3 uiOffset { get; init; } = new(0, 0.2f, 0);

    /// <summary>Somebody has been told to take it.</summary>
    public bool RgisterAction { get; private set; }

    public SceneObject? Target => IsDestroyed ? null : Object;

    public BranchMission BranchMission => BranchMission.Hamburger;

    public CharacterItemModel? ItemModel { get; set; }

    public string RewardIcon => Config.GoldIcon;

    public Action? OnEnd { get; set; }

    private static FloorViewModel? Floors => ViewModelManager.Instance.GetViewModel<FloorViewModel>();

    /// <summary>Lies on a cell from now on.</summary>
    public void Initialize(string building, Vec3PosInt cell)
    {
        (buildingName, posInt, OnEnd) = (building, cell, GetReward);
        initialized = true;
        Floors?.RegisterHamburger(this);
    }

    public void OnPointerClick(PointerEvent pointer) => Click();

    /// <summary>The player wants somebody to take it.</summary>
    public void Click()
    {
        if (!clicked)
        {
            clicked = true;
            TakeHamburgerAction();
        }
    }

    public void OnReached() => OnEnd?.Invoke();

    /// <summary>
    /// The timer is not wound up again: if it had 20 seconds left it goes on from there, and if it
    /// had run out the next free update asks at once.
    /// </summary>
    public void OnCancel() => RgisterAction = false;

    protected override void OnUpdate()
    {
        if (!initialized || RgisterAction || CharacterEntityController.Instance is { StartEvacuate: true } || SceneSwitchController.Instance.InLevelBegin)
        {
            return;
        }

        takeTimer -= Clock.FrameTime;
        if (clicked || takeTimer <= 0)
        {
            TakeHamburgerAction();
        }
    }

    protected override void OnDestroyed() => Floors?.UnRegisterHamburger(this);

    /// <summary>
    /// True only once a job has been accepted. The first operand keeps a second call from queuing
    /// the same burger twice, and a missing controller counts as a refusal.
    /// </summary>
    private void TakeHamburgerAction() =>
        RgisterAction = RgisterAction || (initialized && CharacterEntityController.Instance?.AddCharacterAction(CharacterActionType.TakeHamburger, buildingName, posInt, this) == true);

    private void GetReward()
    {
        OutdoorReward.Claim(BranchMission.Hamburger, Object.Position);
        SceneObject.Destroy(Object);
    }
}
