/*
 * Switches a loudspeaker's animation and its effects on or off together; the animator is looked up
 * once at creation, inactive children included, and without a live one only the effects are
 * switched.
 */
using Drossmere.Engine.Animation;

namespace Drossmere.Game.Client.World.Evacuation;

/// <summary>A loudspeaker on a floor: blares while people are called together.</summary>
public sealed class EvacuateSpeaker : Component
{
    private const string SpeakAnim = "Speak";

    private Animator? animator;

    public IReadOnlyList<SceneObject> effects { get; init; } = [];

    public void Work(bool work)
    {
        animator.Alive()?.Set(SpeakAnim, work);
        foreach (var effect in effects)
        {
            effect.Active = work;
        }
    }

    protected override void OnCreated() => animator = Object.GetBelow<Animator>(includeInactive: true);
}
