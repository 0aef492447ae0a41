/*
 * Runs a timed mission in which patients queue at the house and one doctor treats them in turn. A
 * Doctor must have registered before StartSaveSurvivorMission, which sends him to his place and
 * starts Run. Run shows the introduction, creates the patients, waits for the queue and then
 * treats whoever is first in survivalInstances until the list or the time is used up. Meanwhile
 * OnUpdate counts timeLeft down and turns taps into speed, but only while startTreatment is set.
 * The mission counts as running until ResetMission clears the shared state.
 */
using System.Globalization;
using System.Numerics;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Screens.Rescue;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Rescue;

/// <summary>Patients run to the house, and the doctor treats as many of them as he can before the time is over; taps make him faster.</summary>
public sealed class SaveSurvivorController : Component
{
    /// <summary>
    /// The input is switched off and on under this same key, so both calls must use it.
    /// </summary>
    private const string InputKey = "SaveSurvivorMission";
    private const double LookTime = 2;
    private const double IntroTime = 3;

    /// <summary>Nobody takes longer to the house, unless he is stuck; then he is not waited for.</summary>
    private const double Patience = 25;

    private static readonly Vector3 DoctorsSide = new(0.38f, 0, 0);

    /// <summary>
    /// In the order of creation; the first is the one being treated, and he leaves the list only
    /// when he is well.
    /// </summary>
    private readonly List<Survival> survivalInstances = [];
    private Doctor? doctor;
    /// <summary>
    /// Stays set after Run has ended, which keeps a second mission from starting until
    /// ResetMission.
    /// </summary>
    private bool isRunning;
    private bool isDoctorReady;
    private bool startTreatment;
    private int moveOverSurvivorNumber;
    private float timeLeft;
    /// <summary>
    /// Moves between 1 and maxSpeed, and is handed to the doctor and to the first patient alike.
    /// </summary>
    private float treatSpeed = 1;
    private Routine? speedDownTask;
    private SceneObject? broughtAlong;

    public static SaveSurvivorController? Instance => App.Current.Scenes.Single<SaveSurvivorController>();

    /// <summary>Where the doctor treats his patients: they stand on the left of what he has brought along, he on the right.</summary>
    public required FloorEntity treatmentPoint { get; init; }

    /// <summary>What he needs for it.</summary>
    public required Template trolley { get; init; }

    public FocusTarget focusTarget { get; init; } = new();

    /// <summary>What the camera looks at meanwhile, and from how far away.</summary>
    public Vector3 focusCenter { get; init; }

    public float focusDistance { get; init; }

    public required IReadOnlyList<Template> survivalPrefabs { get; init; }

    public required IReadOnlyList<Vector3> createPosition { get; init; }

    /// <summary>Where they queue before the door, the first one first.</summary>
    public required IReadOnlyList<Vector3> queue { get; init; }

    /// <summary>Seconds between two of them.</summary>
    public float creatTime { get; init; } = 0.5f;

    /// <summary>
    /// How many patients are created, and also how many must stand in the queue before the
    /// treatment begins.
    /// </summary>
    public int limitNumber { get; init; } = 10;

    public float maxSpeed { get; init; } = 2;

    public float perUpSpeed { get; init; } = 0.5f;

    public float speedDownDelay { get; init; } = 1;

    /// <summary>Seconds for all of them.</summary>
    public int saveTimer { get; init; } = 45;

    /// <summary>How many are well again.</summary>
    public int GetRewardCount { get; private set; }

    private static RescueSurvivorViewModel? Screen => ViewModelManager.Instance.GetViewModel<RescueSurvivorViewModel>();

    private static ScreenManagerEx Screens => ScreenManagerEx.Instance;

    /// <summary>
    /// Called by the doctor himself when he starts; a later one takes the place of an earlier one.
    /// </summary>
    public void RegisterDoctor(Doctor somebody) => doctor = somebody;

