using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>The squad's battles as screens show them. What the battle itself tells is written here by the one who runs it.</summary>
public sealed partial class ChallengeMissionViewModel : BindableObject, IViewModel
{
    /// <summary>Time left in the battle.</summary>
    public string TimeDesc { get; set => SetProperty(ref field, value); } = "";

    /// <summary>A boss is about to appear.</summary>
    public bool ShowWarn { get; set => SetProperty(ref field, value); }

    /// <summary>Health left of a whole side, from 0 to 1.</summary>
    public float MemberHpFill { get; set => SetProperty(ref field, value); }

    public float EnemyHpFill { get; set => SetProperty(ref field, value); }

    public long MemberTotalHp { get; set => SetProperty(ref field, value); }

    public long EnemyTotalHp { get; set => SetProperty(ref field, value); }

    /// <summary>How fast the battle runs: 0 in a pause, 2 at double speed.</summary>
    public float GameSpeed { get; set => SetProperty(ref field, value); } = 1;

    public void Initialize()
    {
    }

    public void Release()
    {
    }

    /// <summary>The battle is over.</summary>
    public void Settlement(BattleSettlement settle) => ClientService.Instance.ServerService?.ChallengeSettlement(settle);
}
