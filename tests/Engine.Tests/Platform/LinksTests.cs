/*
 * Checks that Links.Open takes a web address and notes it in Opened, but answers false to file
 * addresses, paths, options and empty text, and notes none of them.
 */
namespace Drossmere.Engine.Tests.Platform;

public sealed class LinksTests
{
    [Theory]
    [InlineData("https://drossmere.example/friends?from=game", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("-h", false)]
    [InlineData("", false)]
    public void OnlyPagesOfTheWebAreOpened(string address, bool isPage)
    {
        var links = new Links();

        Assert.Equal(isPage, links.Open(address));
        Assert.Equal(isPage ? [address] : [], links.Opened);
    }
}