    /// <summary>A patient stands in the queue.</summary>
    public void CountSurvivorNumber() => moveOverSurvivorNumber++;

    /// <summary>Without a doctor nobody comes.</summary>
    public void StartSaveSurvivorMission()
    {
        if (isRunning || doctor.Alive() is not { } healer || PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InMain)
        {
            return;
        }

        isRunning = true;

        // At once: whatever else waits for its turn must wait for the end of this.
        Screens.PushState(ScreenStates.EmptyMenu);
        // He walks while the introduction plays; Run looks at isDoctorReady only after the last
        // patient has been created.
        healer.PrepareTreatment(treatmentPoint, DoctorsSide, () => isDoctorReady = true);
        broughtAlong = trolley.MakeAt(treatmentPoint.position, parent: Object);
        StartRoutine(Run(healer));
    }

    /// <summary>Gives the scene back.</summary>
    public void ResetMission()
    {
        // Run works on the list that is emptied below, so it has to stop first.
        StopRoutines();
        CreateEnemy.Instance?.isCreateZomie = true;
        // Only those not treated in time are left here; the others were sent home by Run.
        foreach (var patient in survivalInstances)
        {
            patient.RunHome(createPosition[0]);
        }

        survivalInstances.Clear();
        SceneObject.Destroy(broughtAlong);
        // Run does this at its own end; here it also frees him when the mission stops earlier.
        doctor.Alive()?.TreatmentCompleted();
        (isRunning, isDoctorReady, startTreatment, moveOverSurvivorNumber, GetRewardCount, treatSpeed, speedDownTask) = (false, false, false, 0, 0, 1, null);
        SceneCameraController.Instance.ForceDistance(false, 0);
        SceneCameraController.Instance.SetFocusTarget(new FocusTarget { duration = (float)LookTime });
        FloorEntityManagerController.Instance?.mainManager?.Focus(false);
    }

    protected override void OnDestroyed()
    {
        // The mission may end while Tell still has the input switched off, so it is switched on
        // again here.
        if (isRunning)
        {
            Screens.SetInputState(InputKey, true);
            Screen?.Leave();
        }
    }

    protected override void OnUpdate()
    {
        if (!startTreatment)
        {
            return;
        }

        // Rounded up, so the text changes only with a whole second: from 44.01 to 43.99 it goes
        // from 45 to 44, and 0 appears only when nothing is left.
        var before = (int)MathF.Ceiling(timeLeft);
        timeLeft = MathF.Max(0, timeLeft - Clock.FrameTime);
        if ((int)MathF.Ceiling(timeLeft) != before)
        {
            Screen?.RefreshTimerText((int)MathF.Ceiling(timeLeft));
        }

        // Only the frame in which the first touch begins counts, so holding a finger down gives a
        // single step.
        if (App.Current.Input.Touches is [{ Phase: TouchPhase.Began }, ..])
        {
            SetSpeed(MathF.Min(maxSpeed, treatSpeed + perUpSpeed));
            // Each tap starts the delay afresh; without this, several routines would slow him down
            // at once.
            speedDownTask?.Stop();
            speedDownTask = StartRoutine(SlowDown());
        }
    }

