using Drossmere.Engine.Animation;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Content.Levels;

/// <summary>A film in which the camera flies from one view of a level to another.</summary>
internal static class CameraFlight
{
    public static Template Between(View from, View to, float seconds) => new("Flight", () =>
    {
        var film = new SceneObject("Flight");
        new SceneObject(LevelBeginTimeline.CameraFollowTarget).SetParent(film);
        film.Add(new Timeline().With(0, new ObjectClip("Flight", seconds)
            .Place(t => Seen(t).Place, LevelBeginTimeline.CameraFollowTarget)
            .Turn(t => Seen(t).Angles, LevelBeginTimeline.CameraFollowTarget)));
        return film;

        (Vector3 Place, Vector3 Angles) Seen(float t)
        {
            var eased = t * t * (3 - (2 * t));
            var (pitch, yaw) = (float.Lerp(from.Pitch, to.Pitch, eased), float.Lerp(from.Yaw, to.Yaw, eased));
            var away = Vector3.Transform(Vector3.UnitZ, Turning.FromDegrees(-pitch, yaw, 0)) * float.Lerp(from.Distance, to.Distance, eased);
            return (Vector3.Lerp(from.Middle, to.Middle, eased) + away, new Vector3(pitch, yaw + 180, 0));
        }
    });

    /// <param name="Middle">What the camera looks at.</param>
    /// <param name="Pitch">Degrees by which it looks down.</param>
    /// <param name="Yaw">Degrees by which it stands aside.</param>
    public readonly record struct View(Vector3 Middle, float Distance, float Pitch, float Yaw);
}
