using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Battle;

/// <summary>Who fights, and who of them leads.</summary>
internal static class TeamPanels
{
    private static readonly Vector2 CardSize = new(296, 424);

    public static SceneObject Team() => MessageBoxes.Box(
        ScreenStates.TeamMessageBox,
        Sign(isAboutPeople: true).Localize("Manu_Lineup"),
        1480,
        Words(Lettering.Note).Bind(nameof(BattleTeamModel.NextPlaceDesc)).AcrossTop(162, 40, 60, 60),
        Row(20).AcrossTop(72, 84, 40, 40).With(
            Value("people", nameof(BattleTeamModel.MemberNumDesc)).Has(new Shake { TriggerPath = nameof(BattleTeamModel.TeamFullTrigger) }),
            Value("bolt", nameof(BattleTeamModel.Power))),
        new SceneObject("Everybody").Fill(26, 400, 26, 208).Has(new GridLayout { CellSize = CardSize, Columns = 3, Spacing = new(14, 18), VerticalAlign = VerticalAlign.Top })
            .Items(nameof(BattleTeamModel.Members), Fighter, nameof(BattleTeamModel.CollectionView)),
        Captain().AcrossBottom(206, 180, 36, 36),
        Button(Role.Free).Named("Done").Localize("Battle.Done").Command(nameof(BattleTeamModel.ExitMsgBoxCommand)).Teaches(GuideStepType.CloseSelectMember).At(Spot.Bottom, 0, 48, 440, 130))
        .AboutSquad(nameof(ChallengeMissionViewModel.Team)).Leavable($"{nameof(ChallengeMissionViewModel.Team)}.{nameof(BattleTeamModel.ExitMsgBoxCommand)}");

    /// <summary>Only those who fight can lead.</summary>
    public static SceneObject Leader() => MessageBoxes.Box(
        ScreenStates.CaptainMessageBox,
        Sign(isAboutPeople: true).Localize("Manu_Captain"),
        950,
        Words(Lettering.Body.Sized(38)).Localize("Battle.Captain").AcrossTop(80, 100, 80, 80),
        Row(14).AcrossTop(196, CardSize.Y, 26, 26).Items(nameof(BattleTeamModel.TeamMembers), Candidate),
        Group("Now").InnerModel(nameof(BattleTeamModel.CaptainModel)).AcrossTop(640, 80, 50, 50).With(
            Words(Lettering.Value.Sized(38).In(Tone.Gain)).Bind(nameof(CharacterItemModel.SkillDesc), "<icon=medal> {0}")),
        Row(40).AcrossBottom(52, 130).With(
            Button(Role.Neutral).Named("Cancel").Sized(340, 126).Localize("Battle.Cancel").Command(nameof(BattleTeamModel.CancelCaptainCommand)),
            Button(Role.Free).Named("Confirm").Sized(340, 126).Localize("OK").Command(nameof(BattleTeamModel.ConfirmCaptainCommand))))
        .AboutSquad(nameof(ChallengeMissionViewModel.Team)).Asking($"{nameof(ChallengeMissionViewModel.Team)}.{nameof(BattleTeamModel.CancelCaptainCommand)}");

    /// <summary>Gives a box a part of what there is to know about the squad.</summary>
    public static SceneObject AboutSquad(this SceneObject box, string model)
    {
        box.Content().InnerModel(model);
        return box.Model(nameof(ChallengeMissionViewModel));
    }

    private static SceneObject Fighter() => Portrait(nameof(CharacterItemModel.BattleSelectCommand)).Teaches(GuideStepType.SelectMember, nameof(CharacterItemModel.JoinBattle), $"{false}").With(
        new SceneObject("Chosen").Fill(-6, -6, -6, -6).Has(new Halo()).ShowWhen(nameof(CharacterItemModel.JoinBattle)).Untouchable(),
        Icon("tick", 84).At(Spot.TopRight, -8, -12, 84, 84).ShowWhen(nameof(CharacterItemModel.JoinBattle)),
        Icon("medal", 84).At(Spot.TopLeft, -6, -12, 84, 84).ShowWhen(nameof(CharacterItemModel.IsCaptain)),
        Badge().At(Spot.TopLeft, 8, 258, 48, 48).ShowWhen(nameof(CharacterItemModel.NewMember)));

