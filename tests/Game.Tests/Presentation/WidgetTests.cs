/*
 * Checks small interface parts: selectors that choose pictures and colours from a model, sorting
 * orders that follow a group, and text that keeps within its widths. Each test builds its own
 * objects and reads the results off them. The picture test lets a frame pass with the first
 * values, then changes the model and looks without another frame, so a change has to arrive at
 * once.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Presentation.Widgets;

namespace Drossmere.Game.Tests.Presentation;

public sealed class WidgetTests : GameTest
{
    /// <summary>
    /// Belongs to neither selector, so seeing it means that a picture has gone back to what it had
    /// at first.
    /// </summary>
    private static readonly Sprite Own = new("own", Vector2.One);
    private static readonly Sprite Sun = new("sun", Vector2.One);
    private static readonly Sprite Moon = new("moon", Vector2.One);

    [Theory]
    [InlineData(0, "sun", false, "sun", "sun", 0xFFFFFF)]
    [InlineData(1, "moon", true, "moon", "moon", 0x888888)]
    [InlineData(2, "star", false, "own", "own", 0xFFFFFF)]
    [InlineData(-1, "", false, "own", "moon", 0xFFFFFF)]
    public void PicturesFollowTheModel(int number, string word, bool isOff, string byNumber, string byWord, int colour)
    {
        // Both values choose the moon at first, so going back to the own picture means undoing one
        // already set.
        var model = new Model { Number = 1, Word = "moon" };
        var place = new SceneObject("Place");
        place.Add(new DataContext { Source = model });
        var (first, second) = (Show(place), Show(place));
        first.Object.Add(new SpriteIntSelector { Path = nameof(Model.Number), Sprites = [Sun, Moon] });
        first.Object.Add(new MaterialBoolSelector { Path = nameof(Model.IsOff), Material = Material.Grey, Color = 0x888888 });
        second.Object.Add(new SpriteStringSelector { Path = nameof(Model.Word), Configs = new Dictionary<string, Sprite> { ["sun"] = Sun, ["moon"] = Moon } });
        App.Frame(0.02);

        (model.Number, model.Word, model.IsOff) = (number, word, isOff);

        // In the row with 2 and star, the number is past the two Sprites and the word is not in
        // Configs, so both pictures show their own again.
        Assert.Equal((byNumber, byWord), (first.Sprite!.Name, second.Sprite!.Name));
        Assert.Equal((isOff ? Material.Grey : null, colour), (first.Material, first.Colour));
    }

    [Fact]
    public void APartOfAPanelKeepsItsDistanceToIt()
    {
        var panel = new SceneObject("Panel");
        panel.Add(new LayoutRect());
        panel.Add(new Canvas());
        var group = panel.Add(new CanvasSortingGroup());
        var above = Part(new SortingGroupModifier { value = 3 });
        // Override takes 100 as it is, while the other parts add their value to the panel's order.
        var always = Part(new SortingGroupModifier { modifyType = ModifyType.Override, value = 100 });

        group.ApplySortingOrder(20);
        // Joins after the order was given and still has to get 20 - 1 = 19 without another call.
        var late = Part(new SortingGroupModifier { value = -1 });

        // The test gives the parts no Canvas, so the modifier has to bring one.
        Assert.Equal([20, 23, 100, 19], new[] { panel, above, always, late }.Select(part => part.Get<Canvas>()!.Order));

        SceneObject Part(SortingGroupModifier modifier)
        {
            var part = new SceneObject("Part", panel);
            part.Add(new LayoutRect());
            part.Add(modifier);
            return part;
        }
    }

    [Fact]
    public void FlatPicturesOfTheSceneAreOrderedTogether()
    {
        var group = new SceneObject("Cart").Add(new CanvasSortingGroup());
        var (wood, wheel, flag) = (Picture("Wood"), Picture("Wheel"), Picture("Flag"));
        wheel.Object.Add(new SortingGroupModifier { value = 1 });
        // Sets an order of its own, which the group's 7 must not replace.
        flag.Object.Add(new SortingLayerModifier { renderer = flag, sortingOrder = 50 });

        group.ApplySortingOrder(7);
        App.Frame(0.02);

        // The wood takes the group's order as it is, and the wheel adds its value: 7 + 1 = 8.
        Assert.Equal((7, 8, 50), (wood.SortingOrder, wheel.SortingOrder, flag.SortingOrder));

        SpriteRenderer Picture(string name) => new SceneObject(name, group.Object).Add(new SpriteRenderer { Sprite = Own });
    }

    [Theory]
    [InlineData("No", 120, 1)]
    [InlineData("Nobody minded you sleeping in", 300, 2)]
    public void AShortTextHasItsLeastWidthAndALongOneGoesOnBelow(string words, float width, int leastLines)
    {
        var place = new SceneObject("Text");
        place.Add(new LayoutRect());
        var text = place.Add(new MultilineText { Content = words, minWidth = 120, maxWidth = 300 });
        place.Add(new FitToContent());
        App.Frame(0.02);

        // The short word is widened to minWidth; the long text stops at maxWidth and has to wrap.
        Assert.Equal(width, text.Rect.Width);
        // One percent less is let through for rounding.
        Assert.True(text.Rect.Height >= leastLines * text.FontSize * text.LineHeight * 0.99f);
    }

    private static Picture Show(SceneObject place)
    {
        var picture = new SceneObject("Picture", place);
        picture.Add(new LayoutRect());
        return picture.Add(new Picture { Sprite = Own });
    }

    /// <summary>
    /// Setters go through SetProperty, which tells the selectors; a plain property would leave them
    /// with the first values.
    /// </summary>
    private sealed class Model : BindableObject
    {
        public int Number { get; set => SetProperty(ref field, value); }

        public string Word { get; set => SetProperty(ref field, value); } = "";

        public bool IsOff { get; set => SetProperty(ref field, value); }
    }
}
