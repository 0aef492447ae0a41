using Drossmere.Content.Characters;
using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Content.Levels;

/// <summary>How a house begins: pictures in the news; after the first one also the helicopter, and a hello. At the end of a side trip somebody is at home.</summary>
internal static class HouseOpening
{
    private const float FlightTime = 7;

    /// <summary>Whoever has freed him has been to the lighthouse before.</summary>
    private static bool IsFennFree => BagManager.Instance.CharacterItemModels.GetValueOrDefault(Residents.Fenn.Id) is { Unlocked: true };

    /// <summary>The last house begins afresh after its last round.</summary>
    private static bool HasLivedIn(House house) => house == Road.Houses[^1] && StoredBool.IsTriggered(Config.RoadDoneKey);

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
        var isBack = isSideTrip ? IsFennFree : HasLivedIn(house);
        var story = (isSideTrip ? "Gull" : $"{house.Level}") + (isBack ? "Again" : "");
        var left = isBack ? house.Level : house.Level - 1;
        var news = isSideTrip ? $"News_{story}" : Dialogues.Farewell(Road.Stretches.Last(stretch => stretch.House.Level == left));
        place.Add(new LevelBegin
        {
            LevelID = isSideTrip ? Road.SideTrip : new Stretch(house, 0).Id,
            unlockCharacterID = house.Resident?.Id ?? "",
            ComesByHelicopter = !isSideTrip,
            timeline = place.Add(new LevelBeginTimeline { dialogueID = news, timelinePrefab = Flight(focus, distance), duration = FlightTime }),
            charactersDialogueID = $"Open_{story}",
            dialogueConfigs = isSideTrip ? [] :
            [
                new DialougeConfig(SpeakerType.Lead, Emojis.Surprise),
                new DialougeConfig(SpeakerType.Npc, Emojis.Joy),
            ],
        });
    }

    /// <summary>From the wall past the house and up, until all of it is in view.</summary>
    private static Template Flight(Vector3 focus, float distance) => CameraFlight.Between(
        new(focus with { X = focus.X - 1.5f, Y = 1.2f }, 0.42f * distance, 6, -28), new(focus, 0.92f * distance, SceneCameraController.RestingPitch, 0), FlightTime);
}
