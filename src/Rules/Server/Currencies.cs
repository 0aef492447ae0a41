using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Server;

/// <summary>
/// Whatever the player gains or spends goes through here. Nothing is saved or pushed: that is the caller's part.
/// </summary>
public sealed class Currencies(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>The gold of the house in which the player is; there is none in a battle and before the first level.</summary>
    private long? Purse
    {
        get => Player.LevelState.State switch
        {
            LevelState.InMain => Player.Gold,
            LevelState.InBranch => Player.LevelBranchState.BranchGold,
            _ => null,
        };
        set
        {
            if (Player.LevelState.State == LevelState.InMain)
            {
                Player.Gold = value ?? 0;
            }
            else if (Player.LevelState.State == LevelState.InBranch)
            {
                Player.LevelBranchState.BranchGold = value ?? 0;
            }
        }
    }

    public void AddGold(long amount)
    {
        amount = CheckCurrencyAmount(amount);
        Purse = Sum(Purse ?? 0, amount);
        All.Objectives.PostEvent(KPIType.GoldIncome, Count(amount), 0);
    }

    public void AddDiamond(long amount)
    {
        Player.Diamond = Sum(Player.Diamond, CheckCurrencyAmount(amount));
        All.Objectives.PostEvent(KPIType.DiamondIncome, Count(Player.Diamond), 0);
    }

    public void AddCurrency(CurrencyType type, long amount)
    {
        var others = Player.CurrencyState;
        switch (type)
        {
            case CurrencyType.Gold:
                AddGold(amount);
                break;
            case CurrencyType.Diamond:
                AddDiamond(amount);
                break;
            case CurrencyType.BattleGold:
                others.BattleGold = Sum(others.BattleGold, CheckCurrencyAmount(amount));
                break;
            case CurrencyType.Exp:
                others.Exp = Sum(others.Exp, CheckCurrencyAmount(amount));
                break;
            case CurrencyType.Material:
                others.Material = Sum(others.Material, CheckCurrencyAmount(amount));
                break;
            default:
                Log.Warning($"Invalid currency type {type}");
                break;
        }
    }

    /// <summary>One unit of a row, and of each further row that comes with it.</summary>
    public void AddCurrency(CurrencyItemData row)
    {
        AddCurrency(row.CurrencyType, row.Amount);
        if (row.Extra.Length > 0 && Tables.GetCurrencyItemData(row.Extra) is { } extra)
        {
            AddCurrency(extra);
        }
    }

    /// <summary>Some hearts or capacity, also above the capacity; tells how many hearts were added.</summary>
    public int AddHeart(HeartItemData row, int factor)
    {
        var amount = Count((long)row.Amount * factor);
        var hearts = Player.HeartState;
        if (row.AddHeartType is AddHeartType.Cap or AddHeartType.Both)
        {
            hearts.Capacity = Count((long)hearts.Capacity + amount);
        }

        if (row.AddHeartType is not (AddHeartType.Count or AddHeartType.Both))
        {
            return 0;
        }

        AddHeart(amount);
        return amount;
    }

    public void AddHeart(int amount) => Player.HeartState.Amount = Count((long)Player.HeartState.Amount + amount);

    /// <summary>More of a fragment, up to its row's limit.</summary>
    public void AddFragmentItem(FragmentItemData row, int amount)
    {
        if (!Inventory.FragmentItems.TryGetValue(row.ItemID, out var item))
        {
            Inventory.FragmentItems[row.ItemID] = item = new FragmentItem { ItemID = row.ItemID, IsNew = true };
        }

        var count = Count((long)item.Count + amount);
        item.Count = row.MaxCount == 0 ? count : Math.Min(count, row.MaxCount);
    }

    /// <summary>Gives the player so many of a thing that the tables name.</summary>
    public void AddItem(ItemType type, string itemID, long amount)
    {
        switch (type)
        {
            case ItemType.None or ItemType.Advertisement:
                break;
            case ItemType.Currency when Tables.GetCurrencyItemData(itemID) is { } currency:
                AddCurrency(currency.CurrencyType, amount * currency.Amount);
                break;
            case ItemType.Fragment when Tables.GetFragmentItemData(itemID) is { } fragment:
                AddFragmentItem(fragment, Count(amount));
                break;
            case ItemType.Heart when Tables.GetHeartItemData(itemID) is { } heart:
                AddHeart(heart, Count(amount));
                break;
            case ItemType.Equipment:
                for (var i = 0; i < amount; i++)
                {
                    All.Equipment.GetEquipment(itemID);
                }

                break;
            case ItemType.Currency or ItemType.Fragment or ItemType.Heart:
                Log.Error($"Invalid {type} item {itemID}");
                break;
            default:
                Log.Error($"Unhandled item type {type}");
                break;
        }
    }

    /// <summary>Pays a list of rewards some times over, and tells what that was; what is not whole is cut off.</summary>
    public List<Reward> Pay(IEnumerable<Reward> rewards, float times = 1)
    {
        var paid = new List<Reward>();
        foreach (var reward in rewards)
        {
            var amount = (long)(reward.Amount * (decimal)times);
            AddItem(reward.ItemType, reward.ItemID, amount);
            paid.Add(new Reward(reward.ItemType, reward.ItemID, Count(amount)));
        }

        return paid;
    }

    public void SpendGold(long amount)
    {
        amount = CheckCurrencyAmount(amount);
        Purse -= amount;
        All.Objectives.PostEvent(KPIType.ConsumeGold, Count(amount), 0);
    }

    public void SpendDiamond(long amount)
    {
        amount = CheckCurrencyAmount(amount);
        Player.Diamond -= amount;
        All.Objectives.PostEvent(KPIType.ConsumeDiamond, Count(amount), 0);
    }

    /// <summary>Takes the price, which the caller has found the player able to pay.</summary>
    public void Spend(CurrencyType currency, long amount)
    {
        var others = Player.CurrencyState;
        switch (currency)
        {
            case CurrencyType.Gold:
                SpendGold(amount);
                break;
            case CurrencyType.Diamond:
                SpendDiamond(amount);
                break;
            case CurrencyType.BattleGold:
                others.BattleGold -= CheckCurrencyAmount(amount);
                break;
            case CurrencyType.Exp:
                others.Exp -= CheckCurrencyAmount(amount);
                break;
            case CurrencyType.Material:
                others.Material -= CheckCurrencyAmount(amount);
                break;
            default:
                Log.Error($"Invalid currency type {currency}");
                break;
        }
    }

    public bool CanAfford(CurrencyType currency, long price)
    {
        switch (currency)
        {
            case CurrencyType.Gold:
                return Purse >= price;
            case CurrencyType.Diamond:
                return Player.Diamond >= price;
            case CurrencyType.BattleGold:
                return Player.CurrencyState.BattleGold >= price;
            case CurrencyType.Exp:
                return Player.CurrencyState.Exp >= price;
            case CurrencyType.Material:
                return Player.CurrencyState.Material >= price;
            default:
                Log.Error($"Invalid currency type {currency}");
                return false;
        }
    }

    /// <summary>Missions count in smaller numbers than purses: what is too much for them counts as much as they can.</summary>
    private static int Count(long amount) => (int)Math.Clamp(amount, int.MinValue, int.MaxValue);

    /// <summary>A purse that is full stays full.</summary>
    public static long Sum(long held, long gained) => held > long.MaxValue - gained ? long.MaxValue : held + gained;

    private static long CheckCurrencyAmount(long amount)
    {
        if (amount < 0)
        {
            Log.Warning("Value is negative");
        }

        return Math.Max(amount, 0);
    }
}
