/*
 * Lets the people of a house work, collect, sleep and walk, and checks them by their queues of
 * actions, their path states and the names of their animations. Most tests start from Village,
 * which opens the second house, restarts the game and stops zombies and pets so that gold comes
 * from what is tested. State lives twice, in the client's models and in the rules of the local
 * server: changes to the rules' inventory are made inside `rules.Run` and reach the client through
 * SaveAndSync, so the game has to run a little before they are looked at.
 */
using System.Numerics;
using Drossmere.Content.Characters;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Play;

/// <summary>What people do all day, with the real rules and the real houses.</summary>
public sealed class DailyLifeTests
{
    /// <summary>
    /// Looked up at each use: after a restart it gives the people of the new game, while bodies
    /// kept in variables belong to the old one.
    /// </summary>
    private static CharacterEntityController People => CharacterEntityController.Instance!;

    private static Developer Developer => LocalServerService.Instance.Rules.Developer;

    private static long Gold => PlayerCharacter.Instance.Gold;

    [Fact]
    public void AnOrderMakesSomebodyWalkClimbHammerAndStrollOn()
    {
        using var game = WholeGame.WithMarlo();
        Developer.GMAddGold(10_000);
        var (marlo, beds) = (People.LeadEntity!, Floor("FarmBeds"));
        Order(game, beds);
        // The second "Walk" is the stretch from the ladder to the room. Doings leaves out "Idle"
        // and joins repeats, so pauses on the way do not matter.
        Assert.Equal(["Walk", "Climb", "Walk", "Build"], Doings(game, marlo, until: () => beds.Level == 0 && !beds.IsUpgrading));

        Order(game, beds);
        // The second order shows in RealLevel; Level is still 0 at the end of the test.
        game.Until(() => beds.RealLevel == 1, seconds: 60);
        // He must have nothing left to do before his place is noted, or the change of place below
        // could still belong to the order and not to a stroll.
        game.Until(() => marlo.pathState == PathState.None && marlo.ActionQueue.Count == 0, seconds: 60);
        var place = marlo.PosInfo.posInt;
        game.Until(() => marlo.PosInfo.posInt != place);
        Assert.Equal(0, beds.Level);
    }

