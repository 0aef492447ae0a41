using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Interface;

/// <summary>Fades, or closes to the player's hands, an object with all that hangs below it.</summary>
public sealed class CanvasGroup : PaintEffect
{
    /// <summary>0 is invisible and takes no taps, 1 is solid.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>False greys the controls below and stops them.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>False lets taps fall through to what lies behind.</summary>
    public bool TakesTaps { get; set; } = true;

    protected internal override void Apply(Painter painter) => painter.Fade(Opacity);
}
