using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels;

/// <summary>A dark sky that grows lighter towards the ground.</summary>
internal sealed class NightSky : Graphic
{
    protected override void Draw(Engine.Interface.Drawing.Painter painter) => painter.Area(Rect.Area, 0x1E2142, 0x5A4E86);
}
