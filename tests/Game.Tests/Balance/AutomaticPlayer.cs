using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Balance;

/// <summary>Plays from house to house through the requests that the screens send, and notes how long everything takes.</summary>
internal sealed class AutomaticPlayer(RulesGame game, Habits habits, Random dice)
{
    /// <summary>Nobody plays one round for longer.</summary>
    private const int Patience = 10 * 3600;

    /// <summary>After so many seconds in which he saved for something good he buys something cheap.</summary>
    private const int SavesFor = 120;

    private readonly Household house = new(game);
    private readonly BattlePlayer battles = new(game);
    private readonly Offers offers = new(game, habits.TakesOffers, dice);

    /// <summary>Seconds until he looks up again.</summary>
    private int busy;

    /// <summary>Seconds until he is done with what he was offered.</summary>
    private int taking;

    /// <summary>Whether he has set his mind on what pays back soonest.</summary>
    private bool reckons = habits.Reckons == 1;

    public AutomaticPlayer(RulesGame game, Habits habits) : this(game, habits, Luck.Dice())
    {
    }

    public int RoundsPlayed { get; private set; }

    private IEnumerable<FloorItem> OpenRooms => house.Rooms.Where(room => room.RealLevel < room.TargetLevel);

    /// <summary>What each step costs that the round still asks for; bare rooms are no steps.</summary>
    public IReadOnlyList<int> StepsLeft => [.. OpenRooms.SelectMany(room => Enumerable.Range(Math.Max(room.RealLevel, 0), room.TargetLevel - Math.Max(room.RealLevel, 0)).Select(level => house.AbilityOf(room).UpgradeCost.GetValue(level)))];

    private double Addition => 1 + house.Rooms.Sum(room => Effect(room, ModifyDataType.IncomeAddition));

    /// <summary>Plays the current round to its end and moves on.</summary>
    public Pace PlayRound()
    {
        var pace = new Pace(game.Player.LevelState.ItemID) { Brought = game.Player.Gold };

        // At first he wants something new soon.
        reckons = habits.Reckons == 1;
        Play(pace, () => game.Player.LevelState.CompletionState == CompletionState.Completed);
        pace.Gold = game.Player.Gold;
        MoveOn();
        return pace;
    }

    /// <summary>Goes to the branch level, plays it to its end and comes back.</summary>
    public Pace PlaySideTrip()
    {
        var pace = new Pace(game.Player.LevelBranchState.ItemID);
        game.Ask(server => server.ChangeLevelState(LevelState.InBranch));
        house.Leave();
        Play(pace, () => game.Player.LevelBranchState.CompletionState == CompletionState.Completed);
        game.Ask(server => server.CheckLevelBranchState());
        game.Ask(server => server.ClaimLevelBranchReward());
        game.Ask(server => server.ChangeLevelState(LevelState.InMain));
        house.Leave();
        return pace;
    }

    /// <summary>Plays on, and buys nothing.</summary>
    public void Idle(int seconds)
    {
        for (var i = 0; i < seconds; i++)
        {
            house.Live(habits.GoesOutdoors);
        }
    }

    /// <summary>Plays until something has come true.</summary>
    public void Play(Pace pace, Func<bool> isOver)
    {
        while (!isOver())
        {
            house.Live(habits.GoesOutdoors && taking == 0, offers.Commercial > 0);
            pace.Pass(house.IsNight);
            if (pace.Seconds > Patience)
            {
                throw new InvalidOperationException($"{pace.Round} has no end. Open rooms: {string.Join(", ", OpenRooms.Select(room => room.ItemID))}");
            }

            taking = Math.Max(0, taking - 1) + (habits.TakesOffers > 0 && game.Player.LevelState.State == LevelState.InMain ? offers.Pass(house.IsNight) : 0);
            if (taking == 0 && --busy <= 0)
            {
                busy = habits.LooksEvery + dice.Next(habits.Dawdles + 1);
                Look(pace);
            }
        }
    }

    /// <summary>The helicopter takes everybody to the next round.</summary>
    public void MoveOn()
    {
        game.Ask(server => server.SavaZombieDiamond(12));
        var moved = game.Ask<LevelResult>(server => server.LoadNextLevel());
        if (moved != LevelResult.Success)
        {
            throw new InvalidOperationException($"{game.Player.LevelState.ItemID} leads nowhere: {moved}");
        }

        RoundsPlayed++;
        house.Leave();
    }

