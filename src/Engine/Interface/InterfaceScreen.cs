using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>
/// How the interface lies in the window. Its unit is a pixel of the reference size; any window shows at least that
/// much, so that nothing is ever cut off. The origin is the lower left corner.
/// </summary>
public sealed class InterfaceScreen
{
    /// <summary>Broader than this the interface does not become; it stands in the middle of a wide window.</summary>
    private const float BroadestShape = 3f / 4;

    private readonly InputState input = App.Current.Input;
    private Vector2 window;

    public InterfaceScreen()
    {
        Fit();
        App.Current.Every(FramePhase.Input, () =>
        {
            if (window != input.ScreenSize)
            {
                Fit();
                Resized?.Invoke();
            }
        });
    }

    /// <summary>The window has another size than in the frame before.</summary>
    public event Action? Resized;

    /// <summary>The size that the interface is drawn for.</summary>
    public static Vector2 Reference { get; } = new(1080, 1920);

    /// <summary>Pixels of the window to one unit.</summary>
    public float ScaleFactor { get; private set; }

    /// <summary>The whole window, in units.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>The part of the window for everything that must be seen and reached, in units.</summary>
    public Rect SafeArea { get; private set; }

    /// <summary>From a pixel of the window, counted from its upper left corner, to the interface.</summary>
    public Vector2 FromScreen(Vector2 pixel) => new(pixel.X / ScaleFactor, (window.Y - pixel.Y) / ScaleFactor);

    public Vector2 ToScreen(Vector2 point) => new(point.X * ScaleFactor, window.Y - (point.Y * ScaleFactor));

    public Vector2 ToScreen(Vector3 point) => ToScreen(new Vector2(point.X, point.Y));

    private void Fit()
    {
        window = Vector2.Max(input.ScreenSize, Vector2.One);
        ScaleFactor = MathF.Min(window.X / Reference.X, window.Y / Reference.Y);
        Size = window / ScaleFactor;
        var width = MathF.Min(Size.X, Size.Y * BroadestShape);
        SafeArea = new Rect((Size.X - width) / 2, 0, width, Size.Y);
    }
}
