using System.Collections;
using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;
using Drossmere.Content.Characters;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Newtonsoft.Json;

namespace Drossmere.Game.Tests.Play;

/// <summary>
/// Goes along in every <see cref="WholeGame"/>, looks about once a second, and ends the test when something is wrong that
/// no player should see. A new kind of fault is a line in <see cref="LookAbout"/>. What a test brings about on purpose it
/// says by <see cref="Overlook"/>.
/// </summary>
public sealed class Watchman : IDisposable
{
    private readonly App app;
    private readonly int thread = Environment.CurrentManagedThreadId;
    private readonly List<string> overlooked = [];
    private readonly List<string> errors = [];
    private readonly Attention attention;

    /// <summary>For how many looks something has been wrong by now.</summary>
    private Dictionary<(object Who, string What), int> odd = [];
    private Dictionary<(object Who, string What), int> stillOdd = [];
    private double nextLook;

    public Watchman(App app)
    {
        this.app = app;
        attention = new Attention(app);
        Log.Written += Listen;
    }

    private static PlayerCharacter Player => PlayerCharacter.Instance;

    private static bool IsDay => CharacterEntityController.Instance is { StartEvacuate: false } people && !people.CheckSleeping(showToast: false);

    /// <summary>When something wanted to be read that nobody had asked for.</summary>
    public List<double> Uninvited => attention.Uninvited;

    /// <summary>Whether an error in the log ends the test.</summary>
    public bool ReadsLog { get; set; } = true;

    /// <summary>Says nothing of whatever has these words in it.</summary>
    public void Overlook(string words) => overlooked.Add(words);

    public void Dispose() => Log.Written -= Listen;

    /// <summary>Called after every frame.</summary>
    public void Look()
    {
        if (ReadsLog && errors.Find(error => !overlooked.Exists(error.Contains)) is { } told)
        {
            Call($"The log says: {told}");
        }

        attention.Listen();
        if (app.Scenes.Single<SceneSwitchController>() is not { IsLevelThere: true } || !Player.IsInitPlayerMsg)
        {
            return;
        }

        if (attention.Look() is { } overlap && !overlooked.Exists(overlap.Contains))
        {
            Call(overlap);
        }

        if (app.Clock.GameTime < nextLook)
        {
            return;
        }

        nextLook = app.Clock.GameTime + 1;
        LookAbout();
        (odd, stillOdd) = (stillOdd, odd);
        stillOdd.Clear();
    }

    private void LookAbout()
    {
        var hidden = attention.FindHidden();
        Note(app, "has something hidden:", 0, hidden != null, hidden);
        Note(TutorialManager.Instance, "has begun a lesson and shows nothing", 45, !TutorialManager.Instance.IsTutorialIdle() && ScreenManagerEx.Instance.AllClose() && !attention.IsTaught);
        foreach (var person in app.Scenes.FindAll<CharacterEntity>().Where(person => person.Object.ActiveInHierarchy))
        {
            var doing = person.animator.Alive()?.StateOf() ?? "";

            // A pet on a ladder has its back to the ground.
            Note(person, "does not stand upright", 3, doing is not ("Sleep" or "Climb") && !IsUpright(person.Object), doing);
            Note(person, "is not on the ground", 4, !IsOnGround(person), person.Object.Position);
        }

        foreach (var zombie in app.Scenes.FindAll<ZombieController>().Where(zombie => zombie.IsAwake))
        {
            Note(zombie, "does not stand upright", 4, !IsUpright(zombie.Object));
        }

        foreach (var room in ViewModelManager.Model<FloorViewModel>().FloorModelsDic.Values)
        {
            Note(room.NestData.ItemID, "is full, and nobody comes for the gold", 120, IsFull(room) && IsDay, goesOn: !IsSomebodyFree());
            Note(room.NestData.ItemID, "can be improved and takes no taps", 2, room.floorEntity.Alive() is { CanUpgrade: true, UpgradeState: FloorUpgradeState.MaxLevel });
        }

        var purse = new double[] { Player.Gold, Player.Diamond, Player.Exp, Player.Material, Player.BattleGold };
        foreach (var counter in app.Scenes.FindAll<CountUp>().Where(counter => counter.IsActiveAndEnabled && IsInPurse(counter)))
        {
            Note(counter, "does not show what the purse holds", 60, !purse.Contains(counter.Value), counter.Value);
        }

        var documents = DatabaseService.Instance;
        foreach (var (document, copy) in new (MarkableObject, MarkableObject)[]
        {
            (documents.Player, Player.PlayerMsg), (documents.Inventory, BagManager.Instance.InventoryMsg), (documents.State, GameStateManager.Instance.StateMsg),
        })
        {
            var difference = Difference(document, copy, copy.GetType().Name);
            Note(copy, "differs from its document", 3, difference != null, difference);
        }
    }

