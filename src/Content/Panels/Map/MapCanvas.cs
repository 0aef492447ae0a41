/*
 * Builds the scrolling map: a sheet as large as the whole land, an opening through which it is
 * seen, and the components that fill and move it. Data lists the nodes, first the pieces of land
 * and then the houses, and CanvasPrinter receives that list together with a recipe for each node.
 * LevelCanvasController gets the printer, the scroll view and the pin, and finds through
 * MapViewModel which chapter to focus and which to mark. Place lays out a house, whose flags on
 * ChapterItemModel choose between the parts stacked on it. Plates and names near the header or the
 * card are faded by FadesAtTheEdges.
 */
using Drossmere.Content.Landscape;
using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Tables;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Presentation.Canvases;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Map;

/// <summary>The land with its houses, which the player drags and turns the wheel over.</summary>
internal static class MapCanvas
{
    /// <summary>
    /// Has to enclose what belongs to a house: the plate of its rounds ends 168 + 50 + 25 = 243
    /// below the middle and the expedition bubble 196 + 58 = 254 above it, both within half of 560.
    /// The rays, 760 wide, reach beyond it.
    /// </summary>
    private static readonly Vector2 PlaceSize = new(430, 560);

    /// <summary>How far a house's name stands below the middle of its yard.</summary>
    private const float NameDepth = 168;

    /// <summary>
    /// Also sets the width of the plate below a house: three rounds give 3 * 42 + 26 = 152.
    /// </summary>
    private const float StarSize = 42;

    public static SceneObject Build()
    {
        var pin = Pin("Marlo").At(Spot.TopLeft, 0, 0, 124, 146).Untouchable();
        // With the pivot in the middle of its lower edge, the pin stands on the point it is given
        // instead of hanging from it.
        pin.Get<LayoutRect>()!.Pivot = new Vector2(0.5f, 0);
        // The pin is a child of the sheet, so it scrolls along with the land, and it comes after
        // the meadow so as to be drawn over it.
        var content = new SceneObject("Sheet").At(Spot.TopLeft, 0, 0, MapPlan.Width, MapPlan.Height).With(
            new SceneObject("Meadow").Fill().Has(new Picture { Colour = 0xB0D465, TakesTaps = false }), pin);
        // Placed with a height of 0 and then anchored from the lower to the upper edge of its
        // parent, the opening is as tall as the parent while its width stays that of the map. The
        // anchors have to be set after At, which places it by its middle.
        var opening = new SceneObject("Opening").At(Spot.Middle, 0, 0, MapPlan.Width, 0).With(content);
        (opening.Get<LayoutRect>()!.AnchorMin, opening.Get<LayoutRect>()!.AnchorMax) = (new(0.5f, 0), new(0.5f, 1));

        var scroll = new ScrollView { Content = content.Get<LayoutRect>(), Viewport = opening.Get<LayoutRect>() };
        // Printer and pictures are kept in variables because each is used twice: as a component of
        // the land, and by the controller or the mist that works with it.
        var printer = new CanvasPrinter { data = Data() };
        var pictures = new LandPictures { Path = nameof(MapViewModel.MarkedChapter) };
        return new SceneObject("Land").Fill().With(opening, new SceneObject("Mist").Fill().Has(new Mist { Land = pictures, TakesTaps = false })).Has(
            new Picture { Colour = 0xB0D465 },
            scroll,
            pictures,
            printer,
            new LevelCanvasController
            {
                canvasPrinter = printer,
                scrollRect = scroll,
                currentIndicator = pin.Get<LayoutRect>()!,
                offset = 190,
                margins = new Vector2(640, 480),
                path = nameof(MapViewModel.ChapterFocus),
                indicatorPath = nameof(MapViewModel.MarkedChapter),
            });
    }

    /// <summary>The pieces of the land, a section each, and the houses on them.</summary>
    private static CanvasData Data()
    {
        var pieceSize = new Vector2(MapPlan.Width, MapPlan.PieceHeight);
        // Heights are counted from the lower edge of the map, so piece 0 is the lowest and its
        // middle lies half a piece up.
        var pieces = Enumerable.Range(0, MapPlan.Pieces).Select(piece =>
            Node($"Piece {piece + 1}", piece, () => new SceneObject("Piece").Has(new LandPiece { Number = piece, TakesTaps = false }), new Vector2(MapPlan.Width / 2, (piece + 0.5f) * MapPlan.PieceHeight), pieceSize));
        // Houses are numbered on from the last piece, so no two nodes share an index. The name and
        // Place count from 1, the metadata from 0.
        var places = MapPlan.Places.Select((place, i) =>
            Node($"Place {i + 1}", MapPlan.Pieces + i, () => Place(i + 1), MapPlan.OnMap(place), PlaceSize, new LevelNodeMetaData(i, isChapter: true).GetJson()));
        return new CanvasData(new Vector2(MapPlan.Width, MapPlan.Height), pieceSize, [.. pieces, .. places]);
    }

    /// <summary>
    /// Takes the middle in map coordinates, which start at the lower left, and hands the recipe on
    /// as a function rather than as a finished part.
    /// </summary>
    private static CanvasData.Node Node(string name, int index, Func<SceneObject> recipe, Vector2 middle, Vector2 size, string metadata = "")
    {
        // Moves the origin to the upper left, where the parts are anchored: a height of
        // MapPlan.Height becomes 0, and 0 becomes -MapPlan.Height.
        var place = middle - new Vector2(0, MapPlan.Height);
        return new CanvasData.Node(index, BinderExtensions.ItemTemplate(() => recipe().At(Spot.TopLeft, 0, 0, 0, 0).AroundMiddle(), name), place, size, Around(place, size.X, size.Y), metadata);
    }

