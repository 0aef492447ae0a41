/*
 * Sends a coin through ViewFlyItem and checks its path, its arrival and what becomes of it:
 * destroyed without a Recycle, handed back with one.
 */
using System.Numerics;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Tests.Presentation;

public sealed class ViewFlyItemTests : GameTest
{
    private readonly Vector3 end = new(4, 0, 0);

    [Fact]
    public void ItFliesInACurveAndIsGone()
    {
        var coin = new SceneObject("Coin");
        var flight = coin.Add(new ViewFlyItem { duration = 1, constValue = new(3, 0), completedEffect = new Template("Sparks", () => new SceneObject("Sparks")) });
        var arrivals = 0;
        flight.StartFlying(default, end, () => arrivals++);
        Live(0.5);
        Assert.InRange(coin.Position.X, 0.5f, 3.5f);
        // Start and end both have a height of 0, so this height halfway shows the curve.
        Assert.True(coin.Position.Y > 0.5f);

        Live(0.6);
        Assert.Equal(1, arrivals);
        Assert.True(coin.IsDestroyed);
        Assert.Equal(end, App.Scenes.FindObject("Sparks")!.Position);
    }

    [Fact]
    public void WhoeverOwnsItSendsItAgain()
    {
        var back = 0;
        var (from, to) = (new SceneObject("From"), new SceneObject("To") { Position = end });
        // With Recycle the coin has to outlast its arrival, as the second round sends the same
        // one.
        var flight = new ViewFlyItem { duration = 0, startPoint = from, endPoint = to, Recycle = _ => back++ };
        var coin = new SceneObject("Coin") { Active = false }.Has(flight);
        for (var i = 1; i < 3; i++)
        {
            flight.StartFly();
            // Holds before any frame has run; in the second round the coin has to jump back from
            // the end.
            Assert.Equal(default, coin.Position);
            Live(0.1);
            Assert.Equal((i, end), (back, coin.Position));
        }
    }

    private void Live(double seconds)
    {
        for (var i = 0; i < seconds * 60; i++)
        {
            App.Frame(1 / 60.0);
        }
    }
}
