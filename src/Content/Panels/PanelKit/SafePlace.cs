using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Keeps its rectangle within the part of the window that can be seen and reached.</summary>
public sealed class SafePlace : Component
{
    protected override void OnEnabled()
    {
        App.Current.Get<InterfaceScreen>().Resized += Fit;
        Fit();
    }

    protected override void OnDisabled() => App.Current.Get<InterfaceScreen>().Resized -= Fit;

    private void Fit()
    {
        var (screen, rect) = (App.Current.Get<InterfaceScreen>(), Get<LayoutRect>()!);
        rect.AnchorMin = screen.SafeArea.Corner / screen.Size;
        rect.AnchorMax = new Vector2(screen.SafeArea.Right, screen.SafeArea.Top) / screen.Size;
    }
}
