/*
 * Builds the screen before a battle as a tree of scene objects and ties it to
 * ChallengeMissionViewModel by property paths, so that the model decides what is shown and does
 * the work behind the buttons. Build places the large parts, and small helpers make one piece for
 * each stage, member, enemy or prize in the model's lists. InnerModel changes what the paths below
 * it refer to, so a helper must stand under the model whose names it uses. For a new chest,
 * Delivery hears the model's trigger, starts Dropping on the same object, and reports the landing
 * back.
 */
using Drossmere.Content.Battle;
using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Battle;

/// <summary>Where the squad sets out from: the street that calls, the way through it, both sides, and what has come together meanwhile.</summary>
internal static class BattleEnterPanel
{
    /// <summary>How high the street is seen above the panel.</summary>
    private const float StreetHeight = 676;

    /// <summary>
    /// The picture is asked for at three quarters of these measures, 750 by 360, and stretched into
    /// the frame. The division is between integers, so measures that 4 does not divide lose their
    /// fraction.
    /// </summary>
    private const int PictureWidth = 1000;
    private const int PictureHeight = 480;
    /// <summary>
    /// Added twice to the picture's height, which makes the frame 512 high. Inside it the margins
    /// take 16 and 24, so 472 are left for the picture.
    /// </summary>
    private const int Frame = 16;
    /// <summary>
    /// Shared by members, open places and the row that holds them, so that they line up. Three
    /// people with gaps of 14 take 382 of the 444 that are free inside a side.
    /// </summary>
    private const float PersonSize = 118;

    /// <summary>
    /// Powers and Peace lie over the same stretch of the panel, so they must follow AllDone in
    /// opposite senses: the one hides when it is true, the other shows. The upper margin of the
    /// inner panel is StreetHeight, which StreetFace uses as well to find that edge.
    /// </summary>
    public static SceneObject Build() => Screen(ScreenStates.BattleEnterMenu, 0, new SceneObject("Street").Fill().Has(new StreetFace()))
        .Model(nameof(ChallengeMissionViewModel)).Leavable(nameof(ChallengeMissionViewModel.CloseCommand))
        .WithContent(
            Group("Everything").Upright().With(
                Panel("Frame").AcrossTop(112, PictureHeight + (2 * Frame), 24, 24).With(
                    IdleBattle.Picture(PictureWidth * 3 / 4, PictureHeight * 3 / 4).Fill(Frame, Frame + 8, Frame, Frame).Untouchable()),
                Panel().Fill(24, 36, 24, StreetHeight).With(
                    Sign().Bind(nameof(ChallengeMissionViewModel.StageName)),
                    Group("Way").At(Spot.Top, 0, -62, 640, 124).Model(PlayerCharacter.BindingName).With(
                        new SceneObject("All stages").Fill(right: -54).Has(new Picture { Colour = Colour.Clear }).Pressable().Command(nameof(PlayerCharacter.BattlePath)).With(
                            Icon("map", 76).At(Spot.Right, 0, 4, 84, 84))),
                    Words(Lettering.Note).Bind(nameof(ChallengeMissionViewModel.Title)).AcrossTop(66, 40, 60, 60),
                    Row(8).AcrossTop(112, 92, 20, 20).Items(nameof(ChallengeMissionViewModel.Path), () => Step(92)),
                    Sides().AcrossTop(220, 300, 26, 26),
                    Powers().AcrossTop(534, 88, 26, 26),
                    Peace().AcrossTop(540, 230, 60, 60).ShowWhen(nameof(ChallengeMissionViewModel.AllDone)),
                    Prizes().AcrossTop(636, 140, 26, 26),
                    Tin().AcrossTop(790, 150, 26, 26),
                    Start().AcrossBottom(44, 168, 26, 26)),
                Chest().At(Spot.TopLeft, 60, 150, 134, 134),
                Says("Battle.Chest.First").At(Spot.TopLeft, 214, 158, 440, 112).ShowWhen(nameof(ChallengeMissionViewModel.LosesChest))),
            Counters.ForFighters(),
            CloseButton().Command(nameof(ChallengeMissionViewModel.CloseCommand)).Teaches(GuideStepType.CloseBattle).At(Spot.TopRight, 42, 20, 92, 92));

