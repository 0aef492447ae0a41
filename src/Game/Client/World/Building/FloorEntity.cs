using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Building;

/// <summary>
/// One floor of a building as the player sees it: the model of its level, the markers that say what can be done, the
/// effects when it is done. It follows its <see cref="FloorItemModel"/> and hands the player's taps on to it.
/// </summary>
public sealed class FloorEntity : Component, IPointerClickHandler
{
    /// <summary>The level of a cell where nothing stands.</summary>
    public const int Unbuilt = -1;

    private const string upgradeAnim = "Upgrade";

    private readonly FloorMarker upgradeHint = new();
    private readonly FloorMarker selectHint = new();
    private readonly FloorMarker upgradingHint = new();
    private readonly FloorMarker completeHint = new();
    private List<string> entityIDs = [];
    private SceneObject? curEntity;
    private GoldBasket? basket;

    /// <summary>A new level is shown; true when the building is only being set up.</summary>
    public event Action<bool>? OnLevelChanged;

    /// <summary>The building; found above the floor unless it is set.</summary>
    public FloorEntityManager? manager { get; set; }

    public required Vec3PosInt posInt { get; init; }

    /// <summary>Where people stand who come in.</summary>
    public Vector3 position { get; init; }

    /// <summary>Where bubbles hang, seen from <see cref="position"/>.</summary>
    public Vector3 uiOffset { get; init; }

    public required string itemID { get; init; }

    public List<FloorUpgradeConfig> upgradeConfigs { get; } = [];

    public IReadOnlyList<FloorBlockConfig> blockPaths { get; init; } = [];

    public IReadOnlyList<FloorRotConfig> rotConfigs { get; init; } = [];

    public IReadOnlyList<UpgradingHintConfig> upgradeHintConfigs { get; init; } = [];

    /// <summary>Holds the model and the markers; the floor's own object unless another is set.</summary>
    public SceneObject? entityRoot { get; set; }

    /// <summary>The area that takes taps; the first one below the floor unless it is set.</summary>
    public Collider? selectCollider { get; set; }

    /// <summary>Plays the clip of a finished room; the first one below the floor unless it is set.</summary>
    public Animator? upgradeAnimator { get; set; }

    /// <summary>The level that is shown.</summary>
    public int CurLevel { get; private set; } = Unbuilt;

    public FloorUpgradeState UpgradeState { get; set; }

    public bool CanUpgrade { get; set; }

    /// <summary>The client's model of the floor's record; none before the building is set up.</summary>
    public FloorItemModel? floorModel { get; private set; }

    internal FloorData? Row => GetRow(itemID);

    /// <summary>The row of the bare room in which it begins.</summary>
    internal FloorData? BareRow => Row is { } row ? GetRow(row.BaseFloorID) : null;

    /// <summary>Shows the level that the record has; false when the floor has none.</summary>
    public bool Initialize()
    {
        if (BagManager.Instance.GetFloorEntity(manager!.buildingName, posInt) is not { } model || Row is not { } row)
        {
            return false;
        }

        entityIDs = [BareRow!.PrefabNames[0], .. row.PrefabNames];
        floorModel = model;
        model.floorEntity = this;
        SetLevel(model.Level, init: true);
        if (model.Level < model.RealLevel)
        {
            ShowCompleteHint(true);
        }

        CheckUpgradeState(false);
        return true;
    }

    /// <summary>Shows on the model whether gold waits here, or how long it takes.</summary>
    public void ShowCollectState()
    {
        if (floorModel is not { AbilityData.AbilityType: ModifyDataType.MaterialIncome } model)
        {
            return;
        }

        switch (model.NestMessage.CollectState)
        {
            case CollectState.CanCollect:
                basket?.BeFull();
                break;
            case CollectState.CoolDown:
                SetCD(model.CoolDown);
                break;
        }
    }

