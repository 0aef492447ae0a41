namespace Drossmere.Core;

/// <summary>A step of the start-up: begun once, then asked every frame until it is done.</summary>
public interface ITask
{
    bool IsDone { get; }

    /// <summary>From 0 to 1.</summary>
    float Progress { get; }

    void StartTask();
}
