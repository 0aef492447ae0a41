using Drossmere.Content.Characters;
using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Content.Levels;

/// <summary>How a house begins: pictures in the news; after the first one also the helicopter, and a hello. At the end of a side trip somebody is at home.</summary>
internal static class HouseOpening
{
    private const float FlightTime = 7;

    /// <param name="focus">What the camera looks at when all is over.</param>
    /// <param name="distance">How far away it stands then.</param>
    public static void Build(House house, Vector3 focus, float distance)
    {
        var place = new SceneObject("Opening");
        if (house == CloverFarm.House)
        {
            place.Add(new TutorialTimeline { timelinePrefab = Flight(focus, distance), duration = FlightTime });
            return;
        }

        var isSideTrip = house.Level == 0;
        var story = isSideTrip ? "Gull" : $"{house.Level}";
        place.Add(new LevelBegin
        {
            LevelID = isSideTrip ? Road.SideTrip : new Stretch(house, 0).Id,
            unlockCharacterID = house.Resident?.Id ?? "",
            ComesByHelicopter = !isSideTrip,
            timeline = place.Add(new LevelBeginTimeline { dialogueID = $"News_{story}", timelinePrefab = Flight(focus, distance), duration = FlightTime }),
            charactersDialogueID = $"Open_{story}",
            dialogueConfigs = isSideTrip ? [] :
            [
                new DialougeConfig(SpeakerType.Lead, Emojis.Surprise),
                new DialougeConfig(SpeakerType.Npc, Emojis.Joy),
            ],
        });
    }

    /// <summary>From the wall past the house and up, until all of it is in view.</summary>
    private static Template Flight(Vector3 focus, float distance) => new("Flight", () =>
    {
        var film = new SceneObject("Flight");
        new SceneObject(LevelBeginTimeline.CameraFollowTarget).SetParent(film);
        film.Add(new Timeline().With(0, new ObjectClip("Flight", FlightTime)
            .Place(t => View(t).Place, LevelBeginTimeline.CameraFollowTarget)
            .Turn(t => View(t).Angles, LevelBeginTimeline.CameraFollowTarget)));
        return film;

        (Vector3 Place, Vector3 Angles) View(float t)
        {
            var eased = t * t * (3 - (2 * t));
            var (pitch, yaw) = (float.Lerp(6, SceneCameraController.RestingPitch, eased), float.Lerp(-28, 0, eased));
            var middle = Vector3.Lerp(focus with { X = focus.X - 1.5f, Y = 1.2f }, focus, eased);
            var away = Vector3.Transform(Vector3.UnitZ, Turning.FromDegrees(-pitch, yaw, 0)) * (distance * float.Lerp(0.42f, 0.92f, eased));
            return (middle + away, new Vector3(pitch, yaw + 180, 0));
        }
    });
}
