/*
 * Builds a screen with a scaled stage for each sketch, all reading the same fixed time; At only
 * returns the action, and the scene is made when that is run.
 */
using System.Numerics;
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.Commercials;
using Drossmere.Content.Panels.PanelKit;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.Interface;

/// <summary>The sponsors' plays side by side, each at the same moment.</summary>
internal static class CommercialsPage
{
    private const float Scale = 0.48f;

    public static Action At(float seconds) => () =>
    {
        IconCatalogue.AddTo(App.Current.Resources);
        var screen = Screen("Commercials", 0, new SceneObject("Hall").Fill().Has(new Picture { Colour = 0x34204A })).Content();
        foreach (var (sketch, i) in Sketches.All.Values.Select((sketch, i) => (sketch, i)))
        {
            // Two columns at -260 and 260 from the middle, rows 475 apart; at 0.48 a place of 920
            // by 900 takes about 442 by 432, so neighbours stay clear.
            var place = Group("Place").At(Spot.Top, ((i % 2) - 0.5f) * 520, 40 + (i / 2 * 475), 920, 900);
            place.LocalScale = new Vector3(Scale);
            screen.With(place.With(Theatre.Stage(sketch, () => seconds, 12)));
        }
    };
}
