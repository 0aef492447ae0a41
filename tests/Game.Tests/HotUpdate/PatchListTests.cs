/*
 * Checks that CheckCDNInfo.Read returns the values of a sound list, and null for the same list
 * with one piece replaced.
 */
using Drossmere.Core.HotUpdate;

namespace Drossmere.Game.Tests.HotUpdate;

public sealed class PatchListTests
{
    /// <summary>
    /// Must contain every piece that the cases below replace: Replace leaves the text alone when it
    /// finds nothing, and the list would then be read as sound. Both halves of the mark hold
    /// abcdef, so that case changes it twice.
    /// </summary>
    private const string Sound = """{"cdn_list":{"path":["http://a/"]},"all":{"target_version":"2","zip_list":[{"curr_version":"1","md5":"0123456789abcdef0123456789abcdef","size":40}]}}""";

    [Fact]
    public void AListIsReadWithWhatItNames()
    {
        var list = CheckCDNInfo.Read(Sound)!;
        Assert.Equal(("2", "1", 40), (list.all.target_version, list.all.zip_list[0].curr_version, list.all.zip_list[0].size));
    }

    [Theory]
    [InlineData("\"2\"", "\"../../2\"")]
    [InlineData("\"2\"", "\"..\"")]
    [InlineData("\"2\"", "\"2/3\"")]
    [InlineData("\"2\"", "\"C:2\"")]
    [InlineData("\"1\"", "\"1\\\\..\\\\2\"")]
    [InlineData("abcdef", "ABCDEF")]
    [InlineData("0123456789abcdef0123456789abcdef", "?x=")]
    [InlineData("40", "-1")]
    [InlineData("http://a/", "file:///etc/")]
    [InlineData("}]}}", "}]")]
    [InlineData("{\"curr_version\"", "null,{\"curr_version\"")]
    [InlineData("[\"http://a/\"]", "null")]
    public void OneThatSaysWhatNoListMaySayIsNone(string sound, string wrong) =>
        Assert.Null(CheckCDNInfo.Read(Sound.Replace(sound, wrong, StringComparison.Ordinal)));
}
