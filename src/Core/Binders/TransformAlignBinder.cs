using System.Numerics;

namespace Drossmere.Core;

/// <summary>Places its object between two others.</summary>
public sealed class TransformAlignBinder : Binder
{
    public required string Path { get; init; }

    public required SceneObject Start { get; init; }

    public required SceneObject End { get; init; }

    /// <summary>0 at the start, 1 at the end.</summary>
    public float FillAmount
    {
        set => Object.Position = Vector3.Lerp(Start.Position, End.Position, Math.Clamp(value, 0, 1));
    }

    protected override void CreateBindings() => Bind(Path, nameof(FillAmount));
}