    /// <summary>Looks again whether the next level can be built, and shows it.</summary>
    public void CheckUpgradeState(bool init)
    {
        if (floorModel is not { } model)
        {
            return;
        }

        if (UpgradeState == FloorUpgradeState.MaxLevel && CurLevel < model.NestMessage.TargetLevel)
        {
            // In a new round the room can be improved further.
            UpgradeState = FloorUpgradeState.None;
        }

        CanUpgrade = CheckUpgrade(CurLevel + 1);
        model.CheckUpgradeState();
        if (selectCollider != null)
        {
            var target = model.NestMessage.TargetLevel;
            selectCollider.Enabled = manager!.buildingType == FloorBuildingType.OtherBuilding ? target > 0 && CurLevel != target : CanUpgrade;
        }

        CheckHintPrefab(CanUpgrade);
    }

    public void OnPointerClick(PointerEvent pointer) => Click();

    /// <summary>What a tap does: finishes a room that waits for it, else chooses the floor.</summary>
    public void Click()
    {
        if (floorModel is not { } model)
        {
            return;
        }

        if (UpgradeState is FloorUpgradeState.Upgrading or FloorUpgradeState.MaxLevel)
        {
            model.Explain();
            return;
        }

        if (model.RealLevel != model.Level)
        {
            model.UpgradeCompletedCommand?.Execute();
            return;
        }

        model.SelectCommand?.Execute();
        Select(true);
    }

    public void Select(bool selected)
    {
        if (selected)
        {
            FloorEntityManagerController.Instance?.SelectEntity(this);
            floorModel?.ShowUpgradeOption();
        }

        if (CurLevel != Unbuilt)
        {
            ShowSelectHint(selected);
        }
    }

    /// <summary>Somebody is on the way to work here.</summary>
    public void StartUpgrade(int level)
    {
        UpgradeState = FloorUpgradeState.Upgrading;
        ShowUpgradeHint(false);
        if (level != Unbuilt)
        {
            ShowSelectHint(false);
            ShowUpgradingHint(true);
        }
    }

    /// <summary>The work is done. The new level is shown when it is another one than before.</summary>
    /// <param name="showComplete">Whether the player has to tap the floor to see it.</param>
    public void CompleteUpgrade(int level, bool showComplete)
    {
        UpgradeState = level == floorModel!.NestMessage.TargetLevel ? FloorUpgradeState.MaxLevel : FloorUpgradeState.None;
        ShowSelectHint(false);
        ShowUpgradingHint(false);
        ShowCompleteHint(showComplete);
        if (level == CurLevel)
        {
            return;
        }

        SetLevel(level, init: false);
        if (level > 0)
        {
            upgradeAnimator.Alive()?.Set(upgradeAnim);
            ShowEffects(level);
            GameAudioManager.Instance.PlaySingleAudio(AudioName.BuildCompleted);
        }
    }

    /// <summary>The bare room takes the place of its building site.</summary>
    public void BaseFloorCompleted()
    {
        CompleteUpgrade(CurLevel, showComplete: false);
        GameAudioManager.Instance.PlaySingleAudio(AudioName.BuildCompleted);
        SetLevel(CurLevel, init: true);
        ShowEffects(CurLevel);
    }

    public void ShowUpgradeHint(bool show)
    {
        var hint = upgradeHint.Show(show ? manager!.GetBuildHint(floorModel!.ViewContentType) : null, entityRoot!);
        if (hint != null && upgradeHintConfigs.FirstOrDefault(config => config.targetLevel == CurLevel) is { } place)
        {
            hint.LocalPosition = place.offset;
        }
    }

    /// <summary>The marker of the chosen floor is only hidden, since the player taps back and forth.</summary>
    public void ShowSelectHint(bool show)
    {
        if (show)
        {
            selectHint.Show(manager!.selectHint, entityRoot!);
        }
        else
        {
            selectHint.Hide();
        }
    }

    public void ShowUpgradingHint(bool show) => upgradingHint.Show(show ? manager!.upgradingHint : null, entityRoot!);

