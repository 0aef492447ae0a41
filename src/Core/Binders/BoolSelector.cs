namespace Drossmere.Core;

/// <summary>Shows one group of objects while a value is true and another while it is false.</summary>
public sealed class BoolSelector : Binder
{
    private ObjectSwitch? objects;

    public required string Path { get; init; }

    /// <summary>Swaps true and false.</summary>
    public bool Inverse { get; init; }

    public IReadOnlyList<SceneObject> Targets { get; init; } = [];

    public IReadOnlyList<SceneObject> InverseTargets { get; init; } = [];

    public bool IsEnabled
    {
        set => objects!.Show(value != Inverse ? Targets : InverseTargets);
    }

    protected override void CreateBindings()
    {
        objects = new ObjectSwitch([.. Targets, .. InverseTargets]);
        Bind(Path, nameof(IsEnabled));
    }
}
