/*
 * Builds the shop menu and the box in which a chest is opened. Menu puts the treasure boxes above
 * the currency packs; Box and Pack both bind to ShopItemModel and end in Payment, which shows the
 * way to pay that the model's flags allow. Chest binds to TreasureBoxViewModel: OpenTrigger starts
 * Shake, while ShowRewards makes ChestBinder open the picture and brings out the pieces, which
 * PopUp staggers. The effects keep their start times and ChestBinder the chest it shows; the rest
 * is layout, drawing and bindings.
 */
using Drossmere.Content.Icons;
using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.Shop;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Shop;

/// <summary>A market stall with boxes above and packs below, and the box in which a treasure is unpacked.</summary>
internal static class ShopPanels
{
    /// <summary>
    /// Shared by the grid's cells and the tiles in them. Six pieces in three columns need 3 × 160 +
    /// 2 × 30 = 540 across and 2 × 160 + 24 = 344 down, within the 350 of their group.
    /// </summary>
    private const float PieceSize = 160;

    /// <summary>
    /// Column and row are 948 wide, the panel's 1000 less 26 of padding on either side. Awning,
    /// title and close button carry IsIgnored, so that the stack leaves them where they were put
    /// instead of lining them up with the goods.
    /// </summary>
    public static SceneObject Menu() => Screen(ScreenStates.ShopMenu, 0, Dim())
        .Model(nameof(ShopViewModel)).Leavable(nameof(ShopViewModel.CloseCommand))
        .WithContent(
            Counters.ForPeople(),
            Stall().With(
                Column(14).Sized(948, 234).Has(new FitToContent { Width = false }).Items(nameof(ShopViewModel.TreasureBoxShopModels), Box),
                Row(20).Sized(948, 470).Items(nameof(ShopViewModel.CurrencyShopModels), Pack),
                new SceneObject("Awning").AcrossTop(-50, 190, -24, -24).Has(new AwningFace(), new LayoutItem { IsIgnored = true }),
                Sign().Localize(nameof(TranslationID.Shop_Store_Title)).Has(new LayoutItem { IsIgnored = true }),
                CloseButton().Command(nameof(ShopViewModel.CloseCommand)).Has(new LayoutItem { IsIgnored = true })));

    /// <summary>The chest shakes, its lid flies up, and what is in it comes out piece by piece.</summary>
    public static SceneObject Chest()
    {
        // Grade D and shut, the same state ChestBinder starts from, so picture and binder agree
        // before the model has given its skin.
        var chest = Icon(Prizes.Chest(Grade.D, isOpen: false)).Fill();
        return MessageBoxes.Prize(
            ScreenStates.TreasureBoxMessageBox,
            new SceneObject("Lid").Has(new Picture { Colour = Colour.Clear }, new Button()).Command(nameof(TreasureBoxViewModel.OpenCommand)).With(
                Group("Shaking").Has(new Shake(), new Shake.Starter { TriggerPath = nameof(TreasureBoxViewModel.OpenTrigger) }, new ChestBinder { Chest = chest.Get<Picture>()! }).With(chest)),
            Sign().Localize("Shop_Chest"),
            940,
            Group("Pieces").AcrossTop(380, 350, 40, 40).Has(new GridLayout { CellSize = new(PieceSize), Columns = 3, Spacing = new(30, 24), Align = Align.Centre, VerticalAlign = VerticalAlign.Middle }).Items(nameof(TreasureBoxViewModel.RewardList), Piece).ShowWhen(nameof(TreasureBoxViewModel.ShowRewards)),
            Button(Role.Free).Named("OpenBox").Localize("Shop_OpenBox").Command(nameof(TreasureBoxViewModel.OpenCommand)).At(Spot.Bottom, 0, 50, 440, 126).HideWhen(nameof(TreasureBoxViewModel.ShowRewards)),
            Button(Role.Free).Named("Take").Localize("Shop_TakeAll").Command(nameof(TreasureBoxViewModel.CloseCommand)).At(Spot.Bottom, 0, 50, 440, 126).ShowWhen(nameof(TreasureBoxViewModel.ShowRewards)))
            .Model(nameof(TreasureBoxViewModel)).Asking(nameof(TreasureBoxViewModel.CloseCommand));
    }

    /// <summary>As high as what it has to offer.</summary>
    private static SceneObject Stall() => Panel().At(Spot.Middle, 0, -56, 1000, 1440).Has(
        new Opening(),
        new StackLayout { IsVertical = true, Spacing = new(24), Padding = new(26, 46, 26, 168) },
        new FitToContent { Width = false });

