using System.Globalization;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.Screens.Rewards;

/// <summary>
/// Diamonds for something that the player did many times: a box counts that up, and then the diamonds. They are paid however
/// the box is left, and also to those who end the game before it.
/// </summary>
public abstract class CountedRewardViewModel(string box) : BindableObject, IViewModel
{
    private const double CountStep = 0.1;
    private const int MostSteps = 20;

    private Routine? counting;
    private bool isSkipped;

    /// <summary>Diamonds that the open box promises.</summary>
    private int unpaid;

    /// <summary>Diamonds, counted up.</summary>
    public string RewardCount
    {
        get;
        private set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(HasReward));
            }
        }
    } = "0";

    public bool HasReward => RewardCount != "0";

    /// <summary>The counting can still be skipped.</summary>
    public bool ShowQuickButton { get; private set => SetProperty(ref field, value); } = true;

    /// <summary>The diamonds of a claimed reward fly off.</summary>
    public PlayableTrigger GetRewardTrigger { get; } = new();

    public ICommand ClaimCommand => field ??= new RelayCommand(Claim);

    /// <summary>Shows the reward at once.</summary>
    public ICommand QuickCommand => field ??= new RelayCommand(() => (isSkipped, ShowQuickButton) = (true, false));

    /// <summary>Whoever leaves while it is still counted sees all of it first.</summary>
    public ICommand LeaveCommand => field ??= new RelayCommand(() => (ShowQuickButton ? QuickCommand : ClaimCommand).Execute());

    public virtual void Initialize()
    {
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
        App.Current.Quitting += PayReward;
    }

    public virtual void Release()
    {
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        App.Current.Quitting -= PayReward;
    }

    internal void OpenReward(int deeds, int diamonds)
    {
        (unpaid, isSkipped, ShowQuickButton) = (diamonds, false, true);
        ShowDeeds("0");
        RewardCount = "0";
        Turns.Instance.Ask(
            this,
            () =>
            {
                counting = TimeService.Instance?.StartTask(CountUp(deeds, diamonds));
                MessageBoxManager.Instance.Open(box, new MessageBoxArgs
                {
                    delayedCallback = _ =>
                    {
                        StopCounting();
                        PayReward();
                        End();
                    },
                });
            },
            anywhere: true);
    }

    protected abstract void ShowDeeds(string number);

    protected abstract void Pay(int diamonds);

    /// <summary>The box has gone.</summary>
    protected abstract void End();

    protected void StopCounting() => counting?.Stop();

    private void Claim()
    {
        if (unpaid > 0)
        {
            GetRewardTrigger.Invoke(PlayableAction.Play);
        }

        MessageBoxManager.Instance.Close(box, true, MessageBoxResult.Cancel);
    }

    private void PayReward()
    {
        if (unpaid > 0)
        {
            Pay(unpaid);
            unpaid = 0;
        }
    }

    private IEnumerator<Wait> CountUp(int deeds, int diamonds)
    {
        foreach (var (goal, show) in new (int, Action<string>)[] { (deeds, ShowDeeds), (diamonds, number => RewardCount = number) })
        {
            var steps = Math.Min(MostSteps, goal);
            for (var step = 1; step <= steps && !isSkipped; step++)
            {
                show((goal * step / steps).ToString(CultureInfo.InvariantCulture));
                yield return Wait.Seconds(CountStep);
            }

            show(goal.ToString(CultureInfo.InvariantCulture));
        }

        ShowQuickButton = false;
    }
}
