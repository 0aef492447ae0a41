using Drossmere.Engine.Interface;
using Drossmere.Game.Presentation.Widgets;

namespace Drossmere.Game.Client.Shell;

/// <summary>The panels that were made so far, and how those that are open lie on each other.</summary>
internal sealed class PanelPile(ScreenManagerEx screens, TapGate gate)
{
    /// <summary>So long a panel springs up, in seconds of real time.</summary>
    private const double OpeningTime = 0.5;

    private const int panelOrderStep = 10;

    private readonly Dictionary<string, SceneObject> made = [];

    /// <summary>All that can be seen, from the lowest to the highest.</summary>
    private readonly List<SceneObject> pile = [];

    /// <summary>Those of them that shrink away, and keep their place in the pile until they are gone.</summary>
    private readonly HashSet<SceneObject> going = [];

    public SceneObject? Get(string name) => made.GetValueOrDefault(name);

    public bool IsOpen(string name) => Get(name) is { } panel && IsOpen(panel);

    /// <summary>The panel, made now if nobody has needed it before; none when there is no such panel.</summary>
    public SceneObject? Find(string name)
    {
        if (Get(name) is { } known)
        {
            return known;
        }

        if (App.Current.Resources.Load<Template>($"Menu/{name}") is not { } template)
        {
            if (!screens.StillToCome.Contains(name))
            {
                Log.Error($"Invalid panel name {name}");
            }

            return null;
        }

        var panel = template.Make(screens.Object);
        panel.Name = name;
        panel.Active = false;
        return made[name] = panel;
    }

    /// <summary>Shows a panel above all others.</summary>
    public void Open(SceneObject panel)
    {
        panel.Active = true;
        FadingOf(panel).TakesTaps = true;
        going.Remove(panel);
        pile.Remove(panel);
        pile.Add(panel);
        if (panel.GetBelow<IPanelMotion>() is { } motion)
        {
            motion.Open();
            if (motion.KeepsTaps)
            {
                gate.RestWhileOpening(OpeningTime);
            }
        }
    }

    /// <summary>The second tap of a hasty player must not hit what is going, nor what comes to light below it.</summary>
    public void Close(SceneObject panel)
    {
        if (panel.GetBelow<IPanelMotion>() is not { } motion)
        {
            pile.Remove(panel);
            panel.Active = false;
            return;
        }

        if (pile.Contains(panel))
        {
            going.Add(panel);
            FadingOf(panel).TakesTaps = false;
        }

        var seconds = motion.Close();
        if (motion.KeepsTaps)
        {
            gate.RestWhileClosing(seconds);
        }

        screens.StartRoutine(SwitchOff(panel, seconds));
    }

    /// <summary>Leaves only those open whose names may stay.</summary>
    public void CloseOthers(Func<string, bool> mayStay)
    {
        foreach (var panel in pile.Where(panel => IsOpen(panel) && !mayStay(panel.Name)).ToArray())
        {
            Close(panel);
        }
    }

    /// <summary>Lays panels below all others, the first one lowest.</summary>
    public void Lower(IReadOnlyList<string> names)
    {
        var lowest = names.Where(IsOpen).Select(name => made[name]).ToArray();
        pile.RemoveAll(lowest.Contains);
        pile.InsertRange(0, lowest);
    }

    public void ApplySortingOrder()
    {
        for (var i = 0; i < pile.Count; i++)
        {
            pile[i].Get<CanvasSortingGroup>()?.ApplySortingOrder(screens.LowestOrder + (i * panelOrderStep));
        }
    }

    /// <summary>Hides all panels, or brings them back.</summary>
    public void SetVisible(bool show)
    {
        foreach (var panel in made.Values)
        {
            FadingOf(panel).Opacity = show ? 1 : 0;
        }
    }

    private static CanvasGroup FadingOf(SceneObject panel) => panel.Get<CanvasGroup>() ?? panel.Add(new CanvasGroup());

    private IEnumerator<Wait> SwitchOff(SceneObject panel, double seconds)
    {
        yield return Wait.RealSeconds(seconds);
        if (going.Remove(panel))
        {
            pile.Remove(panel);
        }

        panel.Active = IsOpen(panel);
    }

    private bool IsOpen(SceneObject panel) => pile.Contains(panel) && !going.Contains(panel);
}
