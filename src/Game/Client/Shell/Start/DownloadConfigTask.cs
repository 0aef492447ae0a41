using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Shell;

/// <summary>Start-up step that is done at once. It can also fetch what the servers decide, and count views of the notice board.</summary>
public sealed class DownloadConfigTask : Component, ITask
{
    private const string ConfigKey = "ServerConfig";

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : 0;

    /// <summary>Tells apart the configurations of several editions.</summary>
    public string ConfigAffix { get; init; } = "";

    private static string NoticeFile => Path.Combine(App.Current.Folders.Data, "NoticeBoardMetadata.json");

    public void StartTask() => IsDone = true;

    public IEnumerator<Wait> DoWork()
    {
        MasterServer.Instance.Current.offline = true;
        yield return Wait.For(CDNUtility.Instance.Fetch<MasterServer.Config>($"config/serverConfig_{ConfigAffix}.json", ConfigKey, static config => MasterServer.Instance.Current = config));
        IsDone = true;
    }

    /// <summary>Whether the player is to see a notice now. If so, this view is counted.</summary>
    public static bool ProcessNotice(NoticePushType type, long version)
    {
        var seen = SaveHelper.Load<MasterServer.NoticeBoardMetadata>(NoticeFile, EncryptionService.Instance) ?? new();
        var (isNew, now) = (seen.noticeVersion != version, TimeUtility.Now);
        var isShown = type switch
        {
            NoticePushType.FirstEnterGame => isNew || seen.viewCount == 0,
            NoticePushType.EveryDay => isNew || !TimeUtility.IsSameDay(seen.lastViewTime, now),
            NoticePushType.EnterGame => true,
            _ => false,
        };
        if (isShown)
        {
            seen.viewCount = isNew && type != NoticePushType.EnterGame ? 0 : seen.viewCount + 1;
            (seen.lastViewTime, seen.noticeVersion) = (now, version);
            SaveHelper.Save(seen, NoticeFile, EncryptionService.Instance);
        }

        return isShown;
    }
}
