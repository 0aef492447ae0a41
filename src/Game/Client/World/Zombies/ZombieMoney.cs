using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Gathers the gold for zombies that were put to sleep, and sends it to the server now and then.</summary>
public sealed class ZombieMoney : Component
{
    private const float SavePause = 5;

    private Timer timer = new(SavePause);
    private long allMoney;

    public static ZombieMoney? Instance => App.Current.Scenes.Single<ZombieMoney>();

    /// <summary>Gold is sent when there is more than this.</summary>
    public long SaveLessMoney { get; init; } = 5;

    /// <summary>Sends the gathered gold now: the purse is about to change. What is earned here after that must not fill the next one.</summary>
    public void SaveMoney()
    {
        if (allMoney > 0 && !SceneSwitchController.Instance.IsLoading)
        {
            ClientService.Instance.ServerService?.SaveZombieMoney(allMoney);
        }

        allMoney = 0;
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

    protected override void OnDestroyed() => SaveMoney();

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
