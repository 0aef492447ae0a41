namespace Drossmere.Engine;

/// <summary>The moments of a frame at which parts of the engine do their work, between those of the components.</summary>
public enum FramePhase
{
    /// <summary>Before any component: taps and keys reach the interface.</summary>
    Input,

    /// <summary>After the components' fixed step: bodies move and touch.</summary>
    FixedStep,

    /// <summary>After the late updates: layouts settle, so that a picture can be drawn.</summary>
    BeforeDrawing,
}
