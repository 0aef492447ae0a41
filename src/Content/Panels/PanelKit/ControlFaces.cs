/*
 * Draws switches and sliders from the state of the control on the same object, which is read
 * afresh at each draw. SwitchFace remembers where its knob was and moves it by the time passed
 * since, while SliderFace leaves the bar to BarFace and sets the knob at the slider's share. Both
 * take the outline and the knob from KnobStroke.
 */
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>A switch whose knob slides over when it changes.</summary>
public sealed class SwitchFace : Graphic
{
    private const float SlideSeconds = 0.12f;

    private double lastTime;
    /// <summary>
    /// Runs from 0, off at the left, to 1, on at the right. The -1 means not drawn yet: the first
    /// draw then puts the knob at its end without a slide.
    /// </summary>
    private float place = -1;

    protected override void Draw(Painter painter)
    {
        var toggle = Get<Toggle>();
        var (isOn, isOff) = (toggle is { IsOn: true }, toggle is { CanInteract: false });
        var passed = (float)(painter.Time - lastTime);
        lastTime = painter.Time;
        place = place < 0 ? (isOn ? 1 : 0) : Math.Clamp(place + (isOn ? passed / SlideSeconds : -passed / SlideSeconds), 0, 1);

        var area = Rect.Area;
        var radius = area.Height / 2;
        var outline = KnobStroke.Outline(isOff);
        var green = Tone.Of(Role.Free);
        var strength = isOff ? 0 : place;
        painter.Box(area, radius, outline, outline);
        painter.Box(area.Inset(5), radius - 5, ((Colour)0xB5A48B).Mix(green.Main, strength), ((Colour)0xD3C5AC).Mix(green.Light, strength));
        painter.InnerShadow(area.Inset(5), radius - 5, 7, ((Colour)0x28190A).WithAlpha(0.45f));
        // The knob travels the width less the height: on a switch of 124 by 66, its centre goes
        // from 33 to 91.
        var centre = new Vector2(area.X + radius + (place * (area.Width - area.Height)), area.Centre.Y);
        painter.Knob(centre, area.Height - 4, outline);
        // The tick fades in over the second half of the slide: at 0.75 its alpha is 0.5.
        if (place > 0.5f && App.Current.Resources.Load<Sprite>("Icons/tick") is { } tick)
        {
            painter.Picture(tick, Around(centre + new Vector2(0, 3), 34, 34), Colour.White.WithAlpha((place * 2) - 1), isOff);
        }
    }
}

/// <summary>A bar with a knob that the player moves.</summary>
public sealed class SliderFace : BarFace
{
    protected override Rect Trough => Around(Rect.Area.Centre, Rect.Width, 36);

    protected override void Draw(Painter painter)
    {
        var (area, slider) = (Rect.Area, Get<Slider>());
        var isOff = slider is { CanInteract: false };
        // Set before the base draws, so that the bar shows the present state.
        Role = isOff ? Role.Impossible : Role.Chosen;
        base.Draw(painter);
        painter.Knob(new Vector2(area.X + (area.Width * (slider?.Share ?? 0)), area.Centre.Y), 66, KnobStroke.Outline(isOff));
    }
}

/// <summary>The white knob of switches and sliders.</summary>
internal static class KnobStroke
{
    /// <summary>Paler on what cannot be used.</summary>
    public static Colour Outline(bool isOff) => isOff ? 0x9A8A74 : Tone.Ink;

    public static void Knob(this Painter painter, Vector2 centre, float size, Colour outline)
    {
        var area = Around(centre, size, size);
        painter.DropShadow(area, size / 2, 5, 6, 0.35f);
        painter.Box(area.Inset(0, -1, 0, -1), size / 2, outline, outline);
        painter.Box(area.Inset(5, 6, 5, 4), (size / 2) - 5, 0xC9A46C, 0xC9A46C);
        painter.Box(area.Inset(5, 10, 5, 4), (size / 2) - 6, Colour.White, 0xFBEBCB);
    }
}
