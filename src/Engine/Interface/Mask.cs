using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Interface;

/// <summary>Hides, and closes to taps, what its children show outside its rectangle.</summary>
public sealed class Mask : PaintEffect
{
    protected internal override void Apply(Painter painter) => painter.Clip(Rect);
}
