using Drossmere.Content;
using Drossmere.Content.Icons;

// Run by the build of the program: writes the data files and pictures that come with it.
DataPackage.Write(args[0]);
Recordings.Write(args[0]);