    /// <summary>A stage: won, to be won, or ahead; its boss looks out of it.</summary>
    public static SceneObject Step(float size) => Group("Step").Sized(size, size).With(
        new SceneObject("Won").At(Spot.Middle, 0, 0, size * 0.74f, size * 0.74f).Has(new BadgeFace { Role = Role.Free }).With(Icon("tick").Fill(14, 14, 14, 14)).ShowWhen(nameof(ChallengeMissionItemModel.IsWon)),
        Number(Role.Chosen, size * 0.98f).ShowWhen(nameof(ChallengeMissionItemModel.IsCurrent)),
        Number(Role.Impossible, size * 0.74f).ShowWhen(nameof(ChallengeMissionItemModel.IsAhead)),
        Icon("zombie").Bind(nameof(ChallengeMissionItemModel.BossIconName)).At(Spot.Middle, 0, 4, size * 0.96f, size * 0.96f).ShowWhen(nameof(ChallengeMissionItemModel.HasBoss)),
        Icon("chest").At(Spot.BottomRight, 0, -6, size * 0.48f, size * 0.48f).ShowWhen(nameof(ChallengeMissionItemModel.HasTreasure))).Untouchable();

    /// <summary>
    /// Step uses this twice, for the current stage and for those ahead, and shows one or the other.
    /// Lettering grows with the badge: a step of 92 makes the current badge 90.16 wide with letters
    /// of 45.08. The outline is taken from the role, so it suits the badge's colour.
    /// </summary>
    private static SceneObject Number(Role role, float size) => new SceneObject("Number").At(Spot.Middle, 0, 0, size, size).Has(new BadgeFace { Role = role }).With(
        Words(Lettering.Over(Tone.Of(role).Outline, size * 0.5f, 3.5f, 0)).Bind(nameof(ChallengeMissionItemModel.Number), "{0}"));

    /// <summary>Who sets out, and who waits.</summary>
    private static SceneObject Sides() => Group("Sides").With(
        Side("Manu_Our").At(Spot.TopLeft, 0, 0, 476, 300).With(
            Row(14).InnerModel(nameof(ChallengeMissionViewModel.Team)).AcrossTop(72, PersonSize, 16, 16).With(
                Row(14).Sized(0, PersonSize).Has(new FitToContent { Height = false }).Items(nameof(BattleTeamModel.TeamMembers), Member),
                OpenPlace().ShowFor(nameof(BattleTeamModel.FreePlaces), 1, 2, 3),
                OpenPlace().ShowFor(nameof(BattleTeamModel.FreePlaces), 2, 3),
                NextPlace().ShowWhen(nameof(BattleTeamModel.HasNextPlace))),
            Button(Role.Neutral, size: 36).Named("Team").Localize("Manu_AlterLineup").Command(OfTeam(nameof(BattleTeamModel.FormationCommand))).Teaches(GuideStepType.ClickSelectMember, when: static () => ViewModelManager.Model<ChallengeMissionViewModel>().Team.HasRoom).AcrossBottom(8, 78, 60, 60).With(
                Attention(RedPointType.NewMember))),
        Side("Manu_Enemy").At(Spot.TopRight, 0, 0, 476, 300).With(
            new SceneObject("Enemies").AcrossTop(64, 214, 16, 16).Has(new GridLayout { CellSize = new(102, 102), Columns = 3, Spacing = new(10, 8), Align = Align.Centre, VerticalAlign = VerticalAlign.Middle, CentresLastRow = true }).Items(nameof(ChallengeMissionViewModel.Enemies), Enemy),
            Icon("sleep", 150).At(Spot.Middle, 0, -20, 150, 150).ShowWhen(nameof(ChallengeMissionViewModel.AllDone))));

    /// <summary>What both sides are worth, side by side, and what that means.</summary>
    private static SceneObject Powers() => Well(radius: 34).Named("Powers").HideWhen(nameof(ChallengeMissionViewModel.AllDone)).With(
        Power(OfTeam(nameof(BattleTeamModel.Power)), Align.Left),
        Word(Role.Free, BattleOdds.Good, BattleOdds.Easy),
        Word(Role.Gold, BattleOdds.Even),
        Word(Role.Close, BattleOdds.Hopeless, BattleOdds.Hard),
        Power(nameof(ChallengeMissionViewModel.EnemyPower), Align.Right));

