using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Writes the words of one of several choices otherwise while it is chosen.</summary>
internal sealed class ChoiceLabel : Component
{
    public required Text Label { get; init; }

    /// <summary>How the words look, chosen or not.</summary>
    public required Action<Text, bool> Style { get; init; }

    /// <summary>A tab's name is dark and a little larger while the tab is chosen.</summary>
    public static void Tab(Text label, bool isOn)
    {
        label.Colour = isOn ? Tone.Ink : Tone.Cream;
        label.LargestSize = isOn ? 42 : 38;
        label.Rect.AnchoredPosition = label.Rect.AnchoredPosition with { Y = isOn ? 4 : -4 };
    }

    /// <summary>A step of a switch is white on the colour of what is chosen.</summary>
    public static void Step(Text label, bool isOn)
    {
        label.Colour = isOn ? Colour.White : Tone.SecondInk;
        label.Outline = isOn ? 3.5f : 0;
        label.OutlineColour = Tone.Of(Role.Chosen).Outline;
    }

    protected override void OnEnabled()
    {
        Get<Toggle>()!.Changed += Write;
        Write(Get<Toggle>()!.IsOn);
    }

    protected override void OnDisabled() => Get<Toggle>()!.Changed -= Write;

    private void Write(bool isOn) => Style(Label, isOn);
}