    [Fact]
    public void EverybodyFetchesTheGoldOfARoom()
    {
        using var game = Village("Catherine", "Ombrak");
        var hut = FloorModels().First(floor => floor is { CanProduct: true, Level: > 0 });
        // Starts from a room at rest and empty queues, so that no earlier collection is paid after
        // `before` was read.
        game.Until(() => hut.NestMessage.CollectState == CollectState.CoolDown && People.characters.TrueForAll(body => body.ActionQueue.Count == 0), seconds: 120);
        game.Run(0.2);
        var before = Gold;
        // First all must have the job at once, then none may have any. Waiting for empty queues
        // alone would succeed immediately.
        game.Until(() => People.characters.TrueForAll(body => body.ActionQueue.Any(job => job.actionType == CharacterActionType.Collect)), seconds: 60);
        game.Until(() => People.characters.TrueForAll(body => body.ActionQueue.Count == 0), seconds: 60);
        game.Run(0.2);
        // Each person brings the full income once: with Marlo and two others, three times
        // AttributeIncome.
        Assert.Equal(before + (hut.AttributeIncome * People.characters.Count), Gold);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0.5)]
    public void ARoomRestsBetweenCollectionsAndHalfAsLongWithTheBoostForIt(bool boosted, double share)
    {
        using var game = Village("Catherine");
        // Set for the client and for the rules, so that both reckon with the same date. Ten
        // minutes outlast the two waits of at most 120 s below; a date one minute ago means no
        // boost.
        PlayerCharacter.Instance.PlayerMsg.AdbuffState.CutTimeCostDate = LocalServerService.Instance.Rules.Player.AdbuffState.CutTimeCostDate =
            TimeUtility.Now.AddMinutes(boosted ? 10 : -1);
        // The room with the longest rest, where half and whole differ most clearly against the
        // tolerance of 1.1 s.
        var room = FloorModels().Where(floor => floor is { CanProduct: true, Level: > 0 }).MaxBy(floor => floor.AbilityData!.CoolDown.GetValue(0))!;
        // The rest has to be seen first: a room that could be collected from at the beginning
        // would otherwise be measured from a collection long ago.
        game.Until(() => room.NestMessage.CollectState == CollectState.CoolDown, seconds: 120);
        game.Until(() => room.NestMessage.CollectState == CollectState.CanCollect, seconds: 120);

        var rested = TimeUtility.Now - room.NestMessage.LastCollectTime;

        // Levels count from 1 and the values from 0, hence Level - 1. The room may be up to 1.1 s
        // late but not early: with a cool-down of 60 s and the boost, 30 to 31.1 s pass.
        Assert.InRange(rested.TotalSeconds - (share * room.AbilityData!.CoolDown.GetValue(room.Level - 1)), 0, 1.1);
    }

    /// <summary>Such rooms look like all others.</summary>
    [Fact]
    public void ATapOnARoomAtWhichNothingCanBeDoneIsAnswered()
    {
        using var game = Village();
        var rules = LocalServerService.Instance.Rules;
        var done = Floor("HaltBeds");
        // Raises the room to its target in the rules' inventory, so that no upgrade is left.
        // `done` is the client's model and learns of it through the sync.
        rules.Run(() =>
        {
            var room = rules.Inventory.FloorItems[done.InstanceID];
            room.Level = room.RealLevel = room.TargetLevel;
            rules.SaveAndSync(Document.Inventory);
        });
        game.Run(1);
        Assert.True(game.TapWorld(done.ItemID).Run(0.3).Sees("Sleeping Car: all done for now. Just look at it!"));
        Assert.True(game.TapWorld(FloorModels().First(static floor => floor is { TargetLevel: <= 0, IsUnbuilt: true }).ItemID).Run(0.3).Sees("You can't build this room yet"));
    }

    [Fact]
    public void NoBadgeCountsRoomsWhileAllSleep()
    {
        using var game = Village();
        int Rooms() => RedPointViewModel.Current!.GetRedPointNumber(RedPointType.BuildFloor);
        var byDay = Rooms();
        // Without a badge by day, the 0 at night would prove nothing.
        Assert.True(byDay > 0);
        Developer.GMChangeDayTime();
        game.Run(1);
        Assert.Equal(0, Rooms());
        // The same command turns night back into day, and the count must return to what it was.
        Developer.GMChangeDayTime();
        game.Run(1);
        Assert.Equal(byDay, Rooms());
    }

    [Fact]
    public void AtNightEverybodySleepsInAPlaceOfHisOwnAlsoAfterARestart()
    {
        // Three others and Marlo make the four that AllAsleep asks for; change both together.
        var game = Village("Catherine", "Ombrak", "Nilo");
        Developer.GMChangeDayTime();
        game.Until(AllAsleep, seconds: 60);
        AssertOwnBeds();
        Assert.True(FirefliesAreOut());
        // An upgrade asked for at night must not put a job into a sleeper's queue.
        game.Tap("Floors").Run(1).Tap("Upgrade").Run(1);
        Assert.DoesNotContain(People.characters.SelectMany(body => body.ActionQueue), job => job.actionType == CharacterActionType.UpgradeFloor);

        game = game.Restart();
        // Ten seconds instead of sixty: after a restart they should be asleep almost at once and
        // not first look for a bed.
        game.Until(AllAsleep, seconds: 10);
        AssertOwnBeds();
        // The name of the animation says nothing about the posture, so after another second the
        // limbs themselves are measured.
        game.Run(1);
        Assert.All(People.characters, body => Assert.True(IsLying(body)));
        Developer.GMChangeDayTime();
        game.Until(() => People.characters.TrueForAll(body => body.animator!.StateOf() != "Sleep"), seconds: 5);
        // It is enough that one of them sets out; the others may stand about for a while.
        game.Until(() => People.characters.Exists(body => body.HasPath), seconds: 5);
        Assert.False(FirefliesAreOut());
        game.Run(1);
        Assert.DoesNotContain(People.characters, IsLying);
        game.Dispose();

        bool FirefliesAreOut() => game.App.Scenes.FindObject("Fireflies")!.ActiveInHierarchy;

        // The count in the pattern matters, because TrueForAll is also true for an empty list.
        static bool AllAsleep() => People.characters is { Count: 4 } sleepers && sleepers.TrueForAll(body => body.animator!.StateOf() == "Sleep");

        // Whoever lies has his head less than 0.1 above his hips.
        static bool IsLying(CharacterEntity body) => HeightOf(body, Limbs.Head) - HeightOf(body, Limbs.Hips) < 0.1f;

        static float HeightOf(CharacterEntity body, int joint) => body.Object.GetBelow<Figure>()!.PlaceOf(joint).Translation.Y;

        // As many different places as people: two in one bed would make the second number smaller.
        static void AssertOwnBeds() => Assert.Equal(People.characters.Count, People.characters.Select(body => body.PosInfo.posInt).Distinct().Count());
    }

    [Fact]
    public void NobodySlidesFliesWalksBackwardsOrMarchesOnTheSpot()
    {
        using var game = Village("Catherine", "Ombrak", "Nilo", "Fenn");
        var places = People.characters.ToDictionary(body => body, body => body.Object.Position);
        // Odd frames in a row for each body; one natural frame sets the count back to 0.
        var oddFrames = People.characters.ToDictionary(body => body, _ => 0);
        // 7,200 frames of 1/60 s, two minutes of game time.
        for (var frame = 0; frame < 60 * 120; frame++)
        {
            game.App.Frame(1 / 60.0);
            foreach (var body in People.characters)
            {
                var step = body.Object.Position - places[body];
                places[body] = body.Object.Position;
                // Steps up to 0.002 count as standing still, which is 0.12 a second at 60 frames.
                var (moves, climbs, doing) = (step.Length() > 0.002f, MathF.Abs(step.Y) > 0.002f, body.animator!.StateOf());
                // Moving and a moving animation must go together, height may change only while
                // climbing, and a level step must point forward. Somebody who plays "Walk" and
                // moves against his Forward gets a negative product and so an odd frame.
                var isNatural = moves == (doing is "Walk" or "Run" or "Climb") && (!climbs || doing == "Climb") && (!moves || climbs || Vector3.Dot(step, body.Object.Forward) > 0);

                // It takes a moment to turn round or to stop.
                oddFrames[body] = isNatural ? 0 : oddFrames[body] + 1;
                // Fifteen odd frames in a row, a quarter of a second, are too many.
                Assert.True(oddFrames[body] < 15, $"{body} moves by {step} while it plays {doing}");
            }
        }
    }

    [Fact]
    public void MarloWearsWhatIsFoundInTheToyWorks()
    {
        using var game = Village();
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() =>
        {
            var toys = rules.Inventory.FloorItems.Values.First(static floor => floor.ItemID == "HaltToys");
            // Puts the room on the index of its last gift and its target one higher, so that a
            // single order earns that gift. Were the last one at index 3, the room would go from 3
            // to 4.
            toys.Level = toys.RealLevel = Floor(toys.ItemID).NestData.RewardIDs.FindLastIndex(static gift => gift.Length > 0);
            toys.TargetLevel = toys.Level + 1;
            rules.SaveAndSync(Document.Inventory);
        });
        Developer.GMAddGold(100_000_000);
        game.Run(0.1);
        Order(game, Floor("HaltToys"));
        // The find comes after the building is done, so a player who answers what comes up carries
        // the game there.
        new HastyPlayer(game).PlayUntil(() => game.Sees("Look what I found!"), minutes: 3);
        game.Tap("Take it").Run(1);
        Assert.Equal("PotHat", People.LeadEntity!.characterModel!.Head.ItemID);
    }

    [Fact]
    public void SomebodyGoesOutForAMushroomAndIsPaidWhenHeIsBackInside()
    {
        using var game = Village();
        // Village was called without others, so nobody but Marlo can take the job.
        var marlo = People.characters[0];
        var mushroom = new SceneObject("Mushroom") { Position = TestMushroom.Place }.Add<TestMushroom>();
        var gold = Gold;
        Assert.True(People.AddCharacterAction(CharacterActionType.GetMushRoomReward, mushroom));
        game.Until(() => marlo.pathState == PathState.Outside, seconds: 30);
        game.Until(() => marlo.animator!.StateOf() == "Work", seconds: 30);
        Assert.InRange(Vector3.Distance(marlo.Object.Position, TestMushroom.Place), 0, 0.5f);
        game.Until(() => mushroom.IsDestroyed, seconds: 5);
        // Reaching the mushroom destroys it, but the pay is to wait: at this moment he is still
        // outside and OnEnd has not been called.
        Assert.Equal((PathState.Outside, false), (marlo.pathState, mushroom.IsPaid));
        game.Until(() => mushroom.IsPaid, seconds: 30);
        game.Run(0.2);
        Assert.True(Gold > gold);
        Assert.False(marlo.pathState == PathState.Outside || marlo.attackTool!.Active);

        // Gone before anybody comes: he turns round at the door.
        var second = new SceneObject("Mushroom") { Position = TestMushroom.Place }.Add<TestMushroom>();
        People.AddCharacterAction(CharacterActionType.GetMushRoomReward, second);
        // Destroyed before a frame has run, so Target is already null when he sets out and the job
        // must end in OnCancel.
        SceneObject.Destroy(second.Object);
        game.Until(() => second.WasGivenUp, seconds: 30);

        // Perhaps he fetches the gold of a room first.
        game.Until(() => marlo is { pathState: PathState.None, HasPath: false, ActionQueue.Count: 0 } && marlo.buildingManager!.GetPathPos(marlo.PosInfo.posInt, out var place)
            && Vector3.Distance(place, marlo.Object.Position) < 0.02f, seconds: 30);
    }

    [Fact]
    public void APetFallsFromTheSkyAndIsThePlayersOnceItStands()
    {
        // Not built with Village, which has Crumpet met beforehand; here the pet must still be
        // unknown to fall.
        var game = WholeGame.WithMarlo();
        Developer.GMLoadLevel(2);
        ClientService.Instance.ServerService!.CheckLevelNewFlag(LevelState.InMain);
        game.Run(1);
        game = game.Restart();
        var crumpet = BagManager.Instance.CharacterItemModels["Crumpet"];
        game.Until(() => game.Listened() && crumpet.characterEntity != null);
        // The body is there before the pet is unlocked, and it begins more than 5 up in the air.
        Assert.True(crumpet.characterEntity!.Object.Position.Y > 5);
        game.Until(() => crumpet.Unlocked, seconds: 20);
        Assert.Equal("Crumpet", Assert.Single(People.robots).Object.Name);
        Assert.Equal(PathState.None, crumpet.characterEntity.pathState);

        game = game.Restart();
        // Checked without running on: the pet that was won is there at once and no second one
        // comes.
        Assert.Single(People.robots);
        game.Dispose();
    }

    /// <summary>The second house after its opening, with Marlo and others in it.</summary>
    private static WholeGame Village(params string[] others)
    {
        // Crumpet is met too, so that no pet falls into the tests. It counts among the robots,
        // which is why the people are just the others and Marlo.
        var game = WholeGame.WithMarlo().Meet([.. others, "Crumpet"]);
        Developer.GMLoadLevel(2);
        // Marks the opening of the house as seen. The restart must come after this and after the
        // level, as it builds the game from what was saved.
        ClientService.Instance.ServerService!.CheckLevelNewFlag(LevelState.InMain);
        Developer.GMAddGold(10_000);
        game.Run(1);
        game = game.Restart();
        Assert.Equal(others.Length + 1, People.characters.Count);

        // Nobody earns anything by chasing zombies away or with burgers.
        CreateEnemy.Instance!.Enabled = false;
        People.robots.ForEach(static pet => pet.skill?.Pause());
        return game;
    }

    private static IEnumerable<FloorItemModel> FloorModels() => ViewModelManager.Model<FloorViewModel>().FloorModelsDic.Values;

    private static FloorItemModel Floor(string id) => FloorModels().First(floor => floor.NestData.ItemID == id);

    private static void Order(WholeGame game, FloorItemModel floor)
    {
        // An order may have to wait, for instance until the gold just given has arrived; the
        // command is then executed directly, without a tap.
        game.Until(() => floor.UpgradeCommand.CanExecute());
        floor.UpgradeCommand.Execute();
    }

    /// <summary>What somebody does, one thing after another.</summary>
    private static List<string> Doings(WholeGame game, CharacterEntity body, Func<bool> until)
    {
        var seen = new List<string>();
        // Looks once per check of the condition and notes the animation before asking `until`, so
        // the last one is not lost. "Walk", "Idle", "Walk", "Climb" becomes "Walk", "Climb".
        game.Until(
            () =>
            {
                var doing = body.animator!.StateOf();
                if (doing != "Idle" && doing != seen.LastOrDefault())
                {
                    seen.Add(doing);
                }

                return until();
            },
            seconds: 60);
        return seen;
    }

    /// <summary>Something to fetch before the gate.</summary>
    private sealed class TestMushroom : Component, IPathTarget
    {
        public static readonly Vector3 Place = new(2, 0, 7);

        /// <summary>
        /// Being paid is noted by OnEnd and not by OnReached, so a test can tell the two moments
        /// apart.
        /// </summary>
        public TestMushroom() => OnEnd = () => IsPaid = true;

        public bool IsPaid { get; private set; }

        public bool WasGivenUp { get; private set; }

        /// <summary>
        /// Null once the mushroom is destroyed, which tells whoever is on his way that there is
        /// nothing left to fetch.
        /// </summary>
        public SceneObject? Target => IsDestroyed ? null : Object;

        public BranchMission BranchMission => BranchMission.GetMushroom;

        public CharacterItemModel? ItemModel { get; set; }

        public string? RewardIcon => null;

        public Action? OnEnd { get; set; }

        public void OnReached() => SceneObject.Destroy(Object);

        public void OnCancel() => WasGivenUp = true;
    }
}
