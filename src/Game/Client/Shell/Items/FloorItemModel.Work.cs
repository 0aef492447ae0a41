using Drossmere.Core;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>What people do on a floor, improve it and fetch its gold, and what follows when its record changes.</summary>
public sealed partial class FloorItemModel
{
    private bool firstBuild;
    private bool wasCollectTaught;

    /// <summary>Somebody is on his way to improve the floor.</summary>
    public void StartUpgrade()
    {
        floorEntity.Alive()?.StartUpgrade(Level);
        var price = UpgradeCost;
        if (IsUnbuilt)
        {
            firstBuild = true;
            ClientService.Instance.ServerService?.UpgradeFloorLevel(InstanceID, sync: true);
        }

        PlayerCharacter.Instance.RegisterAdvance(price, this);
        NotifyAllPropertiesChanged();
    }

    /// <summary>The work is done: now the server hears of it, unless it has built the bare room already.</summary>
    public void CompleteUpgrade()
    {
        if (firstBuild)
        {
            firstBuild = false;
            floorEntity.Alive()?.BaseFloorCompleted();
        }
        else if (!IsUnbuilt)
        {
            ClientService.Instance.ServerService?.UpgradeFloorLevel(InstanceID, NestMessage.Type == FloorBuildingType.OtherBuilding);
        }

        NotifyAllPropertiesChanged();
        screen.DelaySortItemModels();
    }

    /// <summary>Whoever was to do the work will not. A bare room that is paid for stands all the same.</summary>
    public void CancelUpgrade()
    {
        SetCharacterModel(null);
        if (firstBuild)
        {
            CompleteUpgrade();
        }
        else
        {
            RefuseUpgrade();
        }
    }

    /// <summary>The server has refused: the price is free again and the floor can be tried once more.</summary>
    internal void RefuseUpgrade()
    {
        PlayerCharacter.Instance.UnregisterAdvance(this);
        floorEntity.Alive()?.CompleteUpgrade(Level, false);
        floorEntity.Alive()?.CheckUpgradeState(false);
        NotifyAllPropertiesChanged();
    }

    /// <summary>Has the paid level shown.</summary>
    public void SyncLevel() => ClientService.Instance.ServerService?.SyncFloorLevel(InstanceID);

    public void SetCharacterModel(CharacterItemModel? character)
    {
        CharacterModel = character;
        NotifyPropertyChanged(nameof(CharacterModel));
        NotifyPropertyChanged(nameof(ShowProgress));
    }

    /// <summary>Once a second: sends people for the gold when it is time.</summary>
    public void CheckCollectState()
    {
        if (!IsHere || !CanProduct || Level <= 0 || SceneSwitchController.Instance.InLevelBegin)
        {
            return;
        }

        if (!wasCollectTaught)
        {
            wasCollectTaught = TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.Collect);
            return;
        }

        if (NestMessage.CollectState == CollectState.CanCollect)
        {
            // After a start, or after everybody dropped his jobs, the gold waits and nobody knows of it.
            if (CharacterEntityController.Instance?.IsAskedToCollect(NestMessage.BuildingName, NestMessage.Pos) == false)
            {
                RquestCollect();
            }
        }
        else if (FloorSums.HasEarned(NestMessage, Player))
        {
            ClientService.Instance.ServerService?.CheckFloorCollect(InstanceID);
        }
    }

    /// <summary>Sends everybody for the gold; false when nobody can go.</summary>
    public bool RquestCollect() =>
        CanProduct && CharacterEntityController.Instance?.AddCharacterAction(CharacterActionType.Collect, NestMessage.BuildingName, NestMessage.Pos) == true;

    /// <summary>Once a second: asks whether the troublemaker is back.</summary>
    public void CheckDevilRewardState()
    {
        if (ShowDevilReward)
        {
            TutorialManager.Instance.TryNotifyTutorial(GuideStepType.IntroWeapon);
        }

        if (NestData.DevilReward && IsHere && Level > 0 && NestMessage.ShootState != ShootDevilState.CanShoot
            && GameDataSet.Instance.devilRewradDictionary.GetValueOrDefault(Player.LevelState.ItemID) is { } devil
            && TimeUtility.Now - NestMessage.LastShootDevil > TimeSpan.FromSeconds(devil.CoolDown))
        {
            ClientService.Instance.ServerService?.CheckDevilReward(InstanceID);
        }
    }

    private void OnRecordChanged(object sender, string? name)
    {
        if (!IsHere)
        {
            return;
        }

        switch (name)
        {
            case nameof(FloorItem.Level):
                PlayerCharacter.Instance.UnregisterAdvance(this);
                ShowLevel();
                LoadUnlockMission();
                break;
            case nameof(FloorItem.RealLevel):
                PlayerCharacter.Instance.UnregisterAdvance(this);
                LoadCurUpgradeRewrad();
                if (Level != RealLevel)
                {
                    floorEntity.Alive()?.CompleteUpgrade(Level, true);
                    SetHintActive(true, true);
                }

                break;
            case nameof(FloorItem.CollectState):
                floorEntity.Alive()?.ShowCollectState();
                return;
        }

        NotifyAllPropertiesChanged();
        screen.DelaySortItemModels();
    }

    /// <summary>The building shows the level that the player has now seen.</summary>
    private void ShowLevel()
    {
        if (floorEntity.Alive() is not { } floor)
        {
            return;
        }

        floor.CompleteUpgrade(Level, Level < RealLevel);
        if (firstBuild)
        {
            // The bare room is a building site until the work is done.
            floor.StartUpgrade(Level);
        }

        // Before the hint is hidden, since the points fly from it.
        if (Level > 0 && NestMessage.Type == FloorBuildingType.MainBuilding && ScreenManagerEx.Instance.GetPeekStateName() is ScreenStates.MainMenu or ScreenStates.FloorMenu)
        {
            FlyCompletionTrigger.Invoke(PlayableAction.Play);
        }

        SetHintActive(NestData.DevilReward, false);
    }
}
