namespace Drossmere.Engine.Graphics;

/// <summary>A component that can be seen. It costs nothing unless somebody draws.</summary>
public abstract class Drawable : Component
{
    /// <summary>Whether it keeps its place and looks; then it is drawn once while the camera rests. Say <see cref="RenderWorld.Touch"/> when it changes after all.</summary>
    public bool IsStill { get; set; }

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

/// <summary>All that can be seen at the moment.</summary>
public sealed class RenderWorld
{
    private readonly HashSet<Drawable> still = [];
    private readonly HashSet<Drawable> moving = [];

    public IReadOnlyCollection<Drawable> Still => still;

    public IReadOnlyCollection<Drawable> Moving => moving;

    /// <summary>Counts the changes among the things that stand still.</summary>
    public int StillVersion { get; private set; }

    /// <summary>Something that stands still looks different from now on.</summary>
    public void Touch() => StillVersion++;

    internal void Add(Drawable drawable)
    {
        (drawable.IsStill ? still : moving).Add(drawable);
        StillVersion += drawable.IsStill ? 1 : 0;
    }

    internal void Remove(Drawable drawable)
    {
        StillVersion += still.Remove(drawable) ? 1 : 0;
        moving.Remove(drawable);
    }
}
