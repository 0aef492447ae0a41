/*
 * Chooses a network for each show by walking the configured order for that kind of advertisement.
 * The constructor builds the orders, FindReady walks them, and Choose adds the last resort and
 * records the choice in current. HideBanner relies on that record to reach the network that
 * ShowBanner used.
 */
using System.Globalization;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;

namespace Drossmere.Rules.Platform;

/// <summary>Plays each advertisement through the first of several networks that has one ready.</summary>
public sealed class VorrelAdProvider : IAdProvider
{
    /// <summary>Tried when none has an advertisement ready.</summary>
    private const int LastResort = 1;

    private readonly IReadOnlyDictionary<int, IVorrelAdItem> networks;
    private readonly Dictionary<AdsType, List<int>> orders = [];
    /// <summary>
    /// The network last chosen for each kind, kept so that a change of network can destroy the old
    /// advertisement.
    /// </summary>
    private readonly Dictionary<AdsType, IVorrelAdItem> current = [];
    private bool bannerShown;

    /// <param name="networks">The networks by the numbers that <see cref="AdProviderConfig"/> gives them.</param>
    public VorrelAdProvider(IReadOnlyDictionary<int, IVorrelAdItem> networks)
    {
        this.networks = networks;
        var config = App.Current.Resources.Load<AdProviderConfig>(AdProviderConfig.Path) ?? new AdProviderConfig();
        var units = config.DefaultAdUnit.AdUnits.AsEnumerable();
        if (Localization.SystemLanguage(CultureInfo.CurrentUICulture) == Language.CHS)
        {
            units = units.Concat(config.countryAdUnits.Find(country => country.CountryCode == "CN")?.AdUnits ?? []);
        }

        foreach (var unit in units)
        {
            // A later unit replaces the whole list of its kind. As the country's units come last,
            // they win over the default ones, and kinds they do not name keep the default order.
            orders[unit.adsType] = unit.providerList;
        }
    }

    /// <summary>An interstitial is always worth a try; its network tells when it has none.</summary>
    public bool IsAvailable(string adSceneID, AdsType type) => type == AdsType.InterstitialAds || FindReady(adSceneID, type) != null;

    public void Show(string adSceneID, AdsType type, Action<AdsResult> closed)
    {
        if (Choose(adSceneID, type) is { } network)
        {
            network.Show(adSceneID, type, closed);
        }
        else
        {
            // The caller hears back even when there is no network at all, not even the last
            // resort.
            closed(AdsResult.Failed);
        }
    }

    public void ShowBanner(string adSceneID)
    {
        // The flag is tested first, so a second call neither asks the networks nor switches
        // between them. When no network is found it stays false, and a later call tries again.
        if (!bannerShown && Choose(adSceneID, AdsType.BannerAds) is { } network)
        {
            bannerShown = true;
            network.ShowBanner(adSceneID);
        }
    }

    public void HideBanner()
    {
        if (bannerShown)
        {
            bannerShown = false;
            // The entry is there, because the flag is set only after Choose has stored one.
            current[AdsType.BannerAds].HideBanner();
        }
    }

    /// <summary>The first network with an advertisement; those before it are told to fetch one.</summary>
    private IVorrelAdItem? FindReady(string adSceneID, AdsType type)
    {
        foreach (var number in orders.GetValueOrDefault(type, []))
        {
            if (!networks.TryGetValue(number, out var network))
            {
                // The configuration may name a network that was not supplied; it is passed over.
                continue;
            }

            if (network.IsAvailable(adSceneID, type))
            {
                return network;
            }

            // Even a mere question through IsAvailable can start this loading. With the order 3, 1
            // and only 1 ready, 3 is told to load and 1 is returned.
            network.LoadAd(adSceneID, type);
        }

        return null;
    }

    private IVorrelAdItem? Choose(string adSceneID, AdsType type)
    {
        if ((FindReady(adSceneID, type) ?? networks.GetValueOrDefault(LastResort)) is not { } chosen)
        {
            return null;
        }

        // A network chosen again keeps its advertisement; only a different one makes the previous
        // network destroy its own.
        if (current.TryGetValue(type, out var previous) && previous != chosen)
        {
            previous.DestroyAd(adSceneID, type);
        }

        return current[type] = chosen;
    }
}
