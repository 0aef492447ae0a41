using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Writes the words of one of several choices in white while it is chosen.</summary>
internal sealed class ChosenWords : Component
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
        Label.Colour = isOn ? Colour.White : Tone.SecondInk;
        Label.Outline = isOn ? 3.5f : 0;
        Label.OutlineColour = Tone.Of(Role.Chosen).Outline;
    }
}
