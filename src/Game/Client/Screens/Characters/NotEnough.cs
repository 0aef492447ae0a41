using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.Screens.Characters;

/// <summary>The box that says what is missing, and where to get it.</summary>
internal static class NotEnough
{
    /// <param name="title">Key of the text that says what is missing.</param>
    public static void Show(string title, Action closed) => MessageBoxManager.Instance.Open(ScreenStates.NotEnoughMessageBox, new MessageBoxArgs
    {
        titleText = Localization.Instance.Get(title),
        messageText = Localization.Instance.Get(TranslationID.Shop_NotEnoughCoins_2),
        resultCallback = result =>
        {
            closed();
            if (result == MessageBoxResult.Yes)
            {
                ScreenManagerEx.Instance.PushState(ScreenStates.ShopMenu);
            }
        },
    });
}
