using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Physics;

namespace Drossmere.Game.Client.World.Building;

/// <summary>A door that stands open while one of the player's people is near.</summary>
public sealed class DoorController : Component, IContactListener
{
    private const string door = "Door";

    public Animator? animator { get; set; }

    public void OnContactBegan(Collider other) => Move(other, true);

    public void OnContactEnded(Collider other) => Move(other, false);

    private void Move(Collider other, bool open)
    {
        if (Tag.CheckTag(other, Tag.Player))
        {
            animator?.Set(door, open);
        }
    }
}
