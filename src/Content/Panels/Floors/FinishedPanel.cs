using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Floors;

/// <summary>
/// A room has been finished. What is new gets a box of its own; all other steps only a slim card that passes by, so that
/// whoever finishes several rooms in a row is never held up.
/// </summary>
internal static class FinishedPanel
{
    private const float CardSeconds = 2;

    public static SceneObject Build()
    {
        var screen = FloorPanels.GoodNews(ScreenStates.BuildingDescMessageBox, "Floor.Finished", FloorPanels.Thing(), 910, FloorPanels.About(nameof(FloorItemModel.BuildingDescAttributeDesc)));
        var box = screen.Children.ToArray();
        var card = Group("Passing").With(Card().At(Spot.Bottom, 0, 252, 760, 148).Has(new PassBy { Seconds = CardSeconds }).Model(nameof(FloorViewModel)).With(
            Group("Room").InnerModel(nameof(FloorViewModel.ShowDetailModel)).With(
                RoomTile.Make(112).At(Spot.Left, 20, 0, 112, 112),
                Words(Lettering.Name.Sized(40), Align.Left).Bind(nameof(FloorItemModel.Name)).At(Spot.TopLeft, 156, 20, 470, 52),
                Words(Lettering.Value.Sized(36).In(Tone.Gain), Align.Left).Bind(nameof(FloorItemModel.BuildingDescAttributeDesc)).At(Spot.TopLeft, 156, 76, 470, 48),
                Icon("tick", 84).At(Spot.Right, 30, 0, 84, 84)),
            Tag(role: Role.Free, size: 30).Localize("Floor.Finished").At(Spot.TopRight, 40, -22, 180, 48))).Untouchable();
        return screen.With(card).Has(new TwoLooks { Box = box, Card = card });
    }

    /// <summary>Shows the box or the card. The card keeps no taps from what lies behind it, and goes with the first of them.</summary>
    private sealed class TwoLooks : Component, IPanelMotion
    {
        private double leavesAt;

        public required IReadOnlyList<SceneObject> Box { get; init; }

        public required SceneObject Card { get; init; }

        public bool KeepsTaps => !Card.Active;

        public void Open()
        {
            var isNews = ViewModelManager.Model<FloorViewModel>().ShowDetailModel?.IsNews != false;
            leavesAt = Clock.RealTime + CardSeconds;
            Card.Active = !isNews;
            foreach (var part in Box)
            {
                part.Active = isNews;
            }
        }

        public double Close() => KeepsTaps ? Object.GetBelow<Opening>()?.Close() ?? 0 : 0;

        protected override void OnUpdate()
        {
            if (!KeepsTaps && (Clock.RealTime >= leavesAt || App.Current.Input.Touches.Any(static touch => touch.Phase is TouchPhase.Began or TouchPhase.Ended))
                && MessageBoxManager.Instance.IsOpen(ScreenStates.BuildingDescMessageBox))
            {
                MessageBoxManager.Instance.Close(ScreenStates.BuildingDescMessageBox, true, MessageBoxResult.Yes);
            }
        }
    }
}
