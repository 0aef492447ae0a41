using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Scene;

/// <summary>
/// The first time in a level: the news from there, then the helicopter brings everybody, and whoever already lives there
/// says hello.
/// </summary>
public sealed class LevelBegin : Component, ILevelBegin
{
    private const string WaitsAnim = "LevelBegin";

    /// <summary>Seconds between two people on the ladder.</summary>
    private const float Distance = 0.3f;

    /// <summary>Seconds that the last of them needs for the ladder.</summary>
    private const float LadderTime = 1.6f;

    private const float CheerTime = 2;

    private CharacterEntity? newCharacter;

    /// <summary>The row of the level or branch level.</summary>
    public required string LevelID { get; init; }

    /// <summary>Who lives there already and joins; empty for nobody.</summary>
    public string unlockCharacterID { get; init; } = "";

    /// <summary>Whether people arrive by helicopter; else those who live there are at home already.</summary>
    public bool ComesByHelicopter { get; init; } = true;

    /// <summary>What the leader and the newcomer say without words.</summary>
    public IReadOnlyList<DialougeConfig> dialogueConfigs { get; init; } = [];

    /// <summary>What they say in words; empty for nothing.</summary>
    public string charactersDialogueID { get; init; } = "";

    /// <summary>News before the pictures from the level; empty for none.</summary>
    public string dialogue_1 { get; init; } = "";

    /// <summary>Pictures from the level, with news of their own.</summary>
    public LevelBeginTimeline? timeline { get; init; }

    /// <summary>News after the pictures.</summary>
    public string dialogue_2 { get; init; } = "";

    private static CharacterEntityController People => CharacterEntityController.Instance!;

    private static FloorEntityManagerController Buildings => FloorEntityManagerController.Instance!;

    private static DialogueViewModel Dialogues => ViewModelManager.Model<DialogueViewModel>();

    /// <summary>Those who arrive; the newcomer is there already.</summary>
    private IEnumerable<CharacterEntity> Travellers => ComesByHelicopter ? People.characters.Where(person => person != newCharacter) : [];

    public void Begin(Action onEnd) => StartRoutine(Play(onEnd));

    protected override void OnCreated() => SceneSwitchController.Instance.RegisterLevelBegin(this);

    protected override void OnDestroyed() => SceneSwitchController.Instance.UnRegisterLevelBegin(this);

    private IEnumerator<Wait> Play(Action onEnd)
    {
        LevelBgmController.Instance?.ResetBgm();
        var isNew = BagManager.Instance.CharacterItemModels.GetValueOrDefault(unlockCharacterID) is { Unlocked: false };
        if (isNew)
        {
            ClientService.Instance.ServerService?.UnlockCharacter(unlockCharacterID);
        }

        ClientService.Instance.ServerService?.CheckLevelNewFlag(PlayerCharacter.Instance.PlayerMsg.LevelState.State);
        Turns.Instance.Hold(nameof(LevelBegin));
        foreach (var person in Travellers)
        {
            person.LockAction = true;
            person.Object.Active = false;
        }

        yield return Wait.For(News(dialogue_1));
        yield return Wait.For(News(timeline.Alive()?.dialogueID ?? "", timeline));
        yield return Wait.For(News(dialogue_2));

        ScreenManagerEx.Instance.SetInputState(Object.Name, false);
        if (ComesByHelicopter)
        {
            yield return Wait.For(Arrive(isNew));
            yield return Wait.For(Cheer());
        }

        // The helicopter takes its screen away with it, and whatever lies over that.
        yield return Wait.Until(() => HelicopterController.Instance is not { State: not FlyState.Idle });
        ScreenManagerEx.Instance.SetInputState(Object.Name, true);
        yield return Wait.For(Talk());
        foreach (var person in Travellers)
        {
            person.LockAction = false;
            person.Object.Active = true;
        }

        SceneCameraController.Instance.ForceDistance(false, 0);
        Turns.Instance.Release(nameof(LevelBegin));
        onEnd();
        if (newCharacter.Alive() is { } member)
        {
            member.LockAction = false;
            People.RegisterCharacter(member, true);
            member.SetPathState(PathState.None);
        }
    }

    /// <summary>Goes on at once when there is nothing to tell.</summary>
    private static IEnumerator<Wait> News(string dialogueID, ITimeline? pictures = null)
    {
        var isOver = false;
        if (Dialogues.OpenNewsMenu(dialogueID, () => isOver = true, pictures))
        {
            yield return Wait.Until(() => isOver);
        }
    }

    /// <summary>The helicopter lands, and one after another climbs down and goes in, until the leader stands at his place.</summary>
    private IEnumerator<Wait> Arrive(bool isNew)
    {
        var hasLanded = false;
        HelicopterController.Instance?.CharacterComing(() => hasLanded = true, null);
        if (HelicopterController.Instance is not { CurEvacuateConfig.evacuatePointFloor: { } landing, State: FlyState.FlyIn } helicopter)
        {
            yield break;
        }

        foreach (var person in Travellers)
        {
            person.InitPosition(landing.posInt);
        }

        var main = Buildings.mainManager!;
        if (isNew && People.CreateCharacterEntity(unlockCharacterID, Object.Position) is { } member)
        {
            newCharacter = member;
            member.InitPosition(Buildings.npcIdlePoint);
            member.LockAction = true;
            member.SetBool(WaitsAnim, true);
        }

        yield return Wait.Until(() => hasLanded);
        var lead = People.LeadEntity.Alive() ?? Travellers.FirstOrDefault();
        var isThere = lead == null;
        main.idlePoints.Clear();
        main.idlePoints.AddRange([Buildings.npcIdlePoint, Buildings.leadIdlePoint]);
        foreach (var person in Travellers.ToList())
        {
            var goal = person == lead ? Buildings.leadIdlePoint : main.FindPathRandomPos(main.idlePoints, false);
            var first = helicopter.CharacterReversePaths[0];
            person.root.Position = first.pos;
            person.SetPath([.. helicopter.CharacterReversePaths, .. main.FindPath(landing.posInt, goal, force: true)], CharacterActionType.None, newPath: true);
            person.Object.Active = true;
            if (person == lead)
            {
                person.SetPathEndAction((_, _) => isThere = true);
            }

            yield return Wait.Seconds(Distance);
        }

        yield return Wait.Seconds(LadderTime);
        helicopter.FlyAway(openMsg: false);
        yield return Wait.Until(() => isThere);
    }

    private IEnumerator<Wait> Cheer()
    {
        if (newCharacter.Alive() is not { } member)
        {
            yield break;
        }

        member.SetBool(WaitsAnim, false);
        foreach (var person in People.characters.Append(member))
        {
            person.SetTrigger(CharacterEntity.Happy);
        }

        yield return Wait.Seconds(CheerTime);
    }

    /// <summary>In words if there are any, and with pictures over their heads.</summary>
    private IEnumerator<Wait> Talk()
    {
        var (isShown, isSaid) = (false, true);
        People.Dialouge(() => isShown = true, People.LeadEntity, newCharacter, dialogueConfigs);
        if (Dialogues.OpenCharacterDialogue(charactersDialogueID, () => isSaid = true))
        {
            isSaid = false;
            isShown = true;
        }

        yield return Wait.Until(() => isShown && isSaid);
    }
}
