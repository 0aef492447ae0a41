/*
 * Shows the week of sign-in presents and the ways to claim the current one. Build makes a Day for
 * each of the SignItemModels and lets WeekLayout place them; a Day stacks two Sheets, of which its
 * state shows one, and a stamp. The claim buttons bind to CurrentItem instead of the list. The
 * sizes of a day are shared by the group, the day and the layout, so the three stay in step.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.SignIn;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Rewards;

/// <summary>The calendar of seven presents; whatever was taken gets a stamp.</summary>
internal static class SignPanel
{
    private const int Gap = 20;
    private const int DayWidth = 205;
    private const int DayHeight = 236;

    /// <summary>
    /// The group is 4 × 205 + 3 × 20 = 880 wide and 2 × 236 + 20 = 492 high. The ways to claim show
    /// while CurrentItem is Current, the words about the next present while ShowSign is false; the
    /// model must keep the two in step, as both stand at the bottom.
    /// </summary>
    public static SceneObject Build() => MessageBoxes.Box(
        ScreenStates.SignMessageBox,
        Sign().Localize("Sign.Title"),
        960,
        Group("Days").At(Spot.Top, 0, 100, (4 * DayWidth) + (3 * Gap), (2 * DayHeight) + Gap).Has(new WeekLayout()).Items(nameof(SignViewModel.SignItemModels), Day),
        Group("Today").InnerModel(nameof(SignViewModel.CurrentItem)).With(
            Group("Ways").AcrossBottom(50, 260).ShowFor(nameof(SignItemModel.State), (int)SignState.Current).With(
                Way(Role.Free, "×1", Button(Role.Free, size: 40).Named("Claim").Localize(nameof(TranslationID.Order_Claim)).Command(nameof(SignItemModel.ClaimCommand))).At(Spot.Bottom, -190, 0, 340, 240),
                Way(Role.Commercial, "×2", Watch(nameof(SignItemModel.AdClaimCommand), size: 40)).At(Spot.Bottom, 190, 0, 340, 260))),
        Words(Lettering.Name.In(Tone.SecondInk)).Localize("Sign.Next", nameof(SignViewModel.NextDesc)).AcrossBottom(130, 70, 60, 60).HideWhen(nameof(SignViewModel.ShowSign)),
        CloseButton().Command(nameof(SignViewModel.ExitCommand)))
        .Model(nameof(SignViewModel)).Leavable(nameof(SignViewModel.ExitCommand)).Has(new Counters.Waiting());

    /// <summary>
    /// Two sheets with the same content lie in one place: the bobbing one for Current, the pale one
    /// for None, Next and Claimed. A new SignState must join one of these lists, or the day stays
    /// blank.
    /// </summary>
    private static SceneObject Day() => new SceneObject("Day").Sized(DayWidth, DayHeight).With(
        Sheet(0xFFE58A, 0xF9B23C).Has(new Bob()).ShowFor(nameof(SignItemModel.State), (int)SignState.Current),
        Sheet(0xFFFDF8, 0xF6E3BF).ShowFor(nameof(SignItemModel.State), (int)SignState.None, (int)SignState.Next, (int)SignState.Claimed),
        Stamp(118).At(Spot.Middle, 0, -4, 118, 118).ShowWhen(nameof(SignItemModel.IsClaimed)),
        new SceneObject("Thud").Fill().Has(new Thump.Starter { TriggerPath = nameof(SignItemModel.FlyTrigger) }));

    /// <summary>A leaf of the calendar with its present.</summary>
    private static SceneObject Sheet(Colour top, Colour bottom) => Group("Sheet").Has(new LeafFace { Top = top, Bottom = bottom }).Pressable()
        .Command($"{nameof(SignItemModel.RewardItem)}.{nameof(RewardItemModel.ShowDetailCommand)}").With(
            Icon("gift").Bind(nameof(SignItemModel.IconName)).At(Spot.Middle, 0, 6, 112, 112).HideWhen(nameof(SignItemModel.IsLastDay)),
            Group("Big").With(BigPrize()).ShowWhen(nameof(SignItemModel.IsLastDay)),
            Words(Lettering.Value.Sized(32)).Bind(nameof(SignItemModel.ItemName)).AcrossTop(12, 46, 10, 10),
            Words(Lettering.Over(Tone.Ink, 42, 4.5f, 2)).Bind(nameof(SignItemModel.Count)).AcrossBottom(12, 56, 10, 10));

    /// <summary>
    /// RewardParts.Prize places its parts in fixed units, so it is laid out at 720 and scaled by
    /// 0.3 to 216, which keeps its proportions. Untouchable leaves the tap to the sheet, which
    /// shows the detail.
    /// </summary>
    private static SceneObject BigPrize()
    {
        var prize = Group("Prize").At(Spot.Middle, 0, -2, 720, 720).InnerModel(nameof(SignItemModel.RewardItem)).With(RewardParts.Prize());
        prize.LocalScale = new Vector3(0.3f);
        return prize.Untouchable();
    }

    /// <summary>Four days above three, the last of them as wide as two.</summary>
    private sealed class WeekLayout : LayoutGroup
    {
        private const int Columns = 4;

        protected override Vector2 Measure(IReadOnlyList<LayoutRect> children) => Rect.Size;

        protected override void Arrange(IReadOnlyList<LayoutRect> children, Rect room)
        {
            for (var i = 0; i < children.Count; i++)
            {
                var (row, column) = Math.DivRem(i, Columns);
                // The last child takes what is left of its row. With seven, i = 6 gives row 1,
                // column 2 and a width of 880 − 2 × 225 = 430: two days and the gap between them.
                if (i == children.Count - 1)
                {
                    children[i].Resize(new(room.Width - (column * (DayWidth + Gap)), DayHeight));
                }

                // Y grows upwards, so a lower row is taken off the top: row 1 starts 256 below row
                // 0.
                Put(children[i], room.X + (column * (DayWidth + Gap)), room.Top - (row * (DayHeight + Gap)));
            }
        }
    }

    private sealed class LeafFace : Graphic
    {
        public Colour Top { get; init; }

        public Colour Bottom { get; init; }

        protected override void Draw(Painter painter)
        {
            var area = Rect.Area;
            painter.DropShadow(area, 30, 6, 12, 0.24f);
            painter.Outlined(area, 30, 5, Top, Bottom);
            // 9 inward and a radius of 21 keep the light parallel to the outer corner of 30.
            painter.InnerLight(area.Inset(9), 21, 4, 0.6f);
        }
    }
}
