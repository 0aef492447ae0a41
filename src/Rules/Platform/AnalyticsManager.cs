using System.Globalization;
using System.Reflection;

namespace Drossmere.Rules.Platform;

/// <summary>
/// Hands analytics events to the providers. An event is a text, or a record whose type is its name and whose properties
/// are its parameters.
/// </summary>
public sealed class AnalyticsManager
{
    public static AnalyticsManager Instance => App.Current.Get<AnalyticsManager>();

    public ICollection<IAnalyticsProvider> Providers { get; } = [new AnalyticsLog()];

    /// <summary>How many in a hundred events of a name are dropped when sent with the common record.</summary>
    public IDictionary<string, int> DropPercentages { get; } = new Dictionary<string, int>();

    /// <summary>Sends a plain named event or a record.</summary>
    public void SendEvent(object? e) => Report(e, null);

    /// <summary>Sends a record together with the common record, unless it is filtered out.</summary>
    public void SendEventEx(object? e, object? common)
    {
        if (DropPercentages.Count == 0 || e == null || !DropPercentages.TryGetValue(e.GetType().Name, out var percentage) || percentage < App.Current.Get<Random>().Next(1, 101))
        {
            Report(e, common);
        }
    }

    /// <summary>Reports a step of the introduction, once per installation.</summary>
    public void SendGuide(string analyticsStepid)
    {
        if (int.TryParse(analyticsStepid, NumberStyles.None, CultureInfo.InvariantCulture, out var step) && !StoredBool.IsTriggered(analyticsStepid))
        {
            StoredBool.SetTriggered(analyticsStepid, true);
            SendEventEx(new newbie_guide(step), null);
        }
    }

    private void Report(object? e, object? common)
    {
        if (e == null)
        {
            Log.Warning("event is null");
        }
        else if (e.GetType().IsPrimitive)
        {
            Log.Error($"Invalid event type {e.GetType().Name}");
        }
        else if (Providers.Any(provider => provider.IsListening))
        {
            var isPlain = e is string or Enum;
            Tell(isPlain ? $"{e}" : e.GetType().Name, isPlain ? [] : Describe(e, common));
        }
    }

    private void Tell(string name, Dictionary<string, string> parameters)
    {
        foreach (var provider in Providers.Where(provider => provider.IsListening))
        {
            provider.Report(name, parameters);
        }
    }

    private static Dictionary<string, string> Describe(object e, object? common)
    {
        var own = e.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance);
        var parameters = own.ToDictionary(property => property.Name, property => Text(property, e));
        foreach (var property in common?.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance) ?? [])
        {
            parameters.Add(property.Name, Text(property, common!));
        }

        if (own.Length > 1)
        {
            parameters.Add("rank", string.Join(',', parameters.Keys));
        }

        return parameters;
    }

    private static string Text(PropertyInfo property, object owner) =>
        Convert.ToString(property.GetValue(owner), CultureInfo.InvariantCulture) ?? "";
}
