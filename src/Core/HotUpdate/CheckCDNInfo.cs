using Newtonsoft.Json;

namespace Drossmere.Core.HotUpdate;

/// <summary>What a server knows about newer data: patch_list.json.</summary>
public static class CheckCDNInfo
{
    /// <summary>Reads a server's list; null when it is none, or says what no list may say.</summary>
    public static PatchData? Read(string text)
    {
        try
        {
            return JsonConvert.DeserializeObject<PatchData>(text) is { all: { target_version: { } target, zip_list: not null }, cdn_list.path: not null } list
                && SafeNames.IsVersion(target)
                && list.cdn_list.path.TrueForAll(SafeNames.IsWebAddress)
                && list.all.zip_list.TrueForAll(static zip => zip != null && SafeNames.IsVersion(zip.curr_version) && SafeNames.IsMd5(zip.md5) && zip.size > 0)
                ? list
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public sealed class PatchData
    {
        public CDNList cdn_list { get; set; } = new();

        public ChannelInfo all { get; set; } = new();
    }

    /// <summary>The servers that hold the archives; without any it is those that sent the list.</summary>
    public sealed class CDNList
    {
        public List<string> path { get; set; } = [];
    }

    public sealed class ChannelInfo
    {
        public string? target_version { get; set; }

        public List<ZipInfo> zip_list { get; set; } = [];
    }

    /// <summary>The archive that leads from one version of the data to the newest.</summary>
    public sealed class ZipInfo
    {
        public string curr_version { get; set; } = "";

        public string md5 { get; set; } = "";

        /// <summary>In bytes, with the 32 letters of the check sum at its end.</summary>
        public long size { get; set; }
    }
}