    private IEnumerator<Wait> Run(Doctor healer)
    {
        yield return Wait.For(Tell());
        Screen?.Begin(saveTimer);
        for (var number = 0; number < limitNumber; number++)
        {
            Create(number);
            yield return Wait.Seconds(creatTime);
        }

        // Counted from the last patient created. When it is over, the treatment begins with
        // whoever is there.
        var latest = Clock.GameTime + Patience;
        yield return Wait.Until(() => (moveOverSurvivorNumber >= limitNumber && isDoctorReady) || Clock.GameTime > latest);
        (timeLeft, startTreatment) = (saveTimer, true);
        Screen?.ShowProcess = true;
        Screen?.Doctor = healer.Model;
        while (survivalInstances is [var patient, ..] && timeLeft > 0)
        {
            patient.GoBackToTreatment(treatmentPoint, -DoctorsSide, () => healer.StartTreatment(() => patient.EndTreatment(treatmentPoint)));
            // SetSpeed reaches only the first in the list, so a patient who has just moved up
            // needs the present speed here.
            patient.SetSpeed(treatSpeed);
            // When the time runs out first, he stays in the list uncounted, the loop ends, and
            // ResetMission sends him home.
            yield return Wait.Until(() => patient.IsTreated || timeLeft <= 0);
            if (patient.IsTreated)
            {
                survivalInstances.RemoveAt(0);
                // The count is read before it goes up: with 3 places the first three go to 0, 1
                // and 2, and the fourth to 0 again.
                patient.RunHome(createPosition[GetRewardCount % createPosition.Count]);
                GetRewardCount++;
                Screen?.SurvivalNumber = GetRewardCount.ToString(CultureInfo.InvariantCulture);
                GameAudioManager.Instance.PlaySingleAudio(AudioName.GetDiamond);
            }
        }

        // Stops the countdown and the taps before the reward is shown.
        startTreatment = false;
        healer.TreatmentCompleted();
        // The count must be passed on before ResetMission, which sets it back to zero.
        Screen?.OpenReward(GetRewardCount);
    }

    /// <summary>The camera goes to the house, the news tell who is coming, and everything else leaves the stage.</summary>
    private IEnumerator<Wait> Tell()
    {
        Screens.SetInputState(InputKey, false);
        var camera = SceneCameraController.Instance;
        camera.FoucsCenterMoveTo(focusCenter, rightNow: false);
        camera.ForceDistance(true, focusDistance);
        camera.SetFocusTarget(focusTarget);
        yield return Wait.Seconds(LookTime);
        CreateEnemy.Instance?.ReleaseAllZombies();
        var isTold = false;
        // When the news cannot be opened, its callback is not waited for, and the mission goes on
        // at once.
        if (ViewModelManager.Model<DialogueViewModel>().OpenNewsMenu(Config.BranchSaveNew, () => isTold = true))
        {
            yield return Wait.Until(() => isTold);
        }

        Screens.SetInputState(InputKey, true);
        MessageBoxManager.Instance.Open(ScreenStates.RescueMessageBox);
        GameAudioManager.Instance.PlaySingleAudio(AudioName.Help);
        yield return Wait.Seconds(IntroTime);
        MessageBoxManager.Instance.CloseIfOpen(ScreenStates.RescueMessageBox);
    }

    /// <summary>Neither faces nor places repeat before all had their turn.</summary>
    private void Create(int number)
    {
        // Each list wraps on its own: with 4 faces and 3 places, number 5 gets face 1 at place 2.
        var somebody = survivalPrefabs[number % survivalPrefabs.Count].MakeAt(SceneCameraController.OutOfSight(createPosition[number % createPosition.Count]), parent: Object);
        var body = somebody.Get<CharacterEntity>()!;
        body.buildingManager = treatmentPoint.manager;
        body.SetPathState(PathState.Outside);
        var patient = somebody.Get<Survival>()!;
        (patient.target, patient.delayTime) = (queue[number % queue.Count], 0);
        survivalInstances.Add(patient);
    }

    private IEnumerator<Wait> SlowDown()
    {
        // Goes down one step after each delay: with the default values, from 2 to 1.5 after one
        // second and to 1 after another, where it ends.
        while (treatSpeed > 1)
        {
            yield return Wait.Seconds(speedDownDelay);
            SetSpeed(MathF.Max(1, treatSpeed - perUpSpeed));
        }
    }

    private void SetSpeed(float speed)
    {
        treatSpeed = speed;
        doctor.Alive()?.SetSpeed(speed);
        if (survivalInstances is [var patient, ..])
        {
            patient.SetSpeed(speed);
        }
    }
}
