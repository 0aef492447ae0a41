using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Battle;

/// <summary>All stages as one way that winds from place to place, with bosses, chests, and where the squad is.</summary>
internal static class BattlePathPanel
{
    private const float Step = 150;

    /// <summary>What the first stage of a place takes, with the place's name above it.</summary>
    private const float FirstStep = 370;

    private const float GlideSeconds = 0.6f;

    /// <summary>So far beside the middle the way turns back.</summary>
    private const float FarAside = 255;

    /// <summary>The ground of each place, from the lane to the works.</summary>
    private static readonly Colour[] Grounds = [0xCFE08E, 0xE3CDB4, 0xD3C7D0, 0xD8E39A, 0xE0BE92, 0xF2DDA0, 0xE4ECF2, 0xC9E2F2, 0xE9E4EA, 0xD2CBDD];

    private const string Close = $"{nameof(ChallengeMissionViewModel.Team)}.{nameof(BattleTeamModel.ExitMsgBoxCommand)}";

    public static SceneObject Build() => Screen(ScreenStates.BattlePathMessageBox, 0, Dim())
        .Model(nameof(ChallengeMissionViewModel)).Leavable(Close)
        .WithContent(Group("Box").Upright().Has(new Opening()).With(
            Panel().Fill(24, 120, 24, 160).With(
                Sign().Localize("Battle.Path"),
                Well().Fill(26, 48, 26, 84).With(Way()),
                CloseButton().Command(Close))));

    private static SceneObject Way() => List(0).Fill(0, 4, 0, 4).Has(new MultiItemSizeDynamicBinder
    {
        Path = nameof(ChallengeMissionViewModel.ChallengeModels),
        FocusPath = nameof(ChallengeMissionViewModel.FocusIndex),
        TransitionTime = GlideSeconds,
        ItemSize = [Step, FirstStep],
        ItemTemplate = BinderExtensions.ItemTemplate(Stage),
    });

    private static SceneObject Stage()
    {
        var (trail, stage) = (new TrailFace { TakesTaps = false }, Group("Place").At(Spot.Bottom, 0, 10, 130, 130));
        var landmark = Icon("map").Named("Landmark").Bind(nameof(ChallengeMissionItemModel.PlaceIconName)).At(Spot.Bottom, 0, 6, 190, 190);
        return Group("Stage").Has(new Bend { Stage = stage, Trail = trail, Landmark = landmark }).With(
            new SceneObject("Trail").Fill().Has(trail),
            landmark,
            Group("First").AcrossTop(20, 130, 40, 40).ShowWhen(nameof(ChallengeMissionItemModel.IsFirst)).With(
                Panel().With(
                    Icon("map").Bind(nameof(ChallengeMissionItemModel.PlaceIconName)).At(Spot.Left, 24, 4, 104, 104),
                    Words(Lettering.Heading, Align.Left).Bind(nameof(ChallengeMissionItemModel.PlaceName)).Fill(150, 10, 30))),
            stage.With(
                BattleEnterPanel.Step(130),
                Pin("people").At(Spot.TopLeft, -86, -96, 124, 146).ShowWhen(nameof(ChallengeMissionItemModel.IsCurrent)))).Untouchable();
    }

    /// <summary>How far beside the middle the way runs at a stage, or between two.</summary>
    private static float Aside(float stage) => 270 * MathF.Sin(stage * 0.8f);

    /// <summary>Puts a stage where the way bends to.</summary>
    private sealed class Bend : Binder
    {
        public required SceneObject Stage { get; init; }

        public required TrailFace Trail { get; init; }

        /// <summary>Stands where the way leaves most room.</summary>
        public required SceneObject Landmark { get; init; }

        public int Index
        {
            set
            {
                Put(Stage, Aside(value));
                Put(Landmark, -Aside(value));
                Landmark.Active = MathF.Abs(Aside(value)) > FarAside;
                Trail.Index = value;
            }
        }

        public bool LastOne { set => Trail.IsLast = value; }

        private static void Put(SceneObject thing, float x)
        {
            var place = thing.Get<LayoutRect>()!;
            place.AnchoredPosition = place.AnchoredPosition with { X = x };
        }

        protected override void CreateBindings()
        {
            Bind(nameof(ChallengeMissionItemModel.Index), nameof(Index));
            Bind(nameof(ChallengeMissionItemModel.LastOne), nameof(LastOne));
        }
    }

    /// <summary>The dots from the middle between two stages to the middle between the next two.</summary>
    private sealed class TrailFace : Graphic
    {
        private const int Dots = 4;
        private const float Size = 16;

        public int Index { get; set; }

        public bool IsLast { get; set; }

        protected override void Draw(Painter painter)
        {
            var area = Rect.Area;
            painter.Area(area, GroundAt(Index - 0.5f), GroundAt(Index + 0.5f));
            var height = area.Y + (Step / 2);
            for (var dot = 0; dot < Dots; dot++)
            {
                var share = (dot + 0.5f) / Dots / 2;
                if (Index > 0)
                {
                    Dot(Index - share, height + (share * 2 * (area.Top - height)));
                }

                if (!IsLast)
                {
                    Dot(Index + share, height - (share * 2 * (height - area.Y)));
                }
            }

            // One ground goes over into the next from one stage to another.
            static Colour GroundAt(float stage)
            {
                var place = Math.Clamp((int)MathF.Floor(stage / 10), 0, Grounds.Length - 1);
                return stage % 10 == 9.5f && place + 1 < Grounds.Length ? Grounds[place].Mix(Grounds[place + 1], 0.5f) : Grounds[place];
            }

            void Dot(float stage, float y) => painter.Box(new Rect(area.Centre.X + Aside(stage) - (Size / 2), y - (Size / 2), Size, Size), Size / 2, 0xC99F68, 0xC99F68);
        }
    }
}
