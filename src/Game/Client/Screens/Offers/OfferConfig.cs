using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Screens.Offers;

/// <summary>An offer that takes its turn on the main screen.</summary>
/// <param name="Category">What is offered.</param>
/// <param name="MissionID">The mission that must have come true before.</param>
/// <param name="WaitDuration">Seconds for which it is shown.</param>
/// <param name="CoolDown">Seconds for which it rests after it was taken.</param>
public sealed record OfferConfig(AdCategory Category, int MissionID, float WaitDuration, float CoolDown);
