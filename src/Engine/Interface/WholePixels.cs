using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Interface;

/// <summary>Shows something that moves slowly only at whole pixels, so that its parts never tremble against each other.</summary>
public sealed class WholePixels : PaintEffect
{
    protected internal override void Apply(Painter painter) => painter.Settle(Rect);
}
