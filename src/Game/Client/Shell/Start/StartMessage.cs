namespace Drossmere.Game.Client.Shell;

/// <summary>Tells the player why the game cannot start, and what to do. Works before any text is installed; every answer ends the program.</summary>
public static class StartMessage
{
    public const string BoxName = "StartMessageBox";

    public static void Show(string title, string message, string button)
    {
        MessageBoxManager.Instance!.Open(BoxName, new MessageBoxArgs
        {
            titleText = title,
            messageText = message,
            yesText = button,
            onlyYesButton = true,
            resultCallback = _ => App.Current.Quit(),
        });
    }
}
