using System.Globalization;

namespace Drossmere.Game.Tests;

/// <summary>Gives games their dice, so that a test plays the same game each time. The environment variable DROSSMERE_SEED plays all of them with other luck.</summary>
internal static class Luck
{
    private static readonly int Seed = int.TryParse(Environment.GetEnvironmentVariable("DROSSMERE_SEED"), CultureInfo.InvariantCulture, out var seed) ? seed : 1;

    public static Random Dice() => new(Seed);
}
