namespace Drossmere.Engine.Interface;

/// <summary>A value between two bounds that the player sets by dragging; also a bar that only shows it, when it is not interactable.</summary>
public class Slider : Selectable, IDragHandler
{
    private float minValue;
    private float maxValue = 1;
    private float value;

    /// <summary>The value is another one, set by the player or by code.</summary>
    public event Action<float>? Changed;

    public float MinValue
    {
        get => minValue;
        set
        {
            minValue = value;
            Value = this.value;
        }
    }

    public float MaxValue
    {
        get => maxValue;
        set
        {
            maxValue = value;
            Value = this.value;
        }
    }

    /// <summary>Always within the bounds.</summary>
    public float Value
    {
        get => value;
        set
        {
            var wanted = MathF.Max(minValue, MathF.Min(maxValue, WholeNumbers ? MathF.Round(value) : value));
            if (wanted.Equals(this.value))
            {
                return;
            }

            this.value = wanted;
            Changed?.Invoke(wanted);
        }
    }

    public bool WholeNumbers { get; set; }

    /// <summary>Where the value lies between the bounds, 0 to 1.</summary>
    public float Share => maxValue > minValue ? (value - minValue) / (maxValue - minValue) : 0;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer)
    {
        if (CanInteract && Object.Placement is LayoutRect { Width: > 0 } rect)
        {
            var area = rect.Area;
            Value = minValue + ((maxValue - minValue) * (rect.FromScreen(pointer.Position).X - area.X) / area.Width);
        }
    }
}
