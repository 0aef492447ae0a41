using Drossmere.Engine.Interface;

namespace Drossmere.Core;

/// <summary>Opens several controls to the player, or closes them.</summary>
public sealed class InteractableBinder : Binder
{
    public required string Path { get; init; }

    public IReadOnlyList<Selectable> Targets { get; init; } = [];

    public bool Interactable
    {
        set
        {
            foreach (var target in Targets)
            {
                target.Interactable = value;
            }
        }
    }

    protected override void CreateBindings() => Bind(Path, nameof(Interactable));
}
