using System.Numerics;

namespace Drossmere.Engine;

/// <summary>A thing in a scene: a name, a place and children. Everything it does is a <see cref="Component"/>.</summary>
public sealed class SceneObject : Mortal
{
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private SceneObject? parent;
    private bool active = true;
    private bool isEnding;
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;
    private Matrix4x4 world;
    private bool worldIsKnown;

    /// <summary>A new root of the scene that is being built, or else of the active one.</summary>
    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        if (parent is null)
        {
            App.Current.Scenes.Adopt(this);
        }
        else
        {
            this.parent = parent;
            parent.children.Add(this);
            parent.Placement?.ChildrenChanged();
        }
    }

    public string Name { get; set; }

    /// <summary>What kind of thing it is for those who touch it; see the game's list of tags.</summary>
    public string Tag { get; set; } = "";

    /// <summary>One of 32 groups that cameras and physics can leave out.</summary>
    public int Layer { get; set; }

    public SceneObject? Parent => parent;

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    /// <summary>The scene whose root it stands under; set on roots only.</summary>
    public Scene? Scene => parent is null ? OwnScene : parent.Scene;

    /// <summary>Its own switch.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
            {
                return;
            }

            active = value;
            parent?.Placement?.ChildrenChanged();
            if (parent is null || parent.ActiveInHierarchy)
            {
                App.Current.Lifecycle.Refresh(this);
            }
        }
    }

    /// <summary>Whether it and all above it are switched on, and not just being destroyed.</summary>
    public bool ActiveInHierarchy => active && !isEnding && (parent is null || parent.ActiveInHierarchy);

    /// <summary>Whether it is just being destroyed, with or by something above it; it cannot be saved any more.</summary>
    public bool IsEnding => isEnding || (parent is not null && parent.IsEnding);

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            Siblings.Remove(this);
            Siblings.Insert(Math.Clamp(value, 0, Siblings.Count), this);
            parent?.Placement?.ChildrenChanged();
        }
    }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            localPosition = value;
            Placement?.Moved(value);
            Moved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            Moved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            Moved();
        }
    }

    /// <summary>From the object's space to the scene's.</summary>
    public Matrix4x4 World
    {
        get
        {
            if (!worldIsKnown)
            {
                world = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation) * Matrix4x4.CreateTranslation(localPosition);
                if (parent is not null)
                {
                    world *= parent.World;
                }

                worldIsKnown = true;
            }

            return world;
        }
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = parent is null ? value : parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => parent is null ? localRotation : Quaternion.Normalize(parent.Rotation * localRotation);
        set => LocalRotation = parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value);
    }

    /// <summary>The direction it faces: +Z, towards the viewer when it is not turned.</summary>
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>Where it stands in the tree, for the log.</summary>
    public string Path => parent is null ? Name : $"{parent.Path}/{Name}";

    internal Scene? OwnScene { get; set; }

    /// <summary>The component that decides where the object stands, if one does.</summary>
    internal IPlacement? Placement { get; private set; }

    private List<SceneObject> Siblings => parent is null ? OwnScene!.RootList : parent.children;

    /// <summary>Destroys it and all below it when the frame ends, or later.</summary>
    public static void Destroy(Mortal? what, double delay = 0)
    {
        if (what.IsAlive())
        {
            App.Current.Lifecycle.Doom(what, delay);
        }
    }

    /// <summary>Destroys it and all below it at once.</summary>
    public static void DestroyNow(Mortal? what)
    {
        if (what.IsAlive())
        {
            App.Current.Lifecycle.Destroy(what);
        }
    }

    public Vector3 ToWorld(Vector3 localPoint) => Vector3.Transform(localPoint, World);

    public Vector3 ToLocal(Vector3 worldPoint) => Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(worldPoint, inverse) : Vector3.Zero;

    /// <summary>Turns its forward side to a point.</summary>
    public void LookAt(Vector3 point)
    {
        var direction = point - Position;
        if (direction.LengthSquared() > 1e-9f)
        {
            Rotation = Turning.LookRotation(direction);
        }
    }

    /// <summary>Adds a component whose settings are already given.</summary>
    public T Add<T>(T component) where T : Component
    {
        component.Attach(this);
        components.Add(component);
        if (component is IPlacement placement)
        {
            Placement = placement;
            placement.ParentChanged();
        }

        App.Current.Scenes.Added(component);
        App.Current.Lifecycle.Added(component);
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>The object's first component of a type or interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found)
            {
                return found;
            }
        }

        return null;
    }

    public IEnumerable<T> GetAll<T>() where T : class => components.OfType<T>();

    /// <summary>The first component of a type on the object or below it, the tree read from top to bottom.</summary>
    public T? GetBelow<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy)
        {
            return null;
        }

        if (Get<T>() is { } own)
        {
            return own;
        }

        foreach (var child in children)
        {
            if (child.GetBelow<T>(includeInactive) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    public IEnumerable<T> GetAllBelow<T>(bool includeInactive = false) where T : class
    {
        var found = new List<Component>();
        Collect(found);
        return found.Where(component => includeInactive || component.Object.ActiveInHierarchy).OfType<T>();
    }

    /// <summary>The nearest component of a type on the object or above it.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? parent?.GetAbove<T>();

    /// <summary>Whether it is another object or hangs somewhere below it.</summary>
    public bool IsWithin(SceneObject top) => ReferenceEquals(this, top) || parent?.IsWithin(top) == true;

    /// <summary>A child by name, or a deeper one by names with slashes.</summary>
    public SceneObject? Find(string path)
    {
        var place = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            place = place.FindChild(path.AsSpan(part));
            if (place is null)
            {
                return null;
            }
        }

        return place;
    }

    /// <summary>Hangs it under another object, or makes it a root; it stays where it is unless told otherwise.</summary>
    public void SetParent(SceneObject? newParent, bool keepWorldPlace = true)
    {
        if (IsDestroyed || ReferenceEquals(newParent, parent))
        {
            return;
        }

        if (newParent?.IsWithin(this) == true)
        {
            throw new InvalidOperationException($"{Path} cannot hang under {newParent.Path}, which is part of it.");
        }

        var wasActive = ActiveInHierarchy;
        var (place, rotation) = (Position, Rotation);
        Siblings.Remove(this);
        parent?.Placement?.ChildrenChanged();
        parent = newParent;
        OwnScene = null;
        if (newParent is null)
        {
            App.Current.Scenes.Adopt(this);
        }
        else
        {
            newParent.children.Add(this);
            newParent.Placement?.ChildrenChanged();
        }

        Moved();
        Placement?.ParentChanged();
        if (keepWorldPlace)
        {
            Position = place;
            Rotation = rotation;
        }

        if (wasActive != ActiveInHierarchy)
        {
            App.Current.Lifecycle.Refresh(this);
        }
    }

    public override string ToString() => Path;

    internal void Remove(Component component) => components.Remove(component);

    /// <summary>Puts it where its <see cref="Placement"/> wants it.</summary>
    internal void Place(Vector3 position)
    {
        if (localPosition != position)
        {
            localPosition = position;
            Moved();
        }
    }

    /// <summary>Adds the components of the whole tree, parents first.</summary>
    internal void Collect(List<Component> found)
    {
        found.AddRange(components);
        foreach (var child in children)
        {
            child.Collect(found);
        }
    }

    internal void BeginEnd() => isEnding = true;

    /// <summary>Takes the destroyed tree out of the scene.</summary>
    internal void Detach()
    {
        Siblings.Remove(this);
        parent?.Placement?.ChildrenChanged();
        MarkDestroyed();
    }

    private void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (var child in children)
        {
            child.MarkDestroyed();
        }
    }

    private SceneObject? FindChild(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
        {
            if (name.SequenceEqual(child.Name))
            {
                return child;
            }
        }

        return null;
    }

    private void Moved()
    {
        if (!worldIsKnown)
        {
            return;
        }

        worldIsKnown = false;
        foreach (var child in children)
        {
            child.Moved();
        }
    }
}