    /// <summary>Every stage is won.</summary>
    private static SceneObject Peace() => Group("Peace").With(
        Words(Lettering.Heading.Sized(60)).Localize("Battle.AllDone").AcrossTop(20, 84),
        Words(Lettering.Body.Sized(40)).Localize("Battle.AllDone.Desc").AcrossTop(110, 110));

    /// <summary>
    /// Both powers fill the same well and are kept apart only by their alignment. N0 writes the
    /// number without decimals and with its thousands grouped.
    /// </summary>
    private static SceneObject Power(string path, Align side) => Words(Lettering.Value.Sized(44), side).BindLocal(path, "<icon=bolt> {0:N0}").Fill(36, 0, 36);

    /// <summary>
    /// The text comes from the model whichever word is shown; only the colour of the tag depends on
    /// the odds. The three calls in Powers share out Good and Easy, Even, Hopeless and Hard without
    /// overlap, so no two tags show at once. An odds value named in none of them would show no tag,
    /// so a new one has to be added there. The values are cast because ShowFor compares whole
    /// numbers.
    /// </summary>
    private static SceneObject Word(Role role, params BattleOdds[] odds) => Group("Odds").ShowFor(OfOutlook(nameof(BattleOutlook.Odds)), odds.Select(static word => (int)word)).With(
        Tag(role: role, size: 36).Bind(OfOutlook(nameof(BattleOutlook.Description))).At(Spot.Middle, 0, 0, 100, 56));

    /// <summary>
    /// Makes a path such as Team.Power for pieces that stand directly under the screen's model.
    /// Inside the row of members InnerModel has already stepped into Team, and there the bare name
    /// is used.
    /// </summary>
    private static string OfTeam(string name) => $"{nameof(ChallengeMissionViewModel.Team)}.{name}";

    /// <summary>
    /// The same for the outlook, for example Outlook.Odds.
    /// </summary>
    private static string OfOutlook(string name) => $"{nameof(ChallengeMissionViewModel.Outlook)}.{name}";

    /// <summary>
    /// The key serves as the object's name and as the key of its heading. The heading ends at 60,
    /// and what Sides puts below it begins at 64 or 72.
    /// </summary>
    private static SceneObject Side(string key) => Well(radius: 34).Named(key).With(
        Words(Lettering.Value.Sized(36)).Localize(key).AcrossTop(12, 48, 20, 20));

    /// <summary>A tap shows somebody closely: here one sees whether he could be better.</summary>
    private static SceneObject Member() => Tile("person", 0xFFE9BC, 0xF6C47C, PersonSize).Named("Member").Bind(nameof(CharacterItemModel.IconName)).Pressable().Command(nameof(CharacterItemModel.ShowDetailCommand)).With(
        Icon("medal", 52).At(Spot.TopRight, -12, -12, 56, 56).ShowWhen(nameof(CharacterItemModel.IsCaptain)),
        Tag(size: 26).Bind(nameof(CharacterItemModel.Level), "{0}").At(Spot.Bottom, 0, -12, 46, 40));

    /// <summary>One more can come along, as soon as there is somebody.</summary>
    private static SceneObject OpenPlace() => Tile("person", 0xD9B48C, 0xC79E74, PersonSize).Has(new Greyed()).Pressable().Command(nameof(BattleTeamModel.FormationCommand)).With(
        Tag("+", Role.Free, 34).At(Spot.Bottom, 0, -16, 54, 50).ShowWhen(nameof(BattleTeamModel.HasRoom)));

    /// <summary>One more can come along from a later stage on. It is no place yet, and does not look like one.</summary>
    private static SceneObject NextPlace() => new SceneObject("Next place").Sized(72, PersonSize).Has(new Picture { Colour = Colour.Clear }).Pressable().Command(nameof(BattleTeamModel.NextPlaceCommand)).With(
        Icon("lock").At(Spot.Middle, 0, 0, 60, 60));

    /// <summary>
    /// The size has to agree with the cells of the grid in Sides. Two rows with their gap take 212
    /// of the 214 there, so three columns hold six enemies; more of them or larger tiles need a
    /// higher grid.
    /// </summary>
    private static SceneObject Enemy() => Tile("zombie", 0xD7E6C4, 0xA3C08A, 102).Bind(nameof(EnemyItemModel.IconName));

