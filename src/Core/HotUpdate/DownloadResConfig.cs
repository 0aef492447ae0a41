namespace Drossmere.Core.HotUpdate;

/// <summary>How single files are downloaded, and where they go.</summary>
/// <param name="Data">The player's folder.</param>
public sealed record DownloadResConfig(string Data)
{
    /// <summary>Here the game finds them.</summary>
    public string DescPath => Path.Combine(Data, "assets");

    public string TempPath => Path.Combine(Data, "Temp");

    /// <summary>A folder for each version that is still to come.</summary>
    public string PrePath => Path.Combine(Data, "PreTemp");

    public IReadOnlyList<string> CDNList { get; init; } = [];

    /// <summary>In kilobytes a second; a slower download is given up.</summary>
    public int DownloadMinSpeedPreFile { get; init; } = 25;

    /// <summary>In bytes a millisecond; when no server is faster, all are tried anew.</summary>
    public int CDNTestMinSpeed { get; init; } = 100;

    public int MaxParallel { get; init; } = 3;

    /// <summary>The list of files, in the package.</summary>
    public string DownloadFilePath { get; init; } = "Download/file_list";

    /// <summary>In megabytes from one server.</summary>
    public int ReportFreq { get; init; } = 20;

    /// <summary>After so many failures a file is given up.</summary>
    public int RetryCount { get; init; } = 3;

    /// <summary>Seconds without a new file before a background download is reported as stuck.</summary>
    public int DowntimeTimeout { get; init; } = 20;
}
