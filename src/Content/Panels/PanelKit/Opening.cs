/*
 * Scales a box while it opens or closes. Only the starting times are stored; Apply works out the
 * size from them at each paint. Being enabled calls Open, and Close returns its duration so that a
 * caller can tell when the shrinking is over.
 */
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Lets a box spring up when it is switched on, and shrink away when it is told to close.</summary>
public sealed class Opening : PaintEffect, IPanelMotion
{
    private const float OpenSeconds = 0.3f;
    private const float CloseSeconds = 0.12f;
    private const float SmallestOpening = 0.72f;
    private const float SmallestClosing = 0.85f;

    private double openedAt;
    /// <summary>
    /// Null unless closing; once set, it takes precedence over the opening until Open clears it.
    /// </summary>
    private double? closedAt;

    public void Open()
    {
        openedAt = Clock.RealTime;
        closedAt = null;
    }

    public double Close()
    {
        // A repeated call keeps the first time, so the shrinking does not start again.
        closedAt ??= Clock.RealTime;
        return CloseSeconds;
    }

    protected override void OnEnabled() => Open();

    protected override void Apply(Painter painter)
    {
        var size = 1f;
        if (closedAt is { } closing)
        {
            size = float.Lerp(1, SmallestClosing, Curves.In(Share(painter.Time - closing, CloseSeconds)));
        }
        else if (painter.Time < openedAt + OpenSeconds)
        {
            size = float.Lerp(SmallestOpening, 1, Curves.Overshoot(Share(painter.Time - openedAt, OpenSeconds)));
        }

        if (size != 1)
        {
            painter.Grow(size, Rect);
        }
    }

    /// <summary>
    /// Clamped, so a closed box stays at 0.85 instead of shrinking on; 0.06 of 0.12 seconds gives
    /// 0.5.
    /// </summary>
    private static float Share(double passed, float whole) => Math.Clamp((float)passed / whole, 0, 1);
}
