using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>A tap beside a panel does what the back key does.</summary>
public sealed class LeavesWhenTapped : Component, IPointerClickHandler
{
    public void OnPointerClick(PointerEvent pointer) => Object.GetAbove<MenuPanelItem>()?.Leave();
}
