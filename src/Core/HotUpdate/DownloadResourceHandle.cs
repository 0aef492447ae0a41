namespace Drossmere.Core.HotUpdate;

/// <summary>How a download has ended.</summary>
public enum DownloadStatus
{
    None,
    Success,
    Failed,
    Cancel,
}

/// <summary>Why a file could not be had.</summary>
public enum DownloadFileErrorCode
{
    None = 0,
    WebRequestError = 1,
    CheckMD5Error = 2,
    UnzipError = 3,
    FinalStepError = 4,
    SpaceNotEnoughError = 5,
    DowntimeError = 999,
}

/// <summary>How far a download is. It may be asked while another thread works on it.</summary>
public sealed class DownloadResourceHandle(string name)
{
    private long currDownloadSize;
    private volatile DownloadStatus status;

    public string Name { get; } = name;

    /// <summary>In bytes.</summary>
    public long NeedDownloadSize { get; set; }

    public long CurrDownloadSize
    {
        get => Volatile.Read(ref currDownloadSize);
        set => Volatile.Write(ref currDownloadSize, value);
    }

    public DownloadStatus Status
    {
        get => status;
        set => status = value;
    }

    public DownloadFileErrorCode ErrorCode { get; set; }

    public int NeedDownloadFileCount { get; set; }

    public int CurrDownloadFileCount { get; set; }

    /// <summary>The files that are still to come, by their paths.</summary>
    public HashSet<string> WaitDownloadFile { get; } = [];

    /// <summary>Hears once that it is over.</summary>
    public event Action<DownloadResourceHandle>? Callbacks;

    /// <summary>Hears of every file.</summary>
    public event Action<DownloadResourceHandle>? Progress;

    public void Update() => Guard.Run(Name, () => Progress?.Invoke(this));

    public void Callback()
    {
        var callbacks = Callbacks;
        Callbacks = null;
        Guard.Run(Name, () => callbacks?.Invoke(this));
    }
}
