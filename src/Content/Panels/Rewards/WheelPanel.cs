/*
 * Draws the wheel of prizes and the box round it, with a commercial or diamonds as the price of a
 * turn. One LuckySpinController, made in Build, is shared: LuckySpin triggers it, Turned turns the
 * needle by its Angle, and WheelFace reads IsTurning for the lamps. RingLayout and WheelFace both
 * get their directions from Way, so the prizes stand in the middle of their slices as long as the
 * model supplies as many items as Slices.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.Wheel;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Rewards;

/// <summary>The wheel of eight prizes. It stands still, and a nightcap runs round it.</summary>
internal static class WheelPanel
{
    /// <summary>
    /// Even, so that the two colours alternate right round; with an odd number the last slice would
    /// match the first.
    /// </summary>
    private const int Slices = 8;
    private const float Size = 820;

    public static SceneObject Build()
    {
        var needle = new LuckySpinController { rewardCount = Slices, TriggerPath = nameof(LuckySpinViewModel.LuckySpin) };
        return MessageBoxes.Box(
            ScreenStates.LuckySpinMessageBox,
            Sign().Localize("Wheel.Title"),
            1180,
            new SceneObject("Wheel").At(Spot.Top, 0, 96, Size, Size).Has(needle, new WheelFace { Needle = needle }).With(
                Group("Prizes").Has(new RingLayout()).Items(nameof(LuckySpinViewModel.CurLuckySpinItemModels), Prize),
                Group("Needle").Has(new NeedleFace(), new Turned { Needle = needle }).With(
                    Icon("nightcap").At(Spot.Middle, 0, 128, 132, 132))).Untouchable(),
            Row(40).AcrossBottom(56, 134).With(
                Watch(nameof(LuckySpinViewModel.AdLuckSpin)).Sized(360, 130),
                Button(Role.Diamonds).Named("Buy").Sized(360, 130).Bind(nameof(LuckySpinViewModel.DiamondCostNum), "<icon=diamond> {0}").Command(nameof(LuckySpinViewModel.CostDiamondCommand))),
            CloseButton().Command(nameof(LuckySpinViewModel.CloseCommand)))
            .Model(nameof(LuckySpinViewModel)).Leavable(nameof(LuckySpinViewModel.CloseCommand));
    }

    private static SceneObject Prize() => new SceneObject("Prize").Sized(150, 150).With(
        Icon("gift").Bind(nameof(LuckySpinItemModel.IconName)).At(Spot.Middle, 0, 22, 92, 92),
        Words(Lettering.Over(Tone.Ink, 42, 4.5f, 2)).Bind(nameof(LuckySpinItemModel.AmountDesc)).At(Spot.Middle, 0, -46, 150, 54));

    /// <summary>A direction from the middle, by a share of the whole turn, clockwise from the top.</summary>
    private static Vector2 Way(float turn) => new(MathF.Sin(turn * MathF.Tau), MathF.Cos(turn * MathF.Tau));

    /// <summary>Puts things round the middle, the first at the top, the others clockwise.</summary>
    private sealed class RingLayout : LayoutGroup
    {
        private const float Radius = 0.33f;

        protected override Vector2 Measure(IReadOnlyList<LayoutRect> children) => Rect.Size;

        protected override void Arrange(IReadOnlyList<LayoutRect> children, Rect room)
        {
            for (var i = 0; i < children.Count; i++)
            {
                // For the third of eight prizes the share is 2/8 and the direction (1, 0), so it
                // stands to the right. In a room 820 wide its middle is 820 × 0.33, about 271,
                // from the centre.
                var place = room.Centre + (Way((float)i / children.Count) * room.Width * Radius);
                // Put takes the left and the top edge, hence half the width off and half the
                // height on.
                Put(children[i], place.X - (children[i].Width / 2), place.Y + (children[i].Height / 2));
            }
        }
    }

    /// <summary>Slices, a rim with a lamp on each peg, and a light that runs round while the needle turns.</summary>
    private sealed class WheelFace : Graphic
    {
        /// <summary>
        /// Straight edges make up the curve: 64 steps of about 5.6 degrees for the whole wheel.
        /// </summary>
        private const int StepsPerSlice = 8;
        private const float Rim = 46;

        private static readonly (Colour Inner, Colour Outer)[] Colours = [(0xE3F7FE, 0x8ED8F4), (0xFFF6D8, 0xFFD05E)];

        public required LuckySpinController Needle { get; init; }

        protected override void Draw(Painter painter)
        {
            var (area, centre, radius) = (Rect.Area, Rect.Area.Centre, Rect.Width / 2);
            painter.DropShadow(area, radius, 12, 24, 0.36f);
            painter.Outlined(area, radius, 6, 0xE0884F, 0xA8533C);
            painter.InnerLight(area.Inset(10), radius - 10, 5, 0.5f);
            for (var slice = 0; slice < Slices; slice++)
            {
                var (inner, outer) = Colours[slice % 2];
                for (var step = 0; step < StepsPerSlice; step++)
                {
                    // Starts half a slice back, so slice 0 runs from −22.5 to 22.5 degrees with
                    // its prize at the top.
                    var from = (slice - 0.5f + ((float)step / StepsPerSlice)) / Slices;
                    var (a, b) = (Way(from) * (radius - Rim), Way(from + (1f / StepsPerSlice / Slices)) * (radius - Rim));
                    // The centre is given twice, so the four corners make a triangle that shades
                    // from the inner to the outer colour.
                    painter.Shape(centre, centre + a, centre + b, centre, inner, outer, outer, inner);
                }
            }

            // A loop of its own after the fills, since the next slice would else cover half of a
            // line.
            for (var slice = 0; slice < Slices; slice++)
            {
                var edge = Way((slice - 0.5f) / Slices);
                painter.Line(centre, centre + (edge * (radius - Rim)), 6, Tone.Ink);
            }

            painter.Arc(centre, radius - Rim + 4, 7, 1, Tone.Ink, Tone.Ink);
            for (var peg = 0; peg < 2 * Slices; peg++)
            {
                // While the needle turns, one light goes round the 16 lamps at 18 a second, a
                // round in about 0.9 seconds. At rest every second lamp is lit, and lit and dark
                // ones change places after two thirds of a second.
                var isLit = Needle.IsTurning ? (int)(painter.Time * 18) % (2 * Slices) == peg : ((int)(painter.Time * 1.5) + peg) % 2 == 0;
                // Two lamps to a slice, 11.25 degrees to either side of its middle, halfway across
                // the rim.
                var lamp = Around(centre + (Way((peg - 0.5f) / 2 / Slices) * (radius - (Rim / 2))), 27, 27);
                if (isLit)
                {
                    painter.Shadow(lamp, 13, 18, ((Colour)0xFFE08A).WithAlpha(0.9f), isHidden: false);
                }

                painter.Outlined(lamp, 13.5f, 4, isLit ? 0xFFF8DC : 0xD9A05A, isLit ? 0xFFD45E : 0xB0713A);
            }
        }
    }

    /// <summary>A stick with a knob in the middle; the nightcap at its tip does the pointing.</summary>
    private sealed class NeedleFace : Graphic
    {
        protected override void Draw(Painter painter)
        {
            var centre = Rect.Area.Centre;
            // Reaches from the centre up to 100. The knob, drawn later, covers its foot, and the
            // nightcap, from 62 to 194, its tip.
            painter.Outlined(new Rect(centre.X - 13, centre.Y, 26, 100), 10, 5, 0xE9B57A, 0xC08A55);
            var knob = Around(centre, 96, 96);
            painter.DropShadow(knob, 48, 6, 10, 0.35f);
            painter.Outlined(knob, 48, 5, Tone.Of(Role.Gold).Light, Tone.Of(Role.Gold).Main);
            painter.InnerLight(knob.Inset(9), 39, 4, 0.6f);
        }
    }

    private sealed class Turned : PaintEffect
    {
        public required LuckySpinController Needle { get; init; }

        /// <summary>
        /// A scale of 1 leaves the size alone. Angle is in degrees, and Grow gets radians with the
        /// sign reversed: 90 becomes about −1.57.
        /// </summary>
        protected override void Apply(Painter painter) => painter.Grow(1, Rect, -Needle.Angle * MathF.PI / 180);
    }
}
