using Drossmere.Core;
using Newtonsoft.Json;

namespace Drossmere.Rules.Data;

/// <summary>The rules' document of the player's progress: what the client knows, and what is only saved.</summary>
public sealed class State : StateMessage, ISavedDocument
{
    [SavedOnly]
    public int TutorialState { get; set; }

    /// <summary>The completed stages of the tutorial, a bit each.</summary>
    [SavedOnly]
    public ulong TutorialFlag { get; set; }

    [SavedOnly]
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public int Era { get; set; }

    [SavedOnly]
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public long GameID { get; set; }

    [SavedOnly]
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public long SaveNumber { get; set; }
}
