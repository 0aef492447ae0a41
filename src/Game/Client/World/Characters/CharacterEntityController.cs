using System.Numerics;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Core;
using Drossmere.Game.Core.Languages;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Everybody who lives in the level: brings them in, gives them their jobs and sends them to bed.</summary>
public sealed class CharacterEntityController : Component
{
    private const float NightToastTime = 3;

    private readonly List<Vec3PosInt> bornPoints = [];
    private readonly List<CharacterEntity> survivals = [];
    private Routine? goSleepTask;
    private Action? collectTutorial;

    public static CharacterEntityController? Instance => App.Current.Scenes.Single<CharacterEntityController>();

    public string path { get; init; } = "Character/";

    /// <summary>Who appears here: the people of the road, or those of the side trips.</summary>
    public CharacterType currentCharacterType { get; init; } = CharacterType.Main;

    /// <summary>Those who work.</summary>
    public List<CharacterEntity> characters { get; } = [];

    /// <summary>Pets and the like: they only stroll.</summary>
    public List<CharacterEntity> robots { get; } = [];

    public CharacterEntity? LeadEntity { get; set; }

    /// <summary>Nobody takes a job any more: the house is being left.</summary>
    public bool StartEvacuate
    {
        get;
        set
        {
            field = value;
            survivals.Clear();
        }
    }

    /// <summary>Those in the house who came only for the helicopter.</summary>
    public IReadOnlyList<CharacterEntity> Survivals => survivals;

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    /// <summary>Whether the next evacuation takes everybody to another house.</summary>
    public static bool IsLeaving => Player.LevelState.State != LevelState.InMain || GameDataSet.Instance.GetLevelData(Player.LevelState.ItemID) is { ChapterChange: true };

    private static bool HasNights => Player.LevelState.State != LevelState.InBranch && GameDataSet.Instance.GetLevelData(Player.LevelState.ItemID) is { TimeRefresh: true };

    /// <summary>Brings in all who live here.</summary>
    public void LoadCharacter()
    {
        characters.Clear();
        robots.Clear();
        FindBornPoints();
        foreach (var model in BagManager.Instance.CharacterItemModels.Values)
        {
            if (model.Unlocked && model.NestData.Type == currentCharacterType && IsOfBranch(model) && CreateCharacterEntity(model.ItemID, Vector3.Zero) is { } body)
            {
                body.InitPosition(GetRandomBornPoint());
                Register(body);
            }
        }

        CheckAllSleepState();
    }

    /// <summary>Makes somebody's body; none for somebody the player does not know.</summary>
    public CharacterEntity? CreateCharacterEntity(string itemID, Vector3 position, bool outDoor = false)
    {
        if (BagManager.Instance.CharacterItemModels.GetValueOrDefault(itemID) is not { } model
            || App.Current.Resources.Load<Template>(path + model.NestData.PrefabName) is not { } template
            || template.MakeAt(position, parent: Object).Get<CharacterEntity>() is not { } body)
        {
            return null;
        }

        body.buildingManager = FloorEntityManagerController.Instance?.mainManager;
        body.characterModel = model;
        model.characterEntity = body;
        body.SetPathState(outDoor ? PathState.Outside : PathState.None);
        return body;
    }

    public Vec3PosInt GetRandomBornPoint() => bornPoints.Count > 0 ? bornPoints[Random.Shared.Next(bornPoints.Count)] : default;

    /// <summary>Takes in somebody who came later, once.</summary>
    public void RegisterCharacter(CharacterEntity characterEntity, bool unlock)
    {
        if (Register(characterEntity) && unlock)
        {
            characterEntity.characterModel?.UnlockCharacter();
        }
    }

    public void UnregisterCharacter(CharacterEntity characterEntity)
    {
        characters.Remove(characterEntity);
        robots.Remove(characterEntity);
    }

    /// <summary>Gives a job to somebody idle, or else to the least busy; gold is fetched by everybody. False when nobody takes it.</summary>
    public bool AddCharacterAction(CharacterActionType actionType, string buildingName, Vec3PosInt posInt, IPathTarget? pathTarget = null)
    {
        if (characters.Count == 0 || StartEvacuate || actionType is CharacterActionType.None or CharacterActionType.Evacuate or CharacterActionType.Sleep)
        {
            return false;
        }

        if (actionType == CharacterActionType.Collect)
        {
            foreach (var character in characters)
            {
                character.AddAction(actionType, buildingName, posInt, pathTarget);
            }

            return true;
        }

        var idle = characters.FindAll(character => character.ActionQueue.Count == 0);
        var chosen = idle.Count > 0 ? idle[Random.Shared.Next(idle.Count)] : characters.MinBy(character => character.ActionQueue.Count)!;
        chosen.AddAction(actionType, buildingName, posInt, pathTarget);
        return true;
    }

    /// <summary>The same for jobs outdoors.</summary>
    public bool AddCharacterAction(CharacterActionType actionType, IPathTarget pathTarget) => AddCharacterAction(actionType, "", default, pathTarget);

