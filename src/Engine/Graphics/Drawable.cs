namespace Drossmere.Engine.Graphics;

/// <summary>A component that can be seen. It costs nothing unless somebody draws.</summary>
public abstract class Drawable : Component
{
    private bool isStill;

    /// <summary>Whether it keeps its place and looks; then it is drawn once while the camera rests. Say <see cref="RenderWorld.Touch(Drawable)"/> when it changes after all.</summary>
    public bool IsStill
    {
        get => isStill;
        set
        {
            if (isStill == value)
            {
                return;
            }

            var world = Place >= 0 ? App.Current.Get<RenderWorld>() : null;
            world?.Remove(this);
            isStill = value;
            world?.Add(this);
        }
    }

    /// <summary>Its place in the list of what can be seen, -1 when it is in none.</summary>
    internal int Place { get; set; } = -1;

    /// <summary>State of the world's still things in which it last changed.</summary>
    internal int Version { get; set; }

    /// <summary>Adds what it shows now.</summary>
    public abstract void Collect(DrawList list);

    protected internal override void OnEnabled() => App.Current.Get<RenderWorld>().Add(this);

    protected internal override void OnDisabled() => App.Current.Get<RenderWorld>().Remove(this);
}

/// <summary>Shows one model at its object's place.</summary>
public sealed class ModelRenderer : Drawable
{
    public required Model Model { get; set; }

    public Tint Tint { get; set; } = new(Colour.White, Colour.White);

    public override void Collect(DrawList list) => list.Add(Model, Object.World, Tint);
}
