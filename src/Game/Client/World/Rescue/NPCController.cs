using System.Numerics;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Client.World.Rescue;

/// <summary>
/// Leads somebody outdoors into the house, where he lives from then on. Whoever needs help first runs to a place before the
/// wall and calls until nobody chases him any more.
/// </summary>
public sealed class NPCController : Component
{
    /// <summary>Degrees a second.</summary>
    private const float TurnSpeed = 360;

    private readonly List<FollowNPC> pursuers = [];
    private CharacterEntity body = null!;
    private bool isHeard;

    /// <summary>Whether he waits for somebody; else he walks in at once.</summary>
    public bool needHelp { get; init; } = true;

    /// <summary>Where he waits.</summary>
    public Vector3 endPos { get; init; }

    /// <summary>What he says without words while he waits.</summary>
    public Template? emoji { get; init; }

    /// <summary>The same once the player has sent somebody.</summary>
    public Template? relief { get; init; }

    /// <summary>The talk when he is inside; empty for none.</summary>
    public string dialogueID { get; init; } = "";

    /// <summary>Runs once when he is inside.</summary>
    public Action? onGoInBuiding { get; set; }

    /// <summary>He stands at his place and calls.</summary>
    public bool isOver { get; private set; }

    /// <summary>Nobody chases him any more.</summary>
    public bool IsSaved { get; private set; }

    public void Add(FollowNPC pursuer) => pursuers.Add(pursuer);

    /// <summary>Somebody is on his way to him, or does not come after all.</summary>
    public void Hear(bool somebodyComes)
    {
        isHeard = somebodyComes;
        if (isOver)
        {
            ShowMood();
        }
    }

    /// <summary>Somebody has come to help.</summary>
    public void Save()
    {
        IsSaved = true;
        pursuers.ForEach(static pursuer => pursuer.Die());
    }

    /// <summary>Runs on to a place beyond the picture, with all who chase him, and is gone.</summary>
    public void RunOff(Vector3 place)
    {
        StopRoutines();
        StopCalling();
        body.GoOtherBuilding(place, () =>
        {
            pursuers.ForEach(static pursuer => SceneObject.Destroy(pursuer.Object));
            SceneObject.Destroy(Object);
        });
    }

    protected override void OnStarted()
    {
        body = Get<CharacterEntity>()!;
        StartRoutine(Live());
    }

    protected override void OnUpdate()
    {
        if (isOver)
        {
            Object.Rotation = Turning.TurnTowards(Object.Rotation, Turning.LookRotation(Vector3.UnitZ), TurnSpeed * Clock.FrameTime);
        }
    }

    private IEnumerator<Wait> Live()
    {
        if (needHelp)
        {
            yield return Wait.For(Cross(endPos));
            yield return Wait.For(Call());
        }

        var door = FloorEntityManagerController.Instance!.mainManager!.door!;
        yield return Wait.For(Cross(door.OutPostion));
        body.GoBackBuilding(_ => MoveIn());
    }

    private IEnumerator<Wait> Cross(Vector3 place)
    {
        var isThere = false;
        body.GoOtherBuilding(place, () => isThere = true);
        yield return Wait.Until(() => isThere);
    }

    /// <summary>Waves and shouts, more and more, until somebody has helped.</summary>
    private IEnumerator<Wait> Call()
    {
        isOver = true;
        body.SetSpeed(0, showEffect: false);
        ShowMood();

        for (var share = 0f; !IsSaved; share = Math.Min(1, share + Clock.FrameTime))
        {
            body.SetFloat(CharacterEntity.HelpAnim, share);
            yield return Wait.Frame;
        }

        StopCalling();
    }

    private void ShowMood()
    {
        if ((isHeard ? relief : emoji) is { } mood)
        {
            body.SetEmoji(mood, float.MaxValue);
        }
    }

    private void StopCalling()
    {
        isOver = false;
        body.SetFloat(CharacterEntity.HelpAnim, 0);
        if (emoji != null)
        {
            body.SetEmoji(emoji, 0);
        }
    }

    private void MoveIn()
    {
        CharacterEntityController.Instance?.RegisterCharacter(body, unlock: true);
        onGoInBuiding?.Invoke();
        if (dialogueID.Length > 0)
        {
            Turns.Instance.Ask(body, () => ViewModelManager.Model<DialogueViewModel>().OpenCharacterDialogue(dialogueID));
        }

        SceneObject.Destroy(this);
    }
}