    /// <summary>Comes back after a break: whatever people were about to do is forgotten.</summary>
    public void Return() => house.Leave();

    private void Look(Pace pace)
    {
        if (habits.DoublesIncome)
        {
            game.Ask(server => server.GetViewAdCountDown());
            game.Ask(server => server.ViewAd(AdCategory.DoubleIncome));
        }

        if (house.IsNight)
        {
            return;
        }

        var free = Waiting().Where(IsFree).ToList();
        pace.Look(free.Count(CanPay), free.Count);
        reckons &= habits.Reckons == 1 || pace.Wait < SavesFor;
        while (Choice() is var choice && Best(choice) is { } room && CanPay(room))
        {
            var payable = choice.FindAll(CanPay);
            var isDilemma = payable.MinBy(Cost) != payable.MinBy(PayBack);
            game.Ask(server => server.UpgradeFloorLevel(room.InstanceID, sync: false));
            house.Build(room);
            pace.Buy($"{room.ItemID} {room.RealLevel}", house.PriceOf(room), isDilemma);
            reckons = dice.NextDouble() < habits.Reckons;
            if (habits.BuysOneByOne)
            {
                break;
            }
        }
    }

    private bool CanPay(FloorItem room) => game.Rules.Currencies.CanAfford(CurrencyType.Gold, house.PriceOf(room));

    /// <summary>Nobody works there.</summary>
    private static bool IsFree(FloorItem room) => room.RealLevel == room.Level;

    /// <summary>The rooms that can be improved or built now.</summary>
    private List<FloorItem> Waiting() => [.. OpenRooms.Where(house.IsOpen).Where(IsUnguarded)];

    /// <summary>The rooms that he thinks of paying for: first those that stand bare.</summary>
    private List<FloorItem> Choice()
    {
        var rooms = Waiting();
        return (rooms.Exists(IsBare) ? rooms.FindAll(IsBare) : rooms).FindAll(IsFree);

        static bool IsBare(FloorItem room) => room.RealLevel == 0;
    }

    private FloorItem? Best(List<FloorItem> rooms) => reckons ? rooms.MinBy(PayBack) : rooms.MinBy(Cost);

    /// <summary>Some rooms wait for a stage to be won.</summary>
    private bool IsUnguarded(FloorItem room)
    {
        var stage = house.RowOf(room).ChallengeMissionID.ElementAtOrDefault(Math.Max(room.Level, 0)) ?? "";
        while (stage != "" && game.State.ChallengeMissions[stage].State != MissionState.Completed)
        {
            if (!battles.TryNextStage())
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>What a better room costs; a bare one is of no use without its first level.</summary>
    private int Cost(FloorItem room) => house.PriceOf(room) + (room.Level < 0 ? house.AbilityOf(room).UpgradeCost.GetValue(0) : 0);

    /// <summary>How long he saves for a step, and how long it then takes to earn its price.</summary>
    private double PayBack(FloorItem room)
    {
        var level = Math.Max(room.Level, 0);
        var gain = Worth(room, level + 1) - (level == 0 ? 0 : Worth(room, level));
        var income = Addition * house.Rooms.Sum(other => Effect(other, ModifyDataType.MaterialIncome));
        return ((Math.Max(0, house.PriceOf(room) - game.Player.Gold) / Math.Max(income, 1e-6)) + (Cost(room) / Math.Max(gain, 1e-6))) / house.People;
    }

    /// <summary>What a room earns in a second, or makes the others earn.</summary>
    private double Worth(FloorItem room, int level) => house.AbilityOf(room).AbilityType switch
    {
        ModifyDataType.MaterialIncome => Effect(room, ModifyDataType.MaterialIncome, level) * Addition,
        ModifyDataType.IncomeAddition => Effect(room, ModifyDataType.IncomeAddition, level) * house.Rooms.Sum(other => Effect(other, ModifyDataType.MaterialIncome)),
        _ => house.AbilityOf(room).AttributeValue.GetValue(level - 1) / 30,
    };

    private double Effect(FloorItem room, ModifyDataType type) => Effect(room, type, room.Level);

    private double Effect(FloorItem room, ModifyDataType type, int level)
    {
        var ability = house.AbilityOf(room);
        if (level < 1 || ability.AbilityType != type)
        {
            return 0;
        }

        var value = ability.AttributeValue.GetValue(level - 1);
        return type == ModifyDataType.MaterialIncome ? value / (ability.CoolDown.GetValue(level - 1) + 5) : value;
    }
}
