using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data.Tables;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Floors;

/// <summary>The sign of a room on a tile whose colour tells what it is for: gold, more from all rooms, or defence.</summary>
internal sealed class RoomTile() : WidgetBinder<TileFace>(nameof(TileFace))
{
    public FloorType Kind
    {
        set => (Widget!.Top, Widget.Bottom) = value switch
        {
            FloorType.Buff => (0xC9E8F8, 0x7FBFE3),
            FloorType.Attack => (0xFFC2A8, 0xEE8A6C),
            _ => (0xFFDF8E, 0xF5B65A),
        };
    }

    public static SceneObject Make(float size) => Tile("building", 0xFFDF8E, 0xF5B65A, size).Bind(nameof(FloorItemModel.IconName)).Has(new RoomTile());

    protected override void CreateBindings(TileFace widget) => Bind(nameof(FloorItemModel.FloorType), nameof(Kind));
}
