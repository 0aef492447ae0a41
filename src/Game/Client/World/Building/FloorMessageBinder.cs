using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Building;

/// <summary>Announces a floor of a side trip when another one reaches a level before the player's eyes.</summary>
public sealed class FloorMessageBinder : FloorLevelBinder
{
    /// <summary>Row of the floor that is announced.</summary>
    public string FloorID { get; init; } = "";

    protected override void CheckActive(bool init)
    {
        if (init || floorEntity.CurLevel != targetLevel || GameDataSet.Instance.GetFloorData(FloorID, mainBuilding: false) is not { } row)
        {
            return;
        }

        var args = new MessageBoxArgs
        {
            titleText = Localization.Instance.Get(row.Name[0]),
            messageText = Localization.Instance.Get(row.Description[0]),
            iconName = row.IconName[0],
        };
        Turns.Instance.Ask(this, () => Open(args), delay: 0.5f);
    }

    /// <summary>By then the player may have begun with the floor.</summary>
    private void Open(MessageBoxArgs args)
    {
        if (BagManager.Instance.InventoryMsg.FloorItems.Values.Any(floor => floor.ItemID == FloorID && floor.RealLevel <= 0))
        {
            MessageBoxManager.Instance.Open(ScreenStates.NewFloorMessageBox, args);
        }
    }
}
