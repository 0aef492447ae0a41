using System.Numerics;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Tests.World;

public sealed class SceneCameraTests : GameTest
{
    [Fact]
    public void ANarrowWindowShowsAsMuchFromSideToSideAsAUsualOne()
    {
        var camera = new SceneObject("Camera").Add<SceneCameraController>();

        Assert.Equal(PlaceOfGatepost(540, 960), PlaceOfGatepost(270, 1100), 1e-3f);

        float PlaceOfGatepost(int width, int height)
        {
            App.Input.ScreenSize = new Vector2(width, height);
            App.Frame(1 / 60.0);
            return camera.ToScreen(new Vector3(3, 1, 0)).X / width;
        }
    }
}
