using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>All that can be seen at the moment, and in what light.</summary>
public sealed class RenderWorld
{
    private readonly List<Drawable> still = [];
    private readonly List<Drawable> moving = [];
    private readonly List<Camera> cameras = [];

    public IReadOnlyList<Drawable> Still => still;

    public IReadOnlyList<Drawable> Moving => moving;

    /// <summary>How many particle systems there have been so far.</summary>
    internal int NumberOfEffects { get; set; }

    /// <summary>The cameras in the order in which they draw.</summary>
    public IReadOnlyList<Camera> Cameras => cameras;

    public Daylight Light { get; set; } = Daylight.Day;

    /// <summary>What the player or the machine can afford; the window sets it when it opens.</summary>
    public Quality Quality { get; set; } = Quality.Normal;

    /// <summary>Whether somebody draws; else nothing need be made that is only there to be seen. The window says it when it opens.</summary>
    public bool IsWatched { get; set; }

    /// <summary>Whether a graphics card draws; without one the processor does.</summary>
    public bool HasGraphicsCard { get; internal set; }

    /// <summary>Whether so much moves at the moment that its shadows would cost too much without a graphics card.</summary>
    public bool IsCrowded { get; set; }

    /// <summary>Values that all shaders can read.</summary>
    public ShaderValues Values { get; } = new();

    /// <summary>Flat things over the world, painted anew by the interface in every frame.</summary>
    public PaintList Interface { get; } = new();

    /// <summary>Counts the changes among the things that stand still.</summary>
    public int StillVersion { get; private set; }

    /// <summary>Something that stands still looks different from now on.</summary>
    public void Touch() => StillVersion++;

    /// <summary>The same for one thing, which is seen changed at once.</summary>
    public void Touch(Drawable drawable) => drawable.Version = ++StillVersion;

    /// <summary>Gathers what a camera sees of some of them, all or only those that changed after a version.</summary>
    public void Collect(IReadOnlyList<Drawable> drawables, Camera camera, DrawList list, int newerThan = -1)
    {
        list.Clear();
        var eye = camera.Object;
        list.Facing = Matrix4x4.CreateFromQuaternion(eye.Rotation * Turning.FromDegrees(0, 180, 0));
        for (var i = 0; i < drawables.Count; i++)
        {
            var drawable = drawables[i];
            if (drawable.Version <= newerThan || !camera.SeesLayer(drawable.Object.Layer))
            {
                continue;
            }

            try
            {
                drawable.Collect(list);
            }
#pragma warning disable CA1031 // One thing that cannot be drawn must not hide the others.
            catch (Exception exception)
#pragma warning restore CA1031
            {
                Log.Error($"{drawable} cannot be drawn", exception);
                Remove(drawable);
                i--;
            }
        }
    }

    internal void Add(Drawable drawable)
    {
        var list = drawable.IsStill ? still : moving;
        drawable.Place = list.Count;
        list.Add(drawable);
        StillVersion += drawable.IsStill ? 1 : 0;
        drawable.Version = StillVersion;
    }

    internal void Remove(Drawable drawable)
    {
        if (drawable.Place < 0)
        {
            return;
        }

        var list = drawable.IsStill ? still : moving;
        list[^1].Place = drawable.Place;
        list[drawable.Place] = list[^1];
        list.RemoveAt(list.Count - 1);
        drawable.Place = -1;
        StillVersion += drawable.IsStill ? 1 : 0;
    }

    internal void Add(Camera camera)
    {
        cameras.Add(camera);
        SortCameras();
    }

    internal void Remove(Camera camera) => cameras.Remove(camera);

    /// <summary>Keeps the cameras in drawing order; few and nearly sorted, so each moves only past its neighbours.</summary>
    internal void SortCameras()
    {
        for (var i = 1; i < cameras.Count; i++)
        {
            for (var j = i; j > 0 && cameras[j - 1].Order > cameras[j].Order; j--)
            {
                (cameras[j - 1], cameras[j]) = (cameras[j], cameras[j - 1]);
            }
        }
    }
}
