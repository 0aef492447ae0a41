using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>Boxes that announce something new, or explain it with a picture, and where they lead.</summary>
public sealed partial class TutorialManager
{
    private static TutorialBoxConfig? BoxOf(TutorialPlace place) =>
        place.Step.tutorialHint && place.Stage.tutorialHintConfig is { } hint ? hint
        : place.Step.systemUnlock ? place.Stage.systemUnlockConfig
        : null;

    private IEnumerator<Wait> OpenBox(TutorialPlace place, TutorialBoxConfig box)
    {
        var isOver = false;
        var (name, icon, answer) = box switch
        {
            SystemUnlockConfig unlock => (ScreenStates.SystemUnlockMessageBox, unlock.iconName, unlock.introTip),
            TutorialHintConfig hint => (ScreenStates.TutorialHintMessageBox, hint.animTemplate, ""),
            _ => throw new InvalidOperationException($"Nobody knows the box {box}"),
        };
        MessageBoxManager.Instance.Open(name, new MessageBoxArgs
        {
            titleText = Localization.Instance.Get(box.title),
            messageText = Localization.Instance.Get(box.description),
            yesText = answer.Length > 0 ? Localization.Instance.Get(answer) : null,
            iconName = icon,
            delayedCallback = _ => isOver = true,
        });
        SaveConditonTutorialState(place.Stage.stage);
        yield return Wait.Until(() => isOver);
        currentConfig = null;
        if (box.nextMessageBox.Length > 0)
        {
            MessageBoxManager.Instance.ClearMessageBox(isCallback: true, MessageBoxResult.Cancel);
            MessageBoxManager.Instance.Open(box.nextMessageBox);
        }
        else if (box.nextMenu.Length > 0)
        {
            ScreenManagerEx.Instance.PushState(box.nextMenu);
        }
        else if (plan.Find(box.nextStep) is { } next)
        {
            GoOn(next);
        }
    }
}
