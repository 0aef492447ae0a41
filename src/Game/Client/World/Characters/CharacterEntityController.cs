using System.Numerics;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Everybody who lives in the level: brings them in, gives them their jobs, sends them to bed and to the helicopter.</summary>
public sealed class CharacterEntityController : Component
{
    private const string emojiLockStr = "emojiLock";
    private const float NightToastTime = 4;
    private const float ArrivalTime = 2;

    private readonly List<Vec3PosInt> bornPoints = [];
    private readonly List<CharacterEntity> survivals = [];
    private readonly Dictionary<string, CharacterEntity> allCharacterDictionary = [];
    private Routine? goSleepTask;
    private Action? collectTutorial;

    public static CharacterEntityController? Instance => App.Current.Scenes.Single<CharacterEntityController>();

    public string path { get; init; } = "Character/";

    /// <summary>Who appears here: the people of the road, or those of the side trips.</summary>
    public CharacterType currentCharacterType { get; init; } = CharacterType.Main;

    /// <summary>What people say who stay when the helicopter leaves.</summary>
    public Template? GoodByeSprite { get; init; }

    /// <summary>Those who work.</summary>
    public List<CharacterEntity> characters { get; } = [];

    /// <summary>Pets and the like: they only stroll.</summary>
    public List<CharacterEntity> robots { get; } = [];

    /// <summary>Those in the house who came only for the helicopter.</summary>
    public IReadOnlyList<CharacterEntity> Survivals => survivals;

    public CharacterEntity? LeadEntity { get; set; }

    /// <summary>Nobody takes a job any more: the house is being left. Setting it forgets who had come for the flight before.</summary>
    public bool StartEvacuate
    {
        get;
        set
        {
            field = value;
            survivals.Clear();
        }
    }

    /// <summary>Whether the next helicopter takes everybody who lives here, not only those who came for it.</summary>
    public static bool IsLeaving => Level.State != LevelState.InMain || LevelRow is { ChapterChange: true };

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    private static LevelMessage Level => Player.LevelState;

    private static LevelData? LevelRow => GameDataSet.Instance.GetLevelData(Level.ItemID);

    private static bool HasNights => Level.State != LevelState.InBranch && LevelRow is { TimeRefresh: true };

    /// <summary>Brings in all who live here. At night they lie in bed.</summary>
    public void LoadCharacter()
    {
        characters.Clear();
        robots.Clear();
        allCharacterDictionary.Clear();
        FindBornPoints();
        foreach (var model in BagManager.Instance.CharacterItemModels.Values)
        {
            if (model.Unlocked && model.CharacterType == currentCharacterType && model.showInBranch && CreateCharacterEntity(model.ItemID, Vector3.Zero) is { } body)
            {
                allCharacterDictionary[model.ItemID] = body;
                body.InitPosition(GetRandomBornPoint());
                Register(body);
            }
        }

        if (HasNights)
        {
            SendToBed(rightNow: true);
        }
    }

    /// <summary>Somebody's body: the one that is here already, or a new one that nobody counts yet. None for somebody the player does not know.</summary>
    /// <param name="outDoor">Stands outside, where he finds his own way.</param>
    public CharacterEntity? CreateCharacterEntity(string itemID, Vector3 position, bool outDoor = false)
    {
        if (allCharacterDictionary.GetValueOrDefault(itemID).Alive() is { } known)
        {
            return known;
        }

        if (BagManager.Instance.CharacterItemModels.GetValueOrDefault(itemID) is not { } model
            || App.Current.Resources.Load<Template>(path + model.PrefabName) is not { } template
            || template.MakeAt(position, parent: Object).Get<CharacterEntity>() is not { } body)
        {
            return null;
        }

        body.buildingManager = FloorEntityManagerController.Instance?.mainManager;
        body.characterModel = model;
        body.InitSkill();
        model.characterEntity = body;
        body.SetPathState(outDoor ? PathState.Outside : PathState.None);
        return body;
    }

    public Vec3PosInt GetRandomBornPoint() => bornPoints.Count > 0 ? bornPoints[Dice.Next(bornPoints.Count)] : default;

    /// <summary>Takes in somebody who came later, once.</summary>
    public void RegisterCharacter(CharacterEntity characterEntity, bool unlock)
    {
        if (Register(characterEntity) && unlock)
        {
            characterEntity.UnlockCharacter();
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
            characters.ForEach(character => character.AddAction(actionType, buildingName, posInt, pathTarget));
            return true;
        }

        var idle = characters.FindAll(static character => character.ActionQueue.Count == 0);
        var chosen = idle.Count > 0 ? idle[Dice.Next(idle.Count)] : characters.MinBy(static character => (character.ActionQueue.Count(static job => JobQueue.IsUrgent(job.actionType)), character.ActionQueue.Count))!;
        chosen.AddAction(actionType, buildingName, posInt, pathTarget);
        return true;
    }

