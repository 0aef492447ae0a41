using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Dialogue;

/// <summary>A scripted sequence that plays while people talk.</summary>
public interface ITimeline
{
    void StartTimeline();

    void EndTimeline();
}

/// <summary>
/// Plays conversations line by line, in the news studio or in a box over the screen. One that is asked for while
/// another plays waits for its end, so that everybody who waits for the end of his own gets it.
/// </summary>
public sealed class DialogueViewModel : BindableObject, IViewModel
{
    private const float WaitsForTap = 0.001f;

    /// <summary>So many seconds the second half of a double tap, of which the first has brought the news, does not go on to the next line.</summary>
    private const double DoubleTapTime = 0.5;

    private readonly Queue<Talk> waiting = new();
    private readonly Queue<DialogueItemModel> dialogueQueue = new();
    private Talk? current;
    private Routine? continueTask;

    /// <summary>The line that is on the screen.</summary>
    public DialogueItemModel? CurrentItemModel { get; private set => SetProperty(ref field, value); }

    /// <summary>Whether the news studio is seen behind the speakers.</summary>
    public bool ShowRoom { get; private set => SetProperty(ref field, value); }

    /// <summary>Whether the news shows pictures from somewhere in place of the studio.</summary>
    public bool ShowPictures { get; private set => SetProperty(ref field, value); }

    /// <summary>Whoever has heard enough ends the whole talk.</summary>
    public ICommand SkipCommand => field ??= new RelayCommand(BreakOff);

    public void Initialize() => Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;

    public void Release() => Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;

    /// <summary>Plays a conversation in the news. False, and nothing else, when there is none of that id.</summary>
    public bool OpenNewsMenu(string dialogueID, Action? onDialogueEnd = null, ITimeline? timeline = null) => Open(new Talk(dialogueID, true, onDialogueEnd, timeline));

    /// <summary>The same in a box over the current screen.</summary>
    public bool OpenCharacterDialogue(string dialogueID, Action? onDialogueEnd = null) => Open(new Talk(dialogueID, false, onDialogueEnd, null));

    /// <summary>Goes on to the next line.</summary>
    public void PulicContinueDialogue() => ContinueDialogue();

    private static IEnumerable<DialoguePartData> LinesOf(string dialogueID) =>
        (GameDataSet.Instance.GetDialogueData(dialogueID)?.DialoguePartIDs ?? []).Select(id => GameDataSet.Instance.GetDialoguePartData(id)).OfType<DialoguePartData>();

    private bool Open(Talk talk)
    {
        if (!LinesOf(talk.ID).Any())
        {
            return false;
        }

        waiting.Enqueue(talk);
        if (current == null)
        {
            StartNext();
        }

        return true;
    }

    private void StartNext()
    {
        current = waiting.Dequeue();
        foreach (var line in LinesOf(current.ID))
        {
            dialogueQueue.Enqueue(new DialogueItemModel(line, ContinueDialogue));
        }

        ShowPictures = current.Timeline != null;
        current.Timeline?.StartTimeline();
        if (current.IsNews)
        {
            GameAudioManager.Instance.PlaySingleAudio(AudioName.News);
        }

        ContinueDialogue();
        if (current.IsNews)
        {
            ShowRoom = true;
            App.Current.Get<EventSystem>().IgnoreRepeats(DoubleTapTime);
            ScreenManagerEx.Instance.PushState(ScreenStates.NewsMenu);
        }
        else
        {
            // Whoever waits for its end gets it, even if another screen closes the box.
            MessageBoxManager.Instance.Open(ScreenStates.DialogueMessageBox, new MessageBoxArgs { delayedCallback = _ => BreakOff() });
        }
    }

    private void BreakOff()
    {
        dialogueQueue.Clear();
        ContinueDialogue();
    }

    private void ContinueDialogue()
    {
        continueTask?.Stop();
        GameAudioManager.Instance.Hush();
        if (dialogueQueue.TryDequeue(out var line))
        {
            CurrentItemModel = line;
            GameAudioManager.Instance.Speak(line.SpeakerID, line.DialogueContent ?? "");
            continueTask = line.Duration > WaitsForTap ? TimeService.Instance?.StartTask(TimeService.CreateScheduledAction(ContinueDialogue, line.Duration)) : null;
            return;
        }

        if (current is not { } talk)
        {
            return;
        }

        current = null;
        talk.Timeline?.EndTimeline();
        if (talk.IsNews)
        {
            ScreenManagerEx.Instance.PopState();
            ShowRoom = false;
        }
        else if (MessageBoxManager.Instance.IsOpen(ScreenStates.DialogueMessageBox))
        {
            MessageBoxManager.Instance.Close(ScreenStates.DialogueMessageBox, false, MessageBoxResult.Cancel);
        }

        talk.OnEnd?.Invoke();
        if (current == null && waiting.Count > 0)
        {
            StartNext();
        }
    }

    private sealed record Talk(string ID, bool IsNews, Action? OnEnd, ITimeline? Timeline);
}
