namespace Drossmere.Engine.Graphics;

/// <summary>How much work goes into a picture.</summary>
public enum Quality
{
    /// <summary>What stands still is drawn once while the camera rests; smooth without a graphics card.</summary>
    Low,

    /// <summary>Everything is drawn in every frame, with shadows and glow.</summary>
    Normal,

    /// <summary>The same with finer edges and shadows.</summary>
    High,
}
