using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Fills a drop-down and keeps the model's index and the chosen option the same.</summary>
public sealed class DropdownBinder() : WidgetBinder<DropDown>("Dropdown")
{
    private Binding? index;

    public required string Path { get; init; }

    public string StringOptionsPath { get; init; } = "";

    public IEnumerable<string>? StringOptions
    {
        set
        {
            Widget!.Options.Clear();
            Widget.Options.AddRange(value ?? []);
            Widget.Refresh();
            if (index is { IsBound: true })
            {
                index.UpdateTarget();
            }
        }
    }

    protected override void CreateBindings(DropDown widget)
    {
        // The options first: without them no index is valid.
        Bind(StringOptionsPath, nameof(StringOptions));
        index = Bind(Path, nameof(widget.Index), widget);
        widget.Changed += _ => Push(index);
    }
}
