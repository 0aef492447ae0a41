/*
 * Shows one of several boxes by name and plays animations on an Animator as the bound trigger
 * raises actions. Enabling the object plays StartingAnim as well, without waiting for the trigger.
 */
using Drossmere.Engine.Animation;

namespace Drossmere.Core;

/// <summary>Shows a treasure box of the model's kind and opens it when the model says so.</summary>
public sealed class TreasureBoxBinder() : WidgetBinder<Animator>("Animator")
{
    /// <summary>The boxes, of which the one named by the model is shown.</summary>
    public IReadOnlyDictionary<string, SceneObject> Skins { get; init; } = new Dictionary<string, SceneObject>();

    public string StartingAnim { get; init; } = "Closed";

    public string OpenAnim { get; init; } = "Open";

    public string SkinPath { get; init; } = "";

    public string OpenPath { get; init; } = "";

    public string? Skin
    {
        set
        {
            // A value that matches no key, null included, turns all the boxes off.
            foreach (var (name, box) in Skins)
            {
                box.Active = name == value;
            }
        }
    }

    public PlayableTrigger? TriggerValue
    {
        get;
        set
        {
            field?.Raised -= Play;
            field = value;
            field?.Raised += Play;
        }
    }

    protected override void CreateBindings(Animator widget)
    {
        Bind(SkinPath, nameof(Skin));
        Bind(OpenPath, nameof(TriggerValue), flags: ControlFlags.ResetTargetValue);
    }

    /// <summary>
    /// Works before CreateBindings has set Widget, because Play then looks up the Animator itself.
    /// </summary>
    protected override void OnEnabled() => Play(PlayableAction.Stop);

    private void Play(PlayableAction action)
    {
        // Play leads to OpenAnim, Stop and Resume both to StartingAnim; other actions leave the
        // animation as it is.
        if (action is PlayableAction.Play or PlayableAction.Stop or PlayableAction.Resume)
        {
            (Widget ?? Get<Animator>())?.Play(action == PlayableAction.Play ? OpenAnim : StartingAnim);
        }
    }
}
