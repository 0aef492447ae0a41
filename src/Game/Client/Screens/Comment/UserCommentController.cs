using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Screens.Comment;

/// <summary>Asks early in the game how the player likes it. Who gives four or five stars is led to the store and never asked again.</summary>
public sealed class UserCommentController : BindableBehaviour
{
    private const int StarCount = 5;
    private const int Good = 4;
    private const int LastLevel = 2;

    /// <summary>Whoever has been left alone in his house for so many seconds has settled.</summary>
    private const float SettledAfter = 240;

    /// <summary>The house after which he is still to be asked.</summary>
    private const string DueKey = "UserRateDue";

    private int level;

    public static UserCommentController Instance => App.Current.Scenes.Manager<UserCommentController>();

    public IReadOnlyList<StarItemModel> Stars { get; private set; } = [];

    public ICommand CloseCommand { get; private set; } = null!;

    /// <summary>He has answered, and is thanked.</summary>
    public bool IsRated { get; private set => SetProperty(ref field, value); }

    private static MessageBoxManager Boxes => MessageBoxManager.Instance;

    /// <summary>A house is finished. The box comes once the player has settled in the next one.</summary>
    public void OfferAfterLevel()
    {
        var state = PlayerCharacter.Instance.PlayerMsg.LevelState;
        if (StoredInt.GetValue(Config.UserRateKey) < Good && state.Level <= LastLevel && GameDataSet.Instance.GetLevelData(state.ItemID) is { ChapterChange: true })
        {
            var isAwaited = StoredInt.GetValue(DueKey) > 0;
            StoredInt.SetValue(DueKey, state.Level);
            if (!isAwaited)
            {
                TimeService.Instance?.StartTask(AskWhenSettled());
            }
        }
    }

    public void OpenMsg()
    {
        IsRated = false;
        level = StoredInt.GetValue(DueKey);
        StoredInt.SetValue(DueKey, 0);
        Light(0);
        Boxes.Open(ScreenStates.UserCommentMessageBox);
    }

    /// <summary>Takes the stars up to this one; the first answer counts.</summary>
    public void CommentStar(int index)
    {
        if (IsRated)
        {
            return;
        }

        IsRated = true;
        var rate = index + 1;
        Light(rate);
        StoredInt.SetValue(Config.UserRateKey, rate);
        PlayerCharacter.Instance.Report(new process(star: rate, rate: level));
        TimeService.Instance?.StartTask(TimeService.CreateScheduledAction(() => Thank(rate), 1));
    }

    public void CloseMsg()
    {
        PlayerCharacter.Instance.Report(new process(close: 1));
        Hide();
    }

    private IEnumerator<Wait> AskWhenSettled()
    {
        for (var quiet = 0f; quiet < SettledAfter;)
        {
            yield return Wait.Frame;
            var isTold = !SceneSwitchController.Instance.IsReady || !SceneSwitchController.IsQuiet;
            quiet = isTold ? 0 : quiet + (Turns.Instance.IsQuiet ? Clock.FrameTime : 0);
        }

        Turns.Instance.AskLater(this, OpenMsg);
    }

    protected override void OnCreated()
    {
        Stars = [.. Enumerable.Range(0, StarCount).Select(index => new StarItemModel(() => CommentStar(index)))];
        CloseCommand = new RelayCommand(CloseMsg, () => !IsRated);
        BindingManager.Instance.AddSource(this, nameof(UserCommentController));
        if (StoredInt.GetValue(DueKey) > 0)
        {
            TimeService.Instance?.StartTask(AskWhenSettled());
        }
    }

    protected override void OnDestroyed() => BindingManager.Instance.RemoveSource(this);

    private static void Thank(int rate)
    {
        Hide();
        var page = Uri.UnescapeDataString(Settings.Get<StoreSettings>("Store").Page);
        if (rate >= Good && page.StartsWith("https://", StringComparison.OrdinalIgnoreCase))
        {
            App.Current.Get<Links>().Open(page);
        }
    }

    private static void Hide()
    {
        if (Boxes.IsOpen(ScreenStates.UserCommentMessageBox))
        {
            Boxes.Close(ScreenStates.UserCommentMessageBox, result: MessageBoxResult.Cancel);
        }
    }

    private void Light(int count)
    {
        for (var i = 0; i < Stars.Count; i++)
        {
            Stars[i].IsLit = i < count;
        }
    }
}
