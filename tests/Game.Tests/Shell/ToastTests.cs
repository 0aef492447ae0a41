using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;

namespace Drossmere.Game.Tests.Shell;

public sealed class ToastTests
{
    [Fact]
    public void WhatIsToldWhileTheNameOfAHouseIsReadComesAfterIt()
    {
        using var game = WholeGame.WithMarlo();
        ScreenManagerEx.Instance.PushState(ScreenStates.ChapterInfoMenu);
        ToastController.Instance.Show("It's bedtime.");
        game.Run(3);
        Assert.Empty(ToastController.Instance.ItemList);
        ScreenManagerEx.Instance.PopState();
        game.Run(0.2);
        Assert.Single(ToastController.Instance.ItemList);
    }
}
