using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>
/// Lets a step of a lesson point at the part of a screen on which it hangs. The player's tap, wherever it is, presses the
/// part's button. In a list only the entry of one item is meant.
/// </summary>
public class MaskTutorialItem : Binder, ITutorialBinder
{
    /// <summary>Room between the part and the edge of the hole.</summary>
    private const float Margin = 18;

    private Button? relateButton;

    public required GuideStepType stepType { get; init; }

    /// <summary>Where an entry of a list tells which item it shows, and the item that is meant.</summary>
    public string path { get; init; } = "";

    public string targetItemID { get; init; } = "";

    public string ItemID { get; set; } = "";

    /// <summary>What else must be true.</summary>
    public Func<bool>? condition { get; init; }

    public GuideStepType Step() => stepType;

    public bool ValidTutorialState() => Object.ActiveInHierarchy && ItemID == targetItemID && relateButton is not { CanInteract: false } && condition?.Invoke() != false;

    /// <summary>Scrolls to it if it lies in a list. A bubble in the world may hang beside the picture: then the camera turns back.</summary>
    public virtual void OnTriggerTutorial(Action completed)
    {
        for (var view = Object.GetAbove<ScrollView>(); view != null; view = view.Object.Parent?.GetAbove<ScrollView>())
        {
            view.Show(Get<LayoutRect>()!);
        }

        if (TutorialManager.IsSeen(GetTarget().Place))
        {
            completed();
        }
        else
        {
            SceneCameraController.Instance.LookAgain(completed);
        }
    }

    public void OnClick() => relateButton?.Click();

    public TutorialTarget GetTarget()
    {
        var rect = Get<LayoutRect>()!;
        return new TutorialTarget(rect.ToScreen(rect.Area.Centre), rect.Size + new Vector2(2 * Margin));
    }

    protected override void OnCreated() => relateButton = Get<Button>();

    protected override void OnEnabled() => TutorialManager.Instance.RegisterTutorialItem(this);

    protected override void OnDisabled() => TutorialManager.Instance.UnregisterTutorialItem(this);

    protected override void CreateBindings() => Bind(path, nameof(ItemID));
}
