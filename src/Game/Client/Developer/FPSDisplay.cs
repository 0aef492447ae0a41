using System.Globalization;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Client.Developer;

/// <summary>Frames a second, in large letters at the top of the window.</summary>
public sealed class FPSDisplay : Component
{
    private const double m_UpdateShowDeltaTime = 0.01;

    private readonly Text label = new() { FontSize = 60 };
    private double m_LastUpdateShowTime;
    private int m_FrameUpdate;

    protected override void OnCreated()
    {
        App.Current.Scenes.Keep(Object);
        Object.Add(new Canvas { Order = int.MaxValue, HasOwnOrder = true });
        Object.Add(new LayoutRect { AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1), Pivot = new(0, 1), SizeDelta = new(500, 100) });
        Object.Add(label);
    }

    protected override void OnStarted() => m_LastUpdateShowTime = Clock.RealTime;

    protected override void OnUpdate()
    {
        m_FrameUpdate++;
        var passed = Clock.RealTime - m_LastUpdateShowTime;
        if (passed >= m_UpdateShowDeltaTime)
        {
            label.Content = string.Create(CultureInfo.CurrentCulture, $"FPS: {(float)(m_FrameUpdate / passed)}");
            (m_FrameUpdate, m_LastUpdateShowTime) = (0, Clock.RealTime);
        }
    }
}
