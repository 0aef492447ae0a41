namespace Drossmere.Game.Client.Shell;

/// <summary>When players see the notice board.</summary>
public enum NoticePushType
{
    None,
    EnterGame,
    EveryDay,
    FirstEnterGame,
}

/// <summary>What those who run the servers decide for all players.</summary>
public sealed class MasterServer
{
    public static MasterServer Instance => App.Current.Get<MasterServer>();

    public Config Current { get; set; } = new();

    public sealed class Config
    {
        /// <summary>It could not be had.</summary>
        public bool offline { get; set; }

        public bool enableGameServer { get; set; }

        public string gameServer { get; set; } = "";

        public int gameServerPort { get; set; }

        public bool versionCheck { get; set; }

        public string minVersion { get; set; } = "";

        public string preferVersion { get; set; } = "";

        public NoticePushType noticePushType { get; set; }

        public long noticeVersion { get; set; }

        public bool enablePatchServer { get; set; }

        public int[] patchVersions { get; set; } = [];
    }

    /// <summary>What the player has seen of the notice board.</summary>
    public sealed class NoticeBoardMetadata
    {
        public DateTime lastViewTime { get; set; }

        public int viewCount { get; set; }

        public long noticeVersion { get; set; }
    }
}
