using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>Where a ray starts and where it goes.</summary>
public readonly record struct Ray(Vector3 Start, Vector3 Direction)
{
    public Vector3 At(float distance) => Start + (Direction * distance);

    /// <summary>How near it passes by a point.</summary>
    public float DistanceTo(Vector3 point) => Vector3.Distance(point, At(MathF.Max(0, Vector3.Dot(point - Start, Direction))));
}

/// <summary>
/// An eye that looks along its object's forward side. Screen points are pixels from the upper left corner, as the
/// player's taps are; all of it works without a window.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>In pictures narrower than this it sees more above and below instead of less at the sides.</summary>
    private const float NarrowestShape = 9 / 16f;

    /// <summary>Vertical angle of view in degrees.</summary>
    public float FieldOfView { get; set; } = 26;

    public bool IsOrthographic { get; set; }

    /// <summary>Half the height of what an orthographic camera sees.</summary>
    public float OrthographicSize { get; set; } = 5;

    public float Near { get; set; } = 1;

    public float Far { get; set; } = 160;

    /// <summary>One bit for each <see cref="SceneObject.Layer"/> that it sees.</summary>
    public int Layers { get; set; } = ~0;

    /// <summary>Cameras draw from the lowest to the highest.</summary>
    public int Order { get; set; }

    /// <summary>How far away the things are that matter; the air gets hazy behind them.</summary>
    public float FocusDistance { get; set; } = 27;

    /// <summary>The picture that it draws into, or none for the window.</summary>
    public DrawnPicture? Target { get; set; }

    /// <summary>Adds what it sees in place of the scene: a studio picture.</summary>
    public Action<DrawList>? Subject { get; set; }

    /// <summary>The light of its own that a studio picture has, or none for the scene's.</summary>
    public Daylight? Light { get; set; }

    /// <summary>Without a sky only the things themselves cover what is behind the picture.</summary>
    public bool HasSky { get; set; } = true;

    /// <summary>Whether bright things glow and the effects below are seen.</summary>
    public bool PostProcessing { get; set; } = true;

    /// <summary>How far the picture loses its colours, 0 to 1.</summary>
    public float Greyness { get; set; }

    /// <summary>How far the picture is out of focus, 0 to 1.</summary>
    public float Blur { get; set; }

    /// <summary>How the world bends away from it; not at all by default.</summary>
    public Bend Bend { get; set; }

    /// <summary>The place that it looks at.</summary>
    public Vector3 Focus => Object.Position + (Object.Forward * FocusDistance);

    /// <summary>Size of its picture in pixels.</summary>
    public Vector2 Size => Target is { } target ? new Vector2(target.Width, target.Height) : App.Current.Input.ScreenSize;

    public Matrix4x4 View
    {
        get
        {
            var place = Object.Position;
            return Matrix4x4.CreateLookAt(place, place + Object.Forward, Object.Up);
        }
    }

    public Matrix4x4 Projection
    {
        get
        {
            var half = HalfView;
            return IsOrthographic
                ? Projections.Orthographic(half.X * 2, half.Y * 2, Near, Far)
                : Projections.Perspective(half, Near, Far);
        }
    }

    /// <summary>Half the width and height of what it sees, at a distance of 1 where things get smaller with distance.</summary>
    public Vector2 HalfView
    {
        get
        {
            var size = Size;
            var aspect = size.X / Math.Max(1, size.Y);
            var height = (IsOrthographic ? OrthographicSize : MathF.Tan(FieldOfView * MathF.PI / 360)) * MathF.Max(1, NarrowestShape / aspect);
            return new Vector2(height * aspect, height);
        }
    }

    public bool SeesLayer(int layer) => (Layers >> layer & 1) != 0;

    /// <summary>Where a point of the scene appears; Z is how far it lies in front of the camera, negative behind it.</summary>
    public Vector3 ToScreen(Vector3 point)
    {
        var seen = Vector3.Transform(point, View);
        var clip = Vector4.Transform(new Vector4(seen, 1), Projection);
        var share = MathF.Abs(clip.W) < 1e-6f ? Vector2.Zero : new Vector2(clip.X, clip.Y) / clip.W;
        var size = Size;
        return new Vector3((share.X + 1) / 2 * size.X, (1 - share.Y) / 2 * size.Y, -seen.Z);
    }

    /// <summary>The point of the scene that appears at a screen point, so far in front of the camera.</summary>
    public Vector3 ToWorld(Vector2 screenPoint, float distance)
    {
        var ray = RayThrough(screenPoint);
        return ray.At((distance - (IsOrthographic ? Near : 0)) / Math.Max(1e-6f, Vector3.Dot(ray.Direction, Object.Forward)));
    }

    public Ray RayThrough(Vector2 screenPoint)
    {
        var (size, half) = (Size, HalfView);
        var (x, y) = (((screenPoint.X / size.X * 2) - 1) * half.X, (1 - (screenPoint.Y / size.Y * 2)) * half.Y);
        var (place, forward, up) = (Object.Position, Object.Forward, Object.Up);
        var right = Vector3.Cross(forward, up);
        if (IsOrthographic)
        {
            return new Ray(place + (forward * Near) + (right * x) + (up * y), forward);
        }

        return new Ray(place, Vector3.Normalize(forward + (right * x) + (up * y)));
    }

    /// <summary>Whether any part of a ball lies in its view.</summary>
    public bool Sees(Vector3 centre, float radius = 0) => new ViewVolume(View * Projection).Touches(centre, radius);

    protected internal override void OnEnabled() => App.Current.Get<RenderWorld>().Add(this);

    protected internal override void OnDisabled() => App.Current.Get<RenderWorld>().Remove(this);
}
