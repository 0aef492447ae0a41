using System.Numerics;

namespace Drossmere.Engine;

/// <summary>A recipe for an object. Each copy is made anew, whole, before any of its components comes to life.</summary>
public sealed class Template(string name, Func<SceneObject> recipe)
{
    public string Name { get; } = name;

    /// <summary>Makes a copy, active or not as the recipe leaves it.</summary>
    public SceneObject Make(SceneObject? parent = null)
    {
        SceneObject? made = null;
        App.Current.Lifecycle.Build(() =>
        {
            made = recipe();
            if (parent is not null)
            {
                made.SetParent(parent, keepWorldPlace: false);
            }
        });
        return made!;
    }

    /// <summary>Makes a copy that stands at a point of the scene.</summary>
    public SceneObject MakeAt(Vector3 position, Quaternion? rotation = null, SceneObject? parent = null)
    {
        SceneObject? made = null;
        App.Current.Lifecycle.Build(() =>
        {
            made = Make(parent);
            made.Position = position;
            made.Rotation = rotation ?? made.Rotation;
        });
        return made!;
    }

    public override string ToString() => Name;
}
