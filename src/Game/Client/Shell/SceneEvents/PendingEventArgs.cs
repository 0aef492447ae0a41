namespace Drossmere.Game.Client.Shell;

/// <summary>An event that waits to be shown in the scene. There is one of a name; the highest order comes first.</summary>
public sealed record PendingEventArgs(string eventID, int order = 0)
{
    public bool Equals(PendingEventArgs? other) => eventID == other?.eventID;

    public override int GetHashCode() => eventID.GetHashCode(StringComparison.Ordinal);
}
