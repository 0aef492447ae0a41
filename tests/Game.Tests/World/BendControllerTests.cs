using System.Numerics;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Tests.World;

public sealed class BendControllerTests : GameTest
{
    [Fact]
    public void OnlyWhatLiesFarBehindSinksAndOnlyWhileItIsThere()
    {
        var camera = new SceneObject("Camera").Add(new SceneCameraController()).sceneCamera;
        var horizon = new SceneObject("Horizon") { Position = new Vector3(0, 0, -2) }.Add(new BendController { bendSize = new(0, -4), bendBias = new(0, 5) });
        Assert.Equal(new Vector3(1, 2, -6), camera.Bend.Apply(new(1, 2, -6)));
        Assert.Equal(new Vector3(1, 1.6f, -17), camera.Bend.Apply(new(1, 2, -17)));

        horizon.Object.Active = false;
        Assert.Equal(new Vector3(1, 2, -17), camera.Bend.Apply(new(1, 2, -17)));
    }
}
