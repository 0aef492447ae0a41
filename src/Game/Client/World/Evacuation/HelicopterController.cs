using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.Screens.Comment;
using Drossmere.Game.Client.Screens.Community;
using Drossmere.Game.Client.Screens.Evacuation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using System.Globalization;

namespace Drossmere.Game.Client.World.Evacuation;

/// <summary>
/// The level's helicopter. At the end of a round it calls survivors to the house, keeps the player bombing the tide
/// while it waits, takes everybody aboard and flies off; at the start of a new level it brings the people.
/// </summary>
public sealed class HelicopterController : Component
{
    private const string FlyInAnim = "FlyIn";
    private const string WaitAnim = "Wait";
    private const float ResumeDelay = 0.5f;

    /// <summary>Whoever does not drop pillows by himself within so many seconds is shown how.</summary>
    private const float LessonDelay = 3;

    /// <summary>Nobody needs so many seconds into the house or aboard: whoever does is stuck somewhere.</summary>
    private const float Patience = 90;

    private int totalEvacuateNum;
    private Action? completedCallBack;

    public static HelicopterController? Instance => App.Current.Scenes.Single<HelicopterController>();

    /// <summary>How many come from outside for a flight.</summary>
    public int survivorNum { get; init; } = 4;

    public double flyInDuration { get; init; } = 6;

    public double flyOutDuration { get; init; } = 5;

    public IReadOnlyList<EvacuateConfig> evacuateConfigs { get; init; } = [];

    /// <summary>What moves and is seen of it only while it flies.</summary>
    public required SceneObject model { get; init; }

    public required Animator animator { get; init; }

    /// <summary>The steps from the floor into the cabin.</summary>
    public IReadOnlyList<SceneObject> steps { get; init; } = [];

    public bool IsBranch { get; init; }

    public FlyState State { get; private set; }

    public EvacuateConfig? CurEvacuateConfig { get; private set; }

    /// <summary>From the floor into the cabin.</summary>
    public IReadOnlyList<PathPosInfo> CharacterPaths => CurEvacuateConfig is { } place
        ? [.. steps.Select(step => place.Start with { pos = step.Position, rotEuler = new(0, Turning.Yaw(step.Rotation), 0), onStair = true })]
        : [];

    /// <summary>From the cabin to the floor.</summary>
    public IReadOnlyList<PathPosInfo> CharacterReversePaths => CurEvacuateConfig is { } place ? [.. CharacterPaths.Reverse(), place.Start] : [];

    /// <summary>How many are aboard.</summary>
    public int EvacuateNum { get; private set; }

    /// <summary>How many of those who were called have reached the house.</summary>
    public int GoInHouseNum { get; private set; }

    /// <summary>The player is being shown how to bomb.</summary>
    public static bool DoingTutorial => TutorialManager.Instance.InTutorialStage(ConditionTutorialStage.EvacuateBomb);

    /// <summary>The player is being offered more bombs; everything waits for him.</summary>
    public bool AddBulletAdsShow { get; set; }

    /// <summary>More bombs were handed out in this tide: it goes on for a while.</summary>
    public bool HadAddBullet { get; set; }

    /// <summary>People go aboard: the bombing is over.</summary>
    public bool SurvivorHadLeave { get; set; }

    private static CharacterEntityController? People => CharacterEntityController.Instance;

    /// <summary>The player is reading or deciding, and nobody hurries him.</summary>
    private bool IsPlayerBusy => AddBulletAdsShow || !TutorialManager.Instance.IsTutorialIdle();

    /// <summary>Ends a round: the whole story up to the fly-away, then <paramref name="onEvacuateCompleted"/>.</summary>
    public void StartEvacuate(Action? onReach, Action? onEvacuateCompleted)
    {
        if (State != FlyState.Idle || !Prepare(IsBranch ? 1 : PlayerCharacter.Instance.PlayerMsg.LevelState.Round))
        {
            return;
        }

        completedCallBack = onEvacuateCompleted;
        var leaving = CharacterEntityController.IsLeaving && People is { } people ? people.characters.Count + people.robots.Count : 0;
        (totalEvacuateNum, EvacuateNum, GoInHouseNum) = (survivorNum + leaving, 0, 0);
        (SurvivorHadLeave, HadAddBullet) = (false, false);
        ShowBoarded();
        StartRoutine(Evacuate(onReach));
    }

    /// <summary>Brings the people who begin a level.</summary>
    public void CharacterComing(Action onReach, Action? onComplete)
    {
        if (State == FlyState.Idle && Prepare(EvacuateConfig.ChapterStart))
        {
            completedCallBack = onComplete;
            StartRoutine(Arrive(onReach));
        }
    }

    public void FlyAway(bool openMsg) => StartRoutine(Leave(openMsg));

    /// <summary>Somebody has gone aboard.</summary>
    public void EvacuateSuccess()
    {
        EvacuateNum++;
        ShowBoarded();
        if (EvacuateNum == survivorNum)
        {
            People?.Evacuate();
        }

        if (EvacuateNum == totalEvacuateNum && State == FlyState.Waiting)
        {
            TakeOff();
        }
    }

    /// <summary>Somebody who was called is in the house.</summary>
    public void CountInHouse() => GoInHouseNum++;

    /// <summary>Lets the player drop pillows, or stops him.</summary>
    public void SwitchClickExplosion(bool active)
    {
        if (ClickExplosion.Instance is { } bombs)
        {
            bombs.Object.Active = active && !IsBranch;
            if (bombs.Object.Active)
            {
                After(LessonDelay, static () => TutorialManager.Instance.TryNotifyTutorial(GuideStepType.HintBomb));
            }
        }
    }

