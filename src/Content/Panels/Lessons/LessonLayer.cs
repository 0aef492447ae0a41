/*
 * Builds the lesson screen from a clear full-size picture, a shade, a pointing hand and a panel of
 * words with a portrait. Build hands these parts to a TutorialLayer, so they must exist before it
 * is made. The hand's knocking is added at painting time by its own effect.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Tutorial;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Lessons;

/// <summary>Above all panels: somebody who tells what to do, and the hand that shows where.</summary>
public static class LessonLayer
{
    private const int AbovePanels = 850;

    /// <summary>How large the hand is, and from its middle to the tip of its finger.</summary>
    private const float HandSize = 190;
    /// <summary>
    /// At size 190 this is about 53 to the left and 65 along the other axis.
    /// </summary>
    private static readonly Vector2 Fingertip = new Vector2(-0.281f, 0.343f) * HandSize;

    public static SceneObject Build()
    {
        var (portrait, words) = (Icon("person").At(Spot.TopLeft, 28, -150, 330, 360), Words(Lettering.Body.Sized(42), Align.Left));
        var shade = new HoleShade { Colour = ((Colour)0x261E4E).WithAlpha(0.58f) };
        var mask = new SceneObject("Tap").Fill().Has(new Picture { Colour = Colour.Clear });
        var hole = new SceneObject("Hole").Fill().Has(shade, new FadeIn());
        // The hand has no size of its own and its icon is shifted back by the fingertip, so the
        // object's position is where the finger points, not the icon's middle.
        var hand = new SceneObject("Hand").Sized(0, 0).Has(new Pointing()).With(Icon("hand").At(Spot.Middle, -Fingertip.X, -Fingertip.Y, HandSize, HandSize)).Untouchable();
        var text = Panel("Words").AcrossTop(440, 290, 40, 40).Has(new Opening()).With(
            portrait,
            words.Fill(376, 50, 96, 44),
            new SceneObject("Next").At(Spot.BottomRight, 30, 30, 58, 58).Has(new BadgeFace { Role = Role.Chosen }, new Bob()).With(Icon("next").Fill(13, 13, 13, 13))).Untouchable();
        var layer = Screen("Lesson", AbovePanels, mask, hole, hand);
        layer.Content().With(text);
        return layer.Has(new TutorialLayer { inputMask = mask, circleMask = shade, hand = hand, contentPanel = text, contentText = words.Get<Text>()!, contentPortrait = portrait.Get<Picture>()! });
    }

    /// <summary>Knocks on the screen with a finger, again and again.</summary>
    private sealed class Pointing : PaintEffect
    {
        private const float Seconds = 0.9f;
        private const float Way = 34;

        protected override void Apply(Painter painter)
        {
            var away = 1 - Curves.Pulse((float)(painter.Time % Seconds / Seconds));
            // The direction has length 1, so at scale 1 the full way is 34: 20.4 across and -27.2
            // along the other axis, away from the fingertip's side. Multiplying by the scale turns
            // the stroke round with a mirrored hand.
            painter.Move(new Vector2(0.6f * Rect.Object.LocalScale.X, -0.8f * Rect.Object.LocalScale.Y) * Way * away);
        }
    }
}
