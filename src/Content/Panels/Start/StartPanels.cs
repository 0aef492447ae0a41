using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Core;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Start;

/// <summary>What is seen before the game: its name over a bar that fills, and the message that it cannot begin.</summary>
internal static class StartPanels
{
    /// <summary>Above all panels of the game, which comes to life behind it.</summary>
    public const int LoadingOrder = 900;

    public static SceneObject Loading()
    {
        var screen = Screen("Start", LoadingOrder, Night().Share(nameof(StartupController.Progress))).Model(StartupController.BindingName);
        screen.Content().With(
            Words("Drossmere", Lettering.Over(Tone.Ink, 150, 9, 8)).At(Spot.Top, 0, 400, 1000, 200),
            Words("The house where everybody may sleep", Lettering.Body.Sized(40).In(Tone.Cream)).At(Spot.Top, 0, 600, 960, 60),
            Bar(Role.Gold, 0, height: 52).Share(nameof(StartupController.Progress)).At(Spot.Bottom, 0, 170, 700, 52));
        return screen.Has(new Curtain());
    }

    /// <summary>The picture behind everything that loads.</summary>
    public static SceneObject Night() => new SceneObject("Night").Fill().Has(new SleepyHouse()).With(
        Icon("moon").At(Spot.Top, 0, 130, 230, 230).Has(new Bob()));

    public static SceneObject Message() => MessageBoxes.Plain(StartMessage.BoxName);

    /// <summary>Lets the game be seen once it is there.</summary>
    private sealed class Curtain : Component
    {
        private const float Seconds = 0.35f;

        private CanvasGroup? fading;

        protected override void OnUpdate()
        {
            if (fading != null)
            {
                fading.Opacity -= Clock.UnscaledFrameTime / Seconds;
            }
            else if (Get<StartupController>() is { done: true })
            {
                fading = Object.Add(new CanvasGroup { TakesTaps = false });
                SceneObject.Destroy(Object, Seconds);
            }
        }
    }
}
