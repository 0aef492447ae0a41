/*
 * Gives the bubble over a burger its place on the screen and its one click. ScreenPos is worked
 * out afresh on each read, but bindings hear of a move only through RefreshScreenPos, which has to
 * be called repeatedly while things move.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.Screens.Characters;

/// <summary>The bubble over a burger.</summary>
public sealed class HamburgerItemModel : BindableObject
{
    private Vector2 announcedPos;

    public HamburgerItemModel(Hamburger hamburger)
    {
        this.hamburger = hamburger;
        TakeCommand = new RelayCommand(OnClick, () => ShowHint);
    }

    public Hamburger hamburger { get; }

    /// <summary>Nobody has been sent for it yet.</summary>
    public bool ShowHint { get; private set => SetProperty(ref field, value); } = true;

    public ICommand TakeCommand { get; }

    public Vector2 ScreenPos => hamburger.IsAlive()
        ? SceneCameraController.Instance.ToScreen(hamburger.Object.Position + hamburger.uiOffset)
        : SceneCameraController.OffScreen;

    public void OnClick()
    {
        ShowHint = false;
        hamburger.Click();
    }

    /// <summary>
    /// Compares with the position last announced, so that a burger at rest causes no notification.
    /// </summary>
    public void RefreshScreenPos() => SetProperty(ref announcedPos, ScreenPos, nameof(ScreenPos));
}
