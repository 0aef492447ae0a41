/*
 * Builds a page with the same controls in two columns: those on the left are told that the mouse
 * is over them, those on the right are made unusable. Two shades with holes stand at the foot.
 * Build takes both columns from Controls, and the hole's measures are set once on the render world
 * rather than on each shade.
 */
using System.Numerics;
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.Interface;

/// <summary>Every control under the mouse, and as it looks when it cannot be used; below, shades with holes.</summary>
internal static class StatesPage
{
    public static void Build()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        var page = Screen("States", 0, new SceneObject("Paper").Fill().Has(new Picture { Colour = 0xFFF4DF })).Content();
        page.With(Words("Under the mouse", Lettering.Heading).At(Spot.Top, -270, 30, 480, 60), Words("Not possible", Lettering.Heading).At(Spot.Top, 270, 30, 480, 60));
        // The 540 stands on opposite sides of the two columns and is half of a page's default
        // width of 1080, so they lie side by side.
        var (left, right) = (Column(10).Fill(0, 0, 540, 100), Column(10).Fill(540, 0, 0, 100));
        page.With(left, right, Shade(HoleShade.Rectangular).At(Spot.Bottom, -270, 0, 540, 116), Shade(HoleShade.Round).At(Spot.Bottom, 270, 0, 540, 116));
        var values = App.Current.Get<RenderWorld>().Values;
        values.Set(HoleShade.HoleValue, new Vector4(0, 58, 420, 88));
        values.Set(HoleShade.CornerValue, 30);
        // Controls is an iterator, so this loop and the next each run it afresh, and hovering over
        // a control here leaves its twin on the right alone.
        foreach (var control in Controls())
        {
            left.With(control);
            control.Get<Selectable>()!.OnHover(true);
        }

        foreach (var control in Controls())
        {
            right.With(control);
            control.Get<Selectable>()!.Interactable = false;
        }
    }

    private static SceneObject Shade(Material material) => new SceneObject("Lesson").Has(new HoleShade { Colour = ((Colour)0x261E4E).WithAlpha(0.6f), Material = material });

    /// <summary>
    /// Whatever is yielded here needs a Selectable, since both loops in Build use it without a
    /// check for null. Seven buttons and eight other controls make fifteen in a column.
    /// </summary>
    private static IEnumerable<SceneObject> Controls()
    {
        foreach (var role in (Role[])[Role.Free, Role.Gold, Role.Commercial, Role.Diamonds, Role.Close, Role.Chosen, Role.Neutral])
        {
            yield return Button(role, $"{role}", "Second line", 36).Sized(266, 112);
        }

        yield return RoundButton("close");
        yield return IconButton("settings");
        yield return DockButton("building", "Floors");
        yield return Switch(isOn: true);
        yield return Switch();
        yield return Slider(0.7f);
        yield return DropDown("A quiet street");
        yield return Field("Name your shelter");
    }
}
