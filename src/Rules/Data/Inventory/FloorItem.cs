using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>One floor of a building in play.</summary>
public sealed class FloorItem : MarkableObject
{
    public long InstanceID { get; set => SetProperty(ref field, value); }

    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    public Vec3PosInt Pos { get; set => SetProperty(ref field, value); }

    /// <summary>Its level when the building was laid out; below 0 it is still to be built.</summary>
    public int InitLevel { get; set => SetProperty(ref field, value); }

    public int TargetLevel { get; set => SetProperty(ref field, value); }

    /// <summary>The level that the world shows; it follows when the work is done.</summary>
    public int Level { get; set => SetProperty(ref field, value); }

    /// <summary>The level that was paid for.</summary>
    public int RealLevel { get; set => SetProperty(ref field, value); }

    public DateTime LastCollectTime { get; set => SetProperty(ref field, value); }

    public CollectState CollectState { get; set => SetProperty(ref field, value); }

    public DateTime LastShootDevil { get; set => SetProperty(ref field, value); }

    public ShootDevilState ShootState { get; set => SetProperty(ref field, value); }

    public string BuildingName { get; set => SetProperty(ref field, value); } = "";

    public FloorBuildingType Type { get; set => SetProperty(ref field, value); }
}
