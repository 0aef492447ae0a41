using Drossmere.Game.Core.Languages;

namespace Drossmere.Game.Client.Shell;

/// <summary>Tells the player why the game cannot start, and what to do. Every answer ends the program.</summary>
public static class StartMessage
{
    public const string BoxName = "StartMessageBox";

    /// <summary>Does a piece of the start. False when it has failed, which the player has then been told.</summary>
    public static bool Try(Action work)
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
            Show(exception.GetBaseException());
            return false;
        }
    }

    public static void Show(string title, string message, string button) => MessageBoxManager.Instance!.Open(BoxName, new MessageBoxArgs
    {
        titleText = title,
        messageText = message,
        yesText = button,
        onlyYesButton = true,
        resultCallback = _ => App.Current.Quit(),
    });

    private static void Show(Exception problem)
    {
        Log.Error("BeginGameError:" + problem.Message, problem);
        var folder = App.Current.Folders.Data;
        if (problem is IOException and not FileNotFoundException and not DirectoryNotFoundException or UnauthorizedAccessException || !Directory.Exists(folder))
        {
            Show("No room", $"The game cannot write its files to {folder}. Make room on the disk, or let the game write there, and start it again.", "OK");
            return;
        }

        var (title, message, button) = ("Something is missing", "The game could not start. Close it, start it again, and if that does not help, install it anew. Your house is safe.", "OK");
        Guard.Run(BoxName, () =>
        {
            // The texts may be the very thing that is broken.
            var texts = Localization.Instance;
            title = texts.Get(TranslationID.ProgressErrorTitle) ?? title;
            message = texts.Get(TranslationID.ProgressErrorDesc) ?? message;
            button = texts.Get(TranslationID.ConfirmButton) ?? button;
        });
        Show(title, message, button);
    }
}
