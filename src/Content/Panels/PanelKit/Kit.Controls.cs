/*
 * Builds lists, switches, sliders, text fields and drop-downs as scene objects that join a face,
 * which draws, to a control, which holds the state. Inner parts are made first, because the
 * controls are given references to them: a ScrollView to its content, an InputField to its words
 * and hint, a DropDown to its caption and list. The caller receives the outer object and can go on
 * adding to it.
 */
using Drossmere.Engine.Interface;
using Drossmere.Game.Presentation.Widgets;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Lists, switches and fields.</summary>
public static partial class Kit
{
    public static SceneObject Switch(bool isOn = false) => new SceneObject("Switch").Sized(124, 66).Has(new SwitchFace(), new Toggle { IsOn = isOn });

    public static SceneObject Slider(float value = 0) => new SceneObject("Slider").Sized(300, 66).Has(new SliderFace(), new Slider { Value = value });

    /// <summary>
    /// A list that scrolls, and begins at its beginning each time it is opened. Hang its entries on <see cref="ListContent"/>, or let a list binder do it.
    /// </summary>
    public static SceneObject List(float spacing = 14, bool isVertical = true)
    {
        // ListContent finds this child by its name, so the two must change together.
        var content = new SceneObject("Entries");
        // Pinned to the edge where the list begins, top or left, so that it grows away from it as
        // entries are added.
        var rect = content.Add(isVertical
            ? new LayoutRect { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(0.5f, 1), SizeDelta = Vector2.Zero }
            : new LayoutRect { AnchorMin = Vector2.Zero, AnchorMax = new(0, 1), Pivot = new(0, 0.5f), SizeDelta = Vector2.Zero });
        var list = new SceneObject("List").Fill().Has(
            new Picture { Colour = Colour.Clear },
            new Mask(),
            new ScrollView { Content = rect, Vertical = isVertical, Horizontal = !isVertical },
            new ScrollRectAutoReset { resetValue = isVertical ? 1 : 0 });
        // Fits the content to its entries along the scrolling direction alone; across it, the
        // anchors give the size.
        content.Has(
            new StackLayout { IsVertical = isVertical, Spacing = new(spacing), Padding = new(16), VerticalAlign = VerticalAlign.Top, Align = isVertical ? Align.Centre : Align.Left },
            new FitToContent { Width = !isVertical, Height = isVertical });
        list.With(content);
        // Added after the entries and so lies over them; it takes no taps, which leaves the
        // entries within reach.
        return isVertical ? list.With(new SceneObject("More").Fill().Has(new MoreBelow { List = list.Get<ScrollView>()!, TakesTaps = false })) : list;
    }

    /// <summary>Where the entries of a <see cref="List"/> hang.</summary>
    public static SceneObject ListContent(this SceneObject list) => list.Find("Entries")!;

    /// <summary>A line to write in.</summary>
    public static SceneObject Field(string hint = "")
    {
        var (words, dim) = (Words(Lettering.Value, Align.Left), Words(hint, Lettering.Note.In(Tone.ThirdInk), Align.Left).Named("Hint"));
        // Long input keeps its letter size, and the mask on the line cuts off what does not fit.
        words.Get<Text>()!.BestFit = false;
        return new SceneObject("Field").Sized(480, 92).Has(new WellFace(), new InputField { Display = words.Get<Text>(), Hint = dim }).With(
            new SceneObject("Line").Fill(24, 0, 24).Has(new Mask()).With(words, dim));
    }

    /// <summary>Shows one of several texts and opens the list of all when tapped.</summary>
    public static SceneObject DropDown(params string[] options)
    {
        var caption = Words(Lettering.Value, Align.Left).Fill(26, 17, 80, 5);
        var list = new SceneObject("Choices") { Active = false }.At(Spot.Bottom, 0, 0, 0, 0).Wide(0).Has(new PanelFace { Radius = 30, Edge = 8 }, new SortingGroupModifier { value = 1 });
        // With its top edge as pivot, the list hangs down from the lower edge of the button.
        list.Get<LayoutRect>()!.Pivot = new(0.5f, 1);
        list.Has(new StackLayout { IsVertical = true, Padding = new(10, 20, 10, 12), FillsAcross = true }, new FitToContent { Width = false });
        var control = new DropDown { Caption = caption.Get<Text>(), List = list, Entry = new Template("Choice", Choice) };
        control.Options.AddRange(options);
        return new SceneObject("Drop-down").Sized(420, 96).Has(new ButtonFace { Role = Role.Neutral, Edge = 9 }, control).With(
            new SceneObject("Label").Has(ButtonFace.LabelPlace(9)).With(caption.Fill(22, 0, 76), Group("Arrow").At(Spot.Right, 24, 0, 40, 40).With(Arrow())),
            list);

        static SceneObject Arrow()
        {
            var arrow = Icon("next", 40);
            arrow.LocalRotation = Turning.FromDegrees(0, 0, -90);
            arrow.Get<Picture>()!.Colour = Tone.Ink;
            return arrow;
        }

        static SceneObject Choice() => new SceneObject("Choice").Sized(100, 78).Has(new Picture { Colour = Colour.Clear }, new Button()).With(
            Words(Lettering.Value, Align.Left).Fill(22, 0, 22));
    }
}
