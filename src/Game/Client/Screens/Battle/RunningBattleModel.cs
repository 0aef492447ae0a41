using Drossmere.Core;
using Drossmere.Game.Client.Battle;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>The battle at which the player looks on: how both sides are doing, its clock and its speed.</summary>
public sealed class RunningBattleModel : BindableObject
{
    public RunningBattleModel() => PauseCommand = new RelayCommand(static () => GameStateController.Instance?.PauseGame(), () => !IsOver);

    /// <summary>Time left.</summary>
    public string TimeDesc { get; set => SetProperty(ref field, value); } = "";

    /// <summary>A boss is about to appear.</summary>
    public bool ShowWarn { get; set => SetProperty(ref field, value); }

    /// <summary>Health left of a whole side, from 0 to 1.</summary>
    public float MemberHpFill { get; set => SetProperty(ref field, value); }

    public float EnemyHpFill { get; set => SetProperty(ref field, value); }

    public long MemberTotalHp { get; set => SetProperty(ref field, value); }

    public long EnemyTotalHp { get; set => SetProperty(ref field, value); }

    /// <summary>How fast it runs: 0 in a pause, 2 at double speed.</summary>
    public float GameSpeed
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(IsPaused));
                NotifyPropertyChanged(nameof(IsFast));
            }
        }
    } = 1;

    /// <summary>The player has stopped it. After its end everything stands still as well.</summary>
    public bool IsPaused => GameSpeed == 0 && GameStateController.Instance is { settle: BattleSettlement.None };

    public bool IsFast => GameSpeed > 1;

    /// <summary>All that is left to do is to go home.</summary>
    public bool IsOver { get; set => SetProperty(ref field, value); }

    public ICommand PauseCommand { get; }
}
