namespace Drossmere.Game.Client.World.Building;

/// <summary>Something that opens before people who pass it.</summary>
public interface IDoor
{
    string DoorID { get; }

    /// <summary>Opens now and closes some seconds after the last one who passed.</summary>
    void OpenDelayClose();
}