    /// <summary>What the stage pays.</summary>
    private static SceneObject Prizes() => Row(16).Items(nameof(ChallengeMissionViewModel.StageRewards), Prize);

    /// <summary>
    /// As large as the row of prizes is high.
    /// </summary>
    private static SceneObject Prize() => RewardParts.Tile(140);

    /// <summary>What the squad has gathered by itself; a tap empties it.</summary>
    private static SceneObject Tin() => Card("Tin").InnerModel(nameof(ChallengeMissionViewModel.Tin)).Pressable().Command(nameof(BattleTinModel.HookMsgBoxCommand)).With(
        Icon("tin", 118).At(Spot.Left, 24, 4, 118, 118),
        Words(Lettering.Value.Sized(38), Align.Left).Localize("Battle.Tin").At(Spot.TopLeft, 168, 20, 600, 50),
        Bar(Role.Gold, 0, height: 46).Share(nameof(BattleTinModel.HookFill)).Bind(nameof(BattleTinModel.HookTimeDesc)).At(Spot.TopLeft, 168, 78, 600, 46),
        Group("First").InnerModel(nameof(BattleTinModel.FirstHookReward)).At(Spot.Right, 24, 4, 170, 100).With(
            Words(Lettering.Value.Sized(42)).Bind(nameof(RewardItemModel.RewardDesc))),
        Badge().At(Spot.TopRight, -8, -12, 48, 48).ShowWhen(nameof(BattleTinModel.CanClaim)));

    /// <summary>The chest of a won stage: it comes from above when it is new, and then waits until its lock opens.</summary>
    private static SceneObject Chest()
    {
        // The chest that stays and can be tapped. Its paths refer to the treasure model, which it
        // gets from the group it is put into below. The blank text gives way to the countdown
        // bound there.
        var waiting = Offer("chest", Role.Gold, " ").Named("Chest").Command(nameof(BattleTreasureItemModel.ShowDetailCommand)).ShowWhen(nameof(BattleTreasureItemModel.ShowTreasure));
        // Relies on Offer naming its picture Icon. The falling chest is bound to the same icon
        // name, so both look alike.
        waiting.Find("Icon")!.Bind(nameof(BattleTreasureItemModel.IconName));
        // Two chests share this place. The falling one has no ShowWhen, because Dropping keeps it
        // invisible except while it falls, and it is untouchable so that it does not catch taps
        // meant for the waiting one.
        return Group("Treasure").InnerModel(nameof(ChallengeMissionViewModel.TreasureModel)).With(
            waiting.Bind(nameof(BattleTreasureItemModel.CountDownDesc)).With(
                Badge().At(Spot.TopRight, -6, -6, 48, 48).ShowWhen(nameof(BattleTreasureItemModel.CanFree))),
            Icon("chest", 150).Named("New chest").Bind(nameof(BattleTreasureItemModel.IconName)).At(Spot.Middle, 0, 0, 150, 150)
                .Has(new Dropping(), new Delivery { TriggerPath = nameof(BattleTreasureItemModel.FlyTrigger) }).Untouchable());
    }

    /// <summary>What somebody beside it says.</summary>
    private static SceneObject Says(string key) => new SceneObject("Note").Has(new PanelFace { Radius = 30, Edge = 8 }).With(
        Words(Lettering.Body.Sized(32)).Localize(key).Fill(26, 12, 26, 4)).Untouchable();

    /// <summary>
    /// Three pieces share this place, each under its own condition, and nothing here keeps them
    /// apart. The model must therefore report CannotStart whenever AllDone or ChallengeLocked
    /// holds, or the battle button shows together with another piece.
    /// </summary>
    private static SceneObject Start() => Group("Start").With(
        Button(Role.Chosen, size: 64).Named("Battle").Localize("fight_Battle").Command(nameof(ChallengeMissionViewModel.EnterBattleCommand)).Teaches(GuideStepType.StartBattle).Fill(150, 0, 150).HideWhen(nameof(ChallengeMissionViewModel.CannotStart)),
        Button(Role.Free, size: 56).Named("Home").Localize("Battle.Back").Command(nameof(ChallengeMissionViewModel.CloseCommand)).Fill(220, 16, 220, 16).ShowWhen(nameof(ChallengeMissionViewModel.AllDone)),
        Words(Lettering.Body.Sized(40)).Bind(nameof(ChallengeMissionViewModel.LockDesc)).Fill(60, 0, 60).ShowWhen(nameof(ChallengeMissionViewModel.ChallengeLocked)));

