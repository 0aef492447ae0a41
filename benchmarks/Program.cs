/*
 * Picks by its arguments what to measure. A single known word runs one kind of benchmark, "house"
 * only writes files for the process that asked for them, and anything else runs the whole series,
 * with "once" doing each piece of work a single time. The exit code is 1 if a limit was broken in
 * a run that checks them.
 */
using System.Globalization;
using Drossmere.Benchmarks;
using Drossmere.Content;

var folder = Directory.CreateTempSubdirectory("drossmere");
if (args is ["window"])
{
    Drawing.Run(new AppFolders(Path.Combine(folder.FullName, "Data"), Path.Combine(folder.FullName, "Package")));
    folder.Delete(recursive: true);
    return 0;
}

if (args is ["battles"])
{
    Battles.Draw(new AppFolders(Path.Combine(folder.FullName, "Data"), ""));
    folder.Delete(recursive: true);
    return 0;
}

if (args is ["house", var data, var package, var number])
{
    DataPackage.Write(package);
    FullHouse.Write(data, int.Parse(number, CultureInfo.InvariantCulture));
    return 0;
}

if (args is ["pace"])
{
    Road.Run();
    folder.Delete(recursive: true);
    return 0;
}

if (args is ["memory"])
{
    RealProgram.Run(folder.FullName);
    folder.Delete(recursive: true);
    return Benchmark.AllWithinLimits ? 0 : 1;
}

// Must be set before the first measurement, which reads it.
Benchmark.Once = args is ["once"];
using (new App(new AppFolders(folder.FullName, "")))
{
    Tables.Run(); // first, as at every start
    Documents.Run();
    Bindings.Run();
    Lists.Run();
    Screens.Run();
    Figures.Run();
}

// The shared app is gone by now; the benchmarks below make their own.
folder.Delete(recursive: true);
Household.Run();
WorstNight.Run();
Battles.Run();
LongPlay.Run();
RulesServer.Run();
return Benchmark.AllWithinLimits ? 0 : 1;
