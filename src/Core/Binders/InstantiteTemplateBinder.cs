using System.Globalization;
using System.Numerics;

namespace Drossmere.Core;

/// <summary>Shows a copy of the template that the model names.</summary>
public sealed class InstantiteTemplateBinder : Binder
{
    private SceneObject? current;

    public required string Path { get; init; }

    /// <summary>Stands before the model's name in the path of the resource.</summary>
    public string ResourcePath { get; init; } = "";

    /// <summary>Holds the copy; the binder's own object unless another is set.</summary>
    public SceneObject? Content { get; init; }

    public Vector3 Offset { get; init; }

    public object? Template
    {
        set
        {
            SceneObject.Destroy(current);
            var path = ResourcePath + Convert.ToString(value, CultureInfo.InvariantCulture);
            current = App.Current.Resources.Has<Template>(path) ? App.Current.Resources.Load<Template>(path)!.Make(Content ?? Object) : null;
            if (current != null)
            {
                current.LocalPosition = Offset;
            }
        }
    }

    protected override void CreateBindings() => Bind(Path, nameof(Template));
}