    private static SceneObject Candidate() => Portrait(nameof(CharacterItemModel.CaptainSelectCommand)).Named("Candidate").With(
        new SceneObject("Chosen").Fill(-6, -6, -6, -6).Has(new Halo()).ShowWhen(nameof(CharacterItemModel.IsCaptain)).Untouchable(),
        Icon("medal", 84).At(Spot.TopLeft, -6, -12, 84, 84).ShowWhen(nameof(CharacterItemModel.IsCaptain)));

    private static SceneObject Portrait(string command) => Card("Fighter").Sized(CardSize.X, CardSize.Y).Pressable().Command(command).With(
        Group("Known").With(
            new SceneObject("Wall").AcrossTop(14, 286, 14, 14).Has(new TileFace { Top = 0xFFE9BC, Bottom = 0xF6C47C, TakesTaps = false }),
            Icon("person").Bind(nameof(CharacterItemModel.Picture)).At(Spot.Top, 0, 20, 276, 276),
            Tag(size: 28).Bind(nameof(CharacterItemModel.Level), "{0}").At(Spot.TopRight, 14, 268, 56, 44),
            Words(Lettering.Name.Sized(38)).Bind(nameof(CharacterItemModel.Name)).AcrossBottom(60, 50, 12, 12),
            Words(Lettering.Value.Sized(34).In(Tone.SecondInk)).BindLocal(nameof(CharacterItemModel.Power), "<icon=bolt> {0:N0}").AcrossBottom(18, 44, 12, 12)));

    /// <summary>Who leads, what that brings to everybody, and a way to change it.</summary>
    private static SceneObject Captain() => Well(radius: 34).Named("Captain").With(
        Group("Now").InnerModel(nameof(BattleTeamModel.CaptainModel)).With(
            Tile("person", 0xFFE9BC, 0xF6C47C, 140).Bind(nameof(CharacterItemModel.IconName)).At(Spot.Left, 20, 0, 140, 140).With(Icon("medal").At(Spot.TopRight, -12, -12, 60, 60)),
            Words(Lettering.Name.Sized(38), Align.Left).Bind(nameof(CharacterItemModel.Name)).At(Spot.TopLeft, 184, 24, 420, 50),
            Words(Lettering.Body.Sized(32), Align.Left).Bind(nameof(CharacterItemModel.SkillDesc)).At(Spot.TopLeft, 184, 78, 430, 84)),
        Button(Role.Neutral, size: 36).Named("Choose captain").Localize("Manu_Change").Command(nameof(BattleTeamModel.CaptainCommand)).At(Spot.Right, 20, 0, 250, 112));

    private static SceneObject Value(string icon, string path) => Well(radius: 30).Sized(340, 84).With(
        Words(Lettering.Value.Sized(44)).BindLocal(path, $"<icon={icon}> {{0:N0}}"));

    /// <summary>A golden rim round who is chosen.</summary>
    private sealed class Halo : Graphic
    {
        protected override void Draw(Painter painter) => painter.Rim(Rect.Area, 40, 9, Tone.Of(Role.Free).Light, Tone.Of(Role.Free).Main);
    }

    /// <summary>Shakes its head when the model's trigger says so.</summary>
    private sealed class Shake : PlayableBinder
    {
        protected override void Hear(PlayableAction action)
        {
            var motion = Get<Shaking>() ?? Object.Add(new Shaking());
            motion.Start();
        }
    }

    private sealed class Shaking : PaintEffect
    {
        private const float Seconds = 0.5f;
        private const float Width = 16;

        private double start = double.NegativeInfinity;

        public void Start() => start = Clock.RealTime;

        protected override void Apply(Painter painter)
        {
            var passed = (float)(painter.Time - start) / Seconds;
            if (passed is >= 0 and < 1)
            {
                painter.Move(new Vector2(Width * (1 - passed) * MathF.Sin(passed * 6 * MathF.PI), 0));
            }
        }
    }
}
