using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>
/// Shows by a hand, and once in words, something that the player can do. It gives way to lessons and boxes, and goes when he has done
/// it, has tapped the hand, or has let it pass a few times.
/// </summary>
public sealed class SimpleTutorialController : Component
{
    /// <summary>Seconds in which nothing else happens before the hand comes, and for which it stays.</summary>
    private const float Pause = 6;
    private const float Stay = 3;

    private const int Tries = 3;
    private const float WordsSeconds = 6;

    private float quiet;
    private int tries;
    private string? words;

    /// <summary>As large as the way that the hand takes.</summary>
    public required SceneObject tutorialHand { get; init; }

    public required ConditionTutorialStage tutorial { get; init; }

    /// <summary>The key of the words.</summary>
    public required string text { get; init; }

    /// <summary>Nobody teaches anything else, and nothing is open.</summary>
    private static bool IsFree => TutorialManager.Instance.IsTutorialIdle() && ScreenManagerEx.Instance.AllClose();

    protected override void OnUpdate()
    {
        quiet = CheckCondition() ? quiet + Clock.UnscaledFrameTime : 0;
        if (tutorialHand.Active && IsTapped())
        {
            tries = Tries;
        }
        else if (quiet > Pause + Stay)
        {
            quiet = 0;
            tries++;
        }

        tutorialHand.Active = quiet > Pause;
        if (tutorialHand.Active && words == null)
        {
            words = Localization.Instance.Get(text) ?? "";
            ToastController.Instance.Show(words, WordsSeconds);
        }
        else if (!IsFree)
        {
            TakeBackWords();
        }

        if (tries >= Tries)
        {
            tutorialHand.Active = false;
            TutorialManager.Instance.SaveConditonTutorialState(tutorial);
        }
    }

    protected override void OnDisabled() => TakeBackWords();

    /// <summary>They would lie on what has opened.</summary>
    private void TakeBackWords()
    {
        if (!string.IsNullOrEmpty(words))
        {
            App.Current.Scenes.Single<ToastController>()?.Hide(words);
            words = "";
        }
    }

    private bool IsTapped() => tutorialHand.Get<LayoutRect>() is { } rect
        && App.Current.Input.Touches.Any(touch => touch.Phase == TouchPhase.Began && rect.Area.Contains(rect.FromScreen(touch.Position)));

    private bool CheckCondition()
    {
        var lessons = TutorialManager.Instance;
        return lessons.InitConditionFlag && IsFree && !lessons.CheckConditionStageStateComplete(tutorial);
    }
}
