using System.Globalization;
using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Core;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Effects;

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

    /// <summary>Length of the clip that fills the basket of a room, at full speed.</summary>
    private const float CoolDownClip = 0.667f;

    private List<string> entityIDs = [];
    private SceneObject? curEntity;
    private Animator? prefabAnimator;
    private SceneObject? upgradeHint;
    private SceneObject? selectHint;
    private SceneObject? upgradingHint;
    private SceneObject? completeHint;
    private string lastTrigger = "";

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

    /// <summary>Which of the two tables its rows stand in.</summary>
    private bool IsMainFloor => manager!.buildingType == FloorBuildingType.MainBuilding;

    /// <summary>Shows the level that the record has; false when the floor has none.</summary>
    public bool Initialize()
    {
        if (BagManager.Instance.GetFloorEntity(manager!.buildingName, posInt) is not { } model || GameDataSet.Instance.GetFloorData(itemID, IsMainFloor) is not { } row)
        {
            return false;
        }

        var bare = GameDataSet.Instance.GetFloorData(row.BaseFloorID, IsMainFloor);
        entityIDs = [bare!.PrefabNames[0], .. row.PrefabNames];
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
                EndCD();
                break;
            case CollectState.CoolDown:
                SetCD(model.CoolDown);
                StartCD();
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
        if (floorModel is not { } model || UpgradeState is FloorUpgradeState.Upgrading or FloorUpgradeState.MaxLevel)
        {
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
            GameAudioManager.Instance?.PlaySingleAudio(AudioName.BuildCompleted);
        }
    }

    /// <summary>The bare room takes the place of its building site.</summary>
    public void BaseFloorCompleted()
    {
        CompleteUpgrade(CurLevel, showComplete: false);
        GameAudioManager.Instance?.PlaySingleAudio(AudioName.BuildCompleted);
        SetLevel(CurLevel, init: true);
        ShowEffects(CurLevel);
    }

    public void ShowUpgradeHint(bool show)
    {
        Mark(ref upgradeHint, show, manager!.GetBuildHint(floorModel!.ViewContentType));
        if (upgradeHint != null && upgradeHintConfigs.FirstOrDefault(config => config.targetLevel == CurLevel) is { } place)
        {
            upgradeHint.LocalPosition = place.offset;
        }
    }

    /// <summary>The marker of the chosen floor is only hidden, since the player taps back and forth.</summary>
    public void ShowSelectHint(bool show)
    {
        if (show || selectHint.Alive() is not { } hint)
        {
            Mark(ref selectHint, show, manager!.selectHint);
        }
        else
        {
            hint.Active = false;
        }
    }

    public void ShowUpgradingHint(bool show) => Mark(ref upgradingHint, show, manager!.upgradingHint);

    public void ShowCompleteHint(bool show) => Mark(ref completeHint, show, manager!.completeHint);

    /// <summary>Lets the basket fill in so many seconds.</summary>
    public void SetCD(float time) => prefabAnimator.Alive()?.Set("Speed", CoolDownClip / time);

    public void StartCD() => SetTrigger("StartCD");

    public void EndCD() => SetTrigger("EndCD");

    /// <summary>The floor that must first be improved before this one can reach a level.</summary>
    public FloorEntity? NeedAdvanceFloor(int level) => Unmet(level).FirstOrDefault()?.targetEntity;

    /// <summary>What a level still needs, as a picture with a number; none when nothing is known of it.</summary>
    public string? GetUpgradeOption(int level) => FindOption(level) is { } option
        ? string.Create(CultureInfo.InvariantCulture, $"<color=\"#00000000\"><quad name={option.IconName} size=65 offsety=-6 scale=1 mode=1 /></color> X {option.Count}")
        : null;

    /// <summary>The picture of what a level still needs, and the building where it is to be done.</summary>
    public string? GetUpgradeOptionIconName(int level, out string buildingName)
    {
        var option = FindOption(level);
        buildingName = option?.BuildingName ?? "";
        return option is { } found ? string.Format(CultureInfo.InvariantCulture, found.IconName, found.Count) : null;
    }

    /// <summary>How many choices the bare room offers at a level.</summary>
    public int GetBaseFloorOptionCount(int level) => OptionAt(level)?.OptionCount ?? 0;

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

        prefabAnimator = curEntity.GetBelow<Animator>(includeInactive: true);
        lastTrigger = "";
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
        targetLevel >= 0 && targetLevel <= floorModel!.NestMessage.TargetLevel && targetLevel < entityIDs.Count &&
        upgradeConfigs.Where(config => config.targetLevel == targetLevel).All(config =>
            BagManager.Instance.GetFloorEntity(config.targetEntity.manager!.buildingName, config.targetEntity.posInt) is not { } other || other.Level >= config.targetEntityLevel);

    private void CheckHintPrefab(bool showHint)
    {
        if (CurLevel > 0 && floorModel!.Level >= floorModel.NestMessage.TargetLevel)
        {
            ShowUpgradeHint(false);
            ShowUpgradingHint(false);
            Mark(ref selectHint, false, null);
        }
        else if (floorModel!.Level >= floorModel.RealLevel)
        {
            ShowUpgradeHint(showHint);
        }
    }

    /// <summary>Hangs a marker on the floor, or gives it back.</summary>
    private void Mark(ref SceneObject? marker, bool show, Template? template)
    {
        var pool = ParticlePool.Instance;
        if (!show)
        {
            if (marker.IsAlive())
            {
                pool?.RecycleFx(marker);
            }

            marker = null;
            return;
        }

        marker = marker.Alive() ?? (template == null ? null : pool?.CreateFx(template, entityRoot!));
        if (marker != null)
        {
            marker.Active = true;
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

    private void SetTrigger(string trigger)
    {
        if (prefabAnimator.Alive() is not { } animator)
        {
            return;
        }

        if (lastTrigger.Length > 0 && lastTrigger != trigger)
        {
            animator.ResetTrigger(lastTrigger);
        }

        animator.Set(trigger);
        lastTrigger = trigger;
    }

    private IEnumerable<FloorUpgradeConfig> Unmet(int level) =>
        upgradeConfigs.Where(config => config.targetLevel == level && config.targetEntityLevel > 0 && config.targetEntityLevel > config.targetEntity.CurLevel);

    private LevelBaseOption? OptionAt(int level) =>
        manager!.BuildingConfigDictionary.GetValueOrDefault(posInt)?.baseFloorOptions.LastOrDefault(option => option.level == level);

    /// <summary>The first floor that is not far enough yet; without one, the bare rooms that must be built.</summary>
    private (string IconName, int Count, string BuildingName)? FindOption(int level)
    {
        foreach (var config in Unmet(level))
        {
            var other = config.targetEntity;
            if (GameDataSet.Instance.GetFloorData(other.itemID, other.IsMainFloor) is { } row)
            {
                return (row.IconName[Math.Min(row.IconName.Count, config.targetEntityLevel) - 1], 1, other.manager!.buildingName);
            }
        }

        if (manager!.BuildingConfigDictionary.GetValueOrDefault(posInt) is not { baseFloorOptions.Length: > 0 })
        {
            return null;
        }

        var bare = GameDataSet.Instance.GetFloorData(floorModel!.NestData.BaseFloorID, IsMainFloor);
        return (bare?.IconName.FirstOrDefault() ?? "", OptionAt(level)?.OptionCount ?? 1, manager.buildingName);
    }
}
