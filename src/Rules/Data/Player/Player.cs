using Drossmere.Rules.Core;

namespace Drossmere.Rules.Data;

/// <summary>The rules' document of the player: what the client knows, and what is only saved.</summary>
public sealed class Player : PlayerMessage
{
    [SavedOnly]
    public DateTime FirstLogin { get; set; }

    [SavedOnly]
    public DateTime LastLogin { get; set; }

    [SavedOnly]
    public int LoginCount { get; set; }
}