    /// <summary>Calls when something has been wrong for so many looks.</summary>
    /// <param name="seen">What tells more about it.</param>
    /// <param name="goesOn">Something else may be the reason now: the time does not count, but is not forgotten either.</param>
    private void Note(object who, string what, int seconds, bool isWrong, object? seen = null, bool goesOn = false)
    {
        if (!isWrong)
        {
            return;
        }

        var time = odd.GetValueOrDefault((who, what)) + (goesOn ? 0 : 1);
        stillOdd[(who, what)] = time;
        if (time > seconds && !overlooked.Exists($"{what} {seen}".Contains))
        {
            Call($"{who} {what} {seen}".TrimEnd());
        }
    }

    private void Call(string what)
    {
        var screens = ScreenManagerEx.Instance;
        var place = GameStateManager.Instance == null ? "" : Player.PlayerMsg.LevelState.ItemID;
        throw new InvalidOperationException($"{what}. {place}, {TimeSpan.FromSeconds((int)app.Clock.GameTime)} after the start, {Player.PlayerMsg.TimeState.TimeRange}; on the screen: {screens?.GetPeekStateName()} {MessageBoxManager.Instance.CurrentOpenMSG}");
    }

    private void Listen(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error && Environment.CurrentManagedThreadId == thread && App.IsRunning && App.Current == app)
        {
            errors.Add($"{entry.Text} {entry.Exception}");
        }
    }

    private static bool IsUpright(SceneObject body) => body.GetBelow<Figure>() is not { } figure || Vector3.TransformNormal(Vector3.UnitY, figure.PlaceOf(Limbs.Hips)) is var up && up.Y > up.Length() * 0.6f;

    private static bool IsOnGround(CharacterEntity person)
    {
        var height = person.Object.Position.Y;
        if (person.pathState == PathState.Outside)
        {
            // On the doorstep somebody may wait until a lesson is over.
            return App.Current.Scenes.Single<WalkableGround>() is not { } ground || height - ground.Object.Position.Y is > -0.5f and < 0.2f;
        }

        // On a ladder he is anywhere between two storeys.
        return person.PosInfo.onStair || person.HasPath || person.PosInfo.buildingName.Length == 0 || MathF.Abs(height - person.PosInfo.pos.Y) < 0.1f;
    }

    private static bool IsFull(FloorItemModel room) =>
        room is { CanProduct: true, Level: > 0 } && BagManager.BuidlingTypeSuitable(room.NestMessage.Type)
        && TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.Collect)
        && TimeUtility.Now - room.NestMessage.LastCollectTime > TimeSpan.FromSeconds(room.CoolDown);

    private static bool IsSomebodyFree() => CharacterEntityController.Instance is { } people && people.characters.Exists(person => person is { ActionQueue.Count: 0, LockAction: false, pathState: PathState.None });

    private static bool IsInPurse(CountUp counter)
    {
        for (var place = counter.Object; place != null; place = place.Parent)
        {
            if (place.Name == "Counters")
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>The first value that one side has and the other has not, looking at what is sent.</summary>
    private static string? Difference(object? document, object? copy, string path)
    {
        if (document is MarkableObject && copy is MarkableObject)
        {
            return PropertiesOf(copy.GetType()).Select(property => Difference(property.GetValue(document), property.GetValue(copy), $"{path}.{property.Name}")).FirstOrDefault(found => found != null);
        }

        if (document is IDictionary entries && copy is IDictionary others)
        {
            return entries.Count != others.Count
                ? $"{path} has {entries.Count} entries here and {others.Count} there"
                : entries.Keys.Cast<object>().Select(key => Difference(entries[key], others[key], $"{path}[{key}]")).FirstOrDefault(found => found != null);
        }

        return document is null or string or ValueType && !Equals(document, copy) ? $"{path} is {document} here and {copy} there" : null;
    }

    private static readonly ConcurrentDictionary<Type, PropertyInfo[]> Properties = new();

    private static PropertyInfo[] PropertiesOf(Type type) => Properties.GetOrAdd(type, static type =>
        [.. type.GetProperties().Where(property => !property.IsDefined(typeof(SavedOnlyAttribute)) && !property.IsDefined(typeof(JsonIgnoreAttribute)) && property.GetIndexParameters().Length == 0)]);
}
