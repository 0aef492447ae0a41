/*
 * Builds a stage for a Sketch and paints it from a clock that the caller owns. Stage stacks three
 * layers: hills at the back, puppets within a mask, and the front with board, curtain and frame
 * over them. PuppetMotion and Front read the clock at each paint and work out their state from it
 * alone, so nothing is stored between paints. Only the sun's rays and the lamps run on the
 * painter's own time.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Commercials;

/// <summary>A puppet theatre: paper hills, puppets on sticks, a red curtain, and lamps round its frame.</summary>
public static class Theatre
{
    /// <summary>The board before the stage, behind which the players kneel.</summary>
    private const float Board = 130;

    /// <summary>Sets a sketch up. It is played as <paramref name="clock"/> goes on, in seconds, and the curtain falls at <paramref name="end"/>.</summary>
    public static SceneObject Stage(Sketch sketch, Func<float> clock, float end)
    {
        // The mask cuts off what reaches beyond the stage, such as the long sticks and threads and
        // the puppets waiting out of sight.
        var puppets = Group("Puppets").Has(new Mask());
        foreach (var puppet in sketch.Puppets)
        {
            // Stick and picture belong to one object, so PuppetMotion moves and leans them
            // together.
            puppets.With(new SceneObject(puppet.Picture).At(Spot.Bottom, puppet.X, puppet.IsHung ? 480 : Board + 40, puppet.Size, puppet.Size)
                .Has(new Stick { IsThread = puppet.IsHung }, new PuppetMotion { Puppet = puppet, Time = clock }).With(Icon(puppet.Picture).Fill()));
        }

        return Group("Theatre").With(
            Group("Hills").Has(new Hills { Sketch = sketch }),
            puppets,
            Group("Front").Has(new Front { Time = clock, End = end }));
    }

    /// <summary>Paper hills under a paper sun.</summary>
    private sealed class Hills : Graphic
    {
        public required Sketch Sketch { get; init; }

        protected override void Draw(Painter painter)
        {
            var area = Rect.Area;
            painter.Area(area, Sketch.Sky, Sketch.Horizon);
            using (painter.Within(area))
            {
                painter.Rays(new(area.Centre.X, area.Y + (area.Height * 0.3f)), area.Height, 16, (float)(painter.Time % 600) * 0.04f, Colour.White.WithAlpha(0.34f), Colour.White.WithAlpha(0.06f), 0.4f);
                // The second row is darker, lower and painted over the first. Its shift of 0.17 of
                // the width is about half the distance between hills, so it fills the gaps.
                for (var row = 0; row < 2; row++)
                {
                    var colour = Sketch.Hills.Lighter(row == 0 ? 0.3f : 0);
                    for (var i = 0; i < 4; i++)
                    {
                        // Makes the hills uneven: the first row gets 520, 557, 594 and 541.
                        var size = 520 - (row * 60) + (i * 37 % 90);
                        var top = new Vector2(area.X + (((i * 0.33f) + (row * 0.17f)) * area.Width), area.Y + Board - 60 - (row * 90));
                        painter.DropShadow(Around(top, size, size * 0.9f), size * 0.45f, -4, 14, 0.2f);
                        painter.Box(Around(top, size, size * 0.9f), size * 0.45f, colour.Lighter(0.12f), colour);
                    }
                }
            }
        }
    }

    private sealed class Stick : Graphic
    {
        public required bool IsThread { get; init; }

        protected override void Draw(Painter painter)
        {
            if (IsThread)
            {
                painter.Area(new Rect(Rect.Area.Centre.X - 2, Rect.Area.Centre.Y, 4, 1500), Tone.Ink, Tone.Ink);
                return;
            }

            // Reaches 0.3 of the height into the picture and 700 below it, so that its lower end
            // stays out of sight when the puppet hops.
            var stick = new Rect(Rect.Area.Centre.X - 11, Rect.Area.Y - 700, 22, 700 + (Rect.Height * 0.3f));
            painter.Outlined(stick, 8, 4, 0xE9B57A, 0xC08A55);
        }
    }

    /// <summary>Comes up, plays, and goes down again.</summary>
    private sealed class PuppetMotion : PaintEffect
    {
        private const float ComeSeconds = 0.45f;
        private const float GoSeconds = 0.25f;

        public required Puppet Puppet { get; init; }

        public required Func<float> Time { get; init; }

        protected override void Apply(Painter painter)
        {
            // The play counts from the puppet's own entry: one with From at 4.1 gets 0.9 when the
            // clock shows 5.
            var time = Time() - Puppet.From;
            if (time < 0 || Time() > Puppet.To + GoSeconds)
            {
                painter.Fade(0);
                return;
            }

            // 0 is in place and 1 is out of sight; where the first curve passes 1, the puppet
            // shoots a little beyond its place. It still sinks for GoSeconds after To, while
            // another may already rise in the same spot. Time needs no lower bound here, as
            // negative values have returned above.
            var hidden = 1 - Curves.Overshoot(Math.Min(1, time / ComeSeconds)) + Curves.In(Math.Clamp((Time() - Puppet.To) / GoSeconds, 0, 1));
            var (way, lean) = Puppet.Play(time);
            // A puppet of size 360 hides 490 below its place, behind the board. A hung one of size
            // 90 goes up instead, by 440.
            painter.Move(way + new Vector2(0, hidden * (Puppet.Size + Board) * (Puppet.IsHung ? 2 : -1)));
            // The scale of 1 keeps the size: the call is here for the lean.
            painter.Grow(1, Rect, lean);
        }
    }

    /// <summary>What lies before the play: the board, the curtain with its valance, the frame and its lamps.</summary>
    private sealed class Front : Graphic
    {
        private const float OpenSeconds = 1.1f;
        private const float CloseSeconds = 0.9f;
        private const float Frame = 34;

        private static readonly Colour Cloth = 0xD5443C;
        private static readonly Colour Fold = 0x8E1F2B;

        public required Func<float> Time { get; init; }

        public required float End { get; init; }

        protected override void Draw(Painter painter)
        {
            var area = Rect.Area;
            painter.Box(area with { Height = Board }, 0, 0xC98A4B, 0x8C5A33);
            painter.Area(new Rect(area.X, area.Y + Board - 8, area.Width, 8), 0xF3CB90, 0xE0A868);

            // The smaller of opening and closing counts. With End at 10 the curtain is open from
            // 1.1 to 9.1, and it stays shut after 10 because of the clamp.
            var open = Math.Min(Curves.InOut(Math.Clamp(Time() / OpenSeconds, 0, 1)), Curves.InOut(Math.Clamp((End - Time()) / CloseSeconds, 0, 1)));
            // Shut, each half is a little wider than half the stage, so no slit is left in the
            // middle. Open, each still covers a tenth.
            var width = area.Width * float.Lerp(0.502f, 0.1f, open);
            Curtain(painter, area with { Width = width });
            Curtain(painter, area with { X = area.Right - width, Width = width });
            Valance(painter, area);

            var frame = area.Inset(-Frame);
            // The rim is 48 thick, 34 outside the stage and 14 inside. The ink line at 10 covers
            // its inner edge.
            painter.Rim(frame, 46, Frame + 14, 0xF0B56D, 0xA8672F);
            painter.Rim(frame, 46, 5, Tone.Ink, Tone.Ink);
            painter.Rim(area.Inset(10), 8, 5, Tone.Ink, Tone.Ink);
            Lamps(painter, area.Inset(-Frame / 3));
        }

        private static void Curtain(Painter painter, in Rect area)
        {
            const int Folds = 6;
            // The local function below may not capture an "in" parameter, so the heights are
            // copied first. The number of folds is fixed: they get narrower as the curtain opens,
            // like gathered cloth.
            var (step, low, high) = (area.Width / Folds, area.Y, area.Top);
            for (var i = 0; i < Folds; i++)
            {
                var x = area.X + (i * step);
                Strip(x, x + (step * 0.45f), Fold, Cloth);
                Strip(x + (step * 0.45f), x + step, Cloth, Fold);
            }

            painter.Area(area with { Height = 26 }, 0xFFD45E, 0xC9862A);
            void Strip(float left, float right, Colour from, Colour to) => painter.Shape(
                new(left, low), new(left, high), new(right, high), new(right, low), from, from, to, to);
        }

        private static void Valance(Painter painter, in Rect area)
        {
            const int Bows = 7;
            var step = area.Width / Bows;
            for (var i = 0; i < Bows; i++)
            {
                var bow = new Rect(area.X + (i * step), area.Top - 128, step, 128);
                painter.DropShadow(bow, Corners.Bottom(step / 2), 8, 16, 0.35f);
                painter.Box(bow, Corners.Bottom(step / 2), 0xFFD45E, 0xD9932E);
                painter.Box(bow.Inset(0, 12, 0, 0), Corners.Bottom((step / 2) - 4), Fold, Cloth);
            }
        }

        /// <summary>They light up in turn.</summary>
        private static void Lamps(Painter painter, in Rect area)
        {
            const int Across = 9, Down = 9;
            // Goes clockwise from the top left. Each side has its first corner but not its last,
            // so lamps 0, 9, 18 and 27 are the corners and none is painted twice.
            for (var i = 0; i < 2 * (Across + Down); i++)
            {
                var place = i switch
                {
                    < Across => new Vector2(area.X + (area.Width * i / Across), area.Top),
                    < Across + Down => new Vector2(area.Right, area.Top - (area.Height * (i - Across) / Down)),
                    < (2 * Across) + Down => new Vector2(area.Right - (area.Width * (i - Across - Down) / Across), area.Y),
                    _ => new Vector2(area.X, area.Y + (area.Height * (i - (2 * Across) - Down) / Down)),
                };
                // Every third lamp is dark, and the dark ones move back by one each quarter of a
                // second: 0, 3, 6 at first, then 2, 5, 8. The 36 lamps divide by 3, so the pattern
                // closes without a seam; keep that if the counts change.
                var isLit = (int)((painter.Time * 4) + i) % 3 != 0;
                if (isLit)
                {
                    painter.Shadow(Around(place, 18, 18), 9, 16, ((Colour)0xFFE08A).WithAlpha(0.8f), isHidden: false);
                }

                painter.Outlined(Around(place, 24, 24), 12, 4, isLit ? 0xFFF6D0 : 0xC98F4A, isLit ? 0xFFD45E : 0xA8703A);
            }
        }
    }
}
