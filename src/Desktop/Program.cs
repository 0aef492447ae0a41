using Drossmere.Engine;
using Drossmere.Engine.Window;

if (WindowOptions.Read("Drossmere", args, out var problem) is not { } options)
{
    Console.Error.WriteLine(problem);
    return 2;
}

using var app = new App(options.Folders);
using var window = new GameWindow(app, options);
window.Run();
return 0;
