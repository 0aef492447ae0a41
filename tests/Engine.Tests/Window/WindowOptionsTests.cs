using Drossmere.Engine.Window;

namespace Drossmere.Engine.Tests.Window;

public sealed class WindowOptionsTests
{
    [Fact]
    public void Options_name_the_folders_and_the_size()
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
    public void What_cannot_be_understood_is_named(params string[] arguments)
    {
        Assert.Null(WindowOptions.Read("Game", arguments, out var problem));
        Assert.Contains(arguments[0], problem, StringComparison.Ordinal);
    }
}
