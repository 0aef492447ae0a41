using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Gathers the gold for zombies that were put to sleep, and sends it to the server now and then.</summary>
public sealed class ZombieMoney : Component
{
    private const float SavePause = 5;

    private Timer timer = new(SavePause);
    private long allMoney;
    private (LevelState, string) place;

    public static ZombieMoney? Instance => App.Current.Scenes.Single<ZombieMoney>();

    /// <summary>Gold is sent when there is more than this.</summary>
    public long SaveLessMoney { get; init; } = 5;

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    private static (LevelState, string) Place => (Player.LevelState.State, Player.LevelState.ItemID);

    /// <summary>Sends the gathered gold now: the purse is about to change.</summary>
    public void SaveMoney()
    {
        if (allMoney > 0)
        {
            ClientService.Instance.ServerService?.SaveZombieMoney(allMoney);
            allMoney = 0;
        }
    }

    internal void RecycleMoney(ZombieController body)
    {
        if (body.zombieCost == 0)
        {
            return;
        }

        allMoney += body.zombieCost;
        RewardPopManager.Instance.DoRewardPop(Config.GoldIcon, body.zombieCost, body.Object.Position, PlayerCharacter.Instance.IsDoubleIncome);
    }

    protected override void OnStarted() => place = Place;

    protected override void OnDestroyed()
    {
        // Gold earned here must not fill the purse of the next house.
        if (place == Place)
        {
            SaveMoney();
        }
    }

    protected override void OnUpdate()
    {
        timer.Update();
        if (timer.IsEnd)
        {
            timer.Reset();
            if (allMoney > SaveLessMoney)
            {
                SaveMoney();
            }
        }
    }
}
