using Newtonsoft.Json;

namespace Drossmere.Core.HotUpdate;

/// <summary>A file that can be downloaded.</summary>
public sealed class DownloadFileInfo
{
    public string fileName = "";

    /// <summary>In bytes, as it is downloaded.</summary>
    public long fileSize;

    /// <summary>Where it goes, in the folder of the game's files.</summary>
    public string resPath = "";

    public string resMD5 = "";

    /// <summary>The archive that holds it.</summary>
    public string zipPath = "";

    public string zipMD5 = "";

    /// <summary>The smallest comes first.</summary>
    public int priority;

    /// <summary>That of its present request.</summary>
    [JsonIgnore]
    public int currPriority;

    /// <summary>It belongs to a version that is still to come.</summary>
    [JsonIgnore]
    public bool bPreDownload;
}

/// <summary>All files of a version that can be downloaded.</summary>
public sealed class DownloadResourcesDescription
{
    public string version = "0";

    /// <summary>Each file lies in an archive of its own.</summary>
    public bool zipEnabled;

    public List<DownloadFileInfo> fileList = [];

    [JsonIgnore]
    public Dictionary<string, DownloadFileInfo> fileMap { get; } = [];

    [JsonIgnore]
    public Dictionary<string, DownloadFileInfo> zipMap { get; } = [];

    /// <summary>Reads a list; null when it is none, or names what no list may name.</summary>
    public static DownloadResourcesDescription? Read(string text)
    {
        try
        {
            var list = JsonConvert.DeserializeObject<DownloadResourcesDescription>(text);
            if (list?.fileList == null || !SafeNames.IsVersion(list.version) || !list.fileList.TrueForAll(file => IsSafe(file, list.zipEnabled)))
            {
                return null;
            }

            list.fileList.ForEach(list.Add);
            return list;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public void Add(DownloadFileInfo file)
    {
        file.currPriority = file.priority;
        fileMap[file.resPath] = file;
        zipMap[file.zipPath] = file;
    }

    private static bool IsSafe(DownloadFileInfo? file, bool isZipped) =>
        file is { fileSize: > 0 } && SafeNames.IsPath(file.resPath) && SafeNames.IsMd5(file.resMD5) && (!isZipped || (SafeNames.IsPath(file.zipPath) && SafeNames.IsMd5(file.zipMD5)));
}
