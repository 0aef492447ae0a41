using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Keeps a model and a toggle in the same state.</summary>
public sealed class ToggleBinder() : WidgetBinder<Toggle>("Toggle")
{
    public required string Path { get; init; }

    protected override void CreateBindings(Toggle widget)
    {
        var isOn = Bind(Path, nameof(widget.IsOn), widget);
        widget.Changed += _ => Push(isOn);
    }
}
