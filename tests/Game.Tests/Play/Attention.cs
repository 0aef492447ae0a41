using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Commercials;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;

namespace Drossmere.Game.Tests.Play;

/// <summary>Notices when two things want to be read at once. What the player has tapped for may lie over what he has read; nothing may that comes by itself.</summary>
internal sealed class Attention(App app)
{
    /// <summary>So long after a tap, in seconds, something may be the answer to it.</summary>
    private const double Answer = 0.15;

    /// <summary>Nobody has to answer these: they go by themselves, and something may follow at once.</summary>
    private static readonly string[] Passing = [ScreenStates.LoadingMessageBox, ScreenStates.WarnMessageBox, ScreenStates.RescueMessageBox, CommercialScreen.BoxName];

    /// <summary>Whoever speaks before a full screen hides so many words of it, not what it is about.</summary>
    private const int MostHidden = 2;

    /// <summary>Boxes that the player has tapped: what comes then may be the answer to that.</summary>
    private readonly HashSet<string> answered = [];
    private double lastTap = -1;
    private string screen = "";
    private string box = "";
    private bool wasTaught;

    private TutorialLayer? Lesson => app.Scenes.Single<TutorialLayer>() is { } layer && (layer.contentPanel.Active || layer.circleMask.Object.Active) ? layer : null;

    public bool IsTaught => Lesson != null;

    /// <summary>When something came that wants to be read and that no tap had asked for. The card of a room goes by itself.</summary>
    public List<double> Uninvited { get; } = [];

    /// <summary>Called after every frame, also while no level is there: what the player has tapped for may come with the next one.</summary>
    public void Listen()
    {
        if (app.Input.Touches.Count + app.Input.KeysPressed.Count > 0)
        {
            lastTap = app.Clock.RealTime;
            answered.Add(box);
        }
    }

    /// <summary>Says what has just come in the way of something else.</summary>
    public string? Look()
    {
        var now = app.Clock.RealTime;
        var (screenBefore, boxBefore, isTaught) = (screen, box, Lesson != null);
        (screen, box) = (ScreenManagerEx.Instance.GetPeekStateName(), MessageBoxManager.Instance.CurrentOpenMSG);
        var fault = "";
        if ((screen, box) != (screenBefore, boxBefore))
        {
            if (now > lastTap + Answer && box != ScreenStates.LoadingMessageBox)
            {
                if (box != boxBefore ? box.Length > 0 && box != ScreenStates.BuildingDescMessageBox && !Passing.Contains(box) : screen == ScreenStates.NewsMenu)
                {
                    Uninvited.Add(now);
                }

                fault = isTaught && wasTaught ? $"{screen} {box} comes while a lesson is shown on {screenBefore} {boxBefore}"
                    : boxBefore.Length == 0 || answered.Contains(boxBefore) ? ""
                    : MessageBoxManager.Instance.IsOpen(boxBefore) ? $"{box} opens over {boxBefore}"
                    : screen != screenBefore && !Passing.Contains(boxBefore) ? $"{screen} comes while {boxBefore} is read"
                    : "";
            }
        }

        wasTaught = isTaught;
        answered.RemoveWhere(static name => !MessageBoxManager.Instance.IsOpen(name));
        return fault.Length > 0 ? fault : null;
    }

    /// <summary>What lies hidden now, though the player is to see it.</summary>
    public string? FindHidden()
    {
        if (Lesson is { contentPanel.Active: true } talk && box.Length > 0 && ScreenManagerEx.Instance.TopPanel is { } panel && Hidden(talk.contentPanel, panel) is { Length: > MostHidden } words)
        {
            return $"a lesson's words lie over {string.Join(", ", words)}";
        }

        if (Lesson is { hand.Active: true } pointing && PointedAt()?.Get<LayoutRect>() is { } part)
        {
            var cover = app.Get<EventSystem>().HitList(part.ToScreen(part.Area.Centre)).FirstOrDefault(hit => !hit.IsWithin(pointing.Object));
            if (cover is not null && !cover.IsWithin(part.Object) && !part.Object.IsWithin(cover))
            {
                return $"{cover} lies over {part.Object}, which a lesson points at";
            }
        }

        var isCardOpen = box == ScreenStates.BuildingDescMessageBox && ViewModelManager.Model<FloorViewModel>().ShowDetailModel is { IsNews: false };
        return isCardOpen && ViewModelManager.Instance.GetViewModel<MainMenuViewModel>() is { } menu && (menu.ShowFloorInfo || menu.ShowIntersitialMsgBox)
            ? "the card of a finished room lies over what the player has open"
            : null;
    }

    private SceneObject? PointedAt() => app.Scenes.FindAll<MaskTutorialItem>().FirstOrDefault(static item => TutorialManager.Instance.InTutorialStep(item.stepType) && item.ValidTutorialState())?.Object;

    private static string[] Hidden(SceneObject cover, SceneObject panel)
    {
        var rect = cover.Get<LayoutRect>()!;
        return [.. panel.GetAllBelow<Text>().Where(text => text.IsActiveAndEnabled && text.Plain.Length > 0 && rect.Area.Contains(rect.FromScreen(text.Rect.ToScreen(text.Rect.Area.Centre)))).Select(static text => text.Plain)];
    }
}
