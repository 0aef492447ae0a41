using Drossmere.Engine.Audio;
using Drossmere.Engine.Window;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Benchmarks;

/// <summary>
/// An hour in one window: ten minutes in each house, with the fights that come up, then all screens and boxes. Time runs
/// as fast as it can, and two frames a second are drawn.
/// </summary>
internal static class Everywhere
{
    private const int MinutesInHouse = 10;
    private const int FramesUntilSettled = 900;
    private const double FrameTime = 1 / 60.0;

    public static void Run()
    {
        var driver = OwnMemory.OfEmptyWindow();
        using var game = WholeGame.WithSquad();
        using var window = new GameWindow(game.App, new WindowOptions("Benchmark", game.App.Folders)) { FramesPerSecond = 0 };
        using var sound = new AudioDevice();
        for (var house = 1; house <= FullHouse.Last; house++)
        {
            LocalServerService.Instance.Rules.Developer.GMLoadLevel(house);
            ClientService.Instance.ServerService!.CheckLevelNewFlag(LevelState.InMain);
            var end = game.App.Clock.GameTime + (MinutesInHouse * 60);
            new Fighter(game).PlayUntil(() =>
            {
                window.Frame(FrameTime);
                return game.App.Clock.GameTime > end;
            });
            Report(window, $"after house {house}", driver);
        }

        foreach (var _ in Tour.Through(game))
        {
            window.Frame(FrameTime);
        }

        Report(window, "after all screens", driver);
    }

    private static void Report(GameWindow window, string where, double driver)
    {
        for (var frame = 0; frame < FramesUntilSettled; frame++)
        {
            window.Frame(FrameTime);
        }

        OwnMemory.Report(where, Environment.ProcessId, driver);
    }

    private sealed class Fighter(WholeGame game) : HastyPlayer(game)
    {
        protected override int Battles => int.MaxValue;
    }
}
