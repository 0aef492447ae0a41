using Drossmere.Rules.Data;

namespace Drossmere.Rules.Platform;

/// <summary>Which advertising networks are asked, and in which order.</summary>
public sealed class AdProviderConfig
{
    public const string Path = "Advertisement/AdProviderConfig";

    public CountryAdUnit DefaultAdUnit = new();

    /// <summary>Countries that are served otherwise.</summary>
    public List<CountryAdUnit> countryAdUnits = [];
}

/// <summary>The networks of one country.</summary>
public sealed class CountryAdUnit
{
    public string CountryCode = "";
    public List<AdConfigUnit> AdUnits = [];
}

/// <summary>The networks for one kind of advertisement.</summary>
public sealed class AdConfigUnit
{
    public string Name = "";
    public AdsType adsType;

    /// <summary>The numbers of the networks, the one to be asked first in front.</summary>
    public List<int> providerList = [];
}
