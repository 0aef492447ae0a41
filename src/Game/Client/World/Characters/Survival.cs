using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Evacuation;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Somebody who runs to the house from the edge of the level, waits a moment at the door, and goes in.</summary>
public sealed class Survival : Component
{
    private const string SpeedAnim = "Speed";
    private const int Run = 2;
    private const float Near = 0.1f;
    private const float EmojiTime = 5;

    private Walker? agent;
    private Timer wait;
    private bool isGoBack;

    public float speed { get; init; } = 1.9f;

    /// <summary>The place in front of the door.</summary>
    public Vector3 target { get; set; }

    /// <summary>What half of them show over their heads while they run.</summary>
    public Template? emoji { get; init; }

    /// <summary>Seconds for which he catches his breath there.</summary>
    public float delayTime { get; init; } = 0.6f;

    protected override void OnStarted()
    {
        agent = Object.Get<Walker>()!;
        agent.Enabled = true;
        agent.Speed = speed;
        agent.Destination = target;
        wait = new Timer(delayTime);
        Object.GetBelow<Animator>()?.Set(SpeedAnim, Run);
        if (emoji != null && Dice.Next(2) == 0)
        {
            Object.Get<CharacterEntity>()!.SetEmoji(emoji, EmojiTime);
        }
    }

    protected override void OnUpdate()
    {
        if (isGoBack || !agent!.HasPath || agent.RemainingDistance > Near || TutorialManager.Instance?.IsTutorialIdle() == false)
        {
            return;
        }

        agent.Enabled = false;
        wait.Update();
        if (wait.IsEnd)
        {
            isGoBack = true;
            Object.Get<CharacterEntity>()!.GoBackBuilding(static body =>
            {
                body.JoinEvacuateQueue();
                HelicopterController.Instance?.CountInHouse();
            });
        }
    }
}
