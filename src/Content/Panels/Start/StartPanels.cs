using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Start;

/// <summary>What is seen before the game: its name over a bar that fills, and the message that it cannot begin.</summary>
internal static class StartPanels
{
    /// <summary>Above all panels of the game, which comes to life behind it.</summary>
    public const int LoadingOrder = 900;

    public static SceneObject Loading() => Screen("Start", LoadingOrder, Night().Share(nameof(StartupController.Progress)))
        .Model(StartupController.BindingName).Has(new Curtain())
        .WithContent(
            Words("Drossmere", Lettering.Over(Tone.Ink, 150, 9, 8)).At(Spot.Top, 0, 400, 1000, 200),
            Group("Motto").Model(HotFixTask.BindingName).At(Spot.Top, 0, 600, 960, 60).With(
                Words(Lettering.Body.Sized(40).In(Tone.Cream)).Bind(nameof(HotFixTask.Motto))),
            Group("Loading").Model(HotFixTask.BindingName).HideWhen(nameof(HotFixTask.IsPatching)).With(
                Bar(Role.Gold, 0, height: 52).Model(StartupController.BindingName).Share(nameof(StartupController.Progress)).At(Spot.Bottom, 0, 170, 700, 52)),
            Download());

    /// <summary>Newer data are on their way: a parcel comes down beside the house.</summary>
    private static SceneObject Download() => Group("Download").Model(HotFixTask.BindingName).ShowWhen(nameof(HotFixTask.IsPatching)).Has(new FadeIn(), new FadeOut()).With(
        Group("Parcel").At(Spot.Bottom, 0, 0, 270, 360).Has(new Sinking()).With(
            Icon("parachute").At(Spot.Top, 0, 0, 270, 270),
            Icon("parcel").At(Spot.Bottom, 0, 0, 130, 130)),
        Bar(Role.Free, 0, height: 52).Share(nameof(HotFixTask.DownloadShare)).At(Spot.Bottom, 0, 170, 700, 52),
        Words(Lettering.Body.Sized(40).In(Tone.Cream)).Bind(nameof(HotFixTask.DownloadText)).At(Spot.Bottom, 0, 90, 1000, 60));

    /// <summary>The picture behind everything that loads.</summary>
    public static SceneObject Night() => new SceneObject("Night").Fill().Has(new SleepyHouse()).With(
        Icon("moon").At(Spot.Top, 0, 130, 230, 230).Has(new Bob()));

    public static SceneObject Message() => MessageBoxes.Plain(StartMessage.BoxName);

    /// <summary>Leaves as softly as it came.</summary>
    private sealed class FadeOut : PaintEffect
    {
        protected override void Apply(Painter painter) => painter.Fade(Math.Clamp(Object.GetAbove<HotFixTask>()?.Presence ?? 1, 0, 1));
    }

    /// <summary>Swings down from the sky to the lawn as a download goes on.</summary>
    private sealed class Sinking : PaintEffect
    {
        private const float Swing = 16;
        private const float SwingSeconds = 3.2f;

        private static readonly Vector2 Sky = new(400, 900);
        private static readonly Vector2 Lawn = new(350, 400);

        protected override void Apply(Painter painter)
        {
            var share = Object.GetAbove<HotFixTask>()?.DownloadShare ?? 0;
            var swing = MathF.Sin((float)(painter.Time % SwingSeconds) / SwingSeconds * MathF.Tau) * Swing * (1 - share);
            painter.Move(Vector2.Lerp(Sky, Lawn, share) + new Vector2(swing, 0));
        }
    }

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
