namespace Drossmere.Engine.Interface;

/// <summary>Does something when it is tapped.</summary>
public class Button : Selectable, IPointerClickHandler
{
    public event Action? Clicked;

    /// <summary>Taps it by code; nothing happens while it cannot be used.</summary>
    public void Click()
    {
        if (CanInteract)
        {
            Clicked?.Invoke();
        }
    }

    public virtual void OnPointerClick(PointerEvent pointer) => Click();
}