    /// <summary>The same for jobs outdoors.</summary>
    public bool AddCharacterAction(CharacterActionType actionType, IPathTarget pathTarget) => AddCharacterAction(actionType, "", default, pathTarget);

    /// <summary>Whether somebody is on his way to the gold of a room, or has it still to do.</summary>
    public bool IsAskedToCollect(string buildingName, Vec3PosInt posInt) => characters.Exists(character => character.ActionQueue.Any(action =>
        action.actionType == CharacterActionType.Collect && action.buildingName == buildingName && action.posInt == posInt));

    public bool AllCharactersInTask() => StartEvacuate || characters.TrueForAll(static character => character.ActionQueue.Count > 0);

    /// <summary>Whether the house sleeps; tells the player so if he wanted something.</summary>
    public bool CheckSleeping(bool showToast)
    {
        if (!HasNights || Player.TimeState.TimeRange != TimeRange.Night)
        {
            return false;
        }

        if (showToast && (ScreenManagerEx.Instance.AllClose() || ScreenManagerEx.Instance.GetPeekStateName() == ScreenStates.FloorMenu))
        {
            ToastController.Tell(nameof(TranslationID.AllSleeping));
        }

        return true;
    }

    /// <summary>Night has fallen, or morning has come.</summary>
    public void SetAllSleepState(bool sleep)
    {
        if (!sleep)
        {
            characters.ForEach(static character => character.CancelSleep());
            return;
        }

        foreach (var building in FloorEntityManagerController.Instance?.managers ?? [])
        {
            building.idlePoints.Clear();
        }

        SendToBed(rightNow: false);
    }

    /// <summary>Everybody gets up and drops what he is doing. Who is outdoors comes home first.</summary>
    public void PrepareEvacuate()
    {
        foreach (var character in characters)
        {
            character.CancelSleep();
            if (character.pathState is not (PathState.Outside or PathState.OnDoorPath))
            {
                character.CancelCurAction();
            }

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

    /// <summary>Lets two people talk in pictures; the player watches.</summary>
    public void Dialouge(Action? onEnd, CharacterEntity? lead, CharacterEntity? npc, IReadOnlyList<DialougeConfig> dialogueConfigList) =>
        StartRoutine(DialougeTask(onEnd, lead, npc, dialogueConfigList));

    /// <summary>Calls back when gold is next brought in, once.</summary>
    public void OnNextCollected(Action callback) => collectTutorial = callback;

    internal void NotifyCollected()
    {
        var told = collectTutorial;
        collectTutorial = null;
        told?.Invoke();
    }

    private bool Register(CharacterEntity body)
    {
        var list = body.characterModel?.CharacterCategory switch
        {
            CharacterCategory.Human => characters,
            CharacterCategory.Robot => robots,
            _ => null,
        };
        if (list?.Contains(body) == true)
        {
            return false;
        }

        list?.Add(body);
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

    private void SendToBed(bool rightNow)
    {
        goSleepTask?.Stop();
        goSleepTask = StartRoutine(PendingCheckAllSleepState(rightNow));
    }

    /// <summary>Waits until nothing important happens, then sends everybody to bed if it is still night.</summary>
    private IEnumerator<Wait> PendingCheckAllSleepState(bool rightNow)
    {
        yield return Wait.Until(() => !StartEvacuate && !SceneSwitchController.Instance.InLevelBegin);
        if (!CheckSleeping(showToast: false))
        {
            yield break;
        }

        characters.ForEach(character => character.GoSleep(rightNow));
        if (rightNow)
        {
            // Whoever comes home at night first sees what has come together meanwhile.
            yield return Wait.Seconds(ArrivalTime);
            Turns.Instance.Ask(this, TellOfNight, () => CheckSleeping(showToast: false));
        }
        else
        {
            TellOfNight();
        }
    }

    private static void TellOfNight() => ToastController.Instance.Show(Localization.Instance.Get(TranslationID.StopWhenSleep), NightToastTime);

    private static IEnumerator<Wait> DialougeTask(Action? onEnd, CharacterEntity? lead, CharacterEntity? npc, IReadOnlyList<DialougeConfig> lines)
    {
        ScreenManagerEx.Instance.SetInputState(emojiLockStr, false);
        if (lead != null && npc != null)
        {
            lead.SetRotation(npc.PosInfo.pos);
            npc.SetRotation(lead.PosInfo.pos);
        }

        foreach (var line in lines)
        {
            var speaker = line.speakerType switch
            {
                SpeakerType.Npc => npc,
                SpeakerType.Lead => lead,
                _ => null,
            };
            speaker.Alive()?.SetEmoji(line.emoji, line.emojiDuration);
            yield return Wait.Seconds(line.duration);
        }

        lead?.LockAction = false;
        npc?.LockAction = false;
        ScreenManagerEx.Instance.SetInputState(emojiLockStr, true);
        onEnd?.Invoke();
    }
}
