using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Content.Levels;

/// <summary>Shows a stretch of land only while the camera sees some of it: upright windows never do.</summary>
internal sealed class ShownInView : Component
{
    private const float Step = 2;

    private Matrix4x4 seenWith;
    private bool isSeen;
    private Task? making;

    public required SceneObject Land { get; init; }

    /// <summary>What the land looks like.</summary>
    public required Scenery Scenery { get; init; }

    /// <summary>Its back left and front right corners.</summary>
    public required (Vector2 Low, Vector2 High) Ground { get; init; }

    protected override void OnLateUpdate()
    {
        if (!App.Current.Get<RenderWorld>().IsWatched || SceneCameraController.Instance.sceneCamera is not { } camera)
        {
            return;
        }

        var view = camera.View * camera.Projection;
        if (view != seenWith)
        {
            (seenWith, isSeen) = (view, IsSeenBy(camera));
        }

        // It is made beside the game, which would else halt when the camera first turns.
        making ??= isSeen ? App.Current.Background.Start(JobKind.Quick, this, _ => Scenery.Lamps) : null;
        Land.Active = isSeen && making is { IsCompleted: true };
    }

    private bool IsSeenBy(Camera camera)
    {
        for (var x = Ground.Low.X + (Step / 2); x < Ground.High.X; x += Step)
        {
            for (var z = Ground.Low.Y + (Step / 2); z < Ground.High.Y; z += Step)
            {
                if (camera.Sees(new Vector3(x, 0, z), Step / 2))
                {
                    return true;
                }
            }
        }

        return false;
    }
}
