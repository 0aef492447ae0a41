using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>A tap beside a panel presses the panel's close button.</summary>
public sealed class LeavesWhenTapped : Component, IPointerClickHandler
{
    public void OnPointerClick(PointerEvent pointer) =>
        Object.Parent!.GetAllBelow<Button>().FirstOrDefault(static button => button.Object.Name == Kit.CloseName && button.IsActiveAndEnabled)?.Click();
}
