using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Core;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Client.Screens.Floors;

/// <summary>All floors of the player's buildings, by building and cell.</summary>
public sealed class FloorViewModel : BindableObject, IViewModel
{
    private readonly Dictionary<FloorInfo, FloorItemModel> floorModelsDic = [];

    public IReadOnlyDictionary<FloorInfo, FloorItemModel> FloorModelsDic => floorModelsDic;

    public void Initialize() => LoadData();

    public void Release() => floorModelsDic.Clear();

    /// <summary>Makes all models anew from the records of the inventory.</summary>
    public void LoadData()
    {
        floorModelsDic.Clear();
        foreach (var record in BagManager.Instance.InventoryMsg.FloorItems.Values)
        {
            if (GameDataSet.Instance.GetFloorData(record.ItemID, record.Type == FloorBuildingType.MainBuilding) is { } row)
            {
                floorModelsDic[new FloorInfo(record.BuildingName, record.Pos)] = new FloorItemModel(row, record);
            }
        }
    }
}