    /// <summary>
    /// The place of a node is its middle. With the pivot left in the corner the part would stand
    /// half its size away from it.
    /// </summary>
    private static SceneObject AroundMiddle(this SceneObject part)
    {
        part.Get<LayoutRect>()!.Pivot = new Vector2(0.5f);
        return part;
    }

    /// <summary>What stands around a house: its name, its rounds, and whether somebody can be sent there.</summary>
    private static SceneObject Place(int number) => new SceneObject("Place").Has(new Picture { Colour = Colour.Clear }, new Button()).Command(nameof(ChapterItemModel.LookCommand)).With(
        Shine().At(Spot.Middle, 0, 40, 760, 760).ShowWhen(nameof(ChapterItemModel.ShowEffects)),
        new SceneObject("Sketch").At(Spot.Middle, 0, 40, 300, 300).Has(new Sketch { KeepsShape = true, TakesTaps = false }).Bind(nameof(ChapterItemModel.IconName)).ShowWhen(nameof(ChapterItemModel.IsKnown)),
        Stamp(150, alwaysFalls: true).At(Spot.Middle, 92, 0, 150, 150).ShowWhen(nameof(ChapterItemModel.ShowClear)),
        new SceneObject("Rounds").At(Spot.Middle, 0, -NameDepth - 50, (Road.Houses[number - 1].Rounds.Length * StarSize) + 26, 50).Has(new PlateFace()).ShowWhen(nameof(ChapterItemModel.IsKnown)).Has(new FadesAtTheEdges()).With(
            Row(0).Fill(0, 2).Items(nameof(ChapterItemModel.LevelItemModels), () => MapPanels.Star(StarSize))).Untouchable(),
        new SceneObject("Next").At(Spot.Middle, 0, -NameDepth - 50, 100, 50).Has(new PlateFace()).With(Words(Lettering.Value.Sized(28)).Bind(nameof(ChapterItemModel.NextDesc))).Has(new HugWords { Margin = 18 }, new FadesAtTheEdges()).ShowWhen(nameof(ChapterItemModel.IsNext)).Untouchable(),
        Name(number, Role.Free).ShowWhen(nameof(ChapterItemModel.AlwaysShowClear)),
        Name(number, Role.Gold).ShowWhen(nameof(ChapterItemModel.IsHere)),
        Name(number, Role.Impossible).ShowWhen(nameof(ChapterItemModel.IsLocked)),
        Bubble("boots", height: 92).Named("Expedition").Command(nameof(ChapterItemModel.OpenMissionMessageBox)).At(Spot.Middle, 0, 196, 92, 116).ShowWhen(nameof(ChapterItemModel.ShowChapterMission)).Has(new FadesAtTheEdges()).Teaches(GuideStepType.OpenMapMission).With(
            Badge().At(Spot.TopRight, -12, -12, 42, 42).ShowWhen(nameof(ChapterItemModel.RedPoint))));

    /// <summary>Rays round a house, gold enough to be seen on light ground.</summary>
    private static SceneObject Shine() => new SceneObject("Rays").Has(new RaysFace { Inner = ((Colour)0xFFD24A).WithAlpha(0.85f), Outer = ((Colour)0xFFB020).WithAlpha(0.6f), BeginAt = 0.42f }).Untouchable();

    /// <summary>
    /// The role is fixed when the button is built, so Place puts three of these on one spot and
    /// lets the state of the house show the fitting one. The text starts empty because the binding
    /// supplies it.
    /// </summary>
    private static SceneObject Name(int number, Role role) =>
        PlaceName("", role, $"{number}").Named("Name").Bind(nameof(ChapterItemModel.Name)).Command(nameof(ChapterItemModel.LookCommand)).At(Spot.Middle, 0, -NameDepth, 200, 58).Has(new FadesAtTheEdges());

    /// <summary>No name lies half behind what stands above and below the road.</summary>
    private sealed class FadesAtTheEdges : PaintEffect
    {
        /// <summary>
        /// The stretch over which a part fades, in the units of the interface rather than in
        /// pixels.
        /// </summary>
        private const float Way = 24;

        protected override void Apply(Painter painter)
        {
            var scale = App.Current.Get<InterfaceScreen>().ScaleFactor;
            // Screen heights are pixels counted from the top, so they are divided by the scale
            // before the header is taken off. At a scale of 2, an upper edge at 416 pixels gives
            // 208 - 196 = 12.
            var above = (Rect.ToScreen(new Vector2(Rect.Area.X, Rect.Area.Top)).Y / scale) - MapPanels.HeaderDepth;
            var below = ((App.Current.Input.ScreenSize.Y - Rect.ToScreen(new Vector2(Rect.Area.X, Rect.Area.Y)).Y) / scale) - MapPanels.CardTop;
            // The nearer of the two edges decides. A room of 12 fades the part to a half, 0 or
            // less hides it, and from 24 on it is painted unchanged.
            if (MathF.Min(above, below) is var room and < Way)
            {
                painter.Fade(Math.Clamp(room / Way, 0, 1));
            }
        }
    }
}
