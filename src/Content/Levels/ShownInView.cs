using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Content.Levels;

/// <summary>Shows a stretch of land only while the camera sees some of it: upright windows never do.</summary>
internal sealed class ShownInView : Component
{
    private const float Step = 2;

    private Matrix4x4 seenWith;

    public required SceneObject Land { get; init; }

    /// <summary>Its back left and front right corners.</summary>
    public required (Vector2 Low, Vector2 High) Ground { get; init; }

    protected override void OnLateUpdate()
    {
        if (!App.Current.Get<RenderWorld>().IsWatched || SceneCameraController.Instance?.sceneCamera is not { } camera || camera.View * camera.Projection is var view && view == seenWith)
        {
            return;
        }

        seenWith = view;
        Land.Active = IsSeenBy(camera);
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
