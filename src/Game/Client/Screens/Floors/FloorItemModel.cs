using System.Globalization;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Core;
using Drossmere.Game.Core.Languages;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Client.Screens.Floors;

/// <summary>A floor as screens, the building and people know it: its record together with its rows in the tables.</summary>
public sealed class FloorItemModel(FloorData data, FloorItem message) : BindableObject
{
    public FloorData NestData { get; } = data;

    public FloorItem NestMessage { get; } = message;

    public FloorAbilityData? AbilityData { get; } = GameDataSet.Instance.GetFloorAbilityData(data.AbilityID);

    /// <summary>The floor in the scene, once its building is set up.</summary>
    public FloorEntity? floorEntity { get; set; }

    /// <summary>The level that the player has seen.</summary>
    public int Level => NestMessage.Level;

    /// <summary>The level that is paid for.</summary>
    public int RealLevel => NestMessage.RealLevel;

    public FloorContentType ViewContentType => Level < 0 ? FloorContentType.Normal : NestData.ContentType;

    /// <summary>Seconds between two collections.</summary>
    public float CoolDown => AbilityData?.CoolDown.GetValue(AbilityLevel(Level - 1)) ?? 0;

    public bool CanUpgarde => floorEntity.Alive() is { CanUpgrade: true };

    public ICommand? SelectCommand { get; set; }

    public ICommand? UpgradeCompletedCommand { get; set; }

    /// <summary>The row of the columns that hold one value a level.</summary>
    public int AbilityLevel(int level) => NestMessage.TargetLevel <= 0 ? 0 : Math.Clamp(level, 0, NestMessage.TargetLevel - 1);

    /// <summary>The building has looked again whether the floor can be improved.</summary>
    public void CheckUpgradeState() => NotifyPropertyChanged(nameof(CanUpgarde));

    /// <summary>Tells the player on a side trip what must be done before a floor that he tapped can be built.</summary>
    public void ShowUpgradeOption()
    {
        if (PlayerCharacter.Instance.PlayerMsg.LevelState.State != LevelState.InBranch || CanUpgarde || floorEntity.Alive() is not { } floor)
        {
            return;
        }

        var texts = Localization.Instance;
        var next = Math.Min(Math.Max(1, Level + 1), NestMessage.TargetLevel);
        ToastController.Instance?.Show(floor.GetUpgradeOptionIconName(next, out var buildingName) is { } icon
            ? string.Format(CultureInfo.InvariantCulture, texts.Get(TranslationID.Hint_FloorOption) ?? "", Inline(BuildingIcon(buildingName), 85, 5), Inline(icon, 65, 10))
            : texts.Get(TranslationID.Hint_FloorLocked));
    }

    private static string Inline(string icon, int size, int offset) =>
        string.Create(CultureInfo.InvariantCulture, $"<color=\"#00000000\"><quad name={icon} size={size} offsety={offset} scale=1 mode=1 /></color>");

    private static string BuildingIcon(string buildingName)
    {
        var tables = GameDataSet.Instance;
        return tables.otherBuildingDictionary.GetValueOrDefault(buildingName)?.IconName
            ?? tables.GetLevelBranchData(PlayerCharacter.Instance.PlayerMsg.LevelBranchState.ItemID)?.IconName ?? "";
    }
}
