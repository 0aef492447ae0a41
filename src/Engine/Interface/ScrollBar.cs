namespace Drossmere.Engine.Interface;

/// <summary>Shows which part of something long is in view, and moves it.</summary>
public class ScrollBar : Selectable, IDragHandler
{
    private float value;

    /// <summary>The value is another one, set by the player or by code.</summary>
    public event Action<float>? Changed;

    public bool IsVertical { get; set; } = true;

    /// <summary>Place of the handle, 0 at the lower or left end and 1 at the other.</summary>
    public float Value
    {
        get => value;
        set
        {
            var wanted = Math.Clamp(value, 0, 1);
            if (wanted.Equals(this.value))
            {
                return;
            }

            this.value = wanted;
            Changed?.Invoke(wanted);
        }
    }

    /// <summary>Length of the handle as a share of the bar.</summary>
    public float HandleSize { get; set; } = 0.2f;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer)
    {
        if (!CanInteract || HandleSize >= 1 || Object.Placement is not LayoutRect rect)
        {
            return;
        }

        var area = rect.Area;
        var point = rect.FromScreen(pointer.Position) - area.Corner;
        var place = IsVertical ? point.Y / area.Height : point.X / area.Width;
        Value = (place - (HandleSize / 2)) / (1 - HandleSize);
    }
}
