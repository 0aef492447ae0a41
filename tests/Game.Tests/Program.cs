using Drossmere.Game.Tests.Data;

// Started as a program, this is the game that the save tests kill.
SavedGame.PlayForever(args[0]);
