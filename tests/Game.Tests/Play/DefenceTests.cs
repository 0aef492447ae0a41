using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;
using Drossmere.Game.Tests.World;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Play;

public sealed class DefenceTests(ITestOutputHelper output) : GameTest
{
    [Theory]
    [InlineData("Level2")]
    [InlineData("Level3")]
    [InlineData("Level4")]
    [InlineData("Level5")]
    [InlineData("Level6")]
    public void Measure(string scene)
    {
        PlayerCharacter.Instance.PlayerMsg.LevelState.State = LevelState.InMain;
        PlayerCharacter.Instance.PlayerMsg.LevelState.Round = 2;
        var level = new TestLevel(App, scene, cell => cell.targetLevel);
        var slept = new Dictionary<ZombieKinds, int>();
        var seen = new HashSet<(ZombieController, int)>();
        var sum = 0;
        for (var s = 0; s < 600; s++)
        {
            level.Run(0.5);
            var alive = CreateEnemy.Instance!.zombie.SelectMany(config => config.zombieInstances).ToList();
            sum += alive.Count(z => !z.IsDead);
            foreach (var zombie in alive.Where(z => z.IsDead))
            {
                if (seen.Add((zombie, s / 7)) && !seen.Contains((zombie, (s / 7) - 1)))
                {
                    slept[zombie.zombieKinds] = slept.GetValueOrDefault(zombie.zombieKinds) + 1;
                }
            }
        }

        output.WriteLine($"{scene}: awake {sum / 600.0:0.0}, asleep a minute {slept.Values.Sum() / 5.0:0.0}: {string.Join(", ", slept)}");
        foreach (var t in App.Scenes.FindAll<Turret>())
        {
            output.WriteLine($"   {t.GetType().Name} {t.Object.Parent!.Name} {t.Object.Position} range {t.Object.Get<Drossmere.Engine.Physics.SphereCollider>()!.Reach}");
        }

        foreach (var z in CreateEnemy.Instance!.zombie.SelectMany(config => config.zombieInstances))
        {
            output.WriteLine($"   {z.zombieKinds} {z.StateName} {z.Object.Position}");
        }
    }
}
