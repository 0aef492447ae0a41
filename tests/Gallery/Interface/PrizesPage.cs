using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.Interface;

/// <summary>What stands on the pedestal of reward boxes: heaps of everything that can be heaped, and the chests, shut and open.</summary>
internal static class PrizesPage
{
    private static readonly string[] Heaps = ["prize-gold", "prize-diamonds", "prize-know-how", "prize-springs", "prize-crate", "pedestal"];

    public static void Build()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        var chests = "DCBAS".SelectMany(static grade => new[] { $"prize-chest-{grade}", $"prize-chest-{grade}-open" });
        var screen = Screen("Prizes", 0, new SceneObject("Paper").Fill().Has(new Picture { Colour = 0x2FA5A0 })).Content();
        screen.With(new SceneObject("Shelf").Fill(20, 20, 20, 20).Has(new GridLayout { CellSize = new(250, 250), Columns = 4, Spacing = new(8, 60) }).With(
            [.. Heaps.Concat(chests).Select(static name => Icon(name, 250))]));
    }
}
