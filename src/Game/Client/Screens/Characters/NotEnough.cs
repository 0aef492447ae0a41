using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Core.Languages;

namespace Drossmere.Game.Client.Screens.Characters;

/// <summary>The box that says what is missing, and where to get it.</summary>
internal static class NotEnough
{
    /// <param name="titleID">What is missing.</param>
    public static void Show(int titleID, Action closed) => MessageBoxManager.Instance?.Open(ScreenStates.NotEnoughMessageBox, new MessageBoxArgs
    {
        titleText = Localization.Instance.Get(titleID),
        messageText = Localization.Instance.Get(TranslationID.Shop_NotEnoughCoins_2),
        resultCallback = result =>
        {
            closed();
            if (result == MessageBoxResult.Yes)
            {
                ScreenManagerEx.Instance?.PushState(ScreenStates.ShopMenu);
            }
        },
    });
}
