/*
 * Plays VorrelAdProvider against five fake networks, numbered 0 to 4, to pin whom it asks, loads,
 * shows and drops, and in which order. The constructor registers the configuration first, because
 * a provider made by Start depends on it. The fakes answer from the shared set `ready` and write
 * what they are told into the shared list `calls`, which the tests compare as text.
 */
using System.Globalization;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Tests.Platform;

public sealed class VorrelAdProviderTests : GameTest
{
    private const AdsType Video = AdsType.RewardedVideo;

    private readonly List<string> calls = [];
    /// <summary>
    /// Networks that have an advertisement, whatever the scene or type. Tests add to it while a
    /// provider is in use.
    /// </summary>
    private readonly HashSet<int> ready = [];

    /// <summary>
    /// The order in a providerList is the order of preference, and the expected texts below rest on
    /// it: 2, 0, 1 for videos, 0, 2 for banners, and 3 alone for videos in CN.
    /// </summary>
    public VorrelAdProviderTests() => App.Resources.Add(AdProviderConfig.Path, () => new AdProviderConfig
    {
        DefaultAdUnit = { AdUnits = [new() { adsType = Video, providerList = [2, 0, 1] }, new() { adsType = AdsType.BannerAds, providerList = [0, 2] }] },
        countryAdUnits = [new() { CountryCode = "CN", AdUnits = [new() { adsType = Video, providerList = [3] }] }],
    });

    /// <summary>
    /// With only 0 ready, 2 is told to load and 0 shows; 1 is not reached. With none ready, the
    /// last of the list is loaded and shown all the same. The region decides, not the language:
    /// zh-TW gets the default list.
    /// </summary>
    [Theory]
    [InlineData("en-US", new[] { 2, 0 }, "2 shows")]
    [InlineData("en-US", new[] { 0 }, "2 loads, 0 shows")]
    [InlineData("en-US", new int[0], "2 loads, 0 loads, 1 loads, 1 shows")]
    [InlineData("zh-CN", new[] { 2, 3 }, "3 shows")]
    [InlineData("zh-TW", new[] { 2, 3 }, "2 shows")]
    public void TheFirstNetworkThatIsReadyPlays(string culture, int[] networks, string expected)
    {
        ready.UnionWith(networks);
        Start(culture).Show("Spin", Video, _ => { });
        Assert.Equal(expected, string.Join(", ", calls));
    }

    [Fact]
    public void ANetworkThatIsNoLongerUsedDropsItsAdvertisement()
    {
        var provider = Start();
        ready.Add(0);
        provider.Show("Spin", Video, _ => { });
        calls.Clear();

        // Network 0 stays ready, but 2 stands before it in the list and takes over; the second
        // show has nothing left to drop.
        ready.Add(2);
        Assert.True(provider.IsAvailable("Spin", Video));
        provider.Show("Spin", Video, _ => { });
        provider.Show("Spin", Video, _ => { });
        Assert.Equal(["0 drops", "2 shows", "2 shows"], calls);
    }

    [Fact]
    public void TheBannerIsShownOnceUntilItIsHidden()
    {
        var provider = Start();
        ready.Add(2);
        // Hiding before a banner was shown reaches no network, so the expected calls begin with
        // the search of the first ShowBanner.
        provider.HideBanner();
        provider.ShowBanner("Banner");
        provider.ShowBanner("Banner");
        provider.HideBanner();
        provider.ShowBanner("Banner");
        Assert.Equal(["0 loads", "2 shows a banner", "2 hides it", "0 loads", "2 shows a banner"], calls);
    }

    [Fact]
    public void WithoutNetworksEveryShowFails()
    {
        var answers = new List<AdsResult>();
        var provider = new VorrelAdProvider(new Dictionary<int, IVorrelAdItem>());
        Assert.False(provider.IsAvailable("Spin", Video));
        provider.Show("Spin", Video, answers.Add);
        provider.Show("Spin", AdsType.InterstitialAds, answers.Add);
        Assert.Equal([AdsResult.Failed, AdsResult.Failed], answers);
    }

    private VorrelAdProvider Start(string culture = "en-US")
    {
        // The culture is changed just while the constructor runs, so the country has to be read
        // there.
        var system = CultureInfo.CurrentUICulture;
        CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo(culture);
        // The lambda names its return type so that the dictionary's values are IVorrelAdItem; a
        // dictionary of Network would not fit the parameter.
        var provider = new VorrelAdProvider(Enumerable.Range(0, 5).ToDictionary(number => number, IVorrelAdItem (number) => new Network(this, number)));
        CultureInfo.CurrentUICulture = system;
        return provider;
    }

    private sealed class Network(VorrelAdProviderTests test, int number) : IVorrelAdItem
    {
        public bool IsAvailable(string adSceneID, AdsType type) => test.ready.Contains(number);

        public void LoadAd(string adSceneID, AdsType type) => Tell("loads");

        public void DestroyAd(string adSceneID, AdsType type) => Tell("drops");

        /// <summary>
        /// `closed` is not called, so a second show has to work without an answer to the first.
        /// </summary>
        public void Show(string adSceneID, AdsType type, Action<AdsResult> closed) => Tell("shows");

        public void ShowBanner(string adSceneID) => Tell("shows a banner");

        public void HideBanner() => Tell("hides it");

        private void Tell(string what) => test.calls.Add($"{number} {what}");
    }
}
