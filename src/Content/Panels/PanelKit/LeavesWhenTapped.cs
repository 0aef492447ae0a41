using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>A tap beside a panel presses the panel's close button.</summary>
public sealed class LeavesWhenTapped : Component, IPointerClickHandler
{
    /// <summary>The name of that button.</summary>
    public string ButtonName { get; init; } = Kit.CloseName;

    public void OnPointerClick(PointerEvent pointer) =>
        Object.Parent!.GetAllBelow<Button>().FirstOrDefault(button => button.Object.Name == ButtonName && button.IsActiveAndEnabled)?.Click();
}
