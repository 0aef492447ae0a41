using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Interface;

/// <summary>
/// Changes how its object and all below it look, at the moment they are painted. Without a window it costs nothing.
/// </summary>
public abstract class PaintEffect : Component
{
    public LayoutRect Rect => (LayoutRect)Object.Placement!;

    protected internal abstract void Apply(Painter painter);
}
