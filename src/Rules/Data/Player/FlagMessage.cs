using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>Invitations that the player has not followed yet.</summary>
public sealed class FlagMessage : MarkableObject
{
    public bool DiscordFlag { get; set => SetProperty(ref field, value); } = true;

    public bool JoinNowFlag { get; set => SetProperty(ref field, value); } = true;
}
