/*
 * Compares DatabaseService.CannotSave with what the player last heard on each update, and speaks
 * only when the two differ: a box with one button when saving fails, a toast when it works again.
 */
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Shell;

/// <summary>Tells the player that his game cannot be saved while there is still time to do something about it.</summary>
public sealed class SaveWarning : Component
{
    private bool isTold;

    protected override void OnUpdate()
    {
        if (DatabaseService.Instance.CannotSave == isTold)
        {
            return;
        }

        // Flipped before anything is shown, so the next update finds both equal and stays silent.
        isTold = !isTold;
        if (isTold)
        {
            Warn();
        }
        else
        {
            ToastController.Tell("Save.Again");
        }
    }

    private void Warn()
    {
        var texts = Localization.Instance;
        var args = new MessageBoxArgs
        {
            titleText = texts.Get("Save.Fails"),
            messageText = texts.Get("Save.Fails.Desc")?.Replace("{0}", App.Current.Folders.Data, StringComparison.Ordinal),
            yesText = texts.Get(TranslationID.ConfirmButton),
            onlyYesButton = true,
        };
        // The texts and the folder are already fixed in args, however late the box opens.
        Turns.Instance.Ask(this, () => MessageBoxManager.Instance.Open(StartMessage.BoxName, args), anywhere: true);
    }
}
