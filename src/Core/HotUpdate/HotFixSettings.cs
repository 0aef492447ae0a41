namespace Drossmere.Core.HotUpdate;

/// <summary>Where newer data are to be had; nowhere unless the program's settings say so. Each address ends with a slash.</summary>
public sealed class HotFixSettings
{
    /// <summary>Servers that know the newest data of all. The first is asked.</summary>
    public Uri[] patch_list_cdn_path { get; set => field = Array.FindAll(value, SafeNames.IsUsable); } = [];

    /// <summary>Servers that hold single files.</summary>
    public Uri[] res_cdn_path { get; set => field = Array.FindAll(value, SafeNames.IsUsable); } = [];
}
