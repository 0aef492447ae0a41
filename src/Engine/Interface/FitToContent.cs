using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>Makes its rectangle as large as the text or the layout group on the same object would like it.</summary>
public class FitToContent : Layout
{
    public bool Width { get; set; } = true;

    public bool Height { get; set; } = true;

    /// <summary>Never smaller than this.</summary>
    public Vector2 Smallest { get; set; }

    protected internal override void Arrange()
    {
        if ((Get<LayoutGroup>() ?? Get<IPreferredSize>()) is not { } content)
        {
            return;
        }

        var wanted = Vector2.Max(Smallest, content.PreferredSize);
        var size = new Vector2(Width ? wanted.X : Rect.Width, Height ? wanted.Y : Rect.Height);
        if (size != Rect.Size)
        {
            Rect.Resize(size);
        }
    }
}
