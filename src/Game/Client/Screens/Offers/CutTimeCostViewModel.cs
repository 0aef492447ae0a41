using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Screens.Offers;

/// <summary>Everybody works twice as fast.</summary>
public sealed class CutTimeCostViewModel() : BoostViewModel(AdCategory.CutTimeCost, TimeSpan.FromMinutes(Config.MaxCutTimeCostMinutes), static ends => ends.CutTimeCostDate);
