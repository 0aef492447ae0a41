using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Writes a tab's name dark and a little larger while the tab is chosen.</summary>
internal sealed class TabLabel : Component
{
    public required Text Label { get; init; }

    protected override void OnEnabled()
    {
        Get<Toggle>()!.Changed += Write;
        Write(Get<Toggle>()!.IsOn);
    }

    protected override void OnDisabled() => Get<Toggle>()!.Changed -= Write;

    private void Write(bool isOn)
    {
        Label.Colour = isOn ? Tone.Ink : Tone.Cream;
        Label.LargestSize = isOn ? 42 : 38;
        Label.Rect.AnchoredPosition = Label.Rect.AnchoredPosition with { Y = isOn ? 4 : -4 };
    }
}
