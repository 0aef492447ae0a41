using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>A storey of a building.</summary>
public sealed class StageItem : MarkableObject
{
    public string BuildingName { get; set => SetProperty(ref field, value); } = "";

    public int StageNum { get; set => SetProperty(ref field, value); }

    /// <summary>Floors built so far.</summary>
    public int BaseFloorCount { get; set => SetProperty(ref field, value); }

    public int TotalBaseFloorCount { get; set => SetProperty(ref field, value); }

    public FloorBuildingType Type { get; set => SetProperty(ref field, value); }

    /// <summary>Under which an inventory keeps a storey.</summary>
    public static string KeyOf(string buildingName, int stage) => $"{buildingName}_{stage}";
}
