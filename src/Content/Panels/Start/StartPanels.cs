using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Core;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Start;

/// <summary>What is seen before the game: the logo over a bar that fills, and the message that it cannot begin.</summary>
internal static class StartPanels
{
    public static SceneObject Loading()
    {
        var screen = Screen(PanelCatalogue.StartMenu, 0, new SceneObject("Night").Fill().Has(new NightSky())).Model(StartupController.BindingName);
        screen.Content().With(
            Icon("moon").At(Spot.Middle, 0, 420, 300, 300),
            Words("Drossmere", Lettering.Over(Tone.Ink, 150, 9, 8)).At(Spot.Middle, 0, 150, 1000, 200),
            Words("The house where everybody may sleep", Lettering.Body.Sized(40).In(Tone.Cream)).At(Spot.Middle, 0, 20, 960, 60),
            Bar(Role.Gold, 0, height: 52).Share(nameof(StartupController.Progress)).At(Spot.Bottom, 0, 260, 700, 52));
        return screen;
    }

    public static SceneObject Message() => MessageBoxes.Plain(StartMessage.BoxName);
}
