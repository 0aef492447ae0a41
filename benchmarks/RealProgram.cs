using System.Diagnostics;
using System.Globalization;
using Drossmere.Content;

namespace Drossmere.Benchmarks;

/// <summary>Starts the program itself in each house, one after the other, and looks how much memory it takes once it has settled.</summary>
internal static class RealProgram
{
    private static readonly TimeSpan UntilSettled = TimeSpan.FromMinutes(1);

    /// <summary>Built along with the benchmarks, into the same place of its own folder.</summary>
    private static readonly string Program = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../../src/Desktop/bin/Release/net10.0/Drossmere.dll"));

    public static void Run(string folder)
    {
        var package = Path.Combine(folder, "Package");
        DataPackage.Write(package);
        var driver = OwnMemory.OfEmptyWindow();
        for (var house = 1; house <= FullHouse.Last; house++)
        {
            var data = Path.Combine(folder, string.Create(CultureInfo.InvariantCulture, $"House{house}"));
            FullHouse.Write(data, house);
            using var program = Process.Start("dotnet", [Program, "--data", data, "--package", package]);
            Thread.Sleep(UntilSettled);
            OwnMemory.Report($"in house {house}", program.Id, driver);
            program.Kill();
            program.WaitForExit();
        }
    }
}
