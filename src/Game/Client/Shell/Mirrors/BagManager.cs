using Drossmere.Core;
using Drossmere.Game.Client.World.Building;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>The client's copy of what the player owns.</summary>
public sealed class BagManager
{
    public static BagManager Instance => App.Current.Get<BagManager>();

    public InventoryMessage InventoryMsg { get; } = new();

    public Dictionary<string, CharacterItemModel> CharacterItemModels { get; } = [];

    /// <summary>The rooms of the player's buildings, by building and cell. The list of rooms makes them.</summary>
    public Dictionary<FloorInfo, FloorItemModel> FloorItemModels { get; } = [];

    /// <summary>Every piece of equipment, by its own id. The bag's screen makes them.</summary>
    public Dictionary<long, EquipmentItemModel> EquipmentItemModels { get; } = [];

    /// <summary>Stacks of what buys stars, by the id of the character whom they are for.</summary>
    public Dictionary<string, FragmentItemModel> FragmentItemModels { get; } = [];

    /// <summary>All of the house is paid for, and the player only waits for those who still work.</summary>
    public bool IsLastWork
    {
        get
        {
            var isSomebodyWorking = false;
            foreach (var room in FloorItemModels.Values)
            {
                if (room is { NestMessage.Type: FloorBuildingType.MainBuilding, IsPaidFor: false })
                {
                    return false;
                }

                isSomebodyWorking |= room.IsUpgrading;
            }

            return isSomebodyWorking && PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InMain;
        }
    }

    public void CreateInstance()
    {
        GameStateManager.Follow(InventoryMsg.CharacterItems, (id, item) =>
        {
            CharacterItemModels.GetValueOrDefault(id)?.Release();
            if (GameDataSet.Instance.GetCharacterData(item.ItemID) is { } row)
            {
                CharacterItemModels[id] = new CharacterItemModel(row, item);
            }
        });
        GameStateManager.Follow(InventoryMsg.FragmentItems, (id, item) => FragmentItemModels[id] = new FragmentItemModel(item));
        ClientService.Instance.PushInventoryDataEvent += InventoryMsg.Deserialize;
    }

    /// <summary>The model of the floor that stands on a cell.</summary>
    public FloorItemModel? GetFloorEntity(string buildingName, Vec3PosInt pos) => FloorItemModels.GetValueOrDefault(new FloorInfo(buildingName, pos));

    /// <summary>Whether a building of this kind counts where the player is now.</summary>
    public static bool BuidlingTypeSuitable(FloorBuildingType type) => BuildingRewards.BuidlingTypeSuitable(type, PlayerCharacter.Instance.PlayerMsg.LevelState.State);
}
