namespace Drossmere.Engine.Graphics.Device;

/// <summary>A way to draw what one camera sees, with all that it keeps from frame to frame.</summary>
internal interface ICameraView : IDisposable
{
    int Width { get; }

    int Height { get; }

    /// <summary>Draws into <paramref name="result"/>, or into the window; <paramref name="inOneGo"/> as finely as it ever will, however long that takes.</summary>
    void Draw(Camera camera, RenderTarget? result, bool inOneGo);
}
