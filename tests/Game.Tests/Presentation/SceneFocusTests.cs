/*
 * Checks that SceneFocus blurs and greys the camera's picture as long as a SceneCover is active,
 * and leaves it alone at low quality.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Presentation.Rendering;

namespace Drossmere.Game.Tests.Presentation;

public sealed class SceneFocusTests : GameTest
{
    [Theory]
    [InlineData(Quality.Normal, true)]
    [InlineData(Quality.Low, false)]
    public void TheWorldStandsBackUntilNothingLiesOverIt(Quality quality, bool standsBack)
    {
        App.Get<RenderWorld>().Quality = quality;
        var camera = new Camera();
        new SceneObject("Camera").Has(camera, new SceneFocus());
        SceneObject[] boxes = [new SceneObject("First").Has(new SceneCover()), new SceneObject("Second").Has(new SceneCover())];
        Assert.Equal(standsBack, IsBlurred());
        // The second cover is still there, so the world must not come back yet.
        boxes[0].Active = false;
        Assert.Equal(standsBack, IsBlurred());
        boxes[1].Active = false;
        Assert.False(IsBlurred());

        bool IsBlurred()
        {
            // Gives the change half a second to take hold.
            for (var i = 0; i < 30; i++)
            {
                App.Frame(1 / 60.0);
            }

            return camera is { Blur: > 0, Greyness: > 0 };
        }
    }
}
