using System.Globalization;
using System.Text;

namespace Drossmere.Rules.Platform;

/// <summary>
/// Reports the game's events to the publisher's library. What happens before that has started is written down, and told
/// first when it has.
/// </summary>
public sealed class XundSDKManager : Component, IAnalyticsProvider
{
    private const int FramesATick = 11;

    /// <summary>Signs that the publisher's servers read as their own.</summary>
    private const string Escaped = "@&;:<>=?\"'/\\!#%+$,{}|^[]`";

    private int updateCounter;

    public required IXundSDK Library { get; init; }

    public bool IsInited { get; private set; }

    public bool IsListening => true;

    /// <summary>From now on all events go to a library, once it has been started.</summary>
    public static XundSDKManager SetUp(IXundSDK library)
    {
        var manager = new SceneObject("XundSDKBehavior").Add(new XundSDKManager { Library = library });
        App.Current.Scenes.Keep(manager.Object);
        AnalyticsManager.Instance.Providers.Add(manager);
        return manager;
    }

    /// <summary>A flat object of texts, each on one line whatever it holds.</summary>
    public static string DictionaryToJson(IReadOnlyDictionary<string, string> values) =>
        $"{{{string.Join(',', values.Select(static entry => $"\"{entry.Key}\":\"{(entry.Key == "rank" ? entry.Value : Escape(entry.Value))}\""))}}}";

    /// <summary>Starts the library; false when it cannot.</summary>
    public bool InitApp(ApplicationInformation information)
    {
        IsInited = Guard.Run(this, () => Library.InitApp(information.ToJSON()));
        TellStored();
        return IsInited;
    }

    public void Report(string eventName, IReadOnlyDictionary<string, string> parameters)
    {
        var json = DictionaryToJson(parameters);
        if (IsInited)
        {
            TellStored();
            Tell(eventName, json);
        }
        else
        {
            StoredEvents.Save(App.Current.Folders.Data, eventName, json);
        }
    }

    protected override void OnCreated()
    {
        App.Current.Paused += OnPaused;
        App.Current.Quitting += OnQuitting;
    }

    protected override void OnUpdate()
    {
        updateCounter = (updateCounter + 1) % FramesATick;
        if (updateCounter == 0 && IsInited)
        {
            Guard.Run(this, () => Library.Update(Clock.FrameTime));
        }
    }

    protected override void OnDestroyed()
    {
        App.Current.Paused -= OnPaused;
        App.Current.Quitting -= OnQuitting;
    }

    private static string Escape(string text)
    {
        var escaped = new StringBuilder();
        foreach (var sign in Encoding.UTF8.GetBytes(text))
        {
            _ = sign == ' ' ? escaped.Append('+')
                : sign is >= 0x21 and <= 0x7E && !Escaped.Contains((char)sign, StringComparison.Ordinal) ? escaped.Append((char)sign)
                : escaped.Append(CultureInfo.InvariantCulture, $"%{sign:x2}");
        }

        return escaped.ToString();
    }

    private void TellStored()
    {
        if (IsInited)
        {
            foreach (var (name, json) in StoredEvents.Take(App.Current.Folders.Data))
            {
                Tell(name, json);
            }
        }
    }

    private void Tell(string eventName, string json) => Guard.Run(this, () => Library.ReportData(eventName, json));

    private void OnPaused(bool paused) => Guard.Run(this, () => Library.OnApplicationPause(paused));

    private void OnQuitting() => Guard.Run(this, Library.OnApplicationQuit);
}
