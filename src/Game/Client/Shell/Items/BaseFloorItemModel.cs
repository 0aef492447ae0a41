using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.World.Building;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Shell;

/// <summary>The empty room in which every floor begins.</summary>
public sealed class BaseFloorItemModel : BindableObject
{
    private readonly FloorItemModel owner;
    private readonly FloorData nestData;
    private readonly FloorAbilityData? abilityData;

    public BaseFloorItemModel(FloorItemModel owner, FloorData nestData)
    {
        (this.owner, this.nestData) = (owner, nestData);
        abilityData = GameDataSet.Instance.GetFloorAbilityData(nestData.AbilityID);
        owner.PropertyChanged += OnOwnerChanged;
    }

    public string? BaseName => Localization.Instance.Get(nestData.Name.FirstOrDefault());

    public string? BaseDescription => Localization.Instance.Get(nestData.Description.FirstOrDefault());

    public string BaseIconName => nestData.IconName.FirstOrDefault() ?? "";

    /// <summary>The name of what will be there.</summary>
    public string? Purpose => owner.RoomName;

    public string Promise => owner.Promise;

    /// <summary>Seconds of work.</summary>
    public float UpgradeTime => abilityData?.UpgradeTime.GetValue(0) ?? 0;

    public int UpgradeCost => FloorSums.GetPrice(owner.NestMessage, FloorEntity.Unbuilt) ?? 0;

    public string UpgradeCostDesc => FloorItemModel.PriceTag(UpgradeCost);

    public string? UpgradeDesc => FloorItemModel.PriceNote("Floor.Clear", UpgradeCost);

    public bool CanAfford => PlayerCharacter.Instance.Gold >= UpgradeCost;

    public bool IsResting => owner.IsResting;

    public bool CanUpgarde => owner.floorEntity.Alive() is { CanUpgrade: true };

    /// <summary>It stands.</summary>
    public bool MaxLevel => !owner.IsUnbuilt;

    /// <summary>Whether a button with a price makes sense.</summary>
    public bool ShowPrice => !MaxLevel && CanUpgarde;

    public bool IsLocked => !MaxLevel && !CanUpgarde;

    /// <summary>How many rooms of the storey have been built, of all that are to be built there in this round.</summary>
    public string BaseFloorNumDesc
    {
        get
        {
            var rooms = BagManager.Instance.FloorItemModels.Values.Where(room => room.IsBeside(owner) && room is { NestMessage.InitLevel: < 0, TargetLevel: > 0 }).ToArray();
            return $"{rooms.Count(static room => !room.IsUnbuilt)}/{rooms.Length}";
        }
    }

    /// <summary>Its place in the order in which rooms are offered.</summary>
    public int BaseOptionCount => owner.floorEntity.Alive()?.GetBaseFloorOptionCount(0) ?? 0;

    /// <summary>What must be built before it.</summary>
    public string Obstacle => Localization.Instance.Format("Floor.Needs", owner.floorEntity.Alive()?.GetUpgradeOption(0));

    public ICommand UpgradeCommand => owner.UpgradeCommand;

    public ICommand UpgradeOptionCommand => owner.UpgradeOptionCommand;

    public ICommand ShowDetailCommand => owner.ShowBaseDetailCommand;

    /// <summary>The room that must be improved before it can be built; none when it needs no other.</summary>
    internal FloorItemModel? Needed => owner.floorEntity.Alive()?.NeedAdvanceFloor(0)?.floorModel;

    private void OnOwnerChanged(object sender, string? name)
    {
        // The owner moves over the screen in every frame, which is none of its business.
        if (name is null or nameof(CanAfford))
        {
            NotifyAllPropertiesChanged();
        }
    }
}