    /// <summary>Goes on a moment after a box has closed, so that the tap on its button drops nothing.</summary>
    public void OpenDelayClickExplosion() => After(ResumeDelay, static () => ClickExplosion.Instance?.Stop = false);

    /// <summary>The player has taken the reward: the round is over.</summary>
    public void OnMessageBox()
    {
        ScreenManagerEx.Instance.PopState();
        CreateSurvival.Instance?.ReleaseSurvivor();
        CreateEnemy.Instance?.SendTideHome();
        CreateEnemy.Instance?.RefreshZombie();
        UserCommentController.Instance.OfferAfterLevel();
        ViewModelManager.Model<DiscordViewModel>().InviteAfterLevel();
        Complete();
    }

    protected override void OnCreated() => model.Active = false;

    protected override void OnDestroyed() => App.Current.Get<RenderWorld>().IsCrowded = false;

    private IEnumerator<Wait> Evacuate(Action? onReach)
    {
        CurEvacuateConfig!.Speak(!IsBranch);
        CreateSurvival.Instance?.StartMission(survivorNum);
        yield return Wait.For(Await(() => GoInHouseNum >= survivorNum));
        if (!IsBranch)
        {
            StartRoutine(EvacuationTide.Run(this));
        }

        yield return Wait.For(Arrive(onReach));
        if (survivorNum == 0)
        {
            People?.Evacuate();
        }

        while (EvacuateNum < totalEvacuateNum && State == FlyState.Waiting)
        {
            var aboard = EvacuateNum;
            yield return Wait.For(Await(() => EvacuateNum > aboard));
            if (EvacuateNum == aboard)
            {
                Log.Error($"Nobody comes aboard any more: {aboard} of {totalEvacuateNum} are there");
                FetchLatecomers();
            }
        }
    }

    /// <summary>Waits for people, but not for ever.</summary>
    private IEnumerator<Wait> Await(Func<bool> areThere) => Await(areThere, Patience);

    /// <summary>Waits for something, at most so many seconds in which the player can play.</summary>
    internal IEnumerator<Wait> Await(Func<bool> isOver, double patience)
    {
        for (var left = patience; left > 0 && !isOver(); left -= IsPlayerBusy ? 0 : Clock.FrameTime)
        {
            yield return Wait.Frame;
        }
    }

    /// <summary>Takes in those who do not find their way; when there is nobody to be found, it leaves.</summary>
    private void FetchLatecomers()
    {
        CharacterEntity[] late = People switch
        {
            null => [],
            { Survivals: [_, ..] survivors } => [.. survivors],
            var people when CharacterEntityController.IsLeaving => [.. people.characters.Concat(people.robots).Where(static person => person.Object.Active)],
            _ => [],
        };
        foreach (var person in late)
        {
            person.GoAboard(this);
        }

        if (late.Length == 0)
        {
            TakeOff();
        }
    }

    /// <summary>Those who stay go back to their work.</summary>
    private void TakeOff()
    {
        People?.characters.ForEach(static character => character.LockAction = false);
        FlyAway(openMsg: !IsBranch);
    }

    private IEnumerator<Wait> Arrive(Action? onReach)
    {
        State = FlyState.FlyIn;
        model.Active = true;
        animator.Set(FlyInAnim, true);
        yield return Wait.Seconds(flyInDuration);
        yield return Wait.Until(() => !DoingTutorial);
        State = FlyState.Waiting;
        animator.Set(WaitAnim, true);
        onReach?.Invoke();
    }

    private IEnumerator<Wait> Leave(bool openMsg)
    {
        State = FlyState.FlyOut;
        animator.Set(WaitAnim, false);
        animator.Set(FlyInAnim, false);
        yield return Wait.Seconds(flyOutDuration);
        State = FlyState.Idle;
        App.Current.Get<RenderWorld>().IsCrowded = false;
        model.Active = false;
        CurEvacuateConfig?.Speak(false);
        CurEvacuateConfig?.Focus(false);
        SwitchClickExplosion(false);
        LevelBgmController.Instance?.ResetBgm();
        if (openMsg)
        {
            if (ClickExplosion.Instance?.StartChangeMethod() != true)
            {
                OnMessageBox();
            }

            yield break;
        }

        ScreenManagerEx.Instance.PopState();
        Complete();
    }

    /// <summary>Calls back at most once, whatever the callback starts.</summary>
    private void Complete()
    {
        var completed = completedCallBack;
        completedCallBack = null;
        completed?.Invoke();
    }

    /// <summary>Hides the interface and turns to where the helicopter will land.</summary>
    private bool Prepare(int round)
    {
        CurEvacuateConfig = evacuateConfigs.FirstOrDefault(config => config.round == round) ?? (evacuateConfigs is [var first, ..] ? first : null);
        if (CurEvacuateConfig is not { } config)
        {
            Log.Error($"No place for the helicopter in round {round}");
            return false;
        }

        Object.Position = config.evacuatePointFloor.position + config.offset;
        Object.Rotation = Turning.FromDegrees(config.euler);
        ScreenManagerEx.Instance.PushState(ScreenStates.EmptyMenu);
        config.Focus(true);
        return true;
    }

    private void ShowBoarded() => ViewModelManager.Model<BombRewardViewModel>().SurvivalNumber = string.Create(CultureInfo.InvariantCulture, $"{EvacuateNum}/{totalEvacuateNum}");
}
