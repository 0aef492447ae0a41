using Drossmere.Core;
using Newtonsoft.Json;

namespace Drossmere.Rules.Data;

/// <summary>The rules' document of the player: what the client knows, and what is only saved.</summary>
public sealed class Player : PlayerMessage, ISavedDocument
{
    [SavedOnly]
    public DateTime FirstLogin { get; set; }

    [SavedOnly]
    public DateTime LastLogin { get; set; }

    [SavedOnly]
    public int LoginCount { get; set; }

    [SavedOnly]
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public int Era { get; set; }

    [SavedOnly]
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public long GameID { get; set; }

    [SavedOnly]
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public long SaveNumber { get; set; }

    /// <summary>The era in which the player's round began: a document of an earlier one is about another round.</summary>
    [SavedOnly]
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public int RoundEra { get; set; }
}
