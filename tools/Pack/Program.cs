using Drossmere.Content;

// Run by the build of the program: writes the data files that come with it.
DataPackage.Write(args[0]);