    private static SceneObject Piece() => RewardParts.Tile(PieceSize).Has(new PopUp()).FliesHome();

    /// <summary>
    /// Unlocked picks one of two cards and hides the lock with its condition. Payment stands where
    /// the condition does and goes by its own flags, which the model must keep false while the box
    /// is locked.
    /// </summary>
    private static SceneObject Box() => new SceneObject("ShopBox").Sized(948, 234).With(
        Card().Fill().ShowWhen(nameof(ShopItemModel.Unlocked)),
        Card(isLocked: true).Fill().HideWhen(nameof(ShopItemModel.Unlocked)),
        Icon("chest").Bind(nameof(ShopItemModel.IconName)).At(Spot.Left, 34, 4, 176, 176),
        Words(Lettering.Name, Align.Left).Bind(nameof(ShopItemModel.Name)).At(Spot.TopLeft, 236, 34, 400, 56),
        Words(Lettering.Body.Sized(32), Align.Left).Bind(nameof(ShopItemModel.Description)).At(Spot.TopLeft, 236, 92, 400, 84),
        Group("Locked").HideWhen(nameof(ShopItemModel.Unlocked)).With(
            Icon("lock").At(Spot.Left, 150, -48, 76, 76),
            Words(Lettering.Value.Sized(34).In(Tone.SecondInk)).Bind(nameof(ShopItemModel.UnlockOption)).At(Spot.Right, 24, 0, 270, 150)),
        Payment().At(Spot.Right, 24, 0, 270, 170));

    /// <summary>
    /// Two packs of 464 and the gap of 20 fill the 948 of the row.
    /// </summary>
    private static SceneObject Pack() => Card().Sized(464, 470).With(
        Group("Reward").InnerModel(nameof(ShopItemModel.Reward)).With(
            Scaled(RewardParts.Prize()).At(Spot.Top, 0, -30, 720, 720),
            Words(Lettering.Over(Tone.Ink, 54, 5, 3)).Bind(nameof(RewardItemModel.AmountDesc), "+{0}").AcrossTop(226, 66, 20, 20)).Untouchable(),
        Payment().At(Spot.Bottom, 0, 18, 300, 170));

    /// <summary>
    /// The scale goes on a group around the prize, so that 720 units are laid out and about 302 are
    /// seen.
    /// </summary>
    private static SceneObject Scaled(SceneObject prize)
    {
        var place = Group("Heap").With(prize);
        place.LocalScale = new Vector3(0.42f);
        return place;
    }

    /// <summary>How it is paid for: not at all, with a commercial, or later.</summary>
    private static SceneObject Payment() => Group("Payment").With(
        Button(Role.Free).Named("FreeBox").Localize("Offer.Free").Command(nameof(ShopItemModel.BuyCommand)).Teaches(GuideStepType.ClickTreasure).At(Spot.Middle, 0, 12, 262, 112).ShowWhen(nameof(ShopItemModel.IsFree)),
        Watch(nameof(ShopItemModel.BuyCommand)).At(Spot.Middle, 0, 12, 262, 112).ShowWhen(nameof(ShopItemModel.IsOffered)),
        Group("Resting").ShowWhen(nameof(ShopItemModel.IsResting)).With(
            Icon("clock").At(Spot.Middle, 0, 42, 64, 64),
            Group("Time").InnerModel(nameof(ShopItemModel.AdModel)).With(Words(Lettering.Value).Bind(nameof(AdvertisementItemModel.CountDownFormat)).At(Spot.Middle, 0, -16, 260, 50))),
        Words(Lettering.Value.Sized(34).In(Tone.SecondInk)).Localize("Shop_SoldOut").At(Spot.Middle, 0, 12, 260, 90).ShowWhen(nameof(ShopItemModel.IsSoldOut)),
        Words(Lettering.Small).Localize("Offer.Left", nameof(ShopItemModel.DailyLimitDesc)).At(Spot.Middle, 0, -66, 270, 36).ShowWhen(nameof(ShopItemModel.CanViewAd)));

    /// <summary>Striped cloth over the stall.</summary>
    private sealed class AwningFace : Graphic
    {
        /// <summary>
        /// Odd, so that both outer stripes are red.
        /// </summary>
        private const int Stripes = 11;

