using System.Net;

namespace Drossmere.Rules.Service;

/// <summary>The game server at which players log in; none unless the program's settings name one.</summary>
public sealed class GameServerSettings
{
    /// <summary>Its number on the net, such as 192.0.2.7: names are not looked up.</summary>
    public string Address { get; set; } = "";

    public int Port { get; set; }

    /// <summary>Whether a server can be reached by it.</summary>
    public bool IsSound => IPAddress.TryParse(Address, out _) && Port is > 0 and <= IPEndPoint.MaxPort;

    /// <summary>
    /// Seven letters under which messages travel, the same on both sides. Every copy of the program has them, so this hides
    /// what is said from the curious and keeps nothing safe.
    /// </summary>
    public string Key { get; set; } = "";
}
