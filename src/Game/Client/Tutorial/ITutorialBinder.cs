using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>
/// Something that a step of a lesson is about: a button, a room, somebody at the gate. It registers with the
/// <see cref="TutorialManager"/>, which asks it when its step comes.
/// </summary>
public interface ITutorialBinder
{
    /// <summary>The step that it serves.</summary>
    GuideStepType Step();

    /// <summary>Whether it can serve it now.</summary>
    bool ValidTutorialState();

    /// <summary>Gets ready to be pointed at, or does the whole step if that neither tells nor points; then calls back.</summary>
    void OnTriggerTutorial(Action completed) => completed();

    /// <summary>What the hand points at.</summary>
    TutorialTarget GetTarget() => default;

    /// <summary>Whether a tap at a pixel counts.</summary>
    bool InBound(Vector2 pixel) => true;

    /// <summary>The player has tapped: now it does what it is there for.</summary>
    void OnClick()
    {
    }

    /// <summary>Whether it tells itself when the step is over, by what it got from <see cref="OverrideNextStep"/>.</summary>
    bool IsOverrideNextStep() => false;

    void OverrideNextStep(Action next)
    {
    }
}

/// <summary>A place in the window, in pixels, and how large it is in units of the interface.</summary>
public readonly record struct TutorialTarget(Vector2 Place, Vector2 Size, bool IsRound = false)
{
    public bool Contains(Vector2 pixel) =>
        Vector2.Abs(pixel - Place) / App.Current.Get<InterfaceScreen>().ScaleFactor is var way && way.X <= Size.X / 2 && way.Y <= Size.Y / 2;
}

/// <summary>Something in the world that a lesson can tap.</summary>
public interface ITutorialTrigger
{
    /// <summary>Runs when what the tap was for has really happened.</summary>
    Action? TutorialCompleted { set; }

    /// <summary>Whether a tap would do something now.</summary>
    bool CanTrigger => true;

    void SetTrigger();
}
