using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Core;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Map;

/// <summary>The siren before the tide.</summary>
internal static class EvacuationPanels
{
    public static SceneObject Warning()
    {
        var screen = Screen(ScreenStates.WarnMessageBox, 0, new SceneObject("Red").Fill().Has(new Picture { Colour = new Colour(0xD8, 0x3A, 0x2E, 0x38) }).Untouchable());
        screen.Content().With(
            new SceneObject("Stripe").At(Spot.Middle, 0, 120, 1080, 230).Has(new Picture { Colour = 0xD83A2E }).With(
                Words("They are coming!", Lettering.Over(Tone.Ink, 96, 7)).Fill()),
            Icon("zombie", 250).At(Spot.Middle, 0, 380, 250, 250).Has(new Bob()));
        return screen;
    }
}
