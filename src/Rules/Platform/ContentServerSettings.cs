using Drossmere.Core.HotUpdate;

namespace Drossmere.Rules.Platform;

/// <summary>The server that holds the game's switches; none unless the program's settings name one.</summary>
public sealed class ContentServerSettings
{
    /// <summary>Ends with a slash.</summary>
    public Uri? Address { get; set => field = value != null && SafeNames.IsUsable(value) ? value : null; }
}
