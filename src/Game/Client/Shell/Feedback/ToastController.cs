using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Shell;

/// <summary>Short messages that go by themselves, three at the most.</summary>
public sealed class ToastController : BindableBehaviour
{
    private const int MaxToastCount = 3;

    private readonly List<(string? Text, float Seconds)> waiting = [];

    public static ToastController Instance => App.Current.Scenes.Manager<ToastController>();

    /// <summary>A house is being entered, and its name is read first.</summary>
    private static bool IsHidden => ScreenManagerEx.Instance.GetPeekStateName() is var screen && (screen == ScreenStates.ChapterInfoMenu || (screen != ScreenStates.MapMenu && SceneSwitchController.Instance.InLevelBegin));

    /// <summary>Seconds of real time for which a toast is seen.</summary>
    public float duration { get; init; } = 2;

    /// <summary>The oldest first.</summary>
    public ObservableList<ToastItemModel> ItemList { get; } = [];

    /// <summary>Shows a text for the usual time, or another one.</summary>
    public void Show(string? text, float customDuration = 0)
    {
        var seconds = customDuration == 0 ? duration : customDuration;
        if (string.IsNullOrEmpty(text) || seconds <= 0)
        {
            return;
        }

        if (IsHidden)
        {
            waiting.Add((text, seconds));
            return;
        }

        // What is said again begins anew.
        if (ItemList.FirstOrDefault(toast => toast.ItemText == text) is { } same)
        {
            ItemList.Remove(same);
        }
        else if (ItemList.Count >= MaxToastCount)
        {
            ItemList.RemoveAt(0);
        }

        ItemList.Add(new ToastItemModel(text, seconds));
    }

    /// <summary>Shows a text that nobody has tapped for, when it covers no box and nobody is about to introduce himself.</summary>
    public void ShowInPassing(string? text, float seconds) => waiting.Add((text, seconds));

    /// <summary>Takes a text away before its time.</summary>
    public void Hide(string text)
    {
        if (ItemList.FirstOrDefault(toast => toast.ItemText == text) is { } shown)
        {
            ItemList.Remove(shown);
        }
    }

    /// <summary>Says that a commercial has brought nothing, unless the player has left it himself.</summary>
    public void ShowViewFailed(int text = TranslationID.ViewAdResult_Fail)
    {
        if (!AdvertisementManager.Instance.WasLeft)
        {
            Show(Localization.Instance.Get(text));
        }
    }

    /// <summary>Shows a text of the game by its key.</summary>
    public static void Tell(string key, params ReadOnlySpan<object?> values) => Instance.Show(Localization.Instance.Format(key, values));

    protected override void OnStarted() => BindingManager.Instance.AddSource(this, nameof(ToastController));

    protected override void OnUpdate()
    {
        if (waiting.Count > 0 && !IsHidden && MessageBoxManager.Instance.CurrentOpenMSG.Length == 0 && !Turns.Instance.IsPressing)
        {
            var texts = waiting.ToArray();
            waiting.Clear();
            Array.ForEach(texts, text => Show(text.Text, text.Seconds));
        }

        for (var i = ItemList.Count - 1; i >= 0; i--)
        {
            if ((ItemList[i].TimeLeft -= Clock.UnscaledFrameTime) < 0)
            {
                ItemList.RemoveAt(i);
            }
        }
    }

    protected override void OnDestroyed() => BindingManager.Instance.RemoveSource(this);
}
