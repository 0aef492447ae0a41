/*
 * Shows a commercial as a puppet play with captions, in a dark hall. Build lays out the tree and
 * binds it by name to CommercialScreen; when enabled, Programme reads the sponsor from
 * CommercialScreen.Instance and fills its group with stage and captions. Both follow one clock,
 * CommercialScreen.Passed, and so stay in step. The instance and its sponsor must be there before
 * Programme is enabled.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.Commercials;
using Drossmere.Game.Presentation.Widgets;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Commercials;

/// <summary>A commercial: the theatre, what is said under it, and the time that is left. Prizes that still fly to their counters are hidden by it.</summary>
internal static class CommercialPanel
{
    public static SceneObject Build() => Screen(CommercialScreen.BoxName, 0, new SceneObject("Hall").Fill().Has(new Hall()))
        .Model(nameof(CommercialScreen)).Asking(nameof(CommercialScreen.CloseCommand)).Has(new SortingGroupModifier { modifyType = ModifyType.Override, value = Flights.AboveAllPanels + 1 })
        .WithContent(
            Group("Programme").At(Spot.Middle, 0, 130, 920, 900).Has(new Programme()),
            Pill("video", "").Bind(nameof(CommercialScreen.SecondsLeft)).At(Spot.TopLeft, 52, 40, 190, 72),
            CloseButton().Command(nameof(CommercialScreen.CloseCommand)).At(Spot.TopRight, 42, 30, 92, 92))
        .With(Group("Question").ShowWhen(nameof(CommercialScreen.IsAsking)).With(Dim(), Group("Place").Has(new SafePlace()).With(Question())));

    /// <summary>
    /// The buttons only send commands: the panel is shown and hidden by IsAsking alone.
    /// </summary>
    private static SceneObject Question() => Panel().At(Spot.Middle, 0, 0, 900, 520).Has(new Opening()).With(
        Sign().Localize("Commercial.Leave"),
        Words(Lettering.Body.Sized(40)).Localize("Commercial.Leave.Desc").Fill(70, 200, 70, 90),
        Row(40).AcrossBottom(50, 130).With(
            Button(Role.Neutral).Named("Leave").Sized(340, 126).Localize("Commercial.Leave.Yes").Command(nameof(CommercialScreen.LeaveCommand)),
            Button(Role.Free).Named("Stay").Sized(340, 126).Localize("Commercial.Leave.No").Command(nameof(CommercialScreen.StayCommand))));

    /// <summary>Sets up the play of the sponsor whose turn it is, with the words to it.</summary>
    private sealed class Programme : Component
    {
        protected override void OnEnabled()
        {
            var screen = CommercialScreen.Instance;
            // Each enabling fills the group anew, so an earlier play must go first, or two would
            // lie on each other. ToArray copies the list, which destroying a child may change
            // under the loop.
            foreach (var old in Object.Children.ToArray())
            {
                SceneObject.DestroyNow(old);
            }

            // "Soup" gives the texts Sponsor.Soup.1, Sponsor.Soup.2, Sponsor.Soup and
            // Sponsor.Soup.Slogan. The same word must be a key of Sketches.All, or the lookup
            // below throws.
            var key = $"Sponsor.{screen.Sponsor}";
            // The clock goes in as a function, to be read again and again; End is read once, here.
            // The captions share one panel.
            Object.With(
                Theatre.Stage(Sketches.All[screen.Sponsor], () => screen.Passed, screen.End),
                Panel("Words").At(Spot.Bottom, 0, -330, 960, 250).With(
                    Words(Lettering.Heading.Sized(50)).Localize($"{key}.1").Fill(50, 34, 50, 20).Has(new Line { From = 0.6f, To = Sketches.Turn }),
                    Words(Lettering.Heading.Sized(50)).Localize($"{key}.2").Fill(50, 34, 50, 20).Has(new Line { From = Sketches.Turn, To = Sketches.Finale }),
                    Group("Name").Has(new Line { From = Sketches.Finale, To = float.PositiveInfinity }).With(
                        Words(Lettering.Over(Tone.Terracotta.Outline, 66, 4, 4)).Localize(key).AcrossTop(24, 100, 40, 40),
                        Words(Lettering.Body.Sized(44)).Localize($"{key}.Slogan").AcrossTop(130, 70, 40, 40))).Untouchable());
        }
    }

    /// <summary>Words that can be read from one moment of the commercial to another.</summary>
    private sealed class Line : PaintEffect
    {
        public required float From { get; init; }

        public required float To { get; init; }

        protected override void Apply(Painter painter)
        {
            var time = CommercialScreen.Instance.Passed;
            // Words take a sixth of a second to come or go: with From at 0.6 they have strength
            // 0.6 at 0.7 and are full from about 0.77. At To they are back at 0, where the next
            // line begins. An infinite To leaves only the coming.
            painter.Fade(Math.Clamp(Math.Min((time - From) * 6, (To - time) * 6), 0, 1));
        }
    }

    /// <summary>A dark hall, light from the stage, and the heads of those who sit in front.</summary>
    private sealed class Hall : Graphic
    {
        private const float SeatWidth = 190;

        protected override void Draw(Painter painter)
        {
            var area = Rect.Area;
            painter.Area(area, 0x34204A, 0x1B1230);
            painter.Rays(new(area.Centre.X, area.Top + 80), area.Height, 10, 0.1f, ((Colour)0xFFE0A0).WithAlpha(0.16f), ((Colour)0xFFE0A0).WithAlpha(0), 0.2f);
            // Seats on each side of the middle one, rounded up to reach the edges: a width of 1080
            // gives 3, so 7 in a row.
            var seats = (int)MathF.Ceiling(area.Width / 2 / SeatWidth);
            for (var row = 0; row < 2; row++)
            {
                Colour colour = row == 0 ? 0x2A1A40 : 0x170E28;
                for (var seat = -seats; seat <= seats; seat++)
                {
                    // A number from 0 to 6 by which heads differ. 7 * seats keeps the sum from
                    // going negative without changing the remainder, so seat 0 has 3 at any width.
                    var i = (seat + (7 * seats) + 3) % 7;
                    var nod = 7 * MathF.Sin((float)(painter.Time % 600 * (1.1 + (i * 0.13))) + (i * 2) + row);
                    // The second row is painted over the first, 70 lower and half a seat (95) to
                    // the right. The shift of 48 balances them: 48 left and 47 right of the
                    // middle.
                    var place = new Vector2(area.Centre.X + ((seat + (row / 2f)) * SeatWidth) - 48, area.Y + 120 - (row * 70) + nod + (i * 53 % 34));
                    painter.Box(Around(place, 140, 150), 66, colour.Lighter(0.08f), colour);
                    painter.Box(Around(place - new Vector2(0, 150), 210, 190), 80, colour, colour);
                    if ((i + row) % 3 == 0)
                    {
                        // Somebody has come in his nightcap.
                        painter.Box(Around(place + new Vector2(0, 62), 112, 50), 24, colour.Lighter(0.2f), colour.Lighter(0.12f));
                        painter.Box(Around(place + new Vector2(58, 84), 36, 36), 18, colour.Lighter(0.3f), colour.Lighter(0.22f));
                    }
                }
            }
        }
    }
}