    /// <summary>Lets the new chest fall when the model says so, and tells the model when it lies there.</summary>
    private sealed class Delivery : PlayableBinder
    {
        private Binding? landing;

        /// <summary>
        /// The binding below finds this by its name and carries it to the model, so it changes only
        /// through Tell, which also pushes it.
        /// </summary>
        public bool HasLanded { get; private set; }

        protected override void CreateBindings()
        {
            // The value runs from here to FlyDone and not back, so the model cannot overwrite
            // HasLanded.
            landing = Bind(nameof(BattleTreasureItemModel.FlyDone), nameof(HasLanded), mode: BindingMode.OneWayToSource);
            base.CreateBindings();
        }

        /// <summary>
        /// The action itself is not looked at: whatever arrives starts the fall from the beginning.
        /// </summary>
        protected override void Hear(PlayableAction action)
        {
            // Taken back before the fall starts, so that the model sees a change from false to
            // true for a second chest too.
            Tell(false);
            // Needs a Dropping on the same object, as Chest gives it. If another action arrives
            // during the fall, the new callback replaces the old one, and the landing is told
            // once.
            Get<Dropping>()!.Begin(() => Tell(true));
        }

        private void Tell(bool value)
        {
            // Set before the push, which is to carry the new value.
            HasLanded = value;
            Push(landing);
        }
    }

    /// <summary>Falls from the upper edge and bounces. Before and after that there is nothing to be seen.</summary>
    private sealed class Dropping : PaintEffect
    {
        private const float Seconds = 1.1f;
        /// <summary>
        /// How far above its place the chest starts.
        /// </summary>
        private const float Height = 620;

        private double start;
        /// <summary>
        /// Doubles as the state: it is set while the chest falls and null at rest, which both
        /// OnUpdate and Apply go by.
        /// </summary>
        private Action? landed;

        public void Begin(Action whenLanded) => (start, landed) = (Clock.RealTime, whenLanded);

        protected override void OnUpdate()
        {
            if (landed is { } tell && Clock.RealTime > start + Seconds)
            {
                // Cleared before the call, so that the landing is told once and a callback that
                // begins a new fall does not have it wiped out afterwards.
                landed = null;
                tell();
            }
        }

        protected override void Apply(Painter painter)
        {
            // Share of the fall that is over, from 0 to 1. The times are subtracted as doubles and
            // only the small difference becomes a float, which keeps it exact after a long run.
            var passed = (float)(painter.Time - start) / Seconds;
            // The second condition covers a picture drawn after the time is up but before OnUpdate
            // has cleared the callback.
            if (landed == null || passed > 1)
            {
                painter.Fade(0);
                return;
            }

            // It falls for half of the time, and jumps up once more.
            var height = passed < 0.5f ? 1 - (4 * passed * passed) : 0.5f * (1 - MathF.Pow((4 * passed) - 3, 2)) * 0.5f;
            // At a quarter of the time the height is 1 - 4 * 0.0625 = 0.75, or 465 above the
            // place. At half it is 0 by either formula, so the fall passes into the bounce without
            // a jump. The bounce peaks at three quarters with 0.25, or 155, and is back at 0 at
            // the end.
            painter.Move(new Vector2(0, Height * height));
        }
    }

    /// <summary>The street in the evening sun.</summary>
    private sealed class StreetFace : Graphic
    {
        protected override void Draw(Painter painter)
        {
            var area = Rect.Area;
            painter.Area(area, 0xA9DDF0, 0xFFE3B4);
            // The rays start from the upper edge of the panel, StreetHeight below the top, so that
            // the sun seems to stand behind it. The casts are needed because a bare number has no
            // WithAlpha.
            painter.Rays(new Vector2(area.Centre.X, area.Top - StreetHeight), 1500, 18, 0.04f, ((Colour)0xFFF6DE).WithAlpha(0.6f), ((Colour)0xFFF0D0).WithAlpha(0.2f), 0.3f);
        }
    }
}
