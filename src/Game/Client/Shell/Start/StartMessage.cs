using Drossmere.Core.Languages;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Game.Client.Shell;

/// <summary>Tells the player why the game cannot start, and what to do. Every answer ends the program.</summary>
public static class StartMessage
{
    public const string BoxName = "MessageBoxYesNoPanel";

    /// <summary>Does a piece of the start. False when it has failed, which the player has then been told.</summary>
    /// <param name="work">What is to be done.</param>
    /// <param name="dataAreUnsound">What follows when that is the reason, and not the disk.</param>
    public static bool Try(Action work, Action? dataAreUnsound = null)
    {
        try
        {
            work();
            return true;
        }
#pragma warning disable CA1031 // Whatever goes wrong here, the player must hear of it instead of watching a bar that stands still.
        catch (Exception exception)
#pragma warning restore CA1031
        {
            var problem = exception.GetBaseException();
            if (!IsAboutRoom(problem))
            {
                dataAreUnsound?.Invoke();
            }

            Show(problem);
            return false;
        }
    }

    public static void Show(string title, string message, string button) => MessageBoxManager.Instance.Open(BoxName, new MessageBoxArgs
    {
        titleText = title,
        messageText = message,
        yesText = button,
        onlyYesButton = true,
        resultCallback = _ => App.Current.Quit(),
    });

    /// <summary>A text in the player's language; in English when the texts are the very thing that is broken.</summary>
    public static string Text(string key, string english)
    {
        try
        {
            return Localization.Instance.Get(key) ?? english;
        }
#pragma warning disable CA1031 // Whatever has happened to the texts, the message must be read.
        catch (Exception)
#pragma warning restore CA1031
        {
            return english;
        }
    }

    /// <summary>The message is always there in Chinese, and in the player's language too. Systems without Chinese letters leave it at that.</summary>
    public static string Both(string chinese, string key, string english, string between)
    {
        var translated = Text(key, english);
        return translated == chinese || !App.Current.Get<FontBook>().CanShow(chinese) ? translated : chinese + between + translated;
    }

    private static bool IsAboutRoom(Exception problem) =>
        problem is IOException and not FileNotFoundException and not DirectoryNotFoundException or UnauthorizedAccessException || !Directory.Exists(App.Current.Folders.Data);

    private static void Show(Exception problem)
    {
        Log.Error("BeginGameError:" + problem.Message, problem);
        var folder = App.Current.Folders.Data;
        var button = Text(nameof(TranslationID.ConfirmButton), "OK");
        if (IsAboutRoom(problem))
        {
            Show(
                Text("Start.NoRoom", "No room"),
                Text("Start.NoRoom.Desc", "The game can't save its files in {0}. Free up some space, or let the game write there, then start it again.").Replace("{0}", folder, StringComparison.Ordinal),
                button);
            return;
        }

        Show(
            Text(nameof(TranslationID.ProgressErrorTitle), "Something is missing"),
            Text(nameof(TranslationID.ProgressErrorDesc), "The game couldn't start. Close it and try again. If that doesn't help, install it again. Your house is safe."),
            button);
    }
}
