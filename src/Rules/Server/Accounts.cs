using System.Numerics;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>Who plays (nobody has to log in here), what he has learnt in the tutorial, and the money that the world hands in.</summary>
public sealed class Accounts(RuleBook rules) : RuleFamily(rules)
{
    private const int LastTutorialState = 3;

    /// <summary>Changes of the flag beyond this are stored, but no stage has been completed.</summary>
    private const ulong LastStage = 1UL << 26;

    public void CreateAccount() => Client.RaiseReplyCreateAccountEvent(AccountResult.Success, "");

    public void Login() => Client.RaiseReplyLoginEvent(LoginResult.Success, "");

    public void Logout() => Client.RaiseReplyLogoutEvent(LoginResult.Success);

    public void SetTutorialState(int stateCount)
    {
        State.TutorialState = Math.Min(stateCount, LastTutorialState);
        All.Save(Document.State);
        Client.RaiseReplySetTutorialStateEvent(MissionResult.Success, State.TutorialState);
    }

    public void GetTutorialState() => Client.RaiseReplyGetTutorialStateEvent(State.TutorialState);

    /// <summary>Stores the completed stages. Two of them start a clock, if they come alone.</summary>
    public void SetTutorialFlag(ulong flag)
    {
        var changed = flag ^ State.TutorialFlag;
        if ((ConditionTutorialStage)changed == ConditionTutorialStage.StartBattle)
        {
            Player.BattleState.HookStartTime = Now;
            All.SaveAndSync(Document.Player);
        }
        else if ((ConditionTutorialStage)changed == ConditionTutorialStage.BagZombie)
        {
            All.OfflineIncome.StartCounting();
        }

        State.TutorialFlag = flag;
        All.Save(Document.State);
        var stage = changed is 0 or > LastStage ? 0 : BitOperations.Log2(changed);
        All.Objectives.PostEvent(KPIType.CompletedTutorial, 1, stage);
        Client.RaiseReplySetTutorialFlagEvent(MissionResult.Success, State.TutorialFlag);
    }

    public void GetTutorialFlag() => Client.RaiseReplyGetTutorialFlagEvent(State.TutorialFlag);

    public void SaveZombieMoney(long gold)
    {
        All.Currencies.AddGold(All.Boosts.IsDoubleIncome ? Math.Clamp(gold, 0, long.MaxValue / 2) * 2 : gold);
        All.SaveAndSync(Document.Player);
    }

    /// <summary>Takes the diamonds of an evacuation, after which the next level is due.</summary>
    public void SavaZombieDiamond(int diamond)
    {
        All.Reports.Send(new process(claim: 1));
        All.Reports.Gained(CurrencyType.Diamond, diamond, GainedBy.Evacuation);
        All.Currencies.AddDiamond(diamond);
        Player.LevelState.Evacuate = true;
        All.SaveAndSync(Document.Player);
    }

    public void SavaRescueSurvivorDiamond(int diamond)
    {
        All.Currencies.AddDiamond(diamond);
        All.SaveAndSync(Document.Player);
    }
}