    public bool AllCharactersInTask() => StartEvacuate || characters.TrueForAll(character => character.ActionQueue.Count > 0);

    /// <summary>Whether the house sleeps; tells the player so if he wanted something.</summary>
    public bool CheckSleeping(bool showToast)
    {
        if (!HasNights || Player.TimeState.TimeRange != TimeRange.Night)
        {
            return false;
        }

        if (showToast && ScreenManagerEx.Instance is { } screens && (screens.AllClose() || screens.GetPeekStateName() == ScreenStates.FloorMenu))
        {
            ToastController.Instance?.Show(Localization.Instance.Get(TranslationID.AllSleeping));
        }

        return true;
    }

    /// <summary>Night has fallen, or morning has come.</summary>
    public void SetAllSleepState(bool sleep)
    {
        if (sleep)
        {
            foreach (var building in FloorEntityManagerController.Instance?.managers ?? [])
            {
                building.idlePoints.Clear();
            }

            SendToBed(rightNow: false);
            return;
        }

        goSleepTask?.Stop();
        foreach (var character in characters)
        {
            character.CancelSleep();
        }
    }

    /// <summary>Everybody gets up and drops what he is doing.</summary>
    public void PrepareEvacuate()
    {
        foreach (var character in characters)
        {
            character.CancelSleep();
            character.CancelCurAction();
            character.RemoveAllAction();
        }
    }

    /// <summary>Sends everybody aboard, if they are to leave this house for good.</summary>
    public void Evacuate()
    {
        if (IsLeaving)
        {
            characters.ForEach(static character => character.Evacuate());
            robots.ForEach(static robot => robot.Evacuate());
        }
    }

    public void SurvivalsEvacuate() => survivals.ToList().ForEach(static survivor => survivor.Evacuate());

    public void AddSurvival(CharacterEntity characterEntity)
    {
        if (!survivals.Contains(characterEntity))
        {
            survivals.Add(characterEntity);
        }
    }

    public void RemoveSurvival(CharacterEntity characterEntity) => survivals.Remove(characterEntity);

    /// <summary>Calls back when gold is next brought in, once.</summary>
    public void OnNextCollected(Action callback) => collectTutorial = callback;

    internal void NotifyCollected()
    {
        var told = collectTutorial;
        collectTutorial = null;
        told?.Invoke();
    }

    protected override void OnStarted() => Player.TimeState.PropertyChanged += OnTimeChanged;

    protected override void OnDestroyed() => Player.TimeState.PropertyChanged -= OnTimeChanged;

    private static bool IsOfBranch(CharacterItemModel model) =>
        model.NestData.Type == CharacterType.Main
        || GameDataSet.Instance.GetLevelBranchData(Player.LevelBranchState.ItemID) is not { BranchCharacters.Count: > 0 } branch
        || branch.BranchCharacters.Contains(model.ItemID);

    private void OnTimeChanged(object sender, string? name)
    {
        if (name == nameof(TimeMessage.TimeRange) && HasNights)
        {
            SetAllSleepState(Player.TimeState.TimeRange == TimeRange.Night);
        }
    }

    private bool Register(CharacterEntity body)
    {
        var list = body.characterModel?.CharacterCategory switch
        {
            CharacterCategory.Human => characters,
            CharacterCategory.Robot => robots,
            _ => null,
        };
        if (list == null || list.Contains(body))
        {
            return false;
        }

        list.Add(body);
        LeadEntity = body.characterModel!.IsLead ? body : LeadEntity;
        return true;
    }

    /// <summary>People first stand on the bare floors that can be walked on.</summary>
    private void FindBornPoints()
    {
        bornPoints.Clear();
        bornPoints.AddRange(BagManager.Instance.InventoryMsg.FloorItems.Values
            .Where(floor => floor.Level == 0 && BagManager.BuidlingTypeSuitable(floor.Type) && FloorEntityManagerController.Instance?.CheckBlack(floor.BuildingName, floor.Pos) == false)
            .Select(floor => floor.Pos));
    }

    private void CheckAllSleepState()
    {
        if (HasNights)
        {
            SendToBed(rightNow: true);
        }
    }

    private void SendToBed(bool rightNow)
    {
        goSleepTask?.Stop();
        goSleepTask = StartRoutine(GoToBed(rightNow));
    }

    /// <summary>Waits until nothing important happens, then sends everybody to bed if it is still night.</summary>
    private IEnumerator<Wait> GoToBed(bool rightNow)
    {
        yield return Wait.Until(() => !StartEvacuate && SceneSwitchController.Instance is not { InLevelBegin: true });
        if (Player.TimeState.TimeRange != TimeRange.Night)
        {
            yield break;
        }

        ToastController.Instance?.Show(Localization.Instance.Get(TranslationID.StopWhenSleep), NightToastTime);
        foreach (var character in characters)
        {
            character.GoSleep(rightNow);
        }
    }
}
