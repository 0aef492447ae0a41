namespace Drossmere.Game.Client.Shell;

/// <summary>A model that wants to know when a mission has come further.</summary>
public interface IMissionOwner
{
    void OnMissionStateChange();
}
