namespace Drossmere.Game.Client.Shell;

/// <summary>The screen that lists the rooms, as one of them sees it.</summary>
public interface IFloorScreen
{
    /// <summary>The player wants the next level.</summary>
    void UpgradeFloor(FloorItemModel floor);

    void SelectFloor(FloorItemModel floor);

    /// <summary>The player taps a finished room.</summary>
    void SyncFloorLevel(FloorItemModel floor);

    void ShowFloorDetail(FloorItemModel floor, bool showBaseFloor);

    /// <summary>Lists a room among those that wait for a tap, or takes it out.</summary>
    void ListCompleted(FloorItemModel floor, bool isListed);

    /// <summary>Has the list sorted at the end of the frame.</summary>
    void DelaySortItemModels();
}
