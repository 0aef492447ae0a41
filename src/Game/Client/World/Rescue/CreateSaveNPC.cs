using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Navigation;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.World.Rescue;

/// <summary>Lets somebody run into the picture with zombies behind him, and call for help where the player sees it.</summary>
public sealed class CreateSaveNPC : Component
{
    /// <summary>From him to those who chase him: beside and behind him, so that he is seen.</summary>
    private static readonly Vector3[] Sides = [new(-0.72f, 0, -0.1f), new(0.75f, 0, -0.2f), new(0.12f, 0, -0.62f)];

    private static readonly Vector3 TapArea = new(1.2f, 1.7f, 0.8f);

    /// <summary>Places on the street where he can stand.</summary>
    public required IReadOnlyList<Vector3> createPos { get; init; }

    /// <summary>Where he comes from, beyond the picture.</summary>
    public required Vector3 startPos { get; init; }

    /// <summary>Who chases him, at most three.</summary>
    public required IReadOnlyList<Template> zombies { get; init; }

    /// <summary>What he shows while he calls.</summary>
    public required Template emoji { get; init; }

    /// <summary>What he shows once somebody is on his way.</summary>
    public required Template relief { get; init; }

    /// <summary>Brings somebody; none when he is not known, or there is no place to stand.</summary>
    public NPCController? CreateNPC(string characterID, string dialogueID)
    {
        var start = SceneCameraController.OutOfSight(startPos);
        if (FindPlace() is not { } place || CharacterEntityController.Instance?.CreateCharacterEntity(characterID, start, outDoor: true) is not { } body)
        {
            return null;
        }

        var npc = body.Object.Add(new NPCController { endPos = place, emoji = emoji, relief = relief, dialogueID = dialogueID });
        var target = new SceneObject("Call for help", body.Object) { Tag = Tag.HandlePointer };
        target.Add(new BoxCollider { Size = TapArea, Offset = new Vector3(0, TapArea.Y / 2, 0) });
        target.Add(new NPCOnclickEvent { owner = npc });
        target.Add(new SceneClickHandlerTutorialItem { stepType = GuideStepType.ClickNpc, size = new Vector2(TapArea.Y), focusPoint = new Vector3(0, TapArea.Y / 3, 0) });
        var behind = Vector3.Normalize(start - place);
        foreach (var (index, zombie) in zombies.Index())
        {
            var pursuer = zombie.MakeAt(start + (behind * (0.9f + (index * 0.5f))), parent: Object).Get<FollowNPC>()!;
            pursuer.Follow(npc, Sides[index]);
            npc.Add(pursuer);
        }

        return npc;
    }

    /// <summary>The one nearest to the middle of the picture, wherever the camera looks.</summary>
    private Vector3? FindPlace()
    {
        var (camera, ground) = (SceneCameraController.Instance, App.Current.Scenes.Single<WalkableGround>());
        var free = createPos.Where(place => ground?.Nearest(place, 0) != null).ToList();
        return free.Count > 0 ? free.MinBy(place => MathF.Abs(camera.ToScreen(place).X - (App.Current.Input.ScreenSize.X / 2))) : null;
    }
}
