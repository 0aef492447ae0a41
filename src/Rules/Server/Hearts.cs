using Drossmere.Rules.Data;

namespace Drossmere.Rules.Server;

/// <summary>Hearts come back one by one up to the player's capacity, also while the game is closed.</summary>
public sealed class Hearts(RuleBook rules) : RuleFamily(rules)
{
    private Alarm? refill;

    public bool IsHeartFull => Record.Amount >= Record.Capacity;

    private PlayerHeartMessage Record => Player.HeartState;

    public bool CanAffordHeart(int amount) => Record.Amount >= amount;

    /// <summary>Gives the hearts that came back while the game was closed.</summary>
    public void BeginHeart() => Refill();

    public void EndHeart()
    {
        All.Alarms.Cancel(refill);
        refill = null;
    }

    public void DoUseHeart(int amount)
    {
        Record.Amount = Math.Max(Record.Amount - amount, 0);
        CheckHeartAmount();
    }

    /// <summary>Starts to refill if that is due and not under way.</summary>
    public void CheckHeartAmount()
    {
        if (!IsHeartFull && refill == null)
        {
            WaitForNext(Now);
        }
    }

    public void RestoreHeart()
    {
        All.Currencies.AddHeart(Config.SupplyHeartCount);
        All.SaveAndSync(Document.Player);
        Client.RaiseReplyRestoreHeartEvent();
    }

    /// <summary>Tells how long the next heart takes, and whether one is on its way at all.</summary>
    public void GetHeartRefillCountdown()
    {
        if (!IsHeartFull && Now - Record.RefillStartTime > Config.HeartRefillTime)
        {
            EndHeart();
            Refill();
        }

        Client.RaiseReplyHeartRefillCountdownEvent(
            !IsHeartFull,
            IsHeartFull ? TimeSpan.Zero : Config.HeartRefillTime - (Now - Record.RefillStartTime));
    }

    private void Refill()
    {
        if (IsHeartFull)
        {
            return;
        }

        // A clock that was set back takes no hearts away.
        var elapsed = Now > Record.RefillStartTime ? Now - Record.RefillStartTime : TimeSpan.Zero;
        Record.Amount += (int)Math.Min(elapsed.Ticks / Config.HeartRefillTime.Ticks, Record.Capacity - Record.Amount);
        if (!IsHeartFull)
        {
            WaitForNext(Now - TimeSpan.FromTicks(elapsed.Ticks % Config.HeartRefillTime.Ticks));
        }
    }

    private void WaitForNext(DateTime since)
    {
        Record.RefillStartTime = since;
        refill = All.Alarms.Set(since + Config.HeartRefillTime, () =>
        {
            refill = null;
            Refill();
            All.SaveAndSync(Document.Player);
        });
    }
}
