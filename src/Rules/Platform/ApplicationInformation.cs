/*
 * Collects the start-up data of the publisher's library and writes it as JSON, the form that
 * IXundSDK.InitApp takes. ToJSON first gathers the values as texts, then XundSDKManager turns them
 * into JSON; the application id, secret, channel and versions go in even when empty, the other
 * settings only when they are set.
 */
using System.Globalization;

namespace Drossmere.Rules.Platform;

/// <summary>What the publisher's library is told of the game when it starts.</summary>
public sealed record ApplicationInformation(string ApplicationID, string ApplicationSecret, string Channel, string ClientVersion)
{
    /// <summary>Reports go to the publisher's test system.</summary>
    public bool IsSandbox { get; init; }

    public string CustomVersion { get; init; } = "";

    public string AppAppleId { get; init; } = "";

    public bool HasUserInformation { get; init; }

    /// <summary>Milliseconds until it begins to report.</summary>
    public int AnalyticsDelayInitTimeMS { get; init; } = 2000;

    public string ToJSON()
    {
        var fields = new Dictionary<string, string>
        {
            ["appID"] = ApplicationID,
            ["appSecret"] = ApplicationSecret,
            ["enviroment"] = IsSandbox ? "sandbox" : "production",
            ["channel"] = Channel,
            ["clientVersion"] = ClientVersion,
            ["customVersion"] = CustomVersion,
        };
        if (AppAppleId.Length > 0)
        {
            fields["appAppleId"] = AppAppleId;
        }

        // The field is left out when false; "false" is never written.
        if (HasUserInformation)
        {
            fields["hasUserInformation"] = "true";
        }

        // Zero or less leaves the field out; the default goes out as the text "2000".
        if (AnalyticsDelayInitTimeMS > 0)
        {
            fields["analyticsDelayInitTime"] = AnalyticsDelayInitTimeMS.ToString(CultureInfo.InvariantCulture);
        }

        return XundSDKManager.DictionaryToJson(fields);
    }
}
