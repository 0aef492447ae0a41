namespace Drossmere.Game.Client.World.Characters;

/// <summary>One picture in a talk without words.</summary>
public sealed record DialougeConfig(SpeakerType speakerType, Template emoji)
{
    /// <summary>Seconds for which the picture is seen.</summary>
    public float emojiDuration { get; init; } = 1.2f;

    /// <summary>Seconds until the next one.</summary>
    public float duration { get; init; } = 1.2f;
}

public enum SpeakerType
{
    None,

    /// <summary>Whoever the leader talks with.</summary>
    Npc,
    Lead,
}
