/*
 * Checks that a log entry still reaches the listeners of Log.Written when writing to the console
 * throws an IOException.
 */
namespace Drossmere.Engine.Tests;

public sealed class LogTests
{
    [Fact]
    public void NobodyNoticesThatTheLogIsOnAFullDisk()
    {
        var console = Console.Out;
        var heard = new List<LogEntry>();
        Log.Written += heard.Add;
        Console.SetOut(new FullDisk());
        try
        {
            Log.Warning("The fridge hums.");
        }
        finally
        {
            // Console and Log.Written are shared by the whole process, so both are put back even
            // if the warning throws.
            Console.SetOut(console);
            Log.Written -= heard.Add;
        }

        Assert.Contains(heard, entry => entry.Text == "The fridge hums.");
    }

    private sealed class FullDisk : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("No space left on device");
    }
}
