using Drossmere.Content;
using Drossmere.Content.Icons;
using Drossmere.Engine.Audio;
using Drossmere.Engine.Window;

if (WindowOptions.Read("Drossmere", args, out var problem) is not { } options)
{
    Console.Error.WriteLine(problem);
    return 2;
}

using var app = new App(options.Folders);

// The drawings are read while the window opens.
IconCatalogue.ReadAhead();
using var window = new GameWindow(app, options);
GameContent.Register(app);
using var sound = new AudioDevice();
app.Scenes.Load(GameContent.FirstScene);
window.Run();
return 0;