    public void ShowCompleteHint(bool show) => completeHint.Show(show ? manager!.completeHint : null, entityRoot!);

    /// <summary>Lets the basket fill in so many seconds.</summary>
    public void SetCD(float time) => basket?.Fill(time);

    protected override void OnCreated()
    {
        manager ??= Object.GetAbove<FloorEntityManager>();
        entityRoot ??= Object;
        selectCollider ??= Object.GetBelow<Collider>(includeInactive: true);
        upgradeAnimator ??= Object.GetBelow<Animator>(includeInactive: true);

        // Buildings that are linked keep their cells apart; an equal one is the floor itself.
        upgradeConfigs.RemoveAll(config => config.targetEntity.posInt == posInt);
        foreach (var config in upgradeConfigs)
        {
            config.targetEntity.OnLevelChanged += CheckUpgradeState;
        }
    }

    protected override void OnDestroyed()
    {
        foreach (var config in upgradeConfigs)
        {
            config.targetEntity.OnLevelChanged -= CheckUpgradeState;
        }
    }

    private void SetLevel(int level, bool init)
    {
        CheckBlock(level);
        if (level < 0 || level >= entityIDs.Count)
        {
            return;
        }

        SceneObject.Destroy(curEntity);
        var template = FloorEntityManagerController.Instance?.GetFloorPrefab(entityIDs[level]);
        if (template == null)
        {
            return;
        }

        // A bare room is a building site until the work is done.
        if (level == 0 && !init && manager!.baseFloorHint is { } site)
        {
            template = site;
        }

        curEntity = template.Make(entityRoot);
        curEntity.LocalPosition = Vector3.Zero;
        curEntity.LocalRotation = Quaternion.Identity;
        if (rotConfigs.FirstOrDefault(config => config.targetLevel == level) is { } turn)
        {
            curEntity.LocalRotation = Turning.FromDegrees(turn.euler);
            foreach (var part in curEntity.GetAllBelow<FixedFloorRot>(includeInactive: true))
            {
                part.FixedRotation(Object.Rotation);
            }
        }

        basket = new GoldBasket(curEntity);
        CurLevel = level;
        ShowCollectState();
        OnLevelChanged?.Invoke(init);
        CheckUpgradeState(false);
    }

    /// <summary>Blocks the cells of this level in place of those of the levels before.</summary>
    private void CheckBlock(int level)
    {
        foreach (var config in blockPaths.OrderBy(config => config.targetLevel).TakeWhile(config => config.targetLevel <= level))
        {
            foreach (var cell in config.blockPaths)
            {
                if (config.targetLevel == level)
                {
                    manager!.AddBlock(cell, this);
                }
                else
                {
                    manager!.RemoveBlock(cell, this);
                }
            }
        }
    }

    private bool CheckUpgrade(int targetLevel) =>
        targetLevel >= 0 && targetLevel <= floorModel!.NestMessage.TargetLevel && targetLevel < entityIDs.Count && FloorNeeds.AreMet(this, targetLevel);

    private void CheckHintPrefab(bool showHint)
    {
        if (CurLevel > 0 && floorModel!.Level >= floorModel.NestMessage.TargetLevel)
        {
            ShowUpgradeHint(false);
            ShowUpgradingHint(false);
            selectHint.Show(null, entityRoot!);
        }
        else if (floorModel!.Level >= floorModel.RealLevel)
        {
            ShowUpgradeHint(showHint);
        }
    }

    private void ShowEffects(int level)
    {
        foreach (var effect in new[] { manager!.completeEffect, level > 0 ? manager.firstCompleteEffect : null })
        {
            if (effect != null)
            {
                ParticlePool.Instance?.CreateFx(effect, Object.Position);
            }
        }
    }

    /// <summary>Main buildings have a table of their own.</summary>
    private FloorData? GetRow(string id) => GameDataSet.Instance.GetFloorData(id, manager!.buildingType == FloorBuildingType.MainBuilding);
}
