using System.Numerics;
using Drossmere.Content.Tables.Houses;

namespace Drossmere.Game.Tests.World;

public sealed class RobinTests : GameTest
{
    /// <summary>It never gets stuck in the air, jumps from place to place, or hops away from its gate.</summary>
    [Fact]
    public void ItComesDownForCrumbsAndFliesUpAgain()
    {
        var level = new TestLevel(App, CloverFarm.House.Id);
        var body = App.Scenes.FindObject("Robin")!.Find("Body")!;
        var (lamp, before, visits, hops) = (body.Position, body.Position, 0, 0);
        for (var i = 0; i < 60 * 120; i++)
        {
            level.Run(1 / 60.0);
            var place = body.Position;
            Assert.InRange(Vector3.Distance(before, place), 0, 0.2f);
            Assert.InRange(Vector3.Distance(lamp, place), 0, 5);
            visits += before.Y > 0 && place.Y == 0 ? 1 : 0;
            hops += before.Y == 0 && place.Y == 0 && before != place ? 1 : 0;
            before = place;
        }

        Assert.InRange(visits, 2, 10);
        Assert.True(hops > 100);
    }
}