        protected override void Draw(Painter painter)
        {
            var area = Rect.Area;
            var width = area.Width / Stripes;
            for (var i = 0; i < Stripes; i++)
            {
                var stripe = new Rect(area.X + (i * width), area.Y, width, area.Height);
                var (top, bottom) = i % 2 == 0 ? ((Colour)0xF0705C, (Colour)0xD5443C) : (0xFFFDF6, 0xF3DDB4);
                painter.DropShadow(stripe, Corners.Bottom(width / 2), 8, 14, 0.28f);
                // The dark box becomes the outline: the coloured one over it is set in by 2.5 at
                // the sides and 5 below, with smaller corners. No edge is left at the top, which
                // the beam covers.
                painter.Box(stripe, Corners.Bottom(width / 2), Tone.Ink, Tone.Ink);
                painter.Box(stripe.Inset(2.5f, 5, 2.5f, 0), Corners.Bottom((width / 2) - 4), top, bottom);
            }

            // Drawn last, to hide the upper ends of the stripes; it sticks out by 8 at the sides
            // and above.
            painter.Outlined(new Rect(area.X - 8, area.Top - 26, area.Width + 16, 34), 16, 5, 0xE9B57A, 0xB9783F);
        }
    }

    /// <summary>Shows the box as it is: shut or open, in the colour of its grade.</summary>
    private sealed class ChestBinder : Binder
    {
        /// <summary>
        /// Skin and openness are bound separately, so both are remembered: a setter draws its new
        /// value with the last known one of the other.
        /// </summary>
        private string skin = nameof(Grade.D);
        private bool isOpen;

        public required Picture Chest { get; init; }

        public string Skin
        {
            set => Show(value, isOpen);
        }

        public bool IsOpen
        {
            set => Show(skin, value);
        }

        protected override void CreateBindings()
        {
            Bind(nameof(TreasureBoxViewModel.Skin), nameof(Skin));
            Bind(nameof(TreasureBoxViewModel.ShowRewards), nameof(IsOpen));
        }

        private void Show(string newSkin, bool open)
        {
            (skin, isOpen) = (newSkin, open);
            // A skin that names no grade, null included, falls back to D.
            Chest.Sprite = App.Current.Resources.Load<Sprite>($"Icons/{Prizes.Chest(Enum.TryParse<Grade>(skin, out var grade) ? grade : Grade.D, isOpen)}");
        }
    }

    /// <summary>Shakes harder and harder until the lid gives way.</summary>
    private sealed class Shake : PaintEffect
    {
        private const float Seconds = 0.75f;

        /// <summary>
        /// Lies infinitely far back, so the share is infinite and neither branch of Apply runs
        /// before the first trigger.
        /// </summary>
        private double start = double.NegativeInfinity;

        protected override void Apply(Painter painter)
        {
            var share = (float)(painter.Time - start) / Seconds;
            if (share is >= 0 and < 1)
            {
                // Size and swing grow with the share: halfway, after 0.375 seconds, the chest is 4
                // percent larger and swings by up to 0.035 radians, about 2 degrees.
                painter.Grow(1 + (0.08f * share), Rect, 0.07f * share * MathF.Sin(share * 60));
            }
            else if (share is >= 1 and < 1.3f)
            {
                // A pulse follows for 0.3 × 0.75 = 0.225 seconds; after that the chest is drawn as
                // it is.
                painter.Grow(1 + (0.16f * Curves.Pulse((share - 1) / 0.3f)), Rect);
            }
        }

        public sealed class Starter : PlayableBinder
        {
            /// <summary>
            /// Another trigger starts the shaking over. The binder needs a Shake on its object, as
            /// the result of Get is used unchecked.
            /// </summary>
            protected override void Hear(PlayableAction action) => Get<Shake>()!.start = Clock.RealTime;
        }
    }

    /// <summary>Comes out turning, one after the other.</summary>
    private sealed class PopUp : PaintEffect
    {
        private const float Seconds = 0.35f;
        private const float Stagger = 0.16f;

        private double start;

        /// <summary>
        /// Counts the siblings before it, so the third piece waits 2 × 0.16 = 0.32 seconds. The
        /// time is taken anew when the piece is enabled again, and a parent must be there by then.
        /// </summary>
        protected override void OnEnabled() => start = Clock.RealTime + (Stagger * Object.Parent!.Children.TakeWhile(other => other != Object).Count());

        protected override void Apply(Painter painter)
        {
            // Before its turn a piece would have a negative share; it is held at 0.001, the start
            // of the curve but above zero.
            var share = Math.Clamp((float)(painter.Time - start) / Seconds, 0.001f, 1);
            if (share < 1)
            {
                // Begins turned by nearly 1.5 radians, about 86 degrees, and straightens as the
                // share nears 1; from then on the piece is drawn plainly.
                painter.Grow(Curves.Overshoot(share), Rect, 1.5f * (1 - share));
            }
        }
    }
}
