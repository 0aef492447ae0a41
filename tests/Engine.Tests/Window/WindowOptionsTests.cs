/*
 * Checks how WindowOptions.Read turns command line words into folders and a size, how it refuses
 * what it cannot read, and how SizeOn fits the size to a screen's height.
 */
using Drossmere.Engine.Window;

namespace Drossmere.Engine.Tests.Window;

public sealed class WindowOptionsTests
{
    [Fact]
    public void OptionsNameTheFoldersAndTheSize()
    {
        var options = WindowOptions.Read("Game", ["--size", "720x1280", "--data", "/tmp/somewhere"], out _)!;

        Assert.Equal((720, 1280), (options.Width, options.Height));
        Assert.Equal(Path.GetFullPath("/tmp/somewhere"), options.Folders.Data);
        Assert.Equal(AppFolders.Usual("Game").Package, options.Folders.Package);
    }

    [Theory]
    [InlineData("--size", "big")]
    [InlineData("--size", "5x5")]
    [InlineData("--data")]
    [InlineData("--fullscreen", "yes")]
    public void WhatCannotBeUnderstoodIsNamed(params string[] arguments)
    {
        // Read has to return null and name the option, the first of the arguments, in its problem.
        Assert.Null(WindowOptions.Read("Game", arguments, out var problem));
        Assert.Contains(arguments[0], problem, StringComparison.Ordinal);
    }

    [Fact]
    public void OnALowScreenTheWindowIsSmallerUnlessItsSizeWasAskedFor()
    {
        var usual = WindowOptions.Read("Game", [], out _)!;
        var large = WindowOptions.Read("Game", ["--size", "1080x1920"], out _)!;

        Assert.Equal((540, 960), usual.SizeOn(1080));
        // Both sides shrink alike: 540 * 660 / 960 is 371.25, which becomes 371.
        Assert.Equal((371, 660), usual.SizeOn(768));
        Assert.Equal((1080, 1920), large.SizeOn(768));
    }
}
