using Drossmere.Engine;

using var app = new App(AppFolders.Usual("Drossmere"));
app.Frame(0);
