namespace Drossmere.Rules.Data.Tables;

/// <summary>A conversation.</summary>
public sealed class DialogueData
{
    /// <summary>Its lines in order.</summary>
    [IdOf<DialoguePartData>]
    public List<string> DialoguePartIDs = [];

    public string ItemID { get; set; } = "";
}

/// <summary>One line of a conversation.</summary>
public sealed class DialoguePartData
{
    public string ItemID = "";

    /// <summary>Whose portraits are shown.</summary>
    public DialogueType Type;

    [IdOf<SpeakerData>]
    public string LeftID = "";

    [IdOf<SpeakerData>]
    public string RightID = "";

    [IdOf<SpeakerData>]
    public string SpeakerID = "";

    [TextKey]
    public string Content = "";

    /// <summary>Seconds that the line stays, 0 to wait for a tap.</summary>
    public float Duation;
}

/// <summary>Somebody with a portrait and a name.</summary>
public sealed class SpeakerData
{
    public string ItemID = "";

    [Sprite]
    public string IconName = "";

    [TextKey]
    public string Name = "";
}

public enum DialogueType
{
    None,
    Left,
    Right,
    All,
}
