using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Balance;

/// <summary>
/// What the world does between two taps, without the world: people collect, build and fetch things, turrets put zombies
/// to sleep, night falls.
/// </summary>
internal sealed class Household(RulesGame game)
{
    /// <summary>Seconds outdoors and back.</summary>
    private const double Errand = 12;

    private const int MushroomEvery = 60;
    private const int SackmanEvery = 60;
    private const int BurgerEvery = 90;
    private const int GoldenMushroomsOfTen = 3;

    /// <summary>Who joins when a house is opened.</summary>
    private static readonly string[] Newcomers = ["Marlo", "Ombrak", "Nilo", "Fenn", "Dorle"];

    private static readonly TimeSpan DayLength = TimeSpan.FromMinutes(9);
    private static readonly TimeSpan NightLength = TimeSpan.FromMinutes(3);

    private readonly List<Resident> residents = [];
    private long second;

    /// <summary>Whether people sleep.</summary>
    public bool IsNight => IsMain && game.Player.TimeState.TimeRange == TimeRange.Night;

    /// <summary>The rooms of the house in which the player is.</summary>
    public IEnumerable<FloorItem> Rooms => game.Inventory.FloorItems.Values.Where(room => room.Type == FloorBuildingType.MainBuilding == IsMain);

    public int People => residents.Count;

    private bool IsMain => game.Player.LevelState.State == LevelState.InMain;

    /// <summary>Seconds from one room to another: the farm is low, all others have ladders, and more of them the more rooms stand.</summary>
    private double Way => House == CloverFarm.House ? 2.4 : 3 + (0.2 * Rooms.Count(static room => room.Level > 0));

    private Stretch Stretch => Road.Stretches.First(stretch => stretch.Id == Round.ItemID);

    private House House => IsMain ? Stretch.House : GullLight.House;

    private LevelData Round => game.Tables.GetLevelData(game.Player.LevelState.ItemID)!;

    /// <summary>A second passes.</summary>
    /// <param name="goesOut">Whether somebody is sent for what lies and stands outdoors.</param>
    /// <param name="standsStill">Only the clock goes on.</param>
    public void Live(bool goesOut, bool standsStill = false)
    {
        second++;
        game.Wait(seconds: 1);
        TurnClock();
        if (standsStill)
        {
            return;
        }

        Shoot();
        Welcome();
        if (IsNight)
        {
            return;
        }

        Collect();
        if (goesOut)
        {
            GoOut();
        }

        residents.ForEach(resident => resident.Work(1));
    }

    /// <summary>Has a level built that was paid for; the one with the least to do goes.</summary>
    public void Build(FloorItem room)
    {
        var ability = FloorSums.GetStep(room.ItemID, IsMain, room.Level)!;
        var seconds = Way + ability.UpgradeTime.GetValue(Math.Max(room.Level, 0));
        residents.MinBy(resident => (resident.Urgent, resident.Chores))!.Ask(CharacterActionType.UpgradeFloor, room, seconds, () => game.Ask(server => server.SyncFloorLevel(room.InstanceID)));
    }

    /// <summary>Everybody drops what he was about to do; what was paid for is built.</summary>
    public void Leave()
    {
        residents.Clear();
        foreach (var room in game.Inventory.FloorItems.Values.Where(room => room.RealLevel > room.Level).ToList())
        {
            game.Ask(server => server.SyncFloorLevel(room.InstanceID));
        }
    }

    public FloorData RowOf(FloorItem room) => game.Tables.GetFloorData(room.ItemID, IsMain)!;

    public FloorAbilityData AbilityOf(FloorItem room) => game.Tables.GetFloorAbilityData(RowOf(room).AbilityID)!;

    /// <summary>Whether what it waits for stands.</summary>
    public bool IsOpen(FloorItem room) => House.IsOpen(House.Rooms.First(each => each.Id == room.ItemID), needed => Rooms.First(each => each.ItemID == needed.Id).Level);

    /// <summary>Gold for the next level.</summary>
    public int PriceOf(FloorItem room) => FloorSums.GetPrice(room, room.Level)!.Value;

    private void TurnClock()
    {
        if (Round.TimeRefresh && RuleBook.Now - game.Player.TimeState.StartTime >= (IsNight ? NightLength : DayLength))
        {
            game.Ask(server => server.CheckGameTime());
        }
    }

    private void Welcome()
    {
        var joined = House.Rounds[IsMain ? Stretch.Round : 0].Joins is { } room && Rooms.First(each => each.ItemID == room.Id).Level > 0;
        foreach (var newcomer in Newcomers.Take(Round.Level).Concat(IsMain && joined ? ["Catherine"] : Array.Empty<string>()).Where(name => game.Inventory.CharacterItems[name].State == CharacterState.Lock))
        {
            game.Ask(server => server.UnlockCharacter(newcomer));
        }

        var people = IsMain ? Newcomers.Append("Catherine").Count(name => game.Inventory.CharacterItems[name].State == CharacterState.Unlock) : joined ? 3 : 2;
        while (residents.Count < people)
        {
            residents.Add(new Resident());
        }
    }

    /// <summary>Everybody goes to a room that has something to collect.</summary>
    private void Collect()
    {
        foreach (var room in Rooms.Where(room => room.Level > 0).ToList())
        {
            if (!FloorSums.HasEarned(room, game.Player) || residents.Exists(resident => resident.IsAskedTo(room.InstanceID)))
            {
                continue;
            }

            game.Ask(server => server.CheckFloorCollect(room.InstanceID));
            foreach (var resident in residents)
            {
                resident.Ask(CharacterActionType.Collect, room.InstanceID, Way + 1, () => game.Ask(server => server.CollectFloor(room.InstanceID)));
            }
        }
    }

    /// <summary>One turret sends 8 zombies a minute to sleep, more of them 12.</summary>
    private void Shoot()
    {
        var turrets = Rooms.Where(room => room.Level > 0 && RowOf(room).Type == FloorType.Attack).ToList();
        if (turrets.Count == 0 || second % (turrets.Count == 1 ? 15 : 10) != 0)
        {
            return;
        }

        var gold = turrets.Average(room => AbilityOf(room).AttributeValue.GetValue(room.Level - 1));
        game.Ask(server => server.SaveZombieMoney((long)(2 * gold)));
    }

    private void GoOut()
    {
        if (second % MushroomEvery == 0)
        {
            Fetch(second / MushroomEvery % 10 < GoldenMushroomsOfTen ? BranchMission.GoldMushroom : BranchMission.GetMushroom);
        }

        if (second % SackmanEvery == SackmanEvery / 2)
        {
            Fetch(BranchMission.GetBagZombie);
        }

        if (second % BurgerEvery == 0 && Round.Level > 1)
        {
            Fetch(BranchMission.Hamburger);
        }
    }

    private void Fetch(BranchMission what)
    {
        var round = Round;
        if (residents.MinBy(resident => (resident.Urgent, resident.Chores)) is { Urgent: 0 } free)
        {
            free.Ask(CharacterActionType.GetMushRoomReward, what, Errand, () => game.Ask(server => server.GetBranchMissionReward(round.Level, round.Round, what)));
        }
    }
}
