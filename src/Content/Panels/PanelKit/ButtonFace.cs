using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>
/// The body of everything that can be pressed: outline, thick lower edge, shining face. It follows the control on its
/// object; what lies on it sinks with the face.
/// </summary>
public sealed class ButtonFace : Graphic
{
    private const float Outline = 5;
    private const float PressSeconds = 0.06f;
    private const float ReleaseSeconds = 0.12f;

    internal static readonly FadedText Faded = new(((Colour)0xFFFAF0).WithAlpha(0.92f), Tone.Of(Role.Impossible).Outline, 3.5f, 0x6B5642, 30);

    private double lastTime;
    private float sunk;

    public Role Role { get; set; }

    /// <summary>A third of the height, at most 34, when not set.</summary>
    public float? Radius { get; set; }

    /// <summary>Height of the edge that shows below.</summary>
    public float Edge { get; set; } = 12;

    /// <summary>The control whose state it shows; the one on its object when not set.</summary>
    public Selectable? Control { get; set; }

    /// <summary>The part of a button's rectangle on which its label lies.</summary>
    public static LayoutRect LabelPlace(float edge) => LayoutRect.Filling(Outline, Outline + edge, Outline, Outline);

    protected override void Draw(Painter painter)
    {
        var state = (Control ?? Get<Selectable>())?.ControlState ?? ControlState.Normal;
        var isOff = state == ControlState.Disabled || Role == Role.Impossible;
        Sink(state == ControlState.Pressed, painter.Time);

        var depth = sunk * (Edge - 3);
        var whole = Rect.Area;
        var radius = Radius ?? MathF.Min(34, whole.Height * 0.34f);
        var tone = Tone.Of(isOff ? Role.Impossible : Role);
        if (!isOff)
        {
            painter.DropShadow(whole, radius, 8 - (6 * sunk), 13 - (7 * sunk), 0.32f);
        }

        var body = whole.Inset(0, 0, 0, depth);
        painter.Box(body, radius, isOff ? 0x8A7762 : Tone.Ink, isOff ? 0x8A7762 : Tone.Ink);
        painter.Box(body.Inset(Outline), radius - Outline, tone.Edge, tone.Edge);
        var face = whole.Inset(Outline, Outline + Edge, Outline, Outline).Move(0, -depth);
        var (top, bottom) = state switch
        {
            ControlState.Pressed => (tone.Main, tone.Main.Darker(0.08f)),
            ControlState.Hovered => (tone.Light.Lighter(0.25f), tone.Main.Lighter(0.12f)),
            _ => (tone.Light, tone.Main),
        };
        painter.Box(face, radius - Outline, top, bottom);
        painter.InnerLight(face.Inset(3), radius - 8, 4, isOff ? 0.35f : 0.6f - (0.48f * sunk));
        if (sunk < 1)
        {
            var gloss = new Rect(face.X + 9, face.Top - 8 - (face.Height * 0.36f), face.Width - 18, face.Height * 0.36f);
            painter.Box(gloss, MathF.Max(2, MathF.Min(radius - 12, face.Height * 0.18f)), Colour.White.WithAlpha(0.16f * (1 - sunk)), Colour.White.WithAlpha(0.05f * (1 - sunk)));
        }

        painter.Move(new Vector2(0, -depth));
        if (isOff)
        {
            painter.Grey(Faded);
        }
    }

    private void Sink(bool isPressed, double time)
    {
        var passed = (float)Math.Min(1, time - lastTime);
        lastTime = time;
        sunk = Math.Clamp(sunk + (isPressed ? passed / PressSeconds : -passed / ReleaseSeconds), 0, 1);
    }
}
