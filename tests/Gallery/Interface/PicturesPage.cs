/*
 * Shows sprites in a grid, each one large and again at 34. Icons takes those the catalogue names,
 * People the other sprites in the resources, and both hand a lazy sequence to Show, which builds
 * the screen.
 */
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.Interface;

/// <summary>The pictures of all things and people, large and as small as they get.</summary>
internal static class PicturesPage
{
    public static void Icons()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        Show(84, IconCatalogue.Names.Select(static name => App.Current.Resources.Load<Sprite>($"Icons/{name}")!));
    }

    public static void People()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        // Cuts the six characters of the folder off each path, so Icons/Marlo is looked up as
        // Marlo, and drops icons before loading them. The loaded sprites are then made unique by
        // their own names and tested again.
        Show(110, App.Current.Resources.PathsOf<Sprite>().Where(static path => !IconCatalogue.Names.Contains(path["Icons/".Length..])).Select(static path => App.Current.Resources.Load<Sprite>(path)!)
            .DistinctBy(static sprite => sprite.Name).Where(static sprite => !IconCatalogue.Names.Contains(sprite.Name)));
    }

    private static void Show(float size, IEnumerable<Sprite> sprites)
    {
        // The extra 38 beside the large picture holds the small one of 34.
        var grid = new SceneObject("All").Fill(10, 10, 10, 10).Has(new GridLayout { CellSize = new(size + 38, size + 8), Spacing = new(8, 4), VerticalAlign = VerticalAlign.Top });
        // Loads the sprites before the first object is made.
        foreach (var sprite in sprites.ToArray())
        {
            grid.With(new SceneObject(sprite.Name).Fill().With(
                new SceneObject("Large").At(Spot.Left, 0, 0, size, size).Has(new Picture { Sprite = sprite, KeepsShape = true }),
                new SceneObject("Small").At(Spot.BottomRight, 0, 4, 34, 34).Has(new Picture { Sprite = sprite, KeepsShape = true })));
        }

        Screen("Pictures", 0, new SceneObject("Paper").Fill().Has(new Picture { Colour = 0xF3E2BE })).Content().With(grid);
    }
}
