using Drossmere.Rules.Data;

namespace Drossmere.Rules.Platform;

/// <summary>One advertising network of several.</summary>
public interface IVorrelAdItem : IAdProvider
{
    /// <summary>Fetches an advertisement, to have one ready later.</summary>
    void LoadAd(string adSceneID, AdsType type);

    /// <summary>Drops an advertisement that another network shows instead.</summary>
    void DestroyAd(string adSceneID, AdsType type);
}
